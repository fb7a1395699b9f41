/*
 * Answers the requests to list a player's souls, to change the soul a hero wears and to break one
 * down. A soul lies either in the roster's list or in a slot of a hero, and a change moves it
 * between the two. Both slots follow the same rule, with the kind of condition and its threshold
 * read from the hero's row.
 */
import { heroData } from '../../../content/tables/hero/heroData';
import { souls } from '../../../content/tables/hero/souls';
import { Result } from '../../../protocol/enums/result';
import { SoulChangeRequest, SoulResolveRequest, SoulsRequest } from '../../../protocol/messages';
import { prepare } from '../../accounts/prepared';
import { answer } from '../../game/answer';
import { refuse } from '../../game/refusal';
import type { Hero } from '../../game/state';
import { armyOf } from '../../rules/battle/army';
import { heroDetail } from '../../rules/hero/heroes';
import { addSoul, takeSoul } from '../../rules/hero/souls';

const BY_LEVEL = 1;
const BY_STAR = 2;

answer(SoulsRequest, ({ player }) => ({ souls: player.roster.souls }));

/** A slot opens at a level or at a star; some heroes lack it. */
function checkSlot({ dataId, level, star }: Hero, pos: number): void {
  const row = heroData.find(dataId)!;
  const rule = pos === 0 ? row.soulposition1 : row.soulposition2;
  const from = pos === 0 ? row.soulasever1 : row.soulasever2;
  if (rule === BY_LEVEL && level < from) refuse(Result.SoulChangeLowLevel);
  if (rule === BY_STAR && star < from) refuse(Result.SoulChangeLowStar);
  if (rule !== BY_LEVEL && rule !== BY_STAR) refuse(Result.ParamError);
}

answer(SoulChangeRequest, ({ req: { hero: owner, pos, code }, player }) => {
  const { roster } = player;
  const hero = player.hero(owner);
  const worn = hero.souls[pos];
  // An empty slot holds null, so undefined means a position the hero does not have. checkSlot
  // relies on this, as it takes any position but 0 for the second slot.
  if (worn === undefined) return refuse(Result.ParamError);
  // Without a code the slot is only emptied, so neither level nor star matters.
  if (code) checkSlot(hero, pos);
  hero.souls[pos] = code ? takeSoul(roster, code) : null;
  if (worn) roster.souls.push(worn);
  return { info: heroDetail(hero, armyOf(player)) };
});

answer(SoulResolveRequest, ({ req: { code }, player, grant }) => {
  const soul = takeSoul(player.roster, code);
  return { code, item: grant(souls.find(soul.dataId)?.resolveValue ?? []) };
});

prepare((player, by) => {
  // A middle account gets one soul of every row, a new one none.
  for (const { id } of by({ new: [], middle: souls.rows })) addSoul(player, id);
});
