/*
 * Builds the felt and redraws it from the round held by SicboDataMgr. CreateOptionItems must run
 * before ShowTable, which fills the fields, lays the standing stakes as chips and rebuilds the row
 * of stakes. A click on a field only sends a request; the answer to it, or another player's bet,
 * arrives as a message whose handler flies a chip and updates the sums. When the result view
 * hides, CollectChips sends the chips to the bank or to the player's balance.
 */
using System.Collections;
using Qel.Protocol.Rules;
using static Corvane.Localization.LocalizationManager;

namespace Qel.Brenlo;

/// <summary>The fields, the stakes to choose from, the seats, and the chips between them.</summary>
public partial class UISicboMainPage
{
    private const int S_Seats = 8;
    /// <summary>
    /// Totals 4 to 17; 3 and 18 come only from triples and have no field.
    /// </summary>
    private const int SicboTotalOptionCount = 14;
    private const int SicboDoubleOptionCount = 6;
    private const int SicboOddOptionCount = 2;

    /// <summary>By their place in <see cref="SicboRules"/>.</summary>
    private readonly List<UISicboBaseOptionContetnItem> mAllSicboOptionItems = [];

    private List<UISicboBetAmoutItem> mAlUISicboBetAmoutItems = [];
    private List<UINFLOtherPlayerItem> mSeats = [];

    [Element] private LayoutRect m_TotalConatiner = null!;
    [Element] private LayoutRect m_EachDoubleContainer = null!;
    [Element] private LayoutRect m_OddEvenContainer = null!;
    [Element] private LayoutRect m_OtherContainer = null!;
    [Element] private SceneObject m_BottomContainer = null!;
    [Element] private SceneObject m_Seats = null!;
    [Element] private Text m_playerCount = null!;
    [Element] private LayoutRect m_OtherPlayerBetStartPoint = null!;
    [Element] private LayoutRect m_CollectionBetCoinPoint = null!;
    [Element] private UISicboChips m_SicboBetCoinParent = null!;

    private int mSelectedBetIndex;

    /// <summary>
    /// Empty without a round, so there is then no stake to choose.
    /// </summary>
    private static List<int> mBetAmount => mCurSicboModel?.betLevels ?? [];

    /// <summary>
    /// The order of the Add calls fixes the field numbers: totals take 0 to 13, doubles 14 to 19,
    /// odd and even 20 and 21, small and big 22 and 23, any triple 24. The same numbers index
    /// SicboRules.Pays and the round's optionList, so a changed order would show wrong odds and
    /// stakes.
    /// </summary>
    private void CreateOptionItems()
    {
        void Add<T>(int count, string path, LayoutRect parent) where T : UISicboBaseOptionContetnItem, new()
        {
            for (var index = 0; index < count; index++)
            {
                var item = ResourcesManagerUtility.InstantiateAssetSync(path, parent.Object)!.Add<T>();
                // The count before the item is added is its own field number; index restarts at 0
                // for each kind and picks the icon.
                item.InitialedItem(mAllSicboOptionItems.Count, index, OnSicboOptionClick);
                mAllSicboOptionItems.Add(item);
            }
        }

        Add<UISicboTotalContentItem>(SicboTotalOptionCount, PathDefine.UISicboTotalContentItemPath, m_TotalConatiner);
        Add<UISicboEachDoubleContentItem>(SicboDoubleOptionCount, PathDefine.UISicboEachDoubleContentItemPath, m_EachDoubleContainer);
        Add<UISicboOddEvenContentItem>(SicboOddOptionCount, PathDefine.UIUISicboOddEvenContentItemPath, m_OddEvenContainer);
        Add<UISicboBigSmallContentItem>(2, PathDefine.UISicboBigSmallContentItemPath, m_OtherContainer);
        Add<UISicboAnyTripleContentItem>(1, PathDefine.UISicboAnyTripleContentItemPath, m_OtherContainer);
        // On the felt it lies between small and big.
        mAllSicboOptionItems[SicboRules.AnyTriple].Object.SiblingIndex = 1;
    }

    /// <summary>Lays the table as the round says, with chips wherever there are stakes already.</summary>
    private void ShowTable()
    {
        // The side fields write these only for a stake above 0, so a stake from the last round
        // would keep a side closed if it were not cleared first.
        SicboDataMgr.mBigSmallBetCount = 0;
        SicboDataMgr.mOddEventBetCount = 0;
        m_SicboBetCoinParent.Clear();
        foreach (var (field, item) in mAllSicboOptionItems.Index())
        {
            item.InitialedAndShowSicboOptionItemView(SicboDataMgr.GetSicboOptionModelByIndex(field));
            if (item.mCurOptionModel is not { } option)
                continue;
            // The amount includes the player's own coins: with 10000 on the field and 4000 of them
            // his, 6000 are laid as the others' chips and 4000 as his.
            LayChips(item, option.amount - option.myAmount, isSelf: false);
            LayChips(item, option.myAmount, isSelf: true);
        }
        // Must follow the loop, since a field can be closed by a stake on its partner that is
        // shown after it.
        ShowBlocks();
        CreateAndShowBettingItems();
        // The cup shows the newest throw.
        if (!mIsRunning || mUISicboResultWidget is not { mIsActivite: true })
            ShowRecords();
    }

    /// <summary>
    /// StakeChips.Of yields places in mBetAmount, not amounts; without a start the chips lie there
    /// at once.
    /// </summary>
    private void LayChips(UISicboBaseOptionContetnItem field, long sum, bool isSelf) =>
        StakeChips.Of(sum, mBetAmount).ForEach(stake => m_SicboBetCoinParent.Put(field, stake, isSelf, from: null));

    private void CreateAndShowBettingItems()
    {
        mAlUISicboBetAmoutItems = m_BottomContainer.Items<UISicboBetAmoutItem>(mBetAmount.Count, PathDefine.UISicboBetAmoutItemPath);
        foreach (var (index, amount) in mBetAmount.Index())
            mAlUISicboBetAmoutItems[index].InitialedAndShowBeAmount(amount, index, mSelectedBetIndex, OnClickBetAmountItem);
    }

    private void ShowBlocks()
    {
        foreach (var item in mAllSicboOptionItems.OfType<UISicboSideContentItem>())
            item.UpdateItemState();
    }

    /// <summary>Real players have the highest numbers, and so the seats.</summary>
    private void ShowOnlinePlayers()
    {
        var players = SicboDataMgr.mAllSicboPlayers.Values.OrderByDescending(static player => player.uid).ToList();
        // The round's own count is added to the players listed one by one.
        m_playerCount.Value = GetLocalizationByKey("@sicboOnline") + ((mCurSicboModel?.totalPlayerNum ?? 0) + players.Count);
        mSeats = m_Seats.Items<UINFLOtherPlayerItem>(S_Seats, PathDefine.UINFLOtherPlayerItemPath);
        // Seats beyond the last player are given null; players after the eighth are counted but
        // not seated.
        foreach (var (index, seat) in mSeats.Index())
            seat.ShowItemView(players.ElementAtOrDefault(index) is { } player ? Seated(player) : null);

        static ResponseVirtualCupPlayerModel Seated(ResponseSicboPlayerModel player) => new()
        {
            uid = player.uid,
            avatar = player.avatar,
            avatarFrame = player.avatarFrame,
            UserIdentity = UserIdentity.General,
        };
    }

    private void OnClickBetAmountItem(UISicboBetAmoutItem item)
    {
        mSelectedBetIndex = item.mBetIndex;
        mAlUISicboBetAmoutItems.ForEach(chip => chip.ShowOrFlushSelectView(mSelectedBetIndex));
    }

    /// <summary>
    /// Changes nothing on the table itself: chip and sums wait for OnResponseSicboBetAmount. The
    /// level sent counts from 1, so the first stake goes out as 1.
    /// </summary>
    private void OnSicboOptionClick(SicboOptionModel option)
    {
        var amount = mBetAmount.ElementAtOrDefault(mSelectedBetIndex);
        if (mIsSicboCanBet && mCurSicboModel is { } round && OauthDataMgr.CheckUserCoinEnough(amount))
            SciboSocketClient.Instance.RequestBetAmount(amount, round.issue, round.round, option.option, mSelectedBetIndex + 1);
    }

    private void OnResponseSicboBetAmount(int messageId, string message)
    {
        Tell(message);
        // A bet that was not taken leaves no model, so the player sees only the message.
        if (SicboDataMgr.mCurResponseSicboBetModel is not { } bet || ItemOf(bet.option) is not { } item)
            return;
        FlyChip(item, bet.betLevel, isSelf: true, mAlUISicboBetAmoutItems[mSelectedBetIndex].Rect);
        // Stores the signed stake that ShowBlocks then reads to close the opposite side.
        item.ShowSicboBetView(bet);
        ShowBlocks();
    }

    private void OnNotifySicboOtherPlayerBetOperate(int messageId, ResponseSicboOtherPlayerBetModel bet)
    {
        if (ItemOf(bet.option) is not { } item)
            return;
        // A bettor without a seat throws from the common starting point.
        var seat = mSeats.Find(seat => seat.mPlayerModel?.uid == bet.uid);
        FlyChip(item, bet.betLevel, isSelf: false, seat?.Rect ?? m_OtherPlayerBetStartPoint);
        item.ShowTotalAmountView(bet.optionAmount);
    }

    /// <summary>
    /// Matches the option number of the round's record, which is not the field's place in the list;
    /// null if no field has it.
    /// </summary>
    private UISicboBaseOptionContetnItem? ItemOf(int option) => mAllSicboOptionItems.Find(item => item.mCurOptionModel?.option == option);

    private void FlyChip(UISicboBaseOptionContetnItem item, int level, bool isSelf, LayoutRect from)
    {
        mAudioController.PlayNormalAudioSync(AudioPathDefine.SicboPlaceorderPath, S_Volume, isforceReplay: true);
        // Levels count from 1 and stakes from 0: level 3 is the chip with index 2.
        m_SicboBetCoinParent.Put(item, level - 1, isSelf, from);
    }

    private void OnResponseSicboHideView(int messageId) => StartCoroutine(CollectChips());

    /// <summary>
    /// Collect asks which fields are lit, so it has to run before ShowTable puts their lights out.
    /// </summary>
    private IEnumerator CollectChips()
    {
        yield return Wait.Seconds(0.5f);
        // The cup also goes when a new round opens, whose chips must stay.
        if (!mIsRunning)
            yield break;
        var bank = m_CollectionBetCoinPoint.WorldPosition;
        var balance = UIHeadInforPopup.TryGetUIHeadInforPopup()?.GetMenuIconScreenPoint(HeadContentMenuEnum.Chips);
        // If the header or its chip icon cannot be found, the player's winning chips go to the
        // bank point as well.
        m_SicboBetCoinParent.Collect(bank, balance is { } point ? Camera.Main!.ToWorld(point) : bank);
    }
}
