using System.Text.Json.Serialization;

namespace Qel.Protocol.Json;

[JsonSourceGenerationOptions(GenerationMode = JsonSourceGenerationMode.Metadata)]
[JsonSerializable(typeof(ResponseModelOfAccountCenterResponseModel))]
[JsonSerializable(typeof(ResponseModelOfAccountMemberInfo))]
[JsonSerializable(typeof(ResponseModelOfAddressResponseModel))]
[JsonSerializable(typeof(ResponseModelOfCaptchaResponseModel))]
[JsonSerializable(typeof(ResponseModelOfCheckEmailResponseModel))]
[JsonSerializable(typeof(ResponseModelOfCheckPhoneCodeResponseModel))]
[JsonSerializable(typeof(ResponseModelOfDefaultAddressResponseModel))]
[JsonSerializable(typeof(ResponseModelOfDeviceOauthModel))]
[JsonSerializable(typeof(ResponseModelOfGetFramesResponseModel))]
[JsonSerializable(typeof(ResponseModelOfListOfCountryCodeModelcs))]
[JsonSerializable(typeof(ResponseModelOfOauthDeviceResponseModel))]
[JsonSerializable(typeof(ResponseModelOfOauthResponseModel))]
[JsonSerializable(typeof(ResponseModelOfOauthSendCodeResponse))]
[JsonSerializable(typeof(ResponseModelOfOauthSendResponseModel))]
[JsonSerializable(typeof(ResponseModelOfOrderOutcome))]
[JsonSerializable(typeof(ResponseModelOfSerInvitedResponseModel))]
[JsonSerializable(typeof(ResponseModelOfSetAvatarResponseModel))]
[JsonSerializable(typeof(ResponseModelOfSetEamilResponseModel))]
[JsonSerializable(typeof(ResponseModelOfSetFramesResponseModel))]
internal partial class AccountJson : JsonSerializerContext;
