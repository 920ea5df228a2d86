using System.Collections;

namespace Qel.Brenlo;

/// <summary>Turns what a camera sees into a picture file that the player can share.</summary>
public static class ShareTool
{
    private const string ScreenShotPattern = "ScreenShot.jpg";

    /// <summary>A new place for a shared screenshot. These lie outside the share folder, and stay.</summary>
    public static string GetShareScreenFilePath => $"{Host.DataFolder}/{QelCommon.DateTimeToLong(DateTime_Ex.UtcNow)}{ScreenShotPattern}";

    /// <summary>Deletes the pictures that are older than a day.</summary>
    public static void DeleteAllShareTexture()
    {
        if (!Directory.Exists(ConstDefine.S_ShareImageTopDirectory))
            return;
        try
        {
            // A picture is written once, and not every file system knows when a file was made.
            foreach (var file in Directory.GetFiles(ConstDefine.S_ShareImageTopDirectory, "*.jpg"))
                if (DateTime_Ex.UtcNow - File.GetLastWriteTimeUtc(file) > TimeSpan.FromDays(1))
                    File.Delete(file);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Console.WriteLine(exception);
        }
    }

    /// <summary>
    /// A routine that takes the picture at the end of this frame. The callback gets true and the file, or false and an empty text.
    /// </summary>
    public static IEnumerator GetCameraTextureForShare(PictureCamera camera, int width, int height, Action<bool, string>? completeCallback)
    {
        yield return Wait.EndOfFrame;
        Capture(camera, width, height, completeCallback, ApplicationManager.mIsDebugLog);
    }

    /// <summary>The same in the next frame, and in exactly this size even if the camera has one of its own.</summary>
    public static IEnumerator GetCameraTextureForShareAutoRender(PictureCamera camera, int width, int height,
        Action<bool, string>? completeCallback)
    {
        yield return null;
        camera.FixedSize = null;
        Capture(camera, width, height, completeCallback, isLogged: true);
    }

    /// <summary>Takes the picture of a poster, which then ends. The callback gets the file, if one was written.</summary>
    public static void CaptureAndDestroy(Component poster, PictureCamera camera, int width, int height, Action<string>? callback) =>
        poster.StartRoutine(GetCameraTextureForShare(camera, width, height, (isSuccess, path) =>
        {
            poster.Object.Destroy();
            if (isSuccess)
                callback?.Invoke(path);
        }));

    /// <summary>Shows the server's codes on the images "QRCode1" and "QRCode2" below the root; one without a code stays as it is.</summary>
    public static void ShowQRCodes(SceneObject root)
    {
        for (var index = 0; index < 2; index++)
            if (root.FindBelow($"QRCode{index + 1}")?.Get<Image>() is { } image && CommonDataMgr.SetShareImageQRCode(index) is { } code)
            {
                image.Sprite = code;
                image.Object.Active = true;
            }
    }

    /// <summary>Writes what the camera sees now as a JPEG file.</summary>
    public static void SavePicture(PictureCamera camera, int width, int height, string path)
    {
        var picture = camera.Take(width, height);
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            SafeFile.Write(path, picture.ToJpeg());
        }
        finally
        {
            picture.DestroyNow();
        }
    }

    private static void Capture(PictureCamera camera, int width, int height, Action<bool, string>? completeCallback, bool isLogged)
    {
        var path = Path.Combine(ConstDefine.S_ShareImageTopDirectory, $"{DateTime_Ex.ToTimestamp_Millisecond(DateTime_Ex.UtcNow)}.jpg");
        try
        {
            SavePicture(camera, width, height, path);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or ArgumentException)
        {
            if (isLogged)
                Debug.LogError("截取相机图片保存失败{0}", exception);
            path = "";
        }
        completeCallback?.Invoke(path.Length > 0, path);
    }
}
