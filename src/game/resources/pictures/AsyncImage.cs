/*
 * Puts web pictures on images, raw images and materials, and keeps them on disk between runs. Each
 * setter puts up the placeholder, then Load goes one of two ways: a file that exists is read and
 * decoded before the call returns, anything else is requested and shown from the request's
 * callback. Both hand the texture to the show delegate, which alone knows the kind of graphic. The
 * file name is the first four bytes of the address's SHA-256 hash as a number, so the address
 * alone decides which file is used.
 */
using System.Buffers.Binary;
using System.Numerics;
using System.Security.Cryptography;
using System.Text;

/// <summary>
/// A plain loader that keeps each picture as PNG with the player's files, for good. The graphic that shows a picture owns it.
/// </summary>
public sealed class AsyncImage : Component
{
    private const int TimeOut = 10;
    private const float MaskDelay = 2;

    private static AsyncImage? _instance;

    public static AsyncImage Instance => GetInstance();

    private static string path => Host.DataFolder + "/ImageCache/";

    public static AsyncImage GetInstance()
    {
        // A destroyed instance counts as missing, so the next access builds another, and Init
        // makes the folder before that one writes.
        if (_instance.Alive())
            return _instance;
        _instance = new SceneObject("AsyncImageDownload") { IsKept = true }.Add<AsyncImage>();
        _instance.Init();
        return _instance;
    }

    /// <summary>Shows the picture at the address, and the placeholder until then. The action runs when there is a picture.</summary>
    public static void SetImage(string url, Image image, Sprite? placeholder, Action? action = null) =>
        Instance.SetAsyncImage(url, image, placeholder, action);

    public static void SetImage(string url, RawImage image, Texture? placeholder, Action? action = null) =>
        Instance.SetAsyncImage(url, image, placeholder, action);

    /// <summary>Makes the folder.</summary>
    public bool Init()
    {
        Directory.CreateDirectory(path);
        return true;
    }

    public void SetAsyncImage(string url, Image image, Sprite? placeholder, Action? action = null)
    {
        // Has to come before Load: a cached picture is shown inside that call, and a placeholder
        // set afterwards would replace it. Without a placeholder the current sprite stays.
        image.Sprite = placeholder ?? image.Sprite;
        Load(url, picture => image.Sprite = new Sprite(picture, new Area(0, 0, picture.Width, picture.Height), Vector2.Zero), action);
    }

    public void SetAsyncImage(string url, RawImage image, Texture? placeholder, Action? action = null)
    {
        image.Texture = placeholder ?? image.Texture;
        Load(url, picture => image.Texture = picture, action);
    }

    public void SetAsyncImage(string url, Material material, Texture? placeholder)
    {
        material.Texture = placeholder ?? material.Texture;
        Load(url, picture => material.Texture = picture, null);
    }

    /// <summary>The same name for an address in every run.</summary>
    private static string FileOf(string url) => path + BinaryPrimitives.ReadInt32LittleEndian(SHA256.HashData(Encoding.UTF8.GetBytes(url)));

    private static void Load(string url, Action<Texture> show, Action? action)
    {
        if (File.Exists(FileOf(url)))
            LoadLocalImage(url, show, action);
        else
            DownloadImage(url, show, action);
    }

    private static void LoadLocalImage(string url, Action<Texture> show, Action? action)
    {
        if (Texture.Decode(File.ReadAllBytes(FileOf(url))) is { } picture)
            show(picture);
        else
            IOUtility.DeleteFile(FileOf(url)); // so that the next request fetches it again
        action?.Invoke();
    }

    private static void DownloadImage(string url, Action<Texture> show, Action? action)
    {
        var request = new WebRequest("GET", url) { WantsPicture = true, TimeoutSeconds = TimeOut };
        UILoadingMaskPage.ShowUILoadingMask(url, MaskDelay);
        request.Send();
        AsyncManager.StartAsyncOperation(request, _ =>
        {
            // Comes before the check for a picture, so that a failed request lifts the mask too.
            UILoadingMaskPage.HideUILoadingMask(url, false);
            // Without a picture the placeholder stays, the action doesn't run and no file is
            // written, so the next call for this address downloads again.
            if (request.Picture is not { } picture)
            {
                Debug.LogError("获取URL失败" + request.Error);
                return;
            }
            // Encoded before show hands the texture to a graphic, which owns it from then on.
            WriteCacheImage(url, picture.ToPng());
            show(picture);
            action?.Invoke();
        });
    }

    private static void WriteCacheImage(string url, byte[] pngData) => IOUtility.CreateOrSetFileContent(FileOf(url), pngData);
}
