namespace Qel.Brenlo;

/// <summary>What is known of a lottery's tutorial before there is an object of it.</summary>
public interface ILotteryGuide
{
    /// <summary>The key of the preference that says whether it is still to come.</summary>
    static abstract string Preference { get; }
}
