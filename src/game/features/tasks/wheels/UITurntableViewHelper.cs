using System.Collections;

namespace Qel.Brenlo;

/// <summary>Gets the pictures of the wheels.</summary>
public static class UITurntableViewHelper
{
    /// <summary>Steps that ask for a picture until it has come: without it the player could not see what he spins for.</summary>
    public static IEnumerator LoopLoadImage(string? imagePath, NetImage target, string defaultPath)
    {
        while (true)
        {
            bool? isLoaded = null;
            target.SetSpriteFromUrl(imagePath, (isSuccess, _) => isLoaded = isSuccess, true, defaultPath);
            while (isLoaded is null)
                yield return AsyncManager.WaitFor_Null;
            if (isLoaded == true || string.IsNullOrEmpty(imagePath))
                yield break;
            yield return AsyncManager.WaitFor_TwoSecond;
        }
    }
}
