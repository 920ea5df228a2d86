using System.Net;
using System.Text;
using Microsoft.AspNetCore.Http;

namespace Server;

/// <summary>Addresses in mails that do something when a browser opens them, and then show a sentence.</summary>
internal sealed class Links(Services services)
{
    private readonly Dictionary<PathString, Func<string, string>> actions = [];

    /// <summary>Gives a name to an action that gets the secret of its address and says what the page shows.</summary>
    public void Add(string name, Func<string, string> action) => actions.Add($"/{name}", action);

    public string Url(string name, string secret) => $"{services.Addresses.Files}/{name}?{secret}";

    /// <summary>Opens a link without a browser, and gives the sentence of its page.</summary>
    public string Follow(Uri link) => Follow(actions[link.AbsolutePath], link.Query, Language.en_US);

    /// <summary>False when it is no such address.</summary>
    public async Task<bool> Open(HttpContext context)
    {
        if (!actions.TryGetValue(context.Request.Path, out var action))
            return false;
        var language = Texts.LanguageOf(context.Request.Headers.AcceptLanguage.ToString().Split(',')[0]);
        var text = Follow(action, context.Request.QueryString.Value ?? "", language);
        context.Response.ContentType = "text/html; charset=utf-8";
        await context.Response.Body.WriteAsync(Encoding.UTF8.GetBytes(PageOf(text)));
        return true;
    }

    private static string PageOf(string text) => $"""
        <!doctype html>
        <meta charset="utf-8">
        <meta name="viewport" content="width=device-width">
        <title>Brenlo</title>
        <link rel="icon" href="/sprites/App/icon.svg">
        <link rel="stylesheet" href="/html/page.css">
        <header>
          <span class="logo"><img src="/sprites/App/icon.svg" alt=""><span>Brenlo</span></span>
        </header>
        <section class="hero">
          <img class="small" src="/sprites/icons/mail.svg" alt="">
          <h2>{WebUtility.HtmlEncode(text)}</h2>
        </section>
        """;

    private string Follow(Func<string, string> action, string query, Language language)
    {
        try
        {
            return services.Database.Do(() => action(query.TrimStart('?')));
        }
        catch (Refusal refusal)
        {
            return services.Texts.Say(language, refusal.Message, refusal.Values);
        }
    }
}
