-- The settings window gives way to a page that the app does not know.
local pages = CS.Corvane.UI.UIPageManager

hotfix('Corvane.UI.UIPageManager', 'ShowPopWindow', function(name)
  if name ~= CS.Qel.Brenlo.NameDefine.UISettingPopWindowName then return false end
  pages.OpenXluaChangePage(require('Scripts/counter'), 'Counter', 'Prefabs/Counter')
end)
