namespace Qel.Protocol;

/// <summary>The options on the number of goals. Their labels are read from these names.</summary>
public enum FootballOverUnderSelection
{
    OverUnder_OVER_0_5 = 10511,
    OverUnder_UNDER_0_5 = 10513,
    OverUnder_OVER_1_5 = 20511,
    OverUnder_UNDER_1_5 = 20513,
    OverUnder_OVER_2_5 = 30511,
    OverUnder_UNDER_2_5 = 30513,
    OverUnder_OVER_3_5 = 40511,
    OverUnder_UNDER_3_5 = 40513,
    OverUnder_OVER_4_5 = 50511,
    OverUnder_UNDER_4_5 = 50513,
    OverUnder_OVER_5_5 = 60511,
    OverUnder_UNDER_5_5 = 60513,
    OverUnder_OVER_6_5 = 70511,
    OverUnder_UNDER_6_5 = 70513,
}
