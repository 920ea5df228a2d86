/*
 * Holds the card's scene nodes and, once the card is created, groups them into a home and a guest
 * PlayoffCardSide, through which the rest of the class works. The same code serves ordinary cards
 * and the final, whose layout lacks some nodes, so those are looked up by name and may be null.
 */
namespace Qel.Brenlo;

/// <summary>The nodes of a card, gathered into its two sides.</summary>
public abstract partial class UIPlayoffMatchItem
{
    [Element("VS")] private SceneObject m_goVS = null!;
    [Element("ScoreBg")] private SceneObject m_goScoreBg = null!;
    [Element("NFLScoreSliderParent")] private SceneObject m_rtfNFLScoreSliderParent = null!;
    [Element("OnHome")] private Button m_btnOnHome = null!;
    [Element("OnGuest")] private Button m_btnOnGuest = null!;

    [Element("HomeName")] private Text m_txtHomeName = null!;
    [Element("HomeOdds")] private Text m_txtHomeOdds = null!;
    [Element("HomeScore")] private Text m_txtHomeScore = null!;
    [Element("HomeLogo")] private NetImage m_netImgHomeLogo = null!;
    [Element("HomeChipPos")] private SceneObject m_tfHomeChipPos = null!;
    [Element("HomeChipTotalBg")] private SceneObject m_goHomeChipTotalBg = null!;
    [Element("HomeTotalText")] private Text m_txtHomeTotalText = null!;
    [Element("MyHomeChipTotal")] private SceneObject m_goMyHomeChipTotal = null!;
    [Element("MyHomeChipTotalText")] private Text m_txtMyHomeChipTotalText = null!;

    [Element("GuestName")] private Text m_txtGuestName = null!;
    [Element("GuestOdds")] private Text m_txtGuestOdds = null!;
    [Element("GuestScore")] private Text m_txtGuestScore = null!;
    [Element("GuestLogo")] private NetImage m_netImgGuestLogo = null!;
    [Element("GuestChipPos")] private SceneObject m_tfGuestChipPos = null!;
    [Element("GuestChipTotalBg")] private SceneObject m_goGuestChipTotalBg = null!;
    [Element("GuestTotalText")] private Text m_txtGuestTotalText = null!;
    [Element("MyGuestChipTotal")] private SceneObject m_goMyGuestChipTotal = null!;
    [Element("MyGuestChipTotalText")] private Text m_txtMyGuestChipTotalText = null!;

    /// <summary>
    /// Both are set in OnCreated, so nothing may use them, or IsFinal, which reads the home side,
    /// before then.
    /// </summary>
    private PlayoffCardSide mHome = null!, mGuest = null!;

    /// <summary>The sign between the two scores; the final has none.</summary>
    private Text? m_txtText;

    protected override void OnCreated()
    {
        base.OnCreated();
        // This is null when the score background has no such child, as in the final.
        m_txtText = m_goScoreBg.Find("Text")?.Get<Text>();
        // A card without the sign keeps its odds and names white, whatever the league's style
        // says.
        var colours = m_txtText is null ? (PlayoffCardStyle.White, PlayoffCardStyle.White) : (style.Odds, style.Name);
        // A missing HomeWin node gives a null Win, and that is what makes IsFinal true.
        // ShowWaitingView and ShowWinView use the sign without a null check whenever IsFinal is
        // false, so a layout needs both the sign and the win marks, or neither.
        mHome = new(m_txtHomeName, m_txtHomeOdds, m_netImgHomeLogo, m_txtHomeScore, m_tfHomeChipPos,
            (m_goHomeChipTotalBg, m_txtHomeTotalText),
            (m_goMyHomeChipTotal, m_txtMyHomeChipTotalText), Object.Find("HomeWin"), colours);
        mGuest = new(m_txtGuestName, m_txtGuestOdds, m_netImgGuestLogo, m_txtGuestScore, m_tfGuestChipPos,
            (m_goGuestChipTotalBg, m_txtGuestTotalText),
            (m_goMyGuestChipTotal, m_txtMyGuestChipTotalText), Object.Find("GuestWin"), colours);
        m_btnOnHome.Clicked += OnHomeMatchClick;
        m_btnOnGuest.Clicked += OnGuestMatchClick;
    }
}
