/*
 * Starts a real server on free ports, leaves a note about it and looks that note up by game
 * address, by pages address and by folder. Each way has to give the same certificate, pages,
 * servers and room ports. Removing the note has to end the lookups while the server still runs.
 */
namespace Desktop.Tests;

public sealed class ServerNoteTests
{
    [Fact]
    public async Task A_running_game_is_found_by_its_address_and_by_its_players_folder()
    {
        var folder = Directory.CreateTempSubdirectory().FullName;
        await using (var server = await Session.StartServer(folder, TimeProvider.System, useFreePorts: true))
        {
            var note = ServerNote.Of(server);
            note.Leave();

            // The pages for the browser tell their own address.
            foreach (var found in new[] { ServerNote.At(note.Address), ServerNote.At(new Uri(note.Pages)), ServerNote.In(folder) })
            {
                Assert.Equal((note.Certificate, note.Pages), (found?.Certificate, found?.Pages));
                Assert.Equal(note.Servers, found!.Servers);
                Assert.Equal(note.Rooms.Select(static room => room.port), found.Rooms.Select(static room => room.port));
            }
            Assert.True(File.Exists(note.Certificate));
            // Whoever joins it is the same player there, whatever its ports are today.
            Assert.Equal(PlayerFolder.At(note.Address, "me"), PlayerFolder.At(new Uri(note.Pages), "me"));

            note.Remove();
            // The second lookup runs only if the first gives null, so null here means that both
            // found nothing.
            Assert.Null(ServerNote.At(note.Address) ?? ServerNote.In(folder));
        }
        Directory.Delete(folder, true);
    }
}
