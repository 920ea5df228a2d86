namespace Qel.Brenlo;

/// <summary>The poster of a day's dividend.</summary>
public class UIUserEarningsShareView : UISharePoster
{
    [Element] private Text m_FirstText = null!;
    [Element] private Text m_SecondText = null!;
    [Element] private Text m_ThirdText = null!;

    /// <summary>Makes the poster, which names the dollars only for the window that announced them. The callback gets its file.</summary>
    public static void ShareNewUserRegisterView(Action<string>? callback, double money, bool isLuckyPop) =>
        Create<UIUserEarningsShareView>(PathDefine.UIUserEarningsShareViewPath)?.ShowShareView(callback, money, isLuckyPop);

    private void ShowShareView(Action<string>? callback, double money, bool isLuckyPop)
    {
        m_ThirdText.Value = NewUserLine;
        (m_FirstText.Value, m_SecondText.Value) = isLuckyPop
            ? (Say("@User_Earnings_Tips"), Say("@User_Earnings_Tips1", QelCommon.HandleCurrencyDisplay(money, 2)))
            : (Say("@User_Lucky_Share_Tips1"), Say("@User_Lucky_Share_Tips"));
        Capture(callback);
    }
}
