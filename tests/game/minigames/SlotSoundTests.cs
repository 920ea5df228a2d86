/*
 * Listens to what the slot machine plays, from the tap on the button to the way back home. The
 * names of the playing clips are read after single frames or set waits, so the tests hang on when
 * a sound starts and ends as well as on which one it is.
 */
namespace Game.Tests.MiniGames;

public sealed class SlotSoundTests : SlotWorld
{
    [Fact]
    public void The_button_sinks_sounds_and_changes_in_the_frames_of_the_tap()
    {
        Open(stake: 100);
        Press("OnPlay");
        Pass(Frame);
        Assert.True(Scene.Find("OnPlay")!.Get<Button>() is { IsPressed: true, Sinks: true });

        Input.Release();
        Pass(Frame);
        Assert.Contains("slotButton", Sounds);
        Assert.Equal(("Stop", false), (TextOf("PlayText1"), CanChangeStake));
    }

    [Fact]
    public void Each_machine_has_sounds_of_its_own_and_only_its_music_and_place_go_on()
    {
        string[] common = ["slotMachineBG", "slotButton", "slotSpin", "slotPayline", "slotWin"];
        Start();
        OpenList();
        var own = new List<string>();
        for (var place = 0; place < SlotTheme.All.Count; place++)
        {
            var item = ((UISlotMachineListPage)UIPageManager.CurUIBaseChangePage!).mAllUISlotMachineListItem[place];
            item.mClickCallback!(item.mMachineType, item);
            // Taken before the spin, since a greeting may be over by the time the loop below
            // listens.
            var heard = Sounds.ToHashSet();
            Order(SmallWin);
            Press("OnPlay");
            Input.Release();
            // Listens after each of 450 frames, because a short sound could start and end between
            // two longer waits.
            for (var frame = 0; frame < 15 / Frame; frame++)
            {
                Pass(Frame);
                heard.UnionWith(Sounds);
            }
            Assert.Superset(common.ToHashSet(), heard);
            // By now the spin is over and only the two lasting sounds play.
            Assert.Equal(2, Sounds.Length);
            own.AddRange(heard.Except(common));
            UIHeadInforPopup.BackOperate();
            Pass(1);
        }

        // A greeting, a place and a cheer for each.
        Assert.Equal(9, own.Distinct().Count());
    }

    [Fact]
    public void Whenever_the_machine_is_left_nothing_of_it_stays_and_the_music_of_home_goes_on()
    {
        Open(stake: 100);
        ApplicationManager.mIsDebugLog = true; // a top bar that is still locked says so
        // The gains are for a stake of 100: 250 - 100 and 1500 - 100. Each window is left at 16
        // moments, from 0 to 10.5 seconds after the tap.
        foreach (var (window, gain) in new[] { (SmallWin, 150), (BigWin, 1400) })
            for (var seconds = 0.0; seconds < 11; seconds += 0.7)
            {
                // Read before the spin, as the server pays when it draws and not when the reels
                // stand.
                var balance = ServerBalance + gain;
                Spin(window);
                Pass(seconds);
                UIHeadInforPopup.BackOperate();
                Pass(Frame);
                Assert.Equal(["GlobalBG"], Sounds);

                // A sound or a win window that was put off when the page closed would turn up in
                // these two seconds.
                Pass(2);
                Assert.Equal(["GlobalBG"], Sounds);
                AssertBalance(balance);
                Assert.False(IsShown(NameDefine.UISlotYingChaoSmallWinPopWindowName)
                    || IsShown(NameDefine.UISlotYingChaoBigWinPopWindowName));
                Tap("ItemButton");
                AssertAtRest(balance);
            }
        Assert.Empty(Errors);
    }
}
