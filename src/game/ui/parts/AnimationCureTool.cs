namespace Corvane.UI;

/// <summary>Named settings for animations that a template holds and its page plays.</summary>
public class AnimationCureTool : Component
{
    [Stored] public List<AnimaitonCureInfor> mAllAnimaitonCureInfors = [];

    /// <summary>The first entry with this id.</summary>
    public AnimaitonCureInfor? GetAnimaitonCureInforById(string id) => mAllAnimaitonCureInfors.Find(entry => entry.mID == id);

    public AnimaitonCureInfor? GetAnimaitonCureInforByIndex(int index) =>
        index >= 0 && index < mAllAnimaitonCureInfors.Count ? mAllAnimaitonCureInfors[index] : null;
}
