/*
 * Leads a new player through the page by chaining coroutines, each of which points the guide at a
 * target and starts the next step from its tap. The chain runs from TryShowGuideView_Function
 * through TryShowGuideView1 and TryShowGuideView2 to ShowLastGuideView, handing on the same guide
 * and trade widget. The first three wait a frame for the layout before they set targets. The last
 * one completes the guide and jumps to the match list.
 */
using System.Collections;
using System.Numerics;

namespace Qel.Brenlo;

// The tutorial's four steps on this page: menus, an option, the bet panel, the orders.
public partial class UIMatchMainPage
{
    /// <summary>
    /// Called from OnAfterVisible after ShowMatchMarcketView. That method creates the trade area
    /// only after a frame's pause, so the field is read after the wait below; if there is still
    /// none, the steps end here.
    /// </summary>
    private void TryShowGuideView_Function()
    {
        if (UIMatchModule_Guide.CheckIfNeedShowGuide() && UIMatchModule_Guide.Instance is { } guide)
            StartCoroutine(Steps());

        IEnumerator Steps()
        {
            guide.BegingGuide(rectTransform!, null, this);
            yield return UIMatchModule_Guide.WaitForLayout(frames: 1);
            if (mUITradeContentWidget is not { } trade)
                yield break;

            guide.SetFocusTarget(m_MatchContentMenu, new Vector2(-10, 0), 0, "");
            guide.SetFocusTarget(trade.GetGuideStepFuctionTarget(), Vector2.Zero, 1, "");
            (guide.mCurStep as UIMatchMainPage_Guide_Function)?.SetTopMenuPos(m_Summary.Rect, m_Share.Rect);
            guide.OnTap(() =>
            {
                // The guide moves on before the next coroutine begins its own step.
                guide.MoveNext();
                StartCoroutine(TryShowGuideView1(guide, trade));
            });
        }
    }

    private IEnumerator TryShowGuideView1(UIMatchModule_Guide guide, UITradeContentWidget trade)
    {
        guide.BegingGuide(rectTransform!, null, this);
        yield return UIMatchModule_Guide.WaitForLayout(frames: 1);
        guide.SetFocusTarget(trade.GetGuideStep1Target(), Vector2.Zero, 0, "");

        // The trade area moves the tutorial on when it opens the bet panel.
        guide.OnTap(() =>
        {
            // No MoveNext here: the tap is passed to the trade area, which advances the guide
            // itself. A call here as well would advance it twice.
            trade.OnGuide1ClickBetItem();
            StartCoroutine(TryShowGuideView2(guide, trade));
        });
    }

    private IEnumerator TryShowGuideView2(UIMatchModule_Guide guide, UITradeContentWidget trade)
    {
        // The wait comes before BegingGuide, unlike in the steps before, because the tap has only
        // just asked for the bet panel whose button is the target.
        yield return UIMatchModule_Guide.WaitForLayout(frames: 1);
        guide.BegingGuide(rectTransform!, null, this);
        guide.SetFocusTarget(trade.mUITradeBettleOperateWidget?.GetGuideBetSureBtn(), Vector2.Zero, 0, "");
        guide.OnTap(() =>
        {
            guide.MoveNext();
            ShowLastGuideView(guide, trade);
        });
    }

    private void ShowLastGuideView(UIMatchModule_Guide guide, UITradeContentWidget trade)
    {
        // On a low screen the panel would cover the tab.
        trade.CloseTradeOperateView();
        guide.BegingGuide(rectTransform!, null, this);
        guide.SetFocusTarget(trade.GetGuideTradeHistory(), Vector2.Zero, 0, "");
        guide.OnTap(() =>
        {
            guide.CompleteShowAllGuide();
            APPFunctionJumpManager.JumpTo(ClickType.MatchList);
        });
    }
}
