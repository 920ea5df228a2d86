/*
 * Gathers the nodes of a cup card and sorts them into a home and a guest side, so that the rest of
 * the class can treat both teams through the same calls. OnCreated builds the two sides and wires
 * the bet buttons. The showing methods then reach names, odds, crests, stakes and win marks
 * through mHome and mGuest, and use the shared nodes, such as the score, directly.
 */
namespace Qel.Brenlo;

/// <summary>The nodes of a card, gathered into its two sides.</summary>
public partial class UIVirtualCupMatchItem
{
    [Element] private SceneObject m_Stage = null!;
    [Element] private LayoutRect m_Crests = null!;
    [Element] private SceneObject m_BetHint = null!;
    [Element("awayRect")] private LayoutRect m_rtfAwayRect = null!;
    [Element("scoreBG")] private SceneObject m_goScoreBG = null!;
    [Element("scoreText")] private Text m_txtScoreText = null!;
    [Element("onHome")] private Button m_btnOnHome = null!;
    [Element("onAway")] private Button m_btnOnAway = null!;
    [Element("MatchSliderParent")] private SceneObject m_rtfMatchSliderParent = null!;

    [Element("HomeTeamName")] private Text m_txtHomeTeamName = null!;
    [Element("HomtTeamOdds")] private Text m_txtHomtTeamOdds = null!;
    [Element("HomeTeamLogo")] private NetImage m_netImgHomeTeamLogo = null!;
    [Element("homeBanner")] private NetImage m_netImgHomeBanner = null!;
    [Element("homeTotalAmountContentLogo")] private Image m_imgHomeTotalAmountContentLogo = null!;
    [Element("homeTotalAmountText")] private Text m_txtHomeTotalAmountText = null!;
    [Element("homeSelfAmountContentLogo")] private Image m_imgHomeSelfAmountContentLogo = null!;
    [Element("homeSelfAmountText")] private Text m_txtHomeSelfAmountText = null!;
    [Element("homeWinImage")] private SceneObject m_tfHomeWinImage = null!;

    [Element("AwayTeamName")] private Text m_txtAwayTeamName = null!;
    [Element("AwayTeamOdds")] private Text m_txtAwayTeamOdds = null!;
    [Element("AwayTeamLogo")] private NetImage m_netImgAwayTeamLogo = null!;
    [Element("awayBanner")] private NetImage m_netImgAwayBanner = null!;
    [Element("guestTotalAmountContentLogo")] private Image m_imgGuestTotalAmountContentLogo = null!;
    [Element("awayTotalAmountText")] private Text m_txtAwayTotalAmountText = null!;
    [Element("guestSelfAmountContentLogo")] private Image m_imgGuestSelfAmountContentLogo = null!;
    [Element("awaySelfAmountText")] private Text m_txtAwaySelfAmountText = null!;
    [Element("awayWinImage")] private SceneObject m_tfAwayWinImage = null!;

    /// <summary>
    /// Null until OnCreated has run, so no method that shows a team, its stakes or the winner may
    /// be called before it.
    /// </summary>
    private VirtualCupCardSide mHome = null!, mGuest = null!;

    protected override void OnCreated()
    {
        base.OnCreated();
        // A side keeps the node references it gets here, so the fields must be bound by now. The
        // pair for all stakes goes before the player's own; both have the same type, so a swap
        // would compile and mix up the sums.
        mHome = new(m_txtHomeTeamName, m_txtHomtTeamOdds, [m_netImgHomeTeamLogo, m_netImgHomeBanner],
            (m_imgHomeTotalAmountContentLogo, m_txtHomeTotalAmountText),
            (m_imgHomeSelfAmountContentLogo, m_txtHomeSelfAmountText), m_tfHomeWinImage);
        mGuest = new(m_txtAwayTeamName, m_txtAwayTeamOdds, [m_netImgAwayTeamLogo, m_netImgAwayBanner],
            (m_imgGuestTotalAmountContentLogo, m_txtAwayTotalAmountText),
            (m_imgGuestSelfAmountContentLogo, m_txtAwaySelfAmountText), m_tfAwayWinImage);
        // Added once per created card and not per round, since a second += would run the handler
        // twice for one click.
        m_btnOnHome.Clicked += OnHomeMatchClick;
        m_btnOnAway.Clicked += OnGuestMatchClick;
    }
}
