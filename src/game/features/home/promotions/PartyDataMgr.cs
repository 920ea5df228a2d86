namespace Qel.Brenlo;

/// <summary>The promotions.</summary>
public static class PartyDataMgr
{
    /// <summary>Those that the last answer by kind has added.</summary>
    private static List<PartyInfo> s_OfKind = [];

    static PartyDataMgr() => PlayerEnd.Resets(typeof(PartyDataMgr));

    /// <summary>Those for everybody, then those of the kind that was asked for.</summary>
    public static List<PartyInfo> partyInfosList { get; private set; } = [];

    /// <summary>Takes those for everybody. What was added by kind stays until it is asked for anew.</summary>
    public static void SavePartyInfo(List<PartyInfo> parties) => Save([.. parties, .. s_OfKind]);

    /// <summary>Adds the promotions of a kind, in place of those that were added before.</summary>
    public static void SavePartyByTypeInfo(List<PartyInfo> parties)
    {
        List<PartyInfo> all = [.. partyInfosList.Except(s_OfKind), .. parties];
        s_OfKind = parties;
        Save(all);
    }

    private static void Save(List<PartyInfo> parties)
    {
        partyInfosList = parties;
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetParty, parties);
    }
}
