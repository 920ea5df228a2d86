namespace Server.Social;

/// <summary>A player's number as six signs that can't be mistaken for each other. Neighbours get codes that look unrelated.</summary>
internal static class InviteCode
{
    private const string Signs = "23456789ABCDEFGHJKLMNPQRSTUVWXYZ";
    private const int Length = 6;
    private const long Codes = 1L << 5 * Length;

    // Their product leaves 1 when divided by the number of codes, so each undoes the other.
    private const long Mix = 663_608_941;
    private const long Unmix = 247_520_101;

    public static string Of(long uid)
    {
        var mixed = uid * Mix % Codes;
        return string.Concat(Enumerable.Range(0, Length).Select(place => Signs[(int)(mixed >> 5 * place) % Signs.Length]));
    }

    /// <summary>Whose code this would be, in capitals or not; 0 for what is no code.</summary>
    public static long Owner(string code)
    {
        var digits = code.ToUpperInvariant().Select(sign => (long)Signs.IndexOf(sign)).ToList();
        if (digits.Count != Length || digits.Contains(-1))
            return 0;
        var mixed = digits.Select(static (digit, place) => digit << 5 * place).Sum();
        return mixed * Unmix % Codes;
    }
}
