/*
 * Guards the table of request paths and the JSON envelopes of the replies. The first test walks
 * the table for gaps and duplicates; the others write replies with HttpReply or take bare bodies,
 * and read them back through SerializeManager, the way a client would see them.
 */
using System.Text;
using Corvane;
using Qel.Protocol;
using Qel.Protocol.Http;
using Qel.Protocol.Json;

namespace Protocol.Tests;

public class HttpTests
{
    [Fact]
    public void Every_path_has_its_server_and_its_replies()
    {
        // A path without a server, or asked twice by one method, would answer nobody.
        Assert.All(RequestPaths.All, path => Assert.Equal(path.Role is null, path.Requests.Count == 0));

        var requests = RequestPaths.All
            .SelectMany(path => path.Requests, (path, request) => (path.Path, request.Method, request.Reply))
            .ToList();
        // A path may occur twice as long as the methods differ, as the address path below does
        // with POST and GET.
        Assert.Distinct(requests.Select(request => (request.Path, request.Method)));
        Assert.All(requests, request => Assert.NotNull(ProtocolJson.Records.GetTypeInfo(request.Reply, new())));

        // The leading space is part of the path and has to stay.
        Assert.Equal(" /LottoIssue/IssueList", RequestPaths.GetLottoIssueListUrl.Path);
        Assert.Equal(["POST", "GET"], RequestPaths.GetSetAddressUrl.Requests.Select(request => request.Method.Method));
    }

    [Fact]
    public void Reply_bodies_fill_their_envelopes()
    {
        var body = Encoding.UTF8.GetString(HttpReply.Write(new List<AddressInfo> { new() { id = 5, name = "你 & me" } }));
        Assert.StartsWith("""{"code":200,"message":"","data":[{"id":5,""", body);
        Assert.Equal("你 & me", SerializeManager.DeserializeObject<ResponseModelOfAddressResponseModel>(body)!.data.Single().name);

        // Null data is still written as a member, while an error reply carries "error" in its
        // place.
        Assert.Equal("""{"code":304,"message":"no","data":null}""", Encoding.UTF8.GetString(HttpReply.Write(null, 304, "no")));
        Assert.Equal("""{"code":1001,"message":"no","error":""}""", Encoding.UTF8.GetString(HttpReply.WriteError(1001, "no")));
    }

    [Theory]
    [InlineData("{}")]
    [InlineData("""{"data":null}""")]
    public void Envelopes_without_data_are_empty_or_absent(string body)
    {
        // Whether missing data becomes an empty list or null depends on the envelope type, so
        // callers must check the second kind for null.
        Assert.Empty(SerializeManager.DeserializeObject<ResponseModelOfAddressResponseModel>(body)!.data);
        Assert.Null(SerializeManager.DeserializeObject<ResponseModelOfListOfMyPrizeResponse>(body)!.data);
        var empty = SerializeManager.DeserializeObject<ResponseEmpty>(body);
        Assert.Equal("""{"code":0,"message":null,"data":null,"error":null}""", SerializeManager.SerializeObject(empty));
    }
}
