namespace Qel.Brenlo;

/// <summary>Login tips, the server's clock, countries and the codes on shared pictures.</summary>
public static partial class CommonDataMgr
{
    [OfDevice]
    private static LoginTipsResponse? _loginTipsResponseInfo;

    /// <summary>What the login pages offer, from an earlier run until the server has answered.</summary>
    public static LoginTipsResponse? loginTipsResponseInfo
    {
        get => _loginTipsResponseInfo ??= AppNetResponseCacheManager.GetCache_LoginTipsResponse(out _);
        set
        {
            if (value is not null)
                AppNetResponseCacheManager.Update_LoginTipsResponse(value);
            _loginTipsResponseInfo = value;
        }
    }

    /// <summary>Dollars for signing in.</summary>
    public static double mLoginRewardMoney => loginTipsResponseInfo?.loginRewardMoney ?? 1;

    [field: OfDevice]
    public static CommonTime? mCommonTime { get; set; }

    /// <summary>Seconds by which the server's clock is ahead of the device's.</summary>
    [field: OfDevice]
    public static long mServerTimeDifference { get; private set; }

    public static List<ShareQRCodeResponse> mCommonShareQRCode { get; } = [];

    [field: OfDevice]
    public static List<CountryCodeModel> mAllCountryCodes { get; } = new(20);

    /// <summary>The dialling code of each country by its name, in the server's order.</summary>
    [field: OfDevice]
    public static Dictionary<string, string> CountryCodeDic { get; } = [];

    /// <summary>Takes new tips over; a missing answer leaves the old ones.</summary>
    public static void SaveLoginTips(LoginTipsResponse? model)
    {
        if (model is not null)
            loginTipsResponseInfo = model;
    }

    /// <summary>Whether the server offers a way to sign in.</summary>
    public static bool IsShowLoginType(LoginType loginType) => loginTipsResponseInfo?.loginTypes?.Contains(loginType) == true;

    /// <summary>From when on phone numbers can't sign in any more, in Unix seconds; -1 when nobody has said so.</summary>
    public static long GetRefusePhoneLoginTime() =>
        Math.Max(mCommonIndexModel?.refusePhoneLoginTime ?? -1, loginTipsResponseInfo?.refusePhoneLoginTime ?? -1);

    /// <summary>Whether phone numbers can sign in without an end.</summary>
    public static bool IsPhoneLoginForEver() => GetRefusePhoneLoginTime() >= EndTime.Never;

    public static void SaveCommonTime(CommonTime time)
    {
        mCommonTime = time;
        mServerTimeDifference = time.time - DateTime_Ex.UtcNowToTimestamp_Second();
    }

    /// <summary>The server's time in Unix seconds.</summary>
    public static long GetServerTimeDiefference() => DateTime_Ex.UtcNowToTimestamp_Second() + mServerTimeDifference;

    public static void SaveCountryCode(ResponseModelOfListOfCountryCodeModelcs? reply)
    {
        mAllCountryCodes.Clear();
        CountryCodeDic.Clear();
        if (reply?.data is not { Length: > 0 } countries)
            return;
        mAllCountryCodes.AddRange(countries);
        foreach (var country in countries)
            CountryCodeDic[country.country ?? ""] = country.code ?? "";
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetCountrySuccess);
    }

    /// <summary>The dialling code of a country; what is not known comes back as it is.</summary>
    public static string GetCountryCode(string country) => CountryCodeDic.GetValueOrDefault(country, country);

    public static void SetShareQRCodeInfo(List<ShareQRCodeResponse> list)
    {
        mCommonShareQRCode.Clear();
        mCommonShareQRCode.AddRange(list);
    }

    /// <summary>The picture for the first or second place of a poster. The first place shows the second code.</summary>
    public static Sprite? SetShareImageQRCode(int index)
    {
        ApplicationManager.LogDebug($"Count={mCommonShareQRCode.Count},index={index}");
        return index < mCommonShareQRCode.Count && mCommonShareQRCode.GetItemByIndex(index == 0 ? 1 : 0)?.qrCodeBase64 is { } code
            ? Base64Helper.Base64StringToImage(code)
            : null;
    }
}
