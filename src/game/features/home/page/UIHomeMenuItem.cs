namespace Qel.Brenlo;

/// <summary>A tab over the lists of games.</summary>
public class UIHomeMenuItem : Component
{
    private Button m_btnUIHomeMenuItem = null!;

    [Element("HotText")] private Text m_txtHotText = null!;
    [Element("Line")] private SceneObject m_goLine = null!;

    private Action<int>? mClickCallback;

    public int mIndex { get; private set; }

    public bool mIsSelected { get; private set; }

    /// <summary>The callback gets the index when the tab is pressed.</summary>
    public void ShowItemView(int index, string title, bool isSelect, Action<int>? clickCallback)
    {
        mIndex = index;
        mClickCallback = clickCallback;
        m_txtHotText.Value = title;
        ShowSelected(isSelect);
    }

    /// <summary>Tells the tab which one is chosen now.</summary>
    public void OnSelectItem(int selectIndex) => ShowSelected(selectIndex == mIndex);

    protected override void OnCreated()
    {
        ElementAttribute.Bind(this);
        m_goLine.Active = false;
        m_btnUIHomeMenuItem = Object.Get<Button>()!;
        m_btnUIHomeMenuItem.Clicked += OnHomeMenuItemClick;
    }

    private void OnHomeMenuItemClick()
    {
        m_goLine.Active = true;
        mClickCallback?.Invoke(mIndex);
    }

    private void ShowSelected(bool isSelected) => mIsSelected = m_goLine.Active = isSelected;
}
