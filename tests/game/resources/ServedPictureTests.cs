/*
 * Starts the real game server on free ports with a temporary data folder and fetches a picture and
 * a video from it over their addresses. The answers arrive only while Pass lets time run, so each
 * request is followed by it before the list of answers is read.
 */
using Server;

namespace Game.Tests.Resources;

public class ServedPictureTests : PictureWorld
{
    [Fact]
    public async Task The_local_server_gives_pictures_and_videos_as_they_are_asked_for()
    {
        var data = Directory.CreateTempSubdirectory("brenlo-server").FullName;
        await using (var server = await GameServer.Start(new() { Data = data, Assets = Repository.Assets, UseFreePorts = true }))
        {
            // The cast keeps the lowest eight bits, so the values run from 0 to 255 and begin
            // again, 256 becoming 0.
            byte[] video = [.. Enumerable.Range(0, 300_000).Select(static i => (byte)i)];
            File.WriteAllBytes(Path.Combine(data, "files", "uploads", "a.mp4"), video);
            var drawn = new SceneObject("drawn").Add<NetImage>();
            var missing = new SceneObject("missing").Add<NetImage>();
            var url = server.Addresses.Files;
            var answers = new List<bool>();

            drawn.SetSpriteFromUrl($"{url}/items/Coin.png", (isSuccess, _) => answers.Add(isSuccess));
            TempVideoDownloadManager.DownloadVideo_TempCache($"{url}/uploads/a.mp4", (isSuccess, _) => answers.Add(isSuccess));
            Pass(2);
            Assert.Equal([true, true], answers);
            Assert.True(drawn.Sprite?.Texture?.Width > 8);
            Assert.Equal(video, File.ReadAllBytes(TempVideoDownloadManager.GetFileSavePath($"{url}/uploads/a.mp4")));

            missing.SetSpriteFromUrl($"{url}/items/None.png", (isSuccess, _) => answers.Add(isSuccess));
            Pass(2);
            Assert.False(answers[^1]);
        }
        // Deleted only after the block above has disposed the server, which works in this folder.
        Directory.Delete(data, true);
    }
}
