/** What the workshop does with soul jades: recast, compound, refine. */

import { Item } from '../../../content/tables/goods/itemIds';
import { soulRefining } from '../../../content/tables/hero/souls';
import { strategies } from '../../../content/tables/hero/strategies';
import { WHOLE } from '../../../content/tables/recipes/recipe';
import { gold, times } from '../../../content/tables/values';
import { FuncModule } from '../../../protocol/enums/funcModule';
import { Result } from '../../../protocol/enums/result';
import {
  SoulCompoundRequest,
  SoulRecoinInfoRequest,
  SoulRecoinRequest,
  SoulRecoinSaveRequest,
  SoulRefineRequest,
} from '../../../protocol/messages';
import { prepare } from '../../accounts/prepared';
import { answer } from '../../game/answer';
import type { Roster, Soul } from '../../game/state';
import { addSoul, kindOf, looseSoul, roll, takeSoul } from '../../rules/hero/souls';
import { checkOpen } from '../../rules/player/functions';

/**
 * Searches the worn souls first, then the loose ones. A hero's place for a soul may be empty,
 * hence the optional access to code.
 */
const looseOrWorn = (roster: Roster, code: string): Soul =>
  roster.heroes.flatMap((hero) => hero.souls).find((soul) => soul?.code === code) ?? looseSoul(roster, code);

/**
 * Shows a soul beside its unsaved recast; with none pending, both extra fields are undefined.
 */
const recastOf = (soul: Soul) => ({ soul, reproperty: soul.pending?.property, reskill: soul.pending?.skill });

answer(SoulRecoinInfoRequest, ({ req: { code }, player }) => recastOf(looseOrWorn(player.roster, code)));

answer(SoulRecoinRequest, ({ req: { code }, player, turn, pay }) => {
  const soul = looseOrWorn(player.roster, code);
  const kind = kindOf(soul);
  pay(kind.recostValue);
  // The new roll waits in pending and the soul keeps its present values until it is saved. Another
  // recast overwrites an unsaved roll, and the price is paid again.
  soul.pending = roll(turn.random, kind);
  return recastOf(soul);
});

answer(SoulRecoinSaveRequest, ({ req: { code }, player, refuse }) => {
  const soul = looseOrWorn(player.roster, code);
  // Copies the roll onto the same object, so a worn soul stays where it is worn. With nothing
  // pending the request ends here, which also refuses a second save of one roll.
  Object.assign(soul, soul.pending ?? refuse(Result.ParamError));
  delete soul.pending;
  return recastOf(soul);
});

answer(SoulCompoundRequest, ({ req: { codes }, player, turn, pay, grant, refuse }) => {
  checkOpen(player, FuncModule.TYPE_魂玉合成);
  const used = codes.map((code) => takeSoul(player.roster, code));
  const kind = kindOf(used[0] ?? refuse(Result.SoulCompoundCount));
  // The number of jades picks the chance: two take rate2, five take rate5. One jade gives index -1
  // and six give index 4, neither of which exists, so both are refused.
  const rate = [kind.rate2, kind.rate3, kind.rate4, kind.rate5][used.length - 2] ?? refuse(Result.SoulCompoundCount);
  // An upheave of -1 marks a kind that cannot be compounded. All jades must be of the first one's
  // kind, because price, chance and result are read from that kind alone.
  if (kind.upheave === -1 || used.some(({ dataId }) => dataId !== kind.id)) refuse(Result.ParamError);
  // The gold is due before the draw, so it is spent whether the compound succeeds or not.
  pay([gold(kind.upcost)]);
  // The chance is rate out of WHOLE: a rate equal to WHOLE cannot fail, and 0 cannot succeed.
  if (turn.random.below(WHOLE) < rate) return { codes, success: true, soul: addSoul(player, kind.upgradeid) };
  // Each lost jade leaves the dew for one recast of its kind.
  const dew = kind.recostValue.filter(({ id }) => id === Item.dew);
  return { codes, success: false, item: grant(times(dew, used.length)) };
});

/**
 * Goes from a skill to its book, from there to the upgraded book and back to that book's skill.
 * Where either book is missing the skill stays as it is, so a top skill passes through unchanged.
 */
function nextLevel(skill: number): number {
  const book = strategies.rows.find(({ skillid }) => skillid === skill);
  return (book && strategies.find(book.upgradeid)?.skillid) ?? skill;
}

answer(SoulRefineRequest, ({ req: { code }, player, turn, pay, refuse }) => {
  checkOpen(player, FuncModule.TYPE_魂玉合成);
  // Looks among the loose souls only, so unlike a recast this does not search those worn by
  // heroes.
  const soul = looseSoul(player.roster, code);
  const { fineheave, upgradeid } = kindOf(soul);
  if (fineheave <= 0) refuse(Result.ParamError);
  pay(soulRefining.rows[0]!.itemValue);
  // The kind must change before the roll, since kindOf below reads the new dataId.
  soul.dataId = upgradeid;
  // The old property and the raised skills are read before the assignment overwrites them, and are
  // handed to the roll as its starting point.
  Object.assign(soul, roll(turn.random, kindOf(soul), { property: soul.property, skill: soul.skill.map(nextLevel) }));
  // A roll of the lower kind would take back what was just paid for.
  delete soul.pending;
  return { soul };
});

prepare((player, by) => {
  const spare = by<readonly number[]>({ new: [], middle: [101], rich: [101, 102, 103, 104] });
  // Five of each kind are enough for one compound of the largest size.
  for (const dataId of spare) for (let made = 0; made < 5; made++) addSoul(player, dataId);
});
