namespace Corvane.UI;

/// <summary>A window that waits for the home page, its place in the line, and for adverts their record.</summary>
public sealed record UIAutoPopupMarkInfor(
    string mPagePrefabName, string mPagePrefabPath, int mPageID, int mWidget, object? mOtherConfigure);
