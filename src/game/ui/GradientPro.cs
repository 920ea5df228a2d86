using Engine;

namespace Corvane.UI;

/// <summary>Colours a text from top to bottom. Pages set the text through it.</summary>
public class GradientPro : Component
{
    [Stored] public Text? mTargetText;
    [Stored] public Color32 topColor = new(255, 255, 255, 255);
    [Stored] public Color32 bottomColor = new(0, 0, 0, 255);

    protected override void OnCreated() => mTargetText = mTargetText.OrNull() ?? Object.Get<Text>();
}
