/*
 * Puts sharing and short messages to the user as questions and acts only on Yes. The public calls
 * supply the wording and the action, and the private Ask joins them into a Question. UnityCopy
 * goes round this and writes to the clipboard at once.
 */
using Engine;

namespace Device;

/// <summary>Sharing, the clipboard and short messages.</summary>
public sealed class Sharing : Part
{
    /// <summary>Shared texts go to the clipboard.</summary>
    public void ShareText(string text) => Ask(nameof(ShareText), "share", Phone.Say("@Device_ShareText", text), "@Device_ShareYes", () =>
    {
        Host.SetClipboard(text);
        Phone.Send("OnSystemShareCallback");
    });

    /// <summary>Shared pictures go to the folder for pictures.</summary>
    public void ShareImage(string path) => Ask(nameof(ShareImage), "picture", Phone.Say("@Device_ShareImage"), "@Device_ShareYes", () =>
    {
        if (Phone.KeepPicture(path))
            Phone.Send("OnSystemShareCallback");
    });

    public void UnityCopy(string text) => Host.SetClipboard(text);

    public void SendSMS(string number, string text)
    {
        var question = Phone.Say("@Device_Message", number, text);
        Ask(nameof(SendSMS), "mail", question, "@Device_MessageYes", () => Phone.MessageSent(number, text));
    }

    /// <summary>
    /// The call name is the key under which PhoneScreen looks for a ready decision; if it finds
    /// one, no dialog appears.
    /// </summary>
    private void Ask(string call, string icon, string text, string yes, Action send) =>
        Phone.Ask(new Question(call, icon, text, Phone.Say(yes), decision =>
        {
            if (decision == Decision.Yes)
                send();
        }));
}
