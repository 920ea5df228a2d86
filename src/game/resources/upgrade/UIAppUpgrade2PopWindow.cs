using Engine;

namespace Corvane.Upgrade;

/// <summary>Asks the player with a picture to install a newer app.</summary>
public static class UIAppUpgrade2PopWindow
{
    public static void ShowAppUpgradeView2(Sprite sprite, int width, int height, bool isNeedForceUpdate) { }
}
