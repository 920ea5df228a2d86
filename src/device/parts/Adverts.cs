/*
 * Keeps which networks are initialised and which have an advert loaded, both by network number.
 * The app's own calls and the two kits go through the same Load and Show, so they share this
 * state. Load marks the network after a delay, and Show takes the mark away and opens
 * AdvertScreen, which reports the end.
 */
namespace Device;

/// <summary>Advert networks that always have the same sample.</summary>
public sealed class Adverts : Part
{
    private readonly HashSet<int> initialed = [];
    private readonly HashSet<int> loaded = [];

    public bool IsOpenRewardAd(int type) => Phone.Settings.Adverts.Contains(type);

    public bool IsInitialedRewardAd(int type) => initialed.Contains(type);

    public void InitialedRewardAd(int type, string id) => Phone.Later(1, () =>
    {
        initialed.Add(type);
        Phone.Send("OnRewardADInitialedSuccess", $"{type}");
    });

    /// <summary>True while there is none to show.</summary>
    public bool IsRewardAdInValidate(int type) => !loaded.Contains(type);

    public void LoadRewardAd(int type, string id) =>
        Load(type, () => Tell("OnRewardADLoadSuccess", type), () => Tell("OnRewardADLoadError", type));

    public void ShowRewardAd(int type) => Show(type,
        () => Tell("OnOpenRewardAD", type),
        isEarned => Tell(isEarned ? "OnRewardADComplete" : "OnRewardADLoadClose", type),
        () => Tell("OnRewardClickAd", type));

    /// <summary>This network has no adverts of its own any more.</summary>
    public void ShowAdColonyAd() { }

    internal void Load(int type, Action done, Action failed) => Phone.Later(0.5f, () =>
    {
        // The kits' loads are decided under this name too. A failed load leaves an earlier mark in
        // place, so that advert can still be shown.
        if (Phone.Decided(nameof(LoadRewardAd)) == Decision.Fail)
        {
            failed();
            return;
        }
        loaded.Add(type);
        done();
    });

    /// <summary>Each load is good for one showing.</summary>
    internal void Show(int type, Action opened, Action<bool> ended, Action? clicked)
    {
        // Tests and uses up the load in one step: after one Load, a second Show returns here
        // without any callback.
        if (!loaded.Remove(type))
            return;
        opened();
        AdvertScreen.Show(Phone, ended, clicked);
    }

    private void Tell(string message, int type) => Phone.Send(message, $"{type}");
}
