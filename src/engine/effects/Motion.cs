namespace Engine;

/// <summary>Plays small animations that the template describes, by name and usually looped.</summary>
public sealed class Motion : Component
{
    public bool IsPlaying => throw new NotImplementedException();

    /// <summary>Without a name it plays the first.</summary>
    public void Play(string name = "") => throw new NotImplementedException();

    public void Stop() => throw new NotImplementedException();
}
