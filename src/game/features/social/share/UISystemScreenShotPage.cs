/*
 * Turns a screenshot file into a preview on the page and a second, composed picture that goes to
 * the phone's share. Show starts a coroutine that polls the file, fills the preview, then has
 * Share render the same sprite through a temporary container. The loading mask and the preview's
 * texture outlive single calls, so both a new Show and hiding the page go through Forget, which
 * gives them up.
 */
using System.Collections;

namespace Qel.Brenlo;

/// <summary>Shows a screenshot that the player took, and shares it with the QR codes.</summary>
public class UISystemScreenShotPage : UIBasePopWindow
{
    /// <summary>How often the file is read: the phone may still be writing it.</summary>
    private const int S_Tries = 4;

    [Element] private Button m_onClose = null!;
    [Element] private SceneObject m_displayScreenShotImageBG = null!;
    [Element] private Image m_displayScreenShotImage = null!;

    private bool mHoldsMask;

    /// <summary>Shares the screenshot in this file.</summary>
    public void Show(string path)
    {
        // The earlier run must stop first: left alive, it could release the new run's mask or put
        // its old picture back.
        StopAllCoroutine();
        Forget();
        UILoadingMaskPage.ShowMask(1);
        mHoldsMask = true;
        StartCoroutine(ShareWhenWritten(path));
    }

    protected override void RegisterButtonEvent()
    {
        mIsOpenBackCloseBit = false;
        m_onClose.Clicked += () => UIPageManager.HidePopwindow(this);
    }

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        Forget();
    }

    private static Sprite? Read(string path)
    {
        try
        {
            return QelCommon.GetSprite(File.ReadAllBytes(path));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // A file that is missing, locked or not yet readable counts as not ready, so the
            // caller tries again; other exceptions pass through.
            return null;
        }
    }

    /// <summary>Gives the screenshot the size at which all of it shows in its frame.</summary>
    private static void Put(Sprite screenshot, Image image)
    {
        // The smaller ratio wins, so neither side overflows: a 1200x2400 screenshot in a 600x800
        // frame gives 0.5 and 0.33, and is shown at 400x800.
        var room = image.Object.Parent!.Rect.Size / screenshot.Size;
        image.Sprite = screenshot;
        image.Rect.SizeDelta = screenshot.Size * Math.Min(room.X, room.Y);
    }

    private static void Share(Sprite screenshot)
    {
        if (HideContainer.Show()?.Get<HideContainer>() is not { } container)
            return;
        try
        {
            var path = ShareTool.GetShareScreenFilePath;
            Put(screenshot, container.GetShareImage());
            ShareTool.SavePicture(container.GetCamera(), 750, 1334, path);
            Debug.Log("截屏分享地址：" + path);
            UISharePoster.ShareForReward(path);
        }
        finally
        {
            // Runs even when saving or sharing throws, so the container doesn't stay behind.
            container.Object.Destroy();
        }
    }

    private IEnumerator ShareWhenWritten(string path)
    {
        yield return Wait.Seconds(1);
        Sprite? screenshot = null;
        // With the first second, the waits add up to at most 1 + 4 × 0.5 = 3 seconds.
        for (var attempt = 0; attempt < S_Tries && screenshot is null; attempt++)
        {
            yield return Wait.Seconds(0.5f);
            screenshot = Read(path);
        }
        // Comes before the null check, so that a failed read lifts the mask too.
        ReleaseMask();
        if (screenshot is null)
        {
            ApplicationManager.LogDebug("ScreenShotCallback targetSprite=null");
            UIPageManager.HidePopwindow(this);
            yield break;
        }
        m_displayScreenShotImageBG.Active = true;
        ShareTool.ShowQRCodes(transform!);
        Put(screenshot, m_displayScreenShotImage);
        yield return Wait.EndOfFrame;
        Share(screenshot);
    }

    private void Forget()
    {
        ReleaseMask();
        // The texture is reached through the sprite, so it has to go before the sprite is cleared.
        ResourcesManagerUtility.Destroy(m_displayScreenShotImage.Sprite?.Texture);
        m_displayScreenShotImage.Sprite = null;
        m_displayScreenShotImageBG.Active = false;
    }

    private void ReleaseMask()
    {
        // The flag makes repeated calls harmless: one ShowMask is answered by one HideMask.
        if (mHoldsMask)
            UILoadingMaskPage.HideMask(false);
        mHoldsMask = false;
    }
}
