using System.Globalization;
using SkiaSharp;
using Svg.Skia;

if (args.Length < 2)
{
    Console.Error.WriteLine("svgpng IN.svg OUT.png [SCALE]");
    return 1;
}

using var svg = new SKSvg();
if (svg.Load(args[0]) is not { } picture)
{
    Console.Error.WriteLine($"{args[0]} holds no drawing");
    return 1;
}
var bounds = picture.CullRect;
var scale = args.Length > 2 ? float.Parse(args[2], CultureInfo.InvariantCulture) : 1;
using var bitmap = new SKBitmap((int)MathF.Ceiling(bounds.Width * scale), (int)MathF.Ceiling(bounds.Height * scale));
using (var canvas = new SKCanvas(bitmap))
{
    canvas.Clear(SKColors.Transparent);
    canvas.Scale(scale);
    canvas.Translate(-bounds.Left, -bounds.Top);
    canvas.DrawPicture(picture);
}
using var file = File.Create(args[1]);
bitmap.Encode(file, SKEncodedImageFormat.Png, 100);
return 0;
