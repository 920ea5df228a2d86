/*
 * Searches the app's own classes by reflection for state that would outlive a player, and checks
 * that PlayerEnd.Come clears it. The first test gathers fields through Remembered, which asks
 * ServiceOf for a class's single object and CanChange whether a field can hold anything new. What
 * is left after removing fields that PlayerEnd ends or that are marked OfDevice is listed in the
 * failure message. The other tests call Come directly.
 */
using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Game.Tests.Core;

/// <summary>What belongs to a player ends with him.</summary>
public sealed class PlayerEndTests : AppWorld
{
    /// <summary>
    /// DeclaredOnly keeps inherited fields out, since Remembered walks the base classes itself.
    /// </summary>
    private const BindingFlags Declared = BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic;

    /// <summary>Two holders that belong to the app itself, though they live in the space of its framework.</summary>
    private static readonly Type[] Others = [typeof(UIHomeAutoPopupManager), typeof(AppOnlineStateController)];

    [Fact]
    public void Whatever_the_app_remembers_ends_with_the_player_or_is_marked_as_the_devices()
    {
        // Open generic classes are left out because their fields can't be read without type
        // arguments. A property's field, such as <Name>k__BackingField, is listed as Name, and
        // Distinct drops a base class field that was reached through several subclasses.
        var forgotten = typeof(OauthDataMgr).Assembly.GetTypes()
            .Where(static type => type is { Namespace: "Qel.Brenlo", ContainsGenericParameters: false } || Others.Contains(type))
            .Where(static type => !type.IsDefined(typeof(OfDeviceAttribute)) && !type.IsDefined(typeof(CompilerGeneratedAttribute)))
            .SelectMany(Remembered)
            .Where(static field => !field.IsDefined(typeof(OfDeviceAttribute)) && !PlayerEnd.Ends(field))
            .Select(static field => $"{field.DeclaringType!.Name}.{field.Name.Trim('<').Replace(">k__BackingField", "")}")
            .Distinct().Order().ToList();

        Assert.True(forgotten.Count == 0, "These outlive the player, and aren't marked [OfDevice]:\n" + string.Join('\n', forgotten));
    }

    [Fact]
    public void A_record_that_was_filled_in_place_begins_anew()
    {
        // The count is changed inside the record, so no field is assigned that could give the
        // change away.
        TreasureDataMgr.S_Instance.mUserFreeData.freeCount = 3;
        PlayerEnd.Come();
        Assert.Equal(0, TreasureDataMgr.S_Instance.mUserFreeData.freeCount);
    }

    [Fact]
    public void An_action_that_fails_keeps_nothing_for_the_next_player()
    {
        var fails = true;
        PlayerEnd.Runs(() =>
        {
            if (fails)
                throw new InvalidOperationException("It fails once.");
        });
        NoticeDataMgr.S_Instance.SaveBadgeModel(new());

        PlayerEnd.Come();
        // The action stays registered beyond this call, so it is made harmless before anything
        // runs it again.
        fails = false;

        // The failing action was logged, and the badge was cleared nonetheless.
        Assert.Null(NoticeDataMgr.mBadgeModel);
        Assert.Contains("It fails once.", Assert.Single(Errors));
    }

    /// <summary>
    /// The fields of a class that can change while the app runs: its static ones, and those of the one object that it keeps of itself.
    /// </summary>
    private static IEnumerable<FieldInfo> Remembered(Type type)
    {
        // Static initialisers have to run first, since CanChange judges readonly fields by what
        // they hold.
        RuntimeHelpers.RunClassConstructor(type.TypeHandle);
        var fields = type.GetFields(Declared | BindingFlags.Static).Where(static field => CanChange(field, null));
        if (ServiceOf(type) is not { } service)
            return fields;
        // Stops at the first base class from another assembly, at the latest object, so part is
        // never null here.
        for (var part = type; part!.Assembly == type.Assembly; part = part.BaseType)
            fields = fields.Concat(part.GetFields(Declared | BindingFlags.Instance).Where(field => CanChange(field, service)));
        return fields;
    }

    private static object? ServiceOf(Type type)
    {
        if (type.IsAbstract)
            return null;
        const BindingFlags inherited = BindingFlags.Static | BindingFlags.Public | BindingFlags.FlattenHierarchy;
        // Reading the property may create the object. The property's type must be the class
        // itself, so a subclass that merely inherits its parent's instance isn't taken for a
        // service.
        return new[] { "S_Instance", "Instance" }.Select(name => type.GetProperty(name, inherited))
            .FirstOrDefault(one => one?.PropertyType == type)?.GetValue(null);
    }

    /// <summary>A list that begins with entries is a fixed table.</summary>
    private static bool CanChange(FieldInfo field, object? service)
    {
        // Constants can't change and fields that aren't readonly can; only readonly ones go on to
        // be judged by content.
        if (field.IsLiteral || !field.IsInitOnly)
            return !field.IsLiteral;
        var held = field.GetValue(service);
        var isTable = held is IEnumerable entries && entries.Cast<object>().Any();
        // An empty readonly list counts as changeable because it has Clear. A filled one doesn't,
        // nor does a null, a number or an array.
        return !isTable && held?.GetType().GetMethod("Clear", []) is not null;
    }
}
