using System.Security.Cryptography;
using ProtoBuf;

namespace Harbour.boot;

/// <summary>A password as it is kept: what was typed can't be read from it, and each guess takes its time.</summary>
[ProtoContract]
public sealed class Password
{
    private const int Bytes = 32;

    [ProtoMember(1)] private byte[] salt = [];
    [ProtoMember(2)] private byte[] hash = [];
    [ProtoMember(3)] private int rounds;    // kept with each, so that a later harbour may ask for more

    private Password() { }

    public static Password Of(string typed, int rounds)
    {
        var salt = RandomNumberGenerator.GetBytes(16);
        return new Password { salt = salt, rounds = rounds, hash = Hash(typed, salt, rounds) };
    }

    public bool Is(string typed) => CryptographicOperations.FixedTimeEquals(hash, Hash(typed, salt, rounds));

    private static byte[] Hash(string typed, byte[] salt, int rounds) =>
        Rfc2898DeriveBytes.Pbkdf2(typed, salt, rounds, HashAlgorithmName.SHA512, Bytes);
}
