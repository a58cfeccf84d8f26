using System.Net.Mime;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.ResponseCompression;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Options;

namespace SpiltInk.Server;

/// <summary>Compresses replies that are large enough to be worth it, such as the tables and texts that a game loads at its start.</summary>
internal sealed class LargeReplies(IServiceProvider services, IOptions<ResponseCompressionOptions> options) : ResponseCompressionProvider(services, options)
{
    const int Large = 8 * 1024;

    public static void AddTo(IServiceCollection services) => services
        .AddResponseCompression(options => options.MimeTypes = [MediaTypeNames.Application.Json, MediaTypeNames.Application.Xml])
        .AddSingleton<IResponseCompressionProvider, LargeReplies>();

    public override bool ShouldCompressResponse(HttpContext context)
    {
        var length = context.Response.ContentLength;
        if (length is null or < Large || AsksForPlain(context.Request) || !base.ShouldCompressResponse(context))
        {
            return false;
        }

        context.Response.Headers[FullLength.Header] = length.Value.ToString(CultureInfo.InvariantCulture);
        return true;
    }

    /// <summary>A game on the same machine names the plain form beside the others: there it is the quicker one.</summary>
    static bool AsksForPlain(HttpRequest request) =>
        request.GetTypedHeaders().AcceptEncoding.Any(form => form.Value == "identity" && form.Quality != 0);
}
