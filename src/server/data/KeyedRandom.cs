/*
 * Encrypts a running block count with AES and hands out the result eight bytes at a time. Public
 * methods all end in Draw, which calls CountOn when the buffer is used up. Draws move shared state
 * without a lock, so the order of calls decides who gets which number.
 */
using System.Buffers.Binary;
using System.Security.Cryptography;

namespace Server;

/// <summary>
/// Chance that can't be foreseen. The numbers are a count that a cipher has hidden under a key, so whoever knows some of them knows
/// nothing about the others; the same key gives the same numbers.
/// </summary>
internal sealed class KeyedRandom(byte[] key) : Random
{
    private const int BlockSize = 16;

    private readonly byte[] hidden = new byte[32 * BlockSize];
    /// <summary>
    /// Starts at the end, so that the first draw fills the buffer.
    /// </summary>
    private int used = 32 * BlockSize;
    private long blocks;

    public override int Next() => Next(int.MaxValue);

    public override int Next(int maxValue) => Next(0, maxValue);

    public override int Next(int minValue, int maxValue) => (int)NextInt64(minValue, maxValue);

    public override long NextInt64() => NextInt64(long.MaxValue);

    public override long NextInt64(long maxValue) => NextInt64(0, maxValue);

    public override long NextInt64(long minValue, long maxValue)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThan(minValue, maxValue);
        // The high half of the product is draw * range / 2^64, below the range: for 6, a draw of
        // 2^63 gives 3. An empty range gives minValue.
        var share = Math.BigMul(Draw(), (ulong)(maxValue - minValue), out _);
        return minValue + (long)share;
    }

    public override double NextDouble() => (Draw() >> 11) / (double)(1UL << 53);

    public override float NextSingle() => (Draw() >> 40) / (float)(1UL << 24);

    public override void NextBytes(byte[] buffer) => NextBytes(buffer.AsSpan());

    public override void NextBytes(Span<byte> buffer)
    {
        // Each byte uses up a whole draw.
        foreach (ref var next in buffer)
            next = (byte)Draw();
    }

    protected override double Sample() => NextDouble();

    private ulong Draw()
    {
        if (used == hidden.Length)
            CountOn();
        var number = BinaryPrimitives.ReadUInt64LittleEndian(hidden.AsSpan(used));
        used += sizeof(ulong);
        return number;
    }

    private void CountOn()
    {
        Span<byte> count = stackalloc byte[hidden.Length];
        count.Clear();
        // Blocks count 0 to 31 first, then 32 onwards; a repeated count would repeat its numbers.
        for (var at = 0; at < count.Length; at += BlockSize)
            BinaryPrimitives.WriteInt64LittleEndian(count[at..], blocks++);
        using var cipher = Aes.Create();
        cipher.Key = key;
        cipher.EncryptEcb(count, hidden, PaddingMode.None);
        used = 0;
    }
}
