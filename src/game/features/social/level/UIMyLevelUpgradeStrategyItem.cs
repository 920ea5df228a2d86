/*
 * Fills one row with a way to gain experience and remembers its kind, so that a tap on the button
 * can open the matching feature.
 */
using static Qel.Brenlo.AdvertGate;

namespace Qel.Brenlo;

/// <summary>A way to gain experience, with the button that leads there.</summary>
public class UIMyLevelUpgradeStrategyItem : Component
{
    [Element] private Text m_Name = null!;
    [Element("Panel/Image/Image")] private NetImage m_Image = null!;
    [Element] private Text m_Number = null!;
    [Element] private Text m_Content = null!;
    [Element] private Button m_RechargeBtn = null!;
    [Element] private Text m_Title = null!;

    private LevelEntry mEntry = LevelEntry.Recharge;

    public void ShowItemView(LevelUpModel model)
    {
        // The cast does not check the number; a kind without a case in OnRechargeClick still shows
        // its row, but a tap on it does nothing.
        mEntry = (LevelEntry)model.type;
        m_Name.Value = m_Title.Value = model.title ?? "";
        m_Content.Value = model.content ?? "";
        m_Content.Object.Active = !CommonDataMgr.IsVerify();
        m_Image.ShowPicture(model.item?.ItemPic, 34);
        // Tasks bring no more once the day's limit is reached.
        m_Image.Object.Active = m_Number.Object.Active = model.item is { ItemNum: > 0 };
        // A minimum of 5 with an amount of 20 reads "+5~20", and without a minimum "+20". When the
        // item is missing, the line above has already hidden this text.
        m_Number.Value = model.minItemNum > 0 ? $"+{model.minItemNum}~{model.item?.ItemNum}" : $"+{model.item?.ItemNum}";
    }

    protected override void OnCreated()
    {
        ElementAttribute.Bind(this);
        m_RechargeBtn.Clicked += OnRechargeClick;
    }

    private static void Open(ClickType target) => APPFunctionJumpManager.JumpTo(target);

    private void OnRechargeClick()
    {
        // Recharge and invite open directly, while the other two go through AfterDraw with their
        // own advert place.
        switch (mEntry)
        {
            case LevelEntry.Recharge: Open(ClickType.Recharge); break;
            case LevelEntry.Invite: Open(ClickType.Invite); break;
            case LevelEntry.Task: AfterDraw(AdvertHomeLocation.MyLevelComplete, static () => Open(ClickType.MissionList)); break;
            case LevelEntry.Level: AfterDraw(AdvertHomeLocation.MyLevelBuy, static () => Open(ClickType.BuyAvatarFrame)); break;
        }
    }
}
