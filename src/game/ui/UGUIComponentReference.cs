using Corvane.Localization;
using Engine;

namespace Corvane.UI;

/// <summary>On the root of every template: its named elements, and the texts that its page translates.</summary>
public class UGUIComponentReference : Component
{
    [Stored] public List<UGUIComponentSerializationInfor> mSerilizeUGUIComponents = [];
    [Stored] public List<LocalizationKeyComponent> mAllLocalizationKeyComponents = [];

    /// <summary>One element that was prepared when the template was written.</summary>
    public class UGUIComponentSerializationInfor
    {
        [Stored] public Component? mReferenceComponent;
    }
}
