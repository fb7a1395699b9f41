/*
 * Answers with the details of one hero, found by its code in an army: the player's own, another
 * player's, or a rival's when rivalOf finds one for the given playerCode.
 */
import { Result } from '../../protocol/enums/result';
import { HeroInfoRequest } from '../../protocol/messages';
import { answer } from '../game/answer';
import { armyOf } from '../rules/army';
import { heroDetail } from '../rules/heroes';
import { RIVAL_TEAMS, rivalArmy, rivalOf } from '../rules/rivals';

answer(HeroInfoRequest, ({ req: { code, playerCode }, player, turn, refuse }) => {
  const rival = rivalOf(turn, playerCode);
  const owner = playerCode ? turn.player(playerCode) : player;
  const army = rival ? rivalArmy(rival, RIVAL_TEAMS) : armyOf(owner);
  const hero = army.heroes.find((one) => one.code === code) ?? refuse(Result.HeroNotExists);
  return { info: heroDetail(hero, army) };
});
