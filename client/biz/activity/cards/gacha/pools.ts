/** The two pools of wishes: what tells them apart, and what the tables say of them. */
import type { ItemPoolDateRow, Prize } from '../../../../../content/tables/goods/itemPools';
import type { CommandMessage, RequestClass } from '../../../../../protocol/codec';
import { ItemPoolKind } from '../../../../../protocol/enums/activity';
import { FlipTab, WeeklyTab } from '../../../../../protocol/enums/cardEvents';
import type { Values } from '../../../../../protocol/enums/values';
import {
  ActFlopCardGachaHeroPanelRequest,
  type ActFlopCardGachaHeroPanelResponse,
  ActFlopCardGachaHeroRequest,
  ActFlopCardGachaHeroSelectRequest,
  ActWeeklyCardGachaHeroPanelRequest,
  ActWeeklyCardGachaHeroRequest,
  ActWeeklyCardGachaHeroSelectRequest,
  type RewardRecord,
} from '../../../../../protocol/messages';
import { CfgTables } from '../../../../core/cfg/CfgTables';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { Res } from '../../../../core/res/Res';
import { operation } from '../../../../net/operation';
import { FLIP_CARDS, goToTab, WEEKLY_CARDS } from '../host/events';

export const LuckDrawActType = { ZkLuckDraw: 'zkLuckDraw', FpLuckDraw: 'fpLuckDraw' } as const;
export type LuckDrawActType = Values<typeof LuckDrawActType>;

export type Panel = Pick<ActFlopCardGachaHeroPanelResponse, 'num' | 'selectedIndex' | 'start' | 'end' | 'result'>;

/**
 * What differs between the two modes is gathered here, so code that holds a mode can ask for the
 * panel, choose a favourite, draw and go to the shop without branching. Both panel replies carry
 * the fields of `Panel`, which is why one shape serves two message classes.
 */
interface Pool {
  kind: ItemPoolKind;
  panel: RequestClass<CommandMessage, CommandMessage & Panel>;
  select(fields: { selectedIndex: number }, caller: object, func: () => void): void;
  draw(fields: { one: boolean }, caller: object, func: (reply: { rewards: RewardRecord[] }) => void): void;
  toShop(): void;
}

/**
 * The `Record` over `LuckDrawActType` makes a new mode without an entry fail to compile.
 */
export const POOLS: Readonly<Record<LuckDrawActType, Pool>> = {
  [LuckDrawActType.FpLuckDraw]: {
    kind: ItemPoolKind.FLIP_CARD,
    panel: ActFlopCardGachaHeroPanelRequest,
    select: operation(ActFlopCardGachaHeroSelectRequest),
    draw: operation(ActFlopCardGachaHeroRequest),
    toShop: () => goToTab(FLIP_CARDS, FlipTab.SHOP),
  },
  [LuckDrawActType.ZkLuckDraw]: {
    kind: ItemPoolKind.WEEKLY_CARD,
    panel: ActWeeklyCardGachaHeroPanelRequest,
    select: operation(ActWeeklyCardGachaHeroSelectRequest),
    draw: operation(ActWeeklyCardGachaHeroRequest),
    toShop: () => goToTab(WEEKLY_CARDS, WeeklyTab.SHOP),
  },
};

/**
 * An id without a row, or no id, gives an empty list, so the callers need no check of their own.
 */
const prizesOf = (pool?: number) => CfgTables.getTable(Res.CONFIG.ITEM_POOL).getCfg(pool)?.rewardValue ?? [];

/** At the player's level. A level without a row has neither prices nor prizes. */
export function offerOf(kind: ItemPoolKind): {
  terms?: ItemPoolDateRow;
  routine: readonly Prize[];
  grand: readonly Prize[];
} {
  // Read at the call: the offer does not follow a later change of level.
  const { level } = ServiceHub.player.info;
  // Both bounds are inclusive and the first match wins. With limits [10, 20], level 20 matches and
  // level 21 does not.
  const row = CfgTables.getTable(Res.CONFIG.ITEM_POOL_TYPE)
    .getCfgs('type', kind)
    .find(({ lvLimit: [from, to] }) => level >= from && level <= to);
  // The date row is found by kind alone, so the test on `row` is what withholds the prices when no
  // row fits the level.
  const terms = row && CfgTables.getTable(Res.CONFIG.ITEM_POOL_DATE).getCfg(kind);
  // The routine prizes keep the order of the pool ids, and a prize in two pools is listed twice.
  // Without `terms` the grand list is empty too.
  return { terms, routine: row?.routinePool.flatMap((id) => prizesOf(id)) ?? [], grand: prizesOf(terms?.Jackpot) };
}
