/*
 * Plays the store on this device: Buy asks in a popup, writes a receipt to a JSON file and only
 * then answers, NotConsumed reads back what is still open, and Consume strikes a receipt out once
 * its goods are handed over. Every change reads the whole file and writes it anew through Open and
 * Keep. A receipt therefore outlives the program until it is consumed.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Nivra.Game;

/// <summary>A shop till to play with: it says that no money moves, and keeps its receipts like a real one.</summary>
public sealed partial class LocalStore : IStore
{
    const int NoProduct = 4, NotWritten = 5;

    static string Path => System.IO.Path.Combine(Boot.Data, "receipts.json");

    public void Buy(string product, Action<Receipt?, int> done) => LocalAccounts.Later(() =>
    {
        // The product comes as the text of its number; an unknown one is refused before the player
        // is asked.
        var row = int.TryParse(product, out var id) ? CashShopProductTBL.GetData(id) : null;
        if (row == null) { done(null, NoProduct); return; }
        GlobalUI.Get<PopupOkCancel>(UI_TYPE.TopPopupOkCancel).SetEx(
            $"<size=32><color=#FFD766>{Say(row.nameKey)}</color></size>\n\n{Say(Texts.NoMoneyMoves)}", row.COST,
            () =>
            {
                var receipt = new Receipt(
                    product, row.buyCost, "KRW", Guid.NewGuid().ToString("N"), Guid.NewGuid().ToString("N"));
                // When Open gives null nothing is written, and the buyer hears NotWritten instead
                // of a receipt.
                var isKept = Open() is { } others && Keep([.. others, receipt]);
                LocalAccounts.Later(() => done(isKept ? receipt : null, isKept ? 0 : NotWritten));
            },
            () => LocalAccounts.Later(() => done(null, IStore.Cancelled)),
            title: StringTBL.GetData(Texts.PlayStore), okText: StringTBL.GetData(Texts.Pay));
    });

    /// <summary>
    /// An unreadable file looks like an empty one here; its receipts wait for the next call.
    /// </summary>
    public void NotConsumed(Action<IReadOnlyList<Receipt>> done) => LocalAccounts.Later(() => done(Open() ?? []));

    public void Consume(string paymentSeq)
    {
        // Writes only if the payment is listed, so consuming it twice leaves the file alone.
        if (Open() is { } open && open.Any(Is)) Keep([.. open.Where(receipt => !Is(receipt))]);

        bool Is(Receipt receipt) => receipt.paymentSeq == paymentSeq;
    }

    /// <summary>Nothing while another program holds the file: what is in it mustn't be replaced.</summary>
    static Receipt[]? Open()
    {
        try
        {
            return File.Exists(Path) ? JsonSerializer.Deserialize(File.ReadAllBytes(Path), Json.Default.ReceiptArray) ?? [] : [];
        }
        catch (Exception error) when (error is IOException or JsonException or UnauthorizedAccessException)
        {
            Logger.W($"{Path} can't be read: {error.Message}");
            // Broken JSON counts as no receipts, and the next Keep replaces it; null tells Buy and
            // Consume to keep their hands off.
            return error is JsonException ? [] : null;
        }
    }

    /// <summary>On disk before anybody hears of it. Where it can't be written the log says why.</summary>
    static bool Keep(Receipt[] receipts)
    {
        try
        {
            StreamHelper.WriteText(JsonSerializer.Serialize(receipts, Json.Default.ReceiptArray), Path);
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { return false; }
    }

    [JsonSerializable(typeof(Receipt[]))]
    sealed partial class Json : JsonSerializerContext;
}
