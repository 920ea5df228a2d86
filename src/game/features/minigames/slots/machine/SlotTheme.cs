/*
 * Holds one fixed entry for each of the three slot machines, so that code can pick pages, windows,
 * pictures and colours by machine type instead of branching on it. The list is built once, when
 * the type is first used, and its order is the order on screen. Of finds the entry of a type, and
 * PictureOf turns that entry's symbol template into the path of one picture. The looks of the play
 * button stand in the order spin, auto, stop, the same order as the values 0, 1 and 2 of
 * SlotchPlayButtonState.
 */
using System.Globalization;

namespace Qel.Brenlo;

/// <summary>What tells the slot machines apart: names, templates, pictures and colours.</summary>
public sealed record SlotTheme(
    SlotMachineType Type, Type Page, string PageName, string PagePath,
    string TitleKey, string CardPath, string SymbolPath, SlotPlayButtonLook[] PlayButton,
    (string Name, string Path) SmallWin, (string Name, string Path) BigWin)
{
    /// <summary>In the order in which the list shows them.</summary>
    public static IReadOnlyList<SlotTheme> All { get; } =
    [
        new(SlotMachineType.YingChao, typeof(UISlotYingChaoPage), NameDefine.UISlotYingChaoPageName, PathDefine.UISlotYingChaoPagePath,
            "@SlotMachine_YingChao", SpritePathDefine.SlotMachine_yingchaoPath, SpritePathDefine.SlotYingChaoSymbol__XPath,
            [
                new(SpritePathDefine.SlotYingChaoplay_spin_buttonPath, "#BE4301"),
                new(SpritePathDefine.SlotYingChaoplay_auto_buttonPath, "#053C03"),
                new(SpritePathDefine.SlotYingChaoplay_stop_buttonPath, "#1FFF03"),
            ],
            (NameDefine.UISlotYingChaoSmallWinPopWindowName, PathDefine.UISlotYingChaoSmallWinPopWindowPath),
            (NameDefine.UISlotYingChaoBigWinPopWindowName, PathDefine.UISlotYingChaoBigWinPopWindowPath)),
        new(SlotMachineType.XiJia, typeof(UISlotXiJiaPage), NameDefine.UISlotXiJiaPageName, PathDefine.UISlotXiJiaPagePath,
            "@SlotMachine_XiJia", SpritePathDefine.SlotMachine_xijiaPath, SpritePathDefine.SlotXiJiaSymbol__XPath,
            [
                new(SpritePathDefine.SlotXiJiaplay_spin_buttonPath, "#560F4280"),
                new(SpritePathDefine.SlotXiJiaplay_auto_buttonPath, "#10562380"),
                new(SpritePathDefine.SlotXiJiaplay_stop_buttonPath, "#23438780"),
            ],
            (NameDefine.UISlotXiJiaSmallWinPopWindowName, PathDefine.UISlotXiJiaSmallWinPopWindowPath),
            (NameDefine.UISlotXiJiaBigWinPopWindowName, PathDefine.UISlotXiJiaBigWinPopWindowPath)),
        new(SlotMachineType.YiJia, typeof(UISlotYiJiaPage), NameDefine.UISlotYiJiaPageName, PathDefine.UISlotYiJiaPagePath,
            "@SlotMachine_YiJia", SpritePathDefine.SlotMachine_yijiaPath, SpritePathDefine.SlotYiJiaSymbol__XPath,
            [
                new(SpritePathDefine.SlotYiJiaplay_spin_buttonPath, "#0d3f00"),
                new(SpritePathDefine.SlotYiJiaplay_auto_buttonPath, "#4d1a00"),
                new(SpritePathDefine.SlotYiJiaplay_stop_buttonPath, "#0a1e56"),
            ],
            (NameDefine.UISlotYiJiaSmallWinPopWindowName, PathDefine.UISlotYiJiaSmallWinPopWindowPath),
            (NameDefine.UISlotYiJiaBigWinPopWindowName, PathDefine.UISlotYiJiaBigWinPopWindowPath)),
    ];

    /// <summary>
    /// Searches the list and hands out the shared entry itself; null means that no entry has this
    /// type, so a new machine needs its own entry in All.
    /// </summary>
    public static SlotTheme? Of(SlotMachineType type) => All.FirstOrDefault(theme => theme.Type == type);

    /// <summary>
    /// SymbolPath is a format string whose place is filled with the symbol's number. The invariant
    /// culture keeps the path the same whatever the player's language is.
    /// </summary>
    public string PictureOf(int symbol) => string.Format(CultureInfo.InvariantCulture, SymbolPath, symbol);
}
