namespace Server;

/// <summary>The languages that players read; the names are those of the text tables.</summary>
internal enum Language
{
    en_US,
    zh_CN,
    zh_HK,
}
