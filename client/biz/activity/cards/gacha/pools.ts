/** The two pools of wishes: what tells them apart, and what the tables say of them. */
import type { ItemPoolDateRow, Prize } from '../../../../../content/tables/goods/itemPools';
import type { MessageClass } from '../../../../../protocol/codec';
import { ItemPoolKind } from '../../../../../protocol/enums/activity';
import { FlipTab, WeeklyTab } from '../../../../../protocol/enums/cardEvents';
import type { Values } from '../../../../../protocol/enums/values';
import {
  ActFlopCardGachaHeroPanelResponse,
  ActWeeklyCardGachaHeroPanelResponse,
  type RewardRecord,
} from '../../../../../protocol/messages';
import { CfgTables } from '../../../../core/cfg/CfgTables';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { Res } from '../../../../core/res/Res';
import { ActionMgr } from '../../ActionMgr';
import { FLIP_CARDS, goToTab, WEEKLY_CARDS } from '../host/events';
import { WeeklyCardGachaMgr } from './WeeklyCardGachaMgr';

export const LuckDrawActType = { ZkLuckDraw: 'zkLuckDraw', FpLuckDraw: 'fpLuckDraw' } as const;
export type LuckDrawActType = Values<typeof LuckDrawActType>;

export type Panel = ActFlopCardGachaHeroPanelResponse | ActWeeklyCardGachaHeroPanelResponse;

interface Pool {
  kind: ItemPoolKind;
  panelReply: MessageClass<Panel>;
  askPanel(caller: object, func?: (panel: Panel) => void, once?: boolean): void;
  select(fields: { selectedIndex: number }, caller: object, func: () => void): void;
  draw(
    fields: { one: boolean },
    caller: object,
    func: (reply: { rewards: RewardRecord[] }) => void,
    once?: boolean,
  ): void;
  toShop(): void;
}

export const POOLS: Readonly<Record<LuckDrawActType, Pool>> = {
  [LuckDrawActType.FpLuckDraw]: {
    kind: ItemPoolKind.FLIP_CARD,
    panelReply: ActFlopCardGachaHeroPanelResponse,
    askPanel: ActionMgr.getActFanpaiGachaHeroPanelInfo,
    select: ActionMgr.sendActFanpaiGachaHeroSelect,
    draw: ActionMgr.sendFanpaiGachaHero,
    toShop: () => goToTab(FLIP_CARDS, FlipTab.SHOP),
  },
  [LuckDrawActType.ZkLuckDraw]: {
    kind: ItemPoolKind.WEEKLY_CARD,
    panelReply: ActWeeklyCardGachaHeroPanelResponse,
    askPanel: WeeklyCardGachaMgr.getActWeeklyCardGachaHeroPanel,
    select: WeeklyCardGachaMgr.sendActWeeklyCardGachaHeroSelect,
    draw: WeeklyCardGachaMgr.sendActWeeklyCardGachaHero,
    toShop: () => goToTab(WEEKLY_CARDS, WeeklyTab.SHOP),
  },
};

const prizesOf = (pool?: number) => CfgTables.getTable(Res.CONFIG.ITEM_POOL).getCfg(pool)?.rewardValue ?? [];

/** At the player's level. A level without a row has neither prices nor prizes. */
export function offerOf(kind: ItemPoolKind): {
  terms?: ItemPoolDateRow;
  routine: readonly Prize[];
  grand: readonly Prize[];
} {
  const { level } = ServiceHub.player.info;
  const row = CfgTables.getTable(Res.CONFIG.ITEM_POOL_TYPE)
    .getCfgs('type', kind)
    .find(({ lvLimit: [from, to] }) => level >= from && level <= to);
  const terms = row && CfgTables.getTable(Res.CONFIG.ITEM_POOL_DATE).getCfg(kind);
  return { terms, routine: row?.routinePool.flatMap((id) => prizesOf(id)) ?? [], grand: prizesOf(terms?.Jackpot) };
}
