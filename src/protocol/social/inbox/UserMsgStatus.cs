namespace Qel.Protocol;

/// <summary>The state of a notice or message.</summary>
public enum UserMsgStatus
{
    Unread = 0,
    Readed = 1,
    Received = 2, // its prize was taken
}
