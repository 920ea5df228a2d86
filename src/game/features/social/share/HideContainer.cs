namespace Qel.Brenlo;

/// <summary>The frame, off the screen, in which a screenshot is photographed again with the QR codes.</summary>
[OfDevice]
public class HideContainer : SingleMono<HideContainer>
{
    [Element("screenShotImage")] private Image ShareImage = null!;
    [Element] private PictureCamera CameraHide = null!;

    /// <summary>Makes one; whoever has taken the picture destroys it.</summary>
    public static SceneObject? Show() => ResourcesManagerUtility.InstantiateAssetSync(
        PathDefine.UIHideContainerPath, null, loadAssetChannel: LoadAssetChannelUsage.LocalResourcesOnly);

    public Image GetShareImage() => ShareImage;

    /// <summary>The camera, with the QR codes in their places.</summary>
    public PictureCamera GetCamera()
    {
        ShareTool.ShowQRCodes(Object);
        return CameraHide;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        ElementAttribute.Bind(this);
    }
}
