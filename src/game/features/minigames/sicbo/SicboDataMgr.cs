using Qel.Protocol.Rules;

namespace Qel.Brenlo;

/// <summary>The sic bo room as the player knows it while he is there, and what a throw wins.</summary>
public static class SicboDataMgr
{
    static SicboDataMgr() => PlayerEnd.Resets(typeof(SicboDataMgr));

    public static ResponseEntrySicboModel? mSicboResponseEntrySicboModel { get; private set; }

    /// <summary>The dice that are being rolled, as "1|6|3"; empty for a player who came in too late to see it.</summary>
    public static string mCurSessionSicboResult { get; set; } = "";

    /// <summary>The answer to the player's last bet; none if it was not taken.</summary>
    public static ResponseSicboBetModel? mCurResponseSicboBetModel { get; private set; }

    /// <summary>The others in the room, by their numbers.</summary>
    public static Dictionary<long, ResponseSicboPlayerModel> mAllSicboPlayers { get; } = [];

    /// <summary>The player's stake on big, or below 0 on small.</summary>
    public static long mBigSmallBetCount { get; set; }

    /// <summary>The player's stake on odd, or below 0 on even.</summary>
    public static long mOddEventBetCount { get; set; }

    /// <summary>Takes a round, or none when the room could not be entered. The list of players follows each one anew.</summary>
    public static void SaveResponseEntrySicboModel(ResponseEntrySicboModel? response, bool isEntryResponse)
    {
        mSicboResponseEntrySicboModel = response;
        mAllSicboPlayers.Clear();
        mCurSessionSicboResult = !isEntryResponse && response?.lastOpenCodes is [.., var newest] ? newest : "";
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetSicboEntry, isEntryResponse);
    }

    public static void SaveSicboPlayerList(ResponseSicboPlayerListModel? response)
    {
        if (response is not { players.Count: > 0 })
            return;
        foreach (var player in response.players.OfType<ResponseSicboPlayerModel>())
            mAllSicboPlayers[player.uid] = player;
        EventTrigger.TriggerMessage((int)UIEventUsage.NotifySicboPlayerNumberChange);
    }

    public static void UpdateSiboPlayerEntry(ResponseSicboPlayerModel? playerModel)
    {
        if (playerModel is not null)
            SaveSicboPlayerList(new() { players = [playerModel] });
    }

    public static void UpdateSiboPlayerLeave(long uid)
    {
        mAllSicboPlayers.Remove(uid);
        EventTrigger.TriggerMessage((int)UIEventUsage.NotifySicboPlayerNumberChange);
    }

    public static void NotifyOtherPlayerBetOpetate(ResponseSicboOtherPlayerBetModel? response)
    {
        if (response is not null)
            EventTrigger.TriggerMessage((int)UIEventUsage.NotifySicboOtherPlayerBetOperate, response);
    }

    /// <summary>Takes the answer to a bet; the message may say why there is none.</summary>
    public static void ResponseSicboBetAmount(ResponseSicboBetModel? response, string? message)
    {
        mCurResponseSicboBetModel = response;
        if (response is not null)
            OauthDataMgr.UpdateCoinAmount(response.coin, true, true);
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseSicboBetAmount, message ?? "");
    }

    /// <summary>Adds the player's win to his balance, until the room sends the true one.</summary>
    public static void ResposeSicboWinMessage(ResponseSicboWinModel? response)
    {
        if (response?.msgs.Find(static win => win.uid == OauthDataMgr.Uid) is { } own)
            OauthDataMgr.UpdateCoinAmount(OauthDataMgr.UserConin + own.bonus, false, true);
    }

    public static void ClearData()
    {
        mSicboResponseEntrySicboModel = null;
        mCurSessionSicboResult = "";
        mCurResponseSicboBetModel = null;
        mBigSmallBetCount = 0;
        mOddEventBetCount = 0;
        mAllSicboPlayers.Clear();
    }

    /// <summary>The stakes on a field of <see cref="SicboRules"/>; none without a round.</summary>
    public static SicboOptionModel? GetSicboOptionModelByIndex(int index) =>
        mSicboResponseEntrySicboModel?.optionList.ElementAtOrDefault(index);

    /// <summary>The dice of a text such as "1|6|3", and their kinds; none if it is not three dice.</summary>
    public static List<int>? GetSicboResult(string? result, out List<SicboResultUsage> states)
    {
        List<int> dice = [.. (result ?? "").Split('|').Select(static piece => int.TryParse(piece, out var face) ? face : 0)];
        var isThrow = dice.Count == 3 && dice.TrueForAll(static face => face is >= 1 and <= 6);
        states = isThrow ? GetSicboResultUsages(dice) : [];
        return isThrow ? dice : null;
    }

    /// <summary>A triple is neither small nor big, neither odd nor even.</summary>
    public static List<SicboResultUsage> GetSicboResultUsages(List<int> intResults)
    {
        var faces = intResults.Distinct().Count();
        if (faces == 1)
            return [SicboResultUsage.AnyTriple, SicboResultUsage.Double];

        var total = intResults.Sum();
        var size = total <= 10 ? SicboResultUsage.Small : SicboResultUsage.Big;
        var parity = total % 2 == 1 ? SicboResultUsage.Odd : SicboResultUsage.Event;
        return faces == 2 ? [SicboResultUsage.Double, size, parity] : [size, parity];
    }

    /// <summary>The fields of <see cref="SicboRules"/> that a throw lights up.</summary>
    public static IEnumerable<int> GetWinningFields(List<int> dice, List<SicboResultUsage> kinds)
    {
        var fields = kinds.Select(kind => kind switch
        {
            SicboResultUsage.Small => SicboRules.Small,
            SicboResultUsage.Big => SicboRules.Big,
            SicboResultUsage.Odd => SicboRules.Odd,
            SicboResultUsage.Event => SicboRules.Even,
            SicboResultUsage.AnyTriple => SicboRules.AnyTriple,
            _ => SicboRules.FirstDouble + (dice[1] == dice[2] ? dice[2] : dice[0]) - 1,
        });
        var total = dice.Sum();
        return total is >= 4 and <= 17 ? fields.Append(SicboRules.FirstTotal + total - 4) : fields;
    }
}
