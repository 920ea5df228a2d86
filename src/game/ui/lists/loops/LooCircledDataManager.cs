namespace Corvane.UI;

/// <summary>Numbers to try rings with.</summary>
public sealed class LooCircledDataManager
{
    public static LooCircledDataManager Instance { get; } = new();

    public List<int> Datas { get; private set; } = [];

    public void RefillDate(int count) => Datas = [.. Enumerable.Range(0, count)];

    /// <summary>The place in the data of an entry that is counted without end; -1 without data.</summary>
    public int GetRealIndex(int dataIndex) => Datas.Count == 0 ? -1 : (dataIndex % Datas.Count + Datas.Count) % Datas.Count;

    public int GetDateByIndex(int dataIndex) => Datas.Count == 0 ? 0 : Datas[GetRealIndex(dataIndex)];

    public void DeleteDataByIndex(int dataIndex)
    {
        if (Datas.Count > 0)
            Datas.RemoveAt(GetRealIndex(dataIndex));
    }
}
