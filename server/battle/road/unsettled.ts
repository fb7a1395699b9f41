/** Battles that are fought but not paid yet. A player has at most one of each type, and none is ever lost. */
import { type ItemValue, summed } from '../../../content/tables/values';
import type { Draft } from '../../../protocol/codec';
import type { FightType } from '../../../protocol/enums/fight';
import { Result } from '../../../protocol/enums/result';
import { RewardType } from '../../../protocol/enums/reward';
import { GetItemNotification, type RewardRecord } from '../../../protocol/messages';
import type { Player } from '../../game/player';
import { refuse } from '../../game/refusal';
import { MINUTE } from '../../game/time/periods';
import { grant, reward } from '../../rules/goods/goods';
import { heroRoom } from '../../rules/hero/heroes';
import { sendLetter } from '../../rules/social/letters';
import { type Report, wasFought } from './reports';

export type Rewards = Draft<RewardRecord>[];

export interface Unsettled {
  endtime: number;
  /** If the client can take it up again. */
  report?: Report;
  settle(): Rewards;
}

type Finder = (player: Player) => Unsettled | undefined;

/** The client ignores a battle that ended so long ago. */
const OLD_BATTLE = 30 * MINUTE;

/** At double speed a report ends long before its time, so it cannot have been seen only within this part of it. */
const TOO_EARLY = 1 / 3;

export const isTooEarly = (now: number, { starttime, endtime }: Pick<Report, 'starttime' | 'endtime'>): boolean =>
  now - starttime < (endtime - starttime) * TOO_EARLY;

const finders = new Map<FightType, Finder>();

export function addMode(type: FightType, find: Finder): void {
  if (finders.has(type)) throw new Error(`There are two modes of the battle type ${type}`);
  finders.set(type, find);
}

/** Heroes that find no room come by letter: a refusal would keep the battle open for good, and the player out. */
export function payOut(player: Player, goods: readonly ItemValue[]): Rewards {
  const { turn } = player;
  const all = summed(goods);
  const heroes = all.filter(({ type }) => type === RewardType.TYPE_HERO);
  const mailed = heroes.reduce((sum, { count }) => sum + count, 0) > heroRoom(player) ? heroes : [];
  if (mailed.length > 0)
    sendLetter(turn, player.code, { title: '战斗奖励', content: '英雄背包已满，请整理后领取。', goods: mailed });
  const given = all.filter((one) => !mailed.includes(one));
  grant(player, given);
  return all.map(reward);
}

/** Settles the battle of a type that got no clear, and shows the player what it paid. */
export function settleLeftover(player: Player, type: FightType): void {
  const items = finders.get(type)?.(player)?.settle() ?? [];
  if (items.length > 0) player.tell(GetItemNotification, { items });
}

/** Settles the old battles in silence, and returns those that a client which starts now goes on with. */
export function battlesAtStart(player: Player): Report[] {
  const open = [...finders.values()].flatMap((find) => find(player) ?? []);
  const isOld = ({ endtime }: Unsettled) => player.turn.now - endtime >= OLD_BATTLE;
  for (const battle of open.filter(isOld)) battle.settle();
  return open.flatMap((battle) => (isOld(battle) ? [] : (battle.report ?? [])));
}

/** The answer to a clear that names no open battle. */
export const refuseClear = (player: Player, type: FightType, code: string): never =>
  refuse(wasFought(player, type, code) ? Result.BattleHasSettled : Result.BattleRecordExpired);
