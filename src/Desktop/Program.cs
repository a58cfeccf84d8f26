using Inkwell;

var root = Tools.FindRoot();
if (Tools.Run(args, Path.Combine(root, "content"), Path.Combine(root, ".baked")) is { } exitCode)
{
    return exitCode;
}
Console.WriteLine("starting");
return 0;
