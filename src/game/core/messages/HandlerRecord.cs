/*
 * Pairs a handler delegate with its parameter count, both of which EventTrigger checks before a
 * call.
 */
namespace Corvane;

/// <summary>How many values a handler takes.</summary>
public enum HandlerTypeEnum
{
    None_Paramter = 0,
    One_Parameter = 1,
    Two_Parameter = 2,
    Three_Parameter = 3,
    Four_Parameter = 4,
}

/// <summary>One registration on the message bus.</summary>
public sealed class HandlerRecord
{
    public HandlerRecord() { }

    public HandlerRecord(HandlerTypeEnum type, Delegate? handler) => InitialedHandlerRecord(type, handler);

    public Delegate? HandlerFunction { get; private set; }

    public HandlerTypeEnum HandlerType { get; private set; }

    public void InitialedHandlerRecord(HandlerTypeEnum type, Delegate? handler)
    {
        HandlerType = type;
        HandlerFunction = handler;
    }

    /// <summary>
    /// Changes the record in place, so a list holding it keeps its length; the null function, not
    /// the type, marks it as empty.
    /// </summary>
    public void ClearHandlerRecord() => InitialedHandlerRecord(HandlerTypeEnum.None_Paramter, null);
}
