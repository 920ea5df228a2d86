namespace Qel.Protocol.Sockets;

/// <summary>What a step of a <see cref="FrameReader"/> came to.</summary>
public enum FrameResult
{
    /// <summary>All bytes are used up.</summary>
    NeedMore,

    /// <summary>A whole text; there may be more in the bytes left.</summary>
    Text,

    /// <summary>No frame begins here. The rest of the bytes is dropped.</summary>
    BadMarker,

    /// <summary>The frame is empty or too long. The rest of the bytes is dropped.</summary>
    BadLength,

    /// <summary>A whole frame whose payload does not inflate.</summary>
    BadPayload,
}
