/*
 * Decides whether a hero can gain a level or a stage, and answers with a result code or with a
 * step that holds the cost and a function to call for the raise. Nothing is paid or changed before
 * that call.
 */
import { heroGrades, heroLevels, heroStages } from '../../../content/tables/hero/heroLevels';
import { Result } from '../../../protocol/enums/result';
import type { Player } from '../../game/player';
import type { Hero } from '../../game/state';
import { isSeated } from '../city/platform';
import { levelCap } from './heroes';
import type { Step } from './steps';

/** A hero's next level, or the result that tells why there is none. */
export function nextLevel(player: Player, hero: Hero): Step | number {
  if (isSeated(player, hero)) return Result.PlatUpIsStudent;
  const row = heroLevels.find(hero.level);
  // While stages remain, a stage with condition 20 caps the level at 20, and nextStage asks for
  // that same level, so the two take turns.
  if (!row || hero.level >= levelCap(hero)) return Result.HeroLevelUpper;
  return { cost: row.itemValue, raise: () => hero.level++ };
}

/** The same for its next stage. */
export function nextStage(hero: Hero): Step | number {
  const row = heroStages.find(hero.stage);
  if (!row || hero.stage >= (heroGrades.find(hero.dataId)?.stagemax ?? 0)) return Result.HeroStageUpper;
  if (hero.level < row.condition) return Result.HeroLevelLack;
  if (hero.star < (row.star ?? 0)) return Result.HeroStarLock;
  return { cost: row.itemValue, raise: () => hero.stage++ };
}
