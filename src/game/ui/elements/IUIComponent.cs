namespace Corvane.UI;

/// <summary>Finds the elements of a template's copy.</summary>
public interface IUIComponent
{
    /// <summary>The path below the root of every name.</summary>
    Dictionary<string, string> NamePathMapInfor { get; }

    T? GetComponentByName<T>(string objectName) where T : Component;

    T? GetComponentByPath<T>(string objectName, string path) where T : Component;

    /// <summary>Lets go of the template's list of elements, and with the flag of the paths too.</summary>
    void ReleaseReference(bool isReleaseNamePathMap);
}
