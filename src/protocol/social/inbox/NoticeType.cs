namespace Qel.Protocol;

/// <summary>Where a notice shows.</summary>
public enum NoticeType
{
    Notice = 1,
    Marquee = 2,
}
