using System.Globalization;
using System.Numerics;
using System.Text;

namespace Corvane;

/// <summary>Reads and writes values and short lines of comma-separated text, without quoting or escapes.</summary>
public sealed class CsvUtility : Single<CsvUtility>
{
    public const string CSVNewline = "\n";
    public const char CsvSeparatorChar = ',';

    /// <summary>Parts the numbers of a vector within a field.</summary>
    public const char CsvVectorSeparatorChar = '&';

    private static bool s_IsInitialed;

    /// <summary>Registers how each type is read, once; every reader does it first.</summary>
    public static void RegistFormatCallback()
    {
        if (s_IsInitialed)
            return;
        s_IsInitialed = true;
        Register(ReadCsv_String);
        Register(ReadCsv_bool);
        Register(ReadCsv_Int);
        Register(ReadCsv_Uint);
        Register(ReadCsv_Long);
        Register(ReadCsv_Ulong);
        Register(ReadCsv_Float);
        Register(ReadCsv_Double);
        Register(ReadCsv_Decimal);
        Register(ReadCsv_Vector2);
        Register(ReadCsv_Vector3);

        static void Register<T>(Func<string, T> read) => FormatUtility<T, string>.RegisterHandler(S_Instance, typeof(T), read);
    }

    public static string ReadCsv_String(string csvData) => ReadCsv_String(csvData, out _);
    public static bool ReadCsv_bool(string csvData) => ReadCsv_bool(csvData, out _);
    public static int ReadCsv_Int(string csvData) => ReadCsv_Int(csvData, out _);
    public static uint ReadCsv_Uint(string csvData) => ReadCsv_Uint(csvData, out _);
    public static long ReadCsv_Long(string csvData) => ReadCsv_Long(csvData, out _);
    public static ulong ReadCsv_Ulong(string csvData) => ReadCsv_Ulong(csvData, out _);
    public static float ReadCsv_Float(string csvData) => ReadCsv_Float(csvData, out _);
    public static double ReadCsv_Double(string csvData) => ReadCsv_Double(csvData, out _);
    public static decimal ReadCsv_Decimal(string csvData) => ReadCsv_Decimal(csvData, out _);
    public static Vector2 ReadCsv_Vector2(string csvData) => ReadCsv_Vector2(csvData, out _);
    public static Vector3 ReadCsv_Vector3(string csvData) => ReadCsv_Vector3(csvData, out _);

    public static string ReadCsv_String(string csvData, out bool isSuccess)
    {
        isSuccess = true;
        return csvData;
    }

    public static bool ReadCsv_bool(string csvData, out bool isSuccess) => Read<bool>(csvData, out isSuccess);
    public static int ReadCsv_Int(string csvData, out bool isSuccess) => Read<int>(csvData, out isSuccess);
    public static uint ReadCsv_Uint(string csvData, out bool isSuccess) => Read<uint>(csvData, out isSuccess);
    public static long ReadCsv_Long(string csvData, out bool isSuccess) => Read<long>(csvData, out isSuccess);
    public static ulong ReadCsv_Ulong(string csvData, out bool isSuccess) => Read<ulong>(csvData, out isSuccess);
    public static float ReadCsv_Float(string csvData, out bool isSuccess) => Read<float>(csvData, out isSuccess);
    public static double ReadCsv_Double(string csvData, out bool isSuccess) => Read<double>(csvData, out isSuccess);
    public static decimal ReadCsv_Decimal(string csvData, out bool isSuccess) => Read<decimal>(csvData, out isSuccess);
    public static Vector2 ReadCsv_Vector2(string csvData, out bool isSuccess) => new(ReadVector(csvData, 2, out isSuccess));
    public static Vector3 ReadCsv_Vector3(string csvData, out bool isSuccess) => new(ReadVector(csvData, 3, out isSuccess));

    /// <summary>Reads the whole text as one value.</summary>
    public static bool ReadCsvEx<T>(string csvData, out T? data)
    {
        RegistFormatCallback();
        return FormatUtility<T, string>.FormatProcess(S_Instance, typeof(T), csvData, out data);
    }

    public static bool ReadLineCsv<T1>(string csvData, out T1? data1) => ReadCsvEx(csvData, out data1);

    /// <summary>Reads the fields of a line. What goes beyond them is left out, and missing ones read as empty.</summary>
    public static bool ReadLineCsv<T1, T2>(string csvData, out T1? data1, out T2? data2)
    {
        var fields = Fields(csvData, 2);
        return ReadCsvEx(fields[0], out data1) & ReadCsvEx(fields[1], out data2);
    }

    public static bool ReadLineCsv<T1, T2, T3>(string csvData, out T1? data1, out T2? data2, out T3? data3)
    {
        var fields = Fields(csvData, 3);
        return ReadCsvEx(fields[0], out data1) & ReadCsvEx(fields[1], out data2) & ReadCsvEx(fields[2], out data3);
    }

    public static bool ReadLineCsv<T1, T2, T3, T4>(string csvData, out T1? data1, out T2? data2, out T3? data3, out T4? data4)
    {
        var fields = Fields(csvData, 4);
        return ReadCsvEx(fields[0], out data1) & ReadCsvEx(fields[1], out data2)
            & ReadCsvEx(fields[2], out data3) & ReadCsvEx(fields[3], out data4);
    }

    public static bool ReadLineCsv<T1, T2, T3, T4, T5>(string csvData,
        out T1? data1, out T2? data2, out T3? data3, out T4? data4, out T5? data5)
    {
        var fields = Fields(csvData, 5);
        return ReadCsvEx(fields[0], out data1) & ReadCsvEx(fields[1], out data2) & ReadCsvEx(fields[2], out data3)
            & ReadCsvEx(fields[3], out data4) & ReadCsvEx(fields[4], out data5);
    }

    /// <summary>All fields of a line, none for an empty text.</summary>
    public static string[]? SplitCsvStrings(string? csvData)
    {
        if (!string.IsNullOrEmpty(csvData))
            return csvData.Split(CsvSeparatorChar);
        Debug.LogError("给定的csv 字符串不可分割");
        return null;
    }

    public static string[] SplitCSVStringsToLines(string? targetStr)
    {
        if (!string.IsNullOrEmpty(targetStr))
            return targetStr.Split(CSVNewline);
        Debug.LogError("给定的字符串为null");
        return [];
    }

    /// <summary>Adds a field; a text that holds the separator is left out, and that gives false.</summary>
    public static bool WriteCsv(string? data, StringBuilder builder)
    {
        var isPossible = data?.Contains(CsvSeparatorChar) != true;
        if (isPossible)
            builder.Append(data);
        else
            Debug.LogError("WriteCsv Fail, parameter data={0} Format Error, Can't Contain char= {1}", data, CsvSeparatorChar);
        builder.Append(CsvSeparatorChar);
        return isPossible;
    }

    /// <summary>Adds a number or a bool.</summary>
    public static bool WriteCsv<T>(T data, StringBuilder builder) where T : struct, IConvertible =>
        WriteCsv(data.ToString(CultureInfo.InvariantCulture), builder);

    public static bool WriteCsv(Vector2 data, StringBuilder builder) => WriteVector(builder, data.X, data.Y);

    public static bool WriteCsv(Vector3 data, StringBuilder builder) => WriteVector(builder, data.X, data.Y, data.Z);

    public static bool WriteCsv_NewLine(StringBuilder builder)
    {
        builder.Append(CSVNewline);
        return true;
    }

    private static T Read<T>(string csvData, out bool isSuccess) where T : struct, IParsable<T>
    {
        isSuccess = IsGiven(csvData);
        return isSuccess ? T.Parse(csvData, CultureInfo.InvariantCulture) : default(T);
    }

    private static bool WriteVector(StringBuilder builder, params float[] parts) =>
        WriteCsv(string.Join(CsvVectorSeparatorChar, parts.Select(static part => part.ToString(CultureInfo.InvariantCulture))), builder);

    /// <summary>So many numbers; missing ones are 0, and further ones are not looked at.</summary>
    private static float[] ReadVector(string csvData, int count, out bool isSuccess)
    {
        isSuccess = IsGiven(csvData);
        return Array.ConvertAll(StringUtility.SplitString(csvData, CsvVectorSeparatorChar, count, true),
            static part => part is null ? 0 : float.Parse(part, CultureInfo.InvariantCulture));
    }

    private static bool IsGiven(string? csvData)
    {
        if (!string.IsNullOrEmpty(csvData))
            return true;
        Debug.LogError("ReadCsv Fail,Parameter is null Or empty");
        return false;
    }

    private static string[] Fields(string csvData, int count) =>
        [.. StringUtility.SplitString(csvData, CsvSeparatorChar, count, true).Select(static field => field ?? "")];
}
