namespace Qel.Brenlo;

/// <summary>What an input card tells its window.</summary>
public enum PickOperateEnum
{
    Close = 0,
    Comfirm = 1,
    Random = 2,
}
