/*
 * Shows the tiers' boards, keeps a hall of honour whose members can be paid respect, and mails
 * rank rewards when the week ends. Both the hall's display and the payment of respect go through
 * honoured, so respect reaches only someone who stands in the hall at that moment.
 */
import { plainsBands } from '../../../../content/tables/contest/plains';
import { Result } from '../../../../protocol/enums/result';
import {
  PlainsArenaRankRequest,
  PlainsArenaRankWorshipRequest,
  PlainsArenaTopRequest,
} from '../../../../protocol/messages';
import { answer } from '../../../game/answer';
import { atEnd } from '../../../game/time/endings';
import { weekly } from '../../../game/time/periods';
import type { Turn } from '../../../game/turn';
import { placeEntry } from '../../../rules/contest/places';
import { checkPlains, tierAt, tiers } from '../../../rules/contest/plains/plains';
import { listAhead } from '../../../rules/player/cards';
import { mailRankRewards } from '../../../rules/social/rankRewards';
import { worship } from '../../../rules/social/worship';

/** The hall of honour has so many of a tier's first. */
const STATUES = [
  { level: 5, count: 3 },
  { level: 4, count: 1 },
  { level: 3, count: 1 },
];

const respect = worship('plains', Number.POSITIVE_INFINITY);

/**
 * The level is added to each holder because ranks repeat between tiers: rank 1 can occur three
 * times here, and only level and rank together name one statue.
 */
const honoured = (turn: Turn) =>
  STATUES.flatMap(({ level, count }) =>
    tierAt(level)
      .board.top(turn, count)
      .map((holder) => ({ ...holder, level })),
  );

listAhead((turn) => tiers.flatMap(({ board }) => board.top(turn)));

answer(PlainsArenaRankRequest, ({ req: { level }, player, turn }) => {
  checkPlains(player);
  const { board } = tierAt(level);
  return { rank: board.top(turn).map((holder) => placeEntry(turn, holder)) };
});

answer(PlainsArenaTopRequest, ({ player, turn }) => {
  checkPlains(player);
  // The level stands last so that the tier's number wins over any level brought in by the spreads.
  return {
    rank: honoured(turn).map((one) => ({
      ...placeEntry(turn, one),
      ...respect.paidTo(player, one.code),
      level: one.level,
    })),
  };
});

answer(PlainsArenaRankWorshipRequest, ({ req: { level, rank }, player, turn, refuse }) => {
  checkPlains(player);
  // The place is looked up anew, so if the board has moved since the client drew the hall, the
  // respect goes to the present holder.
  const { code } = honoured(turn).find((one) => one.level === level && one.rank === rank) ?? refuse(Result.ParamError);
  return { rewards: respect.pay(player, code).rewards };
});

atEnd('plains', weekly, (turn) => {
  for (const { rank, name, board } of tiers) {
    // Here rank is the tier's number and not a place on the board. It picks the bands by which
    // this tier's holders are paid.
    const bands = plainsBands.rows.filter((band) => band.rank === rank);
    mailRankRewards(turn, `修罗试炼${name}段位`, board.top(turn), bands);
  }
});
