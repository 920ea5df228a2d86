namespace Qel.Brenlo;

/// <summary>How many sectors a wheel has.</summary>
public enum UITurntableType
{
    Cell8 = 0,
    Cell12 = 1,
}
