/*
 * Binds the home page payloads to the shared reply types under plain names, which HomeJson
 * registers one by one. A class added here also needs its JsonSerializable line there, or
 * serializing through that context finds no metadata for it.
 */
namespace Qel.Protocol;

public class ResponseModelOfCommonIndexModel : DataReply<CommonIndexModel>;
public class ResponseModelOfCommonTime : Reply<CommonTime>;
public class ResponseModelOfCommonVersionInfo : Reply<CommonVersionInfo>;
public class ResponseModelOfConfigHosts : Reply<ConfigHostsConfigHosts>;
public class ResponseModelOfGameLockInfoResponse : Reply<GameLockInfoResponse>;
public class ResponseModelOfGameUnlockResponse : Reply<GameUnlockResponse>;
public class ResponseModelOfGuideResponseModel : Reply<GuideInfo>;
public class ResponseModelOfLoginTipsResponse : Reply<LoginTipsResponse>;
public class ResponseModelOfLuckDrawResponse : Reply<LuckDrawResponse>;
public class ResponseModelOfPartyResponseModel : FilledReply<List<PartyInfo>>;
public class ResponseModelOfTreasureBoxResponse : Reply<TreasureBoxResponse>;
