/*
 * Holds the rules of the tower: the floor a player has reached, the sweeps of the day, the guards
 * and the records of a floor. A passed floor goes both into the player's own document and into the
 * ranking. The sweep counts lie in a daily document, from which `sweepsLeft` derives what remains
 * and the next price, and buying and using both start from that answer. Records belong to the
 * turn, so all players compete for the same ones.
 */
import { type FloorRow, floors, guardLevel } from '../../content/tables/tower';
import { diamonds } from '../../content/tables/values';
import type { Draft } from '../../protocol/codec';
import { Result } from '../../protocol/enums/result';
import type { TowerRecord } from '../../protocol/messages';
import { enemyTeam } from '../battle/enemies';
import type { Fought } from '../battle/road/fight';
import { pin } from '../battle/road/reports';
import { powerOf, type Team } from '../battle/team';
import type { Player } from '../game/player';
import { refuse } from '../game/refusal';
import { daily } from '../game/time/periods';
import type { Turn } from '../game/turn';
import { pay } from './goods';
import { vipOf } from './levels';
import { wornFrame } from './looks';
import { ranking } from './ranking';
import type { Rival } from './rivals';

/** `floor` is the highest that is passed. */
export const towerOf = (player: Player) => player.doc('tower', () => ({ floor: 0 }));

/** An invented player has passed the floors whose guards are no match for them. */
export const rivalFloor = ({ power }: Rival): number => floors.rows.findLast(({ dps }) => dps <= power)?.id ?? 0;

export const towerRanking = ranking({ name: 'tower', invented: rivalFloor });

/**
 * The floor is stored without comparing it to the old one, so the caller must pass the new
 * highest.
 */
export function passFloor(player: Player, floor: number): void {
  towerOf(player).floor = floor;
  towerRanking.note(player.turn, player.code, floor);
}

const FREE_SWEEPS = 2;
const [FIRST_PRICE, PRICE_STEP] = [30, 20];

const sweepsOf = (player: Player) => player.doc('towerSweeps', () => ({ used: 0, bought: 0 }), daily);

export function sweepsLeft(player: Player) {
  const { used, bought } = sweepsOf(player);
  // With 1 bought and 2 used, 2 + 1 - 2 = 1 sweep is left, and the next purchase costs 30 + 20 * 1
  // = 50.
  return {
    times: FREE_SWEEPS + bought - used,
    buytimes: vipOf(player).var7 - bought,
    buycost: FIRST_PRICE + PRICE_STEP * bought,
  };
}

export function buySweep(player: Player): void {
  const { buytimes, buycost } = sweepsLeft(player);
  if (buytimes <= 0) refuse(Result.TowerBuyTimesLack);
  pay(player, [diamonds(buycost)]);
  // Counted after the payment, since the price depends on it: the first costs 30, the second 50.
  sweepsOf(player).bought++;
}

/** With none left it buys one. */
export function useSweep(player: Player): void {
  const { times, buytimes } = sweepsLeft(player);
  if (times + buytimes <= 0) refuse(Result.TowerChanllengeTimesLack);
  // Buying raises `times` from 0 to 1, which the use below takes again. The check above has made
  // sure that a purchase is still possible.
  if (times <= 0) buySweep(player);
  sweepsOf(player).used++;
}

export const guardsOf = ({ id, main, dps }: Pick<FloorRow, 'id' | 'main' | 'dps'>): Team =>
  enemyTeam({ seed: `tower${id}`, level: guardLevel(id), power: dps, leader: main });

/** The victories on a floor in the fewest rounds and with the least power. */
type Records = Partial<Record<'bestTime' | 'bestPower', Required<Draft<TowerRecord>>>>;

export const recordsOf = (turn: Turn, floor: number) => turn.doc(`tower/${floor}`, (): Records => ({}));

/** Who only equals a record does not take it. */
export function noteRecords(player: Player, floor: number, { left, outcome, playback }: Fought): void {
  const { turn } = player;
  const records = recordsOf(turn, floor);
  const { nickname, head } = player.profile;
  const headFrame = wornFrame(player);
  const note = (kind: keyof Records, value: number) => {
    // A missing record counts as infinity, so the first victory on a floor sets both kinds.
    if (value >= (records[kind]?.value ?? Number.POSITIVE_INFINITY)) return;
    records[kind] = { nickname, head, headFrame, value, battleCode: pin(turn, `tower/${floor}/${kind}`, playback) };
  };
  // The two are judged apart: one victory may take both records, one or none.
  note('bestTime', outcome.rounds);
  note('bestPower', powerOf(left));
}
