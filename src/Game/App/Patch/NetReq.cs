namespace Nivra.Game;

/// <summary>Fetches a small document. The program's own are there at once.</summary>
static class NetReq
{
    /// <returns>Its bytes, or why there are none.</returns>
    public static async Task<(byte[]? Bytes, string? Error)> Get(string address, CancellationToken stop = default)
    {
        try
        {
            using var answer = await Web.Client.GetAsync(address, stop);
            if (!answer.IsSuccessStatusCode) return (null, $"Http Error : {(int)answer.StatusCode} {answer.ReasonPhrase}");
            var bytes = await answer.Content.ReadAsByteArrayAsync(stop);
            // Some editors mark a file as UTF-8, which the JSON reader doesn't expect.
            if (bytes is [0xEF, 0xBB, 0xBF, .. var text]) bytes = text;
            return bytes.Length > 0 ? (bytes, null) : (null, "Data Error : bytes is null or 0");
        }
        catch (Exception error) when (error is HttpRequestException or OperationCanceledException or IOException)
        {
            return (null, $"Network Error : {(error.Message == "" ? "error string is null" : error.Message)}");
        }
        catch (Exception error) when (error is InvalidOperationException or NotSupportedException or UriFormatException)
        {
            return (null, error.Message);
        }
    }
}
