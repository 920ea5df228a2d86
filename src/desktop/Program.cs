using Desktop;

// Only then does Skia paint with the widest instructions of this processor. No thread may be painting yet.
SkiaSharp.SKGraphics.Init();
Engine.NativeHeap.Limit();

return args switch
{
    ["pilot", .. var script] => Pilot.Run(script.Length > 0 ? string.Join('\n', script) : Console.In.ReadToEnd()),
    ["pack", .. var words] => Pack.Run(words),
    _ => Play.Run(args),
};
