using System.Net;
using System.Security.Cryptography;
using System.Text;

namespace Qel.Protocol.Http;

/// <summary>
/// Proves that a request was built by the app: an MD5 over version, path, all fields in the order of their names, and a
/// salt that only app and server know. Fields are signed URL-decoded once, however they travel.
/// </summary>
public static class RequestSignature
{
    /// <summary>The end of every host base; it is signed too.</summary>
    public const string Version = "/v1";

    /// <summary>The field that carries the signature.</summary>
    public const string Field = "s";

    /// <summary>Path and fields as they are signed: <c>/path?a=1&amp;b=2</c>.</summary>
    public static string QueryText(string path, IEnumerable<KeyValuePair<string, string>> fields) =>
        Join(path, fields, WebUtility.UrlDecode);

    /// <summary>The signature of a query text.</summary>
    public static string Sign(string version, string queryText, string salt) =>
        Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(version + queryText + salt)));

    /// <summary>The whole address of a GET request. What would end or split a value stands escaped.</summary>
    public static string SignedUrl(string host, string path, IReadOnlyCollection<KeyValuePair<string, string>> fields, string salt)
    {
        var signature = Sign(host[^Version.Length..], QueryText(path, fields), salt);
        return $"{host}{Join(path, fields, value => Escape(WebUtility.UrlDecode(value)))}&{Field}={signature}";
    }

    /// <summary>Whether a GET request is signed; <paramref name="query"/> as it arrived, with its escapes.</summary>
    public static bool IsUrlSigned(string path, string query, string salt)
    {
        var fields = new List<KeyValuePair<string, string>>();
        foreach (var field in query.TrimStart('?').Split('&', StringSplitOptions.RemoveEmptyEntries))
        {
            var parts = field.Split('=', 2);
            fields.Add(new(parts[0], parts.Length > 1 ? parts[1] : ""));
        }
        return IsFormSigned(path, fields, salt);
    }

    /// <summary>Whether a POST request is signed; <paramref name="fields"/> as the form reader gives them.</summary>
    public static bool IsFormSigned(string path, IReadOnlyCollection<KeyValuePair<string, string>> fields, string salt)
    {
        var signature = fields.FirstOrDefault(field => field.Key == Field).Value;
        return signature == Sign(Version, QueryText(path, fields.Where(field => field.Key != Field)), salt);
    }

    // The culture's order, not the code units': "payment" comes before "payType".
    private static string Join(string path, IEnumerable<KeyValuePair<string, string>> fields, Func<string, string> form)
    {
        var pairs = fields.OrderBy(field => field.Key, StringComparer.InvariantCulture).Select(field => $"{field.Key}={form(field.Value)}");
        return $"{path}?{string.Join('&', pairs)}";
    }

    private static string Escape(string? value) =>
        value?.Replace("%", "%25").Replace("&", "%26").Replace("#", "%23").Replace("+", "%2B") ?? "";
}
