namespace Server.Tasks;

/// <summary>One step of a task as it stands for a player. It is paid once in each period.</summary>
internal sealed record PlayerTask(
    TaskRule Rule, int StepNumber, TaskStep Step, TaskList List, long Period, long Progress,
    bool IsLocked = false, long EndsAt = 0, Payment? Paid = null)
{
    /// <summary>The rule's number with the step's behind it.</summary>
    public int Id => Rule.Id * 10 + StepNumber;

    /// <summary>Videos pay one by one, so their task has nothing to take at its end.</summary>
    public MissionStatus Status => Paid is not null ? MissionStatus.Receive
        : Progress < Step.Target ? MissionStatus.Init
        : Rule.Goal == Goal.TaskVideos ? MissionStatus.Receive : MissionStatus.Done;
}

/// <summary>The tab on which a task stands.</summary>
internal enum TaskList
{
    Novice,
    Daily,
    Growth,
}

/// <summary>What a task pays.</summary>
internal sealed record Payment(long Coins, long Exper, long Cents)
{
    /// <summary>All of it that is more than nothing.</summary>
    public IEnumerable<Amount> Amounts
    {
        get
        {
            Amount[] amounts = [Amount.Cents(Cents), Amount.Coins(Coins), new(BusiType.Exper, Exper)];
            return amounts.Where(static amount => amount.Number > 0);
        }
    }
}
