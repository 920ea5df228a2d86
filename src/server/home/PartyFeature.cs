/*
 * Serves the promotions held in the settings by two GET routes: one gives a page of those not
 * meant for guests, the other gives all of one requested type. Both turn each Party into its reply
 * through Describe.
 */
using Qel.Protocol.Http;

namespace Server.Home;

/// <summary>The promotions, and the banner that guests see on their own page.</summary>
internal sealed class PartyFeature(Services services) : Feature
{
    private const int ForGuests = 2;

    private readonly List<Party> parties = services.Settings.Get<HomeSettings>().Parties;

    public override void Open(Api api)
    {
        api.Get(RequestPaths.GetPartyUrl, request =>
        {
            var (limit, offset) = request.Page;
            // The filter runs before Skip, so left-out parties take no place on a page.
            var shown = parties.Where(static party => party.Type != ForGuests).Skip(offset).Take(limit);
            return shown.Select(party => Describe(party, request)).ToList();
        });
        api.Get(RequestPaths.GetPartyByTypeUrl, request =>
        {
            var type = request.Int("type");
            return parties.Where(party => party.Type == type).Select(party => Describe(party, request)).ToList();
        });
    }

    /// <summary>
    /// The id is the place in the whole list, from 1, so both routes agree on it; reordering the
    /// settings changes it.
    /// </summary>
    private PartyInfo Describe(Party party, Request request) => new()
    {
        id = parties.IndexOf(party) + 1,
        type = party.Type,
        title = request.Say($"@Server_Party_{party.Name}"),
        description = "",
        imageUrl = services.Url($"parties/{party.Name}.png"),
        width = 702,
        height = 240,
        gotag = "",
        clickType = party.Opens,
        clickValue = "",
    };
}
