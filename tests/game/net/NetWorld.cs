using System.Net.Sockets;
using System.Text.Json;
using Server;

namespace Game.Tests.Net;

/// <summary>The app's network as it is after the start, in a world whose clock waits for the servers.</summary>
public abstract class NetWorld : AppWorld
{
    private readonly string mServerFolder = Directory.CreateTempSubdirectory("brenlo-server-").FullName;
    private GameServer? mServer;

    protected NetWorld()
    {
        Answers["GetIsProVersion"] = false;
        Answers["GetIdfa"] = "advert-id";
        PlayerPrefsManager.SetBool(UIHomeModule_Guide.UIHomeModuleGuideKey, false);
        Host.DeviceId = "device-1";
        ApplicationManager.AppIdentity = "app.brenlo";
        ApplicationManager.mAppVersion = "1.2.3";
        ApplicationManager.mIsDebugLog = false;
        SocketClient.OnAppFocusChange(true); // whatever an earlier test has left
        new SceneObject("Ticks").Add<AppModuleTickManager>();
        AppObserver.S_Instance.InitialedAppObserver();
    }

    /// <summary>Whether something on the way waits for the clock, so that the clock need not wait for it.</summary>
    protected virtual bool IsHeldUp => false;

    /// <summary>The real server, started on first use; the app knows its addresses.</summary>
    internal GameServer Server => mServer ??= StartServer();

    /// <summary>What the server can do beside its own features.</summary>
    internal Func<Services, Feature>[] Features { get; init; } = [];

    /// <summary>The server's data folder.</summary>
    protected string ServerFolder => mServerFolder;

    /// <summary>Where this server differs from the defaults.</summary>
    protected virtual Dictionary<string, string> Settings => [];

    /// <summary>Makes the places of the pages, and forgets the pages and windows of earlier tests.</summary>
    protected static void OpenPages()
    {
        TemplateFinisher.Register();
        StartScene.OpenUI();
        UIPageManager.InitialedPageManager();
    }

    /// <summary>Chooses the servers and fills headers and fields, as the start does.</summary>
    protected static void StartNetwork()
    {
        HttpProtocolUrls.InitailedHttpServerUrl();
        UnityNetworkManager.DefaultHttpHead.Clear();
        UnityNetworkManager.InitialedUnityNetworkManager();
    }

    /// <summary>Lets time pass in frames of so many seconds; what the servers were asked is answered in each.</summary>
    protected void Pass(double seconds, double frame = 1 / 30.0)
    {
        for (var left = (int)Math.Ceiling(seconds / frame); left > 0; left--)
        {
            Time.Advance(TimeSpan.FromSeconds(frame));
            Settle();
            Loop.Step();
        }
    }

    protected static void AwaitSocketThread() =>
        Assert.True(SpinWait.SpinUntil(static () => !SocketClient.IsAtWork, TimeSpan.FromSeconds(10)), "The thread of the sockets hangs.");

    protected void Settle()
    {
        AwaitSocketThread();
        // A room's own steps, such as the end of a round, are no errand of the app; on a busy machine the clock would outrun them.
        var moment = TimeSpan.FromMilliseconds(1);
        for (var patience = 0; !(Outside.Settle(moment) && (mServer?.WaitUntilDone(moment) ?? true)) && !IsHeldUp; patience++)
            Assert.True(patience < 10_000, $"Server and app wait for each other; {Outside.Running} things are on their way to it.");
    }

    /// <summary>Signs in as a new guest.</summary>
    protected OauthResponseModel SignIn()
    {
        Assert.NotNull(Server);
        OauthResponseModel? user = null;
        Dictionary<string, string>? fields = new() { ["userType"] = "999", ["account"] = "" };
        var url = HttpProtocolUrls.MakePostUrl(HttpProtocolUrls.PreServeTraderHostUrl, HttpProtocolUrls.LoginOauthUrl, ref fields);
        UnityNetworkManager.RequestPostDic<ResponseModelOfOauthResponseModel>(url, fields, (reply, error) => user = reply?.data
            ?? throw new InvalidOperationException(error?.message), false);
        Pass(0.2);
        OauthDataMgr.SaveUserInfoData(user);
        UnityNetworkManager.UpdateToken($"{user!.token!.tokenType} {user.token.tokenValue}");
        return user;
    }

    /// <summary>
    /// Ends the server in the middle of whatever it does, and starts another on its data and its ports. The app is told nothing.
    /// </summary>
    protected void RestartServer()
    {
        var addresses = Server.Addresses;
        var ports = new
        {
            servers = addresses.Bases.ToDictionary(static host => host.Key, static host => new Uri(host.Value).Port),
            rooms = addresses.Rooms.ToDictionary(static room => room.Key, static room => room.Value.port),
        };
        Server.DisposeAsync().AsTask().GetAwaiter().GetResult();
        TakeAgain(() => mServer = Launch(useFreePorts: false, new(Settings) { ["ports"] = JsonSerializer.Serialize(ports) }));
    }

    /// <summary>
    /// Listens on ports that were given back. Tests beside this one take free ports all the time, and may keep one for a while.
    /// </summary>
    internal static void TakeAgain(Action listen)
    {
        for (var patience = 3000; ; patience--)
        {
            try
            {
                listen();
                return;
            }
            catch (Exception fault) when (fault.GetBaseException() is SocketException && patience > 0)
            {
                Thread.Sleep(20);
            }
        }
    }

    public override void Dispose()
    {
        SocketClient.StopAllSocket(true);
        mServer?.DisposeAsync().AsTask().GetAwaiter().GetResult();
        Directory.Delete(mServerFolder, true);
        OauthDataMgr.SaveUserInfoData(null);
        ApplicationManager.mIsDebugLog = true;
        Host.TrustedRoot = "";
        Host.DeviceId = "";
        base.Dispose();
    }

    private GameServer Launch(bool useFreePorts, Dictionary<string, string> settings) => GameServer.Start(new()
    {
        Data = mServerFolder,
        Assets = Repository.Assets,
        Time = Time,
        Seed = 1,
        UseFreePorts = useFreePorts,
        Features = Features,
        Settings = settings,
    }).GetAwaiter().GetResult();

    private GameServer StartServer()
    {
        var server = Launch(useFreePorts: true, Settings);
        Host.TrustedRoot = server.RootCertificate;
        HttpProtocolUrls.KeepServers(server.Addresses.Bases, server.Addresses.RoomsInOrder, server.Addresses.Files);
        StartNetwork();
        return server;
    }
}
