using Engine;

namespace Tools.Tests;

/// <summary>Writes into the text "Said" what stands on the button that was clicked.</summary>
public sealed class Teller : Component
{
    protected override void OnStart()
    {
        foreach (var button in Object.Below<Button>())
            button.Clicked += () => Object.FindBelow("Said")!.Get<Text>()!.Value = button.Object.Below<Text>().First().Value;
    }
}
