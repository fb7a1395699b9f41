/*
 * Holds the rules of the tower: progress through the floors, the sale of sweeps, the guards and
 * the records of a floor. `passFloor` keeps the player's floor and the ranking in step, so
 * progress should go through it. Sweeps are described as data for `tries`, with prices and limits
 * as functions. After a victory, `noteRecords` compares the fight with the records that all
 * players share on the turn.
 */
import { type FloorRow, floors, guardLevel } from '../../../content/tables/trial/tower';
import type { Draft } from '../../../protocol/codec';
import { Result } from '../../../protocol/enums/result';
import type { TowerRecord } from '../../../protocol/messages';
import { enemyTeam } from '../../battle/enemies';
import type { Fought } from '../../battle/road/fight';
import { pin } from '../../battle/road/reports';
import { powerOf, type Team } from '../../battle/team';
import type { Player } from '../../game/player';
import type { Turn } from '../../game/turn';
import { tries } from '../battle/tries';
import { vipOf } from '../player/levels';
import { wornFrame } from '../player/looks';
import type { Rival } from '../player/rivals';
import { ranking } from '../social/ranking';
import { towerOf } from './towerFloor';

/** An invented player has passed the floors whose guards are no match for them. */
export const rivalFloor = ({ power }: Rival): number => floors.rows.findLast(({ dps }) => dps <= power)?.id ?? 0;

/**
 * Invented players are scored by `rivalFloor` and real ones by `passFloor`. Both scores are floor
 * ids, which makes them comparable in one list.
 */
export const towerRanking = ranking({ name: 'tower', invented: rivalFloor });

export function passFloor(player: Player, floor: number): void {
  towerOf(player).floor = floor;
  towerRanking.note(player.turn, player.code, floor);
}

const [FIRST_PRICE, PRICE_STEP] = [30, 20];

export const towerSweeps = tries({
  name: 'towerSweeps',
  free: 2,
  lack: Result.TowerChanllengeTimesLack,
  sale: {
    limit: (player) => vipOf(player).var7,
    // The price climbs with what was bought before: 30 for the first, 50 for the second, 90 after
    // three.
    prices: (bought) => FIRST_PRICE + PRICE_STEP * bought,
    soldOut: Result.TowerBuyTimesLack,
  },
});

export const guardsOf = ({ id, main, dps }: Pick<FloorRow, 'id' | 'main' | 'dps'>): Team =>
  enemyTeam({ seed: `tower${id}`, level: guardLevel(id), power: dps, leader: main });

/** The victories on a floor in the fewest rounds and with the least power. */
type Records = Partial<Record<'bestTime' | 'bestPower', Required<Draft<TowerRecord>>>>;

/**
 * An absent kind means that no victory has been noted for it yet.
 */
export const recordsOf = (turn: Turn, floor: number) => turn.doc(`tower/${floor}`, (): Records => ({}));

/** Who only equals a record does not take it. */
export function noteRecords(player: Player, floor: number, { left, outcome, playback }: Fought): void {
  const { turn } = player;
  const records = recordsOf(turn, floor);
  const { nickname, head } = player.profile;
  const headFrame = wornFrame(player);
  const note = (kind: keyof Records, value: number) => {
    if (value >= (records[kind]?.value ?? Number.POSITIVE_INFINITY)) return;
    // The key names floor and kind, so the fastest and the weakest victory each pin a playback of
    // their own, even when one fight takes both.
    records[kind] = { nickname, head, headFrame, value, battleCode: pin(turn, `tower/${floor}/${kind}`, playback) };
  };
  note('bestTime', outcome.rounds);
  note('bestPower', powerOf(left));
}
