namespace Qel.Brenlo;

/// <summary>The usual ways to take the answer to a request.</summary>
internal static class Answers
{
    /// <summary>Hands what has come on. A failure becomes a message to the player, and an empty reply nothing.</summary>
    public static void Take<T>(T? data, HttpErrorResponse? error, Action<T> take) where T : class
    {
        if (error is not null)
            Tell(error.message);
        else if (data is not null)
            take(data);
    }

    /// <summary>The same for the whole reply, as a request's callback.</summary>
    public static Action<T?, HttpErrorResponse?> Taking<T>(Action<T> take) where T : class => (reply, error) => Take(reply, error, take);

    /// <summary>
    /// Tells the player whether the video of his order has been counted. Only then does the offer close: until it is, he can try again.
    /// </summary>
    public static void TellCollected(ResponseModelOfObject? reply, HttpErrorResponse? error)
    {
        var isCounted = error is null && reply?.code == ServerRequests.Success;
        Tell(isCounted ? "@collectSuccess" : error?.message ?? reply?.message);
        if (isCounted)
            EventTrigger.TriggerMessage((int)UIEventUsage.ResponseWatchAdverOver);
    }
}
