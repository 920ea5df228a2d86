/*
 * Checks who may use a player's folder and which folder belongs to which server. The first test
 * sets Unix rights on a temporary folder and runs PlayerFolder.Take on it; the second compares the
 * paths that PlayerFolder.At gives. Both work in a folder of their own, which Dispose deletes.
 */
using System.Diagnostics;

namespace Desktop.Tests;

public sealed class PlayerFolderTests : IDisposable
{
    private const UnixFileMode OwnerOnly = UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute;

    private readonly string folder = Directory.CreateTempSubdirectory("brenlo-player-").FullName;

    [Fact]
    public void It_keeps_its_rights_but_belongs_to_the_player()
    {
        if (OperatingSystem.IsWindows())
            return;
        // The path "new" does not exist yet, so Take has to create it, with rights for the owner
        // only.
        var (shared, made) = (OwnerOnly | UnixFileMode.GroupWrite | UnixFileMode.SetGroup, Path.Combine(folder, "new"));
        File.SetUnixFileMode(folder, shared);
        PlayerFolder.Take(folder);
        PlayerFolder.Take(made);
        // The set-group bit is masked out because a new folder can inherit it from its parent.
        Assert.Equal((shared, OwnerOnly), (File.GetUnixFileMode(folder), File.GetUnixFileMode(made) & ~UnixFileMode.SetGroup));

        File.SetUnixFileMode(folder, OwnerOnly | UnixFileMode.OtherWrite | UnixFileMode.StickyBit);
        Assert.Contains("All users share", Assert.Throws<Fault>(() => PlayerFolder.Take(folder)).Message);

        // Only a privileged process can give a folder to another user, so the test ends here
        // otherwise.
        if (!Environment.IsPrivilegedProcess)
            return;
        using (var giving = Process.Start("chown", ["nobody", folder]))
            giving.WaitForExit();
        Assert.Contains("belongs to another user", Assert.Throws<Fault>(() => PlayerFolder.Take(folder)).Message);
    }

    [Fact]
    public void No_server_is_told_the_login_at_another_one()
    {
        var (one, other) = (new Uri("http://127.0.0.1:1"), new Uri("http://127.0.0.1:2"));
        string[] folders = [folder, PlayerFolder.At(one, folder), PlayerFolder.At(other, folder)];
        Assert.Equal(folders, folders.Distinct());

        // A player from before there were such folders stays who he is.
        File.WriteAllText(Path.Combine(folder, "device"), "known");
        Assert.Equal(folder, PlayerFolder.At(one, folder));
        // Once the folder holds a server's folder too, the "device" file no longer decides, and
        // the address gets its own folder again.
        Directory.CreateDirectory(Session.ServerFolder(folder));
        Assert.Equal(folders[1], PlayerFolder.At(one, folder));
    }

    public void Dispose() => Directory.Delete(folder, true);
}
