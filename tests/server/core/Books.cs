using Microsoft.Data.Sqlite;

namespace Server.Tests;

/// <summary>Reads a copy of a server's database: mending what a kill has left is the next server's job.</summary>
internal sealed class Books : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("brenlo-books-").FullName;
    private readonly SqliteConnection connection;

    public Books(string dataFolder)
    {
        foreach (var file in Directory.GetFiles(dataFolder, "server.db*"))
            File.Copy(file, Path.Combine(folder, Path.GetFileName(file)));
        connection = new($"Data Source={folder}/server.db;Pooling=False");
        connection.Open();
    }

    /// <summary>How many rows each table has.</summary>
    public Dictionary<string, long> Sizes => Tables().ToDictionary(static table => table, table => Count(table));

    /// <summary>How many balances are not the sum of their rows, and how many rows do not show the sum up to them.</summary>
    public long Mistakes =>
        Count("balances full join (select uid, kind, sum(change) as total from ledger group by uid, kind) using (uid, kind)"
            + " where amount is not total")
        + Count("(select rest, sum(change) over (partition by uid, kind order by id) as total from ledger) where rest != total");

    /// <summary>The names of all tables, or of those with a column.</summary>
    public List<string> Tables(string column = "%") => All(
        $"""
        select distinct t.name from sqlite_schema t, pragma_table_info(t.name) c
        where t.type = 'table' and c.name like '{column}'
        """,
        static row => row.GetString(0));

    public long Count(string rows) => Number($"select count(*) from {rows}");

    public long Number(string sql) => All(sql, static row => row.GetInt64(0))[0];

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
