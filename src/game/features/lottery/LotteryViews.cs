using Qel.Protocol.Rules;

namespace Qel.Brenlo;

/// <summary>Small steps that the views of all lotteries take.</summary>
internal static class LotteryViews
{
    /// <summary>The letters on a golden button.</summary>
    private static readonly Color S_Ink = ColorExpand.ColorFromRGB(0x5A2900);

    /// <summary>A component of the node with this name below another component.</summary>
    public static T PartNamed<T>(this Component owner, string name) where T : class => owner.Object.FindBelow(name)!.Get<T>()!;

    /// <summary>Gives a node so many items of this class.</summary>
    public static List<T> MatchItems<T>(this SceneObject parent, int count) where T : class =>
        parent.MatchItems<T>(count, PagePaths.Of(typeof(T)));

    /// <summary>The same for a template with another name than its class.</summary>
    public static List<T> MatchItems<T>(this SceneObject parent, int count, string path) where T : class
    {
        UIDynamicListHelper.GetMatchUIItems(parent, count, path);
        return [.. parent.Children.Take(count).Select(static item => item.Get<T>()!)];
    }

    /// <summary>Gives a node an item of this class for each entry, and shows the entry on it.</summary>
    public static void ShowEach<TItem, TEntry>(this SceneObject parent, IReadOnlyList<TEntry> entries, Action<TItem, TEntry> show)
        where TItem : class =>
        parent.ShowEach(entries, PagePaths.Of(typeof(TItem)), show);

    /// <summary>The same for a template with another name than its class.</summary>
    public static void ShowEach<TItem, TEntry>(this SceneObject parent, IReadOnlyList<TEntry> entries, string path,
        Action<TItem, TEntry> show) where TItem : class
    {
        foreach (var (item, entry) in parent.MatchItems<TItem>(entries.Count, path).Zip(entries))
            show(item, entry);
    }

    /// <summary>Shows the balls of a draw.</summary>
    public static void ShowDrawnBalls(this SceneObject parent, List<int> draw, bool isLastBlue = false)
    {
        foreach (var (place, ball) in parent.MatchItems<UISuperPikeNumberItem>(draw.Count).Index())
            ball.ShowSuperPickNumberView(draw[place], false, isLastBlue && place == draw.Count - 1, null);
    }

    /// <summary>Writes a draw into the texts below a node. No draw empties them, so that none shows the numbers of another.</summary>
    public static void WriteDraw(this SceneObject parent, string? openCode)
    {
        var numbers = openCode?.Split([',', '|'], StringSplitOptions.RemoveEmptyEntries) ?? [];
        foreach (var (place, text) in parent.Below<Text>().Index())
            if (place < numbers.Length || numbers.Length == 0)
                text.Value = numbers.ElementAtOrDefault(place) ?? "";
    }

    /// <summary>Shows the code of a Super Pick line with its hits lit.</summary>
    public static void ShowPickHits(this SceneObject parent, string? lineCode, List<int> draw)
    {
        SuperPickDataMgr.GetSupePickCodeTypeAndNumber(lineCode, out var type, out var digits);
        var hits = SuperPickDataMgr.CheckSuperPickWinRule((SuperPickMenu)type, digits, draw);
        foreach (var (place, cell) in parent.MatchItems<UISuperPikeInputNumberItem>(digits.Count).Index())
            cell.ShowSuperPickInputNumberView(digits[place], PickInputNumberType.OnlyText, null, hits.Contains(place));
    }

    /// <summary>The same for Super Lotto.</summary>
    public static void ShowLottoHits(this SceneObject parent, string? lineCode, string? openCode)
    {
        var numbers = LottoDataMgr.NumbersOf(lineCode);
        var hits = LotteryHits.Lotto(numbers, LottoDataMgr.NumbersOf(openCode));
        foreach (var (place, cell) in parent.MatchItems<UISuperLottoInputNumberItem>(numbers.Count).Index())
        {
            var isBlue = place == numbers.Count - 1;
            cell.ShowSuperPickInputNumberView(numbers[place], PickInputNumberType.OnlyText, isBlue, null, hits.Contains(place));
        }
    }

    /// <summary>Makes a button gold and ready, or grey and deaf.</summary>
    public static void SetPlayable(this Button button, bool isPlayable)
    {
        button.Interactable = isPlayable;
        button.ShowSprite(isPlayable ? SpritePathDefine.ButtonJinseSpritePath : SpritePathDefine.ButtonHuiseSpritePath);
        button.Object.Below<Text>().First().Color = isPlayable ? S_Ink : Color.White;
    }

    /// <summary>Slides a strip sideways; until it has arrived nothing can be touched.</summary>
    public static void SlideUntouched(this LayoutRect strip, float x, float seconds, Action? arrived = null)
    {
        UILoadingMaskPage.ShowMask(2);
        strip.MoveXTo(x, seconds).OnDone(() =>
        {
            UILoadingMaskPage.HideMask(false);
            arrived?.Invoke();
        });
    }

    /// <summary>Does what a button stands for, once the server has had its chance to play a video at this place.</summary>
    /// <param name="trace">The analytics event that follows, if any.</param>
    public static void AfterAdvert(this Button button, AdvertHomeLocation place, Action action, string? trace = null)
    {
        void Act()
        {
            // The player may have left while the server was asked.
            if (!button.Alive() || !button.Object.ActiveInScene)
                return;
            action();
            if (trace is not null)
                AppsFlyerManager.AppsFlyCommonTrace(trace);
        }

        if (place == AdvertHomeLocation.None)
            Act();
        else
            AdvertGate.AfterDraw(place, Act);
    }

    /// <summary>Binds a click to <see cref="AfterAdvert"/>.</summary>
    public static void ClickedAfterAdvert(this Button button, AdvertHomeLocation place, Action action, string? trace = null) =>
        button.Clicked += () => button.AfterAdvert(place, action, trace);

    /// <summary>Binds a click that is followed by an analytics event.</summary>
    public static void ClickedAndTraced(this Button button, Action action, string? trace) =>
        button.ClickedAfterAdvert(AdvertHomeLocation.None, action, trace);
}
