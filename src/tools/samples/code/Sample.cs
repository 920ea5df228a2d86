/*
 * Fills whatever looping or scrolling parts lie below this object with Count numbered entries when
 * it starts. OnStart picks the calls by the part's type, and nearly all kinds end in Number, which
 * writes the number and tints the background; the lantern line gets plain messages instead.
 * Handlers are attached before the filling that may call them. Roll can then be called to turn the
 * reels.
 */
using Corvane;
using Corvane.UI;
using Engine;

namespace Game.Samples;

/// <summary>
/// Fills the parts below it with numbered entries, so that each can be looked at alone:
/// <code>./pilot 'open samples/Carousel; drag Banners -300 0; wait 0.2; shot /tmp/a.png'</code>
/// </summary>
public sealed class Sample : Component
{
    private static readonly Color[] Tints = [Color.White, new(1, 0.75f, 0.75f), new(0.8f, 0.8f, 1), new(1, 1, 0.6f), new(1, 0.7f, 1)];

    /// <summary>The path of an entry's template.</summary>
    [Stored] public string Entry { get; set; } = "";

    [Stored] public int Count { get; set; } = 5;

    protected override void OnStart()
    {
        // Entry has to name a scene object; anything else becomes null here and is passed on
        // unchecked.
        var entry = (Assets.Load(Entry) as SceneObject)!;
        // The array fixes the set of parts before the filling starts, since new entries are added
        // below this same object while the loop runs.
        foreach (var part in Object.Below<Component>().ToArray())
            switch (part)
            {
                case UISimpleHorzontialCarouselLayoutController carousel:
                    carousel.InitialedCarouseLayout(entry, 1);
                    carousel.FillDataToView(Count, static (item, _, data) => Number(item.Object, data), 0);
                    break;
                case BaseLoopCircle ring:
                    Fill(ring, entry);
                    break;
                case SimpleHorizontialDragLoopCircle pager:
                    // Hands the entry's data on unchanged; the number is written by NumberedPage,
                    // which expects an int.
                    pager.OnShowLayoutItemEvent += static (_, data) => data;
                    pager.Initailed(entry, 1, 1);
                    pager.FillData(Count, 0);
                    break;
                case UIVerticalLoopScrollView list:
                    list.mOnItemCreateEvent += static (row, index) => Number(row.Object, index);
                    list.RefillCells(Count, 0, 0);
                    break;
                case UIBarrageVerticalLayoutController news:
                    news.InitialedLayout(entry, null, null, null, null, null);
                    // The first function makes each index its own content, and the second gives 60
                    // for even and 100 for odd indices, so that entries of unequal size are tried
                    // too.
                    news.FillBarrageData(Count, 0, static index => index, static index => 60 + index % 2 * 40);
                    // The first item comes after a second and another each second after that.
                    AsyncManager.InvokeRepeating(1, 1, () => news.ShowNextBarrageItem());
                    break;
                case UILanternController line:
                    // A message that has run through is shown again, so the Count messages go
                    // round without end.
                    line.OnCompleteTweenCallback += item => line.ShowMessage(item.mInforData);
                    for (var i = 1; i <= Count; i++)
                        line.ShowMessage($"Message {i}<color=#ffd200> +{i}00 coins</color>");
                    break;
            }
    }

    /// <summary>Rolls all reels, as a slot machine does.</summary>
    public void Roll()
    {
        // Each vertical reel takes a quarter of a second longer than the one before: 2.5, 2.75, 3
        // and so on. With a Count of 5 each is given 15 entries to roll.
        var delay = 0f;
        foreach (var reel in Object.Below<VerticalLoopCircleTween>())
            reel.RollViewEx(LoopViewShowDirection.Down, 3 * Count, 2.5f + delay++ / 4);
        foreach (var reel in Object.Below<HorizontialLoopCircleTween>())
            reel.RollViewEx(LoopViewShowDirection.Right, -Count, 2.5f);
    }

    /// <summary>
    /// The callback is set before the circle is filled, and it reads from a data manager that all
    /// circles share. That manager is therefore refilled with Count first, and then the circle
    /// itself.
    /// </summary>
    private void Fill(BaseLoopCircle circle, SceneObject entry)
    {
        circle.OnItemShowAct = (rect, item) => Number(rect.Object, LooCircledDataManager.Instance.GetDateByIndex(item.DataIndex));
        LooCircledDataManager.Instance.RefillDate(Count);
        circle.initialed(entry);
        circle.RefillData(Count, 0);
    }

    /// <summary>Writes an entry's number on it, in a colour of its own.</summary>
    internal static void Number(SceneObject entry, int number)
    {
        // The template needs at least one text below it, or First throws; the image is optional.
        // The tints repeat after five, so number 5 is white like number 0. A negative number would
        // give a negative index and throw.
        entry.Below<Text>().First().Value = $"{number}";
        if (entry.Get<Image>() is { } back)
            back.Color = Tints[number % Tints.Length];
    }
}
