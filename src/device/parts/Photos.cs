using Engine;

namespace Device;

/// <summary>Picks a picture for the app.</summary>
public sealed class Photos : Part
{
    /// <summary>Pixels along each side of an avatar.</summary>
    private const int AvatarSize = 512;

    /// <summary>The app gets a copy in its own folder, since it writes over what it is given. Kind "0" is an avatar, which the phone makes square.</summary>
    public void OpenPhoto(string folder, string kind) => Phone.PickPhoto(file =>
    {
        try
        {
            var extension = kind == "0" ? ".jpg" : Path.GetExtension(file).ToLowerInvariant();
            var copy = Path.Combine(folder, "photo" + extension);
            File.WriteAllBytes(copy, kind == "0" ? Square(File.ReadAllBytes(file)) : File.ReadAllBytes(file));
            Phone.Send("onImagePath", $"{copy}|{kind}");
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or InvalidDataException)
        {
            Log.Warning($"The picture can't be taken: {error.Message}");
        }
    });

    private static byte[] Square(byte[] picture)
    {
        var photo = Texture.Decode(picture) ?? throw new InvalidDataException("it is neither PNG nor JPEG");
        var side = Math.Min(photo.Width, photo.Height);
        var middle = photo.Crop((photo.Width - side) / 2, (photo.Height - side) / 2, side, side);
        var small = middle.Resize(Math.Min(side, AvatarSize), Math.Min(side, AvatarSize));
        var bytes = small.ToJpeg(90);
        foreach (var texture in (Texture[])[photo, middle, small])
            texture.DestroyNow();
        return bytes;
    }
}
