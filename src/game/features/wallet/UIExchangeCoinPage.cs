using Corvane.UI;
using Qel.Protocol;

namespace Qel.Brenlo;

/// <summary>Sells coins cheaply to a player who has none left.</summary>
public class UIExchangeCoinPage : UIComingPopWindow
{
    public static UIExchangeCoinPage? ShowExchangeCoinPop(bool isShowAd, bool isShowShare, BankruptcyProtectionModel? model) =>
        UIPageManager.ShowPopWindow<UIExchangeCoinPage>(NameDefine.UIExchangeCoinPageName, PathDefine.UIExchangeCoinPagePath);
}
