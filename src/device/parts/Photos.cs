using Engine;

namespace Device;

/// <summary>Picks a picture for the app.</summary>
public sealed class Photos : Part
{
    private const string Avatar = "0";

    /// <summary>Pixels along each side of an avatar.</summary>
    private const int AvatarSize = 512;

    /// <summary>The app gets a copy in its own folder, since it writes over what it is given. The phone makes avatars square.</summary>
    public void OpenPhoto(string folder, string kind) => Phone.PickPhoto(file =>
    {
        Texture? photo = null;
        try
        {
            var bytes = File.ReadAllBytes(file);
            photo = Texture.Decode(bytes) ?? throw new InvalidDataException("it is neither PNG nor JPEG");
            var isPng = kind != Avatar && file.EndsWith(".png", StringComparison.OrdinalIgnoreCase);
            var copy = Path.Combine(folder, isPng ? "photo.png" : "photo.jpg");
            File.WriteAllBytes(copy, kind == Avatar ? Square(photo) : bytes);
            Phone.Send("onImagePath", $"{copy}|{kind}");
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or InvalidDataException)
        {
            Log.Warning($"The picture can't be taken: {error.Message}");
            Phone.Receive(Phone.Say("@Server_NoPicture"));
        }
        photo?.DestroyNow();
    });

    private static byte[] Square(Texture photo)
    {
        var side = Math.Min(photo.Width, photo.Height);
        var middle = photo.Crop((photo.Width - side) / 2, (photo.Height - side) / 2, side, side);
        var small = middle.Resize(Math.Min(side, AvatarSize), Math.Min(side, AvatarSize));
        var bytes = small.ToJpeg(90);
        middle.DestroyNow();
        small.DestroyNow();
        return bytes;
    }
}
