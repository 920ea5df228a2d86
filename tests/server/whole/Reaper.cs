using System.Diagnostics;

namespace Server.Tests.Whole;

/// <summary>
/// Kills its own process at a <see cref="Death"/>.
/// It looks whenever a deed is told or balances are sent, which happens inside the transactions.
/// </summary>
internal sealed class Reaper(Services services) : Feature
{
    private Death? death;
    private long lastRow;

    public override void Open(Api api)
    {
        api.Control("die", "REASON ENTRY IS-STORED: the process is killed at the next such row of the ledger", words =>
            services.Database.Do(() =>
            {
                death = new(words[0], Enum.Parse<Entry>(words[1]), bool.Parse(words[2]));
                lastRow = services.Database.One<long>($"select max(id) from ledger");
            }));
        api.On<Deed>((_, _) => Look());
        api.Fill<AccountMemberInfo>((_, _) => Look());
    }

    private static void Kill()
    {
        Process.GetCurrentProcess().Kill();
        Thread.Sleep(Timeout.Infinite);
    }

    private void Look()
    {
        if (death is null)
            return;
        var rows = services.Database.One<long>(
            $"select count(*) from ledger where id > {lastRow} and reason = {death.Reason} and entry = {death.Entry}");
        if (rows == 0)
            return;
        if (death.IsStored)
            services.Database.Afterwards(Kill);
        else
            Kill();
    }
}
