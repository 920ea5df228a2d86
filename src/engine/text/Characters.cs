using System.Globalization;
using System.Text;

namespace Engine;

/// <summary>Where a line may end, and other things that depend on the kind of a character.</summary>
internal static class Characters
{
    private const string Openers = "([{<（［｛〈《「『【〔〖〘〚“‘＜$¥￥€£￡＄#＃@＠+＋";

    private const string Closers =
        ")]}>,.:;!?%/°）］｝〉》」』】〕〗〙〛”’＞，．：；！？、。％％‰℃·・…‥—～〜" +
        "ー々ゝゞヽヾぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮ";

    private const string Pauses = ",.:;!?…，：；！？。";

    /// <summary>Whether the character is as wide as high, as Chinese, Japanese and Korean ones are.</summary>
    public static bool IsWide(int codepoint) => codepoint is
        >= 0x1100 and <= 0x115F or >= 0x2E80 and <= 0xA4CF or >= 0xAC00 and <= 0xD7A3 or >= 0xF900 and <= 0xFAFF
        or >= 0xFE30 and <= 0xFE4F or >= 0xFF01 and <= 0xFF60 or >= 0xFFE0 and <= 0xFFE6
        or >= 0x1F300 and <= 0x1FAFF or >= 0x20000 and <= 0x3FFFD;

    /// <summary>A blank at which a line may end; it is not drawn there.</summary>
    public static bool IsBreakingBlank(char c) => c is ' ' or '\t' or '\u3000' or '\u200B' or >= '\u2000' and <= '\u200A' and not '\u2007';

    /// <summary>Whether a line may end before the character at the index.</summary>
    public static bool MayBreakBefore(string text, int index)
    {
        if (index <= 0 || index >= text.Length || char.IsLowSurrogate(text[index]))
            return false;
        var before = text[index - 1];
        var next = text[index];
        if (IsBreakingBlank(next) || Holds(before) || Holds(next) || JoinsBefore(text, index))
            return false;
        if (IsBreakingBlank(before))
            return next < 0x80 || !Closers.Contains(next);
        if (Closers.Contains(next) || Openers.Contains(before) || next is '"' or '\'' || before is '"' or '\'')
            return false;
        if (before is '-' or '‐' or '–')
            return char.IsLetter(next) && index > 1 && char.IsLetterOrDigit(text[index - 2]);
        return IsWide(At(text, index)) || IsWide(At(text, index > 1 && char.IsLowSurrogate(before) ? index - 2 : index - 1));
    }

    /// <summary>Whether a mark at which readers pause stands before the index.</summary>
    public static bool IsPauseBefore(string text, int index)
    {
        var last = index - 1;
        while (last > 0 && IsBreakingBlank(text[last]))
            last--;
        return Pauses.Contains(text[last]);
    }

    /// <summary>The code point at an index; half a pair counts as a replacement character.</summary>
    public static int At(string text, int index) => Rune.TryGetRuneAt(text, index, out var rune) ? rune.Value : Rune.ReplacementChar.Value;

    private static bool Holds(char c) => c is '\u00A0' or '\u202F' or '\u2007' or '\u2060' or '\uFEFF' or '\u200D';

    /// <summary>Accents, signs that choose a form, and skin tones belong to what stands before them.</summary>
    private static bool JoinsBefore(string text, int index) =>
        CharUnicodeInfo.GetUnicodeCategory(text, index) is UnicodeCategory.NonSpacingMark or UnicodeCategory.SpacingCombiningMark
            or UnicodeCategory.EnclosingMark or UnicodeCategory.Format
        || At(text, index) is >= 0x1F3FB and <= 0x1F3FF;
}
