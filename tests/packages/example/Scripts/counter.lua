return [[
local bridge, pages = CS.Corvane.Lua.XluaCshrpBridge, CS.Corvane.UI.UIPageManager
local taps = 0

local function show() bridge.GetTextComponent(self:GetGameObjectByName('Count')).Value = taps .. ' taps' end
local function button(name) return bridge.GetButtonComponent(self:GetGameObjectByName(name)) end

function luaRegisterButtonEvent_Page()
  button('More').Clicked = function()
    taps = taps + 1
    show()
  end
  button('Break').Clicked = function() error('broken on purpose') end
  button('Back').Clicked = function() pages.BackPage() end
end

luaOnBeforeVisible_Page = show
]]
