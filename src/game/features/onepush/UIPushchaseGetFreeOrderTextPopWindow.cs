using System.Numerics;
using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>A short text that shrinks away, or flies to a place of the screen.</summary>
public static class UIPushchaseGetFreeOrderTextPopWindow
{
    public static void ShowGenerateTextTip(bool isBelongCurPage, string content, Vector2 endPos, bool isMove) => UIPageHelpUtility.PushErrorMessage(content, isBelongCurPage);
}
