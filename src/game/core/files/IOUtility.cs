using System.Text;
using System.Text.RegularExpressions;

namespace Corvane;

/// <summary>Files, folders and the texts of their paths. What fails is logged and gives nothing.</summary>
public static partial class IOUtility
{
    /// <summary>The two texts as they are.</summary>
    public static string ConcatPathEx(string path1, string path2) => path1 + path2;

    /// <summary>The two paths with a separator between them; a second one that begins at the root stands alone.</summary>
    public static string CombinePathEx(string path1, string path2) => Path.Combine(path1, path2);

    /// <summary>The folder so many levels up.</summary>
    public static string GetFilePathParentDirectory(string currentPath, int parentDeeep)
    {
        if (parentDeeep < 0)
            return "";
        var path = currentPath;
        for (; parentDeeep > 0; parentDeeep--)
        {
            path = Path.GetDirectoryName(path);
            if (!string.IsNullOrEmpty(path))
                continue;
            Debug.LogError("GetFilePathParentDirectory ,parentDeeep is much more than directory deep");
            return "";
        }
        return path;
    }

    /// <summary>What stands before the first dot, wherever in the path that is.</summary>
    public static string GetPathWithOutExtension(string targetPath, char extensionTag = '.') => targetPath.Split(extensionTag, 2)[0];

    /// <summary>The file's name without its extension, or without all of them.</summary>
    public static string GetFileNameWithoutExtensionEx(string targetPath, bool isRecursive = true) =>
        isRecursive ? GetPathWithOutExtension(Path.GetFileName(targetPath)) : Path.GetFileNameWithoutExtension(targetPath);

    /// <summary>The name of the folder so many levels up; a file's own folder is level 0.</summary>
    public static string GetPathDirectoryNameByDeep(string targetPath, uint parentDeep = 0)
    {
        var path = Path.HasExtension(targetPath) ? Path.GetDirectoryName(GetPathWithOutExtension(targetPath)) : targetPath;
        for (; parentDeep > 0; parentDeep--)
            path = Path.GetDirectoryName(path);
        return Path.GetFileName(path) ?? "";
    }

    /// <summary>Whether one of the folders above has this name.</summary>
    public static bool IsContainDirectory(string currentPath, string searchDirectoryName) =>
        searchDirectoryName.Length > 0 && GetPathAllParentDirectoryName(currentPath).Contains(searchDirectoryName);

    /// <summary>The part of a path from a folder of this name on.</summary>
    public static string GetPathFromSpecialDirectoryName(string targetPath, string directoryName, bool isIncludeDirectoryName = true)
    {
        if (directoryName.Length == 0)
            return targetPath;
        var found = "";
        for (var path = targetPath; !string.IsNullOrEmpty(path); path = Path.GetDirectoryName(path))
        {
            var name = Path.GetFileName(path);
            var isMatch = directoryName == (path == targetPath ? GetPathWithOutExtension(name) : name);
            if (!isMatch || isIncludeDirectoryName)
                found = found.Length == 0 ? name : $"{name}{Path.AltDirectorySeparatorChar}{found}";
            if (isMatch)
                return found;
        }
        return "";
    }

    /// <summary>The names of the folders above, the nearest first.</summary>
    public static List<string> GetPathAllParentDirectoryName(string targetPath)
    {
        var names = new List<string>();
        var path = Path.GetDirectoryName(targetPath);
        while (GetFileNameWithoutExtensionEx(path ?? "") is { Length: > 0 } name)
        {
            names.Add(name);
            path = Path.GetDirectoryName(path);
        }
        return names;
    }

    /// <summary>The file's name with so many folders before it.</summary>
    public static string GetPathOfSpecialParentDeep(string targetPath, uint deep)
    {
        var found = Path.GetFileName(targetPath);
        var path = Path.GetDirectoryName(targetPath);
        for (; deep > 0 && Path.GetFileName(path) is { Length: > 0 } name; deep--, path = Path.GetDirectoryName(path))
            found = Path.Combine(name, found);
        return found;
    }

    /// <summary>Whether two paths are the same but for separators and blanks.</summary>
    public static bool ComparePathEx(string targetPath, string otherPath) => GetPathStringEx(targetPath) == GetPathStringEx(otherPath);

    public static string GetPathStringEx(string targetPath) => SeparatorsAndBlanks().Replace(targetPath, "");

    /// <summary>A size given in bits as text, such as "12KB".</summary>
    public static string ByteConversionOthers(int byteSize, bool isUptoConvert = false)
    {
        string[] units = ["B", "KB", "MB", "GB", "TB"];
        var size = Divided(byteSize, 8);
        var unit = 0;
        for (; size > 1023; unit++)
            size = Divided(size, 1024);
        return $"{size}{units[unit]}";

        int Divided(int number, int by) => (int)(isUptoConvert ? Math.Ceiling((double)number / by) : Math.Floor((double)number / by));
    }

    /// <summary>
    /// Writes a file, or adds to its end; the folder is made when it is missing. Errors of the disk are dropped.
    /// A new content takes the place of the old one when it is complete.
    /// </summary>
    public static void CreateOrSetFileContent(string fileAbsUri, byte[] bytes, bool isAppend = false) =>
        Write(fileAbsUri, "下载文件11111111：", isErrorLogged: false, () =>
        {
            if (isAppend)
                File.AppendAllBytes(fileAbsUri, bytes);
            else
                Replace(fileAbsUri, bytes);
        });

    public static void CreateOrSetFileContent(string fileAbsUri, string content, bool isAppend = false)
    {
        if (fileAbsUri.Length == 0)
            Debug.LogError("CreateOrSetFileContent Path is Null  ");
        else
            CreateOrSetFileContent(fileAbsUri, Encoding.UTF8.GetBytes(content), isAppend);
    }

    /// <summary>Writes at a position of a file, which grows as needed.</summary>
    public static void AppFileContent(string fileAbsUri, byte[]? bytes, long OffsetIndex)
    {
        if (bytes is not { Length: > 0 })
        {
            Debug.LogError("参数指定的数据长度为0   " + fileAbsUri);
            return;
        }
        Write(fileAbsUri, null, isErrorLogged: true, () =>
        {
            using var file = File.OpenHandle(fileAbsUri, FileMode.OpenOrCreate, FileAccess.Write);
            RandomAccess.Write(file, bytes, OffsetIndex);
        });
    }

    public static void CreateOrSetFileContentLines(string fileAbsUri, IEnumerable<string> contents, bool isAppend = false) =>
        Write(fileAbsUri, "下载文件222222222222：", isErrorLogged: true, () =>
        {
            if (isAppend)
                File.AppendAllLines(fileAbsUri, contents);
            else
                File.WriteAllLines(fileAbsUri, contents);
        });

    /// <summary>The whole text; false when there is no file.</summary>
    public static bool GetFileContent(string fileAbsUri, out string content)
    {
        var isThere = File.Exists(fileAbsUri);
        content = isThere ? File.ReadAllText(fileAbsUri) : "";
        return isThere;
    }

    public static bool GetFileContentAllLines(string fileAbsUri, out string[] content)
    {
        var isThere = File.Exists(fileAbsUri);
        if (!isThere)
            Debug.LogError("GetFileContent Fail,Not Exit File Path " + fileAbsUri);
        content = isThere ? File.ReadAllLines(fileAbsUri) : [];
        return isThere;
    }

    public static FileInfo? GetFileInfo(string fileAbsUri)
    {
        if (File.Exists(fileAbsUri))
            return new FileInfo(fileAbsUri);
        Debug.LogError("GetFileInfo Fail,Not Exit File Path " + fileAbsUri + " ");
        return null;
    }

    /// <summary>In bytes; 0 when there is no file.</summary>
    public static long GetFileLength(string fileAbsUri) => GetFileInfo(fileAbsUri)?.Length ?? 0;

    public static bool DeleteFile(string? fileAbsUri)
    {
        if (string.IsNullOrEmpty(fileAbsUri))
        {
            Debug.LogError("DeleteFile Fail,Parameter is null");
            return false;
        }
        if (!File.Exists(fileAbsUri))
        {
            Debug.LogError("DeleteFile Fail,File Not Exit " + fileAbsUri);
            return false;
        }
        File.Delete(fileAbsUri);
        return true;
    }

    /// <summary>Renames a file in its folder and gives its new path, empty when it could not.</summary>
    public static string FileModifyName(string fileAbsUri, string newFileName)
    {
        try
        {
            var path = Path.Combine(Path.GetDirectoryName(fileAbsUri) ?? "", newFileName);
            if (!File.Exists(fileAbsUri))
                Debug.LogError("指定的文件不存在" + fileAbsUri);
            else if (File.Exists(path))
                Debug.LogError("存在同名的文件 ，无法修改文件名 " + path);
            else
            {
                File.Move(fileAbsUri, path);
                return path;
            }
        }
        catch (Exception exception)
        {
            Debug.LogError("异常错误 {0}==>{1} {2}", fileAbsUri, newFileName, exception);
        }
        return "";
    }

    public static bool IsDirectoryPath(string targetPath)
    {
        if (!Path.Exists(targetPath))
            Debug.LogError("IsDirectoryPath Fail,Not Exit path " + targetPath);
        return Directory.Exists(targetPath);
    }

    /// <summary>Makes a folder unless it is there.</summary>
    public static bool CheckOrCreateDirectory(string? directoryPath)
    {
        if (string.IsNullOrEmpty(directoryPath))
        {
            Debug.LogError("CheckOrCreateDirectory Fail,Parameter directoryPath is null or empty ");
            return false;
        }
        if (!Directory.Exists(directoryPath))
            MakeFolder(directoryPath, "下载文件3333333333333333：");
        return true;
    }

    /// <summary>Empties a folder and gives true; a missing one is made if wished, and that gives false.</summary>
    public static bool ClearOrCreateDirectory(string? directoryPath, bool isAutoCreate = true)
    {
        if (string.IsNullOrEmpty(directoryPath))
        {
            Debug.LogError("ClearDirectory Fail,Parameter directoryPath is null or empty ");
            return false;
        }
        if (Directory.Exists(directoryPath))
        {
            Directory.Delete(directoryPath, recursive: true);
            MakeFolder(directoryPath, "下载文件555555555555555：");
            return true;
        }
        if (isAutoCreate)
            MakeFolder(directoryPath, "下载文件444444444444444：");
        return false;
    }

    /// <summary>Copies a folder with all below it in place of another one, without files and folders of some extensions.</summary>
    public static void CopyDirectory(string sourcePath, string destinationPath, IReadOnlyCollection<string>? exculdeExtension = null)
    {
        ClearOrCreateDirectory(destinationPath);
        foreach (var entry in Directory.GetFileSystemEntries(sourcePath).Where(entry => IsIncluded(entry, exculdeExtension)))
        {
            var target = Path.Combine(destinationPath, Path.GetFileName(entry));
            if (Directory.Exists(entry))
            {
                MakeFolder(target, "下载文件6666666666666666：");
                CopyDirectory(entry, target, exculdeExtension);
            }
            else
                File.Copy(entry, target, overwrite: true);
        }
    }

    /// <summary>The files that match, without those of some extensions; none when there is no such folder.</summary>
    public static string[]? GetFilesExculde(string path, string searchPattern, SearchOption searchOption,
        IReadOnlyCollection<string>? exculdeExtension = null)
    {
        if (Directory.Exists(path))
            return [.. Directory.GetFiles(path, searchPattern, searchOption).Where(file => IsIncluded(file, exculdeExtension))];
        Debug.LogError("GetFilesExculde Fail,Not Exit Directory :" + path);
        return null;
    }

    public static List<string> GetDirectoriesAndFilesExculde(string path, string searchPattern, SearchOption searchOption,
        IReadOnlyCollection<string>? exculdeExtension, bool isRelativePath = false) =>
        GetDirectoriesAndFilesExculde(path, searchPattern, searchOption, exculdeExtension, out _, isRelativePath);

    /// <summary>The folders, then the files that match; directoryIndex is where the files begin.</summary>
    public static List<string> GetDirectoriesAndFilesExculde(string path, string searchPattern, SearchOption searchOption,
        IReadOnlyCollection<string>? exculdeExtension, out int directoryIndex, bool isRelativePath = false)
    {
        directoryIndex = -1;
        if (!Directory.Exists(path))
        {
            Debug.LogError("GetFilesExculde Fail,Not Exit Directory :" + path);
            return [];
        }
        var folders = Directory.GetDirectories(path, searchPattern, searchOption);
        var found = folders.Where(entry => IsIncluded(entry, exculdeExtension)).ToList();
        if (found.Count > 0 || exculdeExtension is not { Count: > 0 })
            directoryIndex = found.Count;
        found.AddRange(Directory.GetFiles(path, searchPattern, searchOption).Where(entry => IsIncluded(entry, exculdeExtension)));
        return isRelativePath ? found.ConvertAll(entry => Path.GetRelativePath(path, entry)) : found;
    }

    /// <summary>How many folders lie directly in this one.</summary>
    public static int GetContainDirectoryExculde(string path, IReadOnlyCollection<string>? exculdeExtension = null)
    {
        if (Directory.Exists(path))
            return Directory.GetDirectories(path).Count(folder => IsIncluded(folder, exculdeExtension));
        Debug.LogError("GetContainDirectoryExculde Fail,Not Exit Directory :{0}", path);
        return 0;
    }

    private static bool IsIncluded(string path, IReadOnlyCollection<string>? exculdeExtension) =>
        exculdeExtension?.Contains(Path.GetExtension(path)) != true;

    /// <summary>Makes the file's folder if it is missing, and writes. No error reaches the caller.</summary>
    private static void Write(string file, string? newFolderLine, bool isErrorLogged, Action write)
    {
        if (Path.GetDirectoryName(file) is not { Length: > 0 } folder)
        {
            Debug.LogError("无法解析路径的目录" + file);
            return;
        }
        try
        {
            if (!Directory.Exists(folder))
                MakeFolder(folder, newFolderLine);
            write();
        }
        catch (Exception exception)
        {
            if (isErrorLogged)
                Debug.LogError("CreateOrSetFileContent  " + exception);
        }
    }

    private static void Replace(string file, byte[] bytes)
    {
        var beside = file + ".new";
        try
        {
            File.WriteAllBytes(beside, bytes);
            File.Move(beside, file, overwrite: true);
        }
        finally
        {
            File.Delete(beside);
        }
    }

    private static void MakeFolder(string folder, string? line)
    {
        if (line is not null)
            Debug.Log(line + folder);
        Directory.CreateDirectory(folder);
    }

    [GeneratedRegex(@"[\\/\s]")]
    private static partial Regex SeparatorsAndBlanks();
}
