namespace Qel.Protocol;

/// <summary>A picture to read and its token.</summary>
public class GestCaptchaResponseModel
{
    public string? token { get; set; }
    public string? image { get; set; } // Base64
}
