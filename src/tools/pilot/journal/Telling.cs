using Corvane.UI;
using Engine;

namespace Tools;

/// <summary>An announcement to a player, from the moment when it shows until it goes.</summary>
internal sealed class Telling(string name, long uid)
{
    /// <summary>Numbers run up, so a text is read once it has stood still for so many frames.</summary>
    private const int StillFrames = 3;

    /// <summary>What comes out from behind something else has to be read first.</summary>
    private const int ReadFrames = 15;

    /// <summary>What goes within so many frames was read by nobody.</summary>
    private const int Glimpse = 6;

    private readonly UIBaseChangePage? page = UIPageManager.CurUIBaseChangePage;
    private int frames, stillFrames;
    private bool wasCovered;

    public string Name => name;

    public long Uid => uid;

    public string Words { get; private set; } = "";

    /// <summary>When it began to show, perhaps behind a window, in seconds of the game.</summary>
    public float Since { get; } = Clock.Time;

    /// <summary>When it began to say what it says now.</summary>
    public float SaidAt { get; private set; }

    /// <summary>Whether its text has just come to a stand.</summary>
    public bool IsFresh => stillFrames == (wasCovered ? ReadFrames : StillFrames);

    /// <summary>Whether the player has done anything since it began to show.</summary>
    public bool IsSeen { get; set; }

    /// <summary>Whether it has told all: he has closed it, or it has gone by itself while its page stayed.</summary>
    public bool IsClosed { get; private set; }

    /// <summary>Whether the page's end took it away before he could read it, or close it if it was news. Then it must come again.</summary>
    public bool IsLost { get; private set; }

    /// <summary>Whether it has told him of something that he didn't know.</summary>
    public bool HasNews { get; set; }

    /// <summary>Looks at it, once a frame. What lies behind something else can't be read.</summary>
    public void Read(SceneObject node)
    {
        if (!Sight.IsClear(node))
        {
            stillFrames = 0;
            wasCovered = true;
            return;
        }
        var now = Nodes.TextOf(node);
        stillFrames = now == Words ? stillFrames + 1 : 0;
        if (stillFrames == 0)
            SaidAt = Clock.Time;
        Words = now;
        frames++;
        IsSeen |= Input.Touches.Count > 0;
    }

    /// <summary>It has gone.</summary>
    public void End()
    {
        IsClosed = page == UIPageManager.CurUIBaseChangePage;
        IsLost = !IsClosed && !IsSeen && (Announcements.IsNews(name) || frames < Glimpse);
    }
}
