/*
 * Checks the pure logic behind a fight: the store of running battles, the settlement built from a
 * reply, the names and ids of slots, and the splitting of a battle script into steps. The store is
 * module state, so the calls within a test build on each other and their order matters.
 */
import { expect, test, vi } from 'vitest';
import { Playback } from '../../../../../protocol/messages';
import { DataEvents } from '../../../../core/events/DataEvents';
import { GameEvent } from '../../../../core/events/GameEvent';
import { currFights, currPlayingFight, getFightInfo, isFighting, rmFightInfo, setFightInfo } from './fightRecords';
import { genFightFullData } from './genFightFullData';
import { FightScript } from './player/FightScript';
import { roleLayout } from './roleLayout';

const report = (battletype: number) => ({ playback: Playback.of({ battletype, result: 1 }) });

test('a type has one record, and one record plays at a time', () => {
  const changes: string[] = [];
  DataEvents.on(GameEvent.Event_FightChange, changes, ({ action }: { action: string }) => changes.push(action));
  const tower = setFightInfo(2, { ...report(2), isPlaying: true }, true);
  // The type already has a record, so even with add the fields are merged into it and the same
  // object comes back.
  expect(setFightInfo(2, { actCount: 4 }, true)).toBe(tower);
  const campaign = setFightInfo(1, { ...report(1), isPlaying: true }, true);
  expect([tower, currPlayingFight()]).toMatchObject([{ actCount: 4, isPlaying: false }, campaign]);
  // With the campaign gone nothing plays, but the tower is still kept. Type 0 asks for any battle,
  // hence true. The merge above sent no event, which leaves two adds and one removal.
  rmFightInfo(1);
  expect([currPlayingFight(), isFighting(1), isFighting(0), changes]).toEqual([
    null,
    false,
    true,
    ['add', 'add', 'remove'],
  ]);
});

test('misuse warns, and a record under another type than its own goes by itself', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  // The first call finds no record and may not add one, the second has no playback; both warn.
  // Removing what is not there returns null silently.
  expect([setFightInfo(3, { isPlaying: false }), setFightInfo(3, {}, true), rmFightInfo(3)]).toEqual([
    null,
    null,
    null,
  ]);
  // A battletype of 0 counts as missing and is filled in from the argument, with the third
  // warning. The fourth comes from 9999 against 4 below.
  expect(setFightInfo(4, report(0), true)!.playback.battletype).toBe(4);
  setFightInfo(9999, report(4), true);
  rmFightInfo(9999);
  expect(currFights).toEqual([getFightInfo(4)]);
  expect(warn).toHaveBeenCalledTimes(4);
  warn.mockRestore();
});

test("the reply's own result goes before the report's", () => {
  expect(genFightFullData({ battleResp: report(8), battleResult: 2 })).toMatchObject({ clear: { result: 2 } });
  expect(genFightFullData({ battleResp: report(8), damage: 9 })).toMatchObject({ clear: { result: 1, damage: 9 } });
});

test('a slot is known by its name and by its id', () => {
  const { getPosID, getPosInfo } = roleLayout;
  expect(getPosInfo(22)).toBe(getPosInfo('FMR'));
  expect([getPosInfo(22), getPosInfo('NBL2')]).toEqual([
    { id: 22, name: 'FMR', side: 'right', type: 'hero' },
    { id: 8, name: 'NBL2', side: 'left', type: 'shenqi' },
  ]);
  // Digits in a string count as an id. Plain objects inherit 'constructor', so it must not pass
  // for a slot's name.
  expect(['7', 'BDL', 'constructor', ''].map(getPosID)).toEqual([7, 6, 0, 0]);
});

// Each row holds a title, a script and the steps expected, as tag and action codes. The part
// before the first semicolon is the heading and gives no action. In the second row both headings
// name FUL and the second step begins with 1, so its 1 and 4 join the first step's 2.
test.for([
  ['takes its lines, over empty steps', '#SKL|FUL|1;2|FUR;;4|FUL;#ANG|FUL|2;', ['#SKL 2,4', '#ANG ']],
  ['swallows its own step that begins with a sub action', '#SKL|FUL|1;2|FUR;#BUF|FUL|9;1|FUL;4|FUL', ['#SKL 2,1,4']],
  ['leaves one that begins with a blow', '#SKL|FUL|1;#SKL|FUL|2;2|FUR', ['#SKL ', '#SKL 2']],
  ["leaves another fighter's", '#BUF|FUL|1;#SKL|FUR|2;12|FUL', ['#BUF ', '#SKL 12']],
  ['leaves a tag without lines', '#SKL|FUL|1;2|FUR;#ANG|FUL|1', ['#SKL 2', '#ANG ']],
] as const)('a step %s', ([, text, expected]) => {
  const script = new FightScript(text);
  const steps: string[] = [];
  for (let step = script.next(); step; step = script.next())
    steps.push(`${step.tag} ${step.actions.map(([code]) => code)}`);
  expect(steps).toEqual(expected);
});
