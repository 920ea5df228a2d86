-- The profile is out of order, so the avatar leads to the slot machines. Each change of pages is printed.
local bridge = CS.Corvane.Lua.XluaCshrpBridge

hotfix('Qel.Brenlo.UIHeadInforPopup', 'OnAfterVisible', function(page)
  local avatar = bridge.GetButtonComponent(page:GetGameObjectByName('OnAvatar'))
  bridge.ClearClicks(avatar)
  avatar.Clicked = function() bridge.Jump(CS.Qel.Protocol.ClickType.SlotBet) end
  return false
end)
bridge.Listen(CS.Corvane.UIEventUsage.NotifyAfterChangePage, function(previous, current)
  print(previous .. ' > ' .. current)
end)
