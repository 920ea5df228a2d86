namespace Engine;

public static class Smooth
{
    /// <summary>Moves a value towards its target like a spring that does not swing; the velocity carries on between calls.</summary>
    public static float Damp(float value, float target, ref float velocity, float time, float step, float limit = float.PositiveInfinity) =>
        throw new NotImplementedException();
}
