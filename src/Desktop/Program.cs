using Inkwell;
using SpiltInk.Desktop;

var root = Tools.FindRoot();
ContentTools.Prepare(Path.Combine(root, "content"));
if (args is ["--view", ..])
{
    ContentTools.MakePlayer();
}
if (Tools.Run(args, Path.Combine(root, "content"), Path.Combine(root, ".baked")) is { } exitCode)
{
    return exitCode;
}
Console.WriteLine("starting");
return 0;
