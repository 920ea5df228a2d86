namespace Qel.Brenlo;

/// <summary>A step of the cup's tutorial.</summary>
public abstract class UIVirtualCupGuideBaseStep : UIRoomGuideStep
{
    /// <summary>Has the tip name what a stake has won.</summary>
    protected void TellWin(string key, decimal odds, int stake) => Tips.Value = Say(key, (int)(odds * stake));
}
