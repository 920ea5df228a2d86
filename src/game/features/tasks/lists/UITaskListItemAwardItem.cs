/*
 * Shows one reward of a task as a picture with an amount, and tells the row how much room it
 * needs. The row calls WidthOf to plan its lines and ShowItemView to fill the cell; both take
 * their text from GetMissionContent and their inset from TextInset, so the planned width suits
 * what is drawn. A guest who presses a reward is asked to log in.
 */
namespace Qel.Brenlo;

/// <summary>One of the rewards in a task's row.</summary>
public class UITaskListItemAwardItem : Component
{
    /// <summary>
    /// Used for measuring only; a label drawn at another size would no longer fit the width that
    /// WidthOf reports.
    /// </summary>
    private const int S_FontSize = 26;

    [Element("AwardImage")] private Image m_imgAwardImage = null!;
    [Element("AwardCountText")] private Text m_txtAwardCountText = null!;

    /// <summary>How wide a reward is with its picture.</summary>
    public static float WidthOf(MissionViewItemModel model)
    {
        var font = ResourcesManagerUtility.LoadFontAssetSync(FontDefine.Font_RegularPath)!;
        // A guest's " - -" is measured as such, so hidden amounts do not give away their length.
        return TextInset(model) + QelCommon.CaculateContentLength2(font, S_FontSize, GetMissionContent(model));
    }

    /// <summary>The amount as the player sees it: once he has been told why, a guest sees neither cash nor experience.</summary>
    public static string GetMissionContent(MissionViewItemModel model)
    {
        var isForMembers = model.ItemId is BusiType.Exper or BusiType.Dollar;
        var isHidden = isForMembers && OauthDataMgr.CheckIsVisitor() && !UITaskCustomerGuideWidget.IsShowGuide;
        return isHidden ? " - -" : GetMissionAwardView(model);
    }

    /// <summary>The amount: "+1000", "+$1.50" or "+100~500".</summary>
    public static string GetMissionAwardView(MissionViewItemModel model)
    {
        // Cash is held in cents, so 150 is passed on as 1.5; other amounts are used as they are.
        string Amount(double number) => model.ItemId == BusiType.Dollar ? Cash(number / 100) : Plain(number);

        // A range needs a maximum that is set and differs: 100 and 500 give "+100~500", while 100
        // with 0 or with 100 gives "+100".
        var isRange = model.ItemMaxNum > 0 && model.ItemMaxNum != model.ItemNum;
        return isRange ? $"+{Amount(model.ItemNum)}~{Amount(model.ItemMaxNum)}" : "+" + Amount(model.ItemNum);
    }

    /// <summary>Shows a reward.</summary>
    public void ShowItemView(MissionViewItemModel model)
    {
        if (IconOf(model.ItemId) is { } icon)
            m_imgAwardImage.ShowSprite(icon);
        m_txtAwardCountText.Value = GetMissionContent(model);
        m_txtAwardCountText.Rect.SetLeft(TextInset(model));
        // One unit smaller than the inset, 55 for cash and 33 for the rest, so picture and text do
        // not touch.
        m_imgAwardImage.Rect.SetSizeDataXY(TextInset(model) - 1, TextInset(model) - 1);
    }

    protected override void OnCreated()
    {
        ElementAttribute.Bind(this);
        // The cell's object must carry a Button, or creation fails here.
        Object.Get<Button>()!.Clicked += OnItemClick;
    }

    private static float TextInset(MissionViewItemModel model) => model.ItemId == BusiType.Dollar ? 56 : 34;

    private static string? IconOf(BusiType kind) => kind switch
    {
        BusiType.Coin => SpritePathDefine.Homepage_jinbiSpritePath,
        BusiType.Diamond => SpritePathDefine.Homepage_zuanshiSpritePath,
        BusiType.Dollar => SpritePathDefine.Homepage_MoneySpritePath,
        BusiType.Exper => SpritePathDefine.ExprienceSmallpritePath,
        _ => null,
    };

    private static void OnItemClick()
    {
        // Members get no reaction. For a guest no jump is handed over, as a reward leads nowhere
        // by itself.
        if (OauthDataMgr.CheckIsVisitor())
            UITaskMainPage.ShowVistorLoginTip(null, UISettingPopWindow.OnLogOutClick);
    }
}
