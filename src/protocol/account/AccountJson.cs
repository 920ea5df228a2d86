using System.Text.Json.Serialization;

namespace Qel.Protocol.Json;

[JsonSourceGenerationOptions(GenerationMode = JsonSourceGenerationMode.Metadata)]
[JsonSerializable(typeof(AccountCenterResponseModel))]
[JsonSerializable(typeof(AddressInfo))]
[JsonSerializable(typeof(AvatarInfo))]
[JsonSerializable(typeof(CountryCodeModel))]
[JsonSerializable(typeof(DeviceOauthModel))]
[JsonSerializable(typeof(EmailInfo))]
[JsonSerializable(typeof(EmailStatus))]
[JsonSerializable(typeof(FramesListInfo))]
[JsonSerializable(typeof(GestCaptchaResponseModel))]
[JsonSerializable(typeof(OauthDeviceCode))]
[JsonSerializable(typeof(OauthResponseModel))]
[JsonSerializable(typeof(OauthSendCodeResponse))]
[JsonSerializable(typeof(OauthSendResponseModel))]
[JsonSerializable(typeof(PhoneCodeModel))]
[JsonSerializable(typeof(SetFramesInfo))]
[JsonSerializable(typeof(SetInvitedInfo))]
partial class AccountJson : JsonSerializerContext;
