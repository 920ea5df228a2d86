using Desktop;

return args switch
{
    ["pilot", .. var script] => Pilot.Run(script.Length > 0 ? string.Join('\n', script) : Console.In.ReadToEnd()),
    _ => Play.Run(args),
};
