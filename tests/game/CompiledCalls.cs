/*
 * Reads the IL of the assembly that holds EventTrigger and lists its calls, with the whole-number
 * constants passed to them. All runs Read over the methods and constructors once, at first use.
 * Read walks each body from front to back with a model of the evaluation stack, in which null
 * stands for an unknown value, while Operand, Number and Count tell it how long an instruction is,
 * what it pushes and how many values it moves.
 */
using System.Reflection;
using System.Reflection.Emit;

namespace Game.Tests;

/// <summary>
/// Every call in the compiled game, for tests of what must fit together across features and that the compiler can't check.
/// </summary>
internal static class CompiledCalls
{
    private const BindingFlags S_Declared =
        BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Static | BindingFlags.Instance;

    /// <summary>
    /// Static initialisers run from top to bottom, so this table has to stand before All, whose
    /// reading needs it.
    /// </summary>
    private static readonly Dictionary<short, OpCode> S_Codes = typeof(OpCodes).GetFields()
        .Select(static field => (OpCode)field.GetValue(null)!).ToDictionary(static code => code.Value);

    public static IReadOnlyList<Call> All { get; } =
    [
        .. typeof(EventTrigger).Assembly.GetTypes()
        .SelectMany(static type => type.GetMethods(S_Declared).Concat<MethodBase>(type.GetConstructors(S_Declared))).SelectMany(Read),
    ];

    /// <summary>Follows the stack through a method, knowing of its values only the whole numbers that are written in the code.</summary>
    private static IEnumerable<Call> Read(MethodBase method)
    {
        // Abstract and external methods have no body and yield no calls.
        var body = method.GetMethodBody()?.GetILAsByteArray() ?? [];
        var stack = new List<int?>();
        var stackAtTarget = new Dictionary<int, List<int?>>();
        var fallsThrough = true;
        for (var at = 0; at < body.Length;)
        {
            // Where a jump lands, two paths may meet. A number survives only if both agree: 3 on
            // one path and 4 on the other become null. After an unconditional jump only the stack
            // that was brought along counts.
            if (stackAtTarget.TryGetValue(at, out var jumped))
                stack = fallsThrough ? [.. stack.Zip(jumped, static (one, other) => one == other ? one : null)] : [.. jumped];
            // Codes of two bytes begin with 0xFE: the bytes FE 01 are looked up as the short
            // 0xFE01.
            var code = S_Codes[body[at] == 0xFE ? (short)(0xFE00 | body[at + 1]) : body[at]];
            var (operand, size) = Operand(code, body, at + code.Size);
            // From here on this is the offset of the next instruction, from which jump distances
            // are counted.
            at += code.Size + size;

            var (taken, given) = (Count(code.StackBehaviourPop), Count(code.StackBehaviourPush));
            if (code == OpCodes.Call || code == OpCodes.Callvirt || code == OpCodes.Newobj)
            {
                // Tokens inside generic code resolve only with the type arguments of the
                // surrounding type and method.
                var callee = method.Module.ResolveMethod(operand, method.DeclaringType!.GetGenericArguments(), method.IsGenericMethod
                    ? method.GetGenericArguments()
                    : null)!;
                var arguments = callee.GetParameters().Length;
                yield return new(method.DeclaringType, callee, [.. stack.TakeLast(arguments)]);
                // An instance call also takes the object below its arguments. Newobj takes none
                // but leaves one, and a base constructor reached by a plain call leaves nothing.
                taken = arguments + (callee.IsStatic || code == OpCodes.Newobj ? 0 : 1);
                given = code == OpCodes.Newobj || callee is MethodInfo info && info.ReturnType != typeof(void) ? 1 : 0;
            }
            // SkipLast accepts a stack that is too short, as when a void method's return counts as
            // taking one value.
            stack = [.. stack.SkipLast(taken), .. Enumerable.Repeat(Number(code, operand), given)];
            if (code.OperandType is OperandType.InlineBrTarget or OperandType.ShortInlineBrTarget)
                stackAtTarget.TryAdd(at + operand, stack);
            else if (code == OpCodes.Switch)
                for (var target = at - 4 * operand; target < at; target += 4)
                    stackAtTarget.TryAdd(at + BitConverter.ToInt32(body, target), stack);
            // The jump table's entries are 4 bytes each and end at the next instruction: with 3
            // cases it starts 12 bytes before.
            fallsThrough = code.FlowControl is not (FlowControl.Branch or FlowControl.Return or FlowControl.Throw);
        }
    }

    /// <summary>
    /// A switch holds its number of cases and then the table, so 3 cases take 4 + 12 = 16 bytes.
    /// Short operands are signed: the byte 0xFF means -1.
    /// </summary>
    private static (int Value, int Size) Operand(OpCode code, byte[] body, int at) => code.OperandType switch
    {
        OperandType.InlineNone => (0, 0),
        OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => ((sbyte)body[at], 1),
        OperandType.InlineVar => (0, 2),
        OperandType.InlineI8 or OperandType.InlineR => (0, 8),
        OperandType.InlineSwitch => (BitConverter.ToInt32(body, at), 4 + 4 * BitConverter.ToInt32(body, at)),
        _ => (BitConverter.ToInt32(body, at), 4),
    };

    /// <summary>
    /// The short forms for -1 to 8 have consecutive codes, so the distance from the code for 0 is
    /// the number itself.
    /// </summary>
    private static int? Number(OpCode code, int operand) =>
        code == OpCodes.Ldc_I4 || code == OpCodes.Ldc_I4_S ? operand
        : code.Value >= OpCodes.Ldc_I4_M1.Value && code.Value <= OpCodes.Ldc_I4_8.Value ? code.Value - OpCodes.Ldc_I4_0.Value
        : null;

    /// <summary>The names list the values, as in Popref_popi.</summary>
    private static int Count(StackBehaviour values) =>
        values is StackBehaviour.Pop0 or StackBehaviour.Push0 ? 0 : $"{values}".Split('_').Length;

    /// <param name="Arguments">Known where they are constant numbers.</param>
    public sealed record Call(Type Caller, MethodBase Callee, int?[] Arguments);
}
