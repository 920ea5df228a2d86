namespace Engine.Synth;

/// <summary>A room with eight walls: each throws back a little of what all others send it.</summary>
internal sealed class Room
{
    // Lengths without a common divisor keep single tones from standing out.
    private static readonly int[] Walls = [1123, 1361, 1613, 1873, 2137, 2447, 2767, 3109];

    private readonly float[][] pipes = [.. Walls.Select(static length => new float[length])];
    private readonly int[] places = new int[Walls.Length];
    private readonly float[] loss, dulled = new float[Walls.Length];
    private readonly float dull;

    public Room(float seconds, float dull)
    {
        this.dull = dull;
        loss = [.. Walls.Select(length => MathF.Pow(0.001f, length / (MathF.Max(seconds, 0.05f) * AudioClip.SampleRate)))];
    }

    /// <summary>Sends samples through the room and adds what comes back on both sides.</summary>
    public void Fill(ReadOnlySpan<float> sent, Span<float> left, Span<float> right)
    {
        Span<float> heard = stackalloc float[Walls.Length];
        for (var i = 0; i < sent.Length; i++)
        {
            var sum = 0f;
            for (var wall = 0; wall < heard.Length; wall++)
            {
                var back = pipes[wall][places[wall]] * loss[wall];
                dulled[wall] += (back - dulled[wall]) * (1 - dull);
                heard[wall] = dulled[wall];
                sum += heard[wall];
            }
            left[i] += (heard[0] + heard[2] - heard[4] + heard[6]) * 0.5f;
            right[i] += (heard[1] + heard[3] - heard[5] + heard[7]) * 0.5f;
            sum *= 2f / Walls.Length;
            for (var wall = 0; wall < heard.Length; wall++)
            {
                pipes[wall][places[wall]] = heard[wall] - sum + sent[i];
                places[wall] = places[wall] + 1 == Walls[wall] ? 0 : places[wall] + 1;
            }
        }
    }
}
