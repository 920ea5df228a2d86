namespace Qel.Brenlo;

/// <summary>An advert that may open over any page.</summary>
public static class UIAnyWherePopwindow
{
    /// <summary>While this is set, no other one opens.</summary>
    public static bool mIsShowing { get; set; }
}
