using System.Net;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Connections;
using Microsoft.AspNetCore.Connections.Features;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Server.Kestrel.Core;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Hosting;
using Qel.Protocol.Http;

namespace Server;

/// <summary>The four HTTP servers. All of them give out files; requests go to their own server.</summary>
internal sealed class HttpServers : IAsyncDisposable
{
    private readonly WebApplication app;
    private readonly Dictionary<HostRole, ListenOptions> servers = [];
    private readonly TaskCompletionSource isOpen = new(TaskCreationOptions.RunContinuationsAsynchronously);

    private HttpServers(Services services, Desk desk, bool useFreePorts)
    {
        var ports = services.Settings.Get<PortsSettings>();
        var builder = WebApplication.CreateEmptyBuilder(new());
        builder.Services.AddSingleton<IHostLifetime, Guest>();
        builder.WebHost.UseKestrelCore().ConfigureKestrel(kestrel =>
        {
            kestrel.AddServerHeader = false;
            kestrel.Limits.MaxRequestBodySize = services.Settings.Get<HttpSettings>().LargestBodyMegabytes * 1024L * 1024;
            foreach (var role in Enum.GetValues<HostRole>())
                kestrel.Listen(IPAddress.Loopback, useFreePorts ? 0 : ports.Servers[role], listener =>
                {
                    servers.Add(role, listener);
                    listener.Use(next => connection =>
                    {
                        connection.Items[typeof(HostRole)] = role;
                        return next(connection);
                    });
                });
        });
        app = builder.Build();
        // A web page could give this machine's address a name of its own, and browsers would take it for one of the server's.
        app.UseWhen(static context => context.Request.Host.Host is not (ServerDefaults.Host or "localhost"), static strangers =>
            strangers.Run(static context =>
            {
                context.Response.StatusCode = StatusCodes.Status400BadRequest;
                return Task.CompletedTask;
            }));
        app.Use(async (context, next) =>
        {
            await isOpen.Task;
            services.Work.Begin();
            try
            {
                await next(context);
            }
            finally
            {
                services.Work.End();
            }
        });
        app.UseStaticFiles(new StaticFileOptions
        {
            FileProvider = services.Files,
            ServeUnknownFileTypes = true,
            OnPrepareResponse = file => desk.Disturb(file.Context),
        });
        app.Run(async context =>
        {
            if (!await services.Links.Open(context))
                await desk.Answer(context, RoleOf(context));
        });
    }

    /// <summary>Starts all of them; the ports are known afterwards. Requests wait until <see cref="Open"/>.</summary>
    public static async Task<HttpServers> Start(Services services, Desk desk, bool useFreePorts)
    {
        var servers = new HttpServers(services, desk, useFreePorts);
        await servers.app.StartAsync();
        return servers;
    }

    public void Open() => isOpen.TrySetResult();

    public int Port(HostRole role) => servers[role].IPEndPoint!.Port;

    public async ValueTask DisposeAsync()
    {
        // Requests to a server that never opened would keep it for half a minute.
        isOpen.TrySetCanceled();
        await app.StopAsync();
        await app.DisposeAsync();
    }

    private static HostRole? RoleOf(HttpContext context) =>
        context.Features.Get<IConnectionItemsFeature>()?.Items.TryGetValue(typeof(HostRole), out var role) is true ? (HostRole?)role : null;

    /// <summary>The process is somebody else's. The usual lifetime would swallow the signals that are meant to end it.</summary>
    private sealed class Guest : IHostLifetime
    {
        public Task WaitForStartAsync(CancellationToken cancellationToken) => Task.CompletedTask;

        public Task StopAsync(CancellationToken cancellationToken) => Task.CompletedTask;
    }
}
