/*
 * Builds the rows that tell where a good can be had when a player lacks it. Ways of earning it are
 * listed by hand, for types, single items and shards of heroes; the shops that sell it are found
 * from their stock and put after them. Each row is then spread into parallel lists of fixed
 * length, with the opening level of each view taken from the functions table. The whole is worked
 * out once as the module loads, so an id or a shop kind that its table does not hold fails there
 * and not in play.
 */
import { FlipTab, GhostTab, WeeklyTab } from '../../../protocol/enums/cardEvents';
import { RewardType } from '../../../protocol/enums/reward';
import { ShopType } from '../../../protocol/enums/shop';
import { shops } from '../city/shops';
import { strategyBooks } from '../hero/strategies';
import { functions } from '../player/functions';
import { stockOf } from '../shopGoods/stocks';
import { listed } from '../table';
import { debris } from './debris';
import { Item } from './itemIds';
import { items } from './items';

/** Where something can be had. The seven entries of each list run in parallel; the name "-1" is no way. */
export interface JumpRow {
  /**
   * The number of the shard, the type or the item that the row is for; type and tid tell which of
   * these it is.
   */
  id: number;
  type: RewardType;
  /** The item, -1 for a row of the whole type. */
  tid: number;
  /** Its name in the message that it is lacking. */
  describe: string;
  listname: string[];
  /** The view with its arguments, -1 for none, and the player level for it. */
  linktype: string[];
  /**
   * This and the next two hold the first, second and third argument of the view, -1 where there is
   * none. The ways below carry one argument at most, so numb and numc are -1 throughout.
   */
  Layernumb: number[];
  numb: number[];
  numc: number[];
  /**
   * An unused slot has 1 here, not -1, so it cannot be told from a way that is open from the
   * start; the name tells them apart.
   */
  lvcondition: number[];
}

/**
 * One way before it is spread into the lists. Three arguments have a column; a fourth would be
 * lost. The first also chooses the page whose level counts.
 */
interface Way {
  name: string;
  view: string;
  args?: readonly number[];
}

/**
 * The length of every list in a row. Ways past the seventh are dropped without a word.
 */
const WAYS = 7;

/** A view opens at the level of its function: of its page, where the way leads to one. */
function level({ view, args }: Way): number {
  // One view may have several functions, one for each page, so all its rows are gathered before
  // one is chosen.
  const opening = functions.rows.filter((row) => row.view === view);
  // For SHARD_ALTAR, with args [2], this takes the AltarLayer row whose params is 2, and failing
  // that the first AltarLayer row. The match is strict, and later arguments play no part in it.
  const page = opening.find((row) => row.params === args?.[0]) ?? opening[0];
  // A view without a function row counts as open from level 1.
  return page?.playerlv ?? 1;
}

/** The shops that sell it, or for -1 anything of its type. */
function sellers(type: RewardType, tid: number): Way[] {
  // The shops come out in the order of stockOf, which decides who gets the last free slots.
  return [...stockOf].flatMap(([kind, { wares }]): Way[] => {
    // One fitting ware is enough, so a shop gives one way however many of its wares match.
    if (!wares.some(({ purchase }) => purchase.type === type && (tid === -1 || purchase.id === tid))) return [];
    // The market has a view of its own and needs no page, so it is settled before the look-up in
    // shops.
    if (kind === ShopType.MARKET) return [{ name: '云游商人', view: 'MarketLayer' }];
    // Any other kind that is in stock must have a row in shops; without one the destructuring
    // throws on load.
    const { name, pagename } = shops.rows.find(({ shoptype }) => shoptype === kind)!;
    // A pagename of "-1" means that the shop has no page name, and its own name is used. The kind
    // becomes the first argument, by which level finds the page.
    return [{ name: `坊市·${pagename === '-1' ? name : pagename}`, view: 'ShopLayer', args: [kind] }];
  });
}

/** The ways to earn it come first; the shops follow by themselves, as many as have room. */
function jump(id: number, type: RewardType, tid: number, describe: string, earned: readonly Way[]): JumpRow {
  // Order is priority here: the summon token has five earned ways, so at most two shops can
  // follow.
  const ways = [...earned, ...sellers(type, tid)];
  // Each list is read from the same ways by the same index, which keeps them parallel. With two
  // ways, slots 0 and 1 are filled and slots 2 to 6 get `none`.
  const column = <T>(of: (way: Way) => T, none: T) =>
    Array.from({ length: WAYS }, (_, index) => (ways[index] ? of(ways[index]) : none));
  return {
    id,
    type,
    tid,
    describe,
    listname: column((way) => way.name, '-1'),
    linktype: column((way) => way.view, '-1'),
    Layernumb: column((way) => way.args?.[0] ?? -1, -1),
    numb: column((way) => way.args?.[1] ?? -1, -1),
    numc: column((way) => way.args?.[2] ?? -1, -1),
    lvcondition: column(level, 1),
  };
}

/**
 * The view is also the key by which level looks up the function, so a misspelt one does not fail
 * but yields level 1.
 */
const WILD: Way = { name: '野外历练', view: 'WarLayer' };
const TASKS: Way = { name: '日常任务', view: 'TaskLayer' };
const DUNGEON: Way = { name: '日常副本', view: 'DailyDungeonLayer' };
const ALTAR: Way = { name: '天机阁献祭', view: 'AltarLayer', args: [1] };
const SHARD_ALTAR: Way = { name: '碎片献祭', view: 'AltarLayer', args: [2] };
const SUMMON: Way = { name: '召唤阵', view: 'SummonLayer' };
const ARENA: Way = { name: '论道会', view: 'ArenaLayer' };
const TOWER: Way = { name: '镇妖塔', view: 'XiuLianTaLayer' };
const GUILD: Way = { name: '宗门', view: 'GangMainLayer' };
const FRIENDS: Way = { name: '道友互赠', view: 'FriendLayer' };
const RECHARGE: Way = { name: '充值', view: 'ChongZhiLayer' };
const GOLD: Way = { name: '兑换灵石', view: 'JinBiLayer' };
const MANSION: Way = { name: '摘星楼', view: 'ZhuGongFuLayer' };
const TREASURE: Way = { name: '寻宝', view: 'ActXUNBAOLayer' };
const TRIALS: Way = { name: '试炼', view: 'DungeonLayer' };
const BANDITS: Way = { name: '奇遇', view: 'JiaoFeiLayer' };
const FORGE: Way = { name: '器室合成', view: 'GongFangLayer' };
/**
 * The same view as FORGE, but with a page; FORGE passes -1 and takes its level from the first row
 * of the view.
 */
const FURNACE: Way = { name: '魂玉合成', view: 'GongFangLayer', args: [1] };
const RAID: Way = { name: '宝库探险', view: 'HonorMainLayer' };
const RED_CLIFF: Way = { name: '仙界讨伐', view: 'HonorMainLayer' };
const LADDER: Way = { name: '天梯争霸', view: 'KuaFuZhanLayer' };
const VAULT: Way = { name: '神器宝库', view: 'ShenQiTreasureLayer' };
const PLAINS: Way = { name: '修罗试炼', view: 'ZyltMainLayer' };
const FLIP_TASKS: Way = { name: '翻牌·幸运夺宝', view: 'Act_FPMainLayer', args: [FlipTab.TASKS] };
const FLIP_WISH: Way = { name: '翻牌·许愿活动', view: 'Act_FPMainLayer', args: [FlipTab.WISH] };
const FLIP_SHOP: Way = { name: '翻牌·礼包商城', view: 'Act_FPMainLayer', args: [FlipTab.SHOP] };
const WEEKLY_WISH: Way = { name: '周卡·许愿活动', view: 'Act_ZKMainLayer', args: [WeeklyTab.WISH] };
const WEEKLY_SHOP: Way = { name: '周卡·活动商城', view: 'Act_ZKMainLayer', args: [WeeklyTab.SHOP] };
const GHOST_TASKS: Way = { name: '神魔降临·任务', view: 'Act_SMKCMainLayer', args: [GhostTab.TASKS] };
const GHOST_SHOP: Way = { name: '神魔降临·商城', view: 'Act_SMKCMainLayer', args: [GhostTab.SHOP] };

/**
 * Type, name for the message, and earned ways in the order they are listed. Each entry becomes a
 * row with tid -1, so a shop that sells any good of that type is added.
 */
const BY_TYPE: readonly [RewardType, string, readonly Way[]][] = [
  [RewardType.TYPE_DIAMOND, '仙玉', [RECHARGE, TASKS, ARENA, TRIALS, BANDITS]],
  [RewardType.TYPE_GOLD, '灵石', [GOLD, WILD, DUNGEON]],
  [RewardType.TYPE_HERO_EXP, '英雄修为', [WILD, DUNGEON, SUMMON]],
  [RewardType.TYPE_PLAYER_EXP, '玩家经验', [WILD]],
  [RewardType.TYPE_碎片, '英雄碎片', [WILD, DUNGEON, TRIALS, BANDITS]],
  [RewardType.TYPE_EQUIP, '装备', [WILD, FORGE]],
  [RewardType.TYPE_魂玉, '魂玉', [DUNGEON, FURNACE]],
  [RewardType.TYPE_神器碎片, '神器碎片', [TRIALS, BANDITS, VAULT]],
  [RewardType.TYPE_情报, '情报', [WILD]],
  [RewardType.TYPE_友情点, '友情点', [FRIENDS]],
  [RewardType.TYPE_武将精魄, '英雄精魄', [ALTAR]],
  [RewardType.TYPE_过关斩将积分, '闯关积分', [TRIALS]],
  [RewardType.TYPE_竞技场积分, '论道积分', [ARENA]],
  [RewardType.TYPE_天梯积分, '天梯积分', [LADDER]],
  [RewardType.TYPE_联盟积分, '宗门贡献', [GUILD]],
  [RewardType.TYPE_金锭, '金锭', [{ name: '保卫仙界', view: 'HonorMainLayer' }]],
  [RewardType.TYPE_联盟战积分, '宗门战积分', [GUILD]],
  [RewardType.TYPE_平叛积分, '平叛积分', [{ name: '讨伐魔王', view: 'HonorMainLayer' }]],
  [RewardType.TYPE_锦盒积分, '锦盒积分', [TREASURE]],
  [RewardType.TYPE_限时兑换积分, '限时兑换积分', [WILD]],
  [RewardType.TYPE_招募积分, '招募积分', [SUMMON]],
  [RewardType.TYPE_将点魂, '点将魂', [SHARD_ALTAR]],
  [RewardType.TYPE_招贤积分, '招贤积分', [MANSION]],
  [RewardType.TYPE_仙石, '仙石', [MANSION]],
];

/**
 * The name comes from items, so each id must exist there. An empty list leaves the shops alone,
 * and if none sells the item, all seven slots are "-1".
 */
const BY_ITEM: readonly [number, readonly Way[]][] = [
  [Item.stageJade, [WILD, TOWER, BANDITS]],
  [Item.starStone, [TOWER, RAID, TREASURE]],
  [Item.artifactIron, [DUNGEON, WILD, VAULT, RAID, TREASURE]],
  [Item.forgingFlame, [DUNGEON, VAULT]],
  [Item.talentSpirit, [DUNGEON, VAULT]],
  [Item.summonToken, [WILD, TASKS, ARENA, RAID, TREASURE]],
  [Item.superSummonToken, [TASKS, WILD]],
  [Item.soulCrystal, [TOWER, DUNGEON, RAID]],
  [Item.sealMarrow, [RED_CLIFF, TRIALS, TREASURE]],
  [Item.sealCinnabar, [RED_CLIFF, TRIALS]],
  [Item.soulCharm, [TRIALS, RAID]],
  [Item.dew, [DUNGEON, WILD, TREASURE]],
  [Item.arenaTicket, [TASKS, ARENA]],
  [Item.conversionStone, [MANSION]],
  [Item.campToken, [TREASURE]],
  [Item.banditTicket, [BANDITS, TRIALS, PLAINS]],
  [Item.treasureCompass, [TASKS]],
  [Item.goldenCompass, []],
  [Item.dragonCharm, []],
  [Item.fateStone, []],
  [Item.flipToken, [FLIP_TASKS, FLIP_WISH, FLIP_SHOP]],
  [Item.treasureLamp, [FLIP_TASKS, FLIP_WISH, FLIP_SHOP]],
  [Item.destinyCharm, [FLIP_WISH, FLIP_SHOP]],
  [Item.prayerCharm, [WEEKLY_WISH, WEEKLY_SHOP]],
  [Item.adventToken, [GHOST_TASKS, GHOST_SHOP]],
  [Item.vaultKey, [RAID]],
  [Item.platformStone, [TRIALS, BANDITS]],
  [Item.artifactToken, [TRIALS, BANDITS, TREASURE]],
];

/** The shards of great heroes have ways of their own. */
const BY_STAR: Readonly<Record<number, readonly Way[]>> = {
  4: [WILD, DUNGEON, BANDITS],
  5: [TRIALS, BANDITS],
};
/**
 * The test on star also guards the look-up in BY_STAR further down. A shard of three stars gets no
 * row of its own and is left to the row of all shards.
 */
const greatShards = debris.rows.filter(({ star, synthesis }) => synthesis > 0 && star in BY_STAR);

/** The first row that fits is taken, so those of single shards stand before that of all shards. */
export const jumps = listed('getjump', [
  ...greatShards.map(({ id, name, star }) => jump(id, RewardType.TYPE_碎片, id, name, BY_STAR[star]!)),
  ...BY_TYPE.map(([type, name, ways]) => jump(type, type, -1, name, ways)),
  ...BY_ITEM.map(([id, ways]) => jump(id, RewardType.TYPE_ITEM, id, items.find(id)!.name, ways)),
  ...strategyBooks.map(({ id }) => jump(id, RewardType.TYPE_ITEM, id, items.find(id)!.name, [TOWER])),
]);
