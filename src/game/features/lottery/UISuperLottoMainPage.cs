using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>The lottery of six red balls and a blue one.</summary>
public class UISuperLottoMainPage() : UIComingPage("@Server_Game_Lotto", "lotto");
