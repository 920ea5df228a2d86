namespace Corvane;

/// <summary>Hears how far the download of an address is, from 0 to 1.</summary>
public delegate void OnTaskProcessChangeHandler(string url, float process);
