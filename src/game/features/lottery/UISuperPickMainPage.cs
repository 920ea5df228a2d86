using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>The lottery of three digits.</summary>
public class UISuperPickMainPage() : UIComingPage("@Server_Game_Pick", "pick");
