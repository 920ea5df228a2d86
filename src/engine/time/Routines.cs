namespace Engine;

/// <summary>All running routines, stepped in the order they were started.</summary>
internal static class Routines
{
    private static List<Routine> running = [];
    private static List<Routine> next = [];

    public static void Add(Routine routine) => running.Add(routine);

    public static void Run(Moment moment)
    {
        // Those that start meanwhile have had their first step and wait for the next run.
        var count = running.Count;
        for (var i = 0; i < count; i++)
        {
            var routine = running[i];
            if (routine.IsRunning && routine.Moment == moment && routine.IsDue)
                routine.Step();
        }
        next.Clear();
        foreach (var routine in running)
            if (routine.IsRunning)
                next.Add(routine);
        (running, next) = (next, running);
    }
}
