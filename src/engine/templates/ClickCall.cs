using System.Reflection;

namespace Engine;

/// <summary>Calls a method of a component when the button beside it is clicked.</summary>
public sealed class ClickCall : Component
{
    [Stored] public Component? Target { get; set; }

    [Stored] public string Method { get; set; } = "";

    /// <summary>The public method without arguments; null when the component has none of this name.</summary>
    internal static MethodInfo? Find(Component component, string method) =>
        component.GetType().GetMethod(method, BindingFlags.Instance | BindingFlags.Public, Type.EmptyTypes);

    protected override void OnCreated()
    {
        if (Target is { } target && Object.Get<Button>() is { } button && Find(target, Method) is { } method)
            button.Clicked += method.CreateDelegate<Action>(target);
    }
}
