/** How tours and tests bring an account up the tiers. */
import {
  PlainsArenaChanllengePromotedRequest,
  PlainsArenaChanllengeRequest,
  PlainsArenaFormatRequest,
  PlainsArenaFormatUIRequest,
  PlainsArenaMainRequest,
} from '../../../../protocol/messages';
import type { Hand } from '../../../app/dev/play/Hand';
import { lineOf } from '../../../core/general/heroes/heroes';
import { autoPicks, recordOf } from '../fight/formation/formatRecord';

export const askMain = (hand: Hand) => hand.ask(PlainsArenaMainRequest);

/** The strongest heroes, in so many teams. */
export async function fillTeams(hand: Hand, count = 3): Promise<void> {
  // The sorted list is a copy, and `free` shrinks after each team, so the first team draws from
  // the strongest heroes and later ones from what is left.
  let free = (await hand.ask(PlainsArenaFormatUIRequest)).heros.toSorted((a, b) => b.battlepower - a.battlepower);
  // The request carries three teams whatever the count. With `count` 1, teams 1 and 2 are recorded
  // from an empty list of picks.
  const format = [0, 1, 2].map((team) => {
    const picks = team < count ? autoPicks(free) : [];
    // Drops heroes of a picked hero's line along with the pick itself, so no later team gets a
    // second hero of that line.
    free = free.filter((hero) => !picks.some(({ dataId }) => lineOf(dataId) === lineOf(hero.dataId)));
    return recordOf(picks, {});
  });
  await hand.ask(PlainsArenaFormatRequest, { format });
}

export async function challenge(hand: Hand) {
  const { show } = await askMain(hand);
  // Takes the last opponent shown, so the list must not be empty.
  return hand.ask(PlainsArenaChanllengeRequest, { rank: show.at(-1)!.rank });
}

export async function winUpTo(hand: Hand, wins: number): Promise<void> {
  // The wins are asked afresh before each fight, so a fight that adds none is simply followed by
  // another.
  while ((await askMain(hand)).win < wins) await challenge(hand);
}

export async function promote(hand: Hand) {
  await winUpTo(hand, 10);
  return hand.ask(PlainsArenaChanllengePromotedRequest);
}

export async function climbTo(hand: Hand, level: number, wins = 0): Promise<void> {
  await fillTeams(hand);
  while ((await askMain(hand)).level < level) await promote(hand);
  await winUpTo(hand, wins);
}
