using System.Reflection;
using Corvane;
using Engine;
using Qel.Brenlo;

namespace Device;

/// <summary>
/// The phone around the app, played on a desktop. The app calls it by name: each public method of a class in "parts" is a call of that
/// name, each class in "plugins" one that the app makes anew for a call. It answers by messages, as a phone does.
/// </summary>
public sealed partial class Phone : IDeviceLayer
{
    private readonly Dictionary<string, (Part Part, MethodInfo Method)> calls = [];

    /// <summary>
    /// A phone whose screen is run by the loop. On a desktop it may open the browser, the file dialog and the loudspeaker.
    /// </summary>
    public Phone(GameLoop loop, bool isOnDesktop = false)
    {
        Loop = loop;
        IsOnDesktop = isOnDesktop;
        Settings = PhoneSettings.Read();
        foreach (var type in typeof(Phone).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(Part))))
        {
            var part = (Part)Activator.CreateInstance(type)!;
            part.Phone = this;
            foreach (var method in type.GetMethods(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly))
                calls.Add(method.Name, (part, method));
        }
        Store = new Store(this);
        Host.OpenUrl = address => OpenPage(address);
        Screen = new SceneObject("Phone") { IsKept = true }.Add<PhoneScreen>();
        Screen.Phone = this;
    }

    /// <summary>What a player could change in the phone's settings.</summary>
    public PhoneSettings Settings { get; }

    /// <summary>What the app reported to the attribution service, oldest first: "TraceEvent_Common Open_app".</summary>
    public List<string> Events { get; } = [];

    /// <summary>Called with number and text when the player sends a short message.</summary>
    public Action<string, string> MessageSent { get; set; } = static (_, _) => { };

    /// <summary>Opens the link of a mail, and gives the sentence that its page says.</summary>
    public Func<string, string> OpenLink { get; set; } = static _ => "";

    /// <summary>Sells the app's packs.</summary>
    public IPurchaseStore Store { get; }

    internal GameLoop Loop { get; }

    internal bool IsOnDesktop { get; }

    internal PhoneScreen Screen { get; }

    /// <inheritdoc/>
    public object? Call(string method, params object?[] arguments) => calls.TryGetValue(method, out var call)
        ? Invoke(call.Part, call.Method, arguments)
        : throw new MissingMethodException("The phone", method);

    /// <inheritdoc/>
    public object? CallClass(string className, string method, params object?[] arguments)
    {
        // The app puts its own identifier before the path of a class.
        var type = typeof(Phone).Assembly.GetType($"{nameof(Device)}.{className[(className.LastIndexOf('.') + 1)..]}");
        if (type is not { IsAbstract: false } || !type.IsSubclassOf(typeof(Plugin)))
            throw new TypeLoadException($"The phone has no class {className}.");
        var plugin = (Plugin)Activator.CreateInstance(type)!;
        plugin.Phone = this;
        return Invoke(plugin, type.GetMethod(method) ?? throw new MissingMethodException(className, method), arguments);
    }

    private static object? Invoke(object target, MethodInfo method, object?[] arguments) =>
        method.Invoke(target, BindingFlags.DoNotWrapExceptions, null, arguments, null);
}
