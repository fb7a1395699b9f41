/** The battles in which a general shows what he can do. They are fought by the real rules when the content is built. */
import { FightResult, FightType } from '../../../../protocol/enums/fight';
import { enemyTeam } from '../../../../server/battle/enemies';
import { lineupOf } from '../../../../server/battle/playback';
import { simulate } from '../../../../server/battle/simulate';
import { keyed } from '../../table';
import { recruitPacks } from './timedPacks';

const ROUNDS = 2;
const FULL_ANGER = 12;
const TRIES = 1000;

/** The first in which he needs just two rounds for all his foes. */
function demo({ id, hero, foes }: (typeof recruitPacks)[number]) {
  const alone = enemyTeam({ seed: id, level: 200, size: 1, leader: hero });
  const left = { ...alone, heroes: alone.heroes.map((one) => ({ ...one, anger: FULL_ANGER })) };
  for (let seed = 0; seed < TRIES; seed++) {
    const teams = { left, right: enemyTeam({ seed, level: 30, size: foes }) };
    const { script, result, rounds } = simulate({ ...teams, rounds: ROUNDS, seed });
    if (result === FightResult.WIN && rounds === ROUNDS)
      return { id, battletype: FightType.TYPE_ARENA, ...lineupOf(teams), battle: script, result };
  }
  throw new Error(`${alone.name} cannot defeat ${foes} foes in ${ROUNDS} rounds`);
}

export const recruitDemos = keyed('recruitDemo', 'id', recruitPacks.map(demo));
