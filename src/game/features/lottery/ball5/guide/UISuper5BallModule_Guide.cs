/*
 * Makes the tutorial's five steps by number and chooses the shape of the hole over a target. The
 * page's Guide coroutine names the targets of the first four steps and ends with the sample order,
 * which is the last one.
 */
using System.Numerics;

namespace Qel.Brenlo;

/// <summary>The tutorial of Super 5 Ball.</summary>
public class UISuper5BallModule_Guide : UILotteryGuide<UISuper5BallModule_Guide>, ILotteryGuide
{
    private const string UISuper5BallModuleGuideKey = "UISuper5BallModeule_Guide";

    public static string Preference => UISuper5BallModuleGuideKey;

    /// <summary>Only a new player has to see it for the beginner's reward.</summary>
    public static new bool IsCompleteGuide() => !OauthDataMgr.CheckIfNewUser() || !CheckIfNeedShowGuide();

    public static UISuper5BallModule_Guide CreateSuper5BallModuleGuide(LayoutRect? parent) => Create("Super5Ball Guide", parent);

    /// <summary>Round buttons get round holes.</summary>
    public override void SetFocusTarget(LayoutRect? focusTarget, Vector2 sizeOffset, int focusIndex, string tips)
    {
        // The pairs are step and target: step 2 with target 0 gets a circle, while step 2 with
        // target 1 goes to the base class.
        if ((GuideStep, focusIndex) is not ((0, 2) or (1, 0) or (2, 0)))
        {
            base.SetFocusTarget(focusTarget, sizeOffset, focusIndex, tips);
            return;
        }
        mCurStep?.SetFocusTarget(focusTarget, focusIndex);
        mCurStep?.AddCircleHighLightArea(focusTarget, sizeOffset);
    }

    /// <summary>
    /// Steps count from 0, so a number past 4 gives null: there is no further step.
    /// </summary>
    protected override UIGuideStep? CreateStep(int step, UIBasePage rootUIpage) => step switch
    {
        0 => Make<UISuper5BallMainPage_Guide>(rootUIpage),
        1 => Make<UISuper5BallMainPage_Guide1>(rootUIpage),
        2 => Make<UISuper5BallMainPage_Guide2>(rootUIpage),
        3 => Make<UISuper5BallMainPage_Guide3>(rootUIpage),
        4 => Make<UISuper5BallMainPage_Guide4>(rootUIpage),
        _ => null,
    };
}
