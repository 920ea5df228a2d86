/*
 * Puts the score slider of each league on its real template and plays a made-up match on it. Play
 * starts the app, builds the slider and hands it two callbacks, which write the running score to
 * mScore and the final one to mEnd. The tests then let time pass and read these fields or the
 * texts on the board.
 */
namespace Game.Tests.Leagues;

public class SliderTests : LeagueWorld
{
    private (int Home, int Guest) mScore;
    private (int Home, int Guest)? mEnd;

    /// <summary>
    /// In the cup rows each entry of the time line counts as one goal: 0 and 45 make 2 at half
    /// time, though their scores add up to 5.
    /// </summary>
    [Theory]
    [InlineData(PathDefine.UINFLMatchSliderItemPath, 0, new[] { 5, 30, 30, 59 }, 2 + 3 + 4, 14, 3)]
    [InlineData(PathDefine.UINBAMatchSliderItemPath, 0, new[] { 100, 3400, 3600, 7100 }, 2 + 3, 14, 3.5)]
    [InlineData(PathDefine.UIMLBMatchSliderItemPath, 0, new[] { 0, 2, 2, 2, 3, 0, 0, 1, 2, 9 }, 9, 12, 4)]
    [InlineData(PathDefine.UIVirtualCupMatchSliderItemPath, 0, new[] { 0, 45, 46, 90 }, 2, 4, 4.5)]
    [InlineData(PathDefine.UIVirtualCupMatchSliderItemPath, 2, new[] { 45, 60, 61, 119 }, 2, 4, 6)]
    public void A_match_joined_halfway_shows_its_first_half_at_once_and_plays_the_second(string path, int scoreType, int[] timeLine,
        int half, int total, double seconds)
    {
        Play(path, new() { scoreTimeLine = [.. timeLine], scores = [2, 3, 4, 5], scoreType = scoreType }, played: 0.5f);
        Assert.Equal((0, half), mScore);

        // The end has to fall within 0.1 seconds of the given time, so it is looked for on both
        // sides.
        Pass(seconds - 0.1);
        Assert.Null(mEnd);
        Pass(0.2);
        Assert.Equal((0, total), mEnd);
    }

    [Fact]
    public void The_board_of_basketball_has_quarters_and_three_digits()
    {
        var slider = Play(PathDefine.UINBAMatchSliderItemPath, new() { scoreTimeLine = [350, 1400, 3150, 3200], scores = [2, 3, 40, 60] },
            played: 1);

        // The first two scores add up to 5 in one quarter, the fourth quarter stays empty, and the
        // total of 105 fills three digits.
        Assert.Equal(["5", "40", "60", "", "1", "0", "5"],
            slider.FindBelow("GuestPanel")!.Below<Text>().Skip(1).Select(static text => text.Value));
    }

    private SceneObject Play(string path, ResponseNFLTeamModel guest, float played)
    {
        Begin();
        var slider = ResourcesManagerUtility.InstantiateAssetSync(path, Scene.Find(StartScene.UIRoot))!;
        slider.Get<UILeagueSliderItem>()!.ShowMatchRunningView(new ResponseNFLTeamModel(), guest, played, SliderScoreColor.Red,
            (home, guest) => mScore = (home, guest), (home, guest) => mEnd = (home, guest));
        return slider;
    }
}
