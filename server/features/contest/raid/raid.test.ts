/*
 * Plays the raid through a test server, from the choice of a team to the deepest floor that
 * accounts of different strength reach. Actions go through client requests, while onServer reaches
 * into the player to set up states that would take long to play out. The tests share one server
 * and join under different names, so that one run does not disturb another.
 */
import { expect, it } from 'vitest';
import { QUIZ_PAYS, RAID_FLOORS, raidChests } from '../../../../content/tables/contest/raid';
import { raidQuestions } from '../../../../content/tables/contest/raidQuestions';
import { FULL_LIFE } from '../../../../protocol/enums/fight';
import { isRaidEnemy, WuchaoEventType } from '../../../../protocol/enums/raid';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { Result } from '../../../../protocol/enums/result';
import { RewardType } from '../../../../protocol/enums/reward';
import {
  WuchaoEventGuessRequest as Bet,
  WuchaoCureRequest as Cure,
  WuchaoChanllengeRequest as Fight,
  WuchaoFormatRequest as Format,
  WuchaoNextStageRequest as Next,
  WuchaoEventDropRequest as Pick,
  WuchaoPoisonRequest as Poison,
  WuchaoEventQuizRequest as Quiz,
  WuchaoUIRequest as State,
  WuchaoUIResponse,
} from '../../../../protocol/messages';
import { tipsOf } from '../../../game/redPoints';
import { type Raid, raidCycle, raidOf } from '../../../rules/contest/raid/raid';
import { enterFloor } from '../../../rules/contest/raid/raidFloor';
import { codeOf } from '../../../testPlayer';
import { testServer } from '../../../testServer';

const server = testServer();

async function join(name: string) {
  const client = await server.join(name);
  const { onServer } = client;
  // Slots whose names start with NB are dropped, since the raid accepts only the codes of heroes
  // and refuses the whole team for one that is unknown.
  const heros = onServer(({ formats }) =>
    Object.entries(formats[1]!).flatMap(([slot, code]) => (slot.startsWith('NB') ? [] : code)),
  );
  return {
    client,
    onServer,
    heros,
    state: () => client.ask(State),
    // Whole fields are replaced, not merged: setting hps forgets the life of every hero not named
    // in it.
    set: (fields: Partial<Raid>) => onServer((player) => void Object.assign(raidOf(player), fields)),
    isRed: () => onServer((player) => tipsOf(player)[RedPointId.荣耀战场_决战乌巢]),
  };
}
async function begin(name: string) {
  const raider = await join(name);
  await raider.client.ask(Format, { heros: raider.heros });
  return raider;
}

it('a run begins once, with up to six own heroes of different lines, and ends after two days', async () => {
  expect(await codeOf((await join('middle')).state())).toBe(Result.FunctionNotOpen);
  const { client, onServer, heros, state, set, isRed } = await join('rich.start');
  // The twin is the same hero under another code. It shows that the team is checked by hero line
  // and not just for repeated codes.
  onServer((player) => player.roster.heroes.push({ ...player.hero(heros[0]!), code: 'twin' }));
  expect([await codeOf(client.ask(Next)), isRed()]).toEqual([Result.WuchaoNotStart, true]);
  const all = (await state()).heros.map(({ code }) => code);
  // Each team breaks one rule: it is empty, holds an unknown code, repeats a code, has two heroes
  // of one line, or has seven members.
  for (const team of [[], ['nobody'], [heros[0]!, heros[0]!], [heros[0]!, 'twin'], all.slice(0, 7)])
    expect(await codeOf(client.ask(Format, { heros: team }))).toBe(Result.WuchaoFormat);

  await client.ask(Format, { heros });
  // The new floor is not part of the reply to the format request. It follows as a message of its
  // own, which next waits for.
  const first = await client.next(WuchaoUIResponse);
  expect([first.stage, first.cure, first.poison, first.event.length, isRed()]).toEqual([1, 3, 1, 5, false]);
  expect(await codeOf(client.ask(Format, { heros }))).toBe(Result.WuchaoFormat);
  // The cards were copied when the run began, so a later change to the hero must not show in the
  // run.
  onServer((player) => void (player.hero(heros[0]!).level = 1));
  expect((await state()).heros).toEqual(first.heros);

  set({ passStage: raidChests.rows[0]!.condition });
  expect(isRed()).toBe(true);
  // With chest 10 noted as taken, no chest that was reached is waiting, and the red point goes
  // out.
  set({ box: [10] });
  expect(isRed()).toBe(false);
  server.pass(raidCycle);
  expect(await state()).toMatchObject({
    stage: 0,
    passStage: 0,
    box: [],
    event: [],
    endtime: first.endtime + 48 * 3600_000,
  });
  await client.ask(Format, { heros });
  // A new run can begin in the new cycle, but the event codes of the old one no longer find an
  // enemy.
  expect(await codeOf(client.ask(Poison, { code: first.event[0]!.code }))).toBe(Result.WuchaoPoisonDead);
});

it('wounds stay on both sides, and pills and poison go only where they work', async () => {
  const { client, onServer, heros, state, set } = await begin('rich.wounds');
  const [weak, hurt, whole] = heros as [string, string, string];
  onServer((player) => enterFloor(player, RAID_FLOORS));
  // Life is counted out of 10000, so 1 shows as 0 per cent after rounding, and the guard's 8000
  // below as 80.
  set({ hps: { [weak]: 1, [hurt]: 3000, [whole]: FULL_LIFE } });
  onServer((player) => void (raidOf(player).events.at(-1)!.hp = 8000));
  const { code } = (await state()).event.at(-1)!;
  const { battleResp, battleResult } = await client.ask(Fight, { code, hero: weak });
  const entered = battleResp!.playback!.format.map(({ hpc, hpu }) => Math.round((hpc / hpu) * 100));
  expect([entered, battleResult === 1]).toEqual([[0, 80], false]);
  // The lost fight left this hero with no life, and a fallen hero cannot be sent again.
  expect(await codeOf(client.ask(Fight, { code, hero: weak }))).toBe(Result.WuchaoFormat);

  const cures = [];
  // The order matters. The fallen and the unhurt hero are refused without using a pill; then the
  // hurt one goes from 3000 to 8000 and, capped, to 10000. Two of three pills are spent, which
  // leaves the one checked below.
  for (const hero of [weak, whole, hurt, hurt]) cures.push(await codeOf(client.ask(Cure, { hero })));
  expect(cures).toEqual([Result.WuchaoCureDead, Result.WuchaoCureFull, 0, 0]);
  expect(await state()).toMatchObject({
    cure: 1,
    hps: expect.arrayContaining([expect.objectContaining({ code: hurt, hp: FULL_LIFE })]),
  });
  set({ cure: 0 });
  expect(await codeOf(client.ask(Cure, { hero: hurt }))).toBe(Result.WuchaoCureOut);

  const guard = async () => (await state()).event.find((event) => event.code === code)?.hp ?? 0;
  // The guard starts from full life again, so any loss seen afterwards comes from this fight,
  // whoever wins it.
  onServer((player) => void (raidOf(player).events.at(-1)!.hp = FULL_LIFE));
  set({ hps: { [hurt]: 2000, [whole]: FULL_LIFE } });
  await client.ask(Fight, { code, hero: hurt });
  expect(await guard()).toBeLessThan(FULL_LIFE);

  expect(await codeOf(client.ask(Poison, { code }))).toBe(0);
  expect(await codeOf(client.ask(Fight, { code, hero: whole }))).toBe(Result.WuchaoEnemyDead);
  // This enemy is another one, but the only dose is gone, and the supply is checked before the
  // target.
  expect(await codeOf(client.ask(Poison, { code: (await state()).event[0]!.code }))).toBe(Result.WuchaoPoisonOver);
});

it('a cleared floor pays each drop once, tells its earnings, and the fifth brings supplies', async () => {
  const { client, onServer, state, set } = await begin('rich.floor');
  onServer((player) => enterFloor(player, 5));
  // A run begins with a single dose, too few for the five enemies of this floor.
  set({ poison: 5 });
  for (const { code } of (await state()).event) {
    expect(await codeOf(client.ask(Next))).toBe(Result.WuchaoStageNotOver);
    await client.ask(Poison, { code });
  }
  const { event, passStage, cure, poison } = await state();
  // Clearing the fifth floor adds one of each supply: 3 pills become 4, and the doses go from 5 to
  // 0 and then to 1.
  expect([passStage, cure, poison]).toEqual([5, 4, 1]);
  const code = event.flatMap((one) => (one.type === WuchaoEventType.Drop ? one.code : []));
  // The same drop asked for twice in one request is paid once, and the full list afterwards pays
  // just the others.
  const one = await client.ask(Pick, { code: [code[0]!, code[0]!] });
  const rest = await client.ask(Pick, { code });
  expect([one.code, rest.code]).toEqual([code.slice(0, 1), code.slice(1)]);
  expect(await codeOf(client.ask(Pick, { code }))).toBe(Result.WuchaoEventOver);
  expect((await client.ask(Next)).totalRewards).toEqual([...one.reward, ...rest.reward]);
  expect((await client.next(WuchaoUIResponse)).stage).toBe(6);
  // On the last floor there is no way further down, even when it is cleared.
  set({ stage: RAID_FLOORS, passStage: RAID_FLOORS });
  expect(await codeOf(client.ask(Next))).toBe(Result.WuchaoEventOver);
});

it('a bet takes its stake and a wrong answer pays less, each once', async () => {
  const { client, onServer, set } = await begin('rich.events');
  const { id: quiz, answer } = raidQuestions.rows[0]!;
  const gems = () => client.diamonds();
  const asked = ['right', 'wrong'].map((code) => ({ type: WuchaoEventType.Quiz, level: 1, code, quiz }));
  set({ events: [{ type: WuchaoEventType.Guess, level: 1, code: 'bet' }, ...asked] });
  onServer(({ purse }) => void (purse[RewardType.TYPE_DIAMOND] = 20));
  for (const bet of [-1, 3, 4]) expect(await codeOf(client.ask(Bet, { code: 'bet', bet }))).not.toBe(0);
  const { bet } = await client.ask(Bet, { code: 'bet', bet: 2 });
  // The bet in the reply can differ from the 2 that was sent, so the expected purse is picked by
  // it: from 20 gems the player ends with 22, 24 or 26.
  expect(gems()).toBe([22, 24, 26][bet]);
  // The first code names a bet already used, the second a quiz, which cannot be bet on.
  for (const code of ['bet', 'right'])
    expect(await codeOf(client.ask(Bet, { code, bet: 0 }))).toBe(Result.WuchaoEventOver);

  // An answer that is not valid does not use up the quiz, as the right answer is still paid below.
  expect(await codeOf(client.ask(Quiz, { code: 'right', answer: 0 }))).toBe(Result.ParamError);
  const paid = async (code: string, answer: number) =>
    (await client.ask(Quiz, { code, answer })).reward.map(({ number }) => number);
  expect(await paid('right', answer)).toEqual(QUIZ_PAYS.right.map(({ count }) => count));
  expect(await paid('wrong', answer === 1 ? 2 : 1)).toEqual(QUIZ_PAYS.wrong.map(({ count }) => count));
  // A second answer is not refused but pays nothing.
  expect(await paid('right', answer)).toEqual([]);
});

it.each([
  ['middle', 12, 24],
  ['rich', 25, RAID_FLOORS],
  ['all', RAID_FLOORS, RAID_FLOORS],
])(
  '%s, without pills or poison, clears between %i and %i floors and loses heroes only if it is hard',
  async (account, least, most) => {
    const { client, onServer, heros, state } = await join(`${account}.deep`);
    // The raid stays closed to a player who has not opened it, so low accounts are lifted to level
    // 70 and higher ones keep theirs.
    onServer(({ profile }) => void (profile.level = Math.max(profile.level, 70)));
    await client.ask(Format, { heros });
    let run = await state();
    // Two healers can fight for ever.
    for (let step = 0; step < 400 && run.passStage < RAID_FLOORS; step++) {
      const living = run.hps.filter(({ hp }) => hp > 0);
      if (living.length === 0) break;
      const enemy = run.event.find(isRaidEnemy);
      // The living take turns, so wounds are spread: with three left, steps 0 to 3 send heroes 0,
      // 1, 2 and 0.
      if (enemy) await client.ask(Fight, { code: enemy.code, hero: living[step % living.length]!.code });
      else await client.ask(Next);
      run = await state();
      for (const { level } of run.event)
        expect(run.event.filter((one) => one.level === level).length).toBeLessThanOrEqual(3);
    }
    expect(run.passStage).toBeGreaterThanOrEqual(least);
    expect(run.passStage).toBeLessThanOrEqual(most);
    // Only the strongest account must come through without losing a hero; the other two must lose
    // at least one.
    expect(run.hps.some(({ hp }) => hp === 0)).toBe(account !== 'all');
  },
);
