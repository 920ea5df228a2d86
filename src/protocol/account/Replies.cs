/*
 * Closes the generic reply types over the account payloads, giving each answer a plain class name
 * that AccountJson registers for source-generated JSON. A new reply needs both a class here and a
 * JsonSerializable line there, because the context holds metadata only for registered types and
 * the types they reach. The answer to a login from a new device has no base class and declares its
 * own code and data.
 */
namespace Qel.Protocol;

public class ResponseModelOfAccountCenterResponseModel : Reply<AccountCenterResponseModel>;
public class ResponseModelOfAccountMemberInfo : Reply<AccountMemberInfo>;
public class ResponseModelOfAddressResponseModel : FilledReply<List<AddressInfo>>;
public class ResponseModelOfCaptchaResponseModel : Reply<GestCaptchaResponseModel>;
public class ResponseModelOfCheckEmailResponseModel : Reply<EmailStatus>;
public class ResponseModelOfCheckPhoneCodeResponseModel : Reply<PhoneCodeModel>;
public class ResponseModelOfDefaultAddressResponseModel : Reply<AddressInfo>;
public class ResponseModelOfDeviceOauthModel : Reply<DeviceOauthModel>;
public class ResponseModelOfGetFramesResponseModel : FilledReply<List<FramesListInfo>>;
public class ResponseModelOfListOfCountryCodeModelcs : Reply<CountryCodeModel[]>;
public class ResponseModelOfOauthResponseModel : DataReply<OauthResponseModel>;
public class ResponseModelOfOauthSendCodeResponse : Reply<OauthSendCodeResponse>;
public class ResponseModelOfOauthSendResponseModel : Reply<OauthSendResponseModel>;
public class ResponseModelOfOrderOutcome : Reply<OrderOutcome>;
public class ResponseModelOfSerInvitedResponseModel : ErrorReply<SetInvitedInfo>;
public class ResponseModelOfSetAvatarResponseModel : Reply<AvatarInfo>;
public class ResponseModelOfSetEamilResponseModel : Reply<EmailInfo>;
public class ResponseModelOfSetFramesResponseModel : Reply<SetFramesInfo>;

/// <summary>The answer to a login from a new device.</summary>
public class ResponseModelOfOauthDeviceResponseModel
{
    public int code { get; set; } // 200 = success, 423 = the device must be confirmed
    /// <summary>
    /// Null unless the JSON fills it, so check it before reading the account or the waiting time.
    /// </summary>
    public OauthDeviceCode? data { get; set; }
}
