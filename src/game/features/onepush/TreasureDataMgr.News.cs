using System.Collections;
using System.Text.Json.Nodes;

namespace Qel.Brenlo;

// What is told beside the issue: the products on offer, the barrage, the great prizes.
public sealed partial class TreasureDataMgr
{
    /// <summary>Lines of the barrage that would give the winner away before the reveal has.</summary>
    private readonly List<TreasureBarrageItemModel> CacheSeldWinBarrageData = [];

    /// <summary>The products that the player has unlocked by a video.</summary>
    private List<int> TreasureEntrancelsOpenIssueId = [];

    /// <summary>Whether the home page leads to the draws.</summary>
    public bool isOpenTreasureEntry { get; set; }

    /// <summary>While the store shows, nobody hears of the great prizes of others.</summary>
    public bool isOpenStorePop { get; set; }

    /// <summary>The products on offer.</summary>
    public TreasureProductListResponse? TreasureProductListResponse { get; private set; }

    /// <summary>The lines that the barrage plays.</summary>
    public List<TreasureBarrageItemModel> AllProductBarrageItemResponse { get; } = [];

    /// <summary>The great prizes that were told last.</summary>
    public List<SuperprizeNotifyResponse> SuperprizeNotifiesData { get; private set; } = [];

    /// <summary>Takes the list of products, and opens those that were unlocked. An unlock ends when its product leaves the list.</summary>
    public void SaveTreasureProductList(TreasureProductListResponse? list)
    {
        // After a failure the page keeps its rows, and so it must keep what they show.
        if (list is not null)
        {
            TreasureProductListResponse = list;
            if (PlayerPrefsManager.GetString(PlayerPrefsKeyDefine.OnePushchaseEntranceIsOpenKey, "") is { Length: > 0 } stored)
                TreasureEntrancelsOpenIssueId = ReadIds(stored);
            if (TreasureEntrancelsOpenIssueId.Count > 0)
            {
                var rows = (list.Top ?? []).Concat(list.List ?? []);
                var unlocked = rows.Where(row => TreasureEntrancelsOpenIssueId.Contains(row.pubId)).ToList();
                unlocked.ForEach(static row => row.isOpenStatus = 1);
                TreasureEntrancelsOpenIssueId = unlocked.ConvertAll(static row => row.pubId);
                SaveUnlocked();
            }
        }
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetTreasureProductList, list is not null);
    }

    /// <summary>One product of the list has changed.</summary>
    public void UpdateProductInfor(TreasureProductListItemResponse? row)
    {
        if (row is null || TreasureProductListResponse is not { } list)
            return;
        var isInTop = Replace(list.Top, row);
        var isInList = Replace(list.List, row);
        if (isInTop || isInList)
            EventTrigger.TriggerMessage((int)UIEventUsage.UINotidyOnepushProductChange, isInTop, isInList, row);
    }

    /// <summary>A video has unlocked this product.</summary>
    public void SetOnePushchaseEntrancelsOpenDate(int pubId)
    {
        TreasureEntrancelsOpenIssueId.AddUnique(pubId);
        UIPushchaseGetFreeOrderTextPopWindow.ShowGenerateTextTip(true, "@OnePushchaUnlockSuccess", default, false);
        SaveUnlocked();
    }

    /// <summary>Takes all lines of the barrage anew.</summary>
    public void SaveTreasureBarrageResponse(TreasureBarrageResponse? list)
    {
        AllProductBarrageItemResponse.Clear();
        AllProductBarrageItemResponse.AddRange(list?.tips ?? []);
    }

    /// <summary>Takes one more line.</summary>
    public void UpdateTreasureBarrageResponse(TreasureBarrageItemModel? item)
    {
        if (item is null)
            return;
        if (mIsCacheingData)
            CacheSeldWinBarrageData.Add(item);
        else
            InsertOrAddBarrage(item);
    }

    /// <summary>Takes the newest great prizes.</summary>
    public void SaveSuperprizeNotifyResponse(List<SuperprizeNotifyResponse>? list)
    {
        SuperprizeNotifiesData = list ?? [];
        if (SuperprizeNotifiesData.Count > 0)
            EventTrigger.TriggerMessage((int)UIEventUsage.ResponseSuperprizeNotity);
        if (SuperprizeNotifiesData.Exists(static notice => notice.clickType == ClickType.UserMail))
            NoticeMuduleManager.RequestGetCommonVersion(); // lights the inbox up
    }

    /// <summary>Asks for great prizes twice a minute, for as long as it is run.</summary>
    public IEnumerator LoopTreasureSuperpirzeNotify()
    {
        while (true)
        {
            if (!isOpenStorePop)
                TreasureModuleManager.RequestTreasureSuperpirzeNotify(isOpenTreasureEntry ? "1" : "0");
            yield return AsyncManager.WaitFor_Second_30;
        }
    }

    private void InsertOrAddBarrage(TreasureBarrageItemModel item) => AllProductBarrageItemResponse.Insert(0, item);

    private void SaveUnlocked()
    {
        var ids = string.Join(',', TreasureEntrancelsOpenIssueId);
        PlayerPrefsManager.SetString(PlayerPrefsKeyDefine.OnePushchaseEntranceIsOpenKey, $"[{ids}]");
    }

    /// <summary>Anything but a list of whole numbers counts as an empty one.</summary>
    private static List<int> ReadIds(string json)
    {
        static bool IsNumber(JsonNode? id) => id is JsonValue value && value.TryGetValue(out int _);
        return SerializeManager.DeserializeObject(json) is JsonArray ids && ids.All(IsNumber) ? [.. ids.GetValues<int>()] : [];
    }

    /// <summary>The room knows nothing of unlocks, so the new row keeps that of the old one.</summary>
    private static bool Replace(List<TreasureProductListItemResponse>? rows, TreasureProductListItemResponse row)
    {
        if (rows is null)
            return false;
        var index = rows.FindIndex(old => old.issue == row.issue && old.issueId == row.issueId);
        if (index < 0)
            return false;
        row.isOpenStatus = rows[index].isOpenStatus;
        rows[index] = row;
        return true;
    }
}
