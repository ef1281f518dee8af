using System.Net;

namespace Nivra.Game;

/// <summary>Fetches files of the game by their address.</summary>
static class Web
{
    /// <summary>The host that is this program: nothing of that name can exist on a network.</summary>
    public const string Here = "http://nivra.invalid";

    /// <summary>Tests put their own answers before it.</summary>
    public static HttpClient Client { get; set; } = new(new OwnFiles())
    {
        Timeout = TimeSpan.FromSeconds(30), MaxResponseContentBufferSize = HttpTransport.Longest,
    };

    /// <summary>Where the program keeps its own lists, and the indexes of its bundles.</summary>
    public static string OwnFile(string name) => Path.Combine(Assets.Folder(), "bundles", name);

    /// <summary>The game is complete as it comes: for its own host it answers itself, from the baked content.</summary>
    sealed class OwnFiles() : DelegatingHandler(new SocketsHttpHandler())
    {
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken stop)
        {
            if (request.RequestUri is not { Host: "nivra.invalid" } address) return base.SendAsync(request, stop);
            var name = Path.GetFileName(address.AbsolutePath);
            var bundle = name.EndsWith(".u3", StringComparison.Ordinal);
            var file = OwnFile(bundle ? name[..^3] : name);
            return Task.FromResult(!File.Exists(file) ? new(HttpStatusCode.NotFound) : new HttpResponseMessage
            {
                Content = bundle ? new StreamContent(new Joined(file)) : new ByteArrayContent(File.ReadAllBytes(file)),
            });
        }
    }

    /// <summary>A bundle as it would come over a line: its index, and the files named there one after the other.</summary>
    sealed class Joined(string index) : Stream
    {
        readonly Queue<string> files = new(File.ReadLines(index)
            .Where(line => line.StartsWith("file ", StringComparison.Ordinal))
            .Select(line => Path.Combine(Assets.Folder(), line.Split(' ')[1]))
            .Prepend(index));
        FileStream? open;

        public override int Read(byte[] buffer, int offset, int count)
        {
            while (open != null || files.Count > 0)
            {
                open ??= File.OpenRead(files.Dequeue());
                if (open.Read(buffer, offset, count) is > 0 and var read) return read;
                open.Dispose();
                open = null;
            }
            return 0;
        }

        protected override void Dispose(bool disposing)
        {
            open?.Dispose();
            base.Dispose(disposing);
        }

        public override bool CanRead => true;
        public override bool CanSeek => false;
        public override bool CanWrite => false;
        public override long Length => throw new NotSupportedException();
        public override long Position { get => throw new NotSupportedException(); set => throw new NotSupportedException(); }
        public override void Flush() { }
        public override long Seek(long offset, SeekOrigin origin) => throw new NotSupportedException();
        public override void SetLength(long value) => throw new NotSupportedException();
        public override void Write(byte[] buffer, int offset, int count) => throw new NotSupportedException();
    }
}
