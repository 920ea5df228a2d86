namespace Corvane;

/// <summary>Takes a message of <see cref="EventTrigger"/>: its number first, then the values it carries.</summary>
public delegate void MessageHandler(int enumValue);

public delegate void MessageHandler<T>(int enumValue, T parameter1);

public delegate void MessageHandler<T, V>(int enumValue, T parameter1, V parameter2);

public delegate void MessageHandler<T, V, W>(int enumValue, T parameter1, V parameter2, W parameter3);

public delegate void MessageHandler<T, V, W, U>(int enumValue, T parameter1, V parameter2, W parameter3, U parameter4);
