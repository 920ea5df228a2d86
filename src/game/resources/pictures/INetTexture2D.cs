namespace Corvane.UI;

/// <summary>Shows something that is fetched by address.</summary>
public interface INetTexture2D
{
    /// <summary>The address that it waits for; empty when it waits for none.</summary>
    string LastUrl { get; }

    /// <summary>Shows nothing, and waits for nothing.</summary>
    void ReleaseTexture2d();
}
