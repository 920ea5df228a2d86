namespace Corvane.UI;

/// <summary>Which class the messages of a line have.</summary>
public enum UILanternType
{
    Common = 0,
    TaskModel = 1,
    OnePushChase = 2,
    TreasureSuperPrize = 3,
}
