namespace Qel.Brenlo;

/// <summary>Asks for the addresses of all servers.</summary>
public static class ConfigMuduleManager
{
    public static void RequestGetServerConfigure() { }
}
