import { Result } from '../../protocol/enums/result';
import { HeroInfoRequest, HerosRequest } from '../../protocol/messages';
import { answer } from '../game/answer';
import { heroDetail, heroRecords } from '../rules/heroes';
import { rivalOf } from '../rules/rivals';

answer(HerosRequest, ({ player }) => ({ heros: heroRecords(player) }));

answer(HeroInfoRequest, ({ req: { code, playerCode }, player, turn, refuse }) => {
  const rival = rivalOf(playerCode);
  const owner = playerCode ? turn.player(playerCode) : player;
  const { heroes, formats } = rival ?? { heroes: owner.roster.heroes, formats: owner.formats };
  const hero = heroes.find((one) => one.code === code) ?? refuse(Result.HeroNotExists);
  return { info: heroDetail(hero, formats) };
});
