namespace Device;

/// <summary>Web pages inside the app, which here open in the browser.</summary>
public sealed class WebPages : Part
{
    /// <summary>The default data holds the login, so nothing but the address leaves the app.</summary>
    public void UnityJumpAndroidWebview(
        string url, string postData, string defaultData, string landscape, string titleColor, string gameType, string fullScreen)
    {
        if (!Phone.OpenPage(url))
            return;
        var text = Phone.Say("@Device_WebPage", new Uri(url).GetLeftPart(UriPartial.Path));
        var yes = Phone.Say("@Device_WebPageYes");
        var notice = new Question(nameof(UnityJumpAndroidWebview), "devices", text, yes, _ => Phone.Send("IOSWebviewBack"));
        Phone.Ask(notice with { IsNotice = true });
    }
}
