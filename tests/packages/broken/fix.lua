-- A fix that was shipped on a bad day: home never opens, a page opens in mid-start, and a place is no number.
local pages = CS.Corvane.UI.UIPageManager
local names = CS.Qel.Brenlo.NameDefine

hotfix('Corvane.UI.UIPageManager', 'OpenChangePage', function(name)
  return name == names.UIHomePageName
end)
CS.Corvane.Lua.XluaCshrpBridge.Jump(CS.Qel.Protocol.ClickType.SlotBet)
hotfix('Qel.Brenlo.UILoginBasePage', 'OnAfterVisible', function(page)
  page.transform.Rect.Angle = 0 / 0
end)
