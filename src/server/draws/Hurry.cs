namespace Server.Draws;

/// <summary>How a control has changed the course of an issue; 0 leaves a thing to the timetable. Times are Unix seconds.</summary>
/// <param name="RushAt">When the crowd bought all but <paramref name="RushLeaves"/> units.</param>
internal sealed record Hurry(long StartAt, long RushAt, int RushLeaves, long CancelAt, long DrawAt, long Index)
{
    public static readonly Hurry None = new(0, 0, 0, 0, 0, 0);
}
