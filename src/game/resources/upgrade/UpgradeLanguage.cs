namespace Corvane.Upgrade;

/// <summary>An upgrade knows only one Chinese.</summary>
public enum UpgradeLanguage
{
    Chinese = 1,
    English = 3,
}
