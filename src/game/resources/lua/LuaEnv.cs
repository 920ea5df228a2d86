using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.InteropServices;
using System.Text;
using KeraLua;
using Interpreter = KeraLua.Lua;

namespace Corvane;

/// <summary>
/// A Lua interpreter. A script knows the app's objects only by numbers, and all that it wants of the app comes through one function, so
/// that <see cref="LuaClasses"/> decides what it gets. sandbox.lua is the other half.
/// </summary>
public sealed class LuaEnv : IDisposable
{
    /// <summary>Before each line that a script prints.</summary>
    public const string Said = "Script: ";

    private const string ObjectKind = "object";

    /// <summary>
    /// A script reports every ten thousand instructions and each error that it catches. After so many reports one call counts as endless.
    /// </summary>
    private const int MostWork = 5000;

    private readonly Interpreter mLua = new() { Encoding = Encoding.UTF8 };
    private readonly Dictionary<int, object> mObjects = [];
    private readonly Func<string, byte[]> mLoader;
    private readonly KeraLua.LuaFunction mAnswer;
    private readonly LuaFunction mRun;
    private int mLastObject, mDepth, mWork;

    /// <summary>The loader gives the text of a module that a script requires.</summary>
    public LuaEnv(Func<string, byte[]> loader)
    {
        mLoader = loader;
        mAnswer = _ => Answer();
        mLua.NewMetaTable(ObjectKind);
        mLua.Pop(1);
        using var sandbox = new StreamReader(typeof(LuaEnv).Assembly.GetManifestResourceStream("sandbox.lua")!);
        mLua.LoadString(sandbox.ReadToEnd(), "sandbox");
        mLua.PushCFunction(mAnswer);
        mRun = (LuaFunction)Run(1)!;
    }

    /// <summary>The functions that the app holds no more.</summary>
    internal ConcurrentQueue<int> Dropped { get; } = [];

    /// <summary>Runs a text among the globals, under a name for its errors.</summary>
    public void DoString(string chunk, string chunkName) => mRun.Call(chunk, chunkName);

    /// <summary>
    /// Runs a text in a table of its own, in which "self" is the page; gives the way to the functions that it has defined there.
    /// </summary>
    public Func<string, LuaFunction?> DoString(string chunk, string chunkName, object self)
    {
        var find = (LuaFunction)mRun.Call(chunk, chunkName, self)!;
        return name => find.Call(name) as LuaFunction;
    }

    /// <summary>Lets the interpreter forget the functions that the app has dropped.</summary>
    public void Tick()
    {
        while (Dropped.TryDequeue(out var reference))
            mLua.Unref(LuaRegistry.Index, reference);
    }

    public void Dispose() => mLua.Dispose();

    internal object? Call(LuaFunction function, object?[] arguments)
    {
        ObjectDisposedException.ThrowIf(mLua.Handle == IntPtr.Zero, this);
        if (!mLua.CheckStack(arguments.Length + 4))
            throw new LuaException("The calls are nested too deeply.");
        Push(function);
        Array.ForEach(arguments, Push);
        return Run(arguments.Length);
    }

    /// <summary>Calls what lies on the stack.</summary>
    private object? Run(int arguments)
    {
        if (mDepth++ == 0)
            mWork = 0;
        var status = mLua.PCall(arguments, 1, 0);
        mDepth--;
        var result = Read(-1);
        mLua.Pop(1);
        return status == LuaStatus.OK ? result : throw new LuaException($"{result}") { IsEndless = mWork > MostWork };
    }

    /// <summary>The one function that scripts reach. No exception may leave it, since the interpreter's native frames lie below.</summary>
    private int Answer()
    {
        (bool IsDone, object? Value) answer;
        try
        {
            answer = (true, Do([.. Enumerable.Range(1, mLua.GetTop()).Select(Read)]));
        }
        catch (Exception error)
        {
            answer = (false, (error is TargetInvocationException { InnerException: { } cause } ? cause : error).Message);
        }
        mLua.PushBoolean(answer.IsDone);
        Push(answer.Value);
        return 2;
    }

    private object? Do(object?[] words) => words switch
    {
        ["work"] => ++mWork <= MostWork ? null : throw new LuaException("It does not end."),
        ["drop", _] => mObjects.Remove(NumberAt(2)),
        ["same", var one, var other] => Equals(one, other),
        ["class", string name] => LuaClasses.Find(name),
        ["isMethod", { } target, string name] => LuaClasses.IsMethod(target, name),
        ["get", { } target, string name] => LuaClasses.Get(target, name),
        ["set", { } target, string name, var value] => LuaClasses.Set(target, name, value),
        ["call", { } target, string name, .. var arguments] => LuaClasses.Call(target, name, arguments),
        ["hotfix", string type, string method, var replacement] => LuaPatch.Replace(type, method, replacement as LuaFunction),
        ["module", string path] => Encoding.UTF8.GetString(mLoader(path)),
        ["print", string line] => Print(line),
        _ => throw new LuaException($"The arguments of \"{words.FirstOrDefault()}\" make no sense."),
    };

    /// <summary>Whoever writes a script wants to read this, whatever else the log leaves out.</summary>
    private static object? Print(string line)
    {
        Log.Info(Said + line);
        return null;
    }

    private int NumberAt(int index)
    {
        var place = mLua.TestUserData(index, ObjectKind);
        return place == IntPtr.Zero ? 0 : Marshal.ReadInt32(place);
    }

    private object? Read(int index)
    {
        switch (mLua.Type(index))
        {
            case LuaType.Boolean:
                return mLua.ToBoolean(index);
            case LuaType.Number:
                return mLua.IsInteger(index) ? (object)mLua.ToInteger(index) : mLua.ToNumber(index);
            case LuaType.String:
                return mLua.ToString(index, callMetamethod: false);
            case LuaType.UserData:
                return mObjects.GetValueOrDefault(NumberAt(index));
            case LuaType.Function:
                mLua.PushCopy(index);
                return new LuaFunction(this, mLua.Ref(LuaRegistry.Index));
            default:
                return null;
        }
    }

    /// <summary>What scripts may not have reaches them as nil.</summary>
    private void Push(object? value)
    {
        switch (value)
        {
            case bool truth:
                mLua.PushBoolean(truth);
                break;
            case string text:
                mLua.PushString(text);
                break;
            case int or long or Enum:
                mLua.PushInteger(Convert.ToInt64(value, null));
                break;
            case float or double:
                mLua.PushNumber(Convert.ToDouble(value, null));
                break;
            case LuaFunction function:
                mLua.RawGetInteger(LuaRegistry.Index, function.Reference);
                break;
            case not null when LuaClasses.MayHold(value):
                var number = ++mLastObject;
                mObjects[number] = value;
                Marshal.WriteInt32(mLua.NewUserData(sizeof(int)), number);
                mLua.SetMetaTable(ObjectKind);
                break;
            default:
                mLua.PushNil();
                break;
        }
    }
}
