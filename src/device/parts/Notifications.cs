/*
 * Reads the notification switch from the phone's settings and lets the answer to a question set
 * it.
 */
namespace Device;

/// <summary>Whether the app may show notifications.</summary>
public sealed class Notifications : Part
{
    public bool IsNotificationEnabled() => Phone.Settings.Notifications;

    public void JumpNotificationSetting()
    {
        var text = Phone.Say("@Device_Notifications");
        Phone.Ask(new Question(nameof(JumpNotificationSetting), "bell", text, Phone.Say("@Device_NotificationsYes"), decision =>
        {
            if (decision == Decision.Fail)
                return;
            // No gives false, so declining also turns off what was on; Fail has already returned
            // and changes nothing.
            Phone.Settings.Notifications = decision == Decision.Yes;
            Phone.Settings.Keep();
        }));
    }
}
