/*
 * Numbers the sign-in methods, of which LoginTipsResponse lists those on offer. No member is 0, so
 * an unset value matches none.
 */
namespace Qel.Protocol;

/// <summary>How a user signs in.</summary>
public enum LoginType
{
    LOGIN_TYPE_DEFAULT = 100, // phone
    LOGIN_TYPE_QQ = 101,
    LOGIN_TYPE_WECHAT = 102,
    LOGIN_TYPE_WEIBO = 103,
    LOGIN_TYPE_FACEBOOK = 104,
    LOGIN_TYPE_TWITTER = 105,
    LOGIN_TYPE_APPLE = 106,
    LOGIN_TYPE_Google = 107,
    LOGIN_TYPE_Email = 108,
    LOGIN_TYPE_TOURISTS = 999, // guest
}
