using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>The best players of the week.</summary>
public class UIRankingPage() : UIComingPage("@Shortcut_Ranking", "ranking");
