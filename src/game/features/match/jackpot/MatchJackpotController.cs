namespace Qel.Brenlo;

/// <summary>Turns an amount into the digits of a row of drums, and knows what each drum shows as it rolls.</summary>
public static class MatchJackpotController
{
    /// <summary>The drums of a jackpot.</summary>
    public const int RollerCount = 9;

    /// <summary>The digits around a drum.</summary>
    public const int JackpotRollerDateCount = 10;

    /// <summary>The value of a drum that shows the decimal point.</summary>
    public const int Point = 10;

    private const double S_MostAmount = 999_999_999;

    /// <summary>The value that each drum stops on, from the left.</summary>
    [OfDevice]
    private static readonly List<int> mAllRollerItemValues = [];

    /// <summary>One value for each drum, from the left: zeros, then the amount cut to so many decimals.</summary>
    public static List<int> GetWillShowRollerItemInfor(double dataSources, int rollerCount, int maxdDgits)
    {
        var text = Plain(Math.Clamp(dataSources, 0, S_MostAmount));
        var point = text.IndexOf('.');
        if (point >= 0 && point < text.Length - maxdDgits)
            text = text[..(point + maxdDgits + 1)];
        return [.. text.PadLeft(rollerCount, '0')[^rollerCount..].Select(static sign => sign == '.' ? Point : sign - '0')];
    }

    /// <summary>From now on each drum has its value first, and the other digits behind it in their order.</summary>
    public static void InitialedAllRollerItemValues(List<int> values)
    {
        Clear();
        mAllRollerItemValues.AddRange(values);
    }

    /// <summary>What a drum shows so many places after its value; the places go round in both directions.</summary>
    public static int GetJackpotRollerItemValueByIndex(int rollerIndex, int dex)
    {
        if (rollerIndex >= 0 && rollerIndex < mAllRollerItemValues.Count)
            return (mAllRollerItemValues[rollerIndex] + dex % JackpotRollerDateCount + JackpotRollerDateCount) % JackpotRollerDateCount;

        Debug.LogError("The jackpot's drum {0} has no digits", rollerIndex);
        return 0;
    }

    public static void Clear() => mAllRollerItemValues.Clear();
}
