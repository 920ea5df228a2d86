/*
 * Shows a window with a list of gift codes that live in memory only, and adds what is typed to it.
 * The list gets mCodes through a delegate and fills each row by Show, so a change to mCodes is
 * followed by Reload, here and when the window becomes visible.
 */
using Corvane.UI;
using Engine;
using Qel.Brenlo;

namespace Game.Samples;

/// <summary>Collects gift codes in a list.</summary>
public class UIGiftCodePopWindow : UIBasePopWindowTweenEffect
{
    private readonly List<string> mCodes = ["WELCOME"];

    [Element] private InputField m_Code = null!; // the template's element "Code"
    [Element] private RecyclingList m_Codes = null!;
    [Element] private Button m_onAdd = null!;
    [Element] private Button m_CloseButton = null!;

    protected override void RegisterButtonEvent()
    {
        // This only tells the list where its data is and how to fill a row; Reload asks for them.
        m_Codes.Show<UIGiftCodeItem, string>("samples/UIGiftCodeItem", () => mCodes, (row, code) => row.Show(code));
        m_onAdd.Clicked += OnAddClick;
        m_CloseButton.Clicked += () => HidePopWindow();
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        m_Codes.Reload();
    }

    private void OnAddClick()
    {
        mCodes.Add(m_Code.Value);
        m_Codes.Reload();
    }
}

/// <summary>One row of the list.</summary>
public class UIGiftCodeItem : EnhancedScrollerCellView
{
    [Element] private Text m_Code = null!;

    public void Show(string code) => m_Code.Value = code;
}
