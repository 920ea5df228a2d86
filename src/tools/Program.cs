/*
 * Prepares the machine, then runs the tool that the first word names and exits with its result, or
 * with 2 when no pattern fits.
 */
using Tools;

Machine.Prepare();
switch (args)
{
    case ["pilot", .. var script]:
        return Pilot.Run(script.Length > 0 ? string.Join('\n', script) : Console.In.ReadToEnd());
    case ["pack", .. var words]:
        return Pack.Run(words);
    case ["start", var what]:
        return StartBench.Run(what);
    default:
        Console.Error.WriteLine("The tools are started by ./pilot and ./pack.");
        return 2;
}
