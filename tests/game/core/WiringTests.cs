using Game.Tests.Net;

namespace Game.Tests.Core;

/// <summary>What one feature sends, another must be able to take. The compiler checks neither messages nor request paths.</summary>
public class WiringTests : NetWorld
{
    /// <summary>The bus passes over a handler that takes other values than were raised, and says nothing.</summary>
    [Fact]
    public void Every_handler_takes_the_values_that_its_message_is_raised_with()
    {
        var raised = Uses(nameof(EventTrigger.TriggerMessage), "Raise", "Conclude", "Announce")
            .ToLookup(static use => use.Message, static use => use.Values);
        var handlers = Uses(nameof(EventTrigger.RegisterMessageHandler), "Listen").Where(handler => raised.Contains(handler.Message))
            .ToList();

        Assert.Contains((typeof(OauthDataMgr), UIEventUsage.NotifyAppFocusChange, "System.Boolean"), handlers);
        Assert.All(handlers, handler => Assert.Contains(handler.Values, raised[handler.Message]));
    }

    [Fact]
    public void The_server_answers_every_path_that_the_app_sends()
    {
        // HttpProtocolUrls itself only hands them all on.
        var paths = CompiledCalls.All.Where(static call => call.Caller != typeof(HttpProtocolUrls) && call.Callee.IsSpecialName
                && (call.Callee.DeclaringType == typeof(HttpProtocolUrls) || call.Callee.DeclaringType == typeof(RequestPaths)))
            .Select(static call => typeof(RequestPaths).GetMethod(call.Callee.Name)?.Invoke(null, null)).OfType<RequestPath>().ToHashSet();

        Assert.Contains(RequestPaths.LoginOauthUrl, paths);
        Assert.Contains(RequestPaths.ExchangeCashRatioUrl, paths);
        Assert.Empty(paths.Where(path => !Server.Answers(path)).Select(static path => path.Path));
    }

    /// <summary>The calls of these methods that name their message.</summary>
    private static IEnumerable<(Type Caller, UIEventUsage Message, string Values)> Uses(params string[] methods) =>
        from call in CompiledCalls.All
        where methods.Contains(call.Callee.Name)
        let place = call.Callee.DeclaringType == typeof(EventTrigger)
            ? 0
            : Array.FindIndex(call.Callee.GetParameters(), static parameter => parameter.ParameterType == typeof(UIEventUsage))
        where place >= 0 && call.Arguments[place] is not null
        select (call.Caller, (UIEventUsage)call.Arguments[place]!, string.Join(", ", call.Callee.GetGenericArguments().AsEnumerable()));
}
