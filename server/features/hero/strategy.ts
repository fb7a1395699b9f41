/*
 * Lets a hero learn, upgrade and forget strategy books, which are kept as ids in his magics, with
 * 0 for an empty slot. Each handler makes its checks, then pays, and writes the slot last through
 * put, which also builds the reply.
 */
import { heroStars } from '../../../content/tables/hero/heroStars';
import { type StrategyRow, strategies } from '../../../content/tables/hero/strategies';
import { Result } from '../../../protocol/enums/result';
import { StrategyForgetRequest, StrategyLearnRequest, StrategyUpgradeRequest } from '../../../protocol/messages';
import { answer } from '../../game/answer';
import type { Player } from '../../game/player';
import { refuse } from '../../game/refusal';
import type { Hero } from '../../game/state';
import { armyOf } from '../../rules/battle/army';
import { pay } from '../../rules/goods/goods';
import { heroDetail } from '../../rules/hero/heroes';

/** The levels of one book share their hundreds. */
const lineOf = (id: number) => Math.floor(id / 100);

/**
 * A position outside the slots yields undefined and is a bad parameter. An empty slot yields 0,
 * which finds no book and gets a result of its own.
 */
const bookIn = (hero: Hero, pos: number): StrategyRow =>
  strategies.find(hero.magics[pos] ?? refuse(Result.ParamError)) ?? refuse(Result.StrategyNotPosition);

/** A slot opens at a star; some heroes lack it. */
function checkSlot({ dataId, star }: Hero, pos: number): void {
  // A missing row or position becomes -1, which is refused just like a slot that the hero lacks.
  const from = heroStars.rows.find(({ heroid }) => heroid === dataId)?.magicopen[pos] ?? -1;
  if (from < 0) refuse(Result.ParamError);
  if (star < from) refuse(Result.StrategyLearnLowStar);
}

function put(player: Player, hero: Hero, pos: number, id: number) {
  hero.magics[pos] = id;
  return { info: heroDetail(hero, armyOf(player)) };
}

answer(StrategyLearnRequest, ({ req: { hero: code, pos, id }, player }) => {
  const hero = player.hero(code);
  const book = strategies.find(id);
  // Only the first level can be learnt, and an unknown id fails here too.
  if (book?.level !== 1) return refuse(Result.ParamError);
  // Must precede the use of pos below, as it turns away positions that do not exist.
  checkSlot(hero, pos);
  if (hero.magics[pos]) refuse(Result.StrategyInPosition);
  if (hero.magics.some((learnt) => lineOf(learnt) === lineOf(id))) refuse(Result.StrategyLearnSame);
  pay(player, book.costValue);
  return put(player, hero, pos, id);
});

answer(StrategyUpgradeRequest, ({ req: { hero: code, pos }, player }) => {
  const hero = player.hero(code);
  // A book whose upgradeid finds no row is at its last level.
  const next = strategies.find(bookIn(hero, pos).upgradeid) ?? refuse(Result.StrategyLevelUpper);
  pay(player, next.costValue);
  return put(player, hero, pos, next.id);
});

answer(StrategyForgetRequest, ({ req: { hero: code, pos }, player, grant }) => {
  const hero = player.hero(code);
  const { forgetValue, rewardValue } = bookIn(hero, pos);
  pay(player, [forgetValue]);
  grant([rewardValue]);
  return put(player, hero, pos, 0);
});
