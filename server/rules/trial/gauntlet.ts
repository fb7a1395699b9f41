import { type GauntletStageRow, gauntletLevel, gauntletStages } from '../../../content/tables/trial/gauntlet';
import { FULL_LIFE } from '../../../protocol/enums/fight';
import { enemyTeam } from '../../battle/enemies';
import { lifeLeft, type Remains, type Team } from '../../battle/team';
import type { Player } from '../../game/player';
import type { Format } from '../../game/state';
import { daily } from '../../game/time/periods';

export interface Run {
  /** The difficulty; 0 until it is chosen. */
  type: number;
  /** The id of the last stage that was cleared, and those of the chests that were opened. */
  finish: number;
  box: number[];
  /** By hero code, from 0 to `FULL_LIFE`. Who has no entry is unhurt. */
  hps: Record<string, number>;
  revived: number;
  /** Of the latest challenge. */
  format?: Format;
}

export const runOf = (player: Player) =>
  player.doc('gauntlet', (): Run => ({ type: 0, finish: 0, box: [], hps: {}, revived: 0 }), daily);

/** `cleared` is the highest difficulty that was ever gone through. */
export const gauntletRecordOf = (player: Player) => player.doc('gauntletRecord', () => ({ cleared: 0 }));

export const stagesOf = (type: number) => gauntletStages.rows.filter(({ difficulty }) => difficulty === type);

export const defendersOf = ({ id, difficulty, dps, heroid }: GauntletStageRow): Team =>
  enemyTeam({ seed: `gauntlet${id}`, level: gauntletLevel(difficulty), power: dps, leader: heroid[0], pool: heroid });

export const withWounds = (team: Team, { hps }: Run): Team => ({
  ...team,
  heroes: team.heroes.map((hero) => ({ ...hero, life: (hps[hero.code] ?? FULL_LIFE) / FULL_LIFE })),
});

export function noteWounds({ hps }: Run, remains: readonly Remains[]): void {
  for (const fighter of remains) hps[fighter.code] = lifeLeft(fighter);
}
