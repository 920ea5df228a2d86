using Qel.Protocol;
using Qel.Protocol.Http;

namespace Server.Ads;

/// <summary>The adverts of each place in the app.</summary>
internal sealed class AdvertFeature(Services services) : Feature
{
    readonly List<Advert> adverts = services.Settings.Get<AdsSettings>().Adverts;

    public override void Open(Api api)
    {
        api.Get(RequestPaths.GetAdvertUrl, request =>
        {
            var location = request.Choice<AdvertLocation>("location");
            return adverts.Where(advert => advert.Location == location).Select(Describe).ToList();
        });
        // No video before any button, as long as the app has none.
        api.Get(RequestPaths.GetAdvertDrawUrl, static _ => new AdvertDrawResponse());
    }

    AdvertResponseModel Describe(Advert advert) => new()
    {
        id = advert.Id,
        title = "",
        type = advert.Type,
        location = advert.Location,
        position = advert.Position,
        adUrl = services.Url(advert.File),
        adIdentifier = advert.Network,
        adFooter = "",
        clickType = advert.Opens,
        clickValue = "",
        showtime = 5,
        startTime = (int)services.Clock.Now - 86400,
        endTime = (int)services.Clock.Now + 86400,
        gotag = "",
    };
}
