namespace Corvane;

/// <summary>How far the report of the time spent in the app is.</summary>
public enum UploadState
{
    None = -1,
    Ready = 0,
    Uploading = 1,
    FailUpLoad = 2,
    Complete = 3,
}
