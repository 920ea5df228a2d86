using System.Collections.Concurrent;
using Engine;
using static SDL.SDL3;

namespace Device;

/// <summary>What the phone does with the computer under it.</summary>
public sealed partial class Phone
{
    private readonly ConcurrentQueue<Action> outside = [];

    /// <summary>The picture that is picked without a dialog.</summary>
    public string? PickedPhoto { get; set; }

    /// <summary>The web pages that the app opened, oldest first.</summary>
    public List<string> Pages { get; } = [];

    /// <summary>Shared pictures and screenshots.</summary>
    private string Pictures => IsOnDesktop && Environment.GetFolderPath(Environment.SpecialFolder.MyPictures) is { Length: > 0 } folder
        ? Path.Combine(folder, "Brenlo") : Path.Combine(Host.DataFolder, "pictures");

    /// <summary>
    /// Opens a page in the browser, or tells the player that none starts. Only web pages: other addresses could start programs.
    /// </summary>
    public bool OpenPage(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var page) || page.Scheme is not ("http" or "https"))
        {
            Log.Warning("An address that is no web page was not opened.");
            return false;
        }
        Pages.Add(page.AbsoluteUri);
        // It goes to the system as one argument, not through a shell.
        if (decisions.GetValueOrDefault("Browser", Decision.Yes) != Decision.Fail && (!IsOnDesktop || SDL_OpenURL(page.AbsoluteUri)))
            return true;
        Receive(Say("@Device_NoBrowser", page.GetLeftPart(UriPartial.Path)));
        return false;
    }

    /// <summary>Copies a picture into the folder for pictures; false when it can't.</summary>
    internal bool KeepPicture(string path)
    {
        try
        {
            File.Copy(path, NewPicture(Path.GetExtension(path)));
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The picture is not kept: {error.Message}");
            return false;
        }
    }

    /// <summary>A name that is free, after the time of day.</summary>
    internal string NewPicture(string extension)
    {
        var time = FormattableString.Invariant($"{Clock.Provider.GetLocalNow():yyyy-MM-dd HH.mm.ss}");
        var name = Path.Combine(Directory.CreateDirectory(Pictures).FullName, $"Brenlo {time}");
        var path = name + extension;
        for (var number = 2; File.Exists(path); number++)
            path = $"{name} {number}{extension}";
        return path;
    }

    /// <summary>
    /// Lets the player choose a picture; the action gets its path in a later frame. Where no dialog opens the player is told.
    /// </summary>
    internal void PickPhoto(Action<string> use)
    {
        if (decisions.GetValueOrDefault("FileDialog") == Decision.Fail)
            Receive(Say("@Device_NoFileDialog"));
        else if (PickedPhoto is { } known)
            outside.Enqueue(() => use(known));
        else if (IsOnDesktop)
            PhotoDialog.Open(path =>
            {
                if (path is null)
                    Receive(Say("@Device_NoFileDialog"));
                else
                    outside.Enqueue(() => use(path));
            });
    }

    /// <summary>A short message or a mail for the player arrives, from any thread.</summary>
    public void Receive(string text, string link = "") => outside.Enqueue(() => MessageScreen.Show(this, text, link));

    /// <summary>Does what came from other threads since the last frame.</summary>
    internal void TakeFromOutside()
    {
        while (outside.TryDequeue(out var act))
            act();
    }
}
