namespace Qel.Protocol;

/// <summary>The period of a match. The numbers are single bits, but a record carries one of them.</summary>
public enum MatchStage
{
    None = 0,
    NotStarted = 1,
    RegularTimeFirstHalf = 2,
    RegularTimeHalfTime = 4,
    RegularTimeSecondHalf = 8,
    Finished = 16,
    RegularTimeFinished = 32,
    OverTimeFirstHalf = 64,
    OverTimeHalfTime = 128,
    OverTimeSecondHalf = 256,
    OverTimeFinished = 512,
    PenaltyShootout = 1024,
}
