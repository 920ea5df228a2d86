/// <summary>A line of messages that lets those on the strip finish when it gets new ones.</summary>
public class UIHeadBrocastController : UILanternController
{
    public override void ClearAllContentItem(bool isDeleteShowingItems)
    {
        if (isDeleteShowingItems)
            RececlyMessageItems();
        ForgetMessages();
    }
}
