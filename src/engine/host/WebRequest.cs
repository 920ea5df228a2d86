namespace Engine;

/// <summary>A request that goes on beside the frames; its state is new at most once a frame.</summary>
public sealed class WebRequest(string method, string url)
{
    public string Method => method;
    public string Url => url;
    public Dictionary<string, string> Headers { get; } = [];
    public HttpContent? Body { get; set; }

    /// <summary>The file to write to; without one the answer stays in memory.</summary>
    public string? SaveTo { get; set; }

    public int TimeoutSeconds { get; set; }
    public bool IsDone => throw new NotImplementedException();
    public bool NetworkError => throw new NotImplementedException();
    public bool HttpError => throw new NotImplementedException();

    /// <summary>0 to 1.</summary>
    public float Progress => throw new NotImplementedException();
    public int Status => throw new NotImplementedException();
    public byte[] Bytes => throw new NotImplementedException();
    public string Text => throw new NotImplementedException();

    /// <summary>The answer as a picture, decoded beside the frames.</summary>
    public Texture? Picture => throw new NotImplementedException();

    public void Send() => throw new NotImplementedException();
    public void Abort() => throw new NotImplementedException();
    public string? ResponseHeader(string name) => throw new NotImplementedException();
}
