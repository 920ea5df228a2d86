using System.Globalization;
using System.Text.Json.Nodes;

namespace Qel.Brenlo;

/// <summary>Takes the player where a tapped notification points, as soon as the home page can.</summary>
public static class AppNotifyManager
{
    static AppNotifyManager() => PlayerEnd.Resets(typeof(AppNotifyManager));

    /// <summary>What the last notification named.</summary>
    public static ClickType mClickType { get; private set; }

    public static string mClickValue { get; private set; } = "";

    /// <summary>Reads a notification, such as {"clickType":13,"clickValue":""}. One that names nothing does nothing.</summary>
    public static void OnNotificationClick(string clickContent)
    {
        ApplicationManager.LogDebug("OnNotificationClick  clickContent=" + clickContent);
        if (SerializeManager.DeserializeObject(clickContent) is not JsonObject content)
            return;
        var isNumber = int.TryParse(content["clickType"]?.ToString(), CultureInfo.InvariantCulture, out var clickType);
        mClickType = isNumber ? (ClickType)clickType : ClickType.None;
        mClickValue = content["clickValue"]?.ToString() ?? "";
        if (mClickType == ClickType.None)
            return;
        ApplicationManager.LogDebug($"OnNotificationClick  clickType={mClickType}   clickValue={mClickValue}");
        UIHomePage.RecordAppJump(mClickType, mClickValue, AppFucJumFromEntry.NotifyBar);
        UIHomePage.DelayDoCheckJump(AsyncManager.WaitFor_Null);
    }
}
