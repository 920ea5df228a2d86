/*
 * Shows the first prize of a chest opening and counts its number up. ShowHomeChestFreeOrder opens
 * the window and hands the reply to ShowView, which keeps it in m_CurModel for the buttons.
 * Watching stores the record number and starts the video, playing leads to the game that fits the
 * prize, and both then close the window.
 */
namespace Qel.Brenlo;

/// <summary>A chest has given free orders of a game: a video doubles them, and a button leads there.</summary>
public class UIHomeChestFreeOrderPopWindow : UIBasePopWindowTweenEffect
{
    private const float S_CountDelay = 0.3f;
    private const float S_CountSeconds = 0.2f;

    [Element] private Button m_onWatch = null!;
    [Element] private Button m_onPlay = null!;
    [Element] private Button m_onClose = null!;
    [Element] private NetImage m_Picture = null!;
    [Element] private Text m_Tips = null!;
    [Element] private Text m_Number = null!;
    [Element] private Text m_FreeText = null!;
    [Element] private Text m_watchText = null!;

    private LuckDrawResponse m_CurModel = new();

    /// <summary>Shows the first prize of an opening. Without the flag it has been doubled, and counts up to twice its number.</summary>
    public static UIHomeChestFreeOrderPopWindow? ShowHomeChestFreeOrder(LuckDrawResponse model, bool isShowWatch)
    {
        // A missing or empty prize list opens no window, and the caller gets null.
        if (model.itemModelInfo is not [var item, ..])
            return null;
        var window = UIPageManager.ShowPopWindow<UIHomeChestFreeOrderPopWindow>();
        window?.ShowView(model, item, isShowWatch);
        return window;
    }

    protected override void RegisterButtonEvent()
    {
        m_onWatch.Clicked += OnWatchClick;
        m_onPlay.Clicked += OnPlayNowClick;
        m_onClose.Clicked += Close;
    }

    private void ShowView(LuckDrawResponse model, BoxItemModel item, bool isShowWatch)
    {
        m_CurModel = model;
        m_Picture.SetSpriteFromUrl(item.itemPic);
        // Stands until the count begins, S_CountDelay after the window is filled.
        m_Number.Value = "0";
        m_FreeText.Value = item.itemDetail ?? "";
        m_watchText.Value = Say("@Rewards") + " x2";
        m_Tips.Value = item.boxBackType == BusiType.PickFree ? Say("@super_lotto_jackpot") + Coins(item.jackpot) : "";
        // Free orders of Pick and Slots can be doubled once, so the button goes when the flag is
        // false. Treasure orders never offer it, and for other prizes it depends on a video being
        // ready, not on the flag.
        m_onWatch.Object.Active = item.boxBackType switch
        {
            BusiType.PickFree or BusiType.SlotsFree => isShowWatch,
            BusiType.TreasureFree => false,
            _ => WatchAdvertDataMgr.S_Instance.CheckCurAdReady(),
        };
        // The number in the reply is taken as the one before doubling: 5 orders count up to 5 with
        // the flag and to 10 without it.
        var orders = item.itemNum * (isShowWatch ? 1 : 2);
        Tween.To(m_Number, static () => 1, number => m_Number.Value = Coins(number), orders, S_CountSeconds).After(S_CountDelay);
    }

    private void OnWatchClick()
    {
        // PlayVideoAd is not given the record, so it has to be stored before the video starts.
        TreasureBoxModuleManager.DoubleTaskID = m_CurModel.recordNo ?? "";
        APPFunctionJumpManager.S_Instance.PlayVideoAd(WatchType.BoxFreeDouble, true, 0);
        Close();
    }

    private void OnPlayNowClick()
    {
        CountAsRead();
        // Goes by the same first prize that the window shows. Other kinds give null, and then the
        // button just closes the window.
        GameId? game = m_CurModel.itemModelInfo.FirstOrDefault()?.boxBackType switch
        {
            BusiType.PickFree => GameId.Pick,
            BusiType.SlotsFree => GameId.Slot,
            BusiType.TreasureFree => GameId.Treasure,
            _ => null,
        };
        if (game is not null)
            APPFunctionJumpManager.S_Instance.GameEntry(CommonDataMgr.CheckCommonIndexModelEntryModel(game.Value));
        Close();
    }

    private void Close() => UIPageManager.HidePopwindow(this);
}
