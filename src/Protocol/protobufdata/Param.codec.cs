// Written by tools/Records from its catalogue. Change the catalogue, not this file.
#nullable enable
using ProtoBuf;
using Protocol;

namespace protobufdata;

partial class Param
{
    /// <summary>
    /// Writes the root record, in which each table has a fixed field number from 1 to 84 with no
    /// gaps. The number is the table's identity in stored data: renumbering one would make existing
    /// data load into a different table or fail to parse. A new table takes the next free number,
    /// 85, and needs a line here and a case in Read.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        // The one table that is a list of plain strings, hence Texts here and in Read. The other
        // 83 are lists of nested records.
        to.Texts(1, badwords_grelt);
        to.Records(2, camp);
        to.Records(3, city);
        to.Records(4, scene);
        to.Records(5, road);
        to.Records(6, ship);
        to.Records(7, level);
        to.Records(8, goods);
        to.Records(9, gcity);
        to.Records(10, variable);
        to.Records(11, vip);
        to.Records(12, item);
        to.Records(13, kungfu);
        to.Records(14, compose);
        to.Records(15, commando);
        // From number 16 on, a field key needs two bytes. A protobuf key is the number times 8
        // plus the wire type, 2 for length-delimited data: field 15 gives 122 and fits in one
        // byte, field 16 gives 130 and does not. The cost is paid for each element.
        to.Records(16, upstar);
        to.Records(17, excite);
        to.Records(18, name);
        to.Records(19, fuben);
        to.Records(20, strengthen);
        to.Records(21, supgrade);
        to.Records(22, text);
        to.Records(23, fuben_tab);
        to.Records(24, main_task);
        to.Records(25, daily_task);
        to.Records(26, reward_task);
        to.Records(27, achievement);
        to.Records(28, dialogset);
        to.Records(29, dialog);
        to.Records(30, btn);
        to.Records(31, role_names);
        to.Records(32, dare_award);
        to.Records(33, activity);
        to.Records(34, fsa);
        to.Records(35, sign);
        to.Records(36, share);
        to.Records(37, card);
        to.Records(38, card_cost);
        to.Records(39, formula);
        to.Records(40, cardbag);
        to.Records(41, item_var);
        to.Records(42, guide_type);
        to.Records(43, guide_table);
        to.Records(44, tips_table);
        to.Records(45, time_award);
        to.Records(46, yuanyang_open);
        to.Records(47, level_award);
        to.Records(48, item_type);
        to.Records(49, stock_class);
        to.Records(50, formula_material);
        to.Records(51, yuanyang_gcity);
        to.Records(52, diaobao);
        to.Records(53, invitecode_award);
        to.Records(54, friend_award);
        to.Records(55, yuanyang_compete);
        to.Records(56, compete_cost);
        to.Records(57, formula_jewel);
        to.Records(58, formula_badge);
        to.Records(59, upcapacity);
        to.Records(60, tt_point);
        to.Records(61, tt_diamond);
        to.Records(62, title_task);
        to.Records(63, title);
        to.Records(64, kungfu_guide);
        to.Records(65, captain_combo);
        to.Records(66, lost_type);
        to.Records(67, kungfu_type);
        to.Records(68, captain_combo_add);
        to.Records(69, resolve);
        to.Records(70, fuse_tab);
        to.Records(71, fuse);
        to.Records(72, taozhuang_effect);
        to.Records(73, taozhuang);
        to.Records(74, zhengba_group);
        to.Records(75, zhengba_final);
        to.Records(76, yuanyang_activity);
        to.Records(77, act4_attack_award);
        to.Records(78, act4_damage_award);
        to.Records(79, act4_draw_pool);
        to.Records(80, india_explore);
        to.Records(81, formula_upcapacity);
        to.Records(82, challenge_stage_rewards);
        to.Records(83, challenge_ranking_rewards);
        to.Records(84, skin);
    }

    /// <summary>
    /// Called with one field number at a time, so the tables may arrive in any order and some may
    /// be missing. A table whose number does not turn up keeps whatever list the property already
    /// held.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            // The list read so far goes in and the returned list is stored. Dropping the argument
            // would cut the helper off from elements gathered earlier when the field occurs in
            // several places in the input.
            case 1: badwords_grelt = from.Texts(badwords_grelt); return true;
            // Each element of a repeated record field carries its own key on the wire. A table
            // with three rows is therefore three occurrences of field 2, which must all end up in
            // the same list.
            case 2: camp = from.Records(camp); return true;
            case 3: city = from.Records(city); return true;
            case 4: scene = from.Records(scene); return true;
            case 5: road = from.Records(road); return true;
            case 6: ship = from.Records(ship); return true;
            case 7: level = from.Records(level); return true;
            case 8: goods = from.Records(goods); return true;
            case 9: gcity = from.Records(gcity); return true;
            case 10: variable = from.Records(variable); return true;
            case 11: vip = from.Records(vip); return true;
            case 12: item = from.Records(item); return true;
            case 13: kungfu = from.Records(kungfu); return true;
            case 14: compose = from.Records(compose); return true;
            case 15: commando = from.Records(commando); return true;
            case 16: upstar = from.Records(upstar); return true;
            case 17: excite = from.Records(excite); return true;
            // Here name is a list of records. The nested types that declare their own name, such
            // as Item and Ship, hold a string there; inside those types the inner member hides
            // this one.
            case 18: name = from.Records(name); return true;
            case 19: fuben = from.Records(fuben); return true;
            case 20: strengthen = from.Records(strengthen); return true;
            case 21: supgrade = from.Records(supgrade); return true;
            // This list shares its name with string members of Text, Dialog and TipsTable. The
            // helper shows which is meant: Records for the table, Text for a string.
            case 22: text = from.Records(text); return true;
            case 23: fuben_tab = from.Records(fuben_tab); return true;
            case 24: main_task = from.Records(main_task); return true;
            case 25: daily_task = from.Records(daily_task); return true;
            case 26: reward_task = from.Records(reward_task); return true;
            case 27: achievement = from.Records(achievement); return true;
            case 28: dialogset = from.Records(dialogset); return true;
            case 29: dialog = from.Records(dialog); return true;
            case 30: btn = from.Records(btn); return true;
            case 31: role_names = from.Records(role_names); return true;
            case 32: dare_award = from.Records(dare_award); return true;
            case 33: activity = from.Records(activity); return true;
            case 34: fsa = from.Records(fsa); return true;
            case 35: sign = from.Records(sign); return true;
            case 36: share = from.Records(share); return true;
            case 37: card = from.Records(card); return true;
            case 38: card_cost = from.Records(card_cost); return true;
            case 39: formula = from.Records(formula); return true;
            case 40: cardbag = from.Records(cardbag); return true;
            case 41: item_var = from.Records(item_var); return true;
            case 42: guide_type = from.Records(guide_type); return true;
            case 43: guide_table = from.Records(guide_table); return true;
            case 44: tips_table = from.Records(tips_table); return true;
            case 45: time_award = from.Records(time_award); return true;
            case 46: yuanyang_open = from.Records(yuanyang_open); return true;
            case 47: level_award = from.Records(level_award); return true;
            case 48: item_type = from.Records(item_type); return true;
            case 49: stock_class = from.Records(stock_class); return true;
            case 50: formula_material = from.Records(formula_material); return true;
            case 51: yuanyang_gcity = from.Records(yuanyang_gcity); return true;
            case 52: diaobao = from.Records(diaobao); return true;
            case 53: invitecode_award = from.Records(invitecode_award); return true;
            case 54: friend_award = from.Records(friend_award); return true;
            case 55: yuanyang_compete = from.Records(yuanyang_compete); return true;
            case 56: compete_cost = from.Records(compete_cost); return true;
            case 57: formula_jewel = from.Records(formula_jewel); return true;
            case 58: formula_badge = from.Records(formula_badge); return true;
            case 59: upcapacity = from.Records(upcapacity); return true;
            case 60: tt_point = from.Records(tt_point); return true;
            case 61: tt_diamond = from.Records(tt_diamond); return true;
            case 62: title_task = from.Records(title_task); return true;
            case 63: title = from.Records(title); return true;
            case 64: kungfu_guide = from.Records(kungfu_guide); return true;
            case 65: captain_combo = from.Records(captain_combo); return true;
            case 66: lost_type = from.Records(lost_type); return true;
            case 67: kungfu_type = from.Records(kungfu_type); return true;
            case 68: captain_combo_add = from.Records(captain_combo_add); return true;
            case 69: resolve = from.Records(resolve); return true;
            case 70: fuse_tab = from.Records(fuse_tab); return true;
            case 71: fuse = from.Records(fuse); return true;
            case 72: taozhuang_effect = from.Records(taozhuang_effect); return true;
            case 73: taozhuang = from.Records(taozhuang); return true;
            case 74: zhengba_group = from.Records(zhengba_group); return true;
            case 75: zhengba_final = from.Records(zhengba_final); return true;
            case 76: yuanyang_activity = from.Records(yuanyang_activity); return true;
            case 77: act4_attack_award = from.Records(act4_attack_award); return true;
            case 78: act4_damage_award = from.Records(act4_damage_award); return true;
            case 79: act4_draw_pool = from.Records(act4_draw_pool); return true;
            case 80: india_explore = from.Records(india_explore); return true;
            case 81: formula_upcapacity = from.Records(formula_upcapacity); return true;
            case 82: challenge_stage_rewards = from.Records(challenge_stage_rewards); return true;
            case 83: challenge_ranking_rewards = from.Records(challenge_ranking_rewards); return true;
            case 84: skin = from.Records(skin); return true;
            // Returns before touching the reader, so the unknown field's payload is still unread.
            // Data holding a field 85 would reach this branch, and the caller has to skip or keep
            // it before asking for the next field.
            default: return false;
        }
    }
}

partial class Param { partial class ItemCount
{
    /// <summary>
    /// Two integers under numbers 1 and 2. With itemsn 5 and count 3 the protobuf form is the bytes
    /// 08 05 10 03: key for field 1, value, key for field 2, value.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, itemsn);
        to.Int32(2, count);
    }

    /// <summary>
    /// The two integers differ on the wire by key only, so the case labels have to follow Write
    /// exactly; exchanging them would turn 5 of one into 5 of the other without an error.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: itemsn = from.Int32(); return true;
            case 2: count = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class IdNum
{
    /// <summary>
    /// Has the same layout on the wire as ItemCount: an integer at 1 and one at 2. The bytes do not
    /// say which type they hold, so the element type declared on the containing list decides, and
    /// changing that type would still parse while filling differently named members.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, num);
    }

    /// <summary>
    /// A second occurrence of either number overwrites the first, since the cases assign plain
    /// values and do not accumulate. The last one in the input wins.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: num = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class Item
{
    /// <summary>
    /// Fields 1 to 43 are numbered without gaps, in mixed kinds. Lists sit among scalars at 17 and
    /// 34, and flags at 7, 8, 12, 13 and 39, so the helper has to be checked line by line when the
    /// layout changes.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Text(2, name);
        to.Text(3, resid);
        to.Int32(4, quality);
        to.Int32(5, type);
        to.Int32(6, level);
        // Bool and Int32 both travel as varints, so the wire type would not reveal a mix-up
        // between this flag and a neighbouring integer. The helper and number have to match the
        // case in Read.
        to.Bool(7, is_usable);
        to.Bool(8, is_recycle);
        to.Int32(9, price);
        to.Int32(10, price_tongbao);
        to.Text(11, intro);
        to.Bool(12, is_trade);
        to.Bool(13, overlap);
        to.Int32(14, rare);
        to.Int32(15, require_level);
        to.Int32(16, life_add);
        // A list of integers, although the neighbouring life_add and defense_add are single
        // values. In Commando, Supgrade, Upcapacity and CaptainCombo the member of this name is a
        // single integer, so code cannot be carried over between them unchanged.
        to.Int32s(17, attack_add);
        to.Int32(18, defense_add);
        to.Int32(19, a_spd_add);
        to.Int32(20, volume_add);
        to.Int32(21, speed_add);
        to.Int32(22, hit_add);
        to.Int32(23, dodge_add);
        to.Int32(24, require_kungfu);
        to.Int32(25, fee);
        to.Int32(26, kungfuid);
        to.Int32(27, price_transfer);
        to.Int32(28, ship_exp);
        to.Int32(29, money);
        to.Int32(30, feiqian);
        to.Int32(31, honor);
        to.Int32(32, captain_exp);
        to.Int32(33, sell_num);
        // A list of nested records inside the record itself. The name item is also the root
        // table's name, and inside this type it refers to this member.
        to.Records(34, item);
        to.Int32(35, value);
        to.Int32(36, fb_num);
        to.Int32(37, shell);
        to.Int32(38, pearl);
        to.Bool(39, is_robbed);
        to.Int32(40, starfish);
        to.Int32(41, accu_add);
        to.Int32(42, glory);
        to.Int32(43, horn);
    }

    /// <summary>
    /// Most members take one value and are replaced on a repeated number. The exceptions are
    /// attack_add and item, which are passed to their helpers and stored back.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: name = from.Text(); return true;
            case 3: resid = from.Text(); return true;
            case 4: quality = from.Int32(); return true;
            case 5: type = from.Int32(); return true;
            case 6: level = from.Int32(); return true;
            case 7: is_usable = from.Bool(); return true;
            case 8: is_recycle = from.Bool(); return true;
            case 9: price = from.Int32(); return true;
            case 10: price_tongbao = from.Int32(); return true;
            case 11: intro = from.Text(); return true;
            case 12: is_trade = from.Bool(); return true;
            case 13: overlap = from.Bool(); return true;
            case 14: rare = from.Int32(); return true;
            case 15: require_level = from.Int32(); return true;
            case 16: life_add = from.Int32(); return true;
            // The one integer list in this record. Reading it with Int32 would fit neither the
            // declared list nor a packed block.
            case 17: attack_add = from.Int32s(attack_add); return true;
            case 18: defense_add = from.Int32(); return true;
            case 19: a_spd_add = from.Int32(); return true;
            case 20: volume_add = from.Int32(); return true;
            case 21: speed_add = from.Int32(); return true;
            case 22: hit_add = from.Int32(); return true;
            case 23: dodge_add = from.Int32(); return true;
            case 24: require_kungfu = from.Int32(); return true;
            case 25: fee = from.Int32(); return true;
            case 26: kungfuid = from.Int32(); return true;
            case 27: price_transfer = from.Int32(); return true;
            case 28: ship_exp = from.Int32(); return true;
            case 29: money = from.Int32(); return true;
            case 30: feiqian = from.Int32(); return true;
            case 31: honor = from.Int32(); return true;
            case 32: captain_exp = from.Int32(); return true;
            case 33: sell_num = from.Int32(); return true;
            case 34: item = from.Records(item); return true;
            case 35: value = from.Int32(); return true;
            case 36: fb_num = from.Int32(); return true;
            case 37: shell = from.Int32(); return true;
            case 38: pearl = from.Int32(); return true;
            case 39: is_robbed = from.Bool(); return true;
            case 40: starfish = from.Int32(); return true;
            case 41: accu_add = from.Int32(); return true;
            case 42: glory = from.Int32(); return true;
            case 43: horn = from.Int32(); return true;
            // Numbers above 43 end here, so a row written with more fields than this reader knows
            // reports false for each of them and leaves the known members as they are.
            default: return false;
        }
    }
} }

partial class Param { partial class ItemType
{
    /// <summary>
    /// An integer at 1 and a string at 2. FuseTab, GuideType and LostType use the same layout, so a
    /// row of one would parse as a row of another; the table's number in the root record keeps them
    /// apart.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Text(2, name);
    }

    /// <summary>
    /// Name stays at its previous value if field 2 is missing, because no code here resets members
    /// before reading. Reading into a reused instance would therefore mix old and new values.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: name = from.Text(); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class StockClass
{
    /// <summary>
    /// Here type is a list of integers, so one row can carry several type values. Item and Goods
    /// hold a single integer under the same name.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Text(2, name);
        to.Int32(3, order);
        to.Int32s(4, type);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: name = from.Text(); return true;
            case 3: order = from.Int32(); return true;
            // Passing the current list matters for unpacked data, where the values 3 and 7 come as
            // two separate occurrences of field 4 and both belong in the same list.
            case 4: type = from.Int32s(type); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class Strengthen
{
    /// <summary>
    /// Eight integer fields, of which number 5 is a list. The others are single values, including
    /// absolutely_succ, which is written as an integer and not as a flag.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, slevel);
        to.Int32(2, y);
        to.Int32(3, cost);
        to.Int32(4, snum_succ);
        // The counterpart snum_succ at 4 is one integer while this is a list, so the two cannot be
        // treated alike by code that reads the record.
        to.Int32s(5, snum_fail);
        to.Int32(6, absolutely_succ);
        to.Int32(7, require_vip);
        to.Int32(8, max_succ);
    }

    /// <summary>
    /// Fields 4 and 5 need different helpers despite their similar names: 4 replaces a value, 5
    /// continues a list.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: slevel = from.Int32(); return true;
            case 2: y = from.Int32(); return true;
            case 3: cost = from.Int32(); return true;
            case 4: snum_succ = from.Int32(); return true;
            case 5: snum_fail = from.Int32s(snum_fail); return true;
            case 6: absolutely_succ = from.Int32(); return true;
            case 7: require_vip = from.Int32(); return true;
            case 8: max_succ = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class Supgrade
{
    /// <summary>
    /// The additions run attack, defense, life here, at 4, 5 and 6. Commando, Upcapacity and
    /// CaptainCombo write life first, so numbers copied from one of those types would put the
    /// values into the wrong members.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, slevel);
        to.Int32s(2, quality);
        to.Int32(3, price);
        to.Int32(4, attack_add);
        to.Int32(5, defense_add);
        to.Int32(6, life_add);
        to.Int32(7, a_spd_add);
        to.Int32(8, require_level);
    }

    /// <summary>
    /// Wrongly exchanged numbers among fields 3 to 8 would go unnoticed, as they are all plain
    /// 32-bit integers. Compare them with Write whenever one is moved.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: slevel = from.Int32(); return true;
            // Quality is a list in this record, whereas Item, Goods and Ship read it as one
            // integer.
            case 2: quality = from.Int32s(quality); return true;
            case 3: price = from.Int32(); return true;
            case 4: attack_add = from.Int32(); return true;
            case 5: defense_add = from.Int32(); return true;
            case 6: life_add = from.Int32(); return true;
            case 7: a_spd_add = from.Int32(); return true;
            case 8: require_level = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class Resolve
{
    /// <summary>
    /// Two integers followed by a floating-point value. A protobuf float is always four bytes after
    /// its key, so field 3 takes five bytes here: key 3 times 8 plus 5, which is 29, and the four
    /// bytes of the value.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, product);
        to.Float(3, x);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: product = from.Int32(); return true;
            // Float and Int32 have different wire types. Switching this member to an integer would
            // make existing data unreadable for the field, even though the number stays the same.
            case 3: x = from.Float(); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class FuseTab
{
    /// <summary>
    /// The integer in this record and the tab member of Fuse are both plain 32-bit values; nothing
    /// in the codec checks that a row referred to exists, so that is left to the code using the
    /// tables.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Text(2, name);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: name = from.Text(); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class Fuse
{
    /// <summary>
    /// The list of records at 3 sits between scalars. Formula and FormulaMaterial also keep product
    /// at 2 and material at 3, but their field 4 has another meaning, so the layouts agree just up
    /// to number 3.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, product);
        to.Records(3, material);
        to.Int32(4, price);
        to.Int32(5, tab);
        to.Int32(6, order);
        to.Int32(7, require_level);
    }

    /// <summary>
    /// The rows in material may be interleaved with other fields in the input. Each call handles
    /// its own number, so the list is still collected and the scalars are still set.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: product = from.Int32(); return true;
            // Elements are added through the list passed in, while the scalar cases around it
            // replace their value.
            case 3: material = from.Records(material); return true;
            case 4: price = from.Int32(); return true;
            case 5: tab = from.Int32(); return true;
            case 6: order = from.Int32(); return true;
            case 7: require_level = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class Taozhuang
{
    /// <summary>
    /// Combines strings, an integer list at 5 and a record list at 6. The equipment values are
    /// stored as bare integers, not nested records, so a row holds numbers and not the data of the
    /// things they refer to.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Text(2, name);
        to.Int32(3, quality);
        to.Text(4, intro);
        to.Int32s(5, equipment);
        to.Records(6, effect);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: name = from.Text(); return true;
            case 3: quality = from.Int32(); return true;
            case 4: intro = from.Text(); return true;
            case 5: equipment = from.Int32s(equipment); return true;
            // At this level effect is a list of records. The nested Effect type has an integer
            // with the same name, which hides this one inside that type.
            case 6: effect = from.Records(effect); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class Taozhuang { partial class Effect
{
    /// <summary>
    /// Written as a nested record within a Taozhuang row, so field numbers start again at 1. Number
    /// 2 here has nothing to do with number 2 of the enclosing row, which is a string.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, x);
        to.Int32(2, effect);
    }

    /// <summary>
    /// The enclosing record's field numbers never reach this method; the tag passed in is relative
    /// to the nested record, which is why 1 and 2 can be reused.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: x = from.Int32(); return true;
            case 2: effect = from.Int32(); return true;
            default: return false;
        }
    }
} } }

partial class Param { partial class TaozhuangEffect
{
    /// <summary>
    /// Two integers and a list of records. The member param is a list of records here, a list of
    /// integers in Task, Dialogset and Title, and one integer in Share.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, type);
        to.Records(3, param);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: type = from.Int32(); return true;
            // The list is carried through the call, so several occurrences of field 3 build up one
            // list of parameters in the order in which they are read.
            case 3: param = from.Records(param); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class TaozhuangEffect { partial class Param
{
    /// <summary>
    /// This nested type has the same name as the root type. Inside TaozhuangEffect the simple name
    /// Param means this one, so the root has to be written with its namespace there.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, name);
        to.Float(2, value);
        to.Text(3, name2);
    }

    /// <summary>
    /// Name and name2 have separate numbers, 1 and 3, with the float between them. Reading by
    /// number means that the gap between the two strings has no effect.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: name = from.Text(); return true;
            case 2: value = from.Float(); return true;
            case 3: name2 = from.Text(); return true;
            default: return false;
        }
    }
} } }

partial class Param { partial class Goods
{
    /// <summary>
    /// Ten scalar fields without any list, so each number is expected at most once per row. The
    /// three unlock members are spread over 5, 8 and 10 and are not adjacent; look for all three
    /// when changing them.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Text(2, name);
        to.Text(3, resid);
        to.Int32(4, quality);
        to.Int32(5, unlock_cost);
        to.Text(6, intro);
        to.Int32(7, campid);
        to.Int32(8, unlock_formula);
        to.Int32(9, type);
        to.Int32(10, unlock_level);
    }

    /// <summary>
    /// If a number does occur twice, the later value replaces the earlier one, which is how
    /// protobuf defines single-valued fields.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: name = from.Text(); return true;
            case 3: resid = from.Text(); return true;
            case 4: quality = from.Int32(); return true;
            case 5: unlock_cost = from.Int32(); return true;
            case 6: intro = from.Text(); return true;
            case 7: campid = from.Int32(); return true;
            case 8: unlock_formula = from.Int32(); return true;
            case 9: type = from.Int32(); return true;
            case 10: unlock_level = from.Int32(); return true;
            // Reached for numbers outside 1 to 10, with the members untouched and the payload not
            // consumed.
            default: return false;
        }
    }
} }

partial class Param { partial class Ship
{
    /// <summary>
    /// The two links between rows differ in kind: prev_id is one integer, but next_id is a list of
    /// strings. Code that follows them has to convert the strings before comparing them with the
    /// integer id of another row.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Text(2, name);
        to.Int32(3, prev_id);
        to.Texts(4, next_id);
        to.Int32(5, grade);
        to.Text(6, resid);
        // An integer here, although resid on the line above is a string and bodyresid in Commando
        // and Skin is a string as well. Using Text for this field would change its wire type and
        // break existing data.
        to.Int32(7, bodyresid);
        to.Int32(8, level);
        to.Int32(9, level_max);
        to.Int32(10, price);
        to.Text(11, intro);
        to.Int32(12, quality);
        to.Int32(13, lifemax);
        to.Int32(14, attack);
        to.Int32(15, defense);
        to.Int32(16, a_spd);
        to.Int32(17, volume);
        to.Int32(18, speed);
        to.Int32(19, compose_max);
        // Written through the list helper, so the member can hold several nested records, though
        // its name is singular.
        to.Records(20, equip_num);
        to.Int32(21, staff_num);
    }

    /// <summary>
    /// Numbers 1 to 21 are covered without gaps. Field 4 and field 20 continue a list, and the
    /// others replace a single value.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: name = from.Text(); return true;
            case 3: prev_id = from.Int32(); return true;
            // Repeated strings are never packed in protobuf: with two entries, field 4 occurs
            // twice, each time with its own key and length. The list passed in holds them
            // together.
            case 4: next_id = from.Texts(next_id); return true;
            case 5: grade = from.Int32(); return true;
            case 6: resid = from.Text(); return true;
            case 7: bodyresid = from.Int32(); return true;
            case 8: level = from.Int32(); return true;
            case 9: level_max = from.Int32(); return true;
            case 10: price = from.Int32(); return true;
            case 11: intro = from.Text(); return true;
            case 12: quality = from.Int32(); return true;
            case 13: lifemax = from.Int32(); return true;
            case 14: attack = from.Int32(); return true;
            case 15: defense = from.Int32(); return true;
            case 16: a_spd = from.Int32(); return true;
            case 17: volume = from.Int32(); return true;
            case 18: speed = from.Int32(); return true;
            case 19: compose_max = from.Int32(); return true;
            case 20: equip_num = from.Records(equip_num); return true;
            case 21: staff_num = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class Ship { partial class EquipNum
{
    /// <summary>
    /// Six separate integers instead of a list, so the meaning of a value comes from its field
    /// number. Adding a further kind takes a new number, 7, plus a new member, and rows written
    /// before would leave that member at its initial value.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cang);
        to.Int32(2, jia);
        to.Int32(3, dan);
        to.Int32(4, fan);
        to.Int32(5, xiang);
        to.Int32(6, pao);
    }

    /// <summary>
    /// All six values have the same wire type, so an exchange of two labels would load without
    /// complaint and give the wrong member. The order of the labels must mirror the numbers in
    /// Write.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cang = from.Int32(); return true;
            case 2: jia = from.Int32(); return true;
            case 3: dan = from.Int32(); return true;
            case 4: fan = from.Int32(); return true;
            case 5: xiang = from.Int32(); return true;
            case 6: pao = from.Int32(); return true;
            default: return false;
        }
    }
} } }

partial class Param { partial class Compose
{
    /// <summary>
    /// A nested list of records at 5, preceded by four integers of which one is 64-bit. The record
    /// type therefore needs three different helpers.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, require_level);
        // Price is 64-bit in this record and 32-bit in Item, Ship, Fuse and Upcapacity. A price of
        // 3,000,000,000 is above the 32-bit maximum of 2,147,483,647, so it fits here but would
        // not fit in those members.
        to.Int64(3, price);
        to.Int32(4, shipsn);
        to.Records(5, material);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: require_level = from.Int32(); return true;
            // Int64 has to match Write. A varint read as 32-bit would lose the upper part of a
            // large price, while small prices would look right and hide the mistake.
            case 3: price = from.Int64(); return true;
            case 4: shipsn = from.Int32(); return true;
            case 5: material = from.Records(material); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class Level
{
    /// <summary>
    /// One row per call, with eight integers and no lists. The member level is an integer that
    /// hides the root table of the same name, so inside this type level always means the row's own
    /// value.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, level);
        to.Int32(2, honor);
        to.Int32(3, exp);
        to.Int32(4, captain_exp);
        to.Int32(5, kill_exp);
        to.Int32(6, ex_honor);
        to.Int32(7, ex_add);
        to.Int32(8, captain_upgrade);
    }

    /// <summary>
    /// Captain_exp and captain_upgrade are at 4 and 8, with other values between them. Each is set
    /// independently, so a row that lacks one still sets the other.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: level = from.Int32(); return true;
            case 2: honor = from.Int32(); return true;
            case 3: exp = from.Int32(); return true;
            case 4: captain_exp = from.Int32(); return true;
            case 5: kill_exp = from.Int32(); return true;
            case 6: ex_honor = from.Int32(); return true;
            case 7: ex_add = from.Int32(); return true;
            case 8: captain_upgrade = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class LevelAward
{
    /// <summary>
    /// Numbers 1, 3, 4 and 5 agree with Sign for the members they have in common, but the later
    /// ones do not: sell_num is 8 here and 7 there, and fb_num is 9 here and 8 there.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, level);
        to.Int32(3, money);
        to.Int32(4, feiqian);
        to.Records(5, item);
        to.Int32(6, pearl);
        to.Int32(7, shell);
        to.Int32(8, sell_num);
        to.Int32(9, fb_num);
    }

    /// <summary>
    /// Because of the differing numbers, a row of Sign read with this method would put its sell_num
    /// into shell, both being integers at 7. The type of the containing table has to be right, as
    /// the bytes would not show the error.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: level = from.Int32(); return true;
            case 3: money = from.Int32(); return true;
            case 4: feiqian = from.Int32(); return true;
            // The list is handed over and stored back; the integers around it are replaced.
            case 5: item = from.Records(item); return true;
            case 6: pearl = from.Int32(); return true;
            case 7: shell = from.Int32(); return true;
            case 8: sell_num = from.Int32(); return true;
            case 9: fb_num = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class Commando
{
    /// <summary>
    /// Two integer lists, at 10 and 16, and a record list at 17. The second list has its own number
    /// and is not a continuation of the first, so the two stay apart when read.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Text(2, name);
        to.Text(3, resid);
        // A string here, in contrast to Ship, where bodyresid is an integer. The same holds for
        // Skin, which also writes it as a string under number 4.
        to.Text(4, bodyresid);
        to.Int32(5, sex);
        to.Int32(6, quality);
        to.Int32(7, capacity);
        to.Int32(8, currency);
        to.Int32(9, cost);
        to.Int32s(10, kungfulist);
        to.Text(11, intro);
        to.Int32(12, life_add);
        to.Int32(13, attack_add);
        to.Int32(14, defense_add);
        to.Int32(15, a_spd_add);
        to.Int32s(16, kungfulist2);
        to.Records(17, material);
    }

    /// <summary>
    /// Fields 1 to 5 have the same numbers and kinds as in Skin, then the layouts part: 6 is an
    /// integer here and a flag there. Since both are varints, the difference is not visible in the
    /// data.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: name = from.Text(); return true;
            case 3: resid = from.Text(); return true;
            case 4: bodyresid = from.Text(); return true;
            case 5: sex = from.Int32(); return true;
            case 6: quality = from.Int32(); return true;
            case 7: capacity = from.Int32(); return true;
            case 8: currency = from.Int32(); return true;
            case 9: cost = from.Int32(); return true;
            // Continues kungfulist with what field 10 holds, and does not touch kungfulist2, which
            // has its own case at 16.
            case 10: kungfulist = from.Int32s(kungfulist); return true;
            case 11: intro = from.Text(); return true;
            case 12: life_add = from.Int32(); return true;
            case 13: attack_add = from.Int32(); return true;
            case 14: defense_add = from.Int32(); return true;
            case 15: a_spd_add = from.Int32(); return true;
            case 16: kungfulist2 = from.Int32s(kungfulist2); return true;
            case 17: material = from.Records(material); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class Upstar
{
    /// <summary>
    /// Has no id member: quality, at number 1, is the first value of the row. Code that expects
    /// number 1 to be an id, as in Compose or Commando, would read a quality here.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, quality);
        to.Int32(2, price);
        to.Records(3, material);
    }

    /// <summary>
    /// Price and quality are replaced when read again, and material grows through its list, so
    /// reading two rows into one instance would not give the second row alone.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: quality = from.Int32(); return true;
            case 2: price = from.Int32(); return true;
            case 3: material = from.Records(material); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class Excite
{
    /// <summary>
    /// Here num is a list, so one row applies its single cost to a set of integers. IdNum,
    /// FriendAward and Act4AttackAward hold one integer under this name.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32s(1, num);
        to.Int32(2, cost);
    }

    /// <summary>
    /// An input without field 1 leaves num as it was on entry, so a row with no numbers and a row
    /// without the field cannot be told apart after reading.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: num = from.Int32s(num); return true;
            case 2: cost = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class Upcapacity
{
    /// <summary>
    /// Two record lists, material at 8 and item at 13, with four additions between them. They use
    /// the same helper, so only the numbers prevent the entries of one from ending up in the other.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, captainsn);
        to.Int32(3, old_capacity);
        to.Text(4, up_name);
        to.Int32(5, up_capacity);
        to.Int32(6, up_quality);
        to.Int32(7, price);
        to.Records(8, material);
        to.Int32(9, life_add);
        to.Int32(10, attack_add);
        to.Int32(11, defense_add);
        to.Int32(12, a_spd_add);
        to.Records(13, item);
        to.Text(14, intro);
    }

    /// <summary>
    /// The old_capacity and up_capacity values are stored separately at 3 and 5. Nothing here
    /// compares them, so any rule about which is larger has to be kept by the code that fills or
    /// uses the table.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: captainsn = from.Int32(); return true;
            case 3: old_capacity = from.Int32(); return true;
            case 4: up_name = from.Text(); return true;
            case 5: up_capacity = from.Int32(); return true;
            case 6: up_quality = from.Int32(); return true;
            case 7: price = from.Int32(); return true;
            // The entries are collected by number, so material rows and item rows may be mixed in
            // the input without affecting each other.
            case 8: material = from.Records(material); return true;
            case 9: life_add = from.Int32(); return true;
            case 10: attack_add = from.Int32(); return true;
            case 11: defense_add = from.Int32(); return true;
            case 12: a_spd_add = from.Int32(); return true;
            case 13: item = from.Records(item); return true;
            case 14: intro = from.Text(); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class CaptainCombo
{
    /// <summary>
    /// The additions start at 6 and run to 13, but accu_add is apart from them at 16, after intro
    /// and order. Code that handles the additions as one block of numbers would miss it.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Text(2, name);
        to.Int32(3, quality);
        // A list of integers, so one row can refer to several captains. The entries are bare
        // numbers and are not resolved here.
        to.Int32s(4, captain);
        to.Int32(5, capacity);
        to.Int32(6, life_add);
        to.Int32(7, attack_add);
        to.Int32(8, defense_add);
        to.Int32(9, a_spd_add);
        to.Int32(10, volume_add);
        to.Int32(11, speed_add);
        to.Int32(12, hit_add);
        to.Int32(13, dodge_add);
        to.Text(14, intro);
        to.Int32(15, order);
        to.Int32(16, accu_add);
    }

    /// <summary>
    /// All the additions are separate scalar cases, and an addition missing from the input leaves
    /// its member at the earlier value, which is zero in a newly created record unless the
    /// declaration says otherwise.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: name = from.Text(); return true;
            case 3: quality = from.Int32(); return true;
            case 4: captain = from.Int32s(captain); return true;
            case 5: capacity = from.Int32(); return true;
            case 6: life_add = from.Int32(); return true;
            case 7: attack_add = from.Int32(); return true;
            case 8: defense_add = from.Int32(); return true;
            case 9: a_spd_add = from.Int32(); return true;
            case 10: volume_add = from.Int32(); return true;
            case 11: speed_add = from.Int32(); return true;
            case 12: hit_add = from.Int32(); return true;
            case 13: dodge_add = from.Int32(); return true;
            case 14: intro = from.Text(); return true;
            case 15: order = from.Int32(); return true;
            case 16: accu_add = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class CaptainComboAdd
{
    /// <summary>
    /// Four integers and one float at 4. The float is a fixed four-byte value in the middle of
    /// varints, so the helpers in both methods must change together if its type does.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, type);
        to.Int32(3, n);
        to.Float(4, add);
        to.Int32(5, order);
    }

    /// <summary>
    /// The order member is read as data and does not influence how rows are placed in the list;
    /// sorting by it is up to the user of the table.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: type = from.Int32(); return true;
            case 3: n = from.Int32(); return true;
            case 4: add = from.Float(); return true;
            case 5: order = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class Kungfu
{
    /// <summary>
    /// The numbers are not contiguous: after type at 6 they go on with intro at 15. Do not close
    /// the gap by renumbering, since existing data refers to 15 and up, and moving intro to 7 would
    /// make its old values unknown.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Text(2, name);
        to.Text(3, resid);
        to.Int32(4, quality);
        to.Int32(5, level);
        to.Int32(6, type);
        // First number after the gap. Its key is 15 times 8 plus 2, which is 122, the last number
        // whose key still fits into one byte.
        to.Text(15, intro);
        to.Int32(16, next_id);
        to.Int32(17, fee);
        to.Records(18, book);
        to.Float(19, n);
        to.Float(20, n2);
        to.Int32(21, grade);
        to.Float(22, n3);
    }

    /// <summary>
    /// Fields 7 to 14 have no case. A row holding field 9, for example, passes through to the
    /// default branch and returns false, with no member changed.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: name = from.Text(); return true;
            case 3: resid = from.Text(); return true;
            case 4: quality = from.Int32(); return true;
            case 5: level = from.Int32(); return true;
            case 6: type = from.Int32(); return true;
            // The label follows the number in Write and not the position in the list, so this
            // seventh case is 15.
            case 15: intro = from.Text(); return true;
            // One integer, so a row points to at most one next row. In Ship, next_id is a list of
            // strings and has to be handled differently.
            case 16: next_id = from.Int32(); return true;
            case 17: fee = from.Int32(); return true;
            case 18: book = from.Records(book); return true;
            case 19: n = from.Float(); return true;
            case 20: n2 = from.Float(); return true;
            case 21: grade = from.Int32(); return true;
            case 22: n3 = from.Float(); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class KungfuGuide
{
    /// <summary>
    /// Here kungfu is a list of integers, while the root member of that name is a list of records.
    /// Within this type the integers are meant.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, tab);
        to.Text(3, name);
        to.Int32(4, quality);
        to.Text(5, resid);
        to.Int32s(6, kungfu);
        to.Int32(7, order);
    }

    /// <summary>
    /// Tab and order are plain values. Grouping the rows by one and sorting by the other is not
    /// done while reading; the rows come in the order of the input.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: tab = from.Int32(); return true;
            case 3: name = from.Text(); return true;
            case 4: quality = from.Int32(); return true;
            case 5: resid = from.Text(); return true;
            // The list keeps the order in which its integers were read, as this is the only place
            // in the method that adds to it.
            case 6: kungfu = from.Int32s(kungfu); return true;
            case 7: order = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class KungfuType
{
    /// <summary>
    /// The member is_master is written as an integer, not as a flag, so values other than 0 and 1
    /// survive a round trip. Turning it into a bool would reduce them to true or false.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Text(2, name);
        to.Int32(3, scope);
        to.Int32(4, is_master);
        to.Int32(5, order);
    }

    /// <summary>
    /// Scope, is_master and order are neighbouring integers at 3, 4 and 5 and can be confused
    /// without any wire error; check the labels against Write after a change.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: name = from.Text(); return true;
            case 3: scope = from.Int32(); return true;
            case 4: is_master = from.Int32(); return true;
            case 5: order = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class Formula
{
    /// <summary>
    /// Material at 3 and crack_item at 6 are both record lists and are kept in separate members.
    /// The counts at 4 and 5 are stored values and are not derived from the length of either list.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, product);
        to.Records(3, material);
        to.Int32(4, known_num);
        to.Int32(5, goods_num);
        to.Records(6, crack_item);
    }

    /// <summary>
    /// No case compares known_num or goods_num with the number of rows in material, so a mismatch
    /// in the data loads as it is and shows up later, where the counts are used.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: product = from.Int32(); return true;
            case 3: material = from.Records(material); return true;
            case 4: known_num = from.Int32(); return true;
            case 5: goods_num = from.Int32(); return true;
            case 6: crack_item = from.Records(crack_item); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class FormulaMaterial
{
    /// <summary>
    /// Starts like Formula, with product at 2 and material at 3. From 4 on the meaning differs: a
    /// success rate here, known_num there. Read with the wrong type, a rate would become a count.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, product);
        to.Records(3, material);
        to.Int32(4, succ_rate);
        to.Int32(5, succ_rate_out);
    }

    /// <summary>
    /// The two rates are 32-bit integers without a range check or a scaling step. What they are
    /// measured against has to be known by the code that applies them.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: product = from.Int32(); return true;
            case 3: material = from.Records(material); return true;
            case 4: succ_rate = from.Int32(); return true;
            case 5: succ_rate_out = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class CardCost
{
    /// <summary>
    /// Pairs a quality with a cost and has no id. CompeteCost also has two integers with cost at 2,
    /// but its number 1 is an id, so the two are alike in bytes and different in meaning.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, quality);
        to.Int32(2, cost);
    }

    /// <summary>
    /// Duplicate rows for one quality are not detected here, because each row is read into its own
    /// record without knowledge of the others.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: quality = from.Int32(); return true;
            case 2: cost = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class Cardbag
{
    /// <summary>
    /// The member itemsn is a plain integer and num a separate one, so the pair is stored flat in
    /// the row instead of as a nested record as in the item lists of other tables.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Text(2, name);
        to.Int32(3, tongbao);
        to.Int32(4, itemsn);
        to.Int32(5, num);
    }

    /// <summary>
    /// A row may have tongbao, itemsn or both missing; each case sets its own member and none
    /// checks for the presence of another.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: name = from.Text(); return true;
            case 3: tongbao = from.Int32(); return true;
            case 4: itemsn = from.Int32(); return true;
            case 5: num = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class Share
{
    /// <summary>
    /// Three integers, then four strings at 4 to 7. The strings have the same wire form, so the
    /// numbers alone decide which text is the url and which the quote.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, type);
        to.Int32(3, param);
        to.Text(4, url);
        to.Text(5, quote);
        to.Text(6, plat);
        to.Text(7, desc);
    }

    /// <summary>
    /// The url is stored as read. It is neither parsed nor validated at this point, so a malformed
    /// one passes through to the code that uses it.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: type = from.Int32(); return true;
            // A single integer, in contrast to Task, Title and Dialogset, where param is a list of
            // integers and the reader passes the current list along.
            case 3: param = from.Int32(); return true;
            case 4: url = from.Text(); return true;
            case 5: quote = from.Text(); return true;
            case 6: plat = from.Text(); return true;
            case 7: desc = from.Text(); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class ItemVar
{
    /// <summary>
    /// Identified by a string at 1 instead of an integer, followed by a list of records. Lookup has
    /// to compare names, as there is no id in the row.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, name);
        to.Records(2, item);
    }

    /// <summary>
    /// Two rows with the same name are both kept as separate records; the codec does not build a
    /// lookup or merge them.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: name = from.Text(); return true;
            case 2: item = from.Records(item); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class InvitecodeAward
{
    /// <summary>
    /// Money, feiqian and item are at 2, 3 and 4, one lower than in LevelAward and Sign, because
    /// nothing stands between id and money here. Copying the numbers from those types would shift
    /// every value.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, money);
        to.Int32(3, feiqian);
        to.Records(4, item);
    }

    /// <summary>
    /// A row without items leaves the list as it was, so a reward of money alone needs no special
    /// form in the data.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: money = from.Int32(); return true;
            case 3: feiqian = from.Int32(); return true;
            case 4: item = from.Records(item); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class FriendAward
{
    /// <summary>
    /// Num and level come before the rewards, which moves money to 4, feiqian to 5 and item to 6.
    /// Pearl at 7 and vip_exp at 8 follow the list.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, num);
        to.Int32(3, level);
        to.Int32(4, money);
        to.Int32(5, feiqian);
        to.Records(6, item);
        to.Int32(7, pearl);
        to.Int32(8, vip_exp);
    }

    /// <summary>
    /// Num and level are read as separate integers and their combination is not checked, so the
    /// conditions for the award have to be evaluated elsewhere.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: num = from.Int32(); return true;
            case 3: level = from.Int32(); return true;
            case 4: money = from.Int32(); return true;
            case 5: feiqian = from.Int32(); return true;
            case 6: item = from.Records(item); return true;
            case 7: pearl = from.Int32(); return true;
            case 8: vip_exp = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class Camp
{
    /// <summary>
    /// A short row with an integer list at 3. The coordinates are not split into named members, so
    /// the length and order of the list are an agreement between the data and its users.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Text(2, name);
        to.Int32s(3, init_scene_pos);
    }

    /// <summary>
    /// The list is not checked for length: an input with one value, or none, loads without an
    /// error, and code that indexes into it must allow for that.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: name = from.Text(); return true;
            case 3: init_scene_pos = from.Int32s(init_scene_pos); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class City
{
    /// <summary>
    /// Two integer lists stand side by side at 7 and 8, px_pos and pos. They have the same form, so
    /// exchanging their numbers would exchange the positions without an error.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Text(2, name);
        to.Text(3, bgresid);
        to.Text(4, resid);
        // A flag, whereas is_entry on the next line is an integer despite the similar name. Each
        // needs its own helper in both methods, and is_entry can hold values beyond 0 and 1.
        to.Bool(5, is_main);
        to.Int32(6, is_entry);
        to.Int32s(7, px_pos);
        to.Int32s(8, pos);
        to.Int32(9, campid);
        to.Text(10, intro);
        to.Int32(11, main_task);
    }

    /// <summary>
    /// The case for main_task sets an integer; the root member of the same name is a list of
    /// records and cannot be reached by this simple name inside City.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: name = from.Text(); return true;
            case 3: bgresid = from.Text(); return true;
            case 4: resid = from.Text(); return true;
            case 5: is_main = from.Bool(); return true;
            case 6: is_entry = from.Int32(); return true;
            case 7: px_pos = from.Int32s(px_pos); return true;
            case 8: pos = from.Int32s(pos); return true;
            case 9: campid = from.Int32(); return true;
            case 10: intro = from.Text(); return true;
            case 11: main_task = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class Gcity
{
    /// <summary>
    /// Five numbered members instead of a list, so the position of a value is fixed by its field
    /// number: goods1 is 2, goods2 is 3, up to goods5 at 6. The field number is the member's digit
    /// plus one.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, city);
        to.Int32(2, goods1);
        to.Int32(3, goods2);
        to.Int32(4, goods3);
        to.Int32(5, goods4);
        to.Int32(6, goods5);
    }

    /// <summary>
    /// A missing field does not move the others up. If number 3 is absent, goods2 keeps its earlier
    /// value and goods3 is still read from 4.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: city = from.Int32(); return true;
            case 2: goods1 = from.Int32(); return true;
            case 3: goods2 = from.Int32(); return true;
            case 4: goods3 = from.Int32(); return true;
            case 5: goods4 = from.Int32(); return true;
            case 6: goods5 = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class Scene
{
    /// <summary>
    /// The path is stored as a string and not opened or checked here. Campid is a bare integer, as
    /// it is in City and Goods.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Text(2, name);
        to.Int32(3, campid);
        to.Text(4, path);
    }

    /// <summary>
    /// A row without number 4 loads normally and leaves path as it was, so the absence of a path
    /// shows up first where the scene is used.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: name = from.Text(); return true;
            case 3: campid = from.Int32(); return true;
            case 4: path = from.Text(); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class Road
{
    /// <summary>
    /// The ends of a road are two integers, at 4 and 5, with the start first. Exchanging the
    /// numbers would reverse each road without an error, as both have the same form.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Text(2, name);
        to.Text(3, resid);
        to.Int32(4, startid);
        to.Int32(5, endid);
        to.Int32(6, length);
    }

    /// <summary>
    /// The reader does not check that startid and endid refer to existing rows, nor that they
    /// differ. Length is taken from the data and not computed from the ends.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: name = from.Text(); return true;
            case 3: resid = from.Text(); return true;
            case 4: startid = from.Int32(); return true;
            case 5: endid = from.Int32(); return true;
            case 6: length = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class YuanyangGcity
{
    /// <summary>
    /// Three integers. Goods and gcity hide the root tables with these names, so within this type
    /// they are numbers and not lists.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, goods);
        to.Int32(3, gcity);
    }

    /// <summary>
    /// The row keeps the numbers it was given; looking up the goods or the city behind them is a
    /// separate step after all tables have been read, since their order in the input is not fixed.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: goods = from.Int32(); return true;
            case 3: gcity = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class YuanyangOpen
{
    /// <summary>
    /// The start and end times are integer lists at 3 and 4, not single time values, so their parts
    /// must be interpreted by position. Activity stores such lists too, but under 6 and 7.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, campid);
        to.Int32s(3, starttime);
        to.Int32s(4, endtime);
    }

    /// <summary>
    /// Nothing makes sure that the two lists have the same length or that the start lies before the
    /// end; the lists are taken over as they come.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: campid = from.Int32(); return true;
            case 3: starttime = from.Int32s(starttime); return true;
            case 4: endtime = from.Int32s(endtime); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class Task
{
    /// <summary>
    /// Mixes scalars with integer lists at 6 and 12 and a record list at 10. The rewards are not in
    /// one block: money, feiqian and honor are at 7 to 9, the experience values and pearl at 15 to
    /// 17, vip_exp at 20.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Text(2, name);
        to.Text(3, intro);
        to.Text(4, guide);
        to.Int32(5, type);
        to.Int32s(6, param);
        to.Int32(7, money);
        to.Int32(8, feiqian);
        to.Int32(9, honor);
        to.Records(10, item);
        to.Int32(11, next_id);
        // A list here, where Item, Fuse, Compose and Supgrade have one integer named
        // require_level. A comparison written for those does not compile against this member.
        to.Int32s(12, require_level);
        to.Int32(13, order);
        to.Text(14, resid);
        to.Int32(15, ship_exp);
        to.Int32(16, captain_exp);
        to.Int32(17, pearl);
        // Stored as an integer, so the codec does not limit it to two values as Bool would.
        to.Int32(18, is_autosubmit);
        to.Int32(19, campid);
        to.Int32(20, vip_exp);
    }

    /// <summary>
    /// Numbers 1 to 20 have a case each. New rewards have to take 21 or higher even when they
    /// belong next to money in meaning, because the lower numbers are taken.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: name = from.Text(); return true;
            case 3: intro = from.Text(); return true;
            case 4: guide = from.Text(); return true;
            case 5: type = from.Int32(); return true;
            // Param goes through the list helper and keeps what was read before; type just above
            // is a single value that is replaced.
            case 6: param = from.Int32s(param); return true;
            case 7: money = from.Int32(); return true;
            case 8: feiqian = from.Int32(); return true;
            case 9: honor = from.Int32(); return true;
            case 10: item = from.Records(item); return true;
            case 11: next_id = from.Int32(); return true;
            case 12: require_level = from.Int32s(require_level); return true;
            case 13: order = from.Int32(); return true;
            case 14: resid = from.Text(); return true;
            case 15: ship_exp = from.Int32(); return true;
            case 16: captain_exp = from.Int32(); return true;
            case 17: pearl = from.Int32(); return true;
            case 18: is_autosubmit = from.Int32(); return true;
            case 19: campid = from.Int32(); return true;
            case 20: vip_exp = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class TimeAward
{
    /// <summary>
    /// The currency and its amount are two separate integers at 3 and 4, so a row grants one
    /// currency. Other award tables, such as Sign, have one member per currency instead.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, time);
        to.Int32(3, currency);
        to.Int32(4, value);
    }

    /// <summary>
    /// An input with a value but no currency is accepted and leaves currency at its earlier value,
    /// so the pair is not guaranteed to be complete after reading.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: time = from.Int32(); return true;
            case 3: currency = from.Int32(); return true;
            case 4: value = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class Activity
{
    /// <summary>
    /// Starttime and endtime are integer lists, while weekday is a single integer, so one row
    /// cannot list several days through that member.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Text(2, name);
        to.Int32(3, type);
        to.Text(4, resid);
        to.Int32(5, weekday);
        to.Int32s(6, starttime);
        to.Int32s(7, endtime);
        to.Int32(8, order);
        to.Text(9, intro);
        to.Int32(10, campid);
        to.Int32(11, num);
        to.Int32(12, forecast);
    }

    /// <summary>
    /// The times are neither converted nor compared with the clock here. The lists reach the caller
    /// exactly as the list helper returns them.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: name = from.Text(); return true;
            case 3: type = from.Int32(); return true;
            case 4: resid = from.Text(); return true;
            case 5: weekday = from.Int32(); return true;
            // Fields 6 and 7 have the same form, and exchanging the labels would swap start and
            // end for each row.
            case 6: starttime = from.Int32s(starttime); return true;
            case 7: endtime = from.Int32s(endtime); return true;
            case 8: order = from.Int32(); return true;
            case 9: intro = from.Text(); return true;
            case 10: campid = from.Int32(); return true;
            case 11: num = from.Int32(); return true;
            case 12: forecast = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class Sign
{
    /// <summary>
    /// Several rewards share the row, each with its own number, and the item list sits between them
    /// at 5. There is no day or date member; a row is identified by its integer at 1.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Text(2, resid);
        to.Int32(3, money);
        to.Int32(4, feiqian);
        to.Records(5, item);
        to.Int32(6, honor);
        to.Int32(7, sell_num);
        to.Int32(8, fb_num);
        to.Int32(9, shell);
        to.Int32(10, vip_exp);
    }

    /// <summary>
    /// Honor, sell_num, fb_num, shell and vip_exp are at 6 to 10 in this record. LevelAward uses 6
    /// to 9 for pearl, shell, sell_num and fb_num, so the case labels cannot be shared.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: resid = from.Text(); return true;
            case 3: money = from.Int32(); return true;
            case 4: feiqian = from.Int32(); return true;
            case 5: item = from.Records(item); return true;
            case 6: honor = from.Int32(); return true;
            case 7: sell_num = from.Int32(); return true;
            case 8: fb_num = from.Int32(); return true;
            case 9: shell = from.Int32(); return true;
            case 10: vip_exp = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class Fuben
{
    /// <summary>
    /// The richest layout of the nested records: four record lists, at 6, 8, 14 and 15, a single
    /// nested record at 18, and strings and integers between them.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Text(2, name);
        to.Int32(3, require_vip);
        to.Int32(4, currency);
        to.Int32(5, cost);
        to.Records(6, vip_freenum);
        to.Text(7, intro);
        to.Records(8, lost);
        to.Int32(9, time);
        to.Text(10, resid);
        to.Int32(11, length);
        to.Text(12, left);
        to.Text(13, right);
        to.Records(14, boss);
        to.Records(15, pass_boss);
        to.Int32(16, tab);
        to.Int32(17, power);
        // One nested record and not a list, so it uses Record. On the wire it looks like a record
        // list with one entry, and the difference lies in the way it is read back.
        to.Record(18, unlock);
        to.Int32(19, complete);
    }

    /// <summary>
    /// Boss and pass_boss are separate lists with separate numbers. An entry found in one is not
    /// copied to the other, so a boss that belongs to both has to be in the data twice.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: name = from.Text(); return true;
            case 3: require_vip = from.Int32(); return true;
            case 4: currency = from.Int32(); return true;
            case 5: cost = from.Int32(); return true;
            case 6: vip_freenum = from.Records(vip_freenum); return true;
            case 7: intro = from.Text(); return true;
            case 8: lost = from.Records(lost); return true;
            case 9: time = from.Int32(); return true;
            case 10: resid = from.Text(); return true;
            case 11: length = from.Int32(); return true;
            case 12: left = from.Text(); return true;
            case 13: right = from.Text(); return true;
            case 14: boss = from.Records(boss); return true;
            case 15: pass_boss = from.Records(pass_boss); return true;
            case 16: tab = from.Int32(); return true;
            case 17: power = from.Int32(); return true;
            // The present value goes into the call because protobuf merges a repeated occurrence
            // of a single nested message into the earlier one, instead of starting again as for a
            // scalar.
            case 18: unlock = from.Record(unlock); return true;
            case 19: complete = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class Fuben { partial class Boss
{
    /// <summary>
    /// Numbered from 1 within its own record. The num member is one integer, so several bosses of a
    /// kind are expressed by a count and not by repeated entries.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, x);
        to.Int32(3, num);
    }

    /// <summary>
    /// Fields are independent: an entry without number 3 leaves num unchanged, so users should be
    /// ready for its initial value.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: x = from.Int32(); return true;
            case 3: num = from.Int32(); return true;
            default: return false;
        }
    }
} } }

partial class Param { partial class Fuben { partial class VipFreenum
{
    /// <summary>
    /// Pairs a vip value with a count. The pairs are a list in the enclosing record instead of an
    /// array indexed by level, so levels can be left out or come in any order.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, vip);
        to.Int32(2, num);
    }

    /// <summary>
    /// The reader does not look for two entries with the same vip value; which of them counts is
    /// decided by the code that searches the list.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: vip = from.Int32(); return true;
            case 2: num = from.Int32(); return true;
            default: return false;
        }
    }
} } }

partial class Param { partial class FubenTab
{
    /// <summary>
    /// Like FuseTab with an additional order at 3. Data written for FuseTab would load here with
    /// order left as it was.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Text(2, name);
        to.Int32(3, order);
    }

    /// <summary>
    /// Rows stay in input order whatever their order member says.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: name = from.Text(); return true;
            case 3: order = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class Name
{
    /// <summary>
    /// The type is called Name and has a member name, next to a separate guildname at 4. Both are
    /// strings, so the number decides which is which.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Text(2, name);
        to.Text(3, resid);
        to.Text(4, guildname);
        to.Text(5, intro);
    }

    /// <summary>
    /// Four string cases and one integer. A string missing from the input keeps the member's
    /// earlier value and is not set to null here.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: name = from.Text(); return true;
            case 3: resid = from.Text(); return true;
            case 4: guildname = from.Text(); return true;
            case 5: intro = from.Text(); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class DareAward
{
    /// <summary>
    /// Has no id. Rank and level are both integer lists, which allows a range or a set in one row;
    /// the codec does not fix which of these is meant.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32s(1, rank);
        to.Int32s(2, level);
        to.Records(3, item);
    }

    /// <summary>
    /// All three cases continue an existing list, so reading into a record that already holds data
    /// would pass the old contents along. Use a new instance for each row.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: rank = from.Int32s(rank); return true;
            case 2: level = from.Int32s(level); return true;
            case 3: item = from.Records(item); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class Dialogset
{
    /// <summary>
    /// Three integer lists follow each other at 3, 4 and 5. They have the same wire form, so the
    /// numbers alone keep param, captain and data apart.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, type);
        to.Int32s(3, param);
        to.Int32s(4, captain);
        to.Int32s(5, data);
        to.Bool(6, is_mark);
    }

    /// <summary>
    /// The lists are independent and need not have equal lengths after reading, so they must not be
    /// walked with a shared index without a check.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: type = from.Int32(); return true;
            case 3: param = from.Int32s(param); return true;
            case 4: captain = from.Int32s(captain); return true;
            case 5: data = from.Int32s(data); return true;
            case 6: is_mark = from.Bool(); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class Dialog
{
    /// <summary>
    /// Fields 7 to 9 are lists of floats and 10 is a single float. The sizes and positions are
    /// therefore lists whose components are identified by index and not by name.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Text(2, name);
        to.Text(3, resid);
        to.Text(4, text);
        to.Bool(5, top);
        to.Int32(6, mode);
        // In packed form a float list is a key, a byte length and four bytes per value: two values
        // give a length of 8.
        to.Floats(7, hit_size);
        to.Floats(8, hit_pos);
        to.Floats(9, arrow_pos);
        to.Float(10, arrow_rot);
        to.Int32(11, btn);
    }

    /// <summary>
    /// The list cases pass the current list, whereas arrow_rot is replaced. Text at 4 is the string
    /// of this row and not the root table named text.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: name = from.Text(); return true;
            case 3: resid = from.Text(); return true;
            case 4: text = from.Text(); return true;
            case 5: top = from.Bool(); return true;
            case 6: mode = from.Int32(); return true;
            case 7: hit_size = from.Floats(hit_size); return true;
            case 8: hit_pos = from.Floats(hit_pos); return true;
            case 9: arrow_pos = from.Floats(arrow_pos); return true;
            case 10: arrow_rot = from.Float(); return true;
            // An integer here, while the root member btn is a list of records. The Btn rows have
            // an integer dialog in return, so the two tables can refer to each other by number.
            case 11: btn = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class Btn
{
    /// <summary>
    /// The row's own number is called btn and not id, and it stands at 1. Dialog at 3 is an integer
    /// and hides the root table of that name.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, btn);
        to.Text(2, name);
        to.Int32(3, dialog);
        to.Int32(4, level);
    }

    /// <summary>
    /// References between Btn and Dialog are left as numbers, so neither table has to be read
    /// before the other.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: btn = from.Int32(); return true;
            case 2: name = from.Text(); return true;
            case 3: dialog = from.Int32(); return true;
            case 4: level = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class GuideType
{
    /// <summary>
    /// Only the two fields that describe a type; the rows belonging to it are in another table and
    /// carry an integer type of their own, as GuideTable does at 2.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Text(2, name);
    }

    /// <summary>
    /// Adding a member means using number 3 in both methods; data written before then would leave
    /// it at its initial value.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: name = from.Text(); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class GuideTable
{
    /// <summary>
    /// The strings content and jump are at 3 and 5 with the integer btn between them, so strings
    /// and varints alternate, and a shift by one number would meet the wrong wire type.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, type);
        to.Text(3, content);
        to.Int32(4, btn);
        to.Text(5, jump);
        to.Int32(6, order);
    }

    /// <summary>
    /// Jump is kept as raw text. Its form is not checked here, so an unusable target is noticed
    /// when it is followed and not when the table is loaded.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: type = from.Int32(); return true;
            case 3: content = from.Text(); return true;
            case 4: btn = from.Int32(); return true;
            case 5: jump = from.Text(); return true;
            case 6: order = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class TipsTable
{
    /// <summary>
    /// The campid at 4 comes after the text, unlike in Scene, where it is at 3 before the path. The
    /// numbers of the two types cannot be exchanged.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, type);
        to.Text(3, text);
        to.Int32(4, campid);
    }

    /// <summary>
    /// Text is a single string that is replaced if field 3 occurs again; long tips are therefore
    /// not joined from several occurrences.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: type = from.Int32(); return true;
            case 3: text = from.Text(); return true;
            case 4: campid = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class Text
{
    /// <summary>
    /// The type Text, its string member text and the writer's helper Text are three different
    /// things. In this method Text is called on the writer and text is the row's string.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Text(2, text);
    }

    /// <summary>
    /// Same layout as ItemType, but the string is called text instead of name.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: text = from.Text(); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class RoleNames
{
    /// <summary>
    /// A string names the row and a list of strings holds its values. Value is a list of strings
    /// here, a float in Variable and an integer in Item.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, name);
        to.Texts(2, value);
    }

    /// <summary>
    /// The strings are kept in reading order and duplicates are not removed, so a value listed
    /// twice remains twice in the list.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: name = from.Text(); return true;
            case 2: value = from.Texts(value); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class Fsa
{
    /// <summary>
    /// Three independent flags at 3, 4 and 5. They are not exclusive in this layout: a row can set
    /// none, one or all of them.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Text(2, content);
        to.Bool(3, is_chat);
        to.Bool(4, is_trot);
        to.Bool(5, is_fightend);
    }

    /// <summary>
    /// A flag absent from the input keeps its earlier value, which is false for a bool that nothing
    /// has set. Absent and false are therefore the same to the user of a new record.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: content = from.Text(); return true;
            case 3: is_chat = from.Bool(); return true;
            case 4: is_trot = from.Bool(); return true;
            case 5: is_fightend = from.Bool(); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class Title
{
    /// <summary>
    /// The strings intro, intro2 and staff_text are at 13, 14 and 17, with the integers captain_add
    /// and staff_add between them. Campid comes last, at 18.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Text(2, name);
        to.Text(3, abbr);
        to.Int32(4, quality);
        to.Int32s(5, param);
        to.Int32(6, price);
        to.Int32(7, xunbao);
        to.Int32(8, ship_level_add);
        to.Int32(9, captain_level_add);
        // Written as a flag between integers. On the wire it is a varint like them, so a wrong
        // helper would not cause a wire type mismatch and a count could silently turn into true.
        to.Bool(10, is_reset);
        to.Int32(11, upgrade_freenum);
        to.Int32(12, badge);
        to.Text(13, intro);
        to.Text(14, intro2);
        to.Int32(15, captain_add);
        to.Int32(16, staff_add);
        to.Text(17, staff_text);
        to.Int32(18, campid);
    }

    /// <summary>
    /// Param is the one list in the record, at 5; the 17 other cases replace a single value.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: name = from.Text(); return true;
            case 3: abbr = from.Text(); return true;
            case 4: quality = from.Int32(); return true;
            case 5: param = from.Int32s(param); return true;
            case 6: price = from.Int32(); return true;
            case 7: xunbao = from.Int32(); return true;
            case 8: ship_level_add = from.Int32(); return true;
            case 9: captain_level_add = from.Int32(); return true;
            case 10: is_reset = from.Bool(); return true;
            case 11: upgrade_freenum = from.Int32(); return true;
            case 12: badge = from.Int32(); return true;
            case 13: intro = from.Text(); return true;
            case 14: intro2 = from.Text(); return true;
            case 15: captain_add = from.Int32(); return true;
            case 16: staff_add = from.Int32(); return true;
            case 17: staff_text = from.Text(); return true;
            case 18: campid = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class TtPoint
{
    /// <summary>
    /// Two record lists, win_item at 5 and season_item at 6, are separated by number alone. Point
    /// at 4 is a list of integers, so a row can carry more than one point value, for instance two
    /// bounds.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Text(2, name);
        to.Int32(3, quality);
        to.Int32s(4, point);
        to.Records(5, win_item);
        to.Records(6, season_item);
    }

    /// <summary>
    /// Point is not sorted or checked, and neighbouring rows are not compared, so gaps or overlaps
    /// between rows would pass through the reader unnoticed.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: name = from.Text(); return true;
            case 3: quality = from.Int32(); return true;
            case 4: point = from.Int32s(point); return true;
            case 5: win_item = from.Records(win_item); return true;
            case 6: season_item = from.Records(season_item); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class TtDiamond
{
    /// <summary>
    /// Has no id: the rank list comes first, at 1. Season_item is at 2 here and at 6 in TtPoint,
    /// although the name is the same.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32s(1, rank);
        to.Records(2, season_item);
    }

    /// <summary>
    /// Number 1 goes through the list helper, which differs from most other records, where the
    /// first field is a single integer.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: rank = from.Int32s(rank); return true;
            case 2: season_item = from.Records(season_item); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class Diaobao
{
    /// <summary>
    /// Two integers and three integer lists. The lists follow each other at 3, 4 and 5 with the
    /// same wire form, so their order in both methods has to be kept in step.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, af);
        to.Int32(2, cd);
        to.Int32s(3, b);
        to.Int32s(4, n);
        to.Int32s(5, m);
    }

    /// <summary>
    /// Nothing here requires the three lists to have the same length; code that combines them by
    /// index has to check first.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: af = from.Int32(); return true;
            case 2: cd = from.Int32(); return true;
            case 3: b = from.Int32s(b); return true;
            case 4: n = from.Int32s(n); return true;
            case 5: m = from.Int32s(m); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class LostType
{
    /// <summary>
    /// Shares its layout with ItemType, FuseTab and GuideType, yet has its own type, so fields can
    /// be added to one table without affecting the rest.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Text(2, name);
    }

    /// <summary>
    /// An unknown number returns false and leaves both members alone.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: name = from.Text(); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class YuanyangCompete
{
    /// <summary>
    /// Starttime is an integer list and interval a single integer. There is no end time in the row,
    /// unlike in YuanyangOpen and Activity.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32s(2, starttime);
        to.Int32(3, interval);
    }

    /// <summary>
    /// The interval is taken as it is, with zero and negative values accepted. Code that divides by
    /// it or steps by it needs its own check.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: starttime = from.Int32s(starttime); return true;
            case 3: interval = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class CompeteCost
{
    /// <summary>
    /// The integer at 1 is called id and not quality as in CardCost, and the two tables keep
    /// separate types although their bytes look the same.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, cost);
    }

    /// <summary>
    /// Each row sets its own cost; no total is formed and no missing row is filled in.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: cost = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class FormulaJewel
{
    /// <summary>
    /// Campid stands at 2, which moves product to 3 and material to 4. Formula has them at 2 and 3,
    /// so a row of this type read as Formula would take the campid for the product.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, campid);
        to.Int32(3, product);
        to.Records(4, material);
    }

    /// <summary>
    /// FormulaBadge uses the same first four numbers, so a badge row read here would fill these
    /// members and return false for its numbers 5, 6 and 7.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: campid = from.Int32(); return true;
            case 3: product = from.Int32(); return true;
            case 4: material = from.Records(material); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class FormulaBadge
{
    /// <summary>
    /// Extends the layout of FormulaJewel: 1 to 4 are identical, and type, value and intro follow
    /// at 5 to 7. A change to the common part has to be made in both types if they are to stay
    /// parallel.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, campid);
        to.Int32(3, product);
        to.Records(4, material);
        to.Int32(5, type);
        to.Int32(6, value);
        to.Text(7, intro);
    }

    /// <summary>
    /// Type and value are read separately, and no case looks at one to interpret the other, so the
    /// pair can be read in either order.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: campid = from.Int32(); return true;
            case 3: product = from.Int32(); return true;
            case 4: material = from.Records(material); return true;
            case 5: type = from.Int32(); return true;
            case 6: value = from.Int32(); return true;
            case 7: intro = from.Text(); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class Act4AttackAward
{
    /// <summary>
    /// Itemsn and num are stored directly in the row, so a row grants one kind of item. Order at 3
    /// is a value for later sorting and does not affect writing.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, itemsn);
        to.Int32(2, num);
        to.Int32(3, order);
    }

    /// <summary>
    /// There is no id; a row is recognised by its itemsn or by its place in the list, and the
    /// reader accepts the same itemsn in several rows.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: itemsn = from.Int32(); return true;
            case 2: num = from.Int32(); return true;
            case 3: order = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class Act4DamageAward
{
    /// <summary>
    /// The threshold damage is 64-bit and the rewards are 32-bit. The item list comes last at 8,
    /// not before glory as in the two zhengba tables.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int64(2, damage);
        to.Int32(3, money);
        to.Int32(4, feiqian);
        to.Int32(5, pearl);
        to.Int32(6, starfish);
        to.Int32(7, glory);
        to.Records(8, item);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            // Read as 64-bit to match Write. A damage of 5,000,000,000 is beyond the 32-bit range,
            // and the 32-bit helper could not return it whole.
            case 2: damage = from.Int64(); return true;
            case 3: money = from.Int32(); return true;
            case 4: feiqian = from.Int32(); return true;
            case 5: pearl = from.Int32(); return true;
            case 6: starfish = from.Int32(); return true;
            case 7: glory = from.Int32(); return true;
            case 8: item = from.Records(item); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class Act4DrawPool
{
    /// <summary>
    /// An integer and a list of records, the same shape as ChallengeStageRewards. The entries
    /// belong to the row they are nested in and need no reference back to it.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Records(2, item);
    }

    /// <summary>
    /// The list is collected in input order, and the reader derives no weights or totals from the
    /// entries.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: item = from.Records(item); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class ZhengbaGroup
{
    /// <summary>
    /// Rank is an integer list at 2, followed by the rewards. ZhengbaFinal has the same members
    /// plus a name at 2, which moves each later member up by one: money is 3 here and 4 there.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32s(2, rank);
        to.Int32(3, money);
        to.Int32(4, feiqian);
        to.Int32(5, pearl);
        to.Records(6, item);
        to.Int32(7, glory);
    }

    /// <summary>
    /// Reading a ZhengbaFinal row here would meet a string at number 2 where an integer list is
    /// expected, so the two types must not be exchanged.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: rank = from.Int32s(rank); return true;
            case 3: money = from.Int32(); return true;
            case 4: feiqian = from.Int32(); return true;
            case 5: pearl = from.Int32(); return true;
            case 6: item = from.Records(item); return true;
            case 7: glory = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class ZhengbaFinal
{
    /// <summary>
    /// Because of the name at 2, rank is at 3 and the rewards run from 4 to 8. Keep this shift in
    /// mind when a reward is added to both zhengba tables: the next free number is 9 here and 8 in
    /// ZhengbaGroup.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Text(2, name);
        to.Int32s(3, rank);
        to.Int32(4, money);
        to.Int32(5, feiqian);
        to.Int32(6, pearl);
        to.Records(7, item);
        to.Int32(8, glory);
    }

    /// <summary>
    /// Name is replaced and rank is continued, although they are neighbours; the different helpers
    /// follow from the one being a string and the other a list.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: name = from.Text(); return true;
            case 3: rank = from.Int32s(rank); return true;
            case 4: money = from.Int32(); return true;
            case 5: feiqian = from.Int32(); return true;
            case 6: pearl = from.Int32(); return true;
            case 7: item = from.Records(item); return true;
            case 8: glory = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class Variable
{
    /// <summary>
    /// A named float. Whole numbers also go through Float, and single precision holds integers
    /// exactly up to 16,777,216; from 16,777,217 on, some are rounded to a neighbour.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, name);
        to.Float(2, value);
    }

    /// <summary>
    /// The value is kept as a float, so a setting used as a count has to be converted by the
    /// caller. Names are not checked for duplicates.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: name = from.Text(); return true;
            case 2: value = from.Float(); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class Vip
{
    /// <summary>
    /// Intro is a list of strings at 3, whereas Item, Ship and Goods have a single string of that
    /// name. Compose, strengthen and diaobao are integers here and hide the root tables with the
    /// same names.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, level);
        to.Text(2, name);
        to.Texts(3, intro);
        to.Int32(4, tongbao);
        to.Int32(5, free_addsnum);
        to.Int32(6, profit);
        to.Int32(7, treasure);
        to.Int32(8, arrivenum);
        to.Int32(9, compose);
        to.Int32(10, hang_exp);
        to.Int32(11, hang_time);
        to.Int32(12, free_pubnum);
        to.Int32(13, captain_max);
        // One of two flags, the other being onekey_card at 20. The remaining limits and counts
        // around them are integers, so zero and not false marks an unset one.
        to.Bool(14, quickfight);
        to.Int32(15, fb_addnum);
        to.Int32(16, strengthen);
        to.Int32(17, reward_max);
        to.Int32(18, free_cmpfb);
        // The one record list in the row, placed between integers and flags; later privileges were
        // given the numbers after it, up to 26.
        to.Records(19, item);
        to.Bool(20, onekey_card);
        to.Int32(21, wuzi);
        to.Int32(22, diaobao);
        to.Int32(23, xunbao);
        to.Int32(24, tianti);
        to.Int32(25, xunbox);
        to.Int32(26, horn);
    }

    /// <summary>
    /// The row is identified by level at 1 and not by an id. Levels may be missing or out of order
    /// in the input, so the index in the table's list need not equal the level.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: level = from.Int32(); return true;
            case 2: name = from.Text(); return true;
            // Each line of the introduction is a separate string with its own key on the wire; the
            // list passed in keeps the earlier lines.
            case 3: intro = from.Texts(intro); return true;
            case 4: tongbao = from.Int32(); return true;
            case 5: free_addsnum = from.Int32(); return true;
            case 6: profit = from.Int32(); return true;
            case 7: treasure = from.Int32(); return true;
            case 8: arrivenum = from.Int32(); return true;
            case 9: compose = from.Int32(); return true;
            case 10: hang_exp = from.Int32(); return true;
            case 11: hang_time = from.Int32(); return true;
            case 12: free_pubnum = from.Int32(); return true;
            case 13: captain_max = from.Int32(); return true;
            case 14: quickfight = from.Bool(); return true;
            case 15: fb_addnum = from.Int32(); return true;
            case 16: strengthen = from.Int32(); return true;
            case 17: reward_max = from.Int32(); return true;
            case 18: free_cmpfb = from.Int32(); return true;
            case 19: item = from.Records(item); return true;
            case 20: onekey_card = from.Bool(); return true;
            case 21: wuzi = from.Int32(); return true;
            case 22: diaobao = from.Int32(); return true;
            case 23: xunbao = from.Int32(); return true;
            case 24: tianti = from.Int32(); return true;
            case 25: xunbox = from.Int32(); return true;
            case 26: horn = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class IndiaExplore
{
    /// <summary>
    /// The limits horn_max at 4 and xun_max at 6 are separated by the string intro at 5, so they
    /// cannot be treated as consecutive numbers.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, teamid);
        to.Int32(3, cost);
        to.Int32(4, horn_max);
        to.Text(5, intro);
        to.Int32(6, xun_max);
    }

    /// <summary>
    /// Teamid and the limits are plain integers, and a missing limit leaves zero in a new record
    /// unless its declaration sets something else. Users have to decide what zero means for them.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: teamid = from.Int32(); return true;
            case 3: cost = from.Int32(); return true;
            case 4: horn_max = from.Int32(); return true;
            case 5: intro = from.Text(); return true;
            case 6: xun_max = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class ChallengeStageRewards
{
    /// <summary>
    /// A stage number and its rewards as nested records. The stage takes the place of an id and is
    /// stored in the row, so it does not depend on the row's position.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, stage);
        to.Records(2, rewards);
    }

    /// <summary>
    /// A stage occurring in two rows gives two records with separate reward lists; they are not
    /// combined here.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: stage = from.Int32(); return true;
            case 2: rewards = from.Records(rewards); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class ChallengeRankingRewards
{
    /// <summary>
    /// The ranking at 2 is an integer list, which pushes rewards to 3. In ChallengeStageRewards the
    /// rewards are at 2, so the numbers differ for the same member name.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32s(2, ranking);
        to.Records(3, rewards);
    }

    /// <summary>
    /// Both lists are continued from the record's current contents, and the reader does not compare
    /// the rankings of different rows, so overlapping ones would both be loaded.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: ranking = from.Int32s(ranking); return true;
            case 3: rewards = from.Records(rewards); return true;
            default: return false;
        }
    }
} }

partial class Param { partial class Skin
{
    /// <summary>
    /// The last table of the root record, stored there under 84. Its own numbers 1 to 5 agree with
    /// Commando, and 6 is a flag where Commando has the integer quality.
    /// </summary>
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Text(2, name);
        to.Text(3, resid);
        to.Text(4, bodyresid);
        to.Int32(5, sex);
        to.Bool(6, is_init);
    }

    /// <summary>
    /// Is_init is evaluated per row. The reader does not ensure that exactly one skin is marked, so
    /// code that looks for the initial one must cope with none or several.
    /// </summary>
    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: name = from.Text(); return true;
            case 3: resid = from.Text(); return true;
            case 4: bodyresid = from.Text(); return true;
            case 5: sex = from.Int32(); return true;
            case 6: is_init = from.Bool(); return true;
            default: return false;
        }
    }
} }
