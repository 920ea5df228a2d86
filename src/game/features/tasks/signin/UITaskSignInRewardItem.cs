/*
 * Draws one gift of the sign-in run as a list cell and passes clicks on to the page that owns the
 * list. ShowItemView fills the cell and picks its state from the player's days in a row, while the
 * click handler is attached once in OnCreated. The cell can therefore be filled again with another
 * gift: a click uses the callback and gift stored last.
 */
using Corvane.Localization;

namespace Qel.Brenlo;

/// <summary>The gift for so many days in a row: taken, waiting, or still ahead.</summary>
public class UITaskSignInRewardItem : EnhancedScrollerCellView
{
    private const float S_PictureSize = 80;

    [Element] private SceneObject m_PrevisousStateImage = null!;
    [Element] private SceneObject m_CurRewardStateImage = null!;
    [Element] private SceneObject m_LatestStateImage = null!;
    [Element] private SceneObject m_MaskContent = null!;
    [Element] private Text m_DayText = null!;
    [Element] private NetImage m_RewardImage = null!;
    [Element] private Text m_RewrdCountText = null!;

    private Action<UITaskSignInRewardItem>? ClickCallback;

    /// <summary>The gift that it shows.</summary>
    public LoginSignMission? SignMission { get; private set; }

    /// <summary>Shows a gift to a player who has so many days in a row.</summary>
    public void ShowItemView(LoginSignMission taskRewardItem, int comboDay, Action<UITaskSignInRewardItem>? clickCallback)
    {
        SignMission = taskRewardItem;
        ClickCallback = clickCallback;
        // The plural text is used only in English and only above one day; other languages share
        // one text for all counts.
        var isPlural = taskRewardItem.signDay > 1 && LocalizationManager.CurLanguage == Language.en_US;
        m_DayText.Value = (isPlural ? "@loginTotalDay2" : "@loginTotalDay").Format_Localization($"{taskRewardItem.signDay}");
        m_RewrdCountText.Value = taskRewardItem.giftItemId == BusiType.Coin
            ? "+" + QelCommon.HandleMoneyFormat(taskRewardItem.giftItemNum, true)
            : APPFunctionJumpManager.S_Instance.GetNumberStringByType(taskRewardItem.giftItemNum, taskRewardItem.giftItemId, true);
        m_RewardImage.SetSpriteFromUrl(taskRewardItem.giftItemPic, FitPicture, true, SpritePathDefine.DefaultNetDownloadSpritePath);
        // Exactly one of the three state images is active. With 3 days in a row, the gift for day
        // 7 is still ahead; the gift for day 3 is waiting if received is 0, and otherwise is shown
        // as taken, under the mask.
        var isReached = taskRewardItem.signDay <= comboDay;
        m_LatestStateImage.Active = !isReached;
        m_CurRewardStateImage.Active = isReached && taskRewardItem.received == 0;
        m_PrevisousStateImage.Active = m_MaskContent.Active = isReached && taskRewardItem.received != 0;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // The field is read at the moment of the click, and a null callback makes the click do
        // nothing.
        Object.Get<Button>()!.Clicked += () => ClickCallback?.Invoke(this);
    }

    private void FitPicture(bool isSuccess, Sprite? sprite)
    {
        // The size depends on the loaded sprite, so it is set only when the download reports
        // success; a failure leaves the size as it was.
        if (isSuccess && sprite is not null)
            m_RewardImage.Rect.SizeDelta =
                QelCommon.GetPerfectSizeStrecthBorder(sprite.Size.Y, sprite.Size.X, S_PictureSize, S_PictureSize);
    }
}
