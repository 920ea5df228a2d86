namespace Device;

/// <summary>Web pages inside the app, which here open in the browser.</summary>
public sealed class WebPages : Part
{
    /// <summary>The default data holds the login, so nothing but the address leaves the app.</summary>
    public void UnityJumpAndroidWebview(string url, string postData, string defaultData, string landscape, string titleColor, string gameType, string fullScreen)
    {
        if (!Phone.OpenPage(url))
            return;
        var place = new Uri(url).GetLeftPart(UriPartial.Path);
        Phone.Ask(new Question(nameof(UnityJumpAndroidWebview), "devices", Phone.Say("@Device_WebPage", place), Phone.Say("@Device_WebPageYes"),
            _ => Phone.Send("IOSWebviewBack")) { IsNotice = true });
    }
}
