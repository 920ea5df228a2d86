using System.Text.Json.Serialization;

namespace Qel.Protocol.Json;

[JsonSourceGenerationOptions(GenerationMode = JsonSourceGenerationMode.Metadata)]
[JsonSerializable(typeof(BadgeModel))]
[JsonSerializable(typeof(BecomeLuckyRecordModel))]
[JsonSerializable(typeof(DividendRecordModel))]
[JsonSerializable(typeof(ExtraMemberInfo))]
[JsonSerializable(typeof(InviteMissionResponse))]
[JsonSerializable(typeof(InviteResponse))]
[JsonSerializable(typeof(InviteRulesModel))]
[JsonSerializable(typeof(InviteTipResponse))]
[JsonSerializable(typeof(InwayRecordResponse))]
[JsonSerializable(typeof(LevelUpNoticeResponse))]
[JsonSerializable(typeof(LevelUpResponse))]
[JsonSerializable(typeof(MessageDetailModel))]
[JsonSerializable(typeof(MyInviteResponse))]
[JsonSerializable(typeof(NoticeInfoModel))]
[JsonSerializable(typeof(RankResponseModel))]
[JsonSerializable(typeof(RecommendInfoModel))]
[JsonSerializable(typeof(RuleDescription))]
[JsonSerializable(typeof(ShareAddResponse))]
[JsonSerializable(typeof(ShareQRCodeResponse))]
[JsonSerializable(typeof(ShareResponse))]
[JsonSerializable(typeof(UserLevelConfigModel))]
[JsonSerializable(typeof(UserLevelModel))]
[JsonSerializable(typeof(YesterdayDividendModel))]
partial class SocialJson : JsonSerializerContext;
