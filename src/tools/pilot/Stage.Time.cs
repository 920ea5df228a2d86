using System.Diagnostics;
using Engine;

namespace Tools;

/// <summary>How time passes: frame by frame, and only once everything that was asked has been answered.</summary>
internal sealed partial class Stage
{
    /// <summary>Real time after which the game counts no more on what the server still holds back.</summary>
    private static readonly TimeSpan OrphanPatience = TimeSpan.FromSeconds(2);

    private static readonly TimeSpan OneSecond = TimeSpan.FromSeconds(1);

    /// <summary>So much of what the server holds back the game doesn't wait for.</summary>
    private int orphans;

    /// <summary>The screen is proofread once in so many frames.</summary>
    private const int ReadingFrames = 9;

    /// <summary>How many frames' time each frame takes, in turn.</summary>
    public int[] Lengths { get; set; } = [1];

    public int NextLength => Lengths[frames % Lengths.Length];

    /// <summary>One frame: a thirtieth of a second, unless some are dropped.</summary>
    public void Frame()
    {
        if (IsInterrupted)
            throw new OperationCanceledException();
        Pass(TimeSpan.FromSeconds((double)NextLength / loop.FrameRate));
        frames++;
        if (Timekeeper is { } timekeeper)
            timekeeper.Take(loop.Step);
        else
            loop.Step();
        Film?.Turn(this);
        Album?.Turn(this);
        Journal?.Read();
        if (frames % ReadingFrames == 0)
        {
            proofreader.Look().ForEach(errors.Enqueue);
            LookForMessage();
        }
        CheckLog();
    }

    /// <summary>One frame that does not wait for any server.</summary>
    public void Hurry()
    {
        SendAll();
        time.Advance(TimeSpan.FromSeconds(1.0 / loop.FrameRate));
        loop.Step();
        CheckLog();
    }

    public void Frames(double seconds)
    {
        for (var left = (int)Math.Ceiling(seconds * loop.FrameRate); left > 0;)
        {
            left -= NextLength;
            Frame();
        }
    }

    /// <summary>Sends the game to the background, and brings it back after a time.</summary>
    public void Leave(TimeSpan span)
    {
        loop.SetFocus(false);
        // For a minute its lines stay open, and the rooms play on second by second.
        for (var second = 0; second < 60 && span > OneSecond; second++)
        {
            Pass(OneSecond);
            span -= OneSecond;
        }
        Pass(span);
        loop.SetFocus(true);
        Frame();
    }

    /// <summary>Lets the clock jump between two frames.</summary>
    public void Skip(TimeSpan span)
    {
        Pass(span);
        Frame();
    }

    /// <summary>Moves the one clock of all players, and lets the server do what is due.</summary>
    public void Advance(TimeSpan span)
    {
        Journal?.ReadBooks();
        Tools.Visit.Own?.Advance(span);
        if (span < TimeSpan.Zero)
            time.SetBack(-span);
        else
            time.Advance(span);
        Settle();
    }

    /// <summary>Takes the player and his server into another time zone. The moment stays the same.</summary>
    public void MoveTo(string zone) => time.SetLocalTimeZone(TimeZoneInfo.TryFindSystemTimeZoneById(zone, out var found)
        ? found
        : throw new Fault($"There is no zone {zone}. Write it as America/New_York."));

    /// <summary>Has the date and the server's clock stand still while the game plays on.</summary>
    public void StopWorld() => time.StopDate();

    /// <summary>Has both go on from where they stood.</summary>
    public void MoveWorld() => time.MoveDate();

    /// <summary>What the server counts, once it has done what was due, beyond what this game counts.</summary>
    public Traffic Unmatched()
    {
        // The game first: when it has nothing on its way, it can give the server no more to do.
        var own = Traffic.OfGame();
        return (Tools.Visit.Own?.Unmatched() ?? Settle() ?? own with { Requests = 0 }) - own;
    }

    /// <summary>Lets frames pass until something is there; null when it does not come within the seconds.</summary>
    public T? Await<T>(Func<T?> look, double seconds = 10) where T : class
    {
        var found = look();
        for (var left = (int)(seconds * loop.FrameRate); found is null && left > 0; left--)
        {
            Frame();
            found = look();
        }
        return found;
    }

    /// <summary>Lets frames pass until the server owes no answer that a control has made slow.</summary>
    public void AwaitAnswers() => Await(() => server is { HeldRequests: > 0 } ? null : this, 30);

    /// <summary>
    /// Waits until the server has done what was due, and tells what it counts then; nothing when it is that of another process.
    /// </summary>
    private Traffic? Settle()
    {
        if (server is null)
            return null;
        if (!server.WaitUntilDone(Patience))
            throw new Fault("The server does not come to an end with its work.");
        return Traffic.Of(server);
    }

    /// <summary>
    /// Moves the clock. What was asked before is answered at the old time, and what falls due has arrived before the next frame.
    /// </summary>
    private void Pass(TimeSpan span)
    {
        SendInTurn();
        Advance(span);
        AwaitQuiet();
    }

    /// <summary>Has all that the game has asked answered; one by one, so that the server always gets it in the same order.</summary>
    private void SendInTurn()
    {
        AwaitQuiet();
        while (requests.TryDequeue(out var start))
        {
            start();
            AwaitQuiet();
        }
    }

    /// <summary>Sends what the game has asked, and waits for no answer.</summary>
    private void SendAll()
    {
        while (requests.TryDequeue(out var start))
            start();
    }

    /// <summary>Game time stands still while anything is on its way, so no frame depends on how fast the machine is.</summary>
    private void AwaitQuiet()
    {
        var start = Stopwatch.GetTimestamp();
        var pause = new SpinWait();
        while (true)
        {
            var open = Unmatched();
            orphans = Math.Clamp(open.Requests, 0, orphans);
            if (open == new Traffic(orphans, 0, 0))
                return;
            // A push of the same number has ended a command for the game, which a slow room holds back until its time.
            if (open is { Requests: > 0, Lines: 0, Frames: 0 } && Stopwatch.GetElapsedTime(start) > OrphanPatience)
                orphans = open.Requests;
            if (Stopwatch.GetElapsedTime(start) > Patience)
                throw new Fault($"Game and server wait for each other: {open}.");
            // Only requests that the server holds back until their time may go on.
            var held = Outside.Running + open.Requests;
            if (open.Requests < 0 && held >= 0)
                Outside.Settle(TimeSpan.FromMilliseconds(5), held);
            else
                pause.SpinOnce();
        }
    }
}
