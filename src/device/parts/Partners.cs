/*
 * Reports by one setting, whatever the address, whether the partner app is there, and asks before
 * it reports a jump.
 */
namespace Device;

/// <summary>The app that the daily sign-in leads to.</summary>
public sealed class Partners : Part
{
    public bool CheckInstallOtherAppScheme(string url) => Phone.Settings.PartnerApp;

    public bool JumToOtherAppScheme(string url)
    {
        if (!Phone.Settings.PartnerApp)
            return false;
        var text = Phone.Say("@Device_Partner");
        Phone.Ask(new Question(nameof(JumToOtherAppScheme), "gamepad", text, Phone.Say("@Device_PartnerYes"), decision =>
        {
            if (decision == Decision.Yes)
                Phone.Send("JumpOtherAppCallback");
        }));
        // True says only that the question was put; the callback follows for Yes alone.
        return true;
    }
}
