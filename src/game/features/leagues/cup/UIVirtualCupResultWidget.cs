namespace Qel.Brenlo;

/// <summary>Crowns the winner of the cup: the team of the present round with the most goals.</summary>
public class UIVirtualCupResultWidget : UIBaseWidget
{
    [Element] private Text m_winTeamText = null!;
    [Element] private NetImage m_Icon = null!;
    [Element] private LayoutRect m_Content = null!;
    [Element] private Button m_Banner = null!;

    /// <summary>What the tutorial frames.</summary>
    public LayoutRect GetVirtuaCupResultRect() => m_Content;

    protected override void RegisterButtonEvent()
    {
        base.RegisterButtonEvent();
        m_Banner.Clicked += () => HidePage();
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        if (VirtualCupDataMgr.Instance.mCurModel?.Teams.MaxBy(static team => team.scoreTimeLine.Count) is not { } winner)
        {
            HidePage();
            return;
        }
        m_winTeamText.Value = Say("@virtualCupResult1", winner.name);
        m_Icon.SetSpriteFromUrl(winner.logo, null, true, SpritePathDefine.DefaultAwayLogoSpritePath);
    }
}
