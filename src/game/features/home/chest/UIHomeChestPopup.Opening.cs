/*
 * Carries an opened chest from the server's reply to the new balances. PlayEffectAnimation runs
 * the show as a coroutine, EffectEndShowReward picks the window for the prize, and EndOpening
 * settles the balances. mOpening marks an opening in progress and mOrder holds its place among the
 * things to tell; both are cleared at the end, whether the animation finishes or the window hides
 * first. The reply to a doubling comes in separately and needs no animation.
 */
using System.Collections;
using System.Numerics;

namespace Qel.Brenlo;

/// <summary>A chest springs up, rattles and bursts open; then its prize shows, and only then do the balances tell of it.</summary>
public partial class UIHomeChestPopup
{
    private const float S_GrowSeconds = 0.5f;
    private const float S_ShakeSeconds = 2;
    private const float S_ShakeDegrees = 30;
    private const int S_Shakes = 10;
    private const float S_BurstSeconds = 0.8f;
    private const float S_DoubleRate = 2;
    private const float S_Volume = 0.8f;
    private const string S_RattleSound = "Audio/Chest/rattle";
    private const string S_BurstSound = "Audio/Chest/burst";

    /// <summary>Behind the path of a chest's picture: the same with its lid open.</summary>
    private const string S_Open = "_open";

    [Element] private SceneObject m_Opening = null!;
    [Element] private Image m_BoxIcon = null!;
    [Element] private SceneObject m_Effect = null!;

    /// <summary>The prize of the chest that is opening.</summary>
    private LuckDrawResponse? mOpening;

    /// <summary>Its order, until a window tells the prize.</summary>
    private Order? mOrder;

    /// <summary>
    /// While this is true, both chest buttons ignore clicks, so a second opening cannot be started
    /// from them.
    /// </summary>
    private bool mIsPlayEffect => mOpening is not null;

    /// <summary>
    /// Items for which the jump manager gives no prize to show are dropped by OfType, so the result
    /// can be shorter than the list in the reply.
    /// </summary>
    private static List<UIShowPrizeInfor> PrizesOf(LuckDrawResponse prize) => [.. prize.itemModelInfo
        .Select(static item => APPFunctionJumpManager.S_Instance.GetUIShowPrizeinfor_BoxItemModel(item, true))
        .OfType<UIShowPrizeInfor>()];

    /// <summary>Gives the window that shows it.</summary>
    private static UIBasePopWindow? EffectEndShowReward(LuckDrawResponse prize)
    {
        // Only the first item is looked at here, since the free order window shows just that one.
        if (prize.itemModelInfo is [{ boxBackType: BusiType.PickFree or BusiType.SlotsFree or BusiType.TreasureFree }, ..])
            return UIHomeChestFreeOrderPopWindow.ShowHomeChestFreeOrder(prize, true);
        // One item that can be doubled is enough to offer the video for the whole opening.
        if (prize.itemModelInfo.Exists(CanBeDoubled))
            return UITaskReceiveDoublePopupPage.ShowDoubleReceiveTaskView(prize.recordNo ?? "", 1, PrizesOf(prize), S_DoubleRate, null,
                static () => PlayVideo(WatchType.TreasureBoxDouble, 0), true, AdvertHomeLocation.TreasureBoxRewardTipClose, false);
        return APPFunctionJumpManager.S_Instance.EntryMultiplePrize(
            PrizesOf(prize), false, null, AdvertHomeLocation.TreasureBoxRewardTipClose, false);
    }

    /// <summary>
    /// Coins qualify without condition, experience only while its upper limit is not reached.
    /// </summary>
    private static bool CanBeDoubled(BoxItemModel item) =>
        item is { boxBackType: BusiType.Coin } or { boxBackType: BusiType.Exper, isExperLimit: not ExperLimit.UpperLimit };

    private static void OnResponseTreasureBoxRewardDouble(int messageId, LuckDrawResponse prize, bool isFreeDouble)
    {
        // No animation has to be waited for here, so the balances change before the window opens.
        UpdateBalances(prize);
        if (isFreeDouble)
            UIHomeChestFreeOrderPopWindow.ShowHomeChestFreeOrder(prize, false);
        else
            APPFunctionJumpManager.S_Instance.EntryMultiplePrize(PrizesOf(prize), false, null, AdvertHomeLocation.None, true);
    }

    private static void UpdateBalances(LuckDrawResponse prize)
    {
        OauthDataMgr.UpdateCoinAmount(prize.coin, false, true);
        OauthDataMgr.UpdateMoneyAmount(prize.dollar);
    }

    private IEnumerator PlayEffectAnimation(LuckDrawResponse prize, BoxType box)
    {
        var picture = box == BoxType.General ? SpritePathDefine.GeneralSpritePath : SpritePathDefine.SpecialSpritePath;
        mOpening = prize;
        m_Opening.Active = true;
        m_BoxIcon.Rect.Scale = Vector2.Zero;
        m_BoxIcon.ShowSprite(picture);
        m_BoxIcon.Rect.ScaleTo(Vector2.One, S_GrowSeconds).By(Ease.OutBack);
        mAudioController.PlayNormalAudioSync(S_RattleSound, S_Volume, true);
        // The share runs from 0 to 1 in S_ShakeSeconds by frame time, so the length does not
        // depend on the frame rate. The picture is still growing during the first quarter of it.
        for (var share = 0f; share < 1; share += Clock.Delta / S_ShakeSeconds)
        {
            // Ten full swings that die away evenly: at share 0.025 the sine is 1 and the angle
            // 29.25 degrees, at 0.525 it is 1 again but the angle only 14.25.
            m_BoxIcon.Rect.Angle = S_ShakeDegrees * (1 - share) * MathF.Sin(share * S_Shakes * MathF.Tau);
            yield return AsyncManager.WaitFor_Null;
        }
        // The last frame drawn has a share below 1, so a small tilt may be left over.
        m_BoxIcon.Rect.Angle = 0;
        m_Effect.Active = true;
        m_BoxIcon.ShowSprite(picture + S_Open);
        mAudioController.PlayNormalAudioSync(S_BurstSound, S_Volume, true);
        yield return Wait.Seconds(S_BurstSeconds);
        // The window now takes over the order. Clearing mOrder afterwards keeps EndOpening from
        // leaving the same order again.
        Orders.TellBy(EffectEndShowReward(prize), mOrder);
        mOrder = null;
        EndOpening();
    }

    /// <summary>Also when the window hides in the middle of it: the prize has been paid, and home tells it.</summary>
    private void EndOpening()
    {
        // Makes a second call harmless: when the window hides after a finished animation, the
        // balances are not applied again.
        if (mOpening is not { } prize)
            return;
        mOpening = null;
        // An order is still held here only if no window has told the prize yet.
        if (mOrder is { } order)
            Orders.Leave(order);
        mOrder = null;
        m_Opening.Active = false;
        m_Effect.Active = false;
        UpdateBalances(prize);
        if (prize.isVip)
            OauthDataMgr.UpdateUserVip(UserIdentity.Vip);

        // The balances that came with the prize are from before the animation.
        Inquiry.SendQuietly(static () => AccountModuleManager.RequestUserCenter(false));
    }
}
