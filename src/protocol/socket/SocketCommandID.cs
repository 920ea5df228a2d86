namespace Qel.Protocol;

/// <summary>The commands that the game rooms share, and below 0 what the app tells itself about a connection.</summary>
public static class SocketCommandID
{
    /// <summary>The connection was lost, or did not come up.</summary>
    public const int OnDisConnect = -1000;
    public const int OnReConnect = -1001;
    public const int ConnectTimeOut = -1002;
    /// <summary>There is still no connection.</summary>
    public const int SystemBusy = -1003;
    /// <summary>Nothing can be sent now.</summary>
    public const int NotConnect = -1004;
    public const int ConnectSuccess = -1005;
    /// <summary>No answer came in time.</summary>
    public const int RequestTimeOut = -1100;

    public const int SOCKET_COMMAND_NONE = 0;
    public const int SOCKET_CODE_SUCCESS = 200;
    public const int SOCKET_CODE_404 = 404;

    public const int SOCKET_COMMAND_MATCH_INFO = 1;
    public const int SOCKET_COMMAND_PLAYS_INFO = 2;
    public const int SOCKET_COMMAND_MATCH_STATS = 3;
    public const int SOCKET_COMMAND_MATCH_CASES = 4;
    public const int SOCKET_COMMAND_MATCH_STATUS = 5;
    public const int SOCKET_COMMAND_MATCH_LIST = 6;
    public const int SOCKET_COMMAND_PAGECHANGE = 7;
    /// <summary>The heartbeat.</summary>
    public const int SOCKET_COMMAND_BREAK = 10;

    public const int SOCKET_COMMAND_GAME_IN = 100;
    public const int SOCKET_COMMAND_GAME_BET = 101;
    public const int SOCKET_COMMAND_GAME_DATA = 102;
    /// <summary>The wins of a round.</summary>
    public const int SOCKET_COMMAND_MSG_LIST = 103;
    public const int SOCKET_COMMAND_PLAYER_LIST = 104;
    /// <summary>The bet of another player.</summary>
    public const int SOCKET_COMMAND_TEAM_BET = 105;
    public const int SOCKET_COMMAND_UER_SIT = 106;
    public const int SOCKET_COMMAND_ReflushAccount = 107;
    /// <summary>The page has shown what its player has won in a round.</summary>
    public const int SOCKET_COMMAND_WIN_SHOWN = 108;
    public const int SOCKET_COMMAND_LEAVE = 999;
}
