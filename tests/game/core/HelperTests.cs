/*
 * Checks the helpers for lists, texts, colours, digests, compression, CSV fields, sizes, curves
 * and photos. Most tests build a table of made and expected values and compare it as two lists;
 * where a helper reports a problem by logging, the error count is checked too. Some cases change
 * the objects that later cases read, so their order matters.
 */
using System.Numerics;
using System.Text;

namespace Game.Tests.Core;

/// <summary>The small helpers, each by the cases where it could go wrong.</summary>
public class HelperTests : AppWorld
{
    [Fact]
    public void Lists_and_texts()
    {
        // The cases share this list and run in order: the count of 2 holds just because
        // RemoteAtEx(1) has removed the 2 before. An index outside the list gives 0 rather than an
        // exception.
        List<int> numbers = [1, 2, 3];
        // RemoveAllMatch returns what it removed, a and c, and leaves b behind, hence the count of
        // 1.
        var ages = new Dictionary<string, int> { ["a"] = 1, ["b"] = 2, ["c"] = 3 };
        (object? Made, object? Expected)[] cases =
        [
            (numbers.GetItemByIndex(2), 3),
            (numbers.GetItemByIndex(3) + numbers.GetItemByIndex(-1) + ((List<int>?)null).GetLastItem(), 0),
            (numbers.RemoteAtEx(1) + numbers.RemoteAtEx(7), 2),
            (numbers.Count, 2),
            (string.Join(',', ages.RemoveAllMatch(static (_, age) => age != 2)!.Keys), "a,c"),
            (ages.Count, 1),
            (string.Join('|', StringUtility.SplitString("a,b", ',', 4, true)), "a|b||"),
            (string.Join('|', StringUtility.SplitString("a,b,c", ',', 2, true)), "a|b"),
            (string.Join('|', StringUtility.SplitStringToInts("1,x,3")), "1|3"),
            (string.Join('|', StringUtility.SplitStringsToLines("1\r\n\n3", true)), "1|3"),
            (string.Join('|', String_Ex.OpenCodeList("01,02,03|04")), "01|02|03|04"),
            (String_Ex.OpenCodeList("").Count + String_Ex.OpenCodeList("1,2").Count, 0),
            (string.Join('|', EnumUtility.GetEnumValue<UIEventUsage>()[^1]), "NotifyBeforeChangePage"),
            (string.Join('|', Randow_Ex.GetRandoms(3, 1, 4).Order()), "1|2|3"),
            (Query("?a=1&b=2=3&c"), "a:1 b:2=3 c:none"),
            (Query("A=1&a=2&"), "A:"),
            (Query("x=1&&y=%20"), "x:1 y:%20"),
            (QelCommon.InputCheck("三个字ab", 8, InputCheckType.NORMAL), true),
            (QelCommon.InputCheck("三个字ab", 7, InputCheckType.NORMAL), false),
            (QelCommon.InputCheck("12a", 9, InputCheckType.ONLY_NUM), false),
            (QelCommon.CheckInputPassword("a_1") && !QelCommon.CheckInputPassword("a 1"), true),
        ];
        // SplitString with a count pads with empty texts or drops the surplus: 4 gives "a|b||",
        // and 2 loses the "c". In InputCheck a Chinese character counts as two, so three of them
        // and "ab" make 8, which fits a limit of 8 but not 7.
        Assert.Equal(cases.Select(static entry => entry.Expected), cases.Select(static entry => entry.Made));

        // Writes a null value as "none", so a key without "=" can be told from one with an empty
        // value.
        static string Query(string text) =>
            string.Join(' ', QelCommon.GetQueryString(text).Select(static field => $"{field.Key}:{field.Value ?? "none"}"));
    }

    [Fact]
    public void Colours()
    {
        // The leading # is optional, and a colour without alpha counts as opaque.
        Assert.Equal(ColorExpand.HtmToColor("464646FF"), ColorExpand.HtmToColor("#464646"));
        // Text that can't be read as a colour gives white, and that includes the three-digit short
        // form.
        Assert.Equal([Color.White, Color.White, Color.White], new[] { "", "#fff", "no colour" }.Select(ColorExpand.HtmToColor));
        Assert.Equal("#FF8000FF", ColorExpand.ColorToHtm(ColorExpand.ColorFromRGB(0xFF8000)));
        // Alpha 0.5 is 127.5 of 255 and is rounded to 128, which is 80 in hex.
        Assert.Equal("#0A141E80", ColorExpand.ColorToHtm(ColorExpand.ColorAlFromRGB(0x0A141E, 0.5f)));
    }

    [Fact]
    public void Digests_and_packed_bytes()
    {
        var bytes = Encoding.UTF8.GetBytes("0123456789");
        var file = Path.Combine(Host.DataFolder, "file");
        File.WriteAllBytes(file, bytes);
        var digest = MD5Helper.GetStingMD5("0123456789");

        // Empty input and a missing file give an empty text, not the digest of zero bytes.
        Assert.Equal(("", "", ""), (MD5Helper.GetStingMD5(""), MD5Helper.GetFileMD5([]), MD5Helper.GetFileMD5(file + "x")));
        Assert.Equal("900150983cd24fb0d6963f7d28e17f72", MD5Helper.GetStingMD5("abc"));
        // Keeps the file open for writing, so the helper must open it in a way that tolerates
        // another writer. The added "!" makes the comparison fail if the returned data isn't 10
        // bytes long.
        using (new FileStream(file, FileMode.Open, FileAccess.Write, FileShare.ReadWrite))
            Assert.Equal(digest.ToUpperInvariant(), MD5Helper.GetFileMD5OutData(file, out var data) + (data!.Length == 10 ? "" : "!"));
        // File digests come in upper case and text digests in lower case, hence the conversion.
        Assert.Equal((digest.ToUpperInvariant(), 10), (MD5Helper.GetFileMD5OutLength(file, out var length), length));

        // Start 2 and length 3 pick the bytes "234" out of the ten.
        var packed = CompressUtil.CompressBytes(bytes, 2, 3);
        // The two bytes are a zlib header. Plain digits lack one, which is why decompressing them
        // throws below.
        Assert.Equal([0x78, 0x9C], packed[..2]);
        Assert.Equal("234", Encoding.UTF8.GetString(CompressUtil.DecompressBytes(packed)));
        Assert.Equal(bytes, CompressUtil.DecompressBytes(CompressUtil.CompressBytes(bytes)));
        Assert.Throws<InvalidDataException>(() => CompressUtil.DecompressBytes(bytes));
        // A text that isn't Base64 still yields an image, with a texture one pixel wide, and logs
        // the one error of this test.
        Assert.Equal((1, 1), (Base64Helper.Base64StringToImage("?").Texture!.Width, Errors.Count));
    }

    [Fact]
    public void Fields_and_lines_of_values()
    {
        var builder = new StringBuilder();
        // A text containing the separator is refused, but an empty field stays behind: the line
        // below starts with a comma.
        Assert.False(CsvUtility.WriteCsv("a,b", builder));
        Assert.True(CsvUtility.WriteCsv(1, builder) && CsvUtility.WriteCsv(true, builder) && CsvUtility.WriteCsv(2.5, builder)
            && CsvUtility.WriteCsv(new Vector2(1, 0.5f), builder) && CsvUtility.WriteCsv_NewLine(builder));
        Assert.Equal(",1,True,2.5,1&0.5,\n", builder.ToString());
        // Starts the count afresh, so that the later checks see just the errors from reading.
        Errors.Clear();

        // The slice skips the empty field of the refused text. The vector was written with two
        // parts, so its third reads as 0.
        Assert.True(CsvUtility.ReadLineCsv(builder.ToString()[1..], out int one, out bool two, out double three, out Vector3 four));
        Assert.Equal((1, true, 2.5, new Vector3(1, 0.5f, 0)), (one, two, three, four));
        Assert.Equal(new Vector2(1, 2), CsvUtility.ReadCsv_Vector2("1&2&more"));
        // Surplus fields are ignored without an error.
        Assert.True(CsvUtility.ReadLineCsv("7,x,y", out int number, out string? text));
        Assert.Equal((7, "x"), (number, text));
        Assert.Empty(Errors);
        // A missing field doesn't fail the line: the call returns true, the value is 0 and one
        // error is logged.
        Assert.True(CsvUtility.ReadLineCsv("1,2", out int _, out int _, out int missing));
        Assert.Equal((0, "ReadCsv Fail,Parameter is null Or empty"), (missing, Assert.Single(Errors)));
        // A char can't be read, not even from a single letter, and the result says so.
        Assert.False(CsvUtility.ReadCsvEx("a", out char _));
    }

    [Fact]
    public void Sizes_and_shapes()
    {
        // Corners in order round a square, as the point test takes them. The view sizes in the
        // cases come back height first: 400 by 200 in a 200 by 200 view shrinks to 200 by 100 and
        // is given as (100, 200). The power limits are exponents, so 3000 is capped at 2^10 =
        // 1024, and 6, midway between 4 and 8, goes up. The curve's middle is half of (5, 10) plus
        // a quarter of (10, 0), which is (5, 5).
        Vector2 a = new(0, 0), b = new(10, 0), c = new(10, 10), d = new(0, 10);
        (object Made, object Expected)[] cases =
        [
            (QelCommon.GetPerfectSizeForView(100, 50, 200, 200), new Vector2(50, 100)),
            (QelCommon.GetPerfectSizeForView(400, 200, 200, 200), new Vector2(100, 200)),
            (QelCommon.GetPerfectSizeForView(0, 50, 200, 300), new Vector2(300, 200)),
            (QelCommon.GetPerfectSizeStrecthBorder(100, 50, 200, 200), new Vector2(100, 200)),
            (QelCommon.GetStretchingSize(new(200, 100), new(100, 100)), new Vector2(200, 100)),
            (QelCommon.GetStretchingSize(new(200, 0), new(100, 100)), Vector2.Zero),
            (QelCommon.pInQuadrangle(a, b, c, d, new(5, 5)), true),
            (QelCommon.pInQuadrangle(a, b, c, d, new(12, 5)), false),
            (MathfUtility.GetNearnestPowerNumber(5, 10, 0), 4),
            (MathfUtility.GetNearnestPowerNumber(6, 10, 0), 8),
            (MathfUtility.GetNearnestPowerNumber(3000, 10, 0), 1024),
            (MathfUtility.GetMinMaxPowerNumber(5, 10, 0), 8),
            (MathfUtility.GetMinMaxPowerNumber(5, 10, 4), 16),
            (MathfUtility.GetRandomOnProbability(0, 101), 1),
            (string.Join("", MathfUtility.RandomSort([3, 1, 2]).Order()), "123"),
            (MathfUtility.Bezier(0.5f, a, new(5, 10), b), new Vector2(5, 5)),
        ];
        Assert.Equal(cases.Select(static entry => entry.Expected), cases.Select(static entry => entry.Made));

        var spiral = MathfUtility.OppositeLogarithmicSpiral(1, new(1, 1), new Vector2(4, -3), 2);
        // Compared by distance, because the floating-point curve need not hit the target exactly.
        Assert.True(Vector2.Distance(spiral, new(4, -3)) < 0.001f);
    }

    [Fact]
    public void Photos_are_made_small_enough_to_send()
    {
        var path = Path.Combine(Host.DataFolder, "photo.png");
        // The large photo is halved with its proportions kept, while the small one must not be
        // enlarged.
        foreach (var (width, height, expected) in new[] { (4800, 1200, (2400, 600)), (100, 80, (100, 80)) })
        {
            File.WriteAllBytes(path, Texture.Blank(width, height).ToPng());
            QelCommon.ZipImage(path);
            // The result is read from a .jpg beside the source, under the same name. Its size is
            // taken from the decoded picture, so the file must also be a valid image.
            var sent = Texture.Decode(File.ReadAllBytes(Path.ChangeExtension(path, "jpg")))!;
            Assert.Equal(expected, (sent.Width, sent.Height));
        }
    }
}
