using System.Security.Cryptography;
using System.Text;

namespace Nivra.Server;

/// <summary>The cipher of the game's requests. Both ends hold the same key, a setting made on the first start.</summary>
public static class AES
{
    static byte[] key = RandomNumberGenerator.GetBytes(16);

    /// <summary>32 characters; the first 16 are the key and, as the protocol wants it, the start value too.</summary>
    public static string AES_Key { set => key = Encoding.ASCII.GetBytes(value)[..16]; }

    public static string NewKey() => Convert.ToHexString(RandomNumberGenerator.GetBytes(16));

    public static string encryptAES128(string text)
    {
        using var aes = Cipher();
        return Convert.ToBase64String(aes.EncryptCbc(Encoding.UTF8.GetBytes(text), key));
    }

    public static string? decryptAES128(string text)
    {
        try
        {
            using var aes = Cipher();
            return Encoding.UTF8.GetString(aes.DecryptCbc(Convert.FromBase64String(text), key));
        }
        catch (Exception error) when (error is CryptographicException or FormatException) { return null; }
    }

    static Aes Cipher()
    {
        var aes = Aes.Create();
        aes.Key = key;
        return aes;
    }
}
