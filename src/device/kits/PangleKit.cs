/*
 * Answers the Pangle calls from Adverts: a load hands out a Video, whose Show turns the advert's
 * callbacks into Played events. The loaded mark sits in Adverts by network number, not in the
 * Video, so two videos loaded in a row share one showing. Handlers have to be attached before
 * Show, because Shown is raised during that call.
 */
using Qel.Brenlo;
using Qel.Protocol;
using static Qel.Brenlo.IPangleKit;

namespace Device;

/// <summary>The Pangle kit, with the phone's sample as its only video.</summary>
internal sealed class PangleKit(Phone phone, Adverts adverts) : IPangleKit
{
    private const int Network = (int)AdvertType.Pangle;

    public void Initialize(string appId, string appName, Action<bool, string> done) => phone.Later(0, () => done(true, ""));

    /// <summary>The sample needs none.</summary>
    public void RequestPermissionIfNecessary() { }

    public void LoadRewardVideoAd(Slot slot, Action<IVideo> loaded, Action<int, string> failed) =>
        adverts.Load(Network, () => loaded(new Video(adverts)), () => failed(1, "No fill"));

    private sealed class Video(Adverts adverts) : IVideo
    {
        public event Action<Playback>? Played;

        public event Action<string>? Downloading;

        /// <summary>
        /// A click ends the advert first, so handlers get Completed or Skipped, then Closed, and
        /// only then BarClicked.
        /// </summary>
        public void Show() => adverts.Show(Network, () => Played?.Invoke(Playback.Shown), End, () =>
        {
            Played?.Invoke(Playback.BarClicked);
            Downloading?.Invoke("The sample has no app.");
        });

        public void Dispose()
        {
            Played = null;
            Downloading = null;
        }

        private void End(bool isEarned)
        {
            Played?.Invoke(isEarned ? Playback.Completed : Playback.Skipped);
            Played?.Invoke(Playback.Closed);
        }
    }
}
