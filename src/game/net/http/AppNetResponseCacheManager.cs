namespace Qel.Brenlo;

/// <summary>Keeps the last answers of the servers, so that the next start has them before it has asked.</summary>
[OfDevice]
public static class AppNetResponseCacheManager
{
    private static readonly Kept<LoginTipsResponse> _loginTipsResponseCache = new(PlayerPrefsKeyDefine.CacheLastLoginTip);
    private static readonly Kept<CommonIndexModel> _commonIndexModelCache = new(PlayerPrefsKeyDefine.CacheLastCommonIndex);
    private static readonly Kept<OauthResponseModel> _oauthResponseModelCache = new(PlayerPrefsKeyDefine.userLoginInfo);
    private static readonly Kept<List<AdvertResponseModel>> _startupAdvertCache = new(PlayerPrefsKeyDefine.CacheLastStartupAdvert);
    private static long _goBitCache;
    private static int _lastPlayIndex = -1;

    /// <summary>The place of the start-up advert that was shown last; -1 before the first.</summary>
    public static int LastPlayIndex
    {
        get
        {
            if (_lastPlayIndex == -1)
                _lastPlayIndex = PlayerPrefsManager.GetInt(PlayerPrefsKeyDefine.CacheLastStartupAdvertPlayIndex, -1);
            return _lastPlayIndex;
        }
        set
        {
            if (value == _lastPlayIndex)
                return;
            _lastPlayIndex = value;
            PlayerPrefsManager.SetInt(PlayerPrefsKeyDefine.CacheLastStartupAdvertPlayIndex, value);
        }
    }

    /// <summary>The start-up adverts, those of an earlier run until the server has named others.</summary>
    public static List<AdvertResponseModel> _StartUpVideoAdmodes
    {
        get => _startupAdvertCache.Get(out _) ?? (_startupAdvertCache.Held = []);
        set => _startupAdvertCache.Held = value;
    }

    /// <summary>The mask of the features.</summary>
    public static long GetCache_Gobit(out bool isExit)
    {
        isExit = _goBitCache != 0 || PlayerPrefsManager.HasKey(PlayerPrefsKeyDefine.CacheLastGoBit);
        if (_goBitCache == 0 && isExit)
            _goBitCache = PlayerPrefsManager.GetLong(PlayerPrefsKeyDefine.CacheLastGoBit, 0);
        return _goBitCache;
    }

    public static void Update_GoBit(long gobit)
    {
        if (gobit == _goBitCache)
            return;
        _goBitCache = gobit;
        PlayerPrefsManager.SetLong(PlayerPrefsKeyDefine.CacheLastGoBit, gobit);
    }

    public static LoginTipsResponse? GetCache_LoginTipsResponse(out bool isExit) => _loginTipsResponseCache.Get(out isExit);

    public static void Update_LoginTipsResponse(LoginTipsResponse response) => _loginTipsResponseCache.Update(response);

    public static CommonIndexModel? GetCache_CommonIndexModel(out bool isExit) => _commonIndexModelCache.Get(out isExit);

    public static void Update_CommonIndexModel(CommonIndexModel response) => _commonIndexModelCache.Update(response);

    public static void Remove_CommonIndexModel() => _commonIndexModelCache.Remove();

    /// <summary>The signed-in user, with the token.</summary>
    public static OauthResponseModel? GetCache_OauthResponseModel(out bool isExit) => _oauthResponseModelCache.Get(out isExit);

    public static void Update_OauthResponseModel(OauthResponseModel response) => _oauthResponseModelCache.Update(response);

    /// <summary>Nobody is signed in any more, in this run and the next.</summary>
    public static void Remove_OauthResponseModel() => _oauthResponseModelCache.Remove();

    public static List<AdvertResponseModel> GetCache_StartupAdvert(out bool isExit)
    {
        _startupAdvertCache.Get(out isExit);
        return _StartUpVideoAdmodes;
    }

    public static void Update_StartupAdert(List<AdvertResponseModel>? responseModels)
    {
        AdvertResponseModel[] adverts = [.. responseModels ?? []];
        var held = _StartUpVideoAdmodes;
        held.Clear();
        held.AddRange(adverts);
        _startupAdvertCache.Update(held);
    }

    /// <summary>Leaves an advert out until the server names it again, or until the next start.</summary>
    public static void RemoveLocationAdvert_StartUp(AdvertResponseModel removeAdver) => _StartUpVideoAdmodes.Remove(removeAdver);

    /// <summary>The place of the start-up advert whose turn it is; -1 when there is none.</summary>
    public static int GetNextShowStartUpIndex()
    {
        var count = _StartUpVideoAdmodes.Count;
        return count == 0 ? -1 : LastPlayIndex < 0 ? 0 : (LastPlayIndex + 1) % count;
    }

    /// <summary>Forgets what is held in memory, as a new start does.</summary>
    internal static void Forget()
    {
        _loginTipsResponseCache.Held = null;
        _commonIndexModelCache.Held = null;
        _oauthResponseModelCache.Held = null;
        _startupAdvertCache.Held = null;
        _goBitCache = 0;
        _lastPlayIndex = -1;
    }

    /// <summary>One answer, in memory and as JSON in the preferences.</summary>
    private sealed class Kept<T>(string key) where T : class
    {
        public T? Held { get; set; }

        /// <summary>What is held, or else what an earlier run has stored. A damaged text counts as none.</summary>
        public T? Get(out bool isThere)
        {
            if (Held is null && PlayerPrefsManager.HasKey(key))
                Held = SerializeManager.DeserializeObject<T>(PlayerPrefsManager.GetString(key, ""));
            isThere = Held is not null;
            return Held;
        }

        public void Remove()
        {
            Held = null;
            PlayerPrefsManager.DeleteKey(key);
        }

        public void Update(T value)
        {
            Held = value;
            PlayerPrefsManager.SetString(key, SerializeManager.SerializeObject(value));
        }
    }
}
