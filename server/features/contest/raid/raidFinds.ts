/** What fallen guards of the vault leave behind: drops, bets and questions. */
import { BET_RETURNS, QUIZ_PAYS, raidStakes } from '../../../../content/tables/contest/raid';
import { raidQuestions } from '../../../../content/tables/contest/raidQuestions';
import { WuchaoEventType } from '../../../../protocol/enums/raid';
import { Result } from '../../../../protocol/enums/result';
import { WuchaoEventDropRequest, WuchaoEventGuessRequest, WuchaoEventQuizRequest } from '../../../../protocol/messages';
import { answer } from '../../../game/answer';
import { refuse } from '../../../game/refusal';
import { earn, runningRaid, takeEvent } from '../../../rules/contest/raid/raid';

const { Drop, Guess, Quiz } = WuchaoEventType;

answer(WuchaoEventDropRequest, ({ req, player }) => {
  // The run is fetched once, because both the search for drops and the taking work on its events.
  const raid = runningRaid(player);
  // The automatic pick may name one that a tap has just taken.
  const code = raid.events.flatMap(({ type, code }) => (type === Drop && req.code.includes(code) ? code : []));
  // Codes that no longer lie there are dropped silently. The request fails only when none is left,
  // so a partly outdated list still yields the rest.
  if (code.length === 0) refuse(Result.WuchaoEventOver);
  // `code` is a list of its own, so taking events one after another does not disturb this loop.
  const goods = code.map((one) => takeEvent(raid, Drop, one).item!);
  return { code, reward: earn(player, goods) };
});

answer(WuchaoEventGuessRequest, ({ req, player, turn, pay }) => {
  takeEvent(runningRaid(player), Guess, req.code);
  // The bet is a position in the row's list of stakes; one outside it finds nothing and is a wrong
  // parameter.
  const stake = raidStakes.rows[0]!.itemValue[req.bet] ?? refuse(Result.ParamError);
  pay([stake]);
  const bet = turn.random.below(BET_RETURNS.length);
  // Returns are written in tenths: a stake of 100 with a return of 15 would earn 150.
  return { bet, reward: earn(player, [{ ...stake, count: (stake.count * BET_RETURNS[bet]!) / 10 }]) };
});

answer(WuchaoEventQuizRequest, ({ req, player }) => {
  const question = raidQuestions.find(takeEvent(runningRaid(player), Quiz, req.code).quiz!)!;
  // Answers count from 1, so 0 or a number past the last option finds no text.
  if (typeof question.option[req.answer - 1] !== 'string') refuse(Result.ParamError);
  return { reward: earn(player, req.answer === question.answer ? QUIZ_PAYS.right : QUIZ_PAYS.wrong) };
});
