namespace Corvane;

/// <summary>The requests that one action sends. It knows its own answers and how they end, whoever takes them.</summary>
public sealed class Inquiry
{
    private readonly Action<Inquiry, HttpErrorResponse> mFailed;
    private readonly Action<Inquiry> mAnswered;
    private HttpErrorResponse? mError;
    private int mUnderWay;

    /// <param name="failed">Runs after the last answer if one was an error.</param>
    /// <param name="answered">Runs otherwise, before the last answer is handed out.</param>
    public Inquiry(Action<Inquiry, HttpErrorResponse> failed, Action<Inquiry> answered)
    {
        mFailed = failed;
        mAnswered = answered;
    }

    /// <summary>The one whose requests are being sent.</summary>
    public static Inquiry? Sending { get; private set; }

    /// <summary>The one whose answer is being handed out.</summary>
    public static Inquiry? Answering { get; private set; }

    /// <summary>Whether an error is being handed out that its inquiry tells of by itself.</summary>
    public static bool IsToldElsewhere => Answering is { mError: not null };

    /// <summary>Asked by the app itself and not by the player, whom no mask may stop then.</summary>
    public bool IsQuiet { get; init; }

    /// <summary>
    /// Sends what the app asks again and again while the player waits or plays: neither a mask nor word of a failure disturbs him.
    /// </summary>
    public static void SendQuietly(Action requests) => new Inquiry(static (_, _) => { }, static _ => { }) { IsQuiet = true }.Send(requests);

    public void Send(Action requests)
    {
        var outer = Sending;
        Sending = this;
        try
        {
            requests();
        }
        finally
        {
            Sending = outer;
        }
    }

    /// <summary>A request was sent on its behalf.</summary>
    internal void Add() => mUnderWay++;

    /// <summary>Hands an answer out to whoever takes it.</summary>
    internal void HandOut(Action answer, HttpErrorResponse? error)
    {
        mUnderWay--;
        mError ??= error;
        var isLast = mUnderWay == 0;
        if (isLast && mError is null)
            mAnswered(this);
        Answering = this;
        try
        {
            answer();
        }
        finally
        {
            Answering = null;
        }
        if (isLast && mError is not null)
            mFailed(this, mError);
    }
}
