/*
 * Checks the invented players: their power agrees wherever it is shown, their codes and names stay
 * their own, and they grow with time without changing places. The tests share one server, and the
 * last one moves its clock by 401 days, so a test added after it would start from that later time.
 */
import { expect, it } from 'vitest';
import { HeroInfoRequest } from '../../../protocol/messages';
import { defendingTeam, savedTeam } from '../../battle/road/teams';
import { simulate } from '../../battle/simulate';
import { powerOf } from '../../battle/team';
import { DAY } from '../../game/time/periods';
import { TestPlayer } from '../../testPlayer';
import { testServer } from '../../testServer';
import { ARTIFACT_SLOTS, HERO_SLOTS } from '../hero/heroes';
import { playerCard } from './cards';
import { freeName, isFree } from './playerIndex';
import { RIVAL_TEAMS, RIVALS, rival, rivalArmy, rivalOf } from './rivals';

const server = testServer();
const everybody = () => server.game.turn((turn) => Array.from({ length: RIVALS }, (_, number) => rival(turn, number)));

it('shows the same power in a list, on the card and in a fight, and teams that share nothing', async () => {
  const who = await TestPlayer.join(server);
  // A sample across the whole list, numbers 0, 37, 74 and so on.
  for (const one of everybody().filter((_, number) => number % 37 === 0)) {
    const shown = server.game.turn((turn) => [
      playerCard(turn, one.code).power,
      powerOf(defendingTeam(turn, one.code)),
    ]);
    expect(shown).toEqual([one.power, one.power]);
    const { heroes, teams } = rivalArmy(one, RIVAL_TEAMS);
    // The first team must not depend on how many teams are asked for.
    expect(teams[0]).toEqual(rivalArmy(one).teams[0]);
    // Ids that differ only in their last two digits count as one here, so the full size proves
    // that no such hero stands twice in any of the teams.
    expect(new Set(heroes.map(({ dataId }) => Math.floor(dataId / 100))).size).toBe(HERO_SLOTS.length * RIVAL_TEAMS);
    // Empty slots are dropped first, or two of them would look like a shared artifact.
    const worn = teams.flatMap((team) => ARTIFACT_SLOTS.map((slot) => team[slot])).filter(Boolean);
    expect(new Set(worn).size).toBe(worn.length);
    const { info } = await who.ask(HeroInfoRequest, { playerCode: one.code, code: teams[2]!.FU });
    expect(info!.equips).not.toContain(0);
  }
  who.leave();
});

it('has one code and one name for each, which no real player can take', () => {
  const names = everybody().map(({ nickname }) => nickname);
  expect(new Set(names).size).toBe(RIVALS);
  server.game.turn((turn) => {
    // Each code breaks one rule: a leading zero, a number one past the last (they begin at 0), no
    // number, and another letter.
    expect(['r01', `r${RIVALS}`, 'r', 'p1'].map((code) => rivalOf(turn, code))).toEqual(Array(4).fill(undefined));
    expect(isFree(turn, names[5]!)).toBe(false);
    // Number 5 belongs to an invented player, so the search has to begin beyond all of them.
    expect(names).not.toContain(freeName(turn, 5));
  });
});

it('stands in the order of strength and gets on with the days, from level 5 to below the best account', async () => {
  const young = everybody();
  server.pass(DAY);
  expect(everybody()[100]!.power).toBeGreaterThan(young[100]!.power);
  server.pass(400 * DAY);
  const old = everybody();
  for (const all of [young, old]) {
    // The sort is stable, so equals keep their places and only a stronger one standing behind a
    // weaker one fails.
    expect(all.toSorted((a, b) => b.power - a.power)).toEqual(all);
    expect(all.at(-1)!.level).toBe(5);
  }
  // Level and power are taken out; everything else must be the same 400 days later.
  expect(old.map(({ level, power, ...looks }) => looks)).toEqual(young.map(({ level, power, ...looks }) => looks));

  const best = await TestPlayer.join(server, 'all');
  const teams = server.game.turn((turn) => ({
    left: savedTeam(turn.player(best.code)),
    right: defendingTeam(turn, 'r0'),
  }));
  // The same two teams meet under seeds 0 to 19, and the account must win at least 11 of these
  // fights, so a single lucky one proves nothing.
  const wins = Array.from({ length: 20 }, (_, seed) => simulate({ ...teams, rounds: 20, seed }).result === 1);
  expect(wins.filter(Boolean).length).toBeGreaterThan(10);
  best.leave();
});
