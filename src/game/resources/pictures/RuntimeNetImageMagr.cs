using System.Numerics;
using Corvane.ResourcesEx;

namespace Qel.Brenlo;

/// <summary>
/// Owns the textures of downloaded pictures, one for each content, and counts how many images show them. One that nothing shows goes
/// after some seconds.
/// </summary>
[OfDevice]
public static class RuntimeNetImageMagr
{
    private const float AliveTimeSecond = 5;

    private static readonly Dictionary<string, DownloadTextureInfor> AllDownloadTextureInfors = [];

    /// <summary>Textures whose place another address with the same content has taken while they were shown.</summary>
    private static readonly List<DownloadTextureInfor> ReplacedInfors = [];

    private static readonly RepeatedCheck s_Tick = new(1, 1, Tick);

    public static bool IsRegisterTick => s_Tick.IsRunning;

    /// <summary>Takes over a texture by the digest of its file.</summary>
    public static Texture? RecordDownloadTextured2D(Texture? texture2D, string url, string md5, long size)
    {
        if (!texture2D.Alive())
            return null;
        if (AllDownloadTextureInfors.TryGetValue(md5, out var known))
        {
            if (known.DownloadTexture2D == texture2D)
                return texture2D;
            ReplacedInfors.Add(known);
        }
        AllDownloadTextureInfors[md5] = new DownloadTextureInfor(url, texture2D, md5, size);
        InitialTick();
        return texture2D;
    }

    /// <summary>Whether the picture of the address is in memory; only then the others are of use.</summary>
    public static bool GetRecordDownloadTextured2D(string url, out Texture? texture, out Sprite? sprite)
    {
        var infor = Find(url);
        (texture, sprite) = (infor?.DownloadTexture2D, infor?.TargetSprite);
        return texture.Alive();
    }

    /// <summary>An image shows the picture of the address from now on, and gets its sprite; none when the picture isn't here.</summary>
    public static Sprite? MarkReferenceSprite(string url)
    {
        var infor = Find(url);
        infor?.AddOrReduceReference(true);
        return infor?.TargetSprite;
    }

    /// <summary>An image has stopped showing the sprite. Sprites from elsewhere are no matter.</summary>
    public static void MarkUnReferenceSprite(Sprite? sprite)
    {
        if (sprite is not null)
            AllDownloadTextureInfors.Values.Concat(ReplacedInfors).FirstOrDefault(infor => infor.Owns(sprite))?.AddOrReduceReference(false);
    }

    /// <summary>The picture of the address goes to somebody who shows it without counting, so it is never destroyed under him.</summary>
    public static void GiveAway(string url)
    {
        if (Find(url) is { } infor)
            infor.IsGivenAway = true;
    }

    public static void InitialTick() => s_Tick.Start();

    /// <summary>Once a second: destroys what nothing shows any more.</summary>
    public static void Tick()
    {
        AllDownloadTextureInfors.RemoveAllMatch(static (_, infor) => infor.IsUnused, static (_, infor) => infor.Destroy());
        foreach (var infor in ReplacedInfors.FindAll(static infor => infor.IsUnused))
        {
            ReplacedInfors.Remove(infor);
            infor.Destroy();
        }
    }

    private static DownloadTextureInfor? Find(string url)
    {
        foreach (var infor in AllDownloadTextureInfors.Values)
            if (infor.Url == url)
                return infor;
        return null;
    }

    /// <summary>A downloaded texture.</summary>
    public sealed class DownloadTextureInfor(string url, Texture texture, string md5, long size)
    {
        private Sprite? mTargetSprite;

        public string Url => url;

        public Texture DownloadTexture2D => texture;

        /// <summary>The whole texture as a sprite.</summary>
        public Sprite? TargetSprite => mTargetSprite ??= texture.Alive()
            ? new Sprite(texture, new Area(0, 0, texture.Width, texture.Height), new Vector2(0.5f))
            : null;

        /// <summary>How many images show it.</summary>
        public int ReferenceCount { get; private set; }

        public string Md5 => md5;

        /// <summary>The bytes of its file.</summary>
        public long Size => size;

        /// <summary>Since when nothing shows it, in game time.</summary>
        public float UnReferenceTimeSecond { get; private set; } = Clock.Time;

        public bool IsUnused => ReferenceCount == 0 && Clock.Time - UnReferenceTimeSecond >= AliveTimeSecond;

        /// <summary>Whether others show it too. Then its memory goes when nobody knows it any more.</summary>
        public bool IsGivenAway { get; set; }

        public bool Owns(Sprite sprite) => mTargetSprite == sprite;

        public void AddOrReduceReference(bool isAdd)
        {
            if (isAdd)
            {
                ReferenceCount++;
                return;
            }
            if (ReferenceCount == 0)
                return;
            ReferenceCount--;
            if (ReferenceCount == 0)
                UnReferenceTimeSecond = Clock.Time;
        }

        public void Destroy()
        {
            if (IsGivenAway)
                return;
            texture.Destroy();
            mTargetSprite?.Destroy();
        }
    }
}
