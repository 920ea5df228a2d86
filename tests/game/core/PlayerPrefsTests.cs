/*
 * Checks that PlayerPrefsManager gives values back in the types they were stored in, records the
 * keys it wrote, rejects missing keys and keeps secrets unreadable on disk. Restart stands between
 * writing and reading where a value has to survive the end of the app. Two tests look past the
 * manager, at the raw preferences and at the file itself, and therefore call Save first.
 */
namespace Game.Tests.Core;

public class PlayerPrefsTests : AppWorld
{
    [Fact]
    public void Values_come_back_in_their_own_types()
    {
        // 2^53 + 1 is the first whole number that a double can't hold, so a detour through one
        // would show.
        PlayerPrefsManager.SetLong("long", (1L << 53) + 1);
        PlayerPrefsManager.SetUInt("uint", uint.MaxValue);
        PlayerPrefsManager.SetFloat("float", 1);
        PlayerPrefsManager.SetString("text", "not a number");
        Restart();

        Assert.Equal((1L << 53) + 1, PlayerPrefsManager.GetLong("long", 0));
        Assert.Equal(uint.MaxValue, PlayerPrefsManager.GetUInt("uint", 0));
        // The same 32 bits read as a signed number give -1.
        Assert.Equal(-1, PlayerPrefsManager.GetInt("uint", 0));
        Assert.Equal(1, PlayerPrefsManager.GetFloat("float", 0));
        Assert.Equal(7, PlayerPrefsManager.GetLong("text", 7));
        // Above zero is true, zero and below is false, except -1, which stands for no value and
        // yields the default.
        foreach (var (stored, defaultValue, expected) in new[]
        {
            (5, false, true),
            (0, true, false),
            (-2, true, false),
            (-1, true, true),
            (-1, false, false),
        })
        {
            PlayerPrefsManager.SetInt("bool", stored);
            Assert.Equal(expected, PlayerPrefsManager.Getbool("bool", defaultValue));
        }
    }

    [Fact]
    public void Written_keys_are_remembered_and_read_defaults_are_stored()
    {
        PlayerPrefsManager.SetInt("first", 1);
        Restart();
        Assert.Equal(0, PlayerPrefsManager.GetInt("asked", 0));
        Assert.True(PlayerPrefsManager.HasKey("asked"));
        PlayerPrefsManager.SetBool("second", true);
        PlayerPrefsManager.Save();
        // The key that was only asked for exists with its default, but isn't in the record of
        // written keys; first is still there from before the restart.
        Assert.Equal("""["first","second"]""", Keys());

        PlayerPrefsManager.DeleteKey("first");
        PlayerPrefsManager.Save();
        Assert.Equal("""["second"]""", Keys());
        Assert.False(PlayerPrefsManager.HasKey("first"));

        PlayerPrefsManager.SetUInt("", 1);
        PlayerPrefsManager.SetString(null, "");
        Assert.False(PlayerPrefsManager.HasKey(null));
        // An empty or null key is logged and nothing is thrown. The unsigned setter reports as
        // SetInt, through which it stores.
        Assert.Equal(["SetInt Fail,Parameter is null", "SetString Fail,Parameter is null", "HasKey Fail,Parameter is null"], Errors);

        static string Keys() => Preferences.TryGet("__totalPlayerPrefsKeyRecordKeys", out string keys) ? keys : "";
    }

    [Fact]
    public void Tokens_and_the_login_answer_are_secret()
    {
        string[] secret =
        [
            PlayerPrefsKeyDefine.LastRecordAuthorToken,
            string.Format(PlayerPrefsKeyDefine.LastRecordToken, 12),
            PlayerPrefsKeyDefine.userLoginInfo,
        ];
        string[] open = [string.Format(PlayerPrefsKeyDefine.LastRecordTokenExpires, 12), PlayerPrefsKeyDefine.LastRecordUserID];
        foreach (var key in secret.Concat(open))
            PlayerPrefsManager.SetString(key, "value of " + key);
        // The file is read next, so the values must have been written by then.
        PlayerPrefsManager.Save();

        var file = File.ReadAllText(Path.Combine(Host.DataFolder, "preferences.json"));

        // Only the values of the open keys may be found in the file as plain text. The order is
        // that of the joined list, which matches open.
        Assert.Equal(open, secret.Concat(open).Where(key => file.Contains("value of " + key)));
        Assert.Equal("value of userLoginInfo", PlayerPrefsManager.GetString("userLoginInfo", ""));
    }
}
