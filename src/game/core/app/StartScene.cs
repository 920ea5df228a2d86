namespace Corvane;

/// <summary>The scene that the app starts with: the places of the pages, the entry object, and what runs in every frame.</summary>
public static class StartScene
{
    public const string UIRoot = "UI";

    /// <summary>Starts the app. The device layer must be there; all else happens in the next frames.</summary>
    public static void Open()
    {
        TemplateFinisher.Register();
        OpenUI();
        // In this order they take their turns in a frame.
        new SceneObject("Messages").Add<DeviceMessages>();
        new SceneObject("Entry").Add<AppEntryManager>();
        new SceneObject("Tick").Add<AppModuleTickManager>();
        new SceneObject("Callbacks").Add<Qel.Brenlo.PlatformMessageCallBack>();
        new SceneObject("Adverts").Add<Qel.Brenlo.AdCallbackCenter>();
        new SceneObject("Screen").Add<Qel.Brenlo.CheckSwitchScreen>();
    }

    /// <summary>Only the camera and the places of the pages.</summary>
    public static SceneObject OpenUI()
    {
        var ui = new SceneObject(UIRoot);
        new SceneObject("UICamera", ui).Add<Camera>();
        ui.Add<Canvas>();
        foreach (var layer in (string[])["UIChangePage", "UIPopWindow", "TopScreenEffect"])
        {
            var rect = new SceneObject(layer, ui).Rect;
            (rect.AnchorMin, rect.AnchorMax) = (new(0), new(1));
            rect.SizeDelta = new(0);
        }
        // Touches are seen even above tutorials.
        ui.Find("TopScreenEffect")!.Add<TopLayer>();
        return ui;
    }
}
