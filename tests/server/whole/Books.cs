/*
 * Opens a private copy of the server's files as a SQLite database for tests to query, with one row
 * reader behind both counts and table lists, and deletes the copy when disposed.
 */
using Microsoft.Data.Sqlite;

namespace Server.Tests.Whole;

/// <summary>Reads a copy of a running server's database.</summary>
internal sealed class Books : IDisposable
{
    readonly string folder;
    readonly SqliteConnection connection;

    public Books(TestServer server)
    {
        folder = server.CopyFiles();
        // A pooled connection could keep the file open after it is disposed, and so hinder the
        // deletion of the folder.
        connection = new($"Data Source={folder}/server.db;Pooling=False");
        connection.Open();
    }

    /// <summary>How many rows each table has.</summary>
    public Dictionary<string, long> Sizes => Tables().ToDictionary(static table => table, table => Count(table));

    /// <summary>The names of all tables, or of those with a column.</summary>
    public List<string> Tables(string column = "%") =>
        All($"select distinct t.name from sqlite_schema t, pragma_table_info(t.name) c where t.type = 'table' and c.name like '{column}'", static row => row.GetString(0));

    /// <summary>
    /// The text lands right after "from", so it may carry a where clause. A plain count gives one
    /// row even for an empty table, so index 0 exists.
    /// </summary>
    public long Count(string rows) => All($"select count(*) from {rows}", static row => row.GetInt64(0))[0];

    public List<T> All<T>(string sql, Func<SqliteDataReader, T> read)
    {
        using var command = connection.CreateCommand();
        command.CommandText = sql;
        using var reader = command.ExecuteReader();
        var rows = new List<T>();
        while (reader.Read())
            rows.Add(read(reader));
        return rows;
    }

    public void Dispose()
    {
        connection.Dispose();
        Directory.Delete(folder, true);
    }
}
