/*
 * Runs the strolling heroes on a test stage whose clock is moved by hand. The first test watches
 * how long speech bubbles last when two heroes draw them from the same pool. The second takes the
 * controller through its whole life: start, stroll, change of formation and destruction, and
 * checks that no timers or tweens remain.
 */
import { expect, test, vi } from 'vitest';
import '../../../../core/ani/HyperSkeleton';
import { openTables } from '../../../../core/cfg/testTables';
import { DataEvents } from '../../../../core/events/DataEvents';
import { GameEvent } from '../../../../core/events/GameEvent';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { Res } from '../../../../core/res/Res';
import { census } from '../../../../engine/nodes/census';
import { Node } from '../../../../engine/nodes/node';
import { startTestStage } from '../../../../engine/recorder/testStage';
import { CityHero } from './CityHero';
import { McHeroesCtrl } from './McHeroesCtrl';
import { TalkObj } from './TalkObj';

const hero = (dataId: number) => ({ code: `h${dataId}`, dataId });

test('no hero takes the words out of the mouth of another', () => {
  const { stage, step } = startTestStage();
  vi.spyOn(console, 'debug').mockReturnValue();
  const row = { animation: 'res/ani/hero/none/1.json', dialogue: ['此路不通。'] };
  const heroes = [new CityHero(row), new CityHero(row)];
  // Forty points at twenty a second make two seconds each way, so both heroes keep to a short
  // stretch while they talk.
  for (const one of heroes) stage.addChild(one).moveTo({ x: 300, y: 500 }, { x: 340, y: 500 }, 20);
  const spoken = [0, 0];
  const lengths: number[] = [];
  // Steps of 100 ms make 600 seconds in all. At most ten seconds lie between two thoughts, which
  // leaves room for far more than the fifty bubbles asked for below.
  for (let frame = 0; frame < 6000; frame++) {
    step(100);
    for (const [index, { children }] of heroes.entries()) {
      const speaks = children.some((child) => child instanceof TalkObj);
      // A length is noted in the first frame without a bubble, so one still open at the end is not
      // counted.
      if (!speaks && spoken[index]) lengths.push(spoken[index]);
      spoken[index] = speaks ? spoken[index]! + 1 : 0;
    }
  }
  expect(lengths.length).toBeGreaterThan(50);
  // A bubble grows for 200 ms, stays for 2000 and shrinks for 200, about 24 frames. One taken away
  // by the other hero would show up as a much shorter run.
  expect(Math.min(...lengths)).toBeGreaterThanOrEqual(20);
  for (const one of heroes) one.recover();
  vi.restoreAllMocks();
});

test('the first heroes of the formation stroll, think aloud, and leave nothing behind when others come', () => {
  const { stage, step } = startTestStage();
  vi.spyOn(console, 'debug').mockReturnValue();
  const row = (id: number) => ({ id, animation: `res/ani/hero/none/${id}.json`, dialogue: ['此路不通。'] });
  // Hero 2 has no row here, so he must be skipped without giving his way to the next.
  openTables({ [Res.CONFIG.HERO_DATA]: { 1: row(1), 3: row(3), 4: row(4) } });
  // One entry is no hero at all. Hero 4 is the fourth hero for three ways, so he has to wait until
  // another leaves.
  const format: Record<string, unknown> = { A1: hero(1), NB1: 'artifact', A2: hero(2), A3: hero(3), B1: hero(4) };
  ServiceHub.player = { info: { format } as never };

  // Counted before the land exists, to be compared once it has been destroyed.
  const idle = [census().timers, census().tweens];
  const land = stage.addChild(new Node());
  // The second way belongs to the missing hero 2. The others differ in height, 500 and 600, so `y`
  // tells which way a hero walks.
  land.addScript(McHeroesCtrl, { ways: ['100,500,200,500,50', '0,0,9,9,9', '560,600,620,600,50'] });
  step(20);
  const heroes = () => land.children as readonly CityHero[];
  // Nobody knows hero 2.
  expect(heroes().map(({ y }) => y)).toEqual([500, 600]);
  const seen = new Set<number>();
  const edges = heroes().map(() => [] as number[]);
  for (let second = 0; second < 30; second++) {
    step(1000);
    seen.add(Math.round(heroes()[0]!.x));
    // Notes both ends of each bubble in stage coordinates, which covers those turned to the left
    // as well.
    for (const [index, one] of heroes().entries())
      for (const talk of one.children)
        if (talk instanceof TalkObj) edges[index]!.push(talk.toStage(0, 0).x, talk.toStage(talk.width, 0).x);
  }
  expect(seen.size).toBeGreaterThan(2);
  expect(Math.min(...seen)).toBeGreaterThanOrEqual(100);
  // Whatever is said can be read, at the edge of the screen too.
  for (const all of edges) {
    expect(Math.min(...all)).toBeGreaterThan(0);
    expect(Math.max(...all)).toBeLessThan(stage.width);
  }

  // Copied, because the land's children are replaced by the event below.
  const before = [...heroes()];
  delete format.A3;
  // No step follows, so the change must take effect at once. Even hero 1, who stays in the
  // formation, is made anew, and hero 4 takes the third way.
  DataEvents.emit(GameEvent.Event_CHANGE_HEROS);
  expect([before.every(({ destroyed }) => destroyed), heroes().map(({ y }) => y)]).toEqual([true, [500, 600]]);
  land.destroy();
  step(20);
  const { timers, tweens } = census();
  expect([timers, tweens]).toEqual(idle);
  vi.restoreAllMocks();
});
