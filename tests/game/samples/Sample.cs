using Corvane.UI;
using Engine;

namespace Game.Samples;

/// <summary>
/// Stands beside a part that moves and fills it with numbered entries, so that it can be looked at alone:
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
        var entry = (Assets.Load(Entry) as SceneObject)!;
        foreach (var part in Object.Components.ToArray())
            switch (part)
            {
                case UISimpleHorzontialCarouselLayoutController carousel:
                    carousel.InitialedCarouseLayout(entry, 1);
                    carousel.FillDataToView(Count, static (item, _, data) => Number(item.Object, data), 0);
                    break;
                case UILanternController line:
                    line.OnCompleteTweenCallback += item => line.ShowMessage(item.mInforData);
                    for (var i = 1; i <= Count; i++)
                        line.ShowMessage($"Message {i}<color=#ffd200> +{i}00 coins</color>");
                    break;
            }
    }

    /// <summary>Writes an entry's number on it, in a colour of its own.</summary>
    private static void Number(SceneObject entry, int number)
    {
        entry.Below<Text>().First().Value = $"{number}";
        if (entry.Get<Image>() is { } back)
            back.Color = Tints[number % Tints.Length];
    }
}
