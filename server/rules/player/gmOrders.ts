/*
 * Turns a text such as levelUp_50 into a change to the player or the world. The text is split at
 * its underscores, the name picks an entry of the orders table, and the numbers go to that entry's
 * run in the order they were typed. Orders that hand out goods share one path, which checks the
 * amount, grants it and pushes the items to the player. A text of the wrong form gives false,
 * while a number that an order does not accept ends in a refusal.
 */
import { activities } from '../../../content/tables/activity/activities';
import { Privilege } from '../../../content/tables/activity/recharge/privileges';
import { rewardTable } from '../../../content/tables/goods/rewardTables';
import { TOP_PLAYER_LEVEL } from '../../../content/tables/player/playerLevels';
import { diamonds, type ItemValue } from '../../../content/tables/values';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import { RewardType } from '../../../protocol/enums/reward';
import { GetItemNotification } from '../../../protocol/messages';
import type { Player } from '../../game/player';
import { tipsOf } from '../../game/redPoints';
import { refuse } from '../../game/refusal';
import { DAY } from '../../game/time/periods';
import type { Turn } from '../../game/turn';
import { fixedStates } from '../activity/states';
import { grant, MONEY, owned, PACKAGES } from '../goods/goods';
import { guideOf } from './guide';
import { goesWithSeat } from './looks';
import { privilegesOf } from './privileges';
import { setWorldLevel } from './world';

interface GmOrder {
  desc: string;
  /** An example, which also shows the order's parts. */
  order: string;
  run(player: Player, turn: Turn, ...numbers: number[]): void;
}

/** Of what is only counted a player may have so much; the messages carry no more. */
const MOST_COUNTED = 2_000_000_000;
/** Heroes, jades and looks are made one by one. */
const MOST_MADE = 200;
const MOST_WORLD_LEVEL = 999;
const MOST_DAYS = 3650;

/**
 * Refuses instead of clamping, and hands the number back so that it can be checked in the middle
 * of an expression.
 */
const within = (number: number, least: number, most: number): number =>
  number >= least && number <= most ? number : refuse(Result.ParamError);

function canGive(player: Player, { type, id, count }: ItemValue): boolean {
  // Money needs no row of its own, but other goods must be found in the reward table of their
  // type.
  if (count < 1 || !(MONEY.has(type) || rewardTable(type)?.find(id))) return false;
  // The limit is on the total: with 1,999,999,990 owned, 10 more are accepted and 11 are not.
  if (MONEY.has(type) || PACKAGES.has(type)) return owned(player, type, id) + count <= MOST_COUNTED;
  // addLook sets no term for a title that goes with a seat, so one given here would not be kept.
  return count <= MOST_MADE && !(type === RewardType.TYPE_称号 && goesWithSeat(id));
}

/** The answer to an order shows no goods, so they are told by themselves. */
function give(player: Player, turn: Turn, goods: ItemValue): void {
  if (!canGive(player, goods)) refuse(Result.ParamError);
  turn.push([player.code], GetItemNotification, { items: grant(player, [goods]) });
}

/** What a game master can order: a name, then numbers between underscores. */
const orders: Record<string, GmOrder> = {
  levelUp: {
    desc: '把等级设为指定值',
    order: 'levelUp_50',
    run({ profile }, _turn, level) {
      if (level! < 1) refuse(Result.ParamError);
      // A level above the top is lowered to it, not refused. The experience starts again at 0, as
      // what was gathered counted towards another level.
      Object.assign(profile, { level: Math.min(level!, TOP_PLAYER_LEVEL), exp: 0 });
    },
  },
  addGoods: {
    desc: '获得物品：类型、编号、数量',
    order: 'addGoods_5_1001_10',
    // Money is always asked for under id -1, whatever id was typed.
    run: (player, turn, type, id, count) =>
      give(player, turn, { type: type as RewardType, id: MONEY.has(type!) ? -1 : id!, count: count! }),
  },
  addGold: {
    desc: '获得仙玉',
    order: 'addGold_1000',
    run: (player, turn, count) => give(player, turn, diamonds(count!)),
  },
  exitGuide: {
    desc: '结束新手引导',
    order: 'exitGuide',
    run(player) {
      const guide = guideOf(player);
      // An empty text spreads to nothing, so a new player gets just these two fields; for others
      // the rest of the record, such as changename, survives.
      guide.text = JSON.stringify({ ...(guide.text && JSON.parse(guide.text)), guildid: -1, finish: true });
    },
  },
  worldLevel: {
    desc: '设定世界等级',
    order: 'worldLevel_60',
    run: (_player, turn, level) => setWorldLevel(turn, within(level!, 1, MOST_WORLD_LEVEL)),
  },
  activity: {
    desc: '设定活动状态：类型、状态（1开启，0关闭）',
    order: 'activity_17_1',
    run(_player, turn, type, state) {
      if (!activities.rows.some((row) => row.type === type)) refuse(Result.ParamError);
      fixedStates(turn)[type!] = within(state!, 0, 1);
    },
  },
  sweepPrivilege: {
    desc: '设定扫荡特权：天数（0取消）',
    order: 'sweepPrivilege_30',
    run(player, turn, days) {
      // The term runs from now and replaces what was left, so 30 days ordered twice are still 30.
      // With 0 it ends at this moment.
      privilegesOf(player)[Privilege.sweep] = turn.now + within(days!, 0, MOST_DAYS) * DAY;
    },
  },
  redPoint: {
    desc: '设定红点：编号、状态（1亮，0灭）',
    order: 'redPoint_257_1',
    run(player, _turn, id, state) {
      if (!Object.values<number>(RedPointId).includes(id!)) refuse(Result.ParamError);
      tipsOf(player)[id!] = within(state!, 0, 1) === 1;
    },
  },
};

export const gmOrderList = Object.values(orders).map(({ desc, order }) => ({ desc, order }));

/** Carries out an order; false when there is none of this form. */
export function runGmOrder(player: Player, turn: Turn, text: string): boolean {
  const [name, ...parts] = text.trim().split('_');
  // Looks only at the table's own keys, or a name like toString would find what every object
  // inherits.
  const order = Object.hasOwn(orders, name!) ? orders[name!] : undefined;
  const numbers = parts.map(Number);
  // The example sets how many numbers are needed: addGoods_5_1001_10 has three, so addGoods_5_1001
  // gives false. The runs rely on this when they take their numbers as present, so changing an
  // example changes what is accepted.
  if (!order || parts.length !== order.order.split('_').length - 1 || !numbers.every(Number.isSafeInteger))
    return false;
  order.run(player, turn, ...numbers);
  return true;
}
