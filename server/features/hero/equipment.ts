/*
 * Changes what a hero wears: one piece, a better piece for each place that has one, or nothing at
 * all. The handlers go through wear and then work out the hero's details anew from the army.
 */
import { equipment } from '../../../content/tables/hero/equipment';
import { Result } from '../../../protocol/enums/result';
import {
  HeroEquipChangeFastRequest,
  HeroEquipChangeRequest,
  HeroEquipOffFastRequest,
} from '../../../protocol/messages';
import { answer } from '../../game/answer';
import { armyOf } from '../../rules/battle/army';
import { betterPieces, wear } from '../../rules/hero/equipment';
import { heroDetail } from '../../rules/hero/heroes';

answer(HeroEquipChangeRequest, ({ req: { code, equippos, equipid }, player, refuse }) => {
  const hero = player.hero(code);
  // With an equipid of 0 the place is emptied and equippos says which; otherwise the piece's own
  // row decides and equippos is ignored. Positions count from 1, while places in equips count from
  // 0.
  const position = equipid === 0 ? equippos : equipment.find(equipid)?.position;
  if (!position || position < 1 || position > hero.equips.length) return refuse(Result.ParamError);
  wear(player, hero, position - 1, equipid);
  return { info: player.turn.reading(() => heroDetail(hero, armyOf(player))) };
});

answer(HeroEquipChangeFastRequest, ({ req: { code }, player }) => {
  const hero = player.hero(code);
  // An id of 0 is skipped here, since wear would take it as an order to empty the place.
  for (const [place, id] of betterPieces(player, hero).entries()) if (id > 0) wear(player, hero, place, id);
  return { info: heroDetail(hero, armyOf(player)) };
});

answer(HeroEquipOffFastRequest, ({ req: { code }, player }) => {
  const hero = player.hero(code);
  for (const place of hero.equips.keys()) wear(player, hero, place, 0);
  return { info: heroDetail(hero, armyOf(player)) };
});
