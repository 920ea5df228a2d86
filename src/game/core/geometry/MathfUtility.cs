using System.Numerics;

namespace Corvane;

/// <summary>Powers of two, draws by weight and curves.</summary>
public static class MathfUtility
{
    /// <summary>The power of two nearest to a size, the upper one when it lies in the middle.</summary>
    public static int GetNearnestPowerNumber(int data, int maxPower = 11, int minPower = 5)
    {
        if (data > 1 && data <= 1 << (maxPower - 1))
        {
            var upper = (int)BitOperations.RoundUpToPowerOf2((uint)data);
            return upper - data <= data - upper / 2 ? upper : upper / 2;
        }
        var largest = 1 << Math.Max(maxPower, minPower);
        Debug.LogInfor("超过最大的大小  返回默认最大值maxPower ={0} 2^ maxPower= {1}", maxPower, largest);
        return largest;
    }

    /// <summary>The smallest power of two that is not below a size, within the limits.</summary>
    public static int GetMinMaxPowerNumber(int data, int maxPower = 11, int minPower = 5) =>
        Math.Max(Math.Min((int)BitOperations.RoundUpToPowerOf2((uint)Math.Max(data, 1)), 1 << maxPower), 1 << minPower);

    /// <summary>Draws an index by weights in percent; 0 when they don't fill the hundred.</summary>
    public static int GetRandomOnProbability(params int[] weights)
    {
        var drawn = Chance.Between(1, 101);
        var sum = 0;
        return Math.Max(Array.FindIndex(weights, weight => (sum += weight) > drawn), 0);
    }

    public static int GetRandomOnProbability(params uint[] weights) =>
        GetRandomOnProbability(Array.ConvertAll(weights, static weight => (int)weight));

    /// <summary>A shuffled copy.</summary>
    public static int[] RandomSort(int[] numbers)
    {
        int[] shuffled = [.. numbers];
        for (var i = shuffled.Length - 1; i >= 0; i--)
        {
            var other = Chance.Between(0, i + 1);
            (shuffled[i], shuffled[other]) = (shuffled[other], shuffled[i]);
        }
        return shuffled;
    }

    /// <summary>The point at a share of the way along the curve of these points.</summary>
    public static Vector2 Bezier(float t, IReadOnlyList<Vector2> points)
    {
        Vector2[] left = [.. points];
        for (var count = left.Length - 1; count > 0; count--)
            for (var i = 0; i < count; i++)
                left[i] = Vector2.Lerp(left[i], left[i + 1], t);
        return left.Length > 0 ? left[0] : Vector2.Zero;
    }

    public static Vector2 Bezier(float t, IReadOnlyList<SceneObject> points) =>
        Bezier(t, [.. points.Select(static point => point.Rect.WorldPosition)]);

    public static Vector2 Bezier(float t, Vector2 po, Vector2 p1, Vector2 p2) => Bezier(t, [po, p1, p2]);

    /// <summary>From start to end by way of their scaled middle.</summary>
    public static Vector2 Bezier(float t, Vector2 start, Vector2 end, float halfDistanceScale) =>
        Bezier(t, start, halfDistanceScale * 0.5f * (start + end), end);

    /// <summary>
    /// A point on a spiral that opens from the end point: t = 0 is there, t = 1 at the distance and the angle, which is in radians.
    /// </summary>
    public static Vector2 OppositeLogarithmicSpiral(float t, Vector2 endPoint, float distance = 10, float turns = 1,
        float offsetRadiu = 0, bool isClockWise = true)
    {
        var radius = distance * (MathF.Exp(turns * t) - 1) / (MathF.Exp(turns) - 1);
        var angle = MathF.Tau * turns * (t - 1) + (isClockWise ? offsetRadiu : MathF.Tau - offsetRadiu);
        var (sine, cosine) = MathF.SinCos(angle);
        return endPoint + radius * new Vector2(cosine, isClockWise ? sine : -sine);
    }

    /// <summary>The spiral that ends at the start point.</summary>
    public static Vector2 OppositeLogarithmicSpiral(float t, Vector2 endPoint, Vector2 startPoint, float turns = 1, bool isClockWise = true)
    {
        var way = startPoint - endPoint;
        var angle = MathF.Atan2(way.Y, way.X);
        return OppositeLogarithmicSpiral(t, endPoint, way.Length(), turns, angle < 0 ? angle + MathF.Tau : angle, isClockWise);
    }
}
