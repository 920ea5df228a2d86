namespace Corvane.NetWorkEx;

/// <summary>Units of data, each 1024 times the one before.</summary>
public enum NetDataEnum
{
    B = 0,
    KB = 1,
    MB = 2,
    GB = 3,
    TB = 4,
    PB = 5,
}
