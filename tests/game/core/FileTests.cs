/*
 * Checks the path and file helpers against a real data folder. Path cases compare the text made
 * with the text expected, while the file tests write, append, rename, list, copy and delete, and
 * then look at the disk. Failures aren't thrown to the caller, so the tests read the return values
 * and count the logged errors.
 */
namespace Game.Tests.Core;

public class FileTests : AppWorld
{
    /// <summary>
    /// Sizes are given in bits: 8192 / 8 = 1024 bytes is 1KB, 8200 gives 1025 bytes and rounds up
    /// to 2KB when asked, and 8000 stays at 1000B. GetPathWithOutExtension cuts at the first dot,
    /// even one in a folder name. A depth beyond the path gives an empty text from the
    /// directory-name helper, but the whole path from GetPathOfSpecialParentDeep.
    /// </summary>
    [Fact]
    public void Paths_are_taken_apart()
    {
        (string Made, string Expected)[] cases =
        [
            (IOUtility.ConcatPathEx("a", "b"), "ab"),
            (IOUtility.CombinePathEx("a", "b"), "a/b"),
            (IOUtility.CombinePathEx("a", "/b"), "/b"),
            (IOUtility.GetFilePathParentDirectory("a/b/c", 2), "a"),
            (IOUtility.GetFilePathParentDirectory("a/b/c", 3), ""),
            (IOUtility.GetPathWithOutExtension("x.y/z.txt"), "x"),
            (IOUtility.GetFileNameWithoutExtensionEx("x.y/a.tar.gz"), "a"),
            (IOUtility.GetFileNameWithoutExtensionEx("a.tar.gz", false), "a.tar"),
            (IOUtility.GetPathDirectoryNameByDeep("a/b/c/d.txt"), "c"),
            (IOUtility.GetPathDirectoryNameByDeep("a/b/c/d.txt", 1), "b"),
            (IOUtility.GetPathDirectoryNameByDeep("a/b/c", 5), ""),
            (string.Join(',', IOUtility.GetPathAllParentDirectoryName("a/b/c/d.txt")), "c,b,a"),
            (IOUtility.GetPathFromSpecialDirectoryName("x/Assets/Res/a.png", "Assets", false), "Res/a.png"),
            (IOUtility.GetPathFromSpecialDirectoryName("x/Assets/Res/a.png", "Assets"), "Assets/Res/a.png"),
            (IOUtility.GetPathFromSpecialDirectoryName("x/a.png", "Assets"), ""),
            (IOUtility.GetPathOfSpecialParentDeep("a/b/c/d.txt", 2), "b/c/d.txt"),
            (IOUtility.GetPathOfSpecialParentDeep("a/b/c/d.txt", 9), "a/b/c/d.txt"),
            (IOUtility.ByteConversionOthers(8192), "1KB"),
            (IOUtility.ByteConversionOthers(8200, true), "2KB"),
            (IOUtility.ByteConversionOthers(8000), "1000B"),
        ];
        // Comparing whole lists shows the position of a wrong case. The cases must run before the
        // error count below, as one error is expected from this test.
        Assert.Equal(cases.Select(static entry => entry.Expected), cases.Select(static entry => entry.Made));
        Assert.True(IOUtility.ComparePathEx(@"a/b", @"a\b"));
        Assert.Single(Errors);
    }

    [Fact]
    public void Files_are_written_whole_at_their_end_and_in_pieces()
    {
        // The folders don't exist yet, so the first write has to create them.
        var file = Path.Combine(Host.DataFolder, "new/folder/file.txt");
        IOUtility.CreateOrSetFileContent(file, "abc");
        IOUtility.CreateOrSetFileContent(file, "de", isAppend: true);
        Assert.True(IOUtility.GetFileContent(file, out var text) && text == "abcde");
        // Without the append flag the old content is replaced, hence a length of 2 and not 7.
        IOUtility.CreateOrSetFileContent(file, "fg");
        Assert.Equal(2, IOUtility.GetFileLength(file));

        // The last argument is the position to write at. The file holds 2 bytes, so writing at 10
        // fills 8 bytes with zeros; writing at 0 then replaces the "f" and leaves the rest alone,
        // 14 bytes in all.
        IOUtility.AppFileContent(file, [1, 2, 3, 4], 10);
        IOUtility.AppFileContent(file, [9], 0);
        Assert.Equal([9, (byte)'g', 0, 0, 0, 0, 0, 0, 0, 0, 1, 2, 3, 4], File.ReadAllBytes(file));

        IOUtility.CreateOrSetFileContentLines(file, ["one", "two"]);
        var renamed = IOUtility.FileModifyName(file, "other.txt");
        Assert.True(IOUtility.GetFileContentAllLines(renamed, out var lines) && lines is ["one", "two"]);
        Assert.True(IOUtility.DeleteFile(renamed));
        Assert.Empty(Errors);

        // The file now has another name, so the old path fails in three ways with an empty, false
        // or zero result. Together with the write to a path without a folder, that makes four
        // errors.
        Assert.Equal(("", false, 0L), (IOUtility.FileModifyName(file, "x"), IOUtility.DeleteFile(file), IOUtility.GetFileLength(file)));
        IOUtility.CreateOrSetFileContent("nowhere.txt", "abc");
        Assert.Equal(4, Errors.Count);
    }

    [Fact]
    public void A_file_that_can_not_be_written_throws_nothing_and_leaves_nothing()
    {
        var folder = Directory.CreateDirectory(Path.Combine(Host.DataFolder, "files/folder")).FullName;
        var file = Path.Combine(Host.DataFolder, "files/file");
        File.WriteAllText(file, "in the way");

        // The two paths fail for different reasons: the first is an existing folder, the second
        // needs a folder where a file stands.
        foreach (var path in (string[])[folder, file + "/below"])
        {
            IOUtility.CreateOrSetFileContent(path, "abc");
            IOUtility.CreateOrSetFileContentLines(path, ["abc"]);
            IOUtility.AppFileContent(path, [1], 0);
        }

        // Nothing but the blocking file may remain, so a failed write must not leave a partial or
        // temporary file beside it.
        Assert.Equal([file], Directory.GetFiles(Path.GetDirectoryName(file)!));
        Assert.Equal(4, Errors.Count(static line => line.StartsWith("CreateOrSetFileContent  ")));
    }

    [Fact]
    public void Folders_are_listed_copied_and_emptied()
    {
        var folder = Path.Combine(Host.DataFolder, "from");
        foreach (var name in new[] { "f.txt", "f.meta", "s/g.txt", "s/g.meta" })
            IOUtility.CreateOrSetFileContent(Path.Combine(folder, name), name);

        // A trailing slash must not change the relative names that come back.
        foreach (var path in new[] { folder, folder + "/" })
        {
            Assert.Equal(["s", "f.txt"],
                IOUtility.GetDirectoriesAndFilesExculde(path, "*", SearchOption.TopDirectoryOnly, [".meta"], out var index, true));
            // Folders come first in the result, and the index tells where the files begin: after
            // "s", at 1.
            Assert.Equal(1, index);
        }
        var copy = Path.Combine(Host.DataFolder, "to");
        // False means the folder had to be created; true, further down, means it existed and was
        // emptied.
        Assert.False(IOUtility.ClearOrCreateDirectory(copy));
        IOUtility.CopyDirectory(folder, copy, [".meta"]);
        // Of the four files the two .meta ones are left out, and the one in the subfolder is
        // copied along.
        Assert.Equal(2, IOUtility.GetFilesExculde(copy, "*", SearchOption.AllDirectories)!.Length);
        Assert.Equal(1, IOUtility.GetContainDirectoryExculde(copy));
        Assert.True(IOUtility.ClearOrCreateDirectory(copy));
        Assert.Empty(Directory.GetFileSystemEntries(copy));
    }
}
