namespace Server;

/// <summary>What keeps strangers out of accounts.</summary>
internal sealed record LoginSettings(
    int CodeSeconds,
    int CodeTries,
    int LinkMinutes,
    int ResendSeconds,
    int CodesPerHour,
    int CodesPerReceiver,
    int WrongPasswordsPerHour,
    int PasswordRounds,
    int WatchedSeconds,
    DateTimeOffset PhoneLoginEnds,
    bool PlayerSendsCode,
    string CodePhone);
