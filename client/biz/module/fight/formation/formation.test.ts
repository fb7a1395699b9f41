/*
 * Plays the formation view against a test game and checks what the slots hold, what is drawn and
 * what the server has stored. The helper formation sets up a fixed roster and line-up and
 * translates hero codes back into short names, so that expectations read like the line-ups passed
 * in. Slots change at once while the picture follows after a flight of 300 ms, so the tests either
 * let that time pass or check the moment in between. Further cases cover the camp icon and the
 * chart of bonds.
 */
import { expect, test, vi } from 'vitest';
import { Result } from '../../../../../protocol/enums/result';
import { FormatType } from '../../../../../protocol/kinds';
import { FormatInfoRequest, FormatSaveRequest } from '../../../../../protocol/messages';
import { addHero, emptyFormat } from '../../../../../server/rules/hero/heroes';
import { testGame } from '../../../../../tests/testGame';
import { getErrorMsg } from '../../../../core/general/lookUps';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import type { RichText } from '../../../../engine/text/richText';
import type { BuZhenOptions } from './BuZhenLayer';
import { campIconOf, HERO_FIELDS, heroRowOf, isFilled } from './formatRecord';

const { NORMAL, TAIL_TOWER } = FormatType;
/**
 * For example, idOf(1) is 2140105 and idOf(1, 2) is 2140205: the camp changes the second digit,
 * the line the hundreds.
 */
const idOf = (camp: number, line = 1) => 2040005 + camp * 100_000 + line * 100;
/** Best first: a and its twin, then b to g, each of a line of its own. */
const ROSTER = {
  a: idOf(1),
  twin: idOf(1),
  b: idOf(1, 2),
  c: idOf(2),
  d: idOf(2, 2),
  e: idOf(3),
  f: idOf(5),
  g: idOf(6),
};
type Name = keyof typeof ROSTER;
/**
 * The order matters: a name's index is also its place in the roster, in codes and in the sorted
 * list, so a name can stand for a cell.
 */
const NAMES = Object.keys(ROSTER) as Name[];
/**
 * Longer than the flight of 300 ms, after which the board takes taps again.
 */
const FLOWN = 400;

/** The view on that roster; line-ups are written as "a b - - c -". */
async function formation(lineUp: string, options?: BuZhenOptions) {
  const game = await testGame('rich');
  const codes = game.onServer((player) => {
    player.roster.heroes = [];
    // The levels fall from 50 to 43 and keep the list in the order of ROSTER, which cell relies
    // on.
    const made = NAMES.map((name, index) => Object.assign(addHero(player, ROSTER[name]), { level: 50 - index }).code);
    // A dash is no name, so indexOf gives -1 and the field becomes an empty text.
    const fields = lineUp
      .split(' ')
      .map((name, index) => [HERO_FIELDS[index], made[NAMES.indexOf(name as Name)] ?? '']);
    for (const type of [NORMAL, TAIL_TOWER]) player.formats[type] = { ...emptyFormat(), ...Object.fromEntries(fields) };
    return made;
  });
  await game.reload();
  const view = await game.open('BuZhenLayer', options);
  const written = (slots: readonly unknown[]) =>
    slots.map((code) => NAMES[codes.indexOf(code as string)] ?? '-').join(' ');
  const cell = (name: Name) => `BuZhenLayer list_array[${NAMES.indexOf(name)}]`;
  return {
    game,
    view,
    cell,
    slots: () => written(view.BuZhenList.map(({ code }) => code)),
    // Counts the visible heroes, not the entries: while a card flies to a slot, this is one less
    // than slots shows.
    drawn: () => HERO_FIELDS.filter((_, index) => game.find(`BuZhenLayer slot${index + 1} box_hero`)).length,
    stored: (type: number) =>
      written(game.onServer(({ formats }) => HERO_FIELDS.map((field) => formats[type]![field]))),
    profile: () => written(HERO_FIELDS.map((field) => ServiceHub.player.info.format[field]?.code)),
    async pick(...names: Name[]) {
      for (const name of names) {
        await game.tap(cell(name));
        await game.pass(FLOWN);
      }
    },
  };
}

// One repeated camp wins even when five different camps are present, as in the case that ends in
// 6, 6. Two repeated camps give 8, five different ones without a repeat 7, and fewer 9.
test.each([
  [[2, 5, 5, 2], 8],
  [[1, 4, 4, 2, 4, 3], 4],
  [[1, 2, 3, 5, 6], 7],
  [[1, 2, 3, 5, 6, 6], 6],
  [[1, 2], 9],
  [[], 9],
])('the camps %j show icon %i', (camps, icon) => {
  expect(campIconOf(camps)).toBe(icon);
});

test('heroes of the list take the first empty slot and leave it again; twins and a seventh are refused', async () => {
  const { game, view, cell, slots, drawn, pick } = await formation('- b - - a -');
  // The first tap frees slot 5, the second puts the hero into slot 1 as the first empty one, and
  // the twin is refused for its line.
  await pick('a', 'a', 'twin');
  expect(slots()).toBe('a b - - - -');
  expect(game.toasts).toEqual(['不能上阵同样的英雄']);

  // No time passes after this tap, so its card still flies during the taps below, and all of them
  // must do nothing.
  await game.tap(cell('c'));
  for (const ignored of [
    cell('d'),
    'BuZhenLayer slot1',
    'BuZhenLayer btn_auto',
    'BuZhenLayer btn_kezhi',
    'BuZhenLayer btn_mo',
  ])
    await game.tap(ignored);
  expect([slots(), drawn()]).toEqual(['a b c - - -', 2]);
  expect(game.find('KeZhiLayer') ?? game.find('BuZhenLayer btn_mo img_select')).toBeUndefined();
  await game.pass(FLOWN);
  expect(drawn()).toBe(3);

  await pick('d', 'e', 'f', 'g');
  expect(slots()).toBe('a b c d e f');
  expect(game.toasts.at(-1)).toBe('当前阵容已满，无法上阵');
  const placed = view.RoleBagList.filter((_, index) => game.find(`BuZhenLayer list_array[${index}] img_chosen`));
  expect(placed).toHaveLength(6);
  expect(view.lab_power.text).toBe(`${placed.reduce((sum, { battlepower }) => sum + battlepower, 0)}`);

  // A press of 700 ms is still a tap, since the hero's card opens after 1000 ms; 1100 ms opens it
  // and must not select the hero.
  await game.press(cell('a'), 700);
  expect(slots()).toBe('- b c d e f');
  await game.press(cell('a'), 1100);
  await game.see('RoleShowInfoLayer');
  expect(slots()).toBe('- b c d e f');
});

test('a drag swaps two slots or puts the hero back, and is no tap', async () => {
  const { game, view, slots, drawn } = await formation('a b - - - c');
  const slot = (place: number) => `BuZhenLayer slot${place}`;
  await game.drag(slot(1), slot(6));
  await game.drag(slot(2), slot(4));
  expect(slots()).toBe('c - - b - a');
  const middle = game.find(slot(1))!.toStage(95, 70);
  const [x, y] = [Math.round(middle.x), Math.round(middle.y)];
  // Ten pixels are just enough for a drag but end in the same slot; the button and the point at
  // -50 lie beside all slots.
  for (const to of [{ x: x + 10, y }, 'BuZhenLayer btn_save', { x, y: -50 }]) {
    await game.drag({ x, y }, to);
    expect([slots(), drawn(), view.sk_drag.visible]).toEqual(['c - - b - a', 3, false]);
  }
  // Nine along each axis stay below the limit of ten, which is checked per axis, so this is a tap
  // and takes the hero out.
  await game.drag({ x, y }, { x: x + 9, y: y + 9 });
  expect(slots()).toBe('- - - b - a');
});

test('automatic placing takes the best of six lines, by their duty, and empties what it does not fill', async () => {
  const { game, view, slots } = await formation('g twin - - - -');
  await game.tap('BuZhenLayer btn_auto');
  expect(slots().split(' ').sort().join(' ')).toBe('a b c d e f');
  const duties = view.BuZhenList.map(({ dataId }) => heroRowOf(dataId)!.herotype);
  // With one duty for all, the check of their order would prove nothing.
  expect(new Set(duties).size).toBeGreaterThan(1);
  expect(duties).toEqual(duties.toSorted());

  view.close();
  game.onServer(({ roster, formats }) => {
    // Only a and its twin remain. They share a line, so one is picked, and the place stored in BD
    // must be emptied.
    roster.heroes.length = 2;
    formats[NORMAL] = { ...emptyFormat(), BD: roster.heroes[1]!.code };
  });
  const few = await game.open('BuZhenLayer');
  few.ButtonAuto();
  expect(few.BuZhenList.map(isFilled)).toEqual([true, false, false, false, false, false]);
});

test('the list has fifteen heroes until it is scrolled to its end or a camp is chosen', async () => {
  const game = await testGame('rich');
  const view = await game.open('BuZhenLayer', [1]);
  expect(game.sent(FormatInfoRequest).at(-1)!.type).toBe(2);
  expect(view.list_array.array).toHaveLength(15);
  // Item 14 is the last of the fifteen, so this reaches the end and brings in the rest.
  view.list_array.scrollTo(14);
  expect(view.list_array.array).toEqual(view.RoleBagList);
  view.close();
  const { list_array, RoleBagList } = await game.open('BuZhenLayer');
  await game.tap('BuZhenLayer btn_wei');
  expect(list_array.array).toEqual(RoleBagList.filter(({ dataId }) => heroRowOf(dataId)!.power === 1));
});

test.each([
  [NORMAL, 'a b - - - -'],
  [TAIL_TOWER, 'a - - - - -'],
])('kind %i is saved once, even while an icon flies, and leaves the profile with %s', async (type, general) => {
  const onSaved = vi.fn();
  const { game, cell, stored, profile } = await formation('a - - - - -', { type, onSaved, saveBtnLabel: '开战' });
  expect(game.text('BuZhenLayer btn_save')).toBe('开战');
  await game.tap(cell('b'));
  await game.tap('BuZhenLayer btn_save', 2);
  await game.seeNoMore('BuZhenLayer');
  await game.pass(FLOWN);
  expect([stored(type), profile()]).toEqual(['a b - - - -', general]);
  expect(onSaved.mock.calls).toMatchObject([[{ type }]]);

  // Nothing has changed since the save, so no second request goes out and the callback gets
  // undefined.
  await game.open('BuZhenLayer', { type, onSaved });
  await game.tap('BuZhenLayer btn_save', 2);
  await game.seeNoMore('BuZhenLayer');
  expect(game.sent(FormatSaveRequest)).toHaveLength(1);
  expect(onSaved.mock.calls.slice(1)).toEqual([[undefined]]);
});

test('closing asks about a change, and never starts the battle; a refused save keeps the view', async () => {
  const onSaved = vi.fn();
  const { game, slots, stored, pick } = await formation('a - - - - -', { onSaved });
  // Takes the only hero out; an empty line-up is refused on saving, and the view stays open.
  await pick('a');
  await game.tap('BuZhenLayer btn_save');
  await game.until(() => game.toasts.includes(getErrorMsg(Result.FormatLessHero)));
  await pick('b');
  await game.tap('BuZhenLayer btn_close');
  await game.tap('PromptBoardLayer btn_no');
  await game.pass(FLOWN);
  expect([slots(), stored(NORMAL)]).toEqual(['b - - - - -', 'a - - - - -']);
  await game.tap('BuZhenLayer btn_close');
  await game.tap('PromptBoardLayer btn_ok');
  await game.seeNoMore('BuZhenLayer');
  expect(stored(NORMAL)).toBe('b - - - - -');
  expect(onSaved).not.toHaveBeenCalled();
});

test("a mode's condition is shown, and bars the save until it is met", async () => {
  const onSaved = vi.fn();
  const { game, pick } = await formation('a - - - - -', {
    onSaved,
    checkSave: (slots) => ({ code: Number(slots.filter(isFilled).length < 2), msg: '两名' }),
    tips: ({ code, msg }) => ({ show: code !== 0, value: msg }),
  });
  expect(game.find<RichText>('BuZhenLayer html_tips')?.innerHTML).toBe('两名');
  await game.tap('BuZhenLayer btn_save');
  expect([game.toasts, onSaved.mock.calls]).toEqual([['两名'], []]);
  await pick('b');
  expect(game.find('BuZhenLayer html_tips')).toBeUndefined();
  await game.tap('BuZhenLayer btn_save');
  expect(onSaved).toHaveBeenCalledOnce();
});

test('what the artifact formation saved is shown and kept, and heroes that it saved can be taken back', async () => {
  const { game, view, stored, pick } = await formation('a - - - - -');
  const { format, niubees } = await game.ask(FormatInfoRequest, { type: NORMAL });
  const NB2 = niubees[0]!.code;
  await pick('b');
  const saved = { ...format, FM: `${view.BuZhenList[1]!.code}`, NB2 };
  view.onSaveFormat(await game.ask(FormatSaveRequest, { type: NORMAL, format: saved }));
  expect(view.img_shenqi.skin).toBe(`shenqi/${niubees[0]!.dataId}.png`);
  await pick('b');
  await game.tap('BuZhenLayer btn_save');
  expect(stored(NORMAL)).toBe('a - - - - -');
  // The artifact from the other save must survive this one, which only takes b out.
  expect(game.onServer(({ formats }) => formats[NORMAL]!.NB2)).toBe(NB2);
});

test('the chart marks the one line that a line-up earns of each bond', async () => {
  const game = await testGame('middle');
  const cases: [camps: number[], lines: string[]][] = [
    [
      [1, 2, 2, 1, 2, 2],
      ['2名人族英雄', '4名妖族英雄'],
    ],
    [[1, 2, 3, 5, 6], ['五族齐聚']],
    [[1, 2, 3, 4, 5], []],
  ];
  for (const [camps, lines] of cases) {
    // The entry with -1 is an empty slot and must add no camp.
    const chart = await game.open('KeZhiLayer', [...camps.map((camp) => ({ dataId: idOf(camp) })), { dataId: -1 }]);
    const marked: string[] = [];
    let active = 0;
    for (let index = 0; index < 7; index++) {
      chart.list_array.scrollTo(index);
      const row = chart.list_array.cell(index)!;
      marked.push(...[...row.html_desc.innerHTML.matchAll(/#1c7a12[^>]*>([^：]+)/g)].map(([, who]) => who!));
      active += Number(row.img_active.visible);
    }
    expect([marked, active]).toEqual([lines, lines.length]);
    chart.close();
  }
});
