namespace Qel.Brenlo;

/// <summary>
/// Keeps the pages clear of a strip that is cut out of the screen's top. The phone reports its height once. This stands in the start scene.
/// </summary>
[OfDevice]
public sealed class CheckSwitchScreen : Component
{
    private Camera mAdapterCamera = null!;

    /// <summary>Height of the strip.</summary>
    public static float OffsetX { get; private set; }

    /// <summary>Whether there is a strip.</summary>
    public static bool liuHai { get; private set; }

    public static float screenHeight => Screen.Size.Y;

    /// <summary>The strip's share of the screen.</summary>
    public static float offsetRate => liuHai ? OffsetX / screenHeight : 0;

    /// <summary>Fits the camera's part of the screen.</summary>
    public static void InitView(Camera? uiCamera)
    {
        if (uiCamera.Alive())
            uiCamera.Viewport = new Area(0, 0, 1, 1 - offsetRate);
        else
            ApplicationManager.LogDebugError(" InitView  uiCamera == null");
    }

    /// <summary>The phone's report: two numbers with a stroke between them, of which the second is the height.</summary>
    public void ScreenAdaptation(string size)
    {
        ApplicationManager.LogDebug(">>>>ScreenAdaptation " + size);
        if (size.Split('|') is not [_, var height, ..] || !int.TryParse(height, out var strip) || strip < 1)
            return;
        OffsetX = strip;
        liuHai = true;
        Fit();
    }

    protected override void OnCreated()
    {
        Object.IsKept = true;
        mAdapterCamera = MakeStrip();
        DeviceMessages.Listen(this);
        Screen.Changed += Fit;
    }

    protected override void OnDestroyed()
    {
        Screen.Changed -= Fit;
        OffsetX = 0;
        liuHai = false;
    }

    private void Fit()
    {
        InitView(Camera.Main);
        mAdapterCamera.Viewport = new Area(0, 1 - offsetRate, 1, offsetRate);
        mAdapterCamera.Object.Active = liuHai;
    }

    /// <summary>A screen of its own in front of the pages, so that nothing of them shows on the strip.</summary>
    private Camera MakeStrip()
    {
        var strip = new SceneObject("Strip", Object) { Active = false };
        strip.Add<Image>().Color = Color.Black;
        return strip.Add<Canvas>().Camera = strip.Add<Camera>();
    }
}
