using System.Numerics;
using System.Text;
using Qel.Brenlo;

namespace Corvane;

/// <summary>Texts, files and pictures that travel as Base64.</summary>
public static class Base64Helper
{
    public static string ToBase64String(string? str) => Convert.ToBase64String(Encoding.UTF8.GetBytes(str ?? ""));

    public static byte[] DecodeBase64(string code) => Convert.FromBase64String(code);

    /// <summary>The picture with its pivot at the lower left; a blank one if the text holds none.</summary>
    public static Sprite Base64StringToImage(string basestr)
    {
        Texture? texture = null;
        try
        {
            texture = Texture.Decode(DecodeBase64(basestr));
        }
        catch (FormatException)
        {
            Debug.LogError("转换失败");
        }
        return QelCommon.Whole(texture ?? Texture.Blank(1, 1), Vector2.Zero);
    }

    /// <summary>The picture with its pivot in the middle. Malformed text throws.</summary>
    public static Sprite Base64ToImg(string recordBase64String)
    {
        var sprite = QelCommon.Whole(Texture.Decode(DecodeBase64(recordBase64String)) ?? Texture.Blank(100, 100), new(0.5f));
        Assets.UnloadUnused();
        return sprite;
    }

    /// <summary>A file's bytes, empty if it can't be read.</summary>
    public static string ImgToBase64String(string path)
    {
        try
        {
            return Convert.ToBase64String(File.ReadAllBytes(path));
        }
        catch (Exception exception)
        {
            Debug.LogError("ImgToBase64String Fail:" + exception.Message);
            return "";
        }
    }
}
