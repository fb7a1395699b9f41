/*
 * Plays whole rounds of the siege on one server, moving from phase to phase with the calendar. One
 * test joins a guard and an attacker, and the later ones go on with these two, so the order of the
 * tests matters. A quiet variant of the round holds the invented players back, which makes damage,
 * pushes and versions predictable. Some tests reach into the front directly to set its life or to
 * move its time on.
 */
import { expect, it } from 'vitest';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import { RewardType } from '../../../protocol/enums/reward';
import { SiegeAction, SiegeState } from '../../../protocol/enums/siege';
import {
  GuardChanllengeRequest as Attack,
  GuardOperateRequest as Operate,
  GuardInfoNotification as Push,
  GuardChanllengeResetRequest as Reset,
  GuardUIRequest as State,
  GuardSubRequest as Subscribe,
  GuardRewardRequest as Treasure,
} from '../../../protocol/messages';
import { tipsOf } from '../../game/redPoints';
import { HOUR, MINUTE, SECOND } from '../../game/time/periods';
import type { Turn } from '../../game/turn';
import { siegeBoard } from '../../rules/contest/siege/front';
import { livingFront } from '../../rules/contest/siege/life';
import { roundOf, siegeCalendar, siegeRounds, siegeState } from '../../rules/contest/siege/round';
import { mailboxOf } from '../../rules/social/letters';
import { codeOf, TestPlayer } from '../../testPlayer';
import { testServer } from '../../testServer';

const server = testServer();
const { INSPIRE, TREATMENT, RESCUE, RAID } = SiegeAction;
const NO = Result.GuardCantOperate;

const on = <T>(act: (turn: Turn) => T) => server.game.turn(act);
/** Those of this round. */
const lettersOf = ({ code }: TestPlayer, title: string) =>
  on((turn) => {
    // Earlier rounds may have left letters of the same title, so only those sent since this round
    // began are counted.
    const { start } = turn.period(siegeRounds);
    return mailboxOf(turn.player(code)).letters.filter((one) => one.title === title && one.sendtime >= start).length;
  });

/**
 * The first step leads to the start of a round, where the guards are chosen, and the second to the
 * phase in which they are attacked.
 */
async function nextSiege(): Promise<void> {
  await server.pass(siegeRounds);
  await server.pass(siegeCalendar.phases);
}

/** The invented players stay away from it. */
async function quietSiege(): Promise<void> {
  await nextSiege();
  on((turn) => {
    const { state } = livingFront(turn);
    // `until` is the time up to which the front has been lived through. Set to the end of the
    // round, it leaves no time for the invented players to act in.
    state.until = turn.period(siegeRounds).end;
  });
}

it('lets either side win among invented players, whether anybody looks or not', async () => {
  const ends = new Set<SiegeState>();
  // Each side has to win at least once within 40 rounds; the loop stops as soon as both results
  // were seen.
  for (let round = 0; round < 40 && ends.size < 2; round++) {
    await nextSiege();
    await server.pass(siegeCalendar.phases);
    // This is the first question about the front in the round, asked after the fighting phase is
    // over.
    ends.add(on(siegeState));
  }
  expect(ends).toEqual(new Set([SiegeState.HELD, SiegeState.TAKEN]));
});

/**
 * Set by the next test and used by those after it.
 */
let guard: TestPlayer;
let attacker: TestPlayer;

it('pays the guards once when they are chosen, and gives each side only its own actions', async () => {
  guard = await TestPlayer.join(server, 'all');
  attacker = await TestPlayer.join(server, 'rich');
  await server.pass(siegeRounds);
  // The letter is there at the round's start, before anyone has asked for the state. It is counted
  // again after the request to show that looking sends no second one.
  expect(lettersOf(guard, '当选仙界守将')).toBe(1);
  const { state, info } = await attacker.ask(State);
  expect([state, info!.guards[2]!.playerInfo!.playerCode]).toEqual([SiegeState.CHOSEN, guard.code]);
  // An attack is refused while the guards are merely chosen.
  expect([lettersOf(guard, '当选仙界守将'), await codeOf(attacker.ask(Attack))]).toEqual([1, NO]);

  await server.pass(siegeCalendar.phases);
  const tried = async (who: TestPlayer) => {
    const codes = [await codeOf(who.ask(Attack))];
    // Inspire and raid are tried twice to meet their cool-down, and 4 is no action of this
    // request.
    for (const operation of [INSPIRE, INSPIRE, TREATMENT, RESCUE, RAID, RAID, 4])
      codes.push(await codeOf(who.ask(Operate, { operation })));
    return codes;
  };
  // The attacker may attack and inspire once; the second inspire meets the cool-down and the three
  // actions of the guards are refused.
  expect(await tried(attacker)).toEqual([0, 0, NO, NO, NO, NO, NO, Result.ParamError]);
  // The guard is the mirror image: attack and both inspires fail, then treatment, rescue and the
  // first raid succeed.
  expect(await tried(guard)).toEqual([NO, NO, NO, 0, 0, 0, NO, Result.ParamError]);
  expect(await codeOf((await TestPlayer.join(server, 'middle')).ask(Attack))).toBe(Result.FunctionNotOpen);
});

it('shows a watcher one change, and the next only when asked', async () => {
  await quietSiege();
  // Asking for the state makes the guard a watcher who waits for one change.
  await guard.ask(State);
  const { damage } = await attacker.ask(Attack);
  await server.pass(SECOND);
  expect((await guard.next(Push)).info).toMatchObject({ rank: [{ rank: 1, damage }], my: null });

  // This changes the front again, but the guard has not asked for more and must hear nothing.
  await attacker.ask(Operate, { operation: INSPIRE });
  await server.pass(2 * SECOND);
  // Whatever was pushed arrives before this reply.
  guard.send(Treasure, {});
  await guard.next(Treasure.reply);
  // Only the push about the attack has arrived.
  expect(guard.all(Push)).toHaveLength(1);

  await guard.ask(Subscribe);
  await server.pass(SECOND);
  // The change that was held back is delivered once it is asked for.
  expect((await guard.next(Push)).info!.inspire).toBe(100);

  // The request for the next is lost with a line that is back before the server misses it.
  await guard.enter(server);
  await server.pass(SECOND);
  // Entering again forgets what the guard knew, so the same state is pushed a second time although
  // nothing has changed.
  expect((await guard.next(Push)).info!.inspire).toBe(100);
});

it('allows attacks below the limit of the cool-down, and sells one reset for it', async () => {
  await quietSiege();
  const diamonds = () => on((turn) => turn.player(attacker.code).purse[RewardType.TYPE_DIAMOND]!);
  // Cool-downs add up, and three attacks in a row stay within what is allowed.
  for (let attacks = 0; attacks < 3; attacks++) await attacker.ask(Attack);
  await server.pass(SECOND);
  // After one second a fourth attack still passes, and the fifth meets the limit.
  expect([await codeOf(attacker.ask(Attack)), await codeOf(attacker.ask(Attack))]).toEqual([0, NO]);
  const before = diamonds();
  // The second reset finds nothing left to cool down. It is refused and costs nothing, as the
  // difference of 100 diamonds shows.
  expect([await codeOf(attacker.ask(Reset)), await codeOf(attacker.ask(Reset))]).toEqual([0, NO]);
  expect([before - diamonds(), await codeOf(attacker.ask(Attack))]).toEqual([100, 0]);
});

it('heals over time by a treatment, and raises blows by the bonus', async () => {
  await nextSiege();
  on((turn) => {
    const front = livingFront(turn);
    const { state } = front;
    // Half of the full life and no earlier support give round numbers to reckon from.
    Object.assign(state, { life: roundOf(turn).guards[0]!.fullLife / 2, inspire: 0, treatments: [] });
    // Times are counted from where the front stands, not from the clock of the turn.
    const start = state.until;
    front.support(TREATMENT);
    const lives = [MINUTE, 90 * SECOND, HOUR].map((after) => {
      front.goOnTo(start + after);
      return Math.round(front.lifeLeft() * 10000);
    });
    // In ten-thousandths: 5000 rises by 750 in the first minute and by 375 in the next half. After
    // an hour the gain has stopped at 1500, so a treatment is limited.
    expect(lives).toEqual([5750, 6125, 6500]);
    front.support(INSPIRE);
    // One inspire raises a blow of 1000 by a hundredth, and the raid takes that bonus away again.
    expect(front.strike('r9', 1000)).toBe(1010);
    front.support(RAID);
    expect(front.strike('r9', 1000)).toBe(1000);
  });
});

it('stays open when the last guard falls, then pays the ranks and the winners once', async () => {
  await quietSiege();
  const dots = () => {
    const tips = on((turn) => tipsOf(turn.player(attacker.code)));
    // The first dot calls to the siege, the second to the treasure.
    return [tips[RedPointId.上古战场_保卫仙界], tips[RedPointId.上古战场_保卫仙界奖励]].map(Boolean);
  };
  expect(dots()).toEqual([true, false]);
  for (let gate = 0; gate < 3; gate++) {
    // Each of the three guards is left with 10 life, so one attack fells them and the damage is
    // cut to 10.
    on((turn) => void (livingFront(turn).state.life = 10));
    expect((await attacker.ask(Attack)).damage).toBe(10);
  }
  const { state, reward, info } = await attacker.ask(State);
  // The phase runs on after the last fall and the treasure stays shut. `being` remains at the last
  // guard with no life left, and the player's damage shown is that against this guard alone.
  expect([state, reward, info!.being, info!.hp, info!.my!.damage]).toEqual([SiegeState.RUNNING, false, 2, 0, 10]);
  // The board of the whole siege adds up the three blows.
  expect(on((turn) => siegeBoard(turn, 'all').places())).toContainEqual(expect.objectContaining({ damage: 30 }));
  // With no guard standing there is nothing to inspire for.
  expect([await codeOf(attacker.ask(Operate, { operation: INSPIRE })), dots()]).toEqual([NO, [false, false]]);

  await server.pass(siegeCalendar.phases);
  expect([(await attacker.ask(State)).state, dots()]).toEqual([SiegeState.TAKEN, [false, true]]);
  const codes = [];
  // The guard's side has lost, and the attacker can open the treasure only once.
  for (const who of [guard, attacker, attacker]) codes.push(await codeOf(who.ask(Treasure)));
  expect([codes, dots()]).toEqual([
    [NO, 0, NO],
    [false, false],
  ]);
  await server.pass(siegeCalendar.phases);
  expect(await attacker.ask(State)).toMatchObject({ state: SiegeState.VACANT, info: { guards: [] } });
  expect(lettersOf(attacker, '保卫仙界排名奖励')).toBe(1);
});
