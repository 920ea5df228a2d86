namespace Server.Account;

/// <summary>The frames around avatars, by the numbers of their pictures.</summary>
internal sealed record FramesSettings(List<int> Own, List<int> ByVideos, int Videos, int Days, List<int> OnTrial, int TrialDays);
