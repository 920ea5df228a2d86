/*
 * Checks that a request is signed over its path and its sorted, decoded fields, and that the
 * signing and the checking side of RequestSignature agree. Two tests compare with known digests
 * and two pin down the order of names and the decoding of values. The last lets FsCheck make up
 * values, signs them and has the server's checks accept or refuse them. Defaults is shared, so
 * tests copy it before they add fields.
 */
using FsCheck;
using FsCheck.Fluent;
using Qel.Protocol.Http;

namespace Protocol.Tests;

public class SignatureTests
{
    private const string Host = "https://api.test/v1";
    private const string Salt = "0123456789abcd";

    /// <summary>
    /// Stands unsorted, so that an ordered result shows the sorting. The empty idfa has to stay in
    /// the text as "idfa=".
    /// </summary>
    private static readonly Dictionary<string, string> Defaults = new()
    {
        ["uuid"] = "u1", ["platform"] = "2", ["version"] = "1.0.0", ["identity"] = "app.test", ["idfa"] = "", ["t"] = "1700000000000",
    };

    [Fact]
    public void A_get_request_is_signed_over_its_sorted_query() => Assert.Equal(
        "https://api.test/v1/Common/Time?identity=app.test&idfa=&platform=2&t=1700000000000&uuid=u1&version=1.0.0"
            + "&s=cad76f0d2de9877ce6a1da89f237f0fb",
        RequestSignature.SignedUrl(Host, "/Common/Time", Defaults, Salt));

    // Worked out with md5sum from the texts written by hand.
    [Theory]
    [InlineData("/Account/Record", "page=0&limit=20&type=2", "716ac20eca1d54605e0bffcdc0e19afe")]
    [InlineData(" /LottoIssue/IssueList", "start=7", "0d110c591a31b6f1b483625f469aa9e9")]
    [InlineData("/Recharge/Callback", "payType=2&payment=2", "c493a0d6a539cef9beb0921f369a00ff")]
    [InlineData("/Account/Username", "name=你+%26+%41", "af6c1d1063a7753618fa60010920f463")]
    public void Get_and_post_carry_the_known_signature(string path, string query, string signature)
    {
        var given = query.Split('&').Select(field => field.Split('=')).Select(field => KeyValuePair.Create(field[0], field[1]));
        var fields = Defaults.Concat(given).ToList();

        Assert.EndsWith($"&s={signature}", RequestSignature.SignedUrl(Host, path, fields, Salt));
        Assert.True(RequestSignature.IsFormSigned(path, [.. fields, new("s", signature)], Salt));
    }

    /// <summary>
    /// Case decides just between names that are otherwise equal: id comes before Id, and payment
    /// before payType because m precedes t. An ordinal sort would put payType first.
    /// </summary>
    [Theory]
    [InlineData("payType,payment,Id,identity,id,page2,page", "/p?id=&Id=&identity=&page=&page2=&payment=&payType=")]
    public void Names_sort_like_words(string names, string expected) =>
        Assert.Equal(expected, RequestSignature.QueryText("/p", names.Split(',').Select(name => KeyValuePair.Create(name, ""))));

    /// <summary>
    /// A value is decoded, signed, and escaped again where it would split the address. So 1%262#3
    /// is signed as 1&amp;2#3 and sent as 1%262%233. The % in 50% begins no escape and stands for
    /// itself.
    /// </summary>
    [Theory]
    [InlineData("a+b", "a b", "a b")]
    [InlineData("%41", "A", "A")]
    [InlineData("1%262#3", "1&2#3", "1%262%233")]
    [InlineData("50%+%2B", "50% +", "50%25 %2B")]
    [InlineData("%E4%BD%A0", "你", "你")]
    public void Values_are_signed_decoded_and_cannot_break_the_address(string value, string signed, string sent)
    {
        Dictionary<string, string> fields = new() { ["a"] = value };
        Assert.Equal($"/p?a={signed}", RequestSignature.QueryText("/p", fields));
        Assert.StartsWith($"{Host}/p?a={sent}&s=", RequestSignature.SignedUrl(Host, "/p", fields, Salt));
    }

    [Fact]
    public void The_server_accepts_what_the_app_signs_and_nothing_else() => Prop.ForAll<string, string>((value, other) =>
    {
        // A path may begin with a blank.
        const string Path = " /Issue/List";
        // FsCheck makes null strings too, which become empty fields here.
        Dictionary<string, string> fields = new(Defaults) { ["Id"] = value ?? "", ["name"] = other ?? "" };

        var query = new Uri(RequestSignature.SignedUrl(Host, Path, fields, Salt)).Query;
        var isUrlSigned = RequestSignature.IsUrlSigned(Path, query, Salt)
            && !RequestSignature.IsUrlSigned(Path, query.Replace("platform=2", "platform=3"), Salt)
            && !RequestSignature.IsUrlSigned("/Issue", query, Salt);

        // The text is made before s is stored, so the signature doesn't cover itself. The /v1 is
        // the path of Host.
        fields["s"] = RequestSignature.Sign("/v1", RequestSignature.QueryText(Path, fields), Salt);
        var isFormSigned = RequestSignature.IsFormSigned(Path, fields, Salt)
            && !RequestSignature.IsFormSigned(Path, [.. fields, new("more", "")], Salt)
            && !RequestSignature.IsFormSigned(Path, Defaults, Salt);
        return isUrlSigned && isFormSigned;
    }).QuickCheckThrowOnFailure();
}
