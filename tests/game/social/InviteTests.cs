/*
 * Opens two windows of the invitation feature from code and presses their buttons. What is checked
 * is the text shown and whether the callback given at opening runs. Both tests call Start first
 * and let a second pass, so that the window is there before it is read or tapped.
 */
namespace Game.Tests.Social;

public sealed class InviteTests : SocialWorld
{
    [Fact]
    public void The_reward_of_a_code_leads_on_when_it_is_confirmed()
    {
        Start();
        var hub = APPFunctionJumpManager.S_Instance;
        hub.EntryBindInviteCodePage("Welcome", "750", "From your friend", "",
            () => hub.Jump(ClickType.Invite, "", AppFucJumFromEntry.Normal));
        Pass(1);
        // The first set is the one that must be contained, so the page may show other texts too.
        Assert.Superset(new HashSet<string> { "Welcome", "750", "From your friend" },
            Scene.Find(NameDefine.UIBindInviteCodePageName)!.Below<Text>().Select(static text => text.Value).ToHashSet());
        Tap("onConfirm");
        Assert.Equal(NameDefine.UIInviteMainPageName, Page);
    }

    /// <summary>
    /// Either button closes the window, but only onConfirm runs the callback, and just once.
    /// </summary>
    [Theory]
    [InlineData("onConfirm", 1)]
    [InlineData("onClose", 0)]
    public void Earnings_are_withdrawn_only_when_the_player_confirms(string button, int times)
    {
        Start();
        var withdrawn = 0;
        UIPageManager.ShowPopWindow<UIFissionWithdrawPromptPage>(NameDefine.UIFissionWithdrawPromptPageName,
            UIFissionWithdrawPromptPage.TemplatePath)!.SetData("5.00", () => withdrawn++);
        Pass(1);
        Assert.Contains("$5.00", TextOf("withdrawText"));
        Tap(button);
        Assert.Equal((times, false), (withdrawn, IsShown(NameDefine.UIFissionWithdrawPromptPageName)));
    }
}
