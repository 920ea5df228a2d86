-- Another one of that day: the home page opens, and no other page does.
local names = CS.Qel.Brenlo.NameDefine

hotfix('Corvane.UI.UIPageManager', 'OpenChangePage', function(name)
  return name ~= names.UIHomePageName and name ~= names.UILoginBasePageName
end)
