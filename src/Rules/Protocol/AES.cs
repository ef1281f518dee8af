using System.Security.Cryptography;
using System.Text;

namespace Nivra.Rules;

/// <summary>The cipher of the game's requests. Each end is handed one with the same key.</summary>
public sealed class AES
{
    /// <summary>The key and, as the protocol wants it, the start value too.</summary>
    readonly byte[] KEY_128;

    /// <param name="AES_Key">32 characters, of which the first 16 count.</param>
    public AES(string AES_Key) => KEY_128 = IsKey(AES_Key) ? Encoding.ASCII.GetBytes(AES_Key, 0, 16)
        : throw new ArgumentException("A key is 32 ASCII characters", nameof(AES_Key));

    public static bool IsKey(string text) => text.Length == 32 && Ascii.IsValid(text);

    public static string NewKey() => Convert.ToHexString(RandomNumberGenerator.GetBytes(16));

    public string encryptAES128(string text)
    {
        using var aes = Cipher();
        return Convert.ToBase64String(aes.EncryptCbc(Encoding.UTF8.GetBytes(text), KEY_128));
    }

    public string? decryptAES128(string text)
    {
        try
        {
            using var aes = Cipher();
            return Encoding.UTF8.GetString(aes.DecryptCbc(Convert.FromBase64String(text), KEY_128));
        }
        catch (Exception error) when (error is CryptographicException or FormatException) { return null; }
    }

    Aes Cipher()
    {
        var aes = Aes.Create();
        aes.Key = KEY_128;
        return aes;
    }
}
