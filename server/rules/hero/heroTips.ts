/*
 * Works out which red points each hero of the general formation shows, from the better gear in the
 * bag and from whether a level or stage can be paid for now.
 */
import { RedPointId } from '../../../protocol/enums/redPointId';
import { FormatType } from '../../../protocol/kinds';
import { lasting } from '../../game/lasting';
import type { Player } from '../../game/player';
import type { Hero } from '../../game/state';
import { lacking } from '../goods/goods';
import { betterPieces } from './equipment';
import { standingIn } from './heroes';
import { nextLevel, nextStage } from './raising';

/**
 * The order is that of the places in hero.equips, as tipsFor matches them by index.
 */
const PLACES = [
  RedPointId.武将_装备_武器,
  RedPointId.武将_装备_头盔,
  RedPointId.武将_装备_战甲,
  RedPointId.武将_装备_护腕,
] as const;

/** What can be done right now for each hero of the general formation; no others ask for attention. */
export const heroTips = lasting((player) =>
  standingIn({ heroes: player.roster.heroes, formats: player.formats }, FormatType.NORMAL).map((hero) => ({
    code: hero.code,
    tips: tipsFor(player, hero),
  })),
);

function tipsFor(player: Player, hero: Hero): RedPointId[] {
  const better = betterPieces(player, hero);
  // A number is a refusal and has no cost, so it is ruled out before lacking is asked.
  const canRise = [nextLevel(player, hero), nextStage(hero)].some(
    (step) => typeof step !== 'number' && !lacking(player, step.cost),
  );
  return [...PLACES.filter((_, place) => better[place]), ...(canRise ? [RedPointId.武将_升级升阶] : [])];
}
