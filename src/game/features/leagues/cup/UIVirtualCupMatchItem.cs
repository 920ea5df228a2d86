using System.Numerics;
using Corvane;
using Corvane.UI;
using Engine;
using Qel.Protocol;

namespace Qel.Brenlo;

/// <summary>A card of the cup. Chips vanish into the sums, and the line with its goals stays beside the winner.</summary>
public class UIVirtualCupMatchItem() : UILeagueMatchItem(VirtualCupDataMgr.Instance, PathDefine.UIVirtualCupMatchSliderItemPath, resultSeconds: 1)
{
    private const float BoardHeight = 170, CrestsHeight = 270;

    private static readonly float[] StageHeights = [0, 170, 380];

    [Element] private SceneObject m_Stage = null!;
    [Element] private LayoutRect m_Crests = null!;
    [Element("awayRect")] private LayoutRect m_rtfAwayRect = null!;
    [Element("scoreBG")] private SceneObject m_goScoreBG = null!;
    [Element("scoreText")] private Text m_txtScoreText = null!;
    [Element("onHome")] private Button m_btnOnHome = null!;
    [Element("onAway")] private Button m_btnOnAway = null!;
    [Element("MatchSliderParent")] private SceneObject m_rtfMatchSliderParent = null!;

    private readonly List<SceneObject> mAllBetChipsItems = [];
    private VirtualCupCardSide mHome = null!, mGuest = null!;

    protected override SceneObject SliderParent => m_rtfMatchSliderParent;

    public override LayoutRect GetGuideRectransForBet() => m_rtfAwayRect;

    /// <summary>The fewer matches a round has, the more room a card has to show its teams large.</summary>
    public void ShowStage(int round)
    {
        var height = StageHeights.ElementAtOrDefault(round - 1);
        (m_Stage.Active, m_Crests.Scale) = (height > 0, new(Math.Min(1, height / CrestsHeight)));
        Rect.SetSize(Axis.Vertical, BoardHeight + height);
    }

    public override void BeginDoChipsAnimation(LeagueBetModel bet, Vector2 startPos, bool isSelfOperate, SceneObject topParent)
    {
        var chip = ResourcesManagerUtility.InstantiateAssetSync(PathDefine.UIVirtualCupBetShowCoinPath, topParent)!;
        mAllBetChipsItems.Add(chip);
        var side = bet.teamId == HomeTeamID ? mHome : mGuest;
        Fly(chip.Rect, startPos, (isSelfOperate ? side.SelfIcon : side.TotalIcon).Rect.WorldPosition).OnDone(() =>
        {
            mAllBetChipsItems.Remove(chip);
            ResourcesManagerUtility.Destroy(chip);
        });
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        (mHome, mGuest) = (new(Object, "home", SpritePathDefine.DefaultHomeLogoSpritePath), new(Object, "away", SpritePathDefine.DefaultAwayLogoSpritePath));
        m_btnOnHome.Clicked += OnHomeMatchClick;
        m_btnOnAway.Clicked += OnGuestMatchClick;
    }

    protected override void ShowWaitingView()
    {
        mHome.ShowTeamView(mHomeTeam);
        mGuest.ShowTeamView(mGuestTeam);
        m_goScoreBG.Active = false;
    }

    protected override void ShowAmountView()
    {
        mHome.ShowMatchTeamBetAmoutView(mHomeTeam);
        mGuest.ShowMatchTeamBetAmoutView(mGuestTeam);
    }

    protected override void ItemRuningView()
    {
        RecycleAllItems();
        m_goScoreBG.Active = true;
    }

    protected override void UpdateScoreView(int home, int guest)
    {
        m_txtScoreText.Value = $"{home} : {guest} ";
        m_goScoreBG.Get<Motion>()!.Play();
    }

    protected override void ShowWinView(bool isHomeWin) => (isHomeWin ? mHome : mGuest).Win.Active = true;

    protected override void RecycleAllItems()
    {
        mAllBetChipsItems.ForEach(ResourcesManagerUtility.Destroy);
        mAllBetChipsItems.Clear();
    }
}
