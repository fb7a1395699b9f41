/*
 * Lists a player's spare jades, moves them between the roster and the heroes, and breaks them up
 * for goods. A jade is either in the roster's list or in a hero's slot, so both changes start by
 * taking it out of that list.
 */
import { souls } from '../../content/tables/souls';
import { Result } from '../../protocol/enums/result';
import { SoulChangeRequest, SoulResolveRequest, SoulsRequest } from '../../protocol/messages';
import { answer } from '../game/answer';
import { refuse } from '../game/refusal';
import type { Roster, Soul } from '../game/state';
import { heroDetail } from '../rules/heroes';

/** Takes a jade out of those that nobody wears. */
function takeSoul(roster: Roster, code: string): Soul {
  const index = roster.souls.findIndex((soul) => soul.code === code);
  return roster.souls.splice(index, 1)[0] ?? refuse(Result.ParamError);
}

answer(SoulsRequest, ({ player }) => ({ souls: player.roster.souls }));

answer(SoulChangeRequest, ({ req, player, refuse }) => {
  const { roster, formats } = player;
  const hero = player.hero(req.hero);
  // An empty slot holds null, while undefined means that the hero has no such position.
  const worn = hero.souls[req.pos];
  if (worn === undefined) return refuse(Result.ParamError);
  // Without a code the slot is just emptied, and the jade worn so far goes back to the roster
  // below.
  hero.souls[req.pos] = req.code ? takeSoul(roster, req.code) : null;
  if (worn) roster.souls.push(worn);
  return { info: heroDetail(hero, formats) };
});

answer(SoulResolveRequest, ({ req: { code }, player, grant }) => {
  const soul = takeSoul(player.roster, code);
  // A jade without a row in the table is used up and brings nothing.
  return { code, item: grant(souls.find(soul.dataId)?.resolveValue ?? []) };
});
