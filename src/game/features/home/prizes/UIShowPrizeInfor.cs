namespace Qel.Brenlo;

/// <summary>One prize as it is shown: an empty picture is a coin, an empty second line is left out.</summary>
public sealed record UIShowPrizeInfor(string mPicturePath, BusiType mType, string mDesc1, string mDesc2, BusiItemProType mProType);
