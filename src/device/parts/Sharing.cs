using Engine;

namespace Device;

/// <summary>Sharing, the clipboard and short messages.</summary>
public sealed class Sharing : Part
{
    /// <summary>Shared texts go to the clipboard.</summary>
    public void ShareText(string text) => Phone.Ask(new Question(nameof(ShareText), "share", Phone.Say("@Device_ShareText", text), Phone.Say("@Device_ShareYes"), decision =>
    {
        if (decision != Decision.Yes)
            return;
        Host.SetClipboard(text);
        Phone.Send("OnSystemShareCallback");
    }));

    /// <summary>Shared pictures go to the folder for pictures.</summary>
    public void ShareImage(string path) => Phone.Ask(new Question(nameof(ShareImage), "picture", Phone.Say("@Device_ShareImage"), Phone.Say("@Device_ShareYes"), decision =>
    {
        if (decision == Decision.Yes && Phone.KeepPicture(path))
            Phone.Send("OnSystemShareCallback");
    }));

    public void UnityCopy(string text) => Host.SetClipboard(text);

    public void SendSMS(string number, string text) => Phone.Ask(new Question(nameof(SendSMS), "mail", Phone.Say("@Device_Message", number, text), Phone.Say("@Device_MessageYes"), decision =>
    {
        if (decision == Decision.Yes)
            Phone.MessageSent(number, text);
    }));
}
