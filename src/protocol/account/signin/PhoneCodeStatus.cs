namespace Qel.Protocol;

/// <summary>What became of the text message that binds a phone.</summary>
public enum PhoneCodeStatus
{
    CodeError = 0,
    CodeSuccess = 1,
    CodeNotReceived = 2,
    CodeInaccurate = 3,
}
