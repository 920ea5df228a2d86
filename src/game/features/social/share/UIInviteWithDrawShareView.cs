namespace Qel.Brenlo;

/// <summary>The poster that tells friends what the player has earned.</summary>
public class UIInviteWithDrawShareView : UISharePoster
{
    /// <summary>Dollars that are not worth telling of.</summary>
    private const double S_TooLittle = 0.01;

    [Element] private Text m_SecondText = null!;
    [Element] private Text m_ThirdText = null!;
    [Element] private Text m_InviteContentText = null!;

    /// <summary>Makes the poster for so many dollars and hands it to the phone.</summary>
    public static void Share(double money) => ShareInviteWithDrawView(static path =>
        APPFunctionJumpManager.S_Instance.ShareImage(path, isRequestMissionShare: false, isGetReward: false, ShareType.CommonShare), money);

    /// <summary>Makes the poster for so many dollars, or without any the one that invites. The callback gets its file.</summary>
    public static void ShareInviteWithDrawView(Action<string>? callback, double money)
    {
        if (money <= S_TooLittle)
            UIInviteNewUserRegisterShareView.ShareNewUserRegisterView(OfEarnings(callback));
        else
            Create<UIInviteWithDrawShareView>(PathDefine.UIInviteWithDrawShareViewPath)?.ShowShareView(callback, money);
    }

    private void ShowShareView(Action<string>? callback, double money)
    {
        m_SecondText.Value = Say("@User_Earnings_Tips1", QelCommon.HandleCurrencyDisplay(money, 2));
        m_InviteContentText.Value = InviteCodeLine;
        m_ThirdText.Value = NewUserLine;
        Capture(OfEarnings(callback));
    }
}
