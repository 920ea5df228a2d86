namespace Engine;

/// <summary>Members that the loader sets and that their classes are still getting; the real ones win as soon as they are there.</summary>
internal static class Pending
{
    extension(Text text)
    {
        public Edges Padding { set { } }
        public bool Shrink { set { } }

        public void Wear(Look look)
        {
            text.Color = look.TextColor ?? text.Color;
            text.FontSize = look.TextSize > 0 ? look.TextSize : text.FontSize;
        }
    }

    private static readonly AssetFolder Folder = new(AssetFolder.Root);

    extension(Assets)
    {
        public static AssetFile? Open(string path) => Folder.Open(path);
    }

    extension(Image image)
    {
        public string Look { set => image.Object.GetOrAdd<Box>().Look = value; }
    }
}
