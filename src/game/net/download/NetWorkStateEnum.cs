namespace Corvane.NetWorkEx;

/// <summary>What the device reaches the internet by.</summary>
public enum NetWorkStateEnum
{
    Unknow = 0,
    NetNotValible = 1,
    UseWifiNet = 2,
    UseFlowDataNet = 3,
}
