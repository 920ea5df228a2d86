/*
 * Shows one balance and counts to a new amount instead of jumping there. ShowHeadContentView
 * assigns the balance and the click action; ReflushMenuNumberView later shows the amount anew.
 * Amounts are not passed in: ShowAmount picks them from OauthDataMgr by mContentMenu, which
 * therefore has to be set first. Write puts each step into both the text and mShownAmount, where
 * the next count begins.
 */
namespace Qel.Brenlo;

/// <summary>One balance in the top bar: its icon, its number, and a button to get more.</summary>
public class UIHeadContentItem : Component
{
    private const double S_ShortFrom = 1_000_000;
    private const float S_CountSeconds = 0.6f;

    [Element("Icon")] private Image m_imgIcon = null!;
    [Element("NumberText")] private Text m_txtNumberText = null!;
    [Element("AddButton")] private Button m_btnAddButton = null!;

    /// <summary>The amount that is seen at this moment.</summary>
    private double mShownAmount;

    public HeadContentMenuEnum mContentMenu { get; private set; }

    public Action<UIHeadContentItem>? mOnItemClickCallback { get; private set; }

    /// <summary>Shows a balance from now on; the handler gets the item when its button is pressed.</summary>
    public void ShowHeadContentView(HeadContentMenuEnum contentMenu, Action<UIHeadContentItem>? itemClickCallback)
    {
        // Compared before the field changes: an item turned from coins to cash must not count from
        // the one amount to the other. In a new item the field is 0, which is no defined balance,
        // so the first amount appears at once.
        var isKnown = mContentMenu == contentMenu;
        mContentMenu = contentMenu;
        mOnItemClickCallback = itemClickCallback;
        if (IconOf(contentMenu) is { } icon)
            m_imgIcon.ShowSprite(icon);
        m_imgIcon.UseNativeSize();
        ShowAmount(isCounting: isKnown && Object.ActiveInScene);
        ShowAddButtonState();
    }

    /// <summary>Shows what the balance is now. A change is counted up or down to.</summary>
    public void ReflushMenuNumberView() => ShowAmount(isCounting: Object.ActiveInScene);

    /// <summary>Shows a text in place of the number.</summary>
    public void ShowMenuNumberView(string number)
    {
        // A running count would write over the text. mShownAmount keeps its last step, so the next
        // refresh goes on from there and replaces the text with a number again.
        Tween.KillAll(Object);
        m_txtNumberText.Value = number;
    }

    /// <summary>The features have changed: coins may be on sale or not.</summary>
    public void ReflushMenuButtonView()
    {
        if (mContentMenu == HeadContentMenuEnum.Gold)
            ShowAddButtonState();
    }

    public void ShowAddButtonState()
    {
        // For an undefined balance the button stays as it was. Coins have it only while recharging
        // is not switched off, chips have none.
        if (Enum.IsDefined(mContentMenu))
            m_btnAddButton.Object.Active = mContentMenu switch
            {
                HeadContentMenuEnum.Gold => !UIEntryConfig.DisableRechargeSwitch(),
                HeadContentMenuEnum.Chips => false,
                _ => true,
            };
    }

    /// <summary>Where coins that fly to this balance land.</summary>
    public LayoutRect GetMenuIconTrans() => m_imgIcon.Rect;

    protected override void OnCreated()
    {
        ElementAttribute.Bind(this);
        m_btnAddButton.Clicked += OnItemClick;
    }

    private void OnItemClick()
    {
        // Only coins are traced, and only on the pages that ClickEvent knows; elsewhere it gives
        // null and just the callback runs.
        if (mContentMenu == HeadContentMenuEnum.Gold && ClickEvent() is { } clickEvent)
            AppsFlyerManager.AppsFlyCommonTrace(clickEvent);
        mOnItemClickCallback?.Invoke(this);
    }

    private static string? ClickEvent() => UIPageManager.CurUIBaseChangePage?.PageName switch
    {
        NameDefine.UISicboMainPageName => AppsFlyerEventDefine.Sicbo_ClickHeadCoin,
        NameDefine.UISlotMachineListPageName => AppsFlyerEventDefine.Slot_ClickHeadCoin,
        NameDefine.UIVirtualCupMainPageName => AppsFlyerEventDefine.VirtualCup_ClickCoin,
        NameDefine.UISuperLottoMainPageName => AppsFlyerEventDefine.super_lotto_Click_on_the_coin_balance_at_the_topEvent,
        NameDefine.UISuper5BallPageName => AppsFlyerEventDefine.super_5_ball_Click_on_the_coin_balance_at_the_topEvent,
        _ => null,
    };

    private static string? IconOf(HeadContentMenuEnum contentMenu) => contentMenu switch
    {
        HeadContentMenuEnum.Gold => SpritePathDefine.Homepage_jinbiSpritePath,
        HeadContentMenuEnum.Diamond => SpritePathDefine.Homepage_zuanshiSpritePath,
        HeadContentMenuEnum.Chips => SpritePathDefine.HeadPage_Chips_01SpritePath,
        HeadContentMenuEnum.Ticket => SpritePathDefine.Homepage_dianquanSpritePath,
        HeadContentMenuEnum.Money => SpritePathDefine.Homepage_MoneySpritePath,
        _ => null,
    };

    private void ShowAmount(bool isCounting)
    {
        // An undefined balance is logged and the text stays untouched.
        if (!Enum.IsDefined(mContentMenu))
        {
            Debug.LogError("没有定义的菜单类型  " + mContentMenu);
            return;
        }
        // Without account data coupons and cash count as 0. Chips have no source here and fall to
        // 0 as well.
        var amount = mContentMenu switch
        {
            HeadContentMenuEnum.Gold => OauthDataMgr.UserConin,
            HeadContentMenuEnum.Diamond => OauthDataMgr.UserDiamond,
            HeadContentMenuEnum.Ticket => OauthDataMgr.UserOauthInfor?.coupon ?? 0,
            HeadContentMenuEnum.Money => OauthDataMgr.UserOauthInfor?.money ?? 0,
            _ => 0,
        };
        Tween.KillAll(Object);
        // From 100 to 250 the number runs for 0.6 seconds. If 300 arrives while 180 is seen, the
        // old count is stopped and the new one starts at 180, without a jump back.
        if (isCounting && amount != mShownAmount)
            Tween.To(this, () => mShownAmount, Write, amount, S_CountSeconds);
        else
            Write(amount);
    }

    private void Write(double amount)
    {
        mShownAmount = amount;
        // Chosen anew at each step, so coins counting from 999,000 to 1,200,000 change their
        // format on reaching 1,000,000. Other balances keep one format at any size.
        m_txtNumberText.Value = mContentMenu switch
        {
            HeadContentMenuEnum.Gold when amount >= S_ShortFrom => QelCommon.HandleMoneyFormat(amount),
            HeadContentMenuEnum.Money => Cash(amount),
            _ => Coins(amount),
        };
    }
}
