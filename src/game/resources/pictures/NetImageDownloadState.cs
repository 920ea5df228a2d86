namespace Corvane.UI;

/// <summary>What came of a request for a picture.</summary>
public enum NetImageDownloadState
{
    NoNeedDownload = 0,

    /// <summary>There was no address.</summary>
    Error = 1,

    BeginDownload = 2,
}
