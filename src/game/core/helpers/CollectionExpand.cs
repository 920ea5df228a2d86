namespace Corvane;

/// <summary>Lists that answer with nothing where they have nothing.</summary>
public static class CollectionExpand
{
    /// <summary>The first item; default for a missing or empty list.</summary>
    public static T? GetFirstItem<T>(this IList<T>? list) => GetItemByIndex(list, 0);

    public static T? GetLastItem<T>(this IList<T>? list) => GetItemByIndex(list, (list?.Count ?? 0) - 1);

    public static T? GetFirstItemByIndex<T>(this IList<T>? list, out bool isSuccess)
    {
        isSuccess = GetItemByIndex(list, 0, out var item);
        return item;
    }

    public static T? GetLastItemByIndex<T>(this IList<T>? list, out bool isSuccess)
    {
        isSuccess = GetItemByIndex(list, (list?.Count ?? 0) - 1, out var item);
        return item;
    }

    /// <summary>The item at the index; default for a missing list and beyond its ends.</summary>
    public static T? GetItemByIndex<T>(this IList<T>? list, int index)
    {
        GetItemByIndex(list, index, out var item);
        return item;
    }

    public static bool GetItemByIndex<T>(this IList<T>? list, int index, out T? item)
    {
        var isThere = list is not null && index >= 0 && index < list.Count;
        item = isThere ? list![index] : default;
        return isThere;
    }

    /// <summary>Takes the item at the index out of the list and gives it.</summary>
    public static T? RemoteAtEx<T>(this IList<T>? list, int index)
    {
        RemoteAtEx(list, index, out var item);
        return item;
    }

    public static bool RemoteAtEx<T>(this IList<T>? list, int index, out T? result)
    {
        if (!GetItemByIndex(list, index, out result))
            return false;
        list!.RemoveAt(index);
        return true;
    }

    /// <summary>Adds an item unless the list holds an equal one.</summary>
    public static void AddUnique<T>(this IList<T>? list, T target)
    {
        if (list?.Contains(target) == false)
            list.Add(target);
    }

    /// <summary>Removes the entries that match and gives them.</summary>
    public static Dictionary<TKey, TValue>? RemoveAllMatch<TKey, TValue>(this Dictionary<TKey, TValue>? dictionary,
        Func<TKey, TValue, bool>? match)
        where TKey : notnull
    {
        if (dictionary is not { Count: > 0 } || match is null)
            return null;
        var removed = new Dictionary<TKey, TValue>();
        RemoveAllMatch(dictionary, match, removed.Add);
        return removed;
    }

    /// <summary>Removes the entries that match, after calling the action with each.</summary>
    public static void RemoveAllMatch<TKey, TValue>(this Dictionary<TKey, TValue>? dictionary, Func<TKey, TValue, bool>? match,
        Action<TKey, TValue>? beforeRemoveAction) where TKey : notnull
    {
        if (dictionary is null || match is null)
            return;
        foreach (var (key, value) in dictionary.Where(entry => match(entry.Key, entry.Value)).ToArray())
        {
            beforeRemoveAction?.Invoke(key, value);
            dictionary.Remove(key);
        }
    }

    /// <summary>All items once and in their order, from a random one on: for tickers, which should not always open alike.</summary>
    public static IEnumerable<T> BeginningAnywhere<T>(this IReadOnlyList<T> items)
    {
        var start = Chance.Between(0, items.Count);
        return items.Skip(start).Concat(items.Take(start));
    }
}
