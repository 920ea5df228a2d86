/*
 * Keeps the addresses of players in a table and serves the requests that list, save, choose and
 * delete them. Open ties each request to its method, and also drops a player's addresses when his
 * account is deleted. A request that names an address goes through Own first, because Set and
 * Delete then find the row by its id alone. Saving writes the row as not default; MakeDefault then
 * moves the mark to it if the request asks for that.
 */
using Qel.Protocol.Http;

namespace Server.Wallet;

/// <summary>Where parcels go. At most one address of a player is the default one.</summary>
internal sealed class AddressFeature(Services services) : Feature
{
    /// <summary>
    /// Counted only when an address is added: with 19 the twentieth still goes in, with 20 the next
    /// is refused. Changing one stays possible.
    /// </summary>
    private const int Most = 20;

    private readonly Database database = services.Database;

    public override IReadOnlyList<string> Tables =>
    [
        """
        create table addresses (id integer primary key autoincrement, uid integer not null, name text not null, mobile text not null,
            country text not null, city text not null, area text not null,
            isDefault integer not null, createdAt integer not null, updatedAt integer not null);
        create index addressesOfPlayer on addresses (uid);
        """,
    ];

    public override void Open(Api api)
    {
        api.Get(RequestPaths.GetSetAddressUrl, request =>
            database.All<AddressInfo>($"select * from addresses where uid = {request.Player.Uid} order by isDefault desc, id desc"));
        api.Post(RequestPaths.GetSetAddressUrl, Set);
        api.Get(RequestPaths.GetSetDefaultAddressUrl, request =>
            database.One<AddressInfo>($"select * from addresses where uid = {request.Player.Uid} and isDefault = 1"));
        api.Post(RequestPaths.GetSetDefaultAddressUrl, request => MakeDefault(request.Player, Own(request)));
        api.Post(RequestPaths.DeleteAddressUrl, Delete);
        services.Accounts.Deleting += player => database.Run($"delete from addresses where uid = {player.Uid}");
    }

    private void Set(Request request)
    {
        var player = request.Player;
        var now = services.Clock.Now;
        // All five parts are read before anything is written, so the first empty one, in this
        // order, decides the refusal and the table stays as it was.
        var name = Part(request, "name", "@AddAddressNameEmpty");
        var mobile = Part(request, "mobile", "@AddAddressPhoneCodeEmpty");
        var area = Part(request, "area", "@AddAddressEmpty");
        var country = Part(request, "country", "@Server_AddressIncomplete");
        var city = Part(request, "city", "@Server_AddressIncomplete");
        if (request.Has("id"))
        {
            var id = Own(request);
            // The mark is cleared here, so saving the default address without default = 1 leaves
            // the player with no default one.
            database.Run($"""
                update addresses
                set name = {name}, mobile = {mobile}, country = {country}, city = {city}, area = {area}, isDefault = 0, updatedAt = {now}
                where id = {id}
                """);
            if (request.Int("default", 0) == 1)
                MakeDefault(player, id);
            return;
        }
        if (database.One<int>($"select count(*) from addresses where uid = {player.Uid}") >= Most)
            throw new Refusal("@Server_TooManyAddresses");
        database.Run($"""
            insert into addresses (uid, name, mobile, country, city, area, isDefault, createdAt, updatedAt)
            values ({player.Uid}, {name}, {mobile}, {country}, {city}, {area}, 0, {now}, {now})
            """);
        // The new row's number has to be asked for straight after the insert; another insert in
        // between would change it.
        if (request.Int("default", 0) == 1)
            MakeDefault(player, database.One<long>($"select last_insert_rowid()"));
    }

    private static string Part(Request request, string field, string missing)
    {
        var text = request.Text(field);
        return text.Length > 0 ? text : throw new Refusal(missing);
    }

    /// <summary>
    /// One statement marks the chosen row and clears the player's others, so two are never marked
    /// at once.
    /// </summary>
    private void MakeDefault(Player player, long id) =>
        database.Run($"update addresses set isDefault = (id = {id}) where uid = {player.Uid}");

    private void Delete(Request request) => database.Run($"delete from addresses where id = {Own(request)}");

    /// <summary>An address that belongs to whoever asks.</summary>
    private long Own(Request request)
    {
        // No row gives 0, which is no address, since the ids begin with 1. Another player's
        // address is refused just like a missing one.
        var id = database.One<long>($"select id from addresses where id = {request.Long("id")} and uid = {request.Player.Uid}");
        return id != 0 ? id : throw Refusal.Malformed("id");
    }
}
