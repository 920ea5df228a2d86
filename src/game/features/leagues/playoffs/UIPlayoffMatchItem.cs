/*
 * Shows a playoff card while it waits, takes bets, plays and ends, through overrides of the base
 * card. Each PlayoffCardSide draws its own team, while this class handles what they share: the VS
 * sign, the score background and the chips. GetNFLBetCoin takes a chip from the pool or makes one,
 * PlaceAt picks its spot, and RecycleAllItems puts the showing chips back. A card with no winner
 * mark is the final, which sends its champion as a message instead of marking a side.
 */
using System.Numerics;

namespace Qel.Brenlo;

/// <summary>
/// A card of one of the three leagues. Chips pile up on it until the match is over.
/// The card of the final calls for the champion's banner.
/// </summary>
/// <param name="spread">How far from their place chips may land, to either side, in units of the world.</param>
public abstract partial class UIPlayoffMatchItem(PlayoffCardStyle style, Vector2 spread)
    : UILeagueMatchItem(style.League, style.SliderPath, style.ResultSeconds)
{
    /// <summary>
    /// A chip is in this queue while hidden and in the list below while showing, never in both.
    /// </summary>
    private readonly Queue<UINFLBetShowCoin> mAllRecycleNFLCoins = [];
    private readonly List<UINFLBetShowCoin> mAllShowingNFLCoins = [];

    protected override SceneObject SliderParent => m_rtfNFLScoreSliderParent;

    /// <summary>Whether "VS" stays while the match is played.</summary>
    protected virtual bool KeepsVS => false;

    private bool IsFinal => mHome.Win is null;

    public override LayoutRect GetGuideRectransForBet() => Object.Find("AwayRect")!.Rect;

    /// <summary>The mark that shows when the guest has won, for the tutorial.</summary>
    public LayoutRect GetGuideWinPanelRect() => mGuest.Win!.Rect;

    public override void BeginDoChipsAnimation(LeagueBetModel bet, Vector2 startPos, bool isSelfOperate, SceneObject topParent)
    {
        var somewhere = new Vector2(Chance.Between(-1f, 1f), Chance.Between(-1f, 1f));
        var (pile, place) = PlaceAt(bet.teamId == HomeTeamID, somewhere);
        // The chip starts below topParent for its flight and joins the pile only on landing,
        // keeping its place in the world.
        var chip = GetNFLBetCoin(topParent);
        chip.ShowItemView(bet.betLevel, bet.betAmount);
        Fly(chip.Rect, startPos, place).OnDone(() => chip.Object.SetParent(pile, keepPlace: true));
    }

    public override void LayChip(LeagueBetModel bet)
    {
        var somewhere = new Vector2(Chance.Between(-1f, 1f), Chance.Between(-1f, 1f));
        LayChip(bet.teamId == HomeTeamID, somewhere, bet.betLevel, bet.betAmount);
    }

    protected virtual Vector2 SpreadOf(bool isHome) => spread;

    protected override void ShowWaitingView()
    {
        mHome.ShowTeamView(mHomeTeam, style.LogoPath);
        mGuest.ShowTeamView(mGuestTeam, style.LogoPath);
        m_goVS.Active = true;
        m_goScoreBg.Active = false;
        if (IsFinal)
            return;
        m_goScoreBg.Get<Image>()!.Color = ColourOf(style.ScoreBg);
        // White is restored here because ShowWinView pales the loser's score and the sign. The
        // final has returned by now, as it has no sign and its scores are never paled.
        mHome.Score.Color = mGuest.Score.Color = m_txtText!.Color = Color.White;
    }

    protected override void ShowAmountView()
    {
        mHome.ShowAmountView(mHomeTeam, TakesBets);
        mGuest.ShowAmountView(mGuestTeam, TakesBets);
    }

    protected override void LayChips()
    {
        LayChips(mHomeTeam.amount, isHome: true);
        LayChips(mGuestTeam.amount, isHome: false);
    }

    protected override void ItemRuningView()
    {
        m_goVS.Active = KeepsVS;
        m_goScoreBg.Active = true;
        mHome.IsRuningStatue(true);
        mGuest.IsRuningStatue(true);
    }

    protected override void UpdateScoreView(int home, int guest)
    {
        mHome.Score.Value = $"{home}";
        mGuest.Score.Value = $"{guest}";
        m_goScoreBg.Get<Motion>()!.Play();
    }

    protected override void ShowWinView(bool isHomeWin)
    {
        Slider!.Object.Active = false;
        RecycleAllItems();
        var (winner, loser, team) = isHomeWin ? (mHome, mGuest, mHomeTeam) : (mGuest, mHome, mGuestTeam);
        // Only the winner is brought back to full colour with its stakes, so the loser stays
        // dimmed.
        winner.IsRuningStatue(false);
        // The final has no mark to switch on, so the champion's side, name and crest go out with
        // the league's own message.
        if (IsFinal)
            EventTrigger.TriggerMessage((int)style.League.Messages.Champion, isHomeWin, team.name, team.logo);
        else
        {
            winner.Win!.Active = true;
            loser.Score.Color = m_txtText!.Color = ColourOf(style.LostScore);
        }
    }

    protected override void RecycleAllItems()
    {
        mAllShowingNFLCoins.ForEach(RecyceleNFLBetItems);
        // Clearing waits until the loop is over, since List.ForEach throws if the list changes
        // while it runs.
        mAllShowingNFLCoins.Clear();
    }

    private void LayChips(long sum, bool isHome)
    {
        var stakes = style.League.mCurModel?.betLevels ?? [];
        var chips = StakeChips.Of(sum, stakes);
        foreach (var (index, stake) in chips.Index())
        {
            // Side by side, each a little off its place.
            var along = (index + 0.5f) / chips.Count * 2 - 1;
            // Four chips get -0.75, -0.25, 0.25 and 0.75 across, and a single one gets 0, with a
            // random height. The stake is an index from 0, but the chip's level counts from 1,
            // hence the added one.
            LayChip(isHome, new Vector2(along, Chance.Between(-1f, 1f)), stake + 1, stakes[stake]);
        }
    }

    private void LayChip(bool isHome, Vector2 on, int level, int amount)
    {
        var (pile, place) = PlaceAt(isHome, on);
        var chip = GetNFLBetCoin(pile);
        chip.ShowItemView(level, amount);
        chip.Rect.WorldPosition = place;
    }

    /// <summary>One of the team's piles, and a place of the world on it: from -1 to 1 across and up.</summary>
    private (SceneObject Pile, Vector2 Place) PlaceAt(bool isHome, Vector2 place)
    {
        // An ordinary card has one place, so both indexes mean the same pile. In the final, a draw
        // below 6 takes the second place and the rest take the first.
        var pile = (isHome ? mHome : mGuest).ChipPlaces[Chance.Between(0, 10) < 6 ? ^1 : 0];
        // The spread scales each axis on its own: with a spread of (0.4, 0.1), the place (-0.5, 1)
        // becomes (-0.2, 0.1) world units from the pile, before conversion to layout units.
        return (pile, pile.Rect.ToWorld(SpreadOf(isHome) * place * LayoutRect.UnitsPerWorld));
    }

    private void RecyceleNFLBetItems(UINFLBetShowCoin chip)
    {
        // Tweens end before the chip is pooled, so that none is still running on it when it is
        // handed out again.
        Tween.KillAll(chip.Object);
        chip.Object.Active = false;
        mAllRecycleNFLCoins.Enqueue(chip);
    }

    private UINFLBetShowCoin GetNFLBetCoin(SceneObject parent)
    {
        if (!mAllRecycleNFLCoins.TryDequeue(out var chip))
            chip = ResourcesManagerUtility.InstantiateAssetSync(PathDefine.UINFLBetShowCoinPath, parent)!.GetOrAdd<UINFLBetShowCoin>();
        // A pooled chip is still hidden below its last parent, so it is moved and switched on
        // again.
        chip.Object.SetParent(parent);
        chip.Object.Active = true;
        // The chip counts as showing from here, even in flight, so RecycleAllItems also takes back
        // chips that have not landed.
        mAllShowingNFLCoins.Add(chip);
        return chip;
    }

    /// <summary>
    /// The first colour of the pair is for a card with a red background, the second for any other.
    /// </summary>
    private Color ColourOf((int Red, int Blue) colours) =>
        ColorExpand.ColorFromRGB(mBgColor == SliderScoreColor.Red ? colours.Red : colours.Blue);
}
