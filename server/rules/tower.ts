import { type FloorRow, guardLevel } from '../../content/tables/tower';
import type { Draft } from '../../protocol/codec';
import type { TowerRecord } from '../../protocol/messages';
import { enemyTeam } from '../battle/enemies';
import type { Fought } from '../battle/road/fight';
import { pin } from '../battle/road/reports';
import { powerOf, type Team } from '../battle/team';
import type { Player } from '../game/player';
import type { Turn } from '../game/turn';

/** `floor` is the highest that is passed. */
export const towerOf = (player: Player) => player.doc('tower', () => ({ floor: 0 }));

export const guardsOf = ({ id, main, dps }: Pick<FloorRow, 'id' | 'main' | 'dps'>): Team =>
  enemyTeam({ seed: `tower${id}`, level: guardLevel(id), power: dps, leader: main });

/** The victories on a floor in the fewest rounds and with the least power. */
type Records = Partial<Record<'bestTime' | 'bestPower', Required<Draft<TowerRecord>>>>;

export const recordsOf = (turn: Turn, floor: number) => turn.doc(`tower/${floor}`, (): Records => ({}));

/** Who only equals a record does not take it. */
export function noteRecords({ turn, profile }: Player, floor: number, { left, outcome, playback }: Fought): void {
  const records = recordsOf(turn, floor);
  const { nickname, head, headFrame } = profile;
  const note = (kind: keyof Records, value: number) => {
    if (value >= (records[kind]?.value ?? Number.POSITIVE_INFINITY)) return;
    records[kind] = { nickname, head, headFrame, value, battleCode: pin(turn, `tower/${floor}/${kind}`, playback) };
  };
  note('bestTime', outcome.rounds);
  note('bestPower', powerOf(left));
}
