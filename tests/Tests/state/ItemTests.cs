using Client.boot;
using Client.data;
using Client.state;
using Client.state.events;
using Tests.ui;

namespace Tests.state;

public sealed class ItemTests : StateTest
{
    private static ItemProxy items => Proxies.item;

    public ItemTests() => Listen(items, ItemEvent.ITEM_ADD, ItemEvent.ITEM_RMOVE, ItemEvent.ITEM_CHANGE, ItemEvent.STOCKNUM_CHANGED);

    [Theory]
    [InlineData(1, 8, 3, "1 2 3", ItemEvent.ITEM_ADD)]
    [InlineData(1, 2, -3, "1 2 3", null)]
    [InlineData(1, 5, 0, "1 2 3", null)]
    [InlineData(1, -1, -5, "2 3", ItemEvent.ITEM_RMOVE)]
    [InlineData(4, 2, 2, "1 2 3 4", "new")]
    [InlineData(4, 0, 0, "1 2 3", null)]
    public void A_stack_grows_shrinks_comes_or_goes(int stockId, int count, int gain, string stacks, string? told)
    {
        var changes = items.UpdateItems([Stack(stockId, Samples.Book, count)]);

        Assert.Equal(gain == 0 ? [] : [gain], changes.Select(it => it.isLost ? -it.num : it.num));
        Assert.Equal(stacks, string.Join(' ', Player.itemlist.Select(it => it.stockId)));
        Assert.Equal(count > 0 ? count : null, items.GetItemByStock(stockId)?.count);
        Assert.Equal(told is null ? [ItemEvent.ITEM_CHANGE] : [told, ItemEvent.ITEM_CHANGE], Told);
    }

    [Fact]
    public void Changes_are_told_by_kind_and_no_change_is_not_told()
    {
        items.UpdateItems([]);
        items.UpdateItems([Stack(3, Samples.Cannon, 0), Stack(4, Samples.Sail, 1), Stack(1, Samples.Book, 6)]);
        Assert.Equal([ItemEvent.ITEM_ADD, "new", ItemEvent.ITEM_RMOVE, ItemEvent.ITEM_CHANGE], Told);
    }

    [Fact]
    public void Fitted_pieces_count_as_owned_but_not_as_in_the_depot()
    {
        Assert.Equal((3, 2), (items.GetItemCount(Samples.Cannon), items.GetItemCountByType(2)));
        Assert.Equal([Samples.Cannon], items.GetItemsByShip(11));
        Assert.Null(items.GetItemsByShip(0));
    }

    [Fact]
    public void An_item_is_used_only_if_it_can_be_and_its_action_may_use_the_next()
    {
        Server.With(new down.UseDepot { stockNum = 20, roleLevel = 4, money = 100, feiqian = 50, updateItem = [Stack(1, Samples.Book, 4)] });
        var (book, used) = (Player.itemlist[0], 0);
        items.UseDepot(book, () => used++);
        items.Recycle(book, 1, () => used++);
        Play(.2);
        Assert.Empty(Asked);

        ItemData.GetItem(Samples.Book)!.is_usable = true;
        items.UseDepot(book, () => items.UseDepot(book, () => used++));
        Play(.3);
        Assert.Equal(1, used);
        Assert.Equal(["失去齐射教本×1"], Chat);
    }

    [Theory]
    [InlineData(0, 25, "仓库格子增加5|失去20金币")]
    [InlineData(30, 20, "")]
    public void New_slots_are_told_and_a_refusal_changes_nothing(ushort status, int slots, string chat)
    {
        Server.With(new down.StockUnlock { stockNum = 25, feiqian = 30, tongbao = 10 }, status);
        items.StockUnlock(1);
        Play(.2);
        Assert.Equal((slots, chat, status == 0 ? 1 : 0), (Player.stockNum, string.Join('|', Chat), Told.Count));
    }
}
