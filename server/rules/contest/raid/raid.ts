/** A player's run through the vault. */
import { type ItemValue, summed } from '../../../../content/tables/values';
import type { Draft } from '../../../../protocol/codec';
import { FuncModule } from '../../../../protocol/enums/funcModule';
import type { WuchaoEventType } from '../../../../protocol/enums/raid';
import { Result } from '../../../../protocol/enums/result';
import type { HeroRecord } from '../../../../protocol/messages';
import type { Member } from '../../../battle/team';
import type { Player } from '../../../game/player';
import { refuse } from '../../../game/refusal';
import { days } from '../../../game/time/periods';
import { grant } from '../../goods/goods';
import { checkOpen } from '../../player/functions';

export interface RaidEvent {
  type: WuchaoEventType;
  /** The position. */
  level: number;
  /** No other event has it, in this run or another. */
  code: string;
  /** An enemy's life from 1 to `FULL_LIFE`, the goods of a drop, the question of a quiz. */
  hp?: number;
  item?: ItemValue;
  quiz?: number;
}

export interface Raid {
  /** The floor, 0 until the team is chosen, and the highest that was cleared. */
  stage: number;
  passStage: number;
  explore: number;
  /** The ids of the chests that were claimed. */
  box: number[];
  /** The heroes as they were at the start; what becomes of them outside the vault changes nothing here. */
  team: { card: Draft<HeroRecord>; member: Member }[];
  /** By hero code, from 0 to `FULL_LIFE`. */
  hps: Record<string, number>;
  cure: number;
  poison: number;
  /** What is on the present floor, and what that has paid so far. */
  events: RaidEvent[];
  earned: ItemValue[];
}

export const raidCycle = days(2);

const fresh = (): Raid => ({
  stage: 0,
  passStage: 0,
  explore: 0,
  box: [],
  team: [],
  hps: {},
  cure: 3,
  poison: 1,
  events: [],
  earned: [],
});

export const raidOf = (player: Player): Raid => player.doc('raid', fresh, raidCycle);

/** For a request that needs a run under way. */
export function runningRaid(player: Player): Raid {
  checkOpen(player, FuncModule.TYPE_决战乌巢);
  const raid = raidOf(player);
  return raid.stage > 0 ? raid : refuse(Result.WuchaoNotStart);
}

export const eventOf = ({ events }: Raid, type: WuchaoEventType, code: string): RaidEvent =>
  events.find((event) => event.code === code && event.type === type) ?? refuse(Result.WuchaoEventOver);

/** Takes an event off the floor, so that it pays only once. */
export function takeEvent(raid: Raid, type: WuchaoEventType, code: string): RaidEvent {
  const event = eventOf(raid, type, code);
  raid.events = raid.events.filter((other) => other !== event);
  return event;
}

/** Grants goods, and counts them among the earnings of the floor. */
export function earn(player: Player, goods: readonly ItemValue[]) {
  const raid = raidOf(player);
  raid.earned = summed([...raid.earned, ...goods]);
  return grant(player, summed(goods));
}
