/*
 * Opens the avatar page for a player who wears a given frame, delivers the list of frames as a
 * message, and checks which frame is selected.
 */
using Game.Tests.UI;

namespace Game.Tests.Account;

public sealed class FrameTests : PageWorld
{
    [Theory]
    [InlineData(2, 2)]
    [InlineData(3, null)] // its time is over
    [InlineData(0, null)]
    public void The_frame_that_is_worn_is_chosen_from_the_start_so_that_saving_at_once_keeps_it(int worn, int? chosen)
    {
        OauthDataMgr.SaveUserInfoData(new OauthResponseModel { uid = 7, avatarFrameId = worn });
        UIPageManager.ShowPopWindow<UIAvatarPage>(NameDefine.UIAvatarPageName, PathDefine.UIAvatarPagePath);

        // Frame 3 has an expireTime of 0 and so is over: wearing it selects nothing.
        EventTrigger.TriggerMessage<List<FramesListInfo>>((int)UIEventUsage.ResponseGetFrames,
            [new() { itemId = 1, expireTime = int.MaxValue }, new() { itemId = 2, expireTime = int.MaxValue }, new() { itemId = 3 }]);

        Assert.Equal(chosen, AccountDataMgr.currentSelectFrame!.m_FramesListInfo?.itemId);
    }
}
