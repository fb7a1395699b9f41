/*
 * Puts a piece of equipment on a hero or takes one off, moving pieces between the hero and the bag
 * so that none is lost or doubled.
 */
import { equipment } from '../../content/tables/equipment';
import { Result } from '../../protocol/enums/result';
import { RewardType } from '../../protocol/enums/reward';
import { HeroEquipChangeRequest } from '../../protocol/messages';
import { answer } from '../game/answer';
import { armyOf } from '../rules/army';
import { heroDetail } from '../rules/heroes';

const piece = (id: number) => ({ type: RewardType.TYPE_EQUIP, id, count: 1 });

answer(HeroEquipChangeRequest, ({ req: { code, equippos, equipid }, player, pay, grant, refuse }) => {
  const hero = player.hero(code);
  // An id of 0 takes off what is worn at the requested position. For a real piece its own position
  // counts and the requested one is ignored, while an unknown id gives no position and is refused.
  const position = equipid === 0 ? equippos : equipment.find(equipid)?.position;
  if (!position || position < 1 || position > hero.equips.length) return refuse(Result.ParamError);
  // Paid before the hero changes, so a piece that is not in the bag is refused while the old one
  // is still worn.
  if (equipid > 0) pay([piece(equipid)]);
  const worn = hero.equips[position - 1]!;
  if (worn > 0) grant([piece(worn)]);
  hero.equips[position - 1] = equipid;
  return { info: heroDetail(hero, armyOf(player)) };
});
