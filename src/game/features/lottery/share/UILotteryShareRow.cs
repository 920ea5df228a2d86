namespace Qel.Brenlo;

/// <summary>A row of a picture: the kind of a line, its numbers, and what it has won.</summary>
public abstract class UILotteryShareRow : Component
{
    protected SceneObject NumberParent => Object.FindBelow("NumberParent")!;

    protected void Show(string type, string prize)
    {
        this.PartNamed<Text>("TypeText").Value = type;
        this.PartNamed<Text>("PeizeText").Value = prize;
    }
}
