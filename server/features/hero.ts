import { Result } from '../../protocol/enums/result';
import { HeroInfoRequest, HerosRequest } from '../../protocol/messages';
import { answer } from '../game/answer';
import { armyOf } from '../rules/army';
import { heroDetail, heroRecords } from '../rules/heroes';
import { rivalOf } from '../rules/rivals';

answer(HerosRequest, ({ player }) => ({ heros: heroRecords(player) }));

answer(HeroInfoRequest, ({ req: { code, playerCode }, player, turn, refuse }) => {
  const rival = rivalOf(playerCode);
  const owner = playerCode ? turn.player(playerCode) : player;
  const army = rival?.army ?? armyOf(owner);
  const hero = army.heroes.find((one) => one.code === code) ?? refuse(Result.HeroNotExists);
  return { info: heroDetail(hero, army) };
});
