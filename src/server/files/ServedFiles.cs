using System.Text.RegularExpressions;
using Microsoft.Extensions.FileProviders;
using Microsoft.Extensions.Primitives;
using SkiaSharp;
using Svg.Skia;

namespace Server;

/// <summary>
/// What the app loads by address: the files of assets/Web and, below "uploads", what players have sent. A picture that is
/// asked for as PNG and stands there as SVG is drawn once in its own size and kept. The pages for the browser use the app's
/// sprites and fonts too.
/// </summary>
internal sealed class ServedFiles : IFileProvider
{
    /// <summary>The resource package, if somebody has put one among the server's own files.</summary>
    public const string Package = "package.zip";

    private const string Uploads = "uploads";

    private readonly PhysicalFileProvider web;
    private readonly PhysicalFileProvider own;
    private readonly Dictionary<string, PhysicalFileProvider> forPages;
    private readonly string drawings;
    private readonly Dictionary<string, (int Size, Action<SKCanvas> Paint)> paintings = [];
    private readonly Dictionary<string, SKSvg> parts = [];
    private readonly Lock gate = new();

    public ServedFiles(string assets, string data)
    {
        web = new PhysicalFileProvider(Path.GetFullPath(Path.Combine(assets, "Web")));
        own = new PhysicalFileProvider(Directory.CreateDirectory(Path.Combine(data, "files")).FullName);
        forPages = new()
        {
            ["sprites"] = new PhysicalFileProvider(Path.GetFullPath(Path.Combine(assets, "UISprites"))),
            ["fonts"] = new PhysicalFileProvider(Path.Combine(AppContext.BaseDirectory, "fonts")),
        };
        Directory.CreateDirectory(Path.Combine(own.Root, Uploads));
        drawings = Directory.CreateDirectory(Path.Combine(own.Root, "drawings")).FullName;
    }

    /// <summary>Keeps what a player has sent and gives the path to ask for it.</summary>
    public string Keep(byte[] content, string extension)
    {
        var path = $"{Uploads}/{Guid.NewGuid():N}{extension}";
        File.WriteAllBytes(Path.Combine(own.Root, path), content);
        return path;
    }

    /// <summary>Deletes what <see cref="Keep"/> has kept; other paths mean nothing here.</summary>
    public void Drop(string path)
    {
        if (path.StartsWith(Uploads + '/', StringComparison.Ordinal))
            File.Delete(Path.Combine(own.Root, path));
    }

    /// <summary>Hears of each picture that is asked for and is not there.</summary>
    public Action<string>? Missed { get; set; }

    /// <summary>Offers a square PNG that is painted when it is first asked for. Another picture needs another name.</summary>
    public void Paint(string name, int size, Action<SKCanvas> paint) => paintings[name] = (size, paint);

    /// <summary>An SVG of assets/Web, for such a painting to use.</summary>
    public SKPicture Drawing(string path)
    {
        if (!parts.TryGetValue(path, out var part))
            parts[path] = part = SKSvg.CreateFromFile(Path.Combine(web.Root, path));
        return part.Picture!;
    }

    public IFileInfo GetFileInfo(string subpath)
    {
        var path = subpath.TrimStart('/');
        if (path == Package || path.StartsWith(Uploads + '/', StringComparison.Ordinal))
            return own.GetFileInfo(path);
        if (path.Split('/', 2) is [var folder, var name] && forPages.TryGetValue(folder, out var shared))
            return shared.GetFileInfo(name);
        if (paintings.TryGetValue(path, out var painting))
            return Painted(path, painting.Size, painting.Paint);
        var file = web.GetFileInfo(path);
        if (file.Exists || !path.EndsWith(".png", StringComparison.Ordinal))
            return file;
        if (Draw(web.GetFileInfo(Path.ChangeExtension(path, ".svg"))) is { } drawn)
            return drawn;
        Missed?.Invoke(path);
        return file;
    }

    public IDirectoryContents GetDirectoryContents(string subpath) => NotFoundDirectoryContents.Singleton;

    public IChangeToken Watch(string filter) => NullChangeToken.Singleton;

    private IFileInfo Painted(string name, int size, Action<SKCanvas> paint)
    {
        lock (gate)
            if (!File.Exists(Path.Combine(drawings, name)))
            {
                using var surface = SKSurface.Create(new SKImageInfo(size, size));
                paint(surface.Canvas);
                using var picture = surface.Snapshot();
                using var png = picture.Encode();
                WholeFile.Write(Path.Combine(drawings, name), png.ToArray());
            }
        return own.GetFileInfo($"drawings/{name}");
    }

    private IFileInfo? Draw(IFileInfo svg)
    {
        if (!svg.Exists)
            return null;
        var path = Path.GetRelativePath(web.Root, svg.PhysicalPath!);
        var name = $"{path.Replace(Path.DirectorySeparatorChar, '-')}-{svg.LastModified.Ticks}.png";
        lock (gate)
            if (!File.Exists(Path.Combine(drawings, name)))
            {
                using var drawing = SKSvg.CreateFromSvg(WithParts(svg.PhysicalPath!));
                using var picture = new MemoryStream();
                drawing.Save(picture, SKColors.Transparent);
                WholeFile.Write(Path.Combine(drawings, name), picture.ToArray());
            }
        return own.GetFileInfo($"drawings/{name}");
    }

    /// <summary>
    /// A drawing may show others, the app's sprites too, by their path from it: <c>&lt;image href="mug.svg"/&gt;</c>.
    /// The library opens no files for them.
    /// </summary>
    private static string WithParts(string file) => Regex.Replace(File.ReadAllText(file), """(?<=href=")[\w./-]+\.svg(?=")""", part =>
    {
        var drawing = File.ReadAllBytes(Path.Combine(Path.GetDirectoryName(file)!, part.Value));
        return $"data:image/svg+xml;base64,{Convert.ToBase64String(drawing)}";
    });
}
