using System.Security.Cryptography;
using System.Text;
using Microsoft.Data.Sqlite;

namespace Server;

/// <summary>
/// All that the server must not forget, in one SQLite file. One thread works in it at a time: what happens inside
/// <see cref="Do"/> happens whole or not at all, and nobody sees half of it.
/// </summary>
internal sealed class Database : IDisposable
{
    private readonly SqliteConnection connection;
    private readonly Lock gate = new();
    private readonly Dictionary<string, SqliteCommand> commands = [];
    private readonly List<Action> afterwards = [];
    private int depth;

    /// <summary>Opens the file, or makes it. A second server is refused: balances live in one place.</summary>
    public Database(string file)
    {
        var options = new SqliteConnectionStringBuilder { DataSource = file, Pooling = false, DefaultTimeout = 1 };
        connection = new SqliteConnection(options.ToString());
        connection.Open();
        try
        {
            // A killed process loses nothing this way; only a power cut could take the last moment back, never a part of it.
            Run($"pragma locking_mode = exclusive");
            Run($"pragma journal_mode = wal");
            Run($"pragma synchronous = normal");
            Run($"pragma foreign_keys = on");
            Run($"create table if not exists migrations (owner text primary key, steps integer not null) without rowid");
            Run($"create table if not exists checksums (owner text primary key, steps text not null) without rowid");
            // Writes what is there already: a full disk is found now, and not by every request.
            Run($"pragma user_version = 0");
        }
        catch (SqliteException fault) when (fault.SqliteErrorCode == 5)
        {
            connection.Dispose();
            throw new IOException($"Another server is using {file}.", fault);
        }
    }

    /// <summary>Whether something could not be stored for want of room.</summary>
    public static bool IsDiskFull(Exception fault) => fault is SqliteException { SqliteErrorCode: 13 };

    /// <summary>How many rows the statements of this process have changed.</summary>
    public long Changes => One<long>($"select total_changes()");

    /// <summary>Runs the steps of an owner that this file has not seen yet. Those that have run never change: add the next one.</summary>
    /// <exception cref="InvalidDataException">A step was edited after it had run here.</exception>
    public void Migrate(string owner, IReadOnlyList<string> steps) => Do(() =>
    {
        CompareChecksums(owner, steps);
        for (var done = One<int>($"select steps from migrations where owner = {owner}"); done < steps.Count; done++)
        {
            using var command = connection.CreateCommand();
            command.CommandText = steps[done];
            command.ExecuteNonQuery();
            Run($"insert into migrations values ({owner}, {done + 1}) on conflict do update set steps = excluded.steps");
        }
    });

    /// <summary>
    /// Does all of it or, when it throws, nothing; only a refusal that <see cref="Refusal.Keeps"/> leaves what is stored.
    /// Inside another one it stays only if that one does.
    /// </summary>
    public T Do<T>(Func<T> work)
    {
        Action[] after = [];
        try
        {
            lock (gate)
                try
                {
                    return Step(work);
                }
                finally
                {
                    if (depth == 0)
                    {
                        after = [.. afterwards];
                        afterwards.Clear();
                    }
                }
        }
        finally
        {
            foreach (var action in after)
                action();
        }
    }

    public void Do(Action work) => Do(() =>
    {
        work();
        return true;
    });

    /// <summary>Waits with an action until all is stored, so that nobody hears of what is then undone.</summary>
    public void Afterwards(Action action)
    {
        if (gate.IsHeldByCurrentThread && depth > 0)
            afterwards.Add(action);
        else
            action();
    }

    /// <summary>Runs a statement whose holes become its values, and says how many rows it changed.</summary>
    public int Run(FormattableString sql)
    {
        lock (gate)
            return Command(sql).ExecuteNonQuery();
    }

    /// <summary>The first row, or nothing.</summary>
    public T? One<T>(FormattableString sql) => All<T>(sql) is [var first, ..] ? first : default;

    /// <summary>All rows: single values, tuples in the order of the columns, or records with members named like them.</summary>
    public List<T> All<T>(FormattableString sql)
    {
        lock (gate)
        {
            using var reader = Command(sql).ExecuteReader();
            var rows = new List<T>();
            while (reader.Read())
                rows.Add(Row.Read<T>(reader));
            return rows;
        }
    }

    public void Dispose()
    {
        lock (gate)
        {
            foreach (var command in commands.Values)
                command.Dispose();
            connection.Dispose();
        }
    }

    /// <summary>A file of an older version has no checksums yet: it gets them now.</summary>
    private void CompareChecksums(string owner, IReadOnlyList<string> steps)
    {
        var known = One<string>($"select steps from checksums where owner = {owner}") ?? "";
        var present = string.Join(' ', steps.Select(Checksum));
        if (present == known)
            return;
        if (!present.StartsWith(known, StringComparison.Ordinal))
            throw new InvalidDataException(
                "This saved game was made by another version. That one can go on with it; --data DIR begins a new one. " +
                $"(The tables of \"{owner}\" have changed, where steps may only be added.)");
        Run($"insert or replace into checksums values ({owner}, {present})");
    }

    /// <summary>Line breaks and indents don't count.</summary>
    private static string Checksum(string step)
    {
        var words = step.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
        return Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(string.Join(' ', words))))[..16];
    }

    // The outermost savepoint is the transaction.
    private T Step<T>(Func<T> work)
    {
        var earlier = afterwards.Count;
        Run($"savepoint step");
        depth++;
        try
        {
            var result = work();
            Run($"release step");
            return result;
        }
        catch (Refusal refusal) when (refusal.Keeps)
        {
            Run($"release step");
            throw;
        }
        catch
        {
            afterwards.RemoveRange(earlier, afterwards.Count - earlier);
            Undo();
            throw;
        }
        finally
        {
            depth--;
        }
    }

    private void Undo()
    {
        try
        {
            Run($"rollback to step");
            Run($"release step");
        }
        catch (SqliteException)
        {
            // A full disk has undone it already.
        }
    }

    private SqliteCommand Command(FormattableString sql)
    {
        if (!commands.TryGetValue(sql.Format, out var command))
        {
            command = connection.CreateCommand();
            var names = Enumerable.Range(0, sql.ArgumentCount).Select(i => $"$p{i}").ToArray();
            command.CommandText = string.Format(null, sql.Format, names);
            foreach (var name in names)
                command.Parameters.Add(new SqliteParameter { ParameterName = name });
            commands.Add(sql.Format, command);
        }
        for (var i = 0; i < sql.ArgumentCount; i++)
            command.Parameters[i].Value = sql.GetArgument(i) ?? DBNull.Value;
        return command;
    }
}
