namespace Qel.Protocol;

/// <summary>Whether the user's text message arrived.</summary>
public class PhoneCodeModel
{
    public PhoneCodeStatus status { get; set; }
}
