/*
 * Checks the event bus: the order of calls, matching by parameter types, changes during a raise,
 * failing handlers and allocation. The tests share one message number, and their handlers write to
 * mCalls, so the list shows who was called and in what order. Raise clears that list, sends the
 * message without values and returns what was recorded. The registry is static, so Dispose clears
 * the number after each test.
 */
using Engine.Tests;

namespace Game.Tests.Core;

public class EventTriggerTests : World
{
    /// <summary>
    /// Its value is -1, as the expected texts below show, so the bus must cope with a negative
    /// number.
    /// </summary>
    private const int Number = (int)UIEventUsage.NotifyBeforeChangePage;
    private readonly List<string> mCalls = [];

    public override void Dispose()
    {
        EventTrigger.UnRegisterAllMessageHandler(Number);
        base.Dispose();
    }

    [Fact]
    public void Handlers_are_called_newest_first_and_leave_one_by_one()
    {
        EventTrigger.RegisterMessageHandler(Number, First);
        EventTrigger.RegisterMessageHandler(Number, Second);
        // Registering the same handler twice is allowed and gives two calls.
        EventTrigger.RegisterMessageHandler(Number, First);
        Assert.Equal(["First", "Second", "First"], Raise());

        // Removes one registration, the newest: the remaining order is Second, First. A third
        // removal finds nothing and returns false.
        Assert.True(EventTrigger.UnRegisterMessageHandler(Number, First));
        Assert.Equal(["Second", "First"], Raise());
        Assert.True(EventTrigger.UnRegisterMessageHandler(Number, First));
        Assert.False(EventTrigger.UnRegisterMessageHandler(Number, First));
        Assert.Equal(["Second"], Raise());

        Assert.True(EventTrigger.UnRegisterAllMessageHandler(Number));
        Assert.Empty(Raise());
    }

    [Fact]
    public void Only_handlers_of_exactly_these_values_hear_a_message()
    {
        EventTrigger.RegisterMessageHandler(Number, First);
        EventTrigger.RegisterMessageHandler<bool>(Number, (_, value) => mCalls.Add($"bool {value}"));
        EventTrigger.RegisterMessageHandler<int>(Number, (_, value) => mCalls.Add($"int {value}"));
        EventTrigger.RegisterMessageHandler<object>(Number, (_, value) => mCalls.Add($"object {value}"));
        EventTrigger.RegisterMessageHandler<string, object?>(Number, (_, text, value) => mCalls.Add($"{text} {value ?? "none"}"));
        EventTrigger.RegisterMessageHandler<int, int, int, long>(Number, (id, a, b, c, d) => mCalls.Add($"{id}: {a}{b}{c}{d}"));

        // Matching goes by the declared type arguments, not by what a value could convert to. The
        // int 5 reaches the int handler but not the object one, a lone string finds no handler,
        // and three ints don't match the handler of four values.
        EventTrigger.TriggerMessage(Number, 5);
        EventTrigger.TriggerMessage(Number, "text");
        // The type arguments are spelled out because the compiler can't infer one from null.
        EventTrigger.TriggerMessage<string, object?>(Number, "text", null);
        EventTrigger.TriggerMessage(Number, 1, 2, 3);
        EventTrigger.TriggerMessage(Number, 1, 2, 3, 4L);

        Assert.Equal(["int 5", "text none", "-1: 1234"], mCalls);
    }

    [Fact]
    public void Each_handler_is_called_once_while_others_come_and_go()
    {
        EventTrigger.RegisterMessageHandler(Number, First);
        EventTrigger.RegisterMessageHandler(Number, Second);
        EventTrigger.RegisterMessageHandler(Number, Changing);

        // Changing is the newest and runs first. It removes First and itself, so its nested raise
        // reaches just Second; the outer raise then goes on to Second, skips the removed First and
        // doesn't yet call Late, which was added meanwhile.
        Assert.Equal(["Changing", "nested", "Second", "Second"], Raise());
        Assert.Equal(["Late", "Second"], Raise());

        void Changing(int enumValue)
        {
            mCalls.Add("Changing");
            EventTrigger.UnRegisterMessageHandler(Number, First);
            EventTrigger.UnRegisterMessageHandler(Number, Changing);
            mCalls.Add("nested");
            EventTrigger.TriggerMessage(Number);
            EventTrigger.RegisterMessageHandler(Number, _ => mCalls.Add("Late"));
        }
    }

    [Fact]
    public void A_handler_that_throws_is_logged_and_the_others_still_run()
    {
        // Registered before the failing handler and therefore called after it, which shows that
        // the exception doesn't end the raise.
        EventTrigger.RegisterMessageHandler(Number, First);
        EventTrigger.RegisterMessageHandler(Number, static _ => throw new InvalidOperationException("broken"));

        Assert.Equal(["First"], Raise());
        Assert.StartsWith("PassEvent Exception enumvALUE=-1   E=System.InvalidOperationException: broken", Assert.Single(Errors));
    }

    [Fact]
    public void Raising_allocates_nothing()
    {
        var sum = 0L;
        EventTrigger.RegisterMessageHandler<int, string, long>(Number, (_, a, text, b) => sum += a + text.Length + b);
        // A first raise outside the measurement keeps one-time costs such as JIT compilation and
        // first-use setup out of the count.
        EventTrigger.TriggerMessage(Number, 1, "text", 2L);

        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 100; i++)
            EventTrigger.TriggerMessage(Number, i, "text", 2L);

        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
        // Shows that the handler did run, so the zero above isn't the result of calling nobody.
        Assert.NotEqual(0, sum);
    }

    private void First(int enumValue) => mCalls.Add("First");

    private void Second(int enumValue) => mCalls.Add("Second");

    private List<string> Raise()
    {
        mCalls.Clear();
        EventTrigger.TriggerMessage(Number);
        // Returns a copy, since the next call clears the shared list.
        return [.. mCalls];
    }
}
