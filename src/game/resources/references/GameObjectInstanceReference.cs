namespace Corvane;

/// <summary>A template by its path, loaded when it is first wanted and held by its owner.</summary>
public sealed class GameObjectInstanceReference
{
    private SceneObject? _TargetObject;

    public string TargetPath { get; set; } = "";

    public SceneObject? TargetOwnner { get; set; }

    /// <summary>The template itself, no copy; none when it can't be loaded, which is tried again each time.</summary>
    public SceneObject? TargetObject
    {
        get
        {
            if (!_TargetObject.Alive())
                ResourcesManagerUtility.LoadAssetSync<SceneObject>(TargetPath, TargetOwnner?.Rect,
                (_, template) => _TargetObject = template);
            return _TargetObject;
        }
    }

    public SceneObject? TargetTransform => TargetObject;

    public LayoutRect? TargetRectTransform => TargetObject.AsRectTransform();

    public GameObjectInstanceReference BindObject(string objectPath, SceneObject? ownner)
    {
        TargetPath = objectPath;
        TargetOwnner = ownner;
        return this;
    }
}
