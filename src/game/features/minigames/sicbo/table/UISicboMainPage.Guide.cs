/*
 * Plays the tutorial on the real table with a made-up round. TryShowSicboGuide starts a coroutine
 * that saves that round in SicboDataMgr, points at the parts of the felt one tap at a time, and
 * shows a throw. Only then does OnGuideComplete ask the server for entry to the room.
 */
using System.Collections;
using Qel.Protocol.Rules;

namespace Qel.Brenlo;

/// <summary>The tutorial: a walk over the felt and one throw, before the room is entered.</summary>
public partial class UISicboMainPage
{
    [Element] private LayoutRect m_EachDoublePanel = null!;

    private RoomTour? mTour;

    private bool TryShowSicboGuide()
    {
        if (!UISicboModule_Guide.CheckIfNeedShowGuide())
            return false;
        mTour = new RoomTour(UISicboModule_Guide.CreateSicboModuleGuide(rectTransform), this);
        StartCoroutine(ShowSicboGuide(mTour));
        return true;
    }

    private IEnumerator ShowSicboGuide(RoomTour tour)
    {
        var round = UISicboMainPage_Guide_BeginGuide.GetGuideSicboData1();
        SicboDataMgr.SaveResponseEntrySicboModel(round, false);
        m_timer.Value = $"{round.fullTime}s";
        yield return null;

        // One group for each step; a second target gets the second frame of UISicboGuideBaseStep,
        // as small and big do.
        LayoutRect[][] steps =
        [
            [mAlUISicboBetAmoutItems[0].Rect],
            [mAllSicboOptionItems[SicboRules.Small].Rect, mAllSicboOptionItems[SicboRules.Big].Rect],
            [m_OddEvenContainer],
            [m_EachDoublePanel],
            [m_TotalConatiner],
            [mAllSicboOptionItems[SicboRules.AnyTriple].Rect],
        ];
        foreach (var targets in steps)
        {
            tour.Show();
            foreach (var (index, target) in targets.Index())
                tour.Point(target, index);
            yield return tour.Tap();
            tour.Next();
        }

        // Must be set before the widget opens, as saving the round left its newest throw, 6|3|2,
        // here. This one totals 8, so small and even win.
        SicboDataMgr.mCurSessionSicboResult = "1|2|5";
        ShowResultWidget();
        tour.Show(mUISicboResultWidget?.GetSicboResultContentRect());
        yield return tour.Tap();
        mUISicboResultWidget?.HidePage();
        tour.Complete();
        OnGuideComplete();
    }

    private void OnGuideComplete()
    {
        mTour = null;
        RegisterUpdateCallback(UpdateCallbackUsage.Update, true);
        SciboSocketClient.Instance.RequestEntry(true);
    }
}
