namespace Qel.Brenlo;

/// <summary>Of a question's two buttons, the one that most players want to press is gold and stands on the right.</summary>
internal static class PromptButtons
{
    public static void ShowWanted(bool isCancelWanted, Button confirm, Text confirmText, Button cancel, Text cancelText)
    {
        Paint(confirm, confirmText, isGold: !isCancelWanted);
        Paint(cancel, cancelText, isGold: isCancelWanted);
        (isCancelWanted ? cancel : confirm).Object.SiblingIndex = int.MaxValue;
    }

    private static void Paint(Button button, Text text, bool isGold)
    {
        button.ShowSprite(isGold ? SpritePathDefine.BigButton_jinseSpritePath : SpritePathDefine.BigButton_ziseSpritePath);
        button.Key = isGold ? Key.Return : Key.None;
        text.Look = isGold ? "gold" : "violet";
    }
}
