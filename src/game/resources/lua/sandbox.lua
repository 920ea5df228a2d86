-- Runs before any script: leaves them the language and the app's named classes, and nothing else.
-- The app never raises errors itself, which would jump over its own frames. It answers false and a text, and the error is raised here.
local app = ...
local load, error, pcall, setmetatable, rawget, type, concat, pack, tostring = load, error, pcall, setmetatable, rawget, type, table.concat, table.pack, tostring
local getinfo = debug.getinfo
local sandbox = getinfo(1, 'S').source

-- The line of the script that is at fault.
local function place()
  for level = 3, 30 do
    local frame = getinfo(level, 'Sl')
    if not frame then return '' end
    if frame.currentline > 0 and frame.source ~= sandbox then return frame.short_src .. ':' .. frame.currentline .. ': ' end
  end
  return ''
end

local function check(ok, ...)
  if not ok then error(place() .. tostring((...)), 0) end
  return ...
end

local function ask(...) return check(app(...)) end

local function compile(text, name, env) return assert(load(text, name, 't', env or _G)) end

debug.sethook(function() ask('work') end, '', 10000)

-- A script that is stopped for not ending must not catch that and go on.
local function caught(ok, ...)
  if not ok then ask('work') end
  return ok, ...
end

function _G.pcall(...) return caught(pcall(...)) end

-- The hook is off in finalizers and in the handlers of its own error, so nothing could stop them: these run afterwards, and those never.
local function handled(handler, ok, ...)
  if ok then return true, ... end
  return false, handler((...))
end

function xpcall(work, handler, ...) return handled(handler, caught(pcall(work, ...))) end

function _G.setmetatable(target, meta)
  if type(meta) == 'table' and rawget(meta, '__gc') ~= nil then error('Scripts have no finalizers.', 2) end
  return setmetatable(target, meta)
end

local object = debug.getregistry().object
object.__metatable = false
object.__gc = function(self) app('drop', self) end
object.__eq = function(one, other) return ask('same', one, other) end
object.__newindex = function(self, name, value) ask('set', self, name, value) end
object.__index = function(self, name)
  if ask('isMethod', self, name) then return function(...) return ask('call', self, name, ...) end end
  return ask('get', self, name)
end

-- CS.Corvane.UI.UIPageManager: each step is a namespace until the name is that of a class.
local function namespace(prefix)
  return setmetatable({}, { __index = function(_, name) return ask('class', prefix .. name) or namespace(prefix .. name .. '.') end })
end
CS = namespace('')

function hotfix(class, method, replacement) ask('hotfix', class, method, replacement) end

function print(...)
  local words = pack(...)
  for i = 1, words.n do words[i] = tostring(words[i]) end
  ask('print', concat(words, '\t'))
end

local modules = {}
function require(path)
  if modules[path] == nil then modules[path] = compile(ask('module', path), path)(path) or true end
  return modules[path]
end

io, os, debug, package, coroutine, dofile, loadfile, collectgarbage, warn, string.dump, _G.load = nil

-- Runs a text among the globals, or for a page in a table of its own; for that it gives the way to look its functions up.
return function(text, name, page)
  modules = page and modules or {}
  local env = page and setmetatable({ self = page }, { __index = _G })
  compile(text, name, env)()
  return env and function(function_name) return rawget(env, function_name) end
end
