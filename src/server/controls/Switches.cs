namespace Server;

/// <summary>What tests switch on and off for everybody.</summary>
internal sealed class Switches
{
    // Bit 3 shows the recommended apps. A mask of 0 would count as review mode, and higher bits each hide a feature.
    private const long Everything = 1 << 3;
    private const long Review = 1 << 1;
    private const long NoStore = 1 << 18;

    /// <summary>A store is looking at the app, so that it hides the games of chance.</summary>
    public bool IsInReview { get; set; }

    /// <summary>The app sells nothing, and gives frames for videos.</summary>
    public bool IsStoreClosed { get; set; }

    /// <summary>The app is too old to go on.</summary>
    public bool NeedsUpgrade { get; set; }

    /// <summary>Every player counts as an old hand: no gift, tutorial, window or advert comes that he has not asked for.</summary>
    public bool IsSettled { get; set; }

    /// <summary>The mask that tells the app which features it has.</summary>
    public long FeatureMask => Everything | (IsInReview ? Review : 0) | (IsStoreClosed ? NoStore : 0);
}
