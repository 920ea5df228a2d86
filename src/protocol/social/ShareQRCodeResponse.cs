namespace Qel.Protocol;

/// <summary>A QR code to share.</summary>
public class ShareQRCodeResponse
{
    public int qrCodeType { get; set; }
    public string? qrCodeBase64 { get; set; } // picture
}
