// Written by tools/Records from its catalogue. Change the catalogue, not this file.
#nullable enable
using ProtoBuf;
using Protocol;

namespace messages.down;

partial class PlayGame
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, plat);
        to.Text(2, server);
        to.Text(3, name);
        to.Int32(4, sex);
        to.Int32(5, campid);
        to.Text(6, resid);
        to.Int32(7, honor);
        to.Int32(8, roleLevel);
        to.Int64(9, money);
        to.Int64(10, feiqian);
        to.Int64(11, tongbao);
        to.Record(12, zone);
        to.Int32(13, vipLevel);
        to.Int32(14, vtb);
        to.Bool(15, gamemaster);
        to.Bool(16, isCombo);
        to.Int32(17, snum);
        to.Int32(18, snumTongbao);
        to.Int32(19, freeAddsnum);
        to.Int32(20, stockNum);
        to.Int32(21, treasureNum);
        to.Records(22, captainlist);
        to.Records(23, shiplist);
        to.Int32s(24, masterList);
        to.Int32(25, arrivenowTongbao);
        to.Int32(26, freeArrivenum);
        to.Int32s(27, openGoods);
        to.Records(28, itemlist);
        to.Int32(29, isWendrake);
        to.Int32(30, pubnum);
        to.Int32(31, pubnumMax);
        to.Int32(32, pubnumTongbao);
        to.Int32(33, freeAddpubnum);
        to.Int32(34, captainMax);
        to.Int32s(35, pubid);
        to.Int32(36, sysUnread);
        to.Int32(37, roleUnread);
        to.Int32(38, accessory);
        to.Int32(39, fbnum);
        to.Int32(40, fbnumTongbao);
        to.Int32(41, freeAddfbnum);
        to.Record(42, mainTask);
        to.Records(43, dailyTask);
        to.Records(44, rewardTask);
        to.Records(45, achievement);
        to.Int32s(46, data1);
        to.Int32s(47, data2);
        to.Int32s(48, data3);
        to.Int32s(49, data4);
        to.Int32s(50, data5);
        to.Int32(51, cmpfbNum);
        to.Int32(52, cmpfbTongbao);
        to.Int64(53, serverTimestamp);
        to.Int32s(54, openCities);
        to.Int32(55, firstRecharge);
        to.Records(56, treasure);
        to.Records(57, rawTreasure);
        to.Records(58, actlist);
        to.Bool(59, isRewardChanged);
        to.Int32(60, dareAwardStatus);
        to.Int64(61, shell);
        to.Int32(62, timedLoginStatus);
        to.Records(63, signlist);
        to.Int32(64, signLeftday);
        to.Bool(65, hintRandShop);
        to.Int64(66, pearl);
        to.Bool(67, hintPearlShop);
        to.Int32s(68, openFormula);
        to.Record(69, timeTask);
        to.Int32(70, fuliVip);
        to.Record(71, fuliLevelTask);
        to.Bool(72, fuliPurchaseCard);
        to.Text(73, caribHost);
        to.Int32(74, caribPort);
        to.Bool(75, caribIsOpen);
        to.Bool(76, hintAwardCode);
        to.Text(77, zoneId);
        to.Int64(78, cTime);
        to.Bool(79, firstLogin);
        to.Int64(80, starfish);
        to.Text(81, inviteCode);
        to.Bool(82, inviteCodeFilled);
        to.Int32(83, titleId);
        to.Int32(84, arrivenowCardnum);
        to.Int32(85, cmpfbCardnum);
        to.Text(86, shortid);
        to.Record(87, fuliIapGift);
        to.Record(88, fuliIapNewbie);
        to.Text(89, roleid);
        to.Int32(90, serverTimezone);
        to.Int64(91, glory);
        to.Bool(92, showNewbieAct);
        to.Int32(93, newbieLoginStatus);
        to.Text(94, indiaHost);
        to.Int32(95, indiaPort);
        to.Bool(96, indiaIsOpen);
        to.Int32(97, exploreId);
        to.Int64(98, horn);
        to.Records(99, crackFormula);
        to.Int32(100, skinid);
        to.Int32s(101, openSkin);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: plat = from.Text(); return true;
            case 2: server = from.Text(); return true;
            case 3: name = from.Text(); return true;
            case 4: sex = from.Int32(); return true;
            case 5: campid = from.Int32(); return true;
            case 6: resid = from.Text(); return true;
            case 7: honor = from.Int32(); return true;
            case 8: roleLevel = from.Int32(); return true;
            case 9: money = from.Int64(); return true;
            case 10: feiqian = from.Int64(); return true;
            case 11: tongbao = from.Int64(); return true;
            case 12: zone = from.Record(zone); return true;
            case 13: vipLevel = from.Int32(); return true;
            case 14: vtb = from.Int32(); return true;
            case 15: gamemaster = from.Bool(); return true;
            case 16: isCombo = from.Bool(); return true;
            case 17: snum = from.Int32(); return true;
            case 18: snumTongbao = from.Int32(); return true;
            case 19: freeAddsnum = from.Int32(); return true;
            case 20: stockNum = from.Int32(); return true;
            case 21: treasureNum = from.Int32(); return true;
            case 22: captainlist = from.Records(captainlist); return true;
            case 23: shiplist = from.Records(shiplist); return true;
            case 24: masterList = from.Int32s(masterList); return true;
            case 25: arrivenowTongbao = from.Int32(); return true;
            case 26: freeArrivenum = from.Int32(); return true;
            case 27: openGoods = from.Int32s(openGoods); return true;
            case 28: itemlist = from.Records(itemlist); return true;
            case 29: isWendrake = from.Int32(); return true;
            case 30: pubnum = from.Int32(); return true;
            case 31: pubnumMax = from.Int32(); return true;
            case 32: pubnumTongbao = from.Int32(); return true;
            case 33: freeAddpubnum = from.Int32(); return true;
            case 34: captainMax = from.Int32(); return true;
            case 35: pubid = from.Int32s(pubid); return true;
            case 36: sysUnread = from.Int32(); return true;
            case 37: roleUnread = from.Int32(); return true;
            case 38: accessory = from.Int32(); return true;
            case 39: fbnum = from.Int32(); return true;
            case 40: fbnumTongbao = from.Int32(); return true;
            case 41: freeAddfbnum = from.Int32(); return true;
            case 42: mainTask = from.Record(mainTask); return true;
            case 43: dailyTask = from.Records(dailyTask); return true;
            case 44: rewardTask = from.Records(rewardTask); return true;
            case 45: achievement = from.Records(achievement); return true;
            case 46: data1 = from.Int32s(data1); return true;
            case 47: data2 = from.Int32s(data2); return true;
            case 48: data3 = from.Int32s(data3); return true;
            case 49: data4 = from.Int32s(data4); return true;
            case 50: data5 = from.Int32s(data5); return true;
            case 51: cmpfbNum = from.Int32(); return true;
            case 52: cmpfbTongbao = from.Int32(); return true;
            case 53: serverTimestamp = from.Int64(); return true;
            case 54: openCities = from.Int32s(openCities); return true;
            case 55: firstRecharge = from.Int32(); return true;
            case 56: treasure = from.Records(treasure); return true;
            case 57: rawTreasure = from.Records(rawTreasure); return true;
            case 58: actlist = from.Records(actlist); return true;
            case 59: isRewardChanged = from.Bool(); return true;
            case 60: dareAwardStatus = from.Int32(); return true;
            case 61: shell = from.Int64(); return true;
            case 62: timedLoginStatus = from.Int32(); return true;
            case 63: signlist = from.Records(signlist); return true;
            case 64: signLeftday = from.Int32(); return true;
            case 65: hintRandShop = from.Bool(); return true;
            case 66: pearl = from.Int64(); return true;
            case 67: hintPearlShop = from.Bool(); return true;
            case 68: openFormula = from.Int32s(openFormula); return true;
            case 69: timeTask = from.Record(timeTask); return true;
            case 70: fuliVip = from.Int32(); return true;
            case 71: fuliLevelTask = from.Record(fuliLevelTask); return true;
            case 72: fuliPurchaseCard = from.Bool(); return true;
            case 73: caribHost = from.Text(); return true;
            case 74: caribPort = from.Int32(); return true;
            case 75: caribIsOpen = from.Bool(); return true;
            case 76: hintAwardCode = from.Bool(); return true;
            case 77: zoneId = from.Text(); return true;
            case 78: cTime = from.Int64(); return true;
            case 79: firstLogin = from.Bool(); return true;
            case 80: starfish = from.Int64(); return true;
            case 81: inviteCode = from.Text(); return true;
            case 82: inviteCodeFilled = from.Bool(); return true;
            case 83: titleId = from.Int32(); return true;
            case 84: arrivenowCardnum = from.Int32(); return true;
            case 85: cmpfbCardnum = from.Int32(); return true;
            case 86: shortid = from.Text(); return true;
            case 87: fuliIapGift = from.Record(fuliIapGift); return true;
            case 88: fuliIapNewbie = from.Record(fuliIapNewbie); return true;
            case 89: roleid = from.Text(); return true;
            case 90: serverTimezone = from.Int32(); return true;
            case 91: glory = from.Int64(); return true;
            case 92: showNewbieAct = from.Bool(); return true;
            case 93: newbieLoginStatus = from.Int32(); return true;
            case 94: indiaHost = from.Text(); return true;
            case 95: indiaPort = from.Int32(); return true;
            case 96: indiaIsOpen = from.Bool(); return true;
            case 97: exploreId = from.Int32(); return true;
            case 98: horn = from.Int64(); return true;
            case 99: crackFormula = from.Records(crackFormula); return true;
            case 100: skinid = from.Int32(); return true;
            case 101: openSkin = from.Int32s(openSkin); return true;
            default: return false;
        }
    }
}

partial class Zone
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, type);
        to.Int32(2, cityid);
        to.Int32(3, sceneid);
        to.Int32(4, roadid);
        to.Int32(5, fubenid);
        to.Int32s(6, pos);
        to.Int32(7, dir);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: type = from.Int32(); return true;
            case 2: cityid = from.Int32(); return true;
            case 3: sceneid = from.Int32(); return true;
            case 4: roadid = from.Int32(); return true;
            case 5: fubenid = from.Int32(); return true;
            case 6: pos = from.Int32s(pos); return true;
            case 7: dir = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class ExAddSnum
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int64(1, feiqian);
        to.Int64(2, tongbao);
        to.Int32(3, snum);
        to.Int32(4, snumTongbao);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: feiqian = from.Int64(); return true;
            case 2: tongbao = from.Int64(); return true;
            case 3: snum = from.Int32(); return true;
            case 4: snumTongbao = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class CaptainInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, captainid);
        to.Int32(2, id);
        to.Text(3, name);
        to.Text(4, resid);
        to.Int32(5, sex);
        to.Int32(6, quality);
        to.Int32(7, capacity);
        to.Int32(8, level);
        to.Int32(9, exp);
        to.Int32(10, expmax);
        to.Int32s(11, kungfulist);
        to.Int32(12, lifeAdd);
        to.Int32(13, attackAdd);
        to.Int32(14, defenseAdd);
        to.Int32(15, aSpdAdd);
        to.Records(16, upgradeDetail);
        to.Int32(17, shipid);
        to.Int32(18, power);
        to.Bool(19, upgradeLimited);
        to.Bool(20, isUpgrade);
        to.Int32(21, addexp);
        to.Int32(22, upgradeFreenum);
        to.Int32(23, exciteNum);
        to.Int32s(24, kungfulist2);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: captainid = from.Int32(); return true;
            case 2: id = from.Int32(); return true;
            case 3: name = from.Text(); return true;
            case 4: resid = from.Text(); return true;
            case 5: sex = from.Int32(); return true;
            case 6: quality = from.Int32(); return true;
            case 7: capacity = from.Int32(); return true;
            case 8: level = from.Int32(); return true;
            case 9: exp = from.Int32(); return true;
            case 10: expmax = from.Int32(); return true;
            case 11: kungfulist = from.Int32s(kungfulist); return true;
            case 12: lifeAdd = from.Int32(); return true;
            case 13: attackAdd = from.Int32(); return true;
            case 14: defenseAdd = from.Int32(); return true;
            case 15: aSpdAdd = from.Int32(); return true;
            case 16: upgradeDetail = from.Records(upgradeDetail); return true;
            case 17: shipid = from.Int32(); return true;
            case 18: power = from.Int32(); return true;
            case 19: upgradeLimited = from.Bool(); return true;
            case 20: isUpgrade = from.Bool(); return true;
            case 21: addexp = from.Int32(); return true;
            case 22: upgradeFreenum = from.Int32(); return true;
            case 23: exciteNum = from.Int32(); return true;
            case 24: kungfulist2 = from.Int32s(kungfulist2); return true;
            default: return false;
        }
    }
}

partial class CaptainInfo { partial class UpgradeData
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, type);
        to.Int32(2, add);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: type = from.Int32(); return true;
            case 2: add = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class CaptainInfo { partial class UpgradeDetail
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, level);
        to.Records(2, detail);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: level = from.Int32(); return true;
            case 2: detail = from.Records(detail); return true;
            default: return false;
        }
    }
} }

partial class EquipDetail
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32s(1, xiang);
        to.Int32s(2, pao);
        to.Int32s(3, jia);
        to.Int32s(4, dan);
        to.Int32s(5, cang);
        to.Int32s(6, fan);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: xiang = from.Int32s(xiang); return true;
            case 2: pao = from.Int32s(pao); return true;
            case 3: jia = from.Int32s(jia); return true;
            case 4: dan = from.Int32s(dan); return true;
            case 5: cang = from.Int32s(cang); return true;
            case 6: fan = from.Int32s(fan); return true;
            default: return false;
        }
    }
}

partial class Cargo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, goodsid);
        to.Int32(2, num);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: goodsid = from.Int32(); return true;
            case 2: num = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class ShipDetail
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, shipid);
        to.Int32(2, id);
        to.Int32(3, level);
        to.Int32(4, exp);
        to.Int32(5, expmax);
        to.Int32(6, life);
        to.Int32(7, lifemax);
        to.Int32s(8, attack);
        to.Int32(9, defense);
        to.Int32(10, aSpd);
        to.Int32(11, volume);
        to.Int32(12, speed);
        to.Int32(13, captain);
        to.Record(14, equipDetail);
        to.Record(15, cargo);
        to.Int32(16, power);
        to.Record(17, captainDetail);
        to.Records(18, itemlist);
        to.Int32(19, hit);
        to.Int32(20, dodge);
        to.Int32s(21, staff);
        to.Records(22, staffDetail);
        to.Int32(23, accu);
        to.Int32(24, life2);
        to.Int32(25, lifemax2);
        to.Int32s(26, attack2);
        to.Int32(27, defense2);
        to.Int32(28, aSpd2);
        to.Int32(29, volume2);
        to.Int32(30, speed2);
        to.Int32(31, hit2);
        to.Int32(32, dodge2);
        to.Int32(33, accu2);
        to.Int32(34, power2);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: shipid = from.Int32(); return true;
            case 2: id = from.Int32(); return true;
            case 3: level = from.Int32(); return true;
            case 4: exp = from.Int32(); return true;
            case 5: expmax = from.Int32(); return true;
            case 6: life = from.Int32(); return true;
            case 7: lifemax = from.Int32(); return true;
            case 8: attack = from.Int32s(attack); return true;
            case 9: defense = from.Int32(); return true;
            case 10: aSpd = from.Int32(); return true;
            case 11: volume = from.Int32(); return true;
            case 12: speed = from.Int32(); return true;
            case 13: captain = from.Int32(); return true;
            case 14: equipDetail = from.Record(equipDetail); return true;
            case 15: cargo = from.Record(cargo); return true;
            case 16: power = from.Int32(); return true;
            case 17: captainDetail = from.Record(captainDetail); return true;
            case 18: itemlist = from.Records(itemlist); return true;
            case 19: hit = from.Int32(); return true;
            case 20: dodge = from.Int32(); return true;
            case 21: staff = from.Int32s(staff); return true;
            case 22: staffDetail = from.Records(staffDetail); return true;
            case 23: accu = from.Int32(); return true;
            case 24: life2 = from.Int32(); return true;
            case 25: lifemax2 = from.Int32(); return true;
            case 26: attack2 = from.Int32s(attack2); return true;
            case 27: defense2 = from.Int32(); return true;
            case 28: aSpd2 = from.Int32(); return true;
            case 29: volume2 = from.Int32(); return true;
            case 30: speed2 = from.Int32(); return true;
            case 31: hit2 = from.Int32(); return true;
            case 32: dodge2 = from.Int32(); return true;
            case 33: accu2 = from.Int32(); return true;
            case 34: power2 = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class SceneDone
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, zone);
        to.Int32(2, id);
        to.Int32(3, speed);
        to.Records(4, treasure);
        to.Int32(5, hangTime);
        to.Int32(6, hangLefttime);
        to.Int32(7, hangExp);
        to.Records(8, events);
        to.Records(9, rawTreasure);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: zone = from.Record(zone); return true;
            case 2: id = from.Int32(); return true;
            case 3: speed = from.Int32(); return true;
            case 4: treasure = from.Records(treasure); return true;
            case 5: hangTime = from.Int32(); return true;
            case 6: hangLefttime = from.Int32(); return true;
            case 7: hangExp = from.Int32(); return true;
            case 8: events = from.Records(events); return true;
            case 9: rawTreasure = from.Records(rawTreasure); return true;
            default: return false;
        }
    }
}

partial class Pos
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, x);
        to.Int32(2, y);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: x = from.Int32(); return true;
            case 2: y = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class SceneStop
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, zone);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: zone = from.Record(zone); return true;
            default: return false;
        }
    }
}

partial class SceneLineUp
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, linelist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: linelist = from.Records(linelist); return true;
            default: return false;
        }
    }
}

partial class SceneLineUp { partial class LineInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Records(2, line);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: line = from.Records(line); return true;
            default: return false;
        }
    }
} }

partial class EnterInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Text(2, plat);
        to.Text(3, server);
        to.Text(4, name);
        to.Int32(5, campid);
        to.Int32(6, x);
        to.Int32(7, y);
        to.Int32(8, dir);
        to.Int32(9, speed);
        to.Records(10, teamres);
        to.Int32(11, power);
        to.Int32(12, type);
        to.Int32(13, targettype);
        to.Int32(14, isWendrake);
        to.Int32(15, sos);
        to.Int32(16, foo);
        to.Int32(17, fooId);
        to.Int32(18, quality);
        to.Int32(19, titleId);
        to.Text(20, resid);
        to.Int32(21, sex);
        to.Int32(22, exploreId);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: plat = from.Text(); return true;
            case 3: server = from.Text(); return true;
            case 4: name = from.Text(); return true;
            case 5: campid = from.Int32(); return true;
            case 6: x = from.Int32(); return true;
            case 7: y = from.Int32(); return true;
            case 8: dir = from.Int32(); return true;
            case 9: speed = from.Int32(); return true;
            case 10: teamres = from.Records(teamres); return true;
            case 11: power = from.Int32(); return true;
            case 12: type = from.Int32(); return true;
            case 13: targettype = from.Int32(); return true;
            case 14: isWendrake = from.Int32(); return true;
            case 15: sos = from.Int32(); return true;
            case 16: foo = from.Int32(); return true;
            case 17: fooId = from.Int32(); return true;
            case 18: quality = from.Int32(); return true;
            case 19: titleId = from.Int32(); return true;
            case 20: resid = from.Text(); return true;
            case 21: sex = from.Int32(); return true;
            case 22: exploreId = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class EnterInfo { partial class TeamRes
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, shipid);
        to.Int32(2, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: shipid = from.Int32(); return true;
            case 2: id = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class SceneAoi
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, enter);
        to.Int32s(2, leave);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: enter = from.Records(enter); return true;
            case 2: leave = from.Int32s(leave); return true;
            default: return false;
        }
    }
}

partial class Arrive
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, zone);
        to.Int32(2, id);
        to.Int32(3, speed);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: zone = from.Record(zone); return true;
            case 2: id = from.Int32(); return true;
            case 3: speed = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class RoadEvent
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, group);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: group = from.Record(group); return true;
            default: return false;
        }
    }
}

partial class ArrivePort
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, zone);
        to.Int32(2, id);
        to.Int32(3, speed);
        to.Records(4, updateItem);
        to.Records(5, treasure);
        to.Int32(6, tipsBuyGoods);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: zone = from.Record(zone); return true;
            case 2: id = from.Int32(); return true;
            case 3: speed = from.Int32(); return true;
            case 4: updateItem = from.Records(updateItem); return true;
            case 5: treasure = from.Records(treasure); return true;
            case 6: tipsBuyGoods = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class ArriveNow
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, zone);
        to.Int64(2, feiqian);
        to.Int64(3, tongbao);
        to.Int32(4, arrivenowTongbao);
        to.Int32(5, freeArrivenum);
        to.Records(6, updateItem);
        to.Records(7, treasure);
        to.Int32(8, tipsBuyGoods);
        to.Int32(9, arrivenowCardnum);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: zone = from.Record(zone); return true;
            case 2: feiqian = from.Int64(); return true;
            case 3: tongbao = from.Int64(); return true;
            case 4: arrivenowTongbao = from.Int32(); return true;
            case 5: freeArrivenum = from.Int32(); return true;
            case 6: updateItem = from.Records(updateItem); return true;
            case 7: treasure = from.Records(treasure); return true;
            case 8: tipsBuyGoods = from.Int32(); return true;
            case 9: arrivenowCardnum = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class LeavePort
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, zone);
        to.Int32(2, id);
        to.Int32(3, speed);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: zone = from.Record(zone); return true;
            case 2: id = from.Int32(); return true;
            case 3: speed = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class ChatMessageLaba
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, name);
        to.Text(2, server);
        to.Text(3, msg);
        to.Int32(4, vipLevel);
        to.Bool(5, gamemaster);
        to.Int32(6, isWendrake);
        to.Int32(7, titleId);
        to.Int64(8, feiqian);
        to.Int64(9, tongbao);
        to.Text(10, roleid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: name = from.Text(); return true;
            case 2: server = from.Text(); return true;
            case 3: msg = from.Text(); return true;
            case 4: vipLevel = from.Int32(); return true;
            case 5: gamemaster = from.Bool(); return true;
            case 6: isWendrake = from.Int32(); return true;
            case 7: titleId = from.Int32(); return true;
            case 8: feiqian = from.Int64(); return true;
            case 9: tongbao = from.Int64(); return true;
            case 10: roleid = from.Text(); return true;
            default: return false;
        }
    }
}

partial class WhereTrade
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, buyCityid);
        to.Int32(2, buyGoodsid);
        to.Int32(3, sellCityid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: buyCityid = from.Int32(); return true;
            case 2: buyGoodsid = from.Int32(); return true;
            case 3: sellCityid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class EpData
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
        to.Int32(2, profit);
        to.Int32(3, diff);
        to.Int32(4, sum);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            case 2: profit = from.Int32(); return true;
            case 3: diff = from.Int32(); return true;
            case 4: sum = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class BuyInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, goodsid);
        to.Int32(2, num);
        to.Int32(3, price);
        to.Bool(4, isOpen);
        to.Records(5, datalist);
        to.Int32(6, currency);
        to.Bool(7, isHighgoods);
        to.Int32(8, hightype);
        to.Text(9, opentime);
        to.Text(10, starttime);
        to.Int32(11, lefttime);
        to.Record(12, governor);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: goodsid = from.Int32(); return true;
            case 2: num = from.Int32(); return true;
            case 3: price = from.Int32(); return true;
            case 4: isOpen = from.Bool(); return true;
            case 5: datalist = from.Records(datalist); return true;
            case 6: currency = from.Int32(); return true;
            case 7: isHighgoods = from.Bool(); return true;
            case 8: hightype = from.Int32(); return true;
            case 9: opentime = from.Text(); return true;
            case 10: starttime = from.Text(); return true;
            case 11: lefttime = from.Int32(); return true;
            case 12: governor = from.Record(governor); return true;
            default: return false;
        }
    }
}

partial class SellInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, shipid);
        to.Record(2, cargo);
        to.Int32(3, error);
        to.Int32(4, profit);
        to.Int32(5, sale);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: shipid = from.Int32(); return true;
            case 2: cargo = from.Record(cargo); return true;
            case 3: error = from.Int32(); return true;
            case 4: profit = from.Int32(); return true;
            case 5: sale = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class ExEnter
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, snum);
        to.Int32(2, snumTongbao);
        to.Records(3, shipList);
        to.Records(4, buyList);
        to.Int32(5, lefttime);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: snum = from.Int32(); return true;
            case 2: snumTongbao = from.Int32(); return true;
            case 3: shipList = from.Records(shipList); return true;
            case 4: buyList = from.Records(buyList); return true;
            case 5: lefttime = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class ExBuy
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int64(1, money);
        to.Int64(2, feiqian);
        to.Int64(3, tongbao);
        to.Records(4, updateShip);
        to.Records(5, updateBuy);
        to.Int32(6, saving);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: money = from.Int64(); return true;
            case 2: feiqian = from.Int64(); return true;
            case 3: tongbao = from.Int64(); return true;
            case 4: updateShip = from.Records(updateShip); return true;
            case 5: updateBuy = from.Records(updateBuy); return true;
            case 6: saving = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class ExSell
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, honor);
        to.Int32(2, roleLevel);
        to.Int64(3, money);
        to.Int64(4, feiqian);
        to.Int64(5, tongbao);
        to.Int32(6, snum);
        to.Int32(7, snumTongbao);
        to.Records(8, updateShip);
        to.Int32(9, grade);
        to.Int32(10, kungfuProfit);
        to.Int32(11, vipProfit);
        to.Int32(12, yyProfit);
        to.Int32(13, badgeProfit);
        to.Records(14, updateItem);
        to.Records(15, kungfuItem);
        to.Int32(16, kungfuMoney);
        to.Int64(17, pearl);
        to.Int32(18, kungfuPearl);
        to.Int32(19, kungfuHonor);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: honor = from.Int32(); return true;
            case 2: roleLevel = from.Int32(); return true;
            case 3: money = from.Int64(); return true;
            case 4: feiqian = from.Int64(); return true;
            case 5: tongbao = from.Int64(); return true;
            case 6: snum = from.Int32(); return true;
            case 7: snumTongbao = from.Int32(); return true;
            case 8: updateShip = from.Records(updateShip); return true;
            case 9: grade = from.Int32(); return true;
            case 10: kungfuProfit = from.Int32(); return true;
            case 11: vipProfit = from.Int32(); return true;
            case 12: yyProfit = from.Int32(); return true;
            case 13: badgeProfit = from.Int32(); return true;
            case 14: updateItem = from.Records(updateItem); return true;
            case 15: kungfuItem = from.Records(kungfuItem); return true;
            case 16: kungfuMoney = from.Int32(); return true;
            case 17: pearl = from.Int64(); return true;
            case 18: kungfuPearl = from.Int32(); return true;
            case 19: kungfuHonor = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class ExUnlock
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int64(1, money);
        to.Int64(2, feiqian);
        to.Int64(3, tongbao);
        to.Int32s(4, openGoods);
        to.Records(5, updateBuy);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: money = from.Int64(); return true;
            case 2: feiqian = from.Int64(); return true;
            case 3: tongbao = from.Int64(); return true;
            case 4: openGoods = from.Int32s(openGoods); return true;
            case 5: updateBuy = from.Records(updateBuy); return true;
            default: return false;
        }
    }
}

partial class EgEnter
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, shipid);
        to.Records(2, datalist);
        to.Int32(3, lefttime);
        to.Records(4, text);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: shipid = from.Int32(); return true;
            case 2: datalist = from.Records(datalist); return true;
            case 3: lefttime = from.Int32(); return true;
            case 4: text = from.Records(text); return true;
            default: return false;
        }
    }
}

partial class EgUpdate
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, shipid);
        to.Records(2, datalist);
        to.Int32(3, lefttime);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: shipid = from.Int32(); return true;
            case 2: datalist = from.Records(datalist); return true;
            case 3: lefttime = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class EpCity
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, buyList);
        to.Int32(2, lefttime);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: buyList = from.Records(buyList); return true;
            case 2: lefttime = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class IdNum
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, num);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: num = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class Fsa
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, type);
        to.Bool(2, isChat);
        to.Int32(3, chan);
        to.Int32(4, doc);
        to.Text(5, server);
        to.Text(6, rolename);
        to.Int32(7, campid);
        to.Records(8, goodslist);
        to.Int32(9, id);
        to.Int32(10, num);
        to.Int32(11, quality);
        to.Int32(12, rank);
        to.Int32(13, capacity);
        to.Record(14, player2);
        to.Records(15, itemlist);
        to.Int64(16, time);
        to.Text(18, content);
        to.Text(19, sid);
        to.Bool(20, isFightend);
        to.Int32(21, currency);
        to.Text(22, plat);
        to.Int32(23, titleId);
        to.Text(24, resid);
        to.Int32(25, sex);
        to.Int32(26, foo);
        to.Int32(27, fooId);
        to.Records(28, ranklist);
        to.Int32(29, skinid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: type = from.Int32(); return true;
            case 2: isChat = from.Bool(); return true;
            case 3: chan = from.Int32(); return true;
            case 4: doc = from.Int32(); return true;
            case 5: server = from.Text(); return true;
            case 6: rolename = from.Text(); return true;
            case 7: campid = from.Int32(); return true;
            case 8: goodslist = from.Records(goodslist); return true;
            case 9: id = from.Int32(); return true;
            case 10: num = from.Int32(); return true;
            case 11: quality = from.Int32(); return true;
            case 12: rank = from.Int32(); return true;
            case 13: capacity = from.Int32(); return true;
            case 14: player2 = from.Record(player2); return true;
            case 15: itemlist = from.Records(itemlist); return true;
            case 16: time = from.Int64(); return true;
            case 18: content = from.Text(); return true;
            case 19: sid = from.Text(); return true;
            case 20: isFightend = from.Bool(); return true;
            case 21: currency = from.Int32(); return true;
            case 22: plat = from.Text(); return true;
            case 23: titleId = from.Int32(); return true;
            case 24: resid = from.Text(); return true;
            case 25: sex = from.Int32(); return true;
            case 26: foo = from.Int32(); return true;
            case 27: fooId = from.Int32(); return true;
            case 28: ranklist = from.Records(ranklist); return true;
            case 29: skinid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class Strength
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, slevel);
        to.Int32(2, sprice);
        to.Int32(3, sadd);
        to.Int32(4, snum);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: slevel = from.Int32(); return true;
            case 2: sprice = from.Int32(); return true;
            case 3: sadd = from.Int32(); return true;
            case 4: snum = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class UpdateItem
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, stockId);
        to.Int32(2, itemsn);
        to.Int32(3, count);
        to.Record(4, strength);
        to.Int64(5, saveCurrent);
        to.Int32(6, shipid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: stockId = from.Int32(); return true;
            case 2: itemsn = from.Int32(); return true;
            case 3: count = from.Int32(); return true;
            case 4: strength = from.Record(strength); return true;
            case 5: saveCurrent = from.Int64(); return true;
            case 6: shipid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class Recycle
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, updateItem);
        to.Int64(2, money);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: updateItem = from.Records(updateItem); return true;
            case 2: money = from.Int64(); return true;
            default: return false;
        }
    }
}

partial class StockUnlock
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, stockNum);
        to.Int64(2, feiqian);
        to.Int64(3, tongbao);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: stockNum = from.Int32(); return true;
            case 2: feiqian = from.Int64(); return true;
            case 3: tongbao = from.Int64(); return true;
            default: return false;
        }
    }
}

partial class Booty
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, itemsn);
        to.Int32(3, count);
        to.Int32(4, goodsid);
        to.Int32(5, volume);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: itemsn = from.Int32(); return true;
            case 3: count = from.Int32(); return true;
            case 4: goodsid = from.Int32(); return true;
            case 5: volume = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class SceneWatch
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Text(2, plat);
        to.Text(3, server);
        to.Text(4, name);
        to.Int32(5, campid);
        to.Text(6, resid);
        to.Int32(7, roleLevel);
        to.Records(8, shiplist);
        to.Records(9, treasure);
        to.Int32(10, power);
        to.Int32(11, lifemax);
        to.Int32(12, attack);
        to.Int32(13, defense);
        to.Int32(14, aSpd);
        to.Int32(15, isWendrake);
        to.Int32(16, type);
        to.Int32(17, sos);
        to.Int32(18, foo);
        to.Int32(19, fooId);
        to.Bool(20, canRob);
        to.Int32(21, treasureNum);
        to.Int32(22, titleId);
        to.Records(23, helperlist);
        to.Int32s(24, masterList2);
        to.Text(25, roleid);
        to.Int32(26, exploreId);
        to.Int32(27, robHorn);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: plat = from.Text(); return true;
            case 3: server = from.Text(); return true;
            case 4: name = from.Text(); return true;
            case 5: campid = from.Int32(); return true;
            case 6: resid = from.Text(); return true;
            case 7: roleLevel = from.Int32(); return true;
            case 8: shiplist = from.Records(shiplist); return true;
            case 9: treasure = from.Records(treasure); return true;
            case 10: power = from.Int32(); return true;
            case 11: lifemax = from.Int32(); return true;
            case 12: attack = from.Int32(); return true;
            case 13: defense = from.Int32(); return true;
            case 14: aSpd = from.Int32(); return true;
            case 15: isWendrake = from.Int32(); return true;
            case 16: type = from.Int32(); return true;
            case 17: sos = from.Int32(); return true;
            case 18: foo = from.Int32(); return true;
            case 19: fooId = from.Int32(); return true;
            case 20: canRob = from.Bool(); return true;
            case 21: treasureNum = from.Int32(); return true;
            case 22: titleId = from.Int32(); return true;
            case 23: helperlist = from.Records(helperlist); return true;
            case 24: masterList2 = from.Int32s(masterList2); return true;
            case 25: roleid = from.Text(); return true;
            case 26: exploreId = from.Int32(); return true;
            case 27: robHorn = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class ReplaceShip
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32s(1, masterList);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: masterList = from.Int32s(masterList); return true;
            default: return false;
        }
    }
}

partial class Compose
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, newShiplist);
        to.Records(2, updateItem);
        to.Int64(3, money);
        to.Int64(4, feiqian);
        to.Int64(5, tongbao);
        to.Int32s(6, masterList);
        to.Int32s(7, removeShiplist);
        to.Int32s(8, idleCaptainlist);
        to.Int32s(9, idleEquiplist);
        to.Int32(10, isWendrake);
        to.Records(11, updateShiplist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: newShiplist = from.Records(newShiplist); return true;
            case 2: updateItem = from.Records(updateItem); return true;
            case 3: money = from.Int64(); return true;
            case 4: feiqian = from.Int64(); return true;
            case 5: tongbao = from.Int64(); return true;
            case 6: masterList = from.Int32s(masterList); return true;
            case 7: removeShiplist = from.Int32s(removeShiplist); return true;
            case 8: idleCaptainlist = from.Int32s(idleCaptainlist); return true;
            case 9: idleEquiplist = from.Int32s(idleEquiplist); return true;
            case 10: isWendrake = from.Int32(); return true;
            case 11: updateShiplist = from.Records(updateShiplist); return true;
            default: return false;
        }
    }
}

partial class UpgradeTree
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, ownerlist);
        to.Int32s(2, historylist);
        to.Records(3, ranklist);
        to.Record(4, wendrake);
        to.Bool(5, isBirth);
        to.Bool(6, isCombo);
        to.Int32(7, rank);
        to.Int32(8, lastGrade);
        to.Records(9, leaderlist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: ownerlist = from.Records(ownerlist); return true;
            case 2: historylist = from.Int32s(historylist); return true;
            case 3: ranklist = from.Records(ranklist); return true;
            case 4: wendrake = from.Record(wendrake); return true;
            case 5: isBirth = from.Bool(); return true;
            case 6: isCombo = from.Bool(); return true;
            case 7: rank = from.Int32(); return true;
            case 8: lastGrade = from.Int32(); return true;
            case 9: leaderlist = from.Records(leaderlist); return true;
            default: return false;
        }
    }
}

partial class UpgradeTree { partial class Owner
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, name);
        to.Text(2, server);
        to.Int32(3, campid);
        to.Int32(4, id);
        to.Int32(5, titleId);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: name = from.Text(); return true;
            case 2: server = from.Text(); return true;
            case 3: campid = from.Int32(); return true;
            case 4: id = from.Int32(); return true;
            case 5: titleId = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class UpgradeTree { partial class RankInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, name);
        to.Text(2, server);
        to.Int32(3, progress);
        to.Int32(4, id);
        to.Int32(5, titleId);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: name = from.Text(); return true;
            case 2: server = from.Text(); return true;
            case 3: progress = from.Int32(); return true;
            case 4: id = from.Int32(); return true;
            case 5: titleId = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class UpgradeTree { partial class Wendrake
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, name);
        to.Text(2, server);
        to.Text(3, resid);
        to.Records(4, masterList);
        to.Int32(5, titleId);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: name = from.Text(); return true;
            case 2: server = from.Text(); return true;
            case 3: resid = from.Text(); return true;
            case 4: masterList = from.Records(masterList); return true;
            case 5: titleId = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class UpgradeTree { partial class ShipInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, power);
        to.Int32(3, level);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: power = from.Int32(); return true;
            case 3: level = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class HangStart
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, hangTime);
        to.Int32(2, hangLefttime);
        to.Int32(3, hangExp);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: hangTime = from.Int32(); return true;
            case 2: hangLefttime = from.Int32(); return true;
            case 3: hangExp = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class HangStop
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, updateShip);
        to.Int32(4, addexp);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: updateShip = from.Records(updateShip); return true;
            case 4: addexp = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class HangFast
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int64(1, feiqian);
        to.Int64(2, tongbao);
        to.Records(3, updateShip);
        to.Int32(4, addexp);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: feiqian = from.Int64(); return true;
            case 2: tongbao = from.Int64(); return true;
            case 3: updateShip = from.Records(updateShip); return true;
            case 4: addexp = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class UpdateShip
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, shipid);
        to.Int32(2, level);
        to.Int32(3, exp);
        to.Int32(4, expmax);
        to.Int32(5, life);
        to.Int32(6, lifemax);
        to.Int32s(7, attack);
        to.Int32(8, defense);
        to.Int32(9, aSpd);
        to.Int32(10, volume);
        to.Int32(11, speed);
        to.Bool(12, upgradeLimited);
        to.Bool(13, isUpgrade);
        to.Int32(14, addexp);
        to.Int32(15, hit);
        to.Int32(16, dodge);
        to.Int32(17, accu);
        to.Int32(18, life2);
        to.Int32(19, lifemax2);
        to.Int32s(20, attack2);
        to.Int32(21, defense2);
        to.Int32(22, aSpd2);
        to.Int32(23, volume2);
        to.Int32(24, speed2);
        to.Int32(25, hit2);
        to.Int32(26, dodge2);
        to.Int32(27, accu2);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: shipid = from.Int32(); return true;
            case 2: level = from.Int32(); return true;
            case 3: exp = from.Int32(); return true;
            case 4: expmax = from.Int32(); return true;
            case 5: life = from.Int32(); return true;
            case 6: lifemax = from.Int32(); return true;
            case 7: attack = from.Int32s(attack); return true;
            case 8: defense = from.Int32(); return true;
            case 9: aSpd = from.Int32(); return true;
            case 10: volume = from.Int32(); return true;
            case 11: speed = from.Int32(); return true;
            case 12: upgradeLimited = from.Bool(); return true;
            case 13: isUpgrade = from.Bool(); return true;
            case 14: addexp = from.Int32(); return true;
            case 15: hit = from.Int32(); return true;
            case 16: dodge = from.Int32(); return true;
            case 17: accu = from.Int32(); return true;
            case 18: life2 = from.Int32(); return true;
            case 19: lifemax2 = from.Int32(); return true;
            case 20: attack2 = from.Int32s(attack2); return true;
            case 21: defense2 = from.Int32(); return true;
            case 22: aSpd2 = from.Int32(); return true;
            case 23: volume2 = from.Int32(); return true;
            case 24: speed2 = from.Int32(); return true;
            case 25: hit2 = from.Int32(); return true;
            case 26: dodge2 = from.Int32(); return true;
            case 27: accu2 = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class Upgrade
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, updateShip);
        to.Int64(2, feiqian);
        to.Int64(3, tongbao);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: updateShip = from.Record(updateShip); return true;
            case 2: feiqian = from.Int64(); return true;
            case 3: tongbao = from.Int64(); return true;
            default: return false;
        }
    }
}

partial class UseShipExp
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, updateShip);
        to.Records(2, updateItem);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: updateShip = from.Records(updateShip); return true;
            case 2: updateItem = from.Records(updateItem); return true;
            default: return false;
        }
    }
}

partial class ShopTab
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Text(2, name);
        to.Text(3, intro);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: name = from.Text(); return true;
            case 3: intro = from.Text(); return true;
            default: return false;
        }
    }
}

partial class ShopGoods
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, tab);
        to.Float(3, proportion);
        to.Int32(4, lefttime);
        to.Int32(5, itemsn);
        to.Int32(6, price);
        to.Int32(7, currency);
        to.Int32(8, max);
        to.Int32(9, num);
        to.Int32(10, order);
        to.Int32(11, count);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: tab = from.Int32(); return true;
            case 3: proportion = from.Float(); return true;
            case 4: lefttime = from.Int32(); return true;
            case 5: itemsn = from.Int32(); return true;
            case 6: price = from.Int32(); return true;
            case 7: currency = from.Int32(); return true;
            case 8: max = from.Int32(); return true;
            case 9: num = from.Int32(); return true;
            case 10: order = from.Int32(); return true;
            case 11: count = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class ShopEnter
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, tablist);
        to.Records(2, goodslist);
        to.Int32(3, lefttime);
        to.Int32(4, pearlLefttime);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: tablist = from.Records(tablist); return true;
            case 2: goodslist = from.Records(goodslist); return true;
            case 3: lefttime = from.Int32(); return true;
            case 4: pearlLefttime = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class ShopBuy
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int64(1, money);
        to.Int64(2, feiqian);
        to.Int64(3, tongbao);
        to.Records(4, updateItem);
        to.Record(5, updateGoods);
        to.Int64(6, pearl);
        to.Int64(7, shell);
        to.Int64(8, starfish);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: money = from.Int64(); return true;
            case 2: feiqian = from.Int64(); return true;
            case 3: tongbao = from.Int64(); return true;
            case 4: updateItem = from.Records(updateItem); return true;
            case 5: updateGoods = from.Record(updateGoods); return true;
            case 6: pearl = from.Int64(); return true;
            case 7: shell = from.Int64(); return true;
            case 8: starfish = from.Int64(); return true;
            default: return false;
        }
    }
}

partial class UseDepot
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, honor);
        to.Int32(2, roleLevel);
        to.Int64(3, money);
        to.Int64(4, feiqian);
        to.Records(5, updateItem);
        to.Int32(6, snum);
        to.Int32(7, snumTongbao);
        to.Record(8, newCaptain);
        to.Int32(9, fbnum);
        to.Int32(10, fbnumTongbao);
        to.Int64(11, shell);
        to.Int64(12, pearl);
        to.Int32(13, stockNum);
        to.Int64(14, starfish);
        to.Int64(15, glory);
        to.Int64(16, horn);
        to.Int32s(17, openSkin);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: honor = from.Int32(); return true;
            case 2: roleLevel = from.Int32(); return true;
            case 3: money = from.Int64(); return true;
            case 4: feiqian = from.Int64(); return true;
            case 5: updateItem = from.Records(updateItem); return true;
            case 6: snum = from.Int32(); return true;
            case 7: snumTongbao = from.Int32(); return true;
            case 8: newCaptain = from.Record(newCaptain); return true;
            case 9: fbnum = from.Int32(); return true;
            case 10: fbnumTongbao = from.Int32(); return true;
            case 11: shell = from.Int64(); return true;
            case 12: pearl = from.Int64(); return true;
            case 13: stockNum = from.Int32(); return true;
            case 14: starfish = from.Int64(); return true;
            case 15: glory = from.Int64(); return true;
            case 16: horn = from.Int64(); return true;
            case 17: openSkin = from.Int32s(openSkin); return true;
            default: return false;
        }
    }
}

partial class Boatyard
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, ownerlist);
        to.Int32(2, num);
        to.Records(3, text);
        to.Bool(4, isBirth);
        to.Bool(5, isCombo);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: ownerlist = from.Records(ownerlist); return true;
            case 2: num = from.Int32(); return true;
            case 3: text = from.Records(text); return true;
            case 4: isBirth = from.Bool(); return true;
            case 5: isCombo = from.Bool(); return true;
            default: return false;
        }
    }
}

partial class Boatyard { partial class Owner
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, name);
        to.Text(2, server);
        to.Int32(3, campid);
        to.Int32(4, titleId);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: name = from.Text(); return true;
            case 2: server = from.Text(); return true;
            case 3: campid = from.Int32(); return true;
            case 4: titleId = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class PubWatch
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, pubnum);
        to.Int32(2, pubnumMax);
        to.Int32(3, pubnumTongbao);
        to.Int32(4, freeAddpubnum);
        to.Int32(5, captainMax);
        to.Int32s(6, pubid);
        to.Records(7, text);
        to.Int32(8, leftnum);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: pubnum = from.Int32(); return true;
            case 2: pubnumMax = from.Int32(); return true;
            case 3: pubnumTongbao = from.Int32(); return true;
            case 4: freeAddpubnum = from.Int32(); return true;
            case 5: captainMax = from.Int32(); return true;
            case 6: pubid = from.Int32s(pubid); return true;
            case 7: text = from.Records(text); return true;
            case 8: leftnum = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class RefreshPub
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int64(1, feiqian);
        to.Int64(2, tongbao);
        to.Int32(3, pubnum);
        to.Int32(4, pubnumMax);
        to.Int32(5, pubnumTongbao);
        to.Int32(6, freeAddpubnum);
        to.Int32s(7, pubid);
        to.Int32(8, leftnum);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: feiqian = from.Int64(); return true;
            case 2: tongbao = from.Int64(); return true;
            case 3: pubnum = from.Int32(); return true;
            case 4: pubnumMax = from.Int32(); return true;
            case 5: pubnumTongbao = from.Int32(); return true;
            case 6: freeAddpubnum = from.Int32(); return true;
            case 7: pubid = from.Int32s(pubid); return true;
            case 8: leftnum = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class AutoRefreshPub
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int64(1, feiqian);
        to.Int64(2, tongbao);
        to.Int32(3, pubnum);
        to.Int32(4, pubnumMax);
        to.Int32(5, pubnumTongbao);
        to.Int32(6, freeAddpubnum);
        to.Int32s(7, pubid);
        to.Int32(8, count);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: feiqian = from.Int64(); return true;
            case 2: tongbao = from.Int64(); return true;
            case 3: pubnum = from.Int32(); return true;
            case 4: pubnumMax = from.Int32(); return true;
            case 5: pubnumTongbao = from.Int32(); return true;
            case 6: freeAddpubnum = from.Int32(); return true;
            case 7: pubid = from.Int32s(pubid); return true;
            case 8: count = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class Hire
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, newCaptain);
        to.Int64(2, money);
        to.Int64(3, feiqian);
        to.Int64(4, tongbao);
        to.Int32s(5, pubid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: newCaptain = from.Record(newCaptain); return true;
            case 2: money = from.Int64(); return true;
            case 3: feiqian = from.Int64(); return true;
            case 4: tongbao = from.Int64(); return true;
            case 5: pubid = from.Int32s(pubid); return true;
            default: return false;
        }
    }
}

partial class Fire
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, updateShip);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: updateShip = from.Record(updateShip); return true;
            default: return false;
        }
    }
}

partial class CaptainDemote
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, updateCaptain);
        to.Int64(2, feiqian);
        to.Int64(3, tongbao);
        to.Records(4, updateItem);
        to.Record(5, updateShip);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: updateCaptain = from.Record(updateCaptain); return true;
            case 2: feiqian = from.Int64(); return true;
            case 3: tongbao = from.Int64(); return true;
            case 4: updateItem = from.Records(updateItem); return true;
            case 5: updateShip = from.Record(updateShip); return true;
            default: return false;
        }
    }
}

partial class CaptainUpgrade
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, updateCaptain);
        to.Int64(2, feiqian);
        to.Int64(3, tongbao);
        to.Record(4, updateShip);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: updateCaptain = from.Record(updateCaptain); return true;
            case 2: feiqian = from.Int64(); return true;
            case 3: tongbao = from.Int64(); return true;
            case 4: updateShip = from.Record(updateShip); return true;
            default: return false;
        }
    }
}

partial class CaptainExcite
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, updateCaptain);
        to.Int64(2, feiqian);
        to.Int64(3, tongbao);
        to.Record(4, updateShip);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: updateCaptain = from.Record(updateCaptain); return true;
            case 2: feiqian = from.Int64(); return true;
            case 3: tongbao = from.Int64(); return true;
            case 4: updateShip = from.Record(updateShip); return true;
            default: return false;
        }
    }
}

partial class CaptainExciteDetail
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, updateCaptain);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: updateCaptain = from.Record(updateCaptain); return true;
            default: return false;
        }
    }
}

partial class UpStar
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, updateCaptain);
        to.Records(2, updateItem);
        to.Int64(3, money);
        to.Int64(4, feiqian);
        to.Int64(5, tongbao);
        to.Record(6, updateShip);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: updateCaptain = from.Record(updateCaptain); return true;
            case 2: updateItem = from.Records(updateItem); return true;
            case 3: money = from.Int64(); return true;
            case 4: feiqian = from.Int64(); return true;
            case 5: tongbao = from.Int64(); return true;
            case 6: updateShip = from.Record(updateShip); return true;
            default: return false;
        }
    }
}

partial class BuyDirect
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, updateItem);
        to.Int64(2, feiqian);
        to.Int64(3, tongbao);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: updateItem = from.Records(updateItem); return true;
            case 2: feiqian = from.Int64(); return true;
            case 3: tongbao = from.Int64(); return true;
            default: return false;
        }
    }
}

partial class Study
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, updateCaptain);
        to.Records(2, updateItem);
        to.Int64(3, money);
        to.Record(4, updateShip);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: updateCaptain = from.Record(updateCaptain); return true;
            case 2: updateItem = from.Records(updateItem); return true;
            case 3: money = from.Int64(); return true;
            case 4: updateShip = from.Record(updateShip); return true;
            default: return false;
        }
    }
}

partial class Annul
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, updateCaptain);
        to.Record(2, updateShip);
        to.Records(3, updateItem);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: updateCaptain = from.Record(updateCaptain); return true;
            case 2: updateShip = from.Record(updateShip); return true;
            case 3: updateItem = from.Records(updateItem); return true;
            default: return false;
        }
    }
}

partial class UpKungfu
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, updateCaptain);
        to.Records(2, updateItem);
        to.Int64(3, money);
        to.Record(4, updateShip);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: updateCaptain = from.Record(updateCaptain); return true;
            case 2: updateItem = from.Records(updateItem); return true;
            case 3: money = from.Int64(); return true;
            case 4: updateShip = from.Record(updateShip); return true;
            default: return false;
        }
    }
}

partial class Equip
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, updateShip);
        to.Records(2, updateItem);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: updateShip = from.Record(updateShip); return true;
            case 2: updateItem = from.Records(updateItem); return true;
            default: return false;
        }
    }
}

partial class Unequip
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, updateShip);
        to.Int32(2, idleCaptain);
        to.Records(3, updateItem);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: updateShip = from.Record(updateShip); return true;
            case 2: idleCaptain = from.Int32(); return true;
            case 3: updateItem = from.Records(updateItem); return true;
            default: return false;
        }
    }
}

partial class EquipAll
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, updateShip);
        to.Records(2, updateItem);
        to.Int32s(3, idleCaptainlist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: updateShip = from.Record(updateShip); return true;
            case 2: updateItem = from.Records(updateItem); return true;
            case 3: idleCaptainlist = from.Int32s(idleCaptainlist); return true;
            default: return false;
        }
    }
}

partial class UnequipAll
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, updateShip);
        to.Int32s(2, idleCaptainlist);
        to.Records(3, updateItem);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: updateShip = from.Record(updateShip); return true;
            case 2: idleCaptainlist = from.Int32s(idleCaptainlist); return true;
            case 3: updateItem = from.Records(updateItem); return true;
            default: return false;
        }
    }
}

partial class EventEnd
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class Rob
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Bool(1, isRobbed);
        to.Int32(2, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: isRobbed = from.Bool(); return true;
            case 2: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class Fighter
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Text(2, plat);
        to.Text(3, server);
        to.Text(4, name);
        to.Int32(5, campid);
        to.Text(6, resid);
        to.Int32(7, roleLevel);
        to.Text(8, guildname);
        to.Records(9, shiplist);
        to.Int32(10, power);
        to.Int32(11, foo);
        to.Int32(12, fooId);
        to.Records(13, helperlist);
        to.Int32s(14, masterList2);
        to.Int32(15, titleId);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: plat = from.Text(); return true;
            case 3: server = from.Text(); return true;
            case 4: name = from.Text(); return true;
            case 5: campid = from.Int32(); return true;
            case 6: resid = from.Text(); return true;
            case 7: roleLevel = from.Int32(); return true;
            case 8: guildname = from.Text(); return true;
            case 9: shiplist = from.Records(shiplist); return true;
            case 10: power = from.Int32(); return true;
            case 11: foo = from.Int32(); return true;
            case 12: fooId = from.Int32(); return true;
            case 13: helperlist = from.Records(helperlist); return true;
            case 14: masterList2 = from.Int32s(masterList2); return true;
            case 15: titleId = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class Act
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, round);
        to.Int32(2, type);
        to.Int32(3, id);
        to.Int32(4, shipid);
        to.Int32(5, life);
        to.Int32s(6, kungfu);
        to.Int32(7, objId);
        to.Int32(8, objShipid);
        to.Int32(9, objLife);
        to.Int32s(10, objKungfu);
        to.Int32(11, effect);
        to.Int32(12, damage);
        to.Records(13, scatter);
        to.Int32(14, restoreLife);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: round = from.Int32(); return true;
            case 2: type = from.Int32(); return true;
            case 3: id = from.Int32(); return true;
            case 4: shipid = from.Int32(); return true;
            case 5: life = from.Int32(); return true;
            case 6: kungfu = from.Int32s(kungfu); return true;
            case 7: objId = from.Int32(); return true;
            case 8: objShipid = from.Int32(); return true;
            case 9: objLife = from.Int32(); return true;
            case 10: objKungfu = from.Int32s(objKungfu); return true;
            case 11: effect = from.Int32(); return true;
            case 12: damage = from.Int32(); return true;
            case 13: scatter = from.Records(scatter); return true;
            case 14: restoreLife = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class Act { partial class ScatterInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, shipid);
        to.Int32(2, life);
        to.Int32(3, damage);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: shipid = from.Int32(); return true;
            case 2: life = from.Int32(); return true;
            case 3: damage = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class Pk
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, fighter1);
        to.Record(2, fighter2);
        to.Records(3, actionlist);
        to.Int32(4, winId);
        to.Int32(5, zone);
        to.Bool(6, isRobbed);
        to.Bool(7, isPvp);
        to.Int32(8, timeLength);
        to.Bool(9, isQuick);
        to.Bool(10, isSpeedUp);
        to.Bool(11, isWatcher);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: fighter1 = from.Record(fighter1); return true;
            case 2: fighter2 = from.Record(fighter2); return true;
            case 3: actionlist = from.Records(actionlist); return true;
            case 4: winId = from.Int32(); return true;
            case 5: zone = from.Int32(); return true;
            case 6: isRobbed = from.Bool(); return true;
            case 7: isPvp = from.Bool(); return true;
            case 8: timeLength = from.Int32(); return true;
            case 9: isQuick = from.Bool(); return true;
            case 10: isSpeedUp = from.Bool(); return true;
            case 11: isWatcher = from.Bool(); return true;
            default: return false;
        }
    }
}

partial class ChooseInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Records(2, updateGoods);
        to.Records(3, updateTreasure);
        to.Int32s(4, masterList);
        to.Int32(5, treasureNum);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: updateGoods = from.Records(updateGoods); return true;
            case 3: updateTreasure = from.Records(updateTreasure); return true;
            case 4: masterList = from.Int32s(masterList); return true;
            case 5: treasureNum = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class PkEnd
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, win);
        to.Records(2, updateCaptain);
        to.Bool(3, isSelectbooty);
        to.Bool(4, isShowexp);
        to.Records(5, bootyItem);
        to.Record(6, fighter1);
        to.Record(7, fighter2);
        to.Int32(8, zone);
        to.Records(9, updateShip);
        to.Int32(10, wuzi);
        to.Int64(11, horn);
        to.Int32(12, badgeHorn);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: win = from.Int32(); return true;
            case 2: updateCaptain = from.Records(updateCaptain); return true;
            case 3: isSelectbooty = from.Bool(); return true;
            case 4: isShowexp = from.Bool(); return true;
            case 5: bootyItem = from.Records(bootyItem); return true;
            case 6: fighter1 = from.Record(fighter1); return true;
            case 7: fighter2 = from.Record(fighter2); return true;
            case 8: zone = from.Int32(); return true;
            case 9: updateShip = from.Records(updateShip); return true;
            case 10: wuzi = from.Int32(); return true;
            case 11: horn = from.Int64(); return true;
            case 12: badgeHorn = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class ChooseUpdate
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, fighter1);
        to.Record(2, fighter2);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: fighter1 = from.Record(fighter1); return true;
            case 2: fighter2 = from.Record(fighter2); return true;
            default: return false;
        }
    }
}

partial class ChooseEnd
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, win);
        to.Records(2, updateCaptain);
        to.Records(3, updateGoods);
        to.Records(4, updateTreasure);
        to.Records(5, updateShip);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: win = from.Int32(); return true;
            case 2: updateCaptain = from.Records(updateCaptain); return true;
            case 3: updateGoods = from.Records(updateGoods); return true;
            case 4: updateTreasure = from.Records(updateTreasure); return true;
            case 5: updateShip = from.Records(updateShip); return true;
            default: return false;
        }
    }
}

partial class ShowExpEnd
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, zone);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: zone = from.Record(zone); return true;
            default: return false;
        }
    }
}

partial class MoveStart
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, x);
        to.Records(2, updateShip);
        to.Records(3, treasure);
        to.Records(4, rawTreasure);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: x = from.Int32(); return true;
            case 2: updateShip = from.Records(updateShip); return true;
            case 3: treasure = from.Records(treasure); return true;
            case 4: rawTreasure = from.Records(rawTreasure); return true;
            default: return false;
        }
    }
}

partial class PkJoin
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, sos);
        to.Record(2, help);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: sos = from.Record(sos); return true;
            case 2: help = from.Record(help); return true;
            default: return false;
        }
    }
}

partial class UserBrief
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(2, plat);
        to.Text(3, server);
        to.Text(4, name);
        to.Int32(5, campid);
        to.Text(6, resid);
        to.Int32(7, roleLevel);
        to.Records(8, shiplist);
        to.Records(9, treasure);
        to.Int32(10, power);
        to.Int32(11, lifemax);
        to.Int32(12, attack);
        to.Int32(13, defense);
        to.Int32(14, aSpd);
        to.Int32(15, isWendrake);
        to.Int32(18, foo);
        to.Int32(19, fooId);
        to.Int32(21, treasureNum);
        to.Int32(22, titleId);
        to.Int32(23, sex);
        to.Text(24, roleid);
        to.Int32(25, exploreId);
        to.Int32(26, skinid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 2: plat = from.Text(); return true;
            case 3: server = from.Text(); return true;
            case 4: name = from.Text(); return true;
            case 5: campid = from.Int32(); return true;
            case 6: resid = from.Text(); return true;
            case 7: roleLevel = from.Int32(); return true;
            case 8: shiplist = from.Records(shiplist); return true;
            case 9: treasure = from.Records(treasure); return true;
            case 10: power = from.Int32(); return true;
            case 11: lifemax = from.Int32(); return true;
            case 12: attack = from.Int32(); return true;
            case 13: defense = from.Int32(); return true;
            case 14: aSpd = from.Int32(); return true;
            case 15: isWendrake = from.Int32(); return true;
            case 18: foo = from.Int32(); return true;
            case 19: fooId = from.Int32(); return true;
            case 21: treasureNum = from.Int32(); return true;
            case 22: titleId = from.Int32(); return true;
            case 23: sex = from.Int32(); return true;
            case 24: roleid = from.Text(); return true;
            case 25: exploreId = from.Int32(); return true;
            case 26: skinid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class EventInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Text(2, name);
        to.Int32(3, shipresid);
        to.Int32(4, eventtype);
        to.Int32(5, x);
        to.Int32(6, y);
        to.Int32(7, activeType);
        to.Int32(8, type);
        to.Text(9, guildname);
        to.Int32(10, power);
        to.Int32(11, foo);
        to.Int32(12, fooId);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: name = from.Text(); return true;
            case 3: shipresid = from.Int32(); return true;
            case 4: eventtype = from.Int32(); return true;
            case 5: x = from.Int32(); return true;
            case 6: y = from.Int32(); return true;
            case 7: activeType = from.Int32(); return true;
            case 8: type = from.Int32(); return true;
            case 9: guildname = from.Text(); return true;
            case 10: power = from.Int32(); return true;
            case 11: foo = from.Int32(); return true;
            case 12: fooId = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class RankList
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, ranklist);
        to.Int32(2, type);
        to.Int32(3, userorder);
        to.Int32(4, pagenum);
        to.Int32(5, pagecount);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: ranklist = from.Records(ranklist); return true;
            case 2: type = from.Int32(); return true;
            case 3: userorder = from.Int32(); return true;
            case 4: pagenum = from.Int32(); return true;
            case 5: pagecount = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class RankList { partial class RankInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, rank);
        to.Int32(2, campid);
        to.Text(3, server);
        to.Text(4, rolename);
        to.Text(5, guildname);
        to.Int64(6, value);
        to.Int64(7, value2);
        to.Int64(8, value3);
        to.Text(9, roleid);
        to.Int32(10, assignedId);
        to.Int32(11, id);
        to.Int32(12, quality);
        to.Int32(13, capacity);
        to.Int32(14, roleLevel);
        to.Record(15, shipmax);
        to.Record(16, captainmax);
        to.Int32(17, power);
        to.Int32s(18, kungfulist);
        to.Int32(19, titleId);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: rank = from.Int32(); return true;
            case 2: campid = from.Int32(); return true;
            case 3: server = from.Text(); return true;
            case 4: rolename = from.Text(); return true;
            case 5: guildname = from.Text(); return true;
            case 6: value = from.Int64(); return true;
            case 7: value2 = from.Int64(); return true;
            case 8: value3 = from.Int64(); return true;
            case 9: roleid = from.Text(); return true;
            case 10: assignedId = from.Int32(); return true;
            case 11: id = from.Int32(); return true;
            case 12: quality = from.Int32(); return true;
            case 13: capacity = from.Int32(); return true;
            case 14: roleLevel = from.Int32(); return true;
            case 15: shipmax = from.Record(shipmax); return true;
            case 16: captainmax = from.Record(captainmax); return true;
            case 17: power = from.Int32(); return true;
            case 18: kungfulist = from.Int32s(kungfulist); return true;
            case 19: titleId = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class RankList { partial class RankMax
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, quality);
        to.Int32(3, capacity);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: quality = from.Int32(); return true;
            case 3: capacity = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class ShipBrief
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, server);
        to.Text(2, name);
        to.Int32(3, campid);
        to.Record(4, shipDetail);
        to.Int32(5, titleId);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: server = from.Text(); return true;
            case 2: name = from.Text(); return true;
            case 3: campid = from.Int32(); return true;
            case 4: shipDetail = from.Record(shipDetail); return true;
            case 5: titleId = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class CaptainBrief
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, server);
        to.Text(2, name);
        to.Int32(3, campid);
        to.Record(4, captainDetail);
        to.Int32(5, shipsn);
        to.Int32(6, titleId);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: server = from.Text(); return true;
            case 2: name = from.Text(); return true;
            case 3: campid = from.Int32(); return true;
            case 4: captainDetail = from.Record(captainDetail); return true;
            case 5: shipsn = from.Int32(); return true;
            case 6: titleId = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class ChatMessageCamp
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, name);
        to.Text(2, server);
        to.Text(3, msg);
        to.Int32(4, vipLevel);
        to.Bool(5, gamemaster);
        to.Int32(6, isWendrake);
        to.Int32(7, titleId);
        to.Text(8, roleid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: name = from.Text(); return true;
            case 2: server = from.Text(); return true;
            case 3: msg = from.Text(); return true;
            case 4: vipLevel = from.Int32(); return true;
            case 5: gamemaster = from.Bool(); return true;
            case 6: isWendrake = from.Int32(); return true;
            case 7: titleId = from.Int32(); return true;
            case 8: roleid = from.Text(); return true;
            default: return false;
        }
    }
}

partial class ChatMessagePrivate
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, name);
        to.Text(2, server);
        to.Text(3, msg);
        to.Int32(4, vipLevel);
        to.Bool(5, gamemaster);
        to.Int32(6, isWendrake);
        to.Int32(7, titleId);
        to.Text(8, receive);
        to.Text(9, receiveId);
        to.Text(10, roleid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: name = from.Text(); return true;
            case 2: server = from.Text(); return true;
            case 3: msg = from.Text(); return true;
            case 4: vipLevel = from.Int32(); return true;
            case 5: gamemaster = from.Bool(); return true;
            case 6: isWendrake = from.Int32(); return true;
            case 7: titleId = from.Int32(); return true;
            case 8: receive = from.Text(); return true;
            case 9: receiveId = from.Text(); return true;
            case 10: roleid = from.Text(); return true;
            default: return false;
        }
    }
}

partial class CampProfitWatch
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, ranklist);
        to.Int32(2, campid);
        to.Int64(3, profit);
        to.Int32(4, userorder);
        to.Int32(5, pagenum);
        to.Int32(6, pagecount);
        to.Int32(7, day);
        to.Int32(8, daycount);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: ranklist = from.Records(ranklist); return true;
            case 2: campid = from.Int32(); return true;
            case 3: profit = from.Int64(); return true;
            case 4: userorder = from.Int32(); return true;
            case 5: pagenum = from.Int32(); return true;
            case 6: pagecount = from.Int32(); return true;
            case 7: day = from.Int32(); return true;
            case 8: daycount = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class CampProfitWatch { partial class RankInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, rank);
        to.Text(2, server);
        to.Text(3, name);
        to.Int32(4, money);
        to.Int32(5, titleId);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: rank = from.Int32(); return true;
            case 2: server = from.Text(); return true;
            case 3: name = from.Text(); return true;
            case 4: money = from.Int32(); return true;
            case 5: titleId = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class CampProfitUpdate
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int64(1, profit1);
        to.Int64(2, profit2);
        to.Int64(3, taxSum);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: profit1 = from.Int64(); return true;
            case 2: profit2 = from.Int64(); return true;
            case 3: taxSum = from.Int64(); return true;
            default: return false;
        }
    }
}

partial class CampProfitEnd
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, campid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: campid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class MailUpdate
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, sysUnread);
        to.Int32(2, roleUnread);
        to.Int32(3, accessory);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: sysUnread = from.Int32(); return true;
            case 2: roleUnread = from.Int32(); return true;
            case 3: accessory = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class OpenMail
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, mailList);
        to.Int32(2, pagenum);
        to.Int32(3, pagecount);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: mailList = from.Records(mailList); return true;
            case 2: pagenum = from.Int32(); return true;
            case 3: pagecount = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class OpenMail { partial class MailData
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, mailId);
        to.Text(2, sender);
        to.Text(3, senderServer);
        to.Int64(5, createTime);
        to.Int32(6, status);
        to.Int32(7, accessoryStatus);
        to.Int32(16, doc);
        to.Text(17, text);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: mailId = from.Int32(); return true;
            case 2: sender = from.Text(); return true;
            case 3: senderServer = from.Text(); return true;
            case 5: createTime = from.Int64(); return true;
            case 6: status = from.Int32(); return true;
            case 7: accessoryStatus = from.Int32(); return true;
            case 16: doc = from.Int32(); return true;
            case 17: text = from.Text(); return true;
            default: return false;
        }
    }
} }

partial class DeleteMail
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, mailId);
        to.Int32(2, honor);
        to.Int32(3, roleLevel);
        to.Int64(4, money);
        to.Int64(5, feiqian);
        to.Int64(6, tongbao);
        to.Records(7, updateItem);
        to.Records(8, updateShip);
        to.Records(9, updateCaptain);
        to.Int32(10, snum);
        to.Int32(11, snumTongbao);
        to.Int64(12, pearl);
        to.Int32(13, vipLevel);
        to.Int32(14, vtb);
        to.Int64(15, shell);
        to.Int64(16, starfish);
        to.Int64(17, glory);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: mailId = from.Int32(); return true;
            case 2: honor = from.Int32(); return true;
            case 3: roleLevel = from.Int32(); return true;
            case 4: money = from.Int64(); return true;
            case 5: feiqian = from.Int64(); return true;
            case 6: tongbao = from.Int64(); return true;
            case 7: updateItem = from.Records(updateItem); return true;
            case 8: updateShip = from.Records(updateShip); return true;
            case 9: updateCaptain = from.Records(updateCaptain); return true;
            case 10: snum = from.Int32(); return true;
            case 11: snumTongbao = from.Int32(); return true;
            case 12: pearl = from.Int64(); return true;
            case 13: vipLevel = from.Int32(); return true;
            case 14: vtb = from.Int32(); return true;
            case 15: shell = from.Int64(); return true;
            case 16: starfish = from.Int64(); return true;
            case 17: glory = from.Int64(); return true;
            default: return false;
        }
    }
}

partial class ReadMail
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, mailId);
        to.Text(2, sender);
        to.Text(3, senderServer);
        to.Text(4, senderResid);
        to.Int64(5, createTime);
        to.Int32(6, status);
        to.Int32(7, accessoryStatus);
        to.Int32(8, money);
        to.Int32(9, feiqian);
        to.Int32(10, tongbao);
        to.Int32(11, honor);
        to.Int32(12, shipExp);
        to.Int32(13, captainExp);
        to.Int32(14, sellNum);
        to.Records(15, item);
        to.Int32(16, doc);
        to.Text(17, text);
        to.Text(18, content);
        to.Record(19, param);
        to.Int32(20, pearl);
        to.Int32(21, vipExp);
        to.Int32(22, shell);
        to.Int32(23, starfish);
        to.Int32(24, glory);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: mailId = from.Int32(); return true;
            case 2: sender = from.Text(); return true;
            case 3: senderServer = from.Text(); return true;
            case 4: senderResid = from.Text(); return true;
            case 5: createTime = from.Int64(); return true;
            case 6: status = from.Int32(); return true;
            case 7: accessoryStatus = from.Int32(); return true;
            case 8: money = from.Int32(); return true;
            case 9: feiqian = from.Int32(); return true;
            case 10: tongbao = from.Int32(); return true;
            case 11: honor = from.Int32(); return true;
            case 12: shipExp = from.Int32(); return true;
            case 13: captainExp = from.Int32(); return true;
            case 14: sellNum = from.Int32(); return true;
            case 15: item = from.Records(item); return true;
            case 16: doc = from.Int32(); return true;
            case 17: text = from.Text(); return true;
            case 18: content = from.Text(); return true;
            case 19: param = from.Record(param); return true;
            case 20: pearl = from.Int32(); return true;
            case 21: vipExp = from.Int32(); return true;
            case 22: shell = from.Int32(); return true;
            case 23: starfish = from.Int32(); return true;
            case 24: glory = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class ReadMail { partial class Param
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, campid);
        to.Int32(2, num);
        to.Int32(3, num2);
        to.Records(4, ext);
        to.Text(5, rolename);
        to.Records(6, goodslist);
        to.Records(7, itemlist);
        to.Int64(8, time);
        to.Int32(9, id);
        to.Int32(10, num3);
        to.Int32(11, num4);
        to.Int32(12, num5);
        to.Int32(13, currency);
        to.Records(14, ranklist);
        to.Text(15, plat);
        to.Text(16, server);
        to.Int32(17, titleId);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: campid = from.Int32(); return true;
            case 2: num = from.Int32(); return true;
            case 3: num2 = from.Int32(); return true;
            case 4: ext = from.Records(ext); return true;
            case 5: rolename = from.Text(); return true;
            case 6: goodslist = from.Records(goodslist); return true;
            case 7: itemlist = from.Records(itemlist); return true;
            case 8: time = from.Int64(); return true;
            case 9: id = from.Int32(); return true;
            case 10: num3 = from.Int32(); return true;
            case 11: num4 = from.Int32(); return true;
            case 12: num5 = from.Int32(); return true;
            case 13: currency = from.Int32(); return true;
            case 14: ranklist = from.Records(ranklist); return true;
            case 15: plat = from.Text(); return true;
            case 16: server = from.Text(); return true;
            case 17: titleId = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class ReadMail { partial class RankInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, rank);
        to.Text(2, rolename);
        to.Text(3, server);
        to.Int32(4, campid);
        to.Int32(5, id);
        to.Int32(6, quality);
        to.Int32(7, capacity);
        to.Int32(8, titleId);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: rank = from.Int32(); return true;
            case 2: rolename = from.Text(); return true;
            case 3: server = from.Text(); return true;
            case 4: campid = from.Int32(); return true;
            case 5: id = from.Int32(); return true;
            case 6: quality = from.Int32(); return true;
            case 7: capacity = from.Int32(); return true;
            case 8: titleId = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class GetMailAccessory
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, mailId);
        to.Int32(2, honor);
        to.Int32(3, roleLevel);
        to.Int64(4, money);
        to.Int64(5, feiqian);
        to.Int64(6, tongbao);
        to.Records(7, updateItem);
        to.Records(8, updateShip);
        to.Records(9, updateCaptain);
        to.Int32(10, snum);
        to.Int32(11, snumTongbao);
        to.Int64(12, pearl);
        to.Int32(13, vipLevel);
        to.Int32(14, vtb);
        to.Int64(15, shell);
        to.Int64(16, starfish);
        to.Int64(17, glory);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: mailId = from.Int32(); return true;
            case 2: honor = from.Int32(); return true;
            case 3: roleLevel = from.Int32(); return true;
            case 4: money = from.Int64(); return true;
            case 5: feiqian = from.Int64(); return true;
            case 6: tongbao = from.Int64(); return true;
            case 7: updateItem = from.Records(updateItem); return true;
            case 8: updateShip = from.Records(updateShip); return true;
            case 9: updateCaptain = from.Records(updateCaptain); return true;
            case 10: snum = from.Int32(); return true;
            case 11: snumTongbao = from.Int32(); return true;
            case 12: pearl = from.Int64(); return true;
            case 13: vipLevel = from.Int32(); return true;
            case 14: vtb = from.Int32(); return true;
            case 15: shell = from.Int64(); return true;
            case 16: starfish = from.Int64(); return true;
            case 17: glory = from.Int64(); return true;
            default: return false;
        }
    }
}

partial class GetMailAccessoryAll
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, honor);
        to.Int32(2, roleLevel);
        to.Int64(3, money);
        to.Int64(4, feiqian);
        to.Int64(5, tongbao);
        to.Records(6, updateItem);
        to.Records(7, updateShip);
        to.Records(8, updateCaptain);
        to.Int32(9, snum);
        to.Int32(10, snumTongbao);
        to.Int64(12, pearl);
        to.Int32(13, vipLevel);
        to.Int32(14, vtb);
        to.Int64(15, shell);
        to.Int64(16, starfish);
        to.Int64(17, glory);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: honor = from.Int32(); return true;
            case 2: roleLevel = from.Int32(); return true;
            case 3: money = from.Int64(); return true;
            case 4: feiqian = from.Int64(); return true;
            case 5: tongbao = from.Int64(); return true;
            case 6: updateItem = from.Records(updateItem); return true;
            case 7: updateShip = from.Records(updateShip); return true;
            case 8: updateCaptain = from.Records(updateCaptain); return true;
            case 9: snum = from.Int32(); return true;
            case 10: snumTongbao = from.Int32(); return true;
            case 12: pearl = from.Int64(); return true;
            case 13: vipLevel = from.Int32(); return true;
            case 14: vtb = from.Int32(); return true;
            case 15: shell = from.Int64(); return true;
            case 16: starfish = from.Int64(); return true;
            case 17: glory = from.Int64(); return true;
            default: return false;
        }
    }
}

partial class Strengthen
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, ending);
        to.Int32(2, snumSucc);
        to.Int32(3, snumFail);
        to.Records(4, updateItem);
        to.Int64(5, money);
        to.Int64(6, feiqian);
        to.Int64(7, tongbao);
        to.Record(8, updateShip);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: ending = from.Int32(); return true;
            case 2: snumSucc = from.Int32(); return true;
            case 3: snumFail = from.Int32(); return true;
            case 4: updateItem = from.Records(updateItem); return true;
            case 5: money = from.Int64(); return true;
            case 6: feiqian = from.Int64(); return true;
            case 7: tongbao = from.Int64(); return true;
            case 8: updateShip = from.Record(updateShip); return true;
            default: return false;
        }
    }
}

partial class FbAddNum
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int64(1, feiqian);
        to.Int64(2, tongbao);
        to.Int32(3, fbnum);
        to.Int32(5, fbnumTongbao);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: feiqian = from.Int64(); return true;
            case 2: tongbao = from.Int64(); return true;
            case 3: fbnum = from.Int32(); return true;
            case 5: fbnumTongbao = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class FubenWatch
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, passNum);
        to.Int32(6, currency);
        to.Int32(7, cost);
        to.Int32(8, freenum);
        to.Int32(9, userorder);
        to.Bool(10, isFirst);
        to.Int32(11, fbnum);
        to.Int32(12, fbnumTongbao);
        to.Int32(13, fbitemsn);
        to.Int32(14, fbitemNum);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: passNum = from.Int32(); return true;
            case 6: currency = from.Int32(); return true;
            case 7: cost = from.Int32(); return true;
            case 8: freenum = from.Int32(); return true;
            case 9: userorder = from.Int32(); return true;
            case 10: isFirst = from.Bool(); return true;
            case 11: fbnum = from.Int32(); return true;
            case 12: fbnumTongbao = from.Int32(); return true;
            case 13: fbitemsn = from.Int32(); return true;
            case 14: fbitemNum = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class GoFuben
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, zone);
        to.Int32(2, speed);
        to.Int64(3, money);
        to.Int64(4, feiqian);
        to.Int64(5, tongbao);
        to.Int32(6, fbnum);
        to.Int32(7, fbnumTongbao);
        to.Int64(8, shell);
        to.Records(9, updateItem);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: zone = from.Record(zone); return true;
            case 2: speed = from.Int32(); return true;
            case 3: money = from.Int64(); return true;
            case 4: feiqian = from.Int64(); return true;
            case 5: tongbao = from.Int64(); return true;
            case 6: fbnum = from.Int32(); return true;
            case 7: fbnumTongbao = from.Int32(); return true;
            case 8: shell = from.Int64(); return true;
            case 9: updateItem = from.Records(updateItem); return true;
            default: return false;
        }
    }
}

partial class TreasureChoose
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, updateRawTreasure);
        to.Records(2, updateTreasure);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: updateRawTreasure = from.Records(updateRawTreasure); return true;
            case 2: updateTreasure = from.Records(updateTreasure); return true;
            default: return false;
        }
    }
}

partial class TreasureTransfer
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, updateRawTreasure);
        to.Records(2, updateItem);
        to.Int64(3, feiqian);
        to.Int64(4, tongbao);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: updateRawTreasure = from.Records(updateRawTreasure); return true;
            case 2: updateItem = from.Records(updateItem); return true;
            case 3: feiqian = from.Int64(); return true;
            case 4: tongbao = from.Int64(); return true;
            default: return false;
        }
    }
}

partial class TreasureUndo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, updateRawTreasure);
        to.Records(2, updateTreasure);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: updateRawTreasure = from.Records(updateRawTreasure); return true;
            case 2: updateTreasure = from.Records(updateTreasure); return true;
            default: return false;
        }
    }
}

partial class TreasureEnd
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, rawTreasure);
        to.Records(2, treasure);
        to.Int32(3, leftBoss);
        to.Int32(4, oldPassNum);
        to.Int32(5, passNum);
        to.Int32(6, fubenid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: rawTreasure = from.Records(rawTreasure); return true;
            case 2: treasure = from.Records(treasure); return true;
            case 3: leftBoss = from.Int32(); return true;
            case 4: oldPassNum = from.Int32(); return true;
            case 5: passNum = from.Int32(); return true;
            case 6: fubenid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class FubenUI
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, fubenlist);
        to.Int32(2, fbnum);
        to.Int32(3, fbnumTongbao);
        to.Records(4, text);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: fubenlist = from.Records(fubenlist); return true;
            case 2: fbnum = from.Int32(); return true;
            case 3: fbnumTongbao = from.Int32(); return true;
            case 4: text = from.Records(text); return true;
            default: return false;
        }
    }
}

partial class FubenUI { partial class FubenInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, fubenid);
        to.Text(2, name);
        to.Text(3, server);
        to.Int32(4, passNum);
        to.Bool(5, isNew);
        to.Int32(6, titleId);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: fubenid = from.Int32(); return true;
            case 2: name = from.Text(); return true;
            case 3: server = from.Text(); return true;
            case 4: passNum = from.Int32(); return true;
            case 5: isNew = from.Bool(); return true;
            case 6: titleId = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class CompleteFuben
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int64(1, feiqian);
        to.Int64(2, tongbao);
        to.Records(3, bootyItem);
        to.Int32(4, cmpfbNum);
        to.Int32(5, cmpfbTongbao);
        to.Int32(6, cmpfbCardnum);
        to.Records(7, updateItem);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: feiqian = from.Int64(); return true;
            case 2: tongbao = from.Int64(); return true;
            case 3: bootyItem = from.Records(bootyItem); return true;
            case 4: cmpfbNum = from.Int32(); return true;
            case 5: cmpfbTongbao = from.Int32(); return true;
            case 6: cmpfbCardnum = from.Int32(); return true;
            case 7: updateItem = from.Records(updateItem); return true;
            default: return false;
        }
    }
}

partial class UseCaptainExp
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, updateShip);
        to.Records(2, updateItem);
        to.Records(3, updateCaptain);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: updateShip = from.Records(updateShip); return true;
            case 2: updateItem = from.Records(updateItem); return true;
            case 3: updateCaptain = from.Records(updateCaptain); return true;
            default: return false;
        }
    }
}

partial class TaskInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, status);
        to.Int32(3, num);
        to.Bool(4, arrived);
        to.Bool(5, isNew);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: status = from.Int32(); return true;
            case 3: num = from.Int32(); return true;
            case 4: arrived = from.Bool(); return true;
            case 5: isNew = from.Bool(); return true;
            default: return false;
        }
    }
}

partial class TaskUpdate
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, updateMainTask);
        to.Int32s(2, oldDailyTask);
        to.Records(3, updateDailyTask);
        to.Records(4, updateRewardTask);
        to.Records(5, updateAchievement);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: updateMainTask = from.Record(updateMainTask); return true;
            case 2: oldDailyTask = from.Int32s(oldDailyTask); return true;
            case 3: updateDailyTask = from.Records(updateDailyTask); return true;
            case 4: updateRewardTask = from.Records(updateRewardTask); return true;
            case 5: updateAchievement = from.Records(updateAchievement); return true;
            default: return false;
        }
    }
}

partial class MainTaskSubmit
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, updateMainTask);
        to.Record(2, nextMainTask);
        to.Int64(3, money);
        to.Int64(4, feiqian);
        to.Int32(5, honor);
        to.Int32(6, roleLevel);
        to.Records(7, updateItem);
        to.Records(8, updateShip);
        to.Records(9, updateCaptain);
        to.Int32(10, openCityid);
        to.Int32s(11, openCities);
        to.Int64(12, pearl);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: updateMainTask = from.Record(updateMainTask); return true;
            case 2: nextMainTask = from.Record(nextMainTask); return true;
            case 3: money = from.Int64(); return true;
            case 4: feiqian = from.Int64(); return true;
            case 5: honor = from.Int32(); return true;
            case 6: roleLevel = from.Int32(); return true;
            case 7: updateItem = from.Records(updateItem); return true;
            case 8: updateShip = from.Records(updateShip); return true;
            case 9: updateCaptain = from.Records(updateCaptain); return true;
            case 10: openCityid = from.Int32(); return true;
            case 11: openCities = from.Int32s(openCities); return true;
            case 12: pearl = from.Int64(); return true;
            default: return false;
        }
    }
}

partial class DailyTaskSubmit
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, updateDailyTask);
        to.Int64(3, money);
        to.Int64(4, feiqian);
        to.Int32(5, honor);
        to.Int32(6, roleLevel);
        to.Records(7, updateItem);
        to.Int64(12, pearl);
        to.Int32(13, vipLevel);
        to.Int32(14, vtb);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: updateDailyTask = from.Record(updateDailyTask); return true;
            case 3: money = from.Int64(); return true;
            case 4: feiqian = from.Int64(); return true;
            case 5: honor = from.Int32(); return true;
            case 6: roleLevel = from.Int32(); return true;
            case 7: updateItem = from.Records(updateItem); return true;
            case 12: pearl = from.Int64(); return true;
            case 13: vipLevel = from.Int32(); return true;
            case 14: vtb = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class RewardTaskSubmit
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, updateRewardTask);
        to.Int64(3, money);
        to.Int64(4, feiqian);
        to.Int32(5, honor);
        to.Int32(6, roleLevel);
        to.Records(7, updateItem);
        to.Int64(12, pearl);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: updateRewardTask = from.Record(updateRewardTask); return true;
            case 3: money = from.Int64(); return true;
            case 4: feiqian = from.Int64(); return true;
            case 5: honor = from.Int32(); return true;
            case 6: roleLevel = from.Int32(); return true;
            case 7: updateItem = from.Records(updateItem); return true;
            case 12: pearl = from.Int64(); return true;
            default: return false;
        }
    }
}

partial class RewardTaskChange
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, oldId);
        to.Record(2, updateRewardTask);
        to.Int64(3, feiqian);
        to.Int64(4, tongbao);
        to.Bool(5, isRewardChanged);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: oldId = from.Int32(); return true;
            case 2: updateRewardTask = from.Record(updateRewardTask); return true;
            case 3: feiqian = from.Int64(); return true;
            case 4: tongbao = from.Int64(); return true;
            case 5: isRewardChanged = from.Bool(); return true;
            default: return false;
        }
    }
}

partial class AchievementSubmit
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, updateAchievement);
        to.Int64(3, money);
        to.Int64(4, feiqian);
        to.Int32(5, honor);
        to.Int32(6, roleLevel);
        to.Records(7, updateItem);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: updateAchievement = from.Record(updateAchievement); return true;
            case 3: money = from.Int64(); return true;
            case 4: feiqian = from.Int64(); return true;
            case 5: honor = from.Int32(); return true;
            case 6: roleLevel = from.Int32(); return true;
            case 7: updateItem = from.Records(updateItem); return true;
            default: return false;
        }
    }
}

partial class Announcement
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, datalist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: datalist = from.Records(datalist); return true;
            default: return false;
        }
    }
}

partial class Announcement { partial class AnncData
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, text);
        to.Text(2, content);
        to.Int32(3, highlight);
        to.Int32(4, order);
        to.Int32(5, btn);
        to.Text(6, btn2);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: text = from.Text(); return true;
            case 2: content = from.Text(); return true;
            case 3: highlight = from.Int32(); return true;
            case 4: order = from.Int32(); return true;
            case 5: btn = from.Int32(); return true;
            case 6: btn2 = from.Text(); return true;
            default: return false;
        }
    }
} }

partial class DeleteMailAll
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32s(1, mailIdList);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: mailIdList = from.Int32s(mailIdList); return true;
            default: return false;
        }
    }
}

partial class WhisperData
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, name);
        to.Text(2, server);
        to.Int32(3, status);
        to.Int64(4, createTime);
        to.Text(5, msg);
        to.Bool(6, gamemaster);
        to.Int32(7, titleId);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: name = from.Text(); return true;
            case 2: server = from.Text(); return true;
            case 3: status = from.Int32(); return true;
            case 4: createTime = from.Int64(); return true;
            case 5: msg = from.Text(); return true;
            case 6: gamemaster = from.Bool(); return true;
            case 7: titleId = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class OpenWhisper
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, chatList);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: chatList = from.Records(chatList); return true;
            default: return false;
        }
    }
}

partial class DeleteWhisper
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32s(1, mailIdList);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: mailIdList = from.Int32s(mailIdList); return true;
            default: return false;
        }
    }
}

partial class ReadWhisper
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, name);
        to.Text(2, server);
        to.Records(3, chatList);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: name = from.Text(); return true;
            case 2: server = from.Text(); return true;
            case 3: chatList = from.Records(chatList); return true;
            default: return false;
        }
    }
}

partial class WriteWhisper
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, name);
        to.Text(2, server);
        to.Records(3, chatList);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: name = from.Text(); return true;
            case 2: server = from.Text(); return true;
            case 3: chatList = from.Records(chatList); return true;
            default: return false;
        }
    }
}

partial class UserFinder
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, roleid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: roleid = from.Text(); return true;
            default: return false;
        }
    }
}

partial class PurchaseUI
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, productList);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: productList = from.Records(productList); return true;
            default: return false;
        }
    }
}

partial class PurchaseUI { partial class ProductInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, id);
        to.Text(2, currency);
        to.Int32(3, tongbao);
        to.Text(4, resid);
        to.Int32(5, order);
        to.Int32(6, limitType);
        to.Int32(7, limitNum);
        to.Int32(8, usedNum);
        to.Int32(9, lefttime);
        to.Bool(10, super);
        to.Text(11, intro);
        to.Text(12, body);
        to.Text(13, feeType);
        to.Int32(14, fee);
        to.Record(15, benefit);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Text(); return true;
            case 2: currency = from.Text(); return true;
            case 3: tongbao = from.Int32(); return true;
            case 4: resid = from.Text(); return true;
            case 5: order = from.Int32(); return true;
            case 6: limitType = from.Int32(); return true;
            case 7: limitNum = from.Int32(); return true;
            case 8: usedNum = from.Int32(); return true;
            case 9: lefttime = from.Int32(); return true;
            case 10: super = from.Bool(); return true;
            case 11: intro = from.Text(); return true;
            case 12: body = from.Text(); return true;
            case 13: feeType = from.Text(); return true;
            case 14: fee = from.Int32(); return true;
            case 15: benefit = from.Record(benefit); return true;
            default: return false;
        }
    }
} }

partial class PurchaseOK
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int64(1, feiqian);
        to.Int64(2, tongbao);
        to.Records(3, updateItem);
        to.Int32(4, firstRecharge);
        to.Int32(5, vipLevel);
        to.Int32(6, vtb);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: feiqian = from.Int64(); return true;
            case 2: tongbao = from.Int64(); return true;
            case 3: updateItem = from.Records(updateItem); return true;
            case 4: firstRecharge = from.Int32(); return true;
            case 5: vipLevel = from.Int32(); return true;
            case 6: vtb = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class PurchaseCardUI
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, productList);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: productList = from.Records(productList); return true;
            default: return false;
        }
    }
}

partial class PurchaseCardUI { partial class ProductInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, id);
        to.Text(2, currency);
        to.Int32(3, tongbao);
        to.Text(4, resid);
        to.Int32(5, order);
        to.Text(6, name);
        to.Int32(7, day);
        to.Int32(8, leftday);
        to.Int32(9, feiqian);
        to.Text(10, body);
        to.Text(11, feeType);
        to.Int32(12, fee);
        to.Int32(13, usedNum);
        to.Int32(14, vipExp);
        to.Record(15, benefit);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Text(); return true;
            case 2: currency = from.Text(); return true;
            case 3: tongbao = from.Int32(); return true;
            case 4: resid = from.Text(); return true;
            case 5: order = from.Int32(); return true;
            case 6: name = from.Text(); return true;
            case 7: day = from.Int32(); return true;
            case 8: leftday = from.Int32(); return true;
            case 9: feiqian = from.Int32(); return true;
            case 10: body = from.Text(); return true;
            case 11: feeType = from.Text(); return true;
            case 12: fee = from.Int32(); return true;
            case 13: usedNum = from.Int32(); return true;
            case 14: vipExp = from.Int32(); return true;
            case 15: benefit = from.Record(benefit); return true;
            default: return false;
        }
    }
} }

partial class PurchaseCardOK
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int64(1, feiqian);
        to.Int64(2, tongbao);
        to.Int32(3, firstRecharge);
        to.Int32(4, vipLevel);
        to.Int32(5, vtb);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: feiqian = from.Int64(); return true;
            case 2: tongbao = from.Int64(); return true;
            case 3: firstRecharge = from.Int32(); return true;
            case 4: vipLevel = from.Int32(); return true;
            case 5: vtb = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class SIdNumNum
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, id);
        to.Int32(2, num);
        to.Int32(3, num2);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Text(); return true;
            case 2: num = from.Int32(); return true;
            case 3: num2 = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class VipUI
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32s(1, vipList);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: vipList = from.Int32s(vipList); return true;
            default: return false;
        }
    }
}

partial class GetVipGift
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, level);
        to.Records(2, updateItem);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: level = from.Int32(); return true;
            case 2: updateItem = from.Records(updateItem); return true;
            default: return false;
        }
    }
}

partial class FirstRechargeUI
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, itemlist);
        to.Int32(2, firstRecharge);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: itemlist = from.Records(itemlist); return true;
            case 2: firstRecharge = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class GetFirstRecharge
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, updateItem);
        to.Int32(2, firstRecharge);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: updateItem = from.Records(updateItem); return true;
            case 2: firstRecharge = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class PurchaseWeixinOrder
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, msg);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: msg = from.Text(); return true;
            default: return false;
        }
    }
}

partial class CampProfitToast
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, server);
        to.Text(2, rolename);
        to.Int32(3, campid);
        to.Int32(4, profit);
        to.Int64(5, profit1);
        to.Int64(6, profit2);
        to.Int32(7, titleId);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: server = from.Text(); return true;
            case 2: rolename = from.Text(); return true;
            case 3: campid = from.Int32(); return true;
            case 4: profit = from.Int32(); return true;
            case 5: profit1 = from.Int64(); return true;
            case 6: profit2 = from.Int64(); return true;
            case 7: titleId = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class CampProfitChampion
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, winCampid);
        to.Text(2, server);
        to.Text(3, rolename);
        to.Int32(4, campid);
        to.Int32(5, profit);
        to.Int32(6, num);
        to.Int32(7, titleId);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: winCampid = from.Int32(); return true;
            case 2: server = from.Text(); return true;
            case 3: rolename = from.Text(); return true;
            case 4: campid = from.Int32(); return true;
            case 5: profit = from.Int32(); return true;
            case 6: num = from.Int32(); return true;
            case 7: titleId = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class DareEnter
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, latestRank);
        to.Records(2, itemlist);
        to.Int32(3, awardStatus);
        to.Int32(4, rank);
        to.Int32(5, lefttime);
        to.Records(6, ranklist);
        to.Records(7, text);
        to.Record(8, peak);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: latestRank = from.Int32(); return true;
            case 2: itemlist = from.Records(itemlist); return true;
            case 3: awardStatus = from.Int32(); return true;
            case 4: rank = from.Int32(); return true;
            case 5: lefttime = from.Int32(); return true;
            case 6: ranklist = from.Records(ranklist); return true;
            case 7: text = from.Records(text); return true;
            case 8: peak = from.Record(peak); return true;
            default: return false;
        }
    }
}

partial class DareEnter { partial class RankInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, rank);
        to.Int32(2, campid);
        to.Text(3, server);
        to.Text(4, rolename);
        to.Int32(5, power);
        to.Int32(6, shipmax);
        to.Int32(7, titleId);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: rank = from.Int32(); return true;
            case 2: campid = from.Int32(); return true;
            case 3: server = from.Text(); return true;
            case 4: rolename = from.Text(); return true;
            case 5: power = from.Int32(); return true;
            case 6: shipmax = from.Int32(); return true;
            case 7: titleId = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class DareAward
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, updateItem);
        to.Int32(2, awardStatus);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: updateItem = from.Records(updateItem); return true;
            case 2: awardStatus = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class DareRankList
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, ranklist);
        to.Int32(2, pagenum);
        to.Int32(3, pagecount);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: ranklist = from.Records(ranklist); return true;
            case 2: pagenum = from.Int32(); return true;
            case 3: pagecount = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class DareRankList { partial class RankInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, rank);
        to.Int32(2, campid);
        to.Text(3, server);
        to.Text(4, rolename);
        to.Int32(5, rank2);
        to.Int32(6, titleId);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: rank = from.Int32(); return true;
            case 2: campid = from.Int32(); return true;
            case 3: server = from.Text(); return true;
            case 4: rolename = from.Text(); return true;
            case 5: rank2 = from.Int32(); return true;
            case 6: titleId = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class Dare
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int64(1, feiqian);
        to.Int64(2, tongbao);
        to.Int32(3, lefttime);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: feiqian = from.Int64(); return true;
            case 2: tongbao = from.Int64(); return true;
            case 3: lefttime = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class DareEnd
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, win);
        to.Int32(2, rank);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: win = from.Int32(); return true;
            case 2: rank = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class DareRankUpdate
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, rank);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: rank = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class DareMsgUpdate
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, text);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: text = from.Record(text); return true;
            default: return false;
        }
    }
}

partial class ActInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, goodsid1);
        to.Float(3, factor1);
        to.Int32(4, goodsid2);
        to.Float(5, factor2);
        to.Int32(6, fooId);
        to.Int32(7, num);
        to.Int32(8, money);
        to.Int32(9, status);
        to.Int32(10, currency);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: goodsid1 = from.Int32(); return true;
            case 3: factor1 = from.Float(); return true;
            case 4: goodsid2 = from.Int32(); return true;
            case 5: factor2 = from.Float(); return true;
            case 6: fooId = from.Int32(); return true;
            case 7: num = from.Int32(); return true;
            case 8: money = from.Int32(); return true;
            case 9: status = from.Int32(); return true;
            case 10: currency = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class ActWeekUpdate
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, actlist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: actlist = from.Records(actlist); return true;
            default: return false;
        }
    }
}

partial class ActBossUpdate
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, status);
        to.Int32(3, fooId);
        to.Int32(4, num);
        to.Int32(5, life);
        to.Int32(6, lifemax);
        to.Int32(7, money);
        to.Int32(8, lefttime);
        to.Int32(9, x);
        to.Int32(10, dir);
        to.Int32(11, speed);
        to.Int32(12, currency);
        to.Int32(13, actLefttime);
        to.Text(14, name);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: status = from.Int32(); return true;
            case 3: fooId = from.Int32(); return true;
            case 4: num = from.Int32(); return true;
            case 5: life = from.Int32(); return true;
            case 6: lifemax = from.Int32(); return true;
            case 7: money = from.Int32(); return true;
            case 8: lefttime = from.Int32(); return true;
            case 9: x = from.Int32(); return true;
            case 10: dir = from.Int32(); return true;
            case 11: speed = from.Int32(); return true;
            case 12: currency = from.Int32(); return true;
            case 13: actLefttime = from.Int32(); return true;
            case 14: name = from.Text(); return true;
            default: return false;
        }
    }
}

partial class ActBossWatch
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, fooId);
        to.Int32(3, num);
        to.Int32(4, life);
        to.Int32(5, lifemax);
        to.Int32(6, money);
        to.Int32(7, damageSum);
        to.Records(8, ranklist);
        to.Int32(9, currency);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: fooId = from.Int32(); return true;
            case 3: num = from.Int32(); return true;
            case 4: life = from.Int32(); return true;
            case 5: lifemax = from.Int32(); return true;
            case 6: money = from.Int32(); return true;
            case 7: damageSum = from.Int32(); return true;
            case 8: ranklist = from.Records(ranklist); return true;
            case 9: currency = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class ActBossWatch { partial class RankInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, rank);
        to.Text(2, server);
        to.Text(3, rolename);
        to.Int32(4, damage);
        to.Int32(5, titleId);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: rank = from.Int32(); return true;
            case 2: server = from.Text(); return true;
            case 3: rolename = from.Text(); return true;
            case 4: damage = from.Int32(); return true;
            case 5: titleId = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class ActUpdate
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, status);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: status = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class TimedActUI
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, actlist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: actlist = from.Records(actlist); return true;
            default: return false;
        }
    }
}

partial class TimedActUI { partial class TimedActInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Text(2, name);
        to.Int32(3, type);
        to.Text(4, resid);
        to.Text(5, starttime);
        to.Text(6, endtime);
        to.Int32(7, order);
        to.Text(8, intro);
        to.Int32(9, value);
        to.Int32(10, status);
        to.Bool(11, hint);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: name = from.Text(); return true;
            case 3: type = from.Int32(); return true;
            case 4: resid = from.Text(); return true;
            case 5: starttime = from.Text(); return true;
            case 6: endtime = from.Text(); return true;
            case 7: order = from.Int32(); return true;
            case 8: intro = from.Text(); return true;
            case 9: value = from.Int32(); return true;
            case 10: status = from.Int32(); return true;
            case 11: hint = from.Bool(); return true;
            default: return false;
        }
    }
} }

partial class TimedLoginWatch
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, awardlist);
        to.Int32(2, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: awardlist = from.Records(awardlist); return true;
            case 2: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class TimedLoginWatch { partial class AwardInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, status);
        to.Int32(3, money);
        to.Int32(4, feiqian);
        to.Records(5, item);
        to.Int32(6, honor);
        to.Int32(7, sellNum);
        to.Int32(8, fbNum);
        to.Int32(9, shell);
        to.Int32(10, pearl);
        to.Int32(11, starfish);
        to.Int32(12, glory);
        to.Int32(13, horn);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: status = from.Int32(); return true;
            case 3: money = from.Int32(); return true;
            case 4: feiqian = from.Int32(); return true;
            case 5: item = from.Records(item); return true;
            case 6: honor = from.Int32(); return true;
            case 7: sellNum = from.Int32(); return true;
            case 8: fbNum = from.Int32(); return true;
            case 9: shell = from.Int32(); return true;
            case 10: pearl = from.Int32(); return true;
            case 11: starfish = from.Int32(); return true;
            case 12: glory = from.Int32(); return true;
            case 13: horn = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class TimedLoginAward
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, status);
        to.Int64(3, money);
        to.Int64(4, feiqian);
        to.Records(5, updateItem);
        to.Int32(6, honor);
        to.Int32(7, roleLevel);
        to.Int32(8, snum);
        to.Int32(9, snumTongbao);
        to.Int32(10, fbnum);
        to.Int32(11, fbnumTongbao);
        to.Int64(12, shell);
        to.Int64(13, pearl);
        to.Int64(14, starfish);
        to.Int64(15, glory);
        to.Int32(16, actId);
        to.Int64(17, horn);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: status = from.Int32(); return true;
            case 3: money = from.Int64(); return true;
            case 4: feiqian = from.Int64(); return true;
            case 5: updateItem = from.Records(updateItem); return true;
            case 6: honor = from.Int32(); return true;
            case 7: roleLevel = from.Int32(); return true;
            case 8: snum = from.Int32(); return true;
            case 9: snumTongbao = from.Int32(); return true;
            case 10: fbnum = from.Int32(); return true;
            case 11: fbnumTongbao = from.Int32(); return true;
            case 12: shell = from.Int64(); return true;
            case 13: pearl = from.Int64(); return true;
            case 14: starfish = from.Int64(); return true;
            case 15: glory = from.Int64(); return true;
            case 16: actId = from.Int32(); return true;
            case 17: horn = from.Int64(); return true;
            default: return false;
        }
    }
}

partial class TimedActUpdate
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, status);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: status = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class PurchaseApple
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, msg);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: msg = from.Text(); return true;
            default: return false;
        }
    }
}

partial class SignAward
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, status);
        to.Int64(3, money);
        to.Int64(4, feiqian);
        to.Records(5, updateItem);
        to.Int32(6, honor);
        to.Int32(7, roleLevel);
        to.Int32(8, snum);
        to.Int32(9, snumTongbao);
        to.Int32(10, fbnum);
        to.Int32(11, fbnumTongbao);
        to.Int64(12, shell);
        to.Int32(13, vipLevel);
        to.Int32(14, vtb);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: status = from.Int32(); return true;
            case 3: money = from.Int64(); return true;
            case 4: feiqian = from.Int64(); return true;
            case 5: updateItem = from.Records(updateItem); return true;
            case 6: honor = from.Int32(); return true;
            case 7: roleLevel = from.Int32(); return true;
            case 8: snum = from.Int32(); return true;
            case 9: snumTongbao = from.Int32(); return true;
            case 10: fbnum = from.Int32(); return true;
            case 11: fbnumTongbao = from.Int32(); return true;
            case 12: shell = from.Int64(); return true;
            case 13: vipLevel = from.Int32(); return true;
            case 14: vtb = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class HintUpdate
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Bool(1, randShop);
        to.Bool(2, pearlShop);
        to.Bool(3, topupDay);
        to.Bool(4, costDay);
        to.Bool(5, topupMulti);
        to.Bool(6, costMulti);
        to.Bool(7, invite);
        to.Bool(8, topupRebate);
        to.Bool(9, newbieTopupDay);
        to.Bool(10, newbieCostDay);
        to.Bool(11, newbieTopupMulti);
        to.Bool(12, newbieCostMulti);
        to.Bool(13, newbieTopupRebate);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: randShop = from.Bool(); return true;
            case 2: pearlShop = from.Bool(); return true;
            case 3: topupDay = from.Bool(); return true;
            case 4: costDay = from.Bool(); return true;
            case 5: topupMulti = from.Bool(); return true;
            case 6: costMulti = from.Bool(); return true;
            case 7: invite = from.Bool(); return true;
            case 8: topupRebate = from.Bool(); return true;
            case 9: newbieTopupDay = from.Bool(); return true;
            case 10: newbieCostDay = from.Bool(); return true;
            case 11: newbieTopupMulti = from.Bool(); return true;
            case 12: newbieCostMulti = from.Bool(); return true;
            case 13: newbieTopupRebate = from.Bool(); return true;
            default: return false;
        }
    }
}

partial class FreeCombo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, product);
        to.Int64(2, money);
        to.Records(3, updateItem);
        to.Int32s(4, openFormula);
        to.Int32s(5, openGoods);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: product = from.Int32(); return true;
            case 2: money = from.Int64(); return true;
            case 3: updateItem = from.Records(updateItem); return true;
            case 4: openFormula = from.Int32s(openFormula); return true;
            case 5: openGoods = from.Int32s(openGoods); return true;
            default: return false;
        }
    }
}

partial class FormulaCombo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, product);
        to.Int64(2, money);
        to.Records(3, updateItem);
        to.Int32s(4, openFormula);
        to.Int32s(5, openGoods);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: product = from.Int32(); return true;
            case 2: money = from.Int64(); return true;
            case 3: updateItem = from.Records(updateItem); return true;
            case 4: openFormula = from.Int32s(openFormula); return true;
            case 5: openGoods = from.Int32s(openGoods); return true;
            default: return false;
        }
    }
}

partial class OpenCardBag
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int64(1, feiqian);
        to.Int64(2, tongbao);
        to.Records(3, updateItem);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: feiqian = from.Int64(); return true;
            case 2: tongbao = from.Int64(); return true;
            case 3: updateItem = from.Records(updateItem); return true;
            default: return false;
        }
    }
}

partial class FormulaWatch
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, ranklist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: ranklist = from.Records(ranklist); return true;
            default: return false;
        }
    }
}

partial class FormulaWatch { partial class RankInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, goodsid);
        to.Text(3, server);
        to.Text(4, rolename);
        to.Int32(5, num);
        to.Int32(6, rank);
        to.Int32(7, titleId);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: goodsid = from.Int32(); return true;
            case 3: server = from.Text(); return true;
            case 4: rolename = from.Text(); return true;
            case 5: num = from.Int32(); return true;
            case 6: rank = from.Int32(); return true;
            case 7: titleId = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class OneKeyComboWatch
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, costMoney);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: costMoney = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class OneKeyCombo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int64(1, money);
        to.Records(2, updateItem);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: money = from.Int64(); return true;
            case 2: updateItem = from.Records(updateItem); return true;
            default: return false;
        }
    }
}

partial class TimedTongbaoWatch
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, type);
        to.Records(3, awardlist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: type = from.Int32(); return true;
            case 3: awardlist = from.Records(awardlist); return true;
            default: return false;
        }
    }
}

partial class TimedTongbaoWatch { partial class AwardInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, status);
        to.Records(3, item);
        to.Int32(4, money);
        to.Int32(5, feiqian);
        to.Int32(6, pearl);
        to.Int32(7, shell);
        to.Int32(8, honor);
        to.Int32(9, num);
        to.Int32(10, total);
        to.Int32(11, starfish);
        to.Int32(12, glory);
        to.Int32(13, horn);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: status = from.Int32(); return true;
            case 3: item = from.Records(item); return true;
            case 4: money = from.Int32(); return true;
            case 5: feiqian = from.Int32(); return true;
            case 6: pearl = from.Int32(); return true;
            case 7: shell = from.Int32(); return true;
            case 8: honor = from.Int32(); return true;
            case 9: num = from.Int32(); return true;
            case 10: total = from.Int32(); return true;
            case 11: starfish = from.Int32(); return true;
            case 12: glory = from.Int32(); return true;
            case 13: horn = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class TimedTongbaoAward
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, type);
        to.Int32(3, id2);
        to.Int32(4, status);
        to.Records(5, updateItem);
        to.Int64(6, money);
        to.Int64(7, feiqian);
        to.Int64(8, pearl);
        to.Int64(9, shell);
        to.Int32(10, honor);
        to.Int32(11, roleLevel);
        to.Int64(12, starfish);
        to.Int64(13, glory);
        to.Int64(14, horn);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: type = from.Int32(); return true;
            case 3: id2 = from.Int32(); return true;
            case 4: status = from.Int32(); return true;
            case 5: updateItem = from.Records(updateItem); return true;
            case 6: money = from.Int64(); return true;
            case 7: feiqian = from.Int64(); return true;
            case 8: pearl = from.Int64(); return true;
            case 9: shell = from.Int64(); return true;
            case 10: honor = from.Int32(); return true;
            case 11: roleLevel = from.Int32(); return true;
            case 12: starfish = from.Int64(); return true;
            case 13: glory = from.Int64(); return true;
            case 14: horn = from.Int64(); return true;
            default: return false;
        }
    }
}

partial class TimedRankWatch
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, type);
        to.Records(3, ranklist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: type = from.Int32(); return true;
            case 3: ranklist = from.Records(ranklist); return true;
            default: return false;
        }
    }
}

partial class TimedRankWatch { partial class RankInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, rank);
        to.Records(2, item);
        to.Int32(3, money);
        to.Int32(4, feiqian);
        to.Int32(5, pearl);
        to.Int32(6, shell);
        to.Int32(7, honor);
        to.Text(8, server);
        to.Text(9, rolename);
        to.Int32(10, id);
        to.Int32(11, quality);
        to.Int32(12, capacity);
        to.Int32(13, starfish);
        to.Int32(14, titleId);
        to.Int32(15, glory);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: rank = from.Int32(); return true;
            case 2: item = from.Records(item); return true;
            case 3: money = from.Int32(); return true;
            case 4: feiqian = from.Int32(); return true;
            case 5: pearl = from.Int32(); return true;
            case 6: shell = from.Int32(); return true;
            case 7: honor = from.Int32(); return true;
            case 8: server = from.Text(); return true;
            case 9: rolename = from.Text(); return true;
            case 10: id = from.Int32(); return true;
            case 11: quality = from.Int32(); return true;
            case 12: capacity = from.Int32(); return true;
            case 13: starfish = from.Int32(); return true;
            case 14: titleId = from.Int32(); return true;
            case 15: glory = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class FormulaTryWatch
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Records(2, trylist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: trylist = from.Records(trylist); return true;
            default: return false;
        }
    }
}

partial class FormulaTryWatch { partial class TryInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32s(1, material);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: material = from.Int32s(material); return true;
            default: return false;
        }
    }
} }

partial class PurchaseAlipay
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, msg);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: msg = from.Text(); return true;
            default: return false;
        }
    }
}

partial class PurchaseWelkorkey
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, msg);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: msg = from.Text(); return true;
            default: return false;
        }
    }
}

partial class Showmetheitem
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, updateItem);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: updateItem = from.Records(updateItem); return true;
            default: return false;
        }
    }
}

partial class Showmetheship
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, shiplist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: shiplist = from.Records(shiplist); return true;
            default: return false;
        }
    }
}

partial class TimeTaskInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, status);
        to.Int32(3, lefttime);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: status = from.Int32(); return true;
            case 3: lefttime = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class TimeTaskSubmit
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, updateTimeTask);
        to.Record(2, nextTimeTask);
        to.Int64(3, money);
        to.Int64(4, feiqian);
        to.Int64(5, pearl);
        to.Int32(6, vipLevel);
        to.Int32(7, vtb);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: updateTimeTask = from.Record(updateTimeTask); return true;
            case 2: nextTimeTask = from.Record(nextTimeTask); return true;
            case 3: money = from.Int64(); return true;
            case 4: feiqian = from.Int64(); return true;
            case 5: pearl = from.Int64(); return true;
            case 6: vipLevel = from.Int32(); return true;
            case 7: vtb = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class GetFuliVip
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, fuliVip);
        to.Int32(2, vipLevel);
        to.Int32(3, vtb);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: fuliVip = from.Int32(); return true;
            case 2: vipLevel = from.Int32(); return true;
            case 3: vtb = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class LevelTaskSubmit
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, updateLevelTask);
        to.Record(2, nextLevelTask);
        to.Int64(3, money);
        to.Int64(4, feiqian);
        to.Records(5, updateItem);
        to.Int64(6, pearl);
        to.Int64(7, shell);
        to.Int32(8, snum);
        to.Int32(9, snumTongbao);
        to.Int32(10, fbnum);
        to.Int32(11, fbnumTongbao);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: updateLevelTask = from.Record(updateLevelTask); return true;
            case 2: nextLevelTask = from.Record(nextLevelTask); return true;
            case 3: money = from.Int64(); return true;
            case 4: feiqian = from.Int64(); return true;
            case 5: updateItem = from.Records(updateItem); return true;
            case 6: pearl = from.Int64(); return true;
            case 7: shell = from.Int64(); return true;
            case 8: snum = from.Int32(); return true;
            case 9: snumTongbao = from.Int32(); return true;
            case 10: fbnum = from.Int32(); return true;
            case 11: fbnumTongbao = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class YuanyangOpenUpdate
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, campid);
        to.Bool(2, isOpen);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: campid = from.Int32(); return true;
            case 2: isOpen = from.Bool(); return true;
            default: return false;
        }
    }
}

partial class ArriveYuanyang
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, campid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: campid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class ChatMessageYY
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, name);
        to.Text(2, server);
        to.Text(3, msg);
        to.Int32(4, vipLevel);
        to.Bool(5, gamemaster);
        to.Int32(6, isWendrake);
        to.Int32(7, titleId);
        to.Int64(8, feiqian);
        to.Int64(9, tongbao);
        to.Text(10, roleid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: name = from.Text(); return true;
            case 2: server = from.Text(); return true;
            case 3: msg = from.Text(); return true;
            case 4: vipLevel = from.Int32(); return true;
            case 5: gamemaster = from.Bool(); return true;
            case 6: isWendrake = from.Int32(); return true;
            case 7: titleId = from.Int32(); return true;
            case 8: feiqian = from.Int64(); return true;
            case 9: tongbao = from.Int64(); return true;
            case 10: roleid = from.Text(); return true;
            default: return false;
        }
    }
}

partial class ChatYuanyangServer
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, name);
        to.Text(2, server);
        to.Text(3, msg);
        to.Int32(4, vipLevel);
        to.Bool(5, gamemaster);
        to.Int32(6, isWendrake);
        to.Int32(7, titleId);
        to.Text(8, roleid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: name = from.Text(); return true;
            case 2: server = from.Text(); return true;
            case 3: msg = from.Text(); return true;
            case 4: vipLevel = from.Int32(); return true;
            case 5: gamemaster = from.Bool(); return true;
            case 6: isWendrake = from.Int32(); return true;
            case 7: titleId = from.Int32(); return true;
            case 8: roleid = from.Text(); return true;
            default: return false;
        }
    }
}

partial class ChatYuanyangCamp
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, name);
        to.Text(2, server);
        to.Text(3, msg);
        to.Int32(4, vipLevel);
        to.Bool(5, gamemaster);
        to.Int32(6, isWendrake);
        to.Int32(7, titleId);
        to.Text(8, roleid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: name = from.Text(); return true;
            case 2: server = from.Text(); return true;
            case 3: msg = from.Text(); return true;
            case 4: vipLevel = from.Int32(); return true;
            case 5: gamemaster = from.Bool(); return true;
            case 6: isWendrake = from.Int32(); return true;
            case 7: titleId = from.Int32(); return true;
            case 8: roleid = from.Text(); return true;
            default: return false;
        }
    }
}

partial class YuanyangCity
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
        to.Int32(2, status);
        to.Record(3, governor);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            case 2: status = from.Int32(); return true;
            case 3: governor = from.Record(governor); return true;
            default: return false;
        }
    }
}

partial class PlayYuanyang
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, updateCity);
        to.Int32(2, wuzi);
        to.Int32(3, dayWuziStatus);
        to.Records(4, helperlist);
        to.Int32s(5, masterList2);
        to.Records(6, treasure);
        to.Int32(7, freeDiaonum);
        to.Int32(8, diaoTongbao);
        to.Int32s(9, openBadge);
        to.Records(10, upCapacitylist);
        to.Record(11, mainTask);
        to.Records(12, dailyTask);
        to.Records(13, rewardTask);
        to.Records(14, achievement);
        to.Bool(15, isRewardChanged);
        to.Int32(16, diaoMoney);
        to.Int32(17, power);
        to.Bool(18, hintAct4);
        to.Records(19, tipsAct);
        to.Int32(20, exploreId);
        to.Int64(21, horn);
        to.Int32(22, dayHornStatus);
        to.Int32(23, leftHorn);
        to.Records(24, famelist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: updateCity = from.Records(updateCity); return true;
            case 2: wuzi = from.Int32(); return true;
            case 3: dayWuziStatus = from.Int32(); return true;
            case 4: helperlist = from.Records(helperlist); return true;
            case 5: masterList2 = from.Int32s(masterList2); return true;
            case 6: treasure = from.Records(treasure); return true;
            case 7: freeDiaonum = from.Int32(); return true;
            case 8: diaoTongbao = from.Int32(); return true;
            case 9: openBadge = from.Int32s(openBadge); return true;
            case 10: upCapacitylist = from.Records(upCapacitylist); return true;
            case 11: mainTask = from.Record(mainTask); return true;
            case 12: dailyTask = from.Records(dailyTask); return true;
            case 13: rewardTask = from.Records(rewardTask); return true;
            case 14: achievement = from.Records(achievement); return true;
            case 15: isRewardChanged = from.Bool(); return true;
            case 16: diaoMoney = from.Int32(); return true;
            case 17: power = from.Int32(); return true;
            case 18: hintAct4 = from.Bool(); return true;
            case 19: tipsAct = from.Records(tipsAct); return true;
            case 20: exploreId = from.Int32(); return true;
            case 21: horn = from.Int64(); return true;
            case 22: dayHornStatus = from.Int32(); return true;
            case 23: leftHorn = from.Int32(); return true;
            case 24: famelist = from.Records(famelist); return true;
            default: return false;
        }
    }
}

partial class GetDayWuzi
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, wuzi);
        to.Int32(2, dayWuziStatus);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: wuzi = from.Int32(); return true;
            case 2: dayWuziStatus = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class UseWuziCard
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int64(1, feiqian);
        to.Int64(2, tongbao);
        to.Records(3, updateItem);
        to.Int32(4, wuzi);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: feiqian = from.Int64(); return true;
            case 2: tongbao = from.Int64(); return true;
            case 3: updateItem = from.Records(updateItem); return true;
            case 4: wuzi = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class AwardCodeUI
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, datalist);
        to.Bool(2, hintAwardCode);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: datalist = from.Records(datalist); return true;
            case 2: hintAwardCode = from.Bool(); return true;
            default: return false;
        }
    }
}

partial class AwardCodeUI { partial class CodeData
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Text(2, name);
        to.Text(3, resid);
        to.Int32(4, money);
        to.Int32(5, feiqian);
        to.Int32(6, tongbao);
        to.Int32(7, honor);
        to.Int32(8, vipExp);
        to.Records(9, item);
        to.Bool(10, used);
        to.Text(11, intro);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: name = from.Text(); return true;
            case 3: resid = from.Text(); return true;
            case 4: money = from.Int32(); return true;
            case 5: feiqian = from.Int32(); return true;
            case 6: tongbao = from.Int32(); return true;
            case 7: honor = from.Int32(); return true;
            case 8: vipExp = from.Int32(); return true;
            case 9: item = from.Records(item); return true;
            case 10: used = from.Bool(); return true;
            case 11: intro = from.Text(); return true;
            default: return false;
        }
    }
} }

partial class AwardCodeExchange
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Bool(2, used);
        to.Int64(3, money);
        to.Int64(4, feiqian);
        to.Int64(5, tongbao);
        to.Int32(6, honor);
        to.Int32(7, roleLevel);
        to.Int32(8, vipLevel);
        to.Int32(9, vtb);
        to.Records(10, updateItem);
        to.Bool(11, hintAwardCode);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: used = from.Bool(); return true;
            case 3: money = from.Int64(); return true;
            case 4: feiqian = from.Int64(); return true;
            case 5: tongbao = from.Int64(); return true;
            case 6: honor = from.Int32(); return true;
            case 7: roleLevel = from.Int32(); return true;
            case 8: vipLevel = from.Int32(); return true;
            case 9: vtb = from.Int32(); return true;
            case 10: updateItem = from.Records(updateItem); return true;
            case 11: hintAwardCode = from.Bool(); return true;
            default: return false;
        }
    }
}

partial class YuanyangTeam
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, foo);
        to.Int32(3, fooId);
        to.Text(4, roleid);
        to.Text(5, rolename);
        to.Text(6, server);
        to.Text(7, plat);
        to.Text(8, resid);
        to.Int32(9, quality);
        to.Int32(10, currency);
        to.Int32(11, price);
        to.Int32(12, power);
        to.Int32(13, lifemax);
        to.Int32(14, attack);
        to.Int32(15, defense);
        to.Int32(16, aSpd);
        to.Int32(17, status);
        to.Int32(18, lefttime);
        to.Text(19, hname);
        to.Text(20, hserver);
        to.Text(21, hplat);
        to.Int32s(22, kungfulist);
        to.Records(23, shiplist);
        to.Int32(24, titleId);
        to.Int32(25, htitleId);
        to.Int32(26, life);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: foo = from.Int32(); return true;
            case 3: fooId = from.Int32(); return true;
            case 4: roleid = from.Text(); return true;
            case 5: rolename = from.Text(); return true;
            case 6: server = from.Text(); return true;
            case 7: plat = from.Text(); return true;
            case 8: resid = from.Text(); return true;
            case 9: quality = from.Int32(); return true;
            case 10: currency = from.Int32(); return true;
            case 11: price = from.Int32(); return true;
            case 12: power = from.Int32(); return true;
            case 13: lifemax = from.Int32(); return true;
            case 14: attack = from.Int32(); return true;
            case 15: defense = from.Int32(); return true;
            case 16: aSpd = from.Int32(); return true;
            case 17: status = from.Int32(); return true;
            case 18: lefttime = from.Int32(); return true;
            case 19: hname = from.Text(); return true;
            case 20: hserver = from.Text(); return true;
            case 21: hplat = from.Text(); return true;
            case 22: kungfulist = from.Int32s(kungfulist); return true;
            case 23: shiplist = from.Records(shiplist); return true;
            case 24: titleId = from.Int32(); return true;
            case 25: htitleId = from.Int32(); return true;
            case 26: life = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class ArmyWatch
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, army);
        to.Int32(2, pagenum);
        to.Int32(3, pagecount);
        to.Int32(4, status);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: army = from.Records(army); return true;
            case 2: pagenum = from.Int32(); return true;
            case 3: pagecount = from.Int32(); return true;
            case 4: status = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class ArmyWatchMe
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, army);
        to.Int32(2, pagenum);
        to.Int32(3, pagecount);
        to.Int32(4, status);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: army = from.Records(army); return true;
            case 2: pagenum = from.Int32(); return true;
            case 3: pagecount = from.Int32(); return true;
            case 4: status = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class JoinArmy
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, status);
        to.Int32(2, lefttime);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: status = from.Int32(); return true;
            case 2: lefttime = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class QuitArmy
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, status);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: status = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class HireArmy
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int64(1, feiqian);
        to.Int64(2, tongbao);
        to.Record(3, updateArmy);
        to.Record(4, newHelper);
        to.Int32s(5, masterList2);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: feiqian = from.Int64(); return true;
            case 2: tongbao = from.Int64(); return true;
            case 3: updateArmy = from.Record(updateArmy); return true;
            case 4: newHelper = from.Record(newHelper); return true;
            case 5: masterList2 = from.Int32s(masterList2); return true;
            default: return false;
        }
    }
}

partial class NpcArmyWatch
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, army);
        to.Int32(2, lefttime);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: army = from.Records(army); return true;
            case 2: lefttime = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class RefreshNpcArmy
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int64(1, feiqian);
        to.Int64(2, tongbao);
        to.Records(3, army);
        to.Int32(4, lefttime);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: feiqian = from.Int64(); return true;
            case 2: tongbao = from.Int64(); return true;
            case 3: army = from.Records(army); return true;
            case 4: lefttime = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class HireNpcArmy
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int64(1, money);
        to.Int64(2, feiqian);
        to.Int64(3, tongbao);
        to.Records(4, updateItem);
        to.Record(5, updateArmy);
        to.Record(6, newHelper);
        to.Int32s(7, masterList2);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: money = from.Int64(); return true;
            case 2: feiqian = from.Int64(); return true;
            case 3: tongbao = from.Int64(); return true;
            case 4: updateItem = from.Records(updateItem); return true;
            case 5: updateArmy = from.Record(updateArmy); return true;
            case 6: newHelper = from.Record(newHelper); return true;
            case 7: masterList2 = from.Int32s(masterList2); return true;
            default: return false;
        }
    }
}

partial class ReplaceArmy
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32s(1, masterList2);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: masterList2 = from.Int32s(masterList2); return true;
            default: return false;
        }
    }
}

partial class FireArmy
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32s(2, masterList2);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: masterList2 = from.Int32s(masterList2); return true;
            default: return false;
        }
    }
}

partial class GetArmyText
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, text);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: text = from.Records(text); return true;
            default: return false;
        }
    }
}

partial class OrderYyb
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, msg);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: msg = from.Text(); return true;
            default: return false;
        }
    }
}

partial class PurchaseYijie
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, msg);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: msg = from.Text(); return true;
            default: return false;
        }
    }
}

partial class BoatyardYY
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Record(2, owner);
        to.Record(3, leader);
        to.Int32s(4, historylist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: owner = from.Record(owner); return true;
            case 3: leader = from.Record(leader); return true;
            case 4: historylist = from.Int32s(historylist); return true;
            default: return false;
        }
    }
}

partial class BoatyardYY { partial class Owner
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, rolename);
        to.Text(2, server);
        to.Text(3, plat);
        to.Int32(4, titleId);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: rolename = from.Text(); return true;
            case 2: server = from.Text(); return true;
            case 3: plat = from.Text(); return true;
            case 4: titleId = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class ComposeProgressYY
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, pagenum);
        to.Int32(3, pagecount);
        to.Records(4, ranklist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: pagenum = from.Int32(); return true;
            case 3: pagecount = from.Int32(); return true;
            case 4: ranklist = from.Records(ranklist); return true;
            default: return false;
        }
    }
}

partial class ComposeProgressYY { partial class RankInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, rank);
        to.Text(2, rolename);
        to.Text(3, server);
        to.Text(4, plat);
        to.Int32(5, num);
        to.Int32(6, progress);
        to.Int32(7, titleId);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: rank = from.Int32(); return true;
            case 2: rolename = from.Text(); return true;
            case 3: server = from.Text(); return true;
            case 4: plat = from.Text(); return true;
            case 5: num = from.Int32(); return true;
            case 6: progress = from.Int32(); return true;
            case 7: titleId = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class ComposeYY
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, newShiplist);
        to.Records(2, updateItem);
        to.Int64(3, money);
        to.Int64(4, feiqian);
        to.Int64(5, tongbao);
        to.Int32s(6, masterList);
        to.Int32s(7, removeShiplist);
        to.Int32s(8, idleCaptainlist);
        to.Int32s(9, idleEquiplist);
        to.Int32(10, isWendrake);
        to.Records(11, updateShiplist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: newShiplist = from.Records(newShiplist); return true;
            case 2: updateItem = from.Records(updateItem); return true;
            case 3: money = from.Int64(); return true;
            case 4: feiqian = from.Int64(); return true;
            case 5: tongbao = from.Int64(); return true;
            case 6: masterList = from.Int32s(masterList); return true;
            case 7: removeShiplist = from.Int32s(removeShiplist); return true;
            case 8: idleCaptainlist = from.Int32s(idleCaptainlist); return true;
            case 9: idleEquiplist = from.Int32s(idleEquiplist); return true;
            case 10: isWendrake = from.Int32(); return true;
            case 11: updateShiplist = from.Records(updateShiplist); return true;
            default: return false;
        }
    }
}

partial class MaterialCombo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, product);
        to.Int64(2, money);
        to.Records(3, updateItem);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: product = from.Int32(); return true;
            case 2: money = from.Int64(); return true;
            case 3: updateItem = from.Records(updateItem); return true;
            default: return false;
        }
    }
}

partial class ExEnterYY
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
        to.Int32(2, needGoodsid);
        to.Int32(3, bizVal);
        to.Int32(4, needNum);
        to.Int32(5, profitAdd);
        to.Int32(6, nativeNum);
        to.Records(7, shipList);
        to.Int32(8, snum);
        to.Int32(9, snumTongbao);
        to.Int32(10, lefttime);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            case 2: needGoodsid = from.Int32(); return true;
            case 3: bizVal = from.Int32(); return true;
            case 4: needNum = from.Int32(); return true;
            case 5: profitAdd = from.Int32(); return true;
            case 6: nativeNum = from.Int32(); return true;
            case 7: shipList = from.Records(shipList); return true;
            case 8: snum = from.Int32(); return true;
            case 9: snumTongbao = from.Int32(); return true;
            case 10: lefttime = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class ExSellYY
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, honor);
        to.Int32(2, roleLevel);
        to.Int64(3, money);
        to.Int64(4, feiqian);
        to.Int64(5, tongbao);
        to.Int32(6, snum);
        to.Int32(7, snumTongbao);
        to.Records(8, updateShip);
        to.Int32(9, grade);
        to.Int32(10, kungfuProfit);
        to.Int32(11, vipProfit);
        to.Int32(12, yyProfit);
        to.Int32(13, needNum);
        to.Int32(14, governorProfit);
        to.Int32(15, badgeProfit);
        to.Records(16, updateItem);
        to.Records(17, kungfuItem);
        to.Int32(18, kungfuMoney);
        to.Int64(19, pearl);
        to.Int32(20, kungfuPearl);
        to.Int32(21, kungfuHonor);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: honor = from.Int32(); return true;
            case 2: roleLevel = from.Int32(); return true;
            case 3: money = from.Int64(); return true;
            case 4: feiqian = from.Int64(); return true;
            case 5: tongbao = from.Int64(); return true;
            case 6: snum = from.Int32(); return true;
            case 7: snumTongbao = from.Int32(); return true;
            case 8: updateShip = from.Records(updateShip); return true;
            case 9: grade = from.Int32(); return true;
            case 10: kungfuProfit = from.Int32(); return true;
            case 11: vipProfit = from.Int32(); return true;
            case 12: yyProfit = from.Int32(); return true;
            case 13: needNum = from.Int32(); return true;
            case 14: governorProfit = from.Int32(); return true;
            case 15: badgeProfit = from.Int32(); return true;
            case 16: updateItem = from.Records(updateItem); return true;
            case 17: kungfuItem = from.Records(kungfuItem); return true;
            case 18: kungfuMoney = from.Int32(); return true;
            case 19: pearl = from.Int64(); return true;
            case 20: kungfuPearl = from.Int32(); return true;
            case 21: kungfuHonor = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class ExWatchYY
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
        to.Int32(2, day);
        to.Int32(3, daycount);
        to.Records(4, ranklist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            case 2: day = from.Int32(); return true;
            case 3: daycount = from.Int32(); return true;
            case 4: ranklist = from.Records(ranklist); return true;
            default: return false;
        }
    }
}

partial class ExWatchYY { partial class RankInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, rank);
        to.Text(2, rolename);
        to.Text(3, server);
        to.Text(4, plat);
        to.Int32(5, profit);
        to.Int32(6, num);
        to.Int32(7, titleId);
        to.Int32(8, fame);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: rank = from.Int32(); return true;
            case 2: rolename = from.Text(); return true;
            case 3: server = from.Text(); return true;
            case 4: plat = from.Text(); return true;
            case 5: profit = from.Int32(); return true;
            case 6: num = from.Int32(); return true;
            case 7: titleId = from.Int32(); return true;
            case 8: fame = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class DiaobaoYY
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, ending);
        to.Int64(2, feiqian);
        to.Int64(3, tongbao);
        to.Int32(4, freeDiaonum);
        to.Int32(5, diaoTongbao);
        to.Records(6, updateItem);
        to.Records(7, updateTreasure);
        to.Int64(8, money);
        to.Int32(9, diaoMoney);
        to.Int32(10, rareNum);
        to.Bool(11, isRareTreasure);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: ending = from.Int32(); return true;
            case 2: feiqian = from.Int64(); return true;
            case 3: tongbao = from.Int64(); return true;
            case 4: freeDiaonum = from.Int32(); return true;
            case 5: diaoTongbao = from.Int32(); return true;
            case 6: updateItem = from.Records(updateItem); return true;
            case 7: updateTreasure = from.Records(updateTreasure); return true;
            case 8: money = from.Int64(); return true;
            case 9: diaoMoney = from.Int32(); return true;
            case 10: rareNum = from.Int32(); return true;
            case 11: isRareTreasure = from.Bool(); return true;
            default: return false;
        }
    }
}

partial class TimedStarfishWatch
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, goodslist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: goodslist = from.Records(goodslist); return true;
            default: return false;
        }
    }
}

partial class TimedBossWatch
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, shipresid);
        to.Int32(3, fooId);
        to.Int32(4, currency);
        to.Int32(5, money);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: shipresid = from.Int32(); return true;
            case 3: fooId = from.Int32(); return true;
            case 4: currency = from.Int32(); return true;
            case 5: money = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class RobYY
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Bool(1, isRobbed);
        to.Int32(2, id);
        to.Int64(3, horn);
        to.Int32(4, badgeAttackAdd);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: isRobbed = from.Bool(); return true;
            case 2: id = from.Int32(); return true;
            case 3: horn = from.Int64(); return true;
            case 4: badgeAttackAdd = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class DiaobaoStart
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, rareNum);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: rareNum = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class Battle
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, round);
        to.Record(2, fighter1);
        to.Record(3, fighter2);
        to.Records(4, actionlist);
        to.Int32(5, winId);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: round = from.Int32(); return true;
            case 2: fighter1 = from.Record(fighter1); return true;
            case 3: fighter2 = from.Record(fighter2); return true;
            case 4: actionlist = from.Records(actionlist); return true;
            case 5: winId = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class Battle { partial class Pker
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, helperid);
        to.Int32(3, life);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: helperid = from.Int32(); return true;
            case 3: life = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class PkYY
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, fighter1);
        to.Record(2, fighter2);
        to.Records(3, battlelist);
        to.Int32(4, winId);
        to.Int32(5, zone);
        to.Bool(6, isRobbed);
        to.Bool(7, isPvp);
        to.Int32(8, timeLength);
        to.Bool(9, isQuick);
        to.Bool(10, isSpeedUp);
        to.Bool(11, isWatcher);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: fighter1 = from.Record(fighter1); return true;
            case 2: fighter2 = from.Record(fighter2); return true;
            case 3: battlelist = from.Records(battlelist); return true;
            case 4: winId = from.Int32(); return true;
            case 5: zone = from.Int32(); return true;
            case 6: isRobbed = from.Bool(); return true;
            case 7: isPvp = from.Bool(); return true;
            case 8: timeLength = from.Int32(); return true;
            case 9: isQuick = from.Bool(); return true;
            case 10: isSpeedUp = from.Bool(); return true;
            case 11: isWatcher = from.Bool(); return true;
            default: return false;
        }
    }
}

partial class TimedWelfareUpdate
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, type);
        to.Int32(3, status);
        to.Int32(4, lefttime);
        to.Int32(5, num);
        to.Records(6, item);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: type = from.Int32(); return true;
            case 3: status = from.Int32(); return true;
            case 4: lefttime = from.Int32(); return true;
            case 5: num = from.Int32(); return true;
            case 6: item = from.Records(item); return true;
            default: return false;
        }
    }
}

partial class TimedWelfareWatch
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, type);
        to.Int32(3, interval);
        to.Int32(4, num);
        to.Records(5, item);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: type = from.Int32(); return true;
            case 3: interval = from.Int32(); return true;
            case 4: num = from.Int32(); return true;
            case 5: item = from.Records(item); return true;
            default: return false;
        }
    }
}

partial class TimedCollectionWatch
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, type);
        to.Records(3, awardlist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: type = from.Int32(); return true;
            case 3: awardlist = from.Records(awardlist); return true;
            default: return false;
        }
    }
}

partial class TimedCollectionWatch { partial class AwardInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, product);
        to.Records(3, item);
        to.Int32(4, limitNum);
        to.Int32(5, usedNum);
        to.Int32(6, currency);
        to.Int32(7, price);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: product = from.Int32(); return true;
            case 3: item = from.Records(item); return true;
            case 4: limitNum = from.Int32(); return true;
            case 5: usedNum = from.Int32(); return true;
            case 6: currency = from.Int32(); return true;
            case 7: price = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class TimedCollectionAward
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, id2);
        to.Records(3, updateItem);
        to.Int32(4, product);
        to.Int32(5, limitNum);
        to.Int32(6, usedNum);
        to.Int64(7, money);
        to.Int64(8, feiqian);
        to.Int64(9, tongbao);
        to.Int64(10, pearl);
        to.Int64(11, shell);
        to.Int64(12, starfish);
        to.Records(13, updateShip);
        to.Int64(14, glory);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: id2 = from.Int32(); return true;
            case 3: updateItem = from.Records(updateItem); return true;
            case 4: product = from.Int32(); return true;
            case 5: limitNum = from.Int32(); return true;
            case 6: usedNum = from.Int32(); return true;
            case 7: money = from.Int64(); return true;
            case 8: feiqian = from.Int64(); return true;
            case 9: tongbao = from.Int64(); return true;
            case 10: pearl = from.Int64(); return true;
            case 11: shell = from.Int64(); return true;
            case 12: starfish = from.Int64(); return true;
            case 13: updateShip = from.Records(updateShip); return true;
            case 14: glory = from.Int64(); return true;
            default: return false;
        }
    }
}

partial class Showmethecode
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, inviteCode);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: inviteCode = from.Text(); return true;
            default: return false;
        }
    }
}

partial class InviteUI
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, awardlist);
        to.Records(2, awardlist2);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: awardlist = from.Records(awardlist); return true;
            case 2: awardlist2 = from.Records(awardlist2); return true;
            default: return false;
        }
    }
}

partial class InviteUI { partial class AwardInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, status);
        to.Int32(3, num);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: status = from.Int32(); return true;
            case 3: num = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class GetFriendGift
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, status);
        to.Int64(3, money);
        to.Int64(4, feiqian);
        to.Records(5, updateItem);
        to.Int64(6, pearl);
        to.Int32(7, vipLevel);
        to.Int32(8, vtb);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: status = from.Int32(); return true;
            case 3: money = from.Int64(); return true;
            case 4: feiqian = from.Int64(); return true;
            case 5: updateItem = from.Records(updateItem); return true;
            case 6: pearl = from.Int64(); return true;
            case 7: vipLevel = from.Int32(); return true;
            case 8: vtb = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class FillInviteCodeOK
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int64(1, money);
        to.Int64(2, feiqian);
        to.Records(3, updateItem);
        to.Bool(4, inviteCodeFilled);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: money = from.Int64(); return true;
            case 2: feiqian = from.Int64(); return true;
            case 3: updateItem = from.Records(updateItem); return true;
            case 4: inviteCodeFilled = from.Bool(); return true;
            default: return false;
        }
    }
}

partial class SiegeUI
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
        to.Records(2, piratelist);
        to.Records(3, ranklist);
        to.Int32(4, powerPercent);
        to.Int32(5, dayPercent);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            case 2: piratelist = from.Records(piratelist); return true;
            case 3: ranklist = from.Records(ranklist); return true;
            case 4: powerPercent = from.Int32(); return true;
            case 5: dayPercent = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class SiegeUI { partial class Pirate
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Bool(2, isKilled);
        to.Int32(3, fooId);
        to.Int32(4, power);
        to.Int32(5, shipresid);
        to.Int32(6, quality);
        to.Int32(7, cost);
        to.Int32(8, order);
        to.Records(9, item);
        to.Int32(10, winPeople);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: isKilled = from.Bool(); return true;
            case 3: fooId = from.Int32(); return true;
            case 4: power = from.Int32(); return true;
            case 5: shipresid = from.Int32(); return true;
            case 6: quality = from.Int32(); return true;
            case 7: cost = from.Int32(); return true;
            case 8: order = from.Int32(); return true;
            case 9: item = from.Records(item); return true;
            case 10: winPeople = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class SiegeUI { partial class RankInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, rank);
        to.Text(2, rolename);
        to.Text(3, server);
        to.Text(4, plat);
        to.Int32(5, num);
        to.Int32(6, titleId);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: rank = from.Int32(); return true;
            case 2: rolename = from.Text(); return true;
            case 3: server = from.Text(); return true;
            case 4: plat = from.Text(); return true;
            case 5: num = from.Int32(); return true;
            case 6: titleId = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class Siege
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int64(2, money);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: money = from.Int64(); return true;
            default: return false;
        }
    }
}

partial class SiegeEnd
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, win);
        to.Int32(2, cityid);
        to.Bool(3, isOpened);
        to.Record(4, updatePirate);
        to.Records(5, ranklist);
        to.Records(6, updateCity);
        to.Records(7, updateItem);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: win = from.Int32(); return true;
            case 2: cityid = from.Int32(); return true;
            case 3: isOpened = from.Bool(); return true;
            case 4: updatePirate = from.Record(updatePirate); return true;
            case 5: ranklist = from.Records(ranklist); return true;
            case 6: updateCity = from.Records(updateCity); return true;
            case 7: updateItem = from.Records(updateItem); return true;
            default: return false;
        }
    }
}

partial class SiegeEnd { partial class Pirate
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Bool(2, isKilled);
        to.Int32(3, winPeople);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: isKilled = from.Bool(); return true;
            case 3: winPeople = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class SiegeEnd { partial class RankInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, rank);
        to.Text(2, rolename);
        to.Text(3, server);
        to.Text(4, plat);
        to.Int32(5, num);
        to.Int32(6, titleId);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: rank = from.Int32(); return true;
            case 2: rolename = from.Text(); return true;
            case 3: server = from.Text(); return true;
            case 4: plat = from.Text(); return true;
            case 5: num = from.Int32(); return true;
            case 6: titleId = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class SiegeWatch
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Records(2, helperlist);
        to.Int32s(3, masterList2);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: helperlist = from.Records(helperlist); return true;
            case 3: masterList2 = from.Int32s(masterList2); return true;
            default: return false;
        }
    }
}

partial class GovernorUI
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
        to.Record(2, governor);
        to.Int32(3, electNum);
        to.Bool(4, isGovernor);
        to.Int32(5, nativeGoods);
        to.Int32(6, nativeCity);
        to.Int32(7, nativeNum);
        to.Int32(8, nativeTax);
        to.Int32(9, nativeStat);
        to.Int32(10, nativeLefttime);
        to.Int32(11, exTax);
        to.Int32(12, exStat);
        to.Int32(13, exLefttime);
        to.Int32(14, power);
        to.Int32(15, armyNum);
        to.Records(16, ranklist);
        to.Record(17, pioneer);
        to.Int64(18, openTs);
        to.Int32(19, armVal);
        to.Float(20, armPercent);
        to.Int32(21, bizVal);
        to.Int32s(22, cityTreasure);
        to.Int32(23, cityTreasureLefttime);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            case 2: governor = from.Record(governor); return true;
            case 3: electNum = from.Int32(); return true;
            case 4: isGovernor = from.Bool(); return true;
            case 5: nativeGoods = from.Int32(); return true;
            case 6: nativeCity = from.Int32(); return true;
            case 7: nativeNum = from.Int32(); return true;
            case 8: nativeTax = from.Int32(); return true;
            case 9: nativeStat = from.Int32(); return true;
            case 10: nativeLefttime = from.Int32(); return true;
            case 11: exTax = from.Int32(); return true;
            case 12: exStat = from.Int32(); return true;
            case 13: exLefttime = from.Int32(); return true;
            case 14: power = from.Int32(); return true;
            case 15: armyNum = from.Int32(); return true;
            case 16: ranklist = from.Records(ranklist); return true;
            case 17: pioneer = from.Record(pioneer); return true;
            case 18: openTs = from.Int64(); return true;
            case 19: armVal = from.Int32(); return true;
            case 20: armPercent = from.Float(); return true;
            case 21: bizVal = from.Int32(); return true;
            case 22: cityTreasure = from.Int32s(cityTreasure); return true;
            case 23: cityTreasureLefttime = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class GovernorUI { partial class RankInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, rank);
        to.Text(2, rolename);
        to.Text(3, server);
        to.Text(4, plat);
        to.Int32(5, num);
        to.Int32(6, max);
        to.Int32(7, titleId);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: rank = from.Int32(); return true;
            case 2: rolename = from.Text(); return true;
            case 3: server = from.Text(); return true;
            case 4: plat = from.Text(); return true;
            case 5: num = from.Int32(); return true;
            case 6: max = from.Int32(); return true;
            case 7: titleId = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class GetNativeTax
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
        to.Int64(2, money);
        to.Int32(3, nativeStat);
        to.Int32(4, nativeLefttime);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            case 2: money = from.Int64(); return true;
            case 3: nativeStat = from.Int32(); return true;
            case 4: nativeLefttime = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class GetExTax
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
        to.Int64(2, money);
        to.Int32(3, exStat);
        to.Int32(4, exLefttime);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            case 2: money = from.Int64(); return true;
            case 3: exStat = from.Int32(); return true;
            case 4: exLefttime = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class UseArmValCard
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
        to.Records(2, updateItem);
        to.Int32(3, armVal);
        to.Float(4, armPercent);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            case 2: updateItem = from.Records(updateItem); return true;
            case 3: armVal = from.Int32(); return true;
            case 4: armPercent = from.Float(); return true;
            default: return false;
        }
    }
}

partial class GetArmValText
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
        to.Records(2, text);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            case 2: text = from.Records(text); return true;
            default: return false;
        }
    }
}

partial class Competitor
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, roleid);
        to.Text(2, rolename);
        to.Text(3, server);
        to.Text(4, plat);
        to.Int32(5, pos);
        to.Int32(6, price);
        to.Int32(7, titleId);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: roleid = from.Text(); return true;
            case 2: rolename = from.Text(); return true;
            case 3: server = from.Text(); return true;
            case 4: plat = from.Text(); return true;
            case 5: pos = from.Int32(); return true;
            case 6: price = from.Int32(); return true;
            case 7: titleId = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class CompeteUI
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
        to.Int32(2, status);
        to.Int32(3, lefttime);
        to.Bool(4, isJoined);
        to.Record(5, governor);
        to.Float(6, armPercent);
        to.Records(7, competitorlist);
        to.Records(8, actionlist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            case 2: status = from.Int32(); return true;
            case 3: lefttime = from.Int32(); return true;
            case 4: isJoined = from.Bool(); return true;
            case 5: governor = from.Record(governor); return true;
            case 6: armPercent = from.Float(); return true;
            case 7: competitorlist = from.Records(competitorlist); return true;
            case 8: actionlist = from.Records(actionlist); return true;
            default: return false;
        }
    }
}

partial class CompeteWatch
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
        to.Int32(2, pos);
        to.Records(3, helperlist);
        to.Int32s(4, masterList2);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            case 2: pos = from.Int32(); return true;
            case 3: helperlist = from.Records(helperlist); return true;
            case 4: masterList2 = from.Int32s(masterList2); return true;
            default: return false;
        }
    }
}

partial class CompeteJoin
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
        to.Bool(2, isJoined);
        to.Int64(3, money);
        to.Record(4, UpdateCompetitor);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            case 2: isJoined = from.Bool(); return true;
            case 3: money = from.Int64(); return true;
            case 4: UpdateCompetitor = from.Record(UpdateCompetitor); return true;
            default: return false;
        }
    }
}

partial class CompeteExit
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
        to.Bool(2, isJoined);
        to.Int64(3, money);
        to.Record(4, UpdateCompetitor);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            case 2: isJoined = from.Bool(); return true;
            case 3: money = from.Int64(); return true;
            case 4: UpdateCompetitor = from.Record(UpdateCompetitor); return true;
            default: return false;
        }
    }
}

partial class CompeteAct
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, round);
        to.Text(2, roleid1);
        to.Int32(3, pos1);
        to.Text(4, roleid2);
        to.Int32(5, pos2);
        to.Text(6, winRoleid);
        to.Text(7, fightId);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: round = from.Int32(); return true;
            case 2: roleid1 = from.Text(); return true;
            case 3: pos1 = from.Int32(); return true;
            case 4: roleid2 = from.Text(); return true;
            case 5: pos2 = from.Int32(); return true;
            case 6: winRoleid = from.Text(); return true;
            case 7: fightId = from.Text(); return true;
            default: return false;
        }
    }
}

partial class CompeteWatchLast
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
        to.Int32(2, status);
        to.Int32(3, lefttime);
        to.Bool(4, isJoined);
        to.Record(5, governor);
        to.Float(6, armPercent);
        to.Records(7, competitorlist);
        to.Records(8, actionlist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            case 2: status = from.Int32(); return true;
            case 3: lefttime = from.Int32(); return true;
            case 4: isJoined = from.Bool(); return true;
            case 5: governor = from.Record(governor); return true;
            case 6: armPercent = from.Float(); return true;
            case 7: competitorlist = from.Records(competitorlist); return true;
            case 8: actionlist = from.Records(actionlist); return true;
            default: return false;
        }
    }
}

partial class XunbaoUI
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
        to.Int32(2, xunProgress);
        to.Int32(3, freeXunnum);
        to.Int32(4, xunTongbao);
        to.Int32(5, status);
        to.Int32(6, type);
        to.Records(7, itemlist);
        to.Int32(8, currency);
        to.Int32(9, cost);
        to.Text(10, plat);
        to.Text(11, server);
        to.Text(12, rolename);
        to.Int32(13, xunNum);
        to.Text(14, resid);
        to.Int32(15, sex);
        to.Int32(16, titleId);
        to.Int32(17, power);
        to.Int32(18, xunMoney);
        to.Int32(19, num);
        to.Int32(20, total);
        to.Int32(21, rareNum);
        to.Int32(22, skinid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            case 2: xunProgress = from.Int32(); return true;
            case 3: freeXunnum = from.Int32(); return true;
            case 4: xunTongbao = from.Int32(); return true;
            case 5: status = from.Int32(); return true;
            case 6: type = from.Int32(); return true;
            case 7: itemlist = from.Records(itemlist); return true;
            case 8: currency = from.Int32(); return true;
            case 9: cost = from.Int32(); return true;
            case 10: plat = from.Text(); return true;
            case 11: server = from.Text(); return true;
            case 12: rolename = from.Text(); return true;
            case 13: xunNum = from.Int32(); return true;
            case 14: resid = from.Text(); return true;
            case 15: sex = from.Int32(); return true;
            case 16: titleId = from.Int32(); return true;
            case 17: power = from.Int32(); return true;
            case 18: xunMoney = from.Int32(); return true;
            case 19: num = from.Int32(); return true;
            case 20: total = from.Int32(); return true;
            case 21: rareNum = from.Int32(); return true;
            case 22: skinid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class XunbaoGo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
        to.Int32(2, xunProgress);
        to.Int32(3, freeXunnum);
        to.Int32(4, xunTongbao);
        to.Int32(5, status);
        to.Int32(6, type);
        to.Records(7, itemlist);
        to.Int32(8, currency);
        to.Int32(9, cost);
        to.Text(10, plat);
        to.Text(11, server);
        to.Text(12, rolename);
        to.Int32(13, xunNum);
        to.Text(14, resid);
        to.Int32(15, sex);
        to.Int64(16, feiqian);
        to.Int64(17, tongbao);
        to.Int32(18, titleId);
        to.Int32(19, power);
        to.Int32(20, xunMoney);
        to.Int64(21, money);
        to.Int32(22, skinid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            case 2: xunProgress = from.Int32(); return true;
            case 3: freeXunnum = from.Int32(); return true;
            case 4: xunTongbao = from.Int32(); return true;
            case 5: status = from.Int32(); return true;
            case 6: type = from.Int32(); return true;
            case 7: itemlist = from.Records(itemlist); return true;
            case 8: currency = from.Int32(); return true;
            case 9: cost = from.Int32(); return true;
            case 10: plat = from.Text(); return true;
            case 11: server = from.Text(); return true;
            case 12: rolename = from.Text(); return true;
            case 13: xunNum = from.Int32(); return true;
            case 14: resid = from.Text(); return true;
            case 15: sex = from.Int32(); return true;
            case 16: feiqian = from.Int64(); return true;
            case 17: tongbao = from.Int64(); return true;
            case 18: titleId = from.Int32(); return true;
            case 19: power = from.Int32(); return true;
            case 20: xunMoney = from.Int32(); return true;
            case 21: money = from.Int64(); return true;
            case 22: skinid = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class XunbaoAct
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
        to.Int32(2, xunProgress);
        to.Int32(3, freeXunnum);
        to.Int32(4, xunTongbao);
        to.Int32(5, status);
        to.Int32(6, type);
        to.Records(7, updateItem);
        to.Int64(8, money);
        to.Int64(9, feiqian);
        to.Int64(10, tongbao);
        to.Int64(11, pearl);
        to.Int32(12, xunMoney);
        to.Int32(13, num);
        to.Int32(14, total);
        to.Int32(15, rareNum);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            case 2: xunProgress = from.Int32(); return true;
            case 3: freeXunnum = from.Int32(); return true;
            case 4: xunTongbao = from.Int32(); return true;
            case 5: status = from.Int32(); return true;
            case 6: type = from.Int32(); return true;
            case 7: updateItem = from.Records(updateItem); return true;
            case 8: money = from.Int64(); return true;
            case 9: feiqian = from.Int64(); return true;
            case 10: tongbao = from.Int64(); return true;
            case 11: pearl = from.Int64(); return true;
            case 12: xunMoney = from.Int32(); return true;
            case 13: num = from.Int32(); return true;
            case 14: total = from.Int32(); return true;
            case 15: rareNum = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class XunbaoEnd
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, win);
        to.Int32(2, cityid);
        to.Int32(3, xunProgress);
        to.Int32(4, freeXunnum);
        to.Int32(5, xunTongbao);
        to.Int32(6, status);
        to.Int32(7, type);
        to.Records(8, updateItem);
        to.Int32(9, xunMoney);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: win = from.Int32(); return true;
            case 2: cityid = from.Int32(); return true;
            case 3: xunProgress = from.Int32(); return true;
            case 4: freeXunnum = from.Int32(); return true;
            case 5: xunTongbao = from.Int32(); return true;
            case 6: status = from.Int32(); return true;
            case 7: type = from.Int32(); return true;
            case 8: updateItem = from.Records(updateItem); return true;
            case 9: xunMoney = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class PurchaseHuawei
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, msg);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: msg = from.Text(); return true;
            default: return false;
        }
    }
}

partial class PurchaseVivo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, msg);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: msg = from.Text(); return true;
            default: return false;
        }
    }
}

partial class PurchaseOppo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, msg);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: msg = from.Text(); return true;
            default: return false;
        }
    }
}

partial class RankListYY
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, ranklist);
        to.Int32(2, type);
        to.Int32(3, userorder);
        to.Int32(4, pagenum);
        to.Int32(5, pagecount);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: ranklist = from.Records(ranklist); return true;
            case 2: type = from.Int32(); return true;
            case 3: userorder = from.Int32(); return true;
            case 4: pagenum = from.Int32(); return true;
            case 5: pagecount = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class RankListYY { partial class RankInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, rank);
        to.Int32(2, campid);
        to.Text(3, server);
        to.Text(4, rolename);
        to.Text(5, plat);
        to.Int64(6, value);
        to.Int32(7, titleId);
        to.Text(8, roleid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: rank = from.Int32(); return true;
            case 2: campid = from.Int32(); return true;
            case 3: server = from.Text(); return true;
            case 4: rolename = from.Text(); return true;
            case 5: plat = from.Text(); return true;
            case 6: value = from.Int64(); return true;
            case 7: titleId = from.Int32(); return true;
            case 8: roleid = from.Text(); return true;
            default: return false;
        }
    }
} }

partial class JewelCombo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, product);
        to.Records(2, updateItem);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: product = from.Int32(); return true;
            case 2: updateItem = from.Records(updateItem); return true;
            default: return false;
        }
    }
}

partial class BadgeCombo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, product);
        to.Records(2, updateItem);
        to.Int32s(3, openBadge);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: product = from.Int32(); return true;
            case 2: updateItem = from.Records(updateItem); return true;
            case 3: openBadge = from.Int32s(openBadge); return true;
            default: return false;
        }
    }
}

partial class UpCapacityInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, upId);
        to.Text(2, rolename);
        to.Text(3, server);
        to.Text(4, plat);
        to.Int64(5, ts);
        to.Int32(6, titleId);
        to.Int32(7, num);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: upId = from.Int32(); return true;
            case 2: rolename = from.Text(); return true;
            case 3: server = from.Text(); return true;
            case 4: plat = from.Text(); return true;
            case 5: ts = from.Int64(); return true;
            case 6: titleId = from.Int32(); return true;
            case 7: num = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class UpCapacity
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, updateCaptain);
        to.Int64(2, money);
        to.Records(3, updateItem);
        to.Record(4, updateShip);
        to.Record(5, upCapacityInfo);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: updateCaptain = from.Record(updateCaptain); return true;
            case 2: money = from.Int64(); return true;
            case 3: updateItem = from.Records(updateItem); return true;
            case 4: updateShip = from.Record(updateShip); return true;
            case 5: upCapacityInfo = from.Record(upCapacityInfo); return true;
            default: return false;
        }
    }
}

partial class UpCapacityProgress
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, upId);
        to.Records(2, ranklist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: upId = from.Int32(); return true;
            case 2: ranklist = from.Records(ranklist); return true;
            default: return false;
        }
    }
}

partial class UpCapacityProgress { partial class RankInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, rank);
        to.Text(2, rolename);
        to.Text(3, server);
        to.Text(4, plat);
        to.Int32(5, num);
        to.Int32(6, progress);
        to.Int32(7, titleId);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: rank = from.Int32(); return true;
            case 2: rolename = from.Text(); return true;
            case 3: server = from.Text(); return true;
            case 4: plat = from.Text(); return true;
            case 5: num = from.Int32(); return true;
            case 6: progress = from.Int32(); return true;
            case 7: titleId = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class PalaceCaptain
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, upCapacitylist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: upCapacitylist = from.Records(upCapacitylist); return true;
            default: return false;
        }
    }
}

partial class UpCapacityCombo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, product);
        to.Records(2, updateItem);
        to.Int64(3, pearl);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: product = from.Int32(); return true;
            case 2: updateItem = from.Records(updateItem); return true;
            case 3: pearl = from.Int64(); return true;
            default: return false;
        }
    }
}

partial class PurchaseAligames
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, msg);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: msg = from.Text(); return true;
            default: return false;
        }
    }
}

partial class PurchaseQihoo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, msg);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: msg = from.Text(); return true;
            default: return false;
        }
    }
}

partial class TiantiUI
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, point);
        to.Int32(2, rank);
        to.Int32(3, dan);
        to.Int32(4, objPoint);
        to.Int32(5, objRank);
        to.Int32(6, objDan);
        to.Record(7, objPlayer);
        to.Int32(8, objShipresid);
        to.Records(9, objHelperlist);
        to.Int32s(10, objMasterList2);
        to.Records(11, winItem);
        to.Int32(12, freeTiantinum);
        to.Int32(13, tiantiCardnum);
        to.Int32(14, tiantiTongbao);
        to.Record(15, lastPlayer);
        to.Int32(16, lastWin);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: point = from.Int32(); return true;
            case 2: rank = from.Int32(); return true;
            case 3: dan = from.Int32(); return true;
            case 4: objPoint = from.Int32(); return true;
            case 5: objRank = from.Int32(); return true;
            case 6: objDan = from.Int32(); return true;
            case 7: objPlayer = from.Record(objPlayer); return true;
            case 8: objShipresid = from.Int32(); return true;
            case 9: objHelperlist = from.Records(objHelperlist); return true;
            case 10: objMasterList2 = from.Int32s(objMasterList2); return true;
            case 11: winItem = from.Records(winItem); return true;
            case 12: freeTiantinum = from.Int32(); return true;
            case 13: tiantiCardnum = from.Int32(); return true;
            case 14: tiantiTongbao = from.Int32(); return true;
            case 15: lastPlayer = from.Record(lastPlayer); return true;
            case 16: lastWin = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class TiantiChange
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int64(1, feiqian);
        to.Int64(2, tongbao);
        to.Int32(4, objPoint);
        to.Int32(5, objRank);
        to.Int32(6, objDan);
        to.Record(7, objPlayer);
        to.Int32(8, objShipresid);
        to.Records(9, objHelperlist);
        to.Int32s(10, objMasterList2);
        to.Records(11, winItem);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: feiqian = from.Int64(); return true;
            case 2: tongbao = from.Int64(); return true;
            case 4: objPoint = from.Int32(); return true;
            case 5: objRank = from.Int32(); return true;
            case 6: objDan = from.Int32(); return true;
            case 7: objPlayer = from.Record(objPlayer); return true;
            case 8: objShipresid = from.Int32(); return true;
            case 9: objHelperlist = from.Records(objHelperlist); return true;
            case 10: objMasterList2 = from.Int32s(objMasterList2); return true;
            case 11: winItem = from.Records(winItem); return true;
            default: return false;
        }
    }
}

partial class TiantiDare
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, freeTiantinum);
        to.Int32(2, tiantiCardnum);
        to.Int32(3, tiantiTongbao);
        to.Records(4, updateItem);
        to.Int64(5, feiqian);
        to.Int64(6, tongbao);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: freeTiantinum = from.Int32(); return true;
            case 2: tiantiCardnum = from.Int32(); return true;
            case 3: tiantiTongbao = from.Int32(); return true;
            case 4: updateItem = from.Records(updateItem); return true;
            case 5: feiqian = from.Int64(); return true;
            case 6: tongbao = from.Int64(); return true;
            default: return false;
        }
    }
}

partial class TiantiDareEnd
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, win);
        to.Records(2, updateItem);
        to.Int32(3, point);
        to.Int32(4, rank);
        to.Int32(5, dan);
        to.Int32(6, addPoint);
        to.Int32(7, prevPoint);
        to.Int32(8, oldRank);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: win = from.Int32(); return true;
            case 2: updateItem = from.Records(updateItem); return true;
            case 3: point = from.Int32(); return true;
            case 4: rank = from.Int32(); return true;
            case 5: dan = from.Int32(); return true;
            case 6: addPoint = from.Int32(); return true;
            case 7: prevPoint = from.Int32(); return true;
            case 8: oldRank = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class TitleUI
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Record(2, owner);
        to.Int32(3, num);
        to.Records(4, titleTask);
        to.Records(5, ranklist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: owner = from.Record(owner); return true;
            case 3: num = from.Int32(); return true;
            case 4: titleTask = from.Records(titleTask); return true;
            case 5: ranklist = from.Records(ranklist); return true;
            default: return false;
        }
    }
}

partial class TitleUI { partial class RankInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, rank);
        to.Text(2, rolename);
        to.Text(3, server);
        to.Text(4, plat);
        to.Int32(5, titleId);
        to.Int64(6, ts);
        to.Int32(7, num);
        to.Int32(8, max);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: rank = from.Int32(); return true;
            case 2: rolename = from.Text(); return true;
            case 3: server = from.Text(); return true;
            case 4: plat = from.Text(); return true;
            case 5: titleId = from.Int32(); return true;
            case 6: ts = from.Int64(); return true;
            case 7: num = from.Int32(); return true;
            case 8: max = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class UpTitle
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, titleId);
        to.Record(2, updateCaptain);
        to.Int64(3, money);
        to.Record(4, updateShip);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: titleId = from.Int32(); return true;
            case 2: updateCaptain = from.Record(updateCaptain); return true;
            case 3: money = from.Int64(); return true;
            case 4: updateShip = from.Record(updateShip); return true;
            default: return false;
        }
    }
}

partial class PalacePlayer
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, pagenum);
        to.Int32(2, pagecount);
        to.Record(3, brief);
        to.Int64(4, ts);
        to.Int64(5, create);
        to.Int64(6, profit);
        to.Int32(7, profitOrder);
        to.Int32(8, captainQ5);
        to.Int32(9, captainQ6);
        to.Int32(10, shipG8);
        to.Int32(11, shipG9);
        to.Int32(12, power);
        to.Int32(13, powerOrder);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: pagenum = from.Int32(); return true;
            case 2: pagecount = from.Int32(); return true;
            case 3: brief = from.Record(brief); return true;
            case 4: ts = from.Int64(); return true;
            case 5: create = from.Int64(); return true;
            case 6: profit = from.Int64(); return true;
            case 7: profitOrder = from.Int32(); return true;
            case 8: captainQ5 = from.Int32(); return true;
            case 9: captainQ6 = from.Int32(); return true;
            case 10: shipG8 = from.Int32(); return true;
            case 11: shipG9 = from.Int32(); return true;
            case 12: power = from.Int32(); return true;
            case 13: powerOrder = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class ShopEnterYY
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, tablist);
        to.Records(2, goodslist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: tablist = from.Records(tablist); return true;
            case 2: goodslist = from.Records(goodslist); return true;
            default: return false;
        }
    }
}

partial class ShopBuyYY
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int64(1, money);
        to.Int64(2, feiqian);
        to.Int64(3, tongbao);
        to.Records(4, updateItem);
        to.Record(5, updateGoods);
        to.Int64(6, pearl);
        to.Int64(7, shell);
        to.Int64(8, starfish);
        to.Int64(9, glory);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: money = from.Int64(); return true;
            case 2: feiqian = from.Int64(); return true;
            case 3: tongbao = from.Int64(); return true;
            case 4: updateItem = from.Records(updateItem); return true;
            case 5: updateGoods = from.Record(updateGoods); return true;
            case 6: pearl = from.Int64(); return true;
            case 7: shell = from.Int64(); return true;
            case 8: starfish = from.Int64(); return true;
            case 9: glory = from.Int64(); return true;
            default: return false;
        }
    }
}

partial class YuanyangDailyNews
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, campid);
        to.Records(2, text);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: campid = from.Int32(); return true;
            case 2: text = from.Records(text); return true;
            default: return false;
        }
    }
}

partial class YuanyangDailyGoods
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, campid);
        to.Records(2, needlist);
        to.Int32(3, lefttime);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: campid = from.Int32(); return true;
            case 2: needlist = from.Records(needlist); return true;
            case 3: lefttime = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class YuanyangDailyGoods { partial class NeedInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
        to.Int32(2, needGoodsid);
        to.Int32(3, needNum);
        to.Int32(4, profitAdd);
        to.Int32(5, profitValue);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            case 2: needGoodsid = from.Int32(); return true;
            case 3: needNum = from.Int32(); return true;
            case 4: profitAdd = from.Int32(); return true;
            case 5: profitValue = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class YuanyangDailyTrade
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, campid);
        to.Records(2, citylist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: campid = from.Int32(); return true;
            case 2: citylist = from.Records(citylist); return true;
            default: return false;
        }
    }
}

partial class YuanyangDailyCompete
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, campid);
        to.Records(2, citylist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: campid = from.Int32(); return true;
            case 2: citylist = from.Records(citylist); return true;
            default: return false;
        }
    }
}

partial class YuanyangDailyCompete { partial class CompeteInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
        to.Records(2, text);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            case 2: text = from.Records(text); return true;
            default: return false;
        }
    }
} }

partial class YuanyangDailyReport
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, campid);
        to.Records(2, text);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: campid = from.Int32(); return true;
            case 2: text = from.Records(text); return true;
            default: return false;
        }
    }
}

partial class MainTaskSubmitYY
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, updateMainTask);
        to.Record(2, nextMainTask);
        to.Int64(3, money);
        to.Int64(4, feiqian);
        to.Records(7, updateItem);
        to.Int64(12, pearl);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: updateMainTask = from.Record(updateMainTask); return true;
            case 2: nextMainTask = from.Record(nextMainTask); return true;
            case 3: money = from.Int64(); return true;
            case 4: feiqian = from.Int64(); return true;
            case 7: updateItem = from.Records(updateItem); return true;
            case 12: pearl = from.Int64(); return true;
            default: return false;
        }
    }
}

partial class DailyTaskSubmitYY
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, updateDailyTask);
        to.Int64(3, money);
        to.Int64(4, feiqian);
        to.Records(7, updateItem);
        to.Int64(12, pearl);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: updateDailyTask = from.Record(updateDailyTask); return true;
            case 3: money = from.Int64(); return true;
            case 4: feiqian = from.Int64(); return true;
            case 7: updateItem = from.Records(updateItem); return true;
            case 12: pearl = from.Int64(); return true;
            default: return false;
        }
    }
}

partial class RewardTaskSubmitYY
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, updateRewardTask);
        to.Int64(3, money);
        to.Int64(4, feiqian);
        to.Records(7, updateItem);
        to.Int64(12, pearl);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: updateRewardTask = from.Record(updateRewardTask); return true;
            case 3: money = from.Int64(); return true;
            case 4: feiqian = from.Int64(); return true;
            case 7: updateItem = from.Records(updateItem); return true;
            case 12: pearl = from.Int64(); return true;
            default: return false;
        }
    }
}

partial class RewardTaskChangeYY
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, oldId);
        to.Record(2, updateRewardTask);
        to.Int64(3, feiqian);
        to.Int64(4, tongbao);
        to.Bool(5, isRewardChanged);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: oldId = from.Int32(); return true;
            case 2: updateRewardTask = from.Record(updateRewardTask); return true;
            case 3: feiqian = from.Int64(); return true;
            case 4: tongbao = from.Int64(); return true;
            case 5: isRewardChanged = from.Bool(); return true;
            default: return false;
        }
    }
}

partial class AchievementSubmitYY
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, updateAchievement);
        to.Int64(3, money);
        to.Int64(4, feiqian);
        to.Records(7, updateItem);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: updateAchievement = from.Record(updateAchievement); return true;
            case 3: money = from.Int64(); return true;
            case 4: feiqian = from.Int64(); return true;
            case 7: updateItem = from.Records(updateItem); return true;
            default: return false;
        }
    }
}

partial class PurchaseYuewen
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, msg);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: msg = from.Text(); return true;
            default: return false;
        }
    }
}

partial class PurchaseGuaimao
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, msg);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: msg = from.Text(); return true;
            default: return false;
        }
    }
}

partial class CityOpened
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
        to.Bool(2, isOpened);
        to.Records(3, updateCity);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            case 2: isOpened = from.Bool(); return true;
            case 3: updateCity = from.Records(updateCity); return true;
            default: return false;
        }
    }
}

partial class DailyUpdate
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, arrivenowTongbao);
        to.Int32(2, freeArrivenum);
        to.Int32(3, arrivenowCardnum);
        to.Record(4, fuliIapGift);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: arrivenowTongbao = from.Int32(); return true;
            case 2: freeArrivenum = from.Int32(); return true;
            case 3: arrivenowCardnum = from.Int32(); return true;
            case 4: fuliIapGift = from.Record(fuliIapGift); return true;
            default: return false;
        }
    }
}

partial class TreasureWatch
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, treasureNum);
        to.Records(2, treasure);
        to.Records(3, rawTreasure);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: treasureNum = from.Int32(); return true;
            case 2: treasure = from.Records(treasure); return true;
            case 3: rawTreasure = from.Records(rawTreasure); return true;
            default: return false;
        }
    }
}

partial class TaskUpdateYY
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, data);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: data = from.Record(data); return true;
            default: return false;
        }
    }
}

partial class TiantiWatch
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, ranklist);
        to.Records(2, people);
        to.Int32(3, point);
        to.Int32(4, dan);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: ranklist = from.Records(ranklist); return true;
            case 2: people = from.Records(people); return true;
            case 3: point = from.Int32(); return true;
            case 4: dan = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class TiantiWatch { partial class RankInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, rank);
        to.Text(2, rolename);
        to.Text(3, server);
        to.Text(4, plat);
        to.Int32(5, titleId);
        to.Int32(6, point);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: rank = from.Int32(); return true;
            case 2: rolename = from.Text(); return true;
            case 3: server = from.Text(); return true;
            case 4: plat = from.Text(); return true;
            case 5: titleId = from.Int32(); return true;
            case 6: point = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class PurchaseBaidu
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, msg);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: msg = from.Text(); return true;
            default: return false;
        }
    }
}

partial class PurchaseXiaomi
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, msg);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: msg = from.Text(); return true;
            default: return false;
        }
    }
}

partial class PurchaseMeizu
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, msg);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: msg = from.Text(); return true;
            default: return false;
        }
    }
}

partial class PurchaseNubia
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, msg);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: msg = from.Text(); return true;
            default: return false;
        }
    }
}

partial class UserBriefYY
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, roleid);
        to.Records(3, helperlist);
        to.Int32s(4, masterList2);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: roleid = from.Text(); return true;
            case 3: helperlist = from.Records(helperlist); return true;
            case 4: masterList2 = from.Int32s(masterList2); return true;
            default: return false;
        }
    }
}

partial class PurchaseHaima
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, msg);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: msg = from.Text(); return true;
            default: return false;
        }
    }
}

partial class UnequipAllCaptain
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, updateShip);
        to.Int32s(2, idleCaptainlist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: updateShip = from.Record(updateShip); return true;
            case 2: idleCaptainlist = from.Int32s(idleCaptainlist); return true;
            default: return false;
        }
    }
}

partial class EquipAllCaptain
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, updateShip);
        to.Int32s(2, idleCaptainlist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: updateShip = from.Record(updateShip); return true;
            case 2: idleCaptainlist = from.Int32s(idleCaptainlist); return true;
            default: return false;
        }
    }
}

partial class TimedYuanyangLostWatch
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, type);
        to.Records(3, awardlist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: type = from.Int32(); return true;
            case 3: awardlist = from.Records(awardlist); return true;
            default: return false;
        }
    }
}

partial class TimedYuanyangLostWatch { partial class AwardInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Records(2, item);
    }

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

partial class RebateInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, num);
        to.Int32(3, currency);
        to.Float(4, proportion);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: num = from.Int32(); return true;
            case 3: currency = from.Int32(); return true;
            case 4: proportion = from.Float(); return true;
            default: return false;
        }
    }
}

partial class TimedRebateWatch
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, type);
        to.Records(3, awardlist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: type = from.Int32(); return true;
            case 3: awardlist = from.Records(awardlist); return true;
            default: return false;
        }
    }
}

partial class TimedRebateAward
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, type);
        to.Records(3, awardlist);
        to.Int64(4, money);
        to.Int64(5, feiqian);
        to.Int64(6, pearl);
        to.Int64(7, shell);
        to.Int64(8, starfish);
        to.Int32(9, vipLevel);
        to.Int32(10, vtb);
        to.Int64(11, glory);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: type = from.Int32(); return true;
            case 3: awardlist = from.Records(awardlist); return true;
            case 4: money = from.Int64(); return true;
            case 5: feiqian = from.Int64(); return true;
            case 6: pearl = from.Int64(); return true;
            case 7: shell = from.Int64(); return true;
            case 8: starfish = from.Int64(); return true;
            case 9: vipLevel = from.Int32(); return true;
            case 10: vtb = from.Int32(); return true;
            case 11: glory = from.Int64(); return true;
            default: return false;
        }
    }
}

partial class XunbaoRareWatch
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
        to.Records(2, ranklist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            case 2: ranklist = from.Records(ranklist); return true;
            default: return false;
        }
    }
}

partial class XunbaoRareWatch { partial class RankInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, rank);
        to.Text(2, rolename);
        to.Text(3, server);
        to.Text(4, plat);
        to.Int32(5, titleId);
        to.Int32(6, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: rank = from.Int32(); return true;
            case 2: rolename = from.Text(); return true;
            case 3: server = from.Text(); return true;
            case 4: plat = from.Text(); return true;
            case 5: titleId = from.Int32(); return true;
            case 6: id = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class DiaobaoRareWatch
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, ranklist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: ranklist = from.Records(ranklist); return true;
            default: return false;
        }
    }
}

partial class DiaobaoRareWatch { partial class RankInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, rank);
        to.Text(2, rolename);
        to.Text(3, server);
        to.Text(4, plat);
        to.Int32(5, titleId);
        to.Int32(6, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: rank = from.Int32(); return true;
            case 2: rolename = from.Text(); return true;
            case 3: server = from.Text(); return true;
            case 4: plat = from.Text(); return true;
            case 5: titleId = from.Int32(); return true;
            case 6: id = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class MyZone
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, zone);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: zone = from.Record(zone); return true;
            default: return false;
        }
    }
}

partial class OrderGoogle
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, msg);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: msg = from.Text(); return true;
            default: return false;
        }
    }
}

partial class PurchaseGoogle
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, msg);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: msg = from.Text(); return true;
            default: return false;
        }
    }
}

partial class OrderApple
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, msg);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: msg = from.Text(); return true;
            default: return false;
        }
    }
}

partial class OrderAppota
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, msg);
        to.Text(2, shortid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: msg = from.Text(); return true;
            case 2: shortid = from.Text(); return true;
            default: return false;
        }
    }
}

partial class PurchaseLeyou
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, msg);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: msg = from.Text(); return true;
            default: return false;
        }
    }
}

partial class CaptainOwning
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, ownerlist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: ownerlist = from.Records(ownerlist); return true;
            default: return false;
        }
    }
}

partial class CaptainCombo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, newCaptain);
        to.Records(2, updateItem);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: newCaptain = from.Record(newCaptain); return true;
            case 2: updateItem = from.Records(updateItem); return true;
            default: return false;
        }
    }
}

partial class Resolve
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, updateItem);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: updateItem = from.Records(updateItem); return true;
            default: return false;
        }
    }
}

partial class Fuse
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, product);
        to.Int64(2, money);
        to.Records(3, updateItem);
        to.Record(4, updateShip);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: product = from.Int32(); return true;
            case 2: money = from.Int64(); return true;
            case 3: updateItem = from.Records(updateItem); return true;
            case 4: updateShip = from.Record(updateShip); return true;
            default: return false;
        }
    }
}

partial class RefreshShop
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, updateItem);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: updateItem = from.Records(updateItem); return true;
            default: return false;
        }
    }
}

partial class AutoGoFuben
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, zone);
        to.Int32(2, speed);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: zone = from.Record(zone); return true;
            case 2: speed = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class PurchaseQiangwan
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, msg);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: msg = from.Text(); return true;
            default: return false;
        }
    }
}

partial class IapGiftInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, id);
        to.Text(2, resid);
        to.Text(3, currency);
        to.Int32(4, fee);
        to.Text(5, body);
        to.Text(6, originPrice);
        to.Records(7, item);
        to.Int32(8, money);
        to.Int32(9, feiqian);
        to.Int32(10, pearl);
        to.Int32(11, vipExp);
        to.Int32(12, status);
        to.Int32(13, lefttime);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Text(); return true;
            case 2: resid = from.Text(); return true;
            case 3: currency = from.Text(); return true;
            case 4: fee = from.Int32(); return true;
            case 5: body = from.Text(); return true;
            case 6: originPrice = from.Text(); return true;
            case 7: item = from.Records(item); return true;
            case 8: money = from.Int32(); return true;
            case 9: feiqian = from.Int32(); return true;
            case 10: pearl = from.Int32(); return true;
            case 11: vipExp = from.Int32(); return true;
            case 12: status = from.Int32(); return true;
            case 13: lefttime = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class PurchaseGiftOK
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, firstRecharge);
        to.Record(2, fuliIapGift);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: firstRecharge = from.Int32(); return true;
            case 2: fuliIapGift = from.Record(fuliIapGift); return true;
            default: return false;
        }
    }
}

partial class PurchaseNewbieOK
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, firstRecharge);
        to.Record(2, fuliIapNewbie);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: firstRecharge = from.Int32(); return true;
            case 2: fuliIapNewbie = from.Record(fuliIapNewbie); return true;
            default: return false;
        }
    }
}

partial class PurchaseLenovo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, msg);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: msg = from.Text(); return true;
            default: return false;
        }
    }
}

partial class ZhengbaEnter
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, status);
        to.Records(2, A);
        to.Records(3, B);
        to.Int32(4, start);
        to.Records(5, C);
        to.Records(6, matchlist);
        to.Text(7, winRoleid);
        to.Int32(8, winNum);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: status = from.Int32(); return true;
            case 2: A = from.Records(A); return true;
            case 3: B = from.Records(B); return true;
            case 4: start = from.Int32(); return true;
            case 5: C = from.Records(C); return true;
            case 6: matchlist = from.Records(matchlist); return true;
            case 7: winRoleid = from.Text(); return true;
            case 8: winNum = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class ZhengbaEnter { partial class MatchInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, rank);
        to.Text(2, roleid1);
        to.Text(3, roleid2);
        to.Text(4, winRoleid);
        to.Text(5, fightId);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: rank = from.Int32(); return true;
            case 2: roleid1 = from.Text(); return true;
            case 3: roleid2 = from.Text(); return true;
            case 4: winRoleid = from.Text(); return true;
            case 5: fightId = from.Text(); return true;
            default: return false;
        }
    }
} }

partial class ZhengbaEnter { partial class RankInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, rank);
        to.Text(2, rolename);
        to.Text(3, server);
        to.Text(4, plat);
        to.Int32(5, titleId);
        to.Text(6, resid);
        to.Int32(7, power);
        to.Text(8, roleid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: rank = from.Int32(); return true;
            case 2: rolename = from.Text(); return true;
            case 3: server = from.Text(); return true;
            case 4: plat = from.Text(); return true;
            case 5: titleId = from.Int32(); return true;
            case 6: resid = from.Text(); return true;
            case 7: power = from.Int32(); return true;
            case 8: roleid = from.Text(); return true;
            default: return false;
        }
    }
} }

partial class ZhengbaDare
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, updateItem);
        to.Int64(2, feiqian);
        to.Int64(3, tongbao);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: updateItem = from.Records(updateItem); return true;
            case 2: feiqian = from.Int64(); return true;
            case 3: tongbao = from.Int64(); return true;
            default: return false;
        }
    }
}

partial class ZhengbaUIUpdate
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, status);
        to.Records(2, A);
        to.Records(3, B);
        to.Int32(4, start);
        to.Records(5, C);
        to.Records(6, matchlist);
        to.Text(7, winRoleid);
        to.Int32(8, winNum);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: status = from.Int32(); return true;
            case 2: A = from.Records(A); return true;
            case 3: B = from.Records(B); return true;
            case 4: start = from.Int32(); return true;
            case 5: C = from.Records(C); return true;
            case 6: matchlist = from.Records(matchlist); return true;
            case 7: winRoleid = from.Text(); return true;
            case 8: winNum = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class ZhengbaUIUpdate { partial class MatchInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, rank);
        to.Text(2, roleid1);
        to.Text(3, roleid2);
        to.Text(4, winRoleid);
        to.Text(5, fightId);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: rank = from.Int32(); return true;
            case 2: roleid1 = from.Text(); return true;
            case 3: roleid2 = from.Text(); return true;
            case 4: winRoleid = from.Text(); return true;
            case 5: fightId = from.Text(); return true;
            default: return false;
        }
    }
} }

partial class ZhengbaUIUpdate { partial class RankInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, rank);
        to.Text(2, rolename);
        to.Text(3, server);
        to.Text(4, plat);
        to.Int32(5, titleId);
        to.Text(6, resid);
        to.Int32(7, power);
        to.Text(8, roleid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: rank = from.Int32(); return true;
            case 2: rolename = from.Text(); return true;
            case 3: server = from.Text(); return true;
            case 4: plat = from.Text(); return true;
            case 5: titleId = from.Int32(); return true;
            case 6: resid = from.Text(); return true;
            case 7: power = from.Int32(); return true;
            case 8: roleid = from.Text(); return true;
            default: return false;
        }
    }
} }

partial class PurchaseLeshu
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, msg);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: msg = from.Text(); return true;
            default: return false;
        }
    }
}

partial class PurchaseHigame
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, msg);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: msg = from.Text(); return true;
            default: return false;
        }
    }
}

partial class PurchaseSamsung
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, msg);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: msg = from.Text(); return true;
            default: return false;
        }
    }
}

partial class ZhengbaGroupWatch
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, msglist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: msglist = from.Records(msglist); return true;
            default: return false;
        }
    }
}

partial class ZhengbaGroupWatch { partial class MsgInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, rolename);
        to.Text(2, server);
        to.Text(3, plat);
        to.Int32(4, titleId);
        to.Int64(5, ts);
        to.Int32(6, win);
        to.Text(7, fightId);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: rolename = from.Text(); return true;
            case 2: server = from.Text(); return true;
            case 3: plat = from.Text(); return true;
            case 4: titleId = from.Int32(); return true;
            case 5: ts = from.Int64(); return true;
            case 6: win = from.Int32(); return true;
            case 7: fightId = from.Text(); return true;
            default: return false;
        }
    }
} }

partial class ZhengbaChampion
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, ranklist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: ranklist = from.Records(ranklist); return true;
            default: return false;
        }
    }
}

partial class ZhengbaChampion { partial class RankInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, rank);
        to.Text(2, rolename);
        to.Text(3, server);
        to.Text(4, plat);
        to.Int32(5, titleId);
        to.Int32(6, num);
        to.Text(7, roleid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: rank = from.Int32(); return true;
            case 2: rolename = from.Text(); return true;
            case 3: server = from.Text(); return true;
            case 4: plat = from.Text(); return true;
            case 5: titleId = from.Int32(); return true;
            case 6: num = from.Int32(); return true;
            case 7: roleid = from.Text(); return true;
            default: return false;
        }
    }
} }

partial class PurchaseWeilaihudong
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, msg);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: msg = from.Text(); return true;
            default: return false;
        }
    }
}

partial class AbandonGoods
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, updateShip);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: updateShip = from.Records(updateShip); return true;
            default: return false;
        }
    }
}

partial class NewbieActUpdate
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, status);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: status = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class NewbieActUI
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, actlist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: actlist = from.Records(actlist); return true;
            default: return false;
        }
    }
}

partial class NewbieActUI { partial class TimedActInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Text(2, name);
        to.Int32(3, type);
        to.Text(4, resid);
        to.Text(5, starttime);
        to.Text(6, endtime);
        to.Int32(7, order);
        to.Text(8, intro);
        to.Int32(9, value);
        to.Int32(10, status);
        to.Bool(11, hint);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: name = from.Text(); return true;
            case 3: type = from.Int32(); return true;
            case 4: resid = from.Text(); return true;
            case 5: starttime = from.Text(); return true;
            case 6: endtime = from.Text(); return true;
            case 7: order = from.Int32(); return true;
            case 8: intro = from.Text(); return true;
            case 9: value = from.Int32(); return true;
            case 10: status = from.Int32(); return true;
            case 11: hint = from.Bool(); return true;
            default: return false;
        }
    }
} }

partial class NewbieLoginWatch
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, awardlist);
        to.Int32(2, id);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: awardlist = from.Records(awardlist); return true;
            case 2: id = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class NewbieLoginWatch { partial class AwardInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, status);
        to.Int32(3, money);
        to.Int32(4, feiqian);
        to.Records(5, item);
        to.Int32(6, honor);
        to.Int32(7, sellNum);
        to.Int32(8, fbNum);
        to.Int32(9, shell);
        to.Int32(10, pearl);
        to.Int32(11, starfish);
        to.Int32(12, glory);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: status = from.Int32(); return true;
            case 3: money = from.Int32(); return true;
            case 4: feiqian = from.Int32(); return true;
            case 5: item = from.Records(item); return true;
            case 6: honor = from.Int32(); return true;
            case 7: sellNum = from.Int32(); return true;
            case 8: fbNum = from.Int32(); return true;
            case 9: shell = from.Int32(); return true;
            case 10: pearl = from.Int32(); return true;
            case 11: starfish = from.Int32(); return true;
            case 12: glory = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class NewbieLoginAward
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, status);
        to.Int64(3, money);
        to.Int64(4, feiqian);
        to.Records(5, updateItem);
        to.Int32(6, honor);
        to.Int32(7, roleLevel);
        to.Int32(8, snum);
        to.Int32(9, snumTongbao);
        to.Int32(10, fbnum);
        to.Int32(11, fbnumTongbao);
        to.Int64(12, shell);
        to.Int64(13, pearl);
        to.Int64(14, starfish);
        to.Int64(15, glory);
        to.Int32(16, actId);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: status = from.Int32(); return true;
            case 3: money = from.Int64(); return true;
            case 4: feiqian = from.Int64(); return true;
            case 5: updateItem = from.Records(updateItem); return true;
            case 6: honor = from.Int32(); return true;
            case 7: roleLevel = from.Int32(); return true;
            case 8: snum = from.Int32(); return true;
            case 9: snumTongbao = from.Int32(); return true;
            case 10: fbnum = from.Int32(); return true;
            case 11: fbnumTongbao = from.Int32(); return true;
            case 12: shell = from.Int64(); return true;
            case 13: pearl = from.Int64(); return true;
            case 14: starfish = from.Int64(); return true;
            case 15: glory = from.Int64(); return true;
            case 16: actId = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class NewbieTongbaoWatch
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, type);
        to.Records(3, awardlist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: type = from.Int32(); return true;
            case 3: awardlist = from.Records(awardlist); return true;
            default: return false;
        }
    }
}

partial class NewbieTongbaoWatch { partial class AwardInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, status);
        to.Records(3, item);
        to.Int32(4, money);
        to.Int32(5, feiqian);
        to.Int32(6, pearl);
        to.Int32(7, shell);
        to.Int32(8, honor);
        to.Int32(9, num);
        to.Int32(10, total);
        to.Int32(11, starfish);
        to.Int32(12, glory);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: status = from.Int32(); return true;
            case 3: item = from.Records(item); return true;
            case 4: money = from.Int32(); return true;
            case 5: feiqian = from.Int32(); return true;
            case 6: pearl = from.Int32(); return true;
            case 7: shell = from.Int32(); return true;
            case 8: honor = from.Int32(); return true;
            case 9: num = from.Int32(); return true;
            case 10: total = from.Int32(); return true;
            case 11: starfish = from.Int32(); return true;
            case 12: glory = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class NewbieTongbaoAward
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, type);
        to.Int32(3, id2);
        to.Int32(4, status);
        to.Records(5, updateItem);
        to.Int64(6, money);
        to.Int64(7, feiqian);
        to.Int64(8, pearl);
        to.Int64(9, shell);
        to.Int32(10, honor);
        to.Int32(11, roleLevel);
        to.Int64(12, starfish);
        to.Int64(13, glory);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: type = from.Int32(); return true;
            case 3: id2 = from.Int32(); return true;
            case 4: status = from.Int32(); return true;
            case 5: updateItem = from.Records(updateItem); return true;
            case 6: money = from.Int64(); return true;
            case 7: feiqian = from.Int64(); return true;
            case 8: pearl = from.Int64(); return true;
            case 9: shell = from.Int64(); return true;
            case 10: honor = from.Int32(); return true;
            case 11: roleLevel = from.Int32(); return true;
            case 12: starfish = from.Int64(); return true;
            case 13: glory = from.Int64(); return true;
            default: return false;
        }
    }
}

partial class NewbieRankWatch
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, type);
        to.Records(3, ranklist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: type = from.Int32(); return true;
            case 3: ranklist = from.Records(ranklist); return true;
            default: return false;
        }
    }
}

partial class NewbieRankWatch { partial class RankInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, rank);
        to.Records(2, item);
        to.Int32(3, money);
        to.Int32(4, feiqian);
        to.Int32(5, pearl);
        to.Int32(6, shell);
        to.Int32(7, honor);
        to.Text(8, server);
        to.Text(9, rolename);
        to.Int32(10, id);
        to.Int32(11, quality);
        to.Int32(12, capacity);
        to.Int32(13, starfish);
        to.Int32(14, titleId);
        to.Int32(15, glory);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: rank = from.Int32(); return true;
            case 2: item = from.Records(item); return true;
            case 3: money = from.Int32(); return true;
            case 4: feiqian = from.Int32(); return true;
            case 5: pearl = from.Int32(); return true;
            case 6: shell = from.Int32(); return true;
            case 7: honor = from.Int32(); return true;
            case 8: server = from.Text(); return true;
            case 9: rolename = from.Text(); return true;
            case 10: id = from.Int32(); return true;
            case 11: quality = from.Int32(); return true;
            case 12: capacity = from.Int32(); return true;
            case 13: starfish = from.Int32(); return true;
            case 14: titleId = from.Int32(); return true;
            case 15: glory = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class NewbieRebateWatch
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, type);
        to.Records(3, awardlist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: type = from.Int32(); return true;
            case 3: awardlist = from.Records(awardlist); return true;
            default: return false;
        }
    }
}

partial class NewbieRebateAward
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, type);
        to.Records(3, awardlist);
        to.Int64(4, money);
        to.Int64(5, feiqian);
        to.Int64(6, pearl);
        to.Int64(7, shell);
        to.Int64(8, starfish);
        to.Int32(9, vipLevel);
        to.Int32(10, vtb);
        to.Int64(11, glory);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: type = from.Int32(); return true;
            case 3: awardlist = from.Records(awardlist); return true;
            case 4: money = from.Int64(); return true;
            case 5: feiqian = from.Int64(); return true;
            case 6: pearl = from.Int64(); return true;
            case 7: shell = from.Int64(); return true;
            case 8: starfish = from.Int64(); return true;
            case 9: vipLevel = from.Int32(); return true;
            case 10: vtb = from.Int32(); return true;
            case 11: glory = from.Int64(); return true;
            default: return false;
        }
    }
}

partial class PurchaseAnzhi
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, msg);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: msg = from.Text(); return true;
            default: return false;
        }
    }
}

partial class PurchaseGionee
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, msg);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: msg = from.Text(); return true;
            default: return false;
        }
    }
}

partial class Act4BossUI
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, status);
        to.Int32(3, fooId);
        to.Records(4, piratelist);
        to.Records(5, attackAward);
        to.Records(6, attackText);
        to.Int64(7, damage);
        to.Int32(8, damageStatus);
        to.Records(9, damageText);
        to.Records(10, drawlist);
        to.Records(11, drawText);
        to.Int32(12, peopleStatus);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: status = from.Int32(); return true;
            case 3: fooId = from.Int32(); return true;
            case 4: piratelist = from.Records(piratelist); return true;
            case 5: attackAward = from.Records(attackAward); return true;
            case 6: attackText = from.Records(attackText); return true;
            case 7: damage = from.Int64(); return true;
            case 8: damageStatus = from.Int32(); return true;
            case 9: damageText = from.Records(damageText); return true;
            case 10: drawlist = from.Records(drawlist); return true;
            case 11: drawText = from.Records(drawText); return true;
            case 12: peopleStatus = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class Act4BossSceneWatch
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Records(2, helperlist);
        to.Int32s(3, masterList2);
        to.Record(4, damageInfo);
        to.Int64(5, lefttime);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: helperlist = from.Records(helperlist); return true;
            case 3: masterList2 = from.Int32s(masterList2); return true;
            case 4: damageInfo = from.Record(damageInfo); return true;
            case 5: lefttime = from.Int64(); return true;
            default: return false;
        }
    }
}

partial class MiniMapUI
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, act4Boss);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: act4Boss = from.Record(act4Boss); return true;
            default: return false;
        }
    }
}

partial class Act4BossPosUpdate
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, x);
        to.Int32(2, y);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: x = from.Int32(); return true;
            case 2: y = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class GetAct4AttackAward
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Records(2, updateItem);
        to.Records(3, attackAward);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: updateItem = from.Records(updateItem); return true;
            case 3: attackAward = from.Records(attackAward); return true;
            default: return false;
        }
    }
}

partial class GetAct4DamageAward
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, damageStatus);
        to.Int64(3, money);
        to.Int64(4, feiqian);
        to.Int64(5, pearl);
        to.Int64(6, starfish);
        to.Int64(7, glory);
        to.Records(8, updateItem);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: damageStatus = from.Int32(); return true;
            case 3: money = from.Int64(); return true;
            case 4: feiqian = from.Int64(); return true;
            case 5: pearl = from.Int64(); return true;
            case 6: starfish = from.Int64(); return true;
            case 7: glory = from.Int64(); return true;
            case 8: updateItem = from.Records(updateItem); return true;
            default: return false;
        }
    }
}

partial class Act4BossDrawInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, rank);
        to.Text(2, rolename);
        to.Text(3, server);
        to.Text(4, plat);
        to.Int32(5, titleId);
        to.Int64(6, damage);
        to.Int32(7, num);
        to.Text(8, roleid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: rank = from.Int32(); return true;
            case 2: rolename = from.Text(); return true;
            case 3: server = from.Text(); return true;
            case 4: plat = from.Text(); return true;
            case 5: titleId = from.Int32(); return true;
            case 6: damage = from.Int64(); return true;
            case 7: num = from.Int32(); return true;
            case 8: roleid = from.Text(); return true;
            default: return false;
        }
    }
}

partial class Act4BossDrawAni
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, fooId);
        to.Records(2, ranklist);
        to.Int64(3, damageSum);
        to.Text(4, winRoleid);
        to.Int32(5, drawId);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: fooId = from.Int32(); return true;
            case 2: ranklist = from.Records(ranklist); return true;
            case 3: damageSum = from.Int64(); return true;
            case 4: winRoleid = from.Text(); return true;
            case 5: drawId = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class PurchaseYidu
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, msg);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: msg = from.Text(); return true;
            default: return false;
        }
    }
}

partial class OrderAmazon
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, msg);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: msg = from.Text(); return true;
            default: return false;
        }
    }
}

partial class PurchaseAmazon
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, msg);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: msg = from.Text(); return true;
            default: return false;
        }
    }
}

partial class ActUpdateYY
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, status);
        to.Int64(3, lefttime);
        to.Bool(4, showAct4BossUI);
        to.Records(5, attackAward);
        to.Int64(6, damage);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: status = from.Int32(); return true;
            case 3: lefttime = from.Int64(); return true;
            case 4: showAct4BossUI = from.Bool(); return true;
            case 5: attackAward = from.Records(attackAward); return true;
            case 6: damage = from.Int64(); return true;
            default: return false;
        }
    }
}

partial class PurchaseHisense
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, msg);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: msg = from.Text(); return true;
            default: return false;
        }
    }
}

partial class PurchaseCoolpad
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, msg);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: msg = from.Text(); return true;
            default: return false;
        }
    }
}

partial class ExploreWatch
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, exploreId);
        to.Int32(2, nextId);
        to.Int32(3, fooId);
        to.Int32(4, shipresid);
        to.Int32(5, power);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: exploreId = from.Int32(); return true;
            case 2: nextId = from.Int32(); return true;
            case 3: fooId = from.Int32(); return true;
            case 4: shipresid = from.Int32(); return true;
            case 5: power = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class ExploreDare
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, nextId);
        to.Int64(2, money);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: nextId = from.Int32(); return true;
            case 2: money = from.Int64(); return true;
            default: return false;
        }
    }
}

partial class ExploreDareEnd
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, win);
        to.Int32(2, exploreId);
        to.Int64(3, horn);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: win = from.Int32(); return true;
            case 2: exploreId = from.Int32(); return true;
            case 3: horn = from.Int64(); return true;
            default: return false;
        }
    }
}

partial class GetDayHorn
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int64(1, horn);
        to.Int32(2, dayHornStatus);
        to.Int32(3, leftHorn);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: horn = from.Int64(); return true;
            case 2: dayHornStatus = from.Int32(); return true;
            case 3: leftHorn = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class PurchaseBilibili
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, msg);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: msg = from.Text(); return true;
            default: return false;
        }
    }
}

partial class IndiaSiegeEnter
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, zone);
        to.Int32(2, cityid);
        to.Record(3, pirate);
        to.Records(4, fireShiplist);
        to.Records(5, garrisonShip);
        to.Records(6, garrisonCaptain);
        to.Records(7, garrisonEquip);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: zone = from.Record(zone); return true;
            case 2: cityid = from.Int32(); return true;
            case 3: pirate = from.Record(pirate); return true;
            case 4: fireShiplist = from.Records(fireShiplist); return true;
            case 5: garrisonShip = from.Records(garrisonShip); return true;
            case 6: garrisonCaptain = from.Records(garrisonCaptain); return true;
            case 7: garrisonEquip = from.Records(garrisonEquip); return true;
            default: return false;
        }
    }
}

partial class IndiaSiegeEnter { partial class Pirate
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, foo);
        to.Int32(2, fooId);
        to.Int32(3, id);
        to.Int32(4, power);
        to.Int32s(5, shipresid);
        to.Int32(6, cost);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: foo = from.Int32(); return true;
            case 2: fooId = from.Int32(); return true;
            case 3: id = from.Int32(); return true;
            case 4: power = from.Int32(); return true;
            case 5: shipresid = from.Int32s(shipresid); return true;
            case 6: cost = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class IndiaSiegeLeave
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, zone);
        to.Int32(2, id);
        to.Int32(3, speed);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: zone = from.Record(zone); return true;
            case 2: id = from.Int32(); return true;
            case 3: speed = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class IndiaSiegeWatch
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
        to.Record(2, brief);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            case 2: brief = from.Record(brief); return true;
            default: return false;
        }
    }
}

partial class IndiaEquip
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, updateTempShip);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: updateTempShip = from.Record(updateTempShip); return true;
            default: return false;
        }
    }
}

partial class IndiaUnequip
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, updateTempShip);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: updateTempShip = from.Record(updateTempShip); return true;
            default: return false;
        }
    }
}

partial class IndiaEquipAll
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, updateTempShip);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: updateTempShip = from.Record(updateTempShip); return true;
            default: return false;
        }
    }
}

partial class IndiaUnequipAll
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, updateTempShip);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: updateTempShip = from.Record(updateTempShip); return true;
            default: return false;
        }
    }
}

partial class IndiaReplaceShip
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, fireShiplist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: fireShiplist = from.Records(fireShiplist); return true;
            default: return false;
        }
    }
}

partial class IndiaSiege
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
        to.Int64(2, money);
        to.Int32(3, badgeAttackAdd);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            case 2: money = from.Int64(); return true;
            case 3: badgeAttackAdd = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class IndiaSiegeEnd
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, win);
        to.Int32(2, cityid);
        to.Bool(3, isOpened);
        to.Records(4, updateCity);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: win = from.Int32(); return true;
            case 2: cityid = from.Int32(); return true;
            case 3: isOpened = from.Bool(); return true;
            case 4: updateCity = from.Records(updateCity); return true;
            default: return false;
        }
    }
}

partial class IndiaCompeteUI
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
        to.Int32(2, lefttime);
        to.Record(3, governor);
        to.Float(4, armPercent);
        to.Records(5, fireShiplist);
        to.Records(6, garrisonShip);
        to.Records(7, garrisonCaptain);
        to.Records(8, garrisonEquip);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            case 2: lefttime = from.Int32(); return true;
            case 3: governor = from.Record(governor); return true;
            case 4: armPercent = from.Float(); return true;
            case 5: fireShiplist = from.Records(fireShiplist); return true;
            case 6: garrisonShip = from.Records(garrisonShip); return true;
            case 7: garrisonCaptain = from.Records(garrisonCaptain); return true;
            case 8: garrisonEquip = from.Records(garrisonEquip); return true;
            default: return false;
        }
    }
}

partial class IndiaCompeteUI { partial class Governor
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, foo);
        to.Int32(2, fooId);
        to.Text(3, roleid);
        to.Text(4, rolename);
        to.Text(5, server);
        to.Text(6, plat);
        to.Int32(7, titleId);
        to.Int32(8, power);
        to.Int32s(9, shipresid);
        to.Int32(10, cost);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: foo = from.Int32(); return true;
            case 2: fooId = from.Int32(); return true;
            case 3: roleid = from.Text(); return true;
            case 4: rolename = from.Text(); return true;
            case 5: server = from.Text(); return true;
            case 6: plat = from.Text(); return true;
            case 7: titleId = from.Int32(); return true;
            case 8: power = from.Int32(); return true;
            case 9: shipresid = from.Int32s(shipresid); return true;
            case 10: cost = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class IndiaCompeteDare
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
        to.Int64(2, money);
        to.Int32(3, lefttime);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            case 2: money = from.Int64(); return true;
            case 3: lefttime = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class IndiaCompeteDareEnd
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, win);
        to.Int32(2, cityid);
        to.Records(3, updateCity);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: win = from.Int32(); return true;
            case 2: cityid = from.Int32(); return true;
            case 3: updateCity = from.Records(updateCity); return true;
            default: return false;
        }
    }
}

partial class IndiaCompeteWithdraw
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
        to.Int32(2, lefttime);
        to.Record(3, governor);
        to.Records(4, garrisonShip);
        to.Records(5, garrisonCaptain);
        to.Records(6, garrisonEquip);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            case 2: lefttime = from.Int32(); return true;
            case 3: governor = from.Record(governor); return true;
            case 4: garrisonShip = from.Records(garrisonShip); return true;
            case 5: garrisonCaptain = from.Records(garrisonCaptain); return true;
            case 6: garrisonEquip = from.Records(garrisonEquip); return true;
            default: return false;
        }
    }
}

partial class IndiaCompeteWithdraw { partial class Governor
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, foo);
        to.Int32(2, fooId);
        to.Int32(3, power);
        to.Int32s(4, shipresid);
        to.Int32(5, cost);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: foo = from.Int32(); return true;
            case 2: fooId = from.Int32(); return true;
            case 3: power = from.Int32(); return true;
            case 4: shipresid = from.Int32s(shipresid); return true;
            case 5: cost = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class GetCityTreasure
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, cityid);
        to.Records(2, updateItem);
        to.Int32(3, cityTreasureLefttime);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: cityid = from.Int32(); return true;
            case 2: updateItem = from.Records(updateItem); return true;
            case 3: cityTreasureLefttime = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class IndiaXunbaoQuery
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Bool(1, isContinue);
        to.Bool(2, isEnd);
        to.Int32(3, treasureNum);
        to.Records(4, treasure);
        to.Records(5, rawTreasure);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: isContinue = from.Bool(); return true;
            case 2: isEnd = from.Bool(); return true;
            case 3: treasureNum = from.Int32(); return true;
            case 4: treasure = from.Records(treasure); return true;
            case 5: rawTreasure = from.Records(rawTreasure); return true;
            default: return false;
        }
    }
}

partial class IndiaXunbaoEnter
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, zone);
        to.Bool(2, isContinue);
        to.Int64(3, horn);
        to.Records(4, xunTreasure);
        to.Int32(5, key);
        to.Int32(6, levelMax);
        to.Int32s(7, safeExit);
        to.Int32s(8, bigChest);
        to.Int32(9, level);
        to.Records(10, eventlist);
        to.Int32(11, badgeKey);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: zone = from.Record(zone); return true;
            case 2: isContinue = from.Bool(); return true;
            case 3: horn = from.Int64(); return true;
            case 4: xunTreasure = from.Records(xunTreasure); return true;
            case 5: key = from.Int32(); return true;
            case 6: levelMax = from.Int32(); return true;
            case 7: safeExit = from.Int32s(safeExit); return true;
            case 8: bigChest = from.Int32s(bigChest); return true;
            case 9: level = from.Int32(); return true;
            case 10: eventlist = from.Records(eventlist); return true;
            case 11: badgeKey = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class IndiaXunbaoEvent
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, eventid);
        to.Int32(2, type);
        to.Int32(3, foo);
        to.Int32(4, fooId);
        to.Text(5, rolename);
        to.Text(6, server);
        to.Text(7, plat);
        to.Int32(8, titleId);
        to.Int32(9, power);
        to.Int32(10, currency);
        to.Int32(11, price);
        to.Int32(12, itemsn);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: eventid = from.Int32(); return true;
            case 2: type = from.Int32(); return true;
            case 3: foo = from.Int32(); return true;
            case 4: fooId = from.Int32(); return true;
            case 5: rolename = from.Text(); return true;
            case 6: server = from.Text(); return true;
            case 7: plat = from.Text(); return true;
            case 8: titleId = from.Int32(); return true;
            case 9: power = from.Int32(); return true;
            case 10: currency = from.Int32(); return true;
            case 11: price = from.Int32(); return true;
            case 12: itemsn = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class IndiaXunbaoAct
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, @event);
        to.Int64(2, money);
        to.Int64(3, feiqian);
        to.Int64(4, tongbao);
        to.Int64(5, pearl);
        to.Records(6, awardlist);
        to.Records(7, updateTreasure);
        to.Int32(8, key);
        to.Bool(9, isEnd);
        to.Records(10, updateItem);
        to.Record(11, zone);
        to.Int32(12, id);
        to.Int32(13, speed);
        to.Bool(14, isNext);
        to.Int32(15, level);
        to.Records(16, eventlist);
        to.Int32(17, badgeAttackAdd);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: @event = from.Record(@event); return true;
            case 2: money = from.Int64(); return true;
            case 3: feiqian = from.Int64(); return true;
            case 4: tongbao = from.Int64(); return true;
            case 5: pearl = from.Int64(); return true;
            case 6: awardlist = from.Records(awardlist); return true;
            case 7: updateTreasure = from.Records(updateTreasure); return true;
            case 8: key = from.Int32(); return true;
            case 9: isEnd = from.Bool(); return true;
            case 10: updateItem = from.Records(updateItem); return true;
            case 11: zone = from.Record(zone); return true;
            case 12: id = from.Int32(); return true;
            case 13: speed = from.Int32(); return true;
            case 14: isNext = from.Bool(); return true;
            case 15: level = from.Int32(); return true;
            case 16: eventlist = from.Records(eventlist); return true;
            case 17: badgeAttackAdd = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class IndiaXunbaoEnd
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, @event);
        to.Int32(2, win);
        to.Int64(3, money);
        to.Records(4, updateTreasure);
        to.Int32(5, key);
        to.Bool(6, isEnd);
        to.Records(7, updateItem);
        to.Record(8, zone);
        to.Int32(9, id);
        to.Int32(10, speed);
        to.Bool(11, isNext);
        to.Int32(12, level);
        to.Records(13, eventlist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: @event = from.Record(@event); return true;
            case 2: win = from.Int32(); return true;
            case 3: money = from.Int64(); return true;
            case 4: updateTreasure = from.Records(updateTreasure); return true;
            case 5: key = from.Int32(); return true;
            case 6: isEnd = from.Bool(); return true;
            case 7: updateItem = from.Records(updateItem); return true;
            case 8: zone = from.Record(zone); return true;
            case 9: id = from.Int32(); return true;
            case 10: speed = from.Int32(); return true;
            case 11: isNext = from.Bool(); return true;
            case 12: level = from.Int32(); return true;
            case 13: eventlist = from.Records(eventlist); return true;
            default: return false;
        }
    }
}

partial class IndiaXunbaoAbandon
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, updateTreasure);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: updateTreasure = from.Records(updateTreasure); return true;
            default: return false;
        }
    }
}

partial class IndiaXunbaoWithdraw
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Record(1, @event);
        to.Bool(2, isEnd);
        to.Records(3, updateItem);
        to.Record(4, zone);
        to.Int32(5, id);
        to.Int32(6, speed);
        to.Int32(7, treasureNum);
        to.Records(8, treasure);
        to.Records(9, rawTreasure);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: @event = from.Record(@event); return true;
            case 2: isEnd = from.Bool(); return true;
            case 3: updateItem = from.Records(updateItem); return true;
            case 4: zone = from.Record(zone); return true;
            case 5: id = from.Int32(); return true;
            case 6: speed = from.Int32(); return true;
            case 7: treasureNum = from.Int32(); return true;
            case 8: treasure = from.Records(treasure); return true;
            case 9: rawTreasure = from.Records(rawTreasure); return true;
            default: return false;
        }
    }
}

partial class IndiaUpCapacityCombo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, product);
        to.Records(2, updateItem);
        to.Int64(3, money);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: product = from.Int32(); return true;
            case 2: updateItem = from.Records(updateItem); return true;
            case 3: money = from.Int64(); return true;
            default: return false;
        }
    }
}

partial class FormulaCrack
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, updateItem);
        to.Records(2, crackFormula);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: updateItem = from.Records(updateItem); return true;
            case 2: crackFormula = from.Records(crackFormula); return true;
            default: return false;
        }
    }
}

partial class IndiaChallengeRoleInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, rank);
        to.Text(2, rolename);
        to.Text(3, server);
        to.Text(4, plat);
        to.Int32(5, titleId);
        to.Int32(6, power);
        to.Int32(7, shipmax);
        to.Int32(8, score);
        to.Int32(9, num);
        to.Int32(10, win);
        to.Text(11, roleid);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: rank = from.Int32(); return true;
            case 2: rolename = from.Text(); return true;
            case 3: server = from.Text(); return true;
            case 4: plat = from.Text(); return true;
            case 5: titleId = from.Int32(); return true;
            case 6: power = from.Int32(); return true;
            case 7: shipmax = from.Int32(); return true;
            case 8: score = from.Int32(); return true;
            case 9: num = from.Int32(); return true;
            case 10: win = from.Int32(); return true;
            case 11: roleid = from.Text(); return true;
            default: return false;
        }
    }
}

partial class IndiaChallengeUI
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, peopleStatus);
        to.Int32(2, people);
        to.Records(3, rolelist);
        to.Int32(4, score);
        to.Int32(5, freeChallengenum);
        to.Int32(6, challengeTongbao);
        to.Records(7, stagelist);
        to.Int32(8, changeTongbao);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: peopleStatus = from.Int32(); return true;
            case 2: people = from.Int32(); return true;
            case 3: rolelist = from.Records(rolelist); return true;
            case 4: score = from.Int32(); return true;
            case 5: freeChallengenum = from.Int32(); return true;
            case 6: challengeTongbao = from.Int32(); return true;
            case 7: stagelist = from.Records(stagelist); return true;
            case 8: changeTongbao = from.Int32(); return true;
            default: return false;
        }
    }
}

partial class IndiaChallengeWatch
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, roleid);
        to.Record(2, brief);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: roleid = from.Text(); return true;
            case 2: brief = from.Record(brief); return true;
            default: return false;
        }
    }
}

partial class IndiaChallengeDare
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, freeChallengenum);
        to.Int32(2, challengeTongbao);
        to.Int64(3, feiqian);
        to.Int64(4, tongbao);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: freeChallengenum = from.Int32(); return true;
            case 2: challengeTongbao = from.Int32(); return true;
            case 3: feiqian = from.Int64(); return true;
            case 4: tongbao = from.Int64(); return true;
            default: return false;
        }
    }
}

partial class IndiaChallengeDareEnd
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, win);
        to.Record(2, updateRoleInfo);
        to.Int32(3, score);
        to.Records(4, stagelist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: win = from.Int32(); return true;
            case 2: updateRoleInfo = from.Record(updateRoleInfo); return true;
            case 3: score = from.Int32(); return true;
            case 4: stagelist = from.Records(stagelist); return true;
            default: return false;
        }
    }
}

partial class IndiaChallengeAward
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, updateItem);
        to.Record(2, updateStage);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: updateItem = from.Records(updateItem); return true;
            case 2: updateStage = from.Record(updateStage); return true;
            default: return false;
        }
    }
}

partial class IndiaChallengeChange
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, changeTongbao);
        to.Int64(2, feiqian);
        to.Int64(3, tongbao);
        to.Records(4, rolelist);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: changeTongbao = from.Int32(); return true;
            case 2: feiqian = from.Int64(); return true;
            case 3: tongbao = from.Int64(); return true;
            case 4: rolelist = from.Records(rolelist); return true;
            default: return false;
        }
    }
}

partial class SkinUI
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, name);
        to.Int32(2, roleLevel);
        to.Int64(3, cTime);
        to.Int64(4, profit);
        to.Int32(5, power);
        to.Record(6, shipmax);
        to.Record(7, captainmax);
        to.Text(8, resid);
        to.Int32(9, skinid);
        to.Int32s(10, openSkin);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: name = from.Text(); return true;
            case 2: roleLevel = from.Int32(); return true;
            case 3: cTime = from.Int64(); return true;
            case 4: profit = from.Int64(); return true;
            case 5: power = from.Int32(); return true;
            case 6: shipmax = from.Record(shipmax); return true;
            case 7: captainmax = from.Record(captainmax); return true;
            case 8: resid = from.Text(); return true;
            case 9: skinid = from.Int32(); return true;
            case 10: openSkin = from.Int32s(openSkin); return true;
            default: return false;
        }
    }
}

partial class SkinUI { partial class RankMax
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Int32(1, id);
        to.Int32(2, quality);
        to.Int32(3, capacity);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: id = from.Int32(); return true;
            case 2: quality = from.Int32(); return true;
            case 3: capacity = from.Int32(); return true;
            default: return false;
        }
    }
} }

partial class SkinUnlock
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, updateItem);
        to.Int32s(2, openSkin);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: updateItem = from.Records(updateItem); return true;
            case 2: openSkin = from.Int32s(openSkin); return true;
            default: return false;
        }
    }
}

partial class SkinChange
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Text(1, resid);
        to.Int32(2, skinid);
        to.Record(3, updateCaptain);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: resid = from.Text(); return true;
            case 2: skinid = from.Int32(); return true;
            case 3: updateCaptain = from.Record(updateCaptain); return true;
            default: return false;
        }
    }
}

partial class BenefitInfo
{
    internal override void Write(ref ProtoWriter.State to)
    {
        to.Records(1, item);
        to.Int32(2, vipExp);
        to.Int32(3, feiqian);
        to.Int32(4, pearl);
        to.Int32(5, starfish);
        to.Text(6, intro);
    }

    internal override bool Read(ref ProtoReader.State from, int tag)
    {
        switch (tag)
        {
            case 1: item = from.Records(item); return true;
            case 2: vipExp = from.Int32(); return true;
            case 3: feiqian = from.Int32(); return true;
            case 4: pearl = from.Int32(); return true;
            case 5: starfish = from.Int32(); return true;
            case 6: intro = from.Text(); return true;
            default: return false;
        }
    }
}
