using System.Text.Json;
using System.Text.Json.Serialization;

namespace Client.boot.signin;

/// <summary>
/// One question to the operator's web services. It always ends, with an answer or with null: a server that can't be reached,
/// that says nothing for as long as a player waits, or that answers with anything else than what was asked for.
/// </summary>
public sealed class Question<T> : Loader where T : class
{
    public const float Patience = 20;

    private static readonly JsonSerializerOptions Reading = new() { NumberHandling = JsonNumberHandling.AllowReadingFromString };

    private Action<T?>? answered;   // null: it has ended

    /// <param name="patience">Seconds.</param>
    public Question(string url, Action<T?> answered, IEnumerable<KeyValuePair<string, string>>? form = null, float patience = Patience) : base(url, form)
    {
        this.answered = answered;
        AddEventListener(Event.COMPLETE, _ => End(Read()));
        AddEventListener(Event.ERROR, _ => End(null));
        Core.delay.SetTimeOut(GiveUp, patience);
    }

    /// <summary>Too many wrong passwords: the service wants to hear nothing more for a while.</summary>
    public bool isTooOften => www?.error?.StartsWith("429", StringComparison.Ordinal) == true;

    /// <summary>Nobody wants to know any more.</summary>
    public void Drop()
    {
        answered = null;
        Release();
    }

    private void GiveUp()
    {
        if (answered is null) return;
        Log.C("No answer in time");
        Release();
        End(null);
    }

    private void End(T? answer)
    {
        var call = answered;
        answered = null;
        call?.Invoke(answer);
    }

    private T? Read()
    {
        try
        {
            return JsonSerializer.Deserialize<T>(www!.text, Reading);
        }
        catch (JsonException)
        {
            Log.C("The answer can't be read");
            return null;
        }
    }
}
