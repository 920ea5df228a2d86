namespace Corvane;

/// <summary>A place in the scene for tools that read the log.</summary>
public sealed class ApplicationLogMgr : SingleMono<ApplicationLogMgr>;
