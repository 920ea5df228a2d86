/*
 * Takes a card of the cup through a match: teams and odds while it waits, stakes and flying chips
 * while bets are taken, then the score and the winner's mark. What belongs to one team is passed
 * on to mHome or mGuest. Chips in flight are held in mAllBetChipsItems until they land or the
 * match begins.
 */
using System.Numerics;

namespace Qel.Brenlo;

/// <summary>A card of the cup. Chips vanish into the sums, and the line with its goals stays beside the winner.</summary>
public partial class UIVirtualCupMatchItem()
    : UILeagueMatchItem(VirtualCupDataMgr.Instance, PathDefine.UIVirtualCupMatchSliderItemPath, resultSeconds: 1)
{
    private const float BoardHeight = 170, CrestsHeight = 270;

    private static readonly float[] StageHeights = [0, 170, 380];

    private readonly List<SceneObject> mAllBetChipsItems = [];

    protected override SceneObject SliderParent => m_rtfMatchSliderParent;

    public override LayoutRect GetGuideRectransForBet() => m_rtfAwayRect;

    /// <summary>The fewer matches a round has, the more room a card has to show its teams large.</summary>
    public void ShowStage(int round)
    {
        // Round 1 gives 0, which hides the stage and leaves a card of 170. Round 2 gives 170, so
        // the crests scale to 170 / 270, about 0.63, and the card is 340 high. Round 3 gives 380,
        // where the scale stops at 1 and the card is 550. A round outside 1 to 3 also falls back
        // to 0.
        var height = StageHeights.ElementAtOrDefault(round - 1);
        m_Stage.Active = height > 0;
        m_Crests.Scale = new(Math.Min(1, height / CrestsHeight));
        Rect.SetSize(Axis.Vertical, BoardHeight + height);
    }

    public override void BeginDoChipsAnimation(LeagueBetModel bet, Vector2 startPos, bool isSelfOperate, SceneObject topParent)
    {
        var chip = ResourcesManagerUtility.InstantiateAssetSync(PathDefine.UIVirtualCupBetShowCoinPath, topParent)!;
        mAllBetChipsItems.Add(chip);
        var side = bet.teamId == HomeTeamID ? mHome : mGuest;
        Fly(chip.Rect, startPos, (isSelfOperate ? side.Self : side.Total).Icon.Rect.WorldPosition).OnDone(() =>
        {
            // A landed chip leaves the list, so that RecycleAllItems does not destroy it a second
            // time.
            mAllBetChipsItems.Remove(chip);
            ResourcesManagerUtility.Destroy(chip);
        });
    }

    protected override void ShowWaitingView()
    {
        mHome.ShowTeamView(mHomeTeam, SpritePathDefine.DefaultHomeLogoSpritePath);
        mGuest.ShowTeamView(mGuestTeam, SpritePathDefine.DefaultAwayLogoSpritePath);
        m_goScoreBG.Active = false;
    }

    protected override void ShowAmountView()
    {
        m_BetHint.Active = TakesBets && !VirtualCupDataMgr.Instance.IsGuidePending;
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
