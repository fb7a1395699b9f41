/*
 * Plays the star tab, the material picker and HeroSelectLayer through their views, against a test
 * game whose server state can be changed directly. The helpers form one path: `give` puts heroes
 * on the server, `openStarTab` opens the view with a roster fetched at that moment, `fill` chooses
 * heroes slot by slot in the picker, and `pay` confirms and clears the show that follows. Heroes
 * have to be given before a view is opened, since the views get their roster as an argument. The
 * tests then compare labels, toasts and requests with the state on the server.
 */
import { describe, expect, it, vi } from 'vitest';
import { Item } from '../../../../../../content/tables/goods/itemIds';
import { StarCostType } from '../../../../../../protocol/enums/hero';
import { RewardType } from '../../../../../../protocol/enums/reward';
import { FormatType } from '../../../../../../protocol/kinds';
import { type HeroRecord, HeroStarUpRequest, HerosRequest } from '../../../../../../protocol/messages';
import { addHero, emptyFormat } from '../../../../../../server/rules/hero/heroes';
import { plainsTeamsOf } from '../../../../../../server/rules/hero/standing';
import { type TestGame, testGame } from '../../../../../../tests/testGame';
import { HeroSelectMode } from '../../../../../core/enums/popups';
import { AltarTab, RoleTab } from '../../../../../core/enums/tabs';
import { IsHeroInFormat } from '../../../../../core/general/heroes/heroes';
import { UIText } from '../../../../../core/text/UIText';
import { stage } from '../../../../../engine/nodes/stage';
import { View } from '../../../../../engine/nodes/view';
import type { RichText } from '../../../../../engine/text/richText';
import type { StarCostSlot } from './materials/StarCostSlot';

/**
 * These ids belong to the forms the heroes start with. Raising moves the id on: the first test
 * expects HUANG + 1 at six stars and GUAN + 5 at ten.
 */
const [HUANG, GUAN, ZHANG, BAI] = [2130104, 2140105, 2140205, 2130404];
const PICKER = 'StarUpSelectLayer';

/**
 * Object.assign writes the star into the very record that addHero returned, so the server's hero
 * changes and not a copy. The codes come back in the order in which the heroes were added, which
 * the tests rely on when they destructure them.
 */
const give = (game: TestGame, dataId: number, star: number, count = 1) =>
  game.onServer((player) => Array.from({ length: count }, () => Object.assign(addHero(player, dataId), { star }).code));
const rosterOf = async (game: TestGame) => (await game.ask(HerosRequest)).heros;
/**
 * Gives undefined while no prompt is open, so a test that expects a question fails at its own
 * assertion.
 */
const question = (game: TestGame) => game.find<RichText>('PromptBoardLayer html_desc')?.innerHTML;
const tapHero = (game: TestGame, place: number, picker = PICKER) => game.tap(`${picker} list_array[${place}] img_bg`);

/**
 * The hero has to be on the server already: an unknown code would hand undefined to the view, as
 * the `!` checks nothing at run time. The view gets two separate arrays over the same records, so
 * that a change to one list does not pass for a change to both.
 */
async function openStarTab(game: TestGame, code: string) {
  const roster = await rosterOf(game);
  const hero = roster.find((one) => one.code === code)!;
  const view = await game.open('RoleLayer', [hero, [...roster], roster, RoleTab.STAR_UP]);
  await game.settle();
  return view;
}

/** Fills each slot for heroes with the last ones that the picker lists: the spare ones. */
async function fill(game: TestGame, path: string, slots: readonly StarCostSlot[]) {
  for (const [index, { conditiontype, cost3 }] of slots.entries()) {
    // Items are paid from the bag and have nothing to pick.
    if (conditiontype === StarCostType.ITEM) continue;
    await game.tap(`${path}[${index}] img_bg`);
    // The last entry is no hero: even a picker without heroes has a cell 0, the one with img_add.
    // With 6 entries `listed` is 5, and a slot that asks for 2 heroes taps places 4 and 3.
    const listed = (await game.view(PICKER)).list_array.array!.length - 1;
    for (let taken = 1; taken <= cost3; taken++) await tapHero(game, listed - taken);
    await game.tap(`${PICKER} btn_select`);
    await game.seeNoMore(PICKER);
    // Checked slot by slot, so that a shortage shows here and not later as a payment that does not
    // go through.
    expect(game.text(`${path}[${index}] lab_count`)).toBe(`${cost3}/${cost3}`);
  }
}
/**
 * The question comes up only for some materials, so it is answered if it is there. The show has to
 * be gone before the next step, or it would still lie over the view.
 */
async function pay(game: TestGame, button: string) {
  await game.tap(button);
  if (game.find('PromptBoardLayer')) await game.tap('PromptBoardLayer btn_ok');
  await game.tap('RoleStarUpShowLayer img_click');
  await game.seeNoMore('RoleStarUpShowLayer');
}

it('the spare heroes of a rich player raise one from four stars to six and another from five to eleven', async () => {
  const game = await testGame('rich');
  const roster = await rosterOf(game);
  // Level 1 tells the spare copies from heroes of the same id that have been raised.
  const spare = (dataId: number) => roster.find((hero) => hero.dataId === dataId && hero.level === 1)!.code;
  const raise = async (code: string, to: number) => {
    const view = await openStarTab(game, code);
    // Star and slots are read from the view again in each round, because the answer to a payment
    // redraws the tab with the costs of the following star.
    while (view.roleInfo.star < to) {
      await fill(game, 'RoleLayer list_starcost', view.list_starcost.array as StarCostSlot[]);
      await pay(game, 'RoleLayer btn_starup');
    }
    return view;
  };
  const first = await raise(spare(HUANG), 6);
  expect(first.roleInfo.dataId).toBe(HUANG + 1);
  // The view has left the star tab by itself; no step here chose another tab.
  expect(first.selectTab).toBe(RoleTab.CULTURE);
  first.close();

  const view = await raise(spare(GUAN), 10);
  expect(view.roleInfo.dataId).toBe(GUAN + 5);
  // Star eleven is not bought in one payment: four orders are won one after the other, each with
  // its own slots in RoleStarOrderLayer, and the last one brings the star.
  for (const order of [1, 2, 3, 4]) {
    await game.tap(`RoleLayer btn_order${order}`);
    const { list_cost } = await game.view('RoleStarOrderLayer');
    await fill(game, 'RoleStarOrderLayer list_cost', list_cost.array as StarCostSlot[]);
    // The order layer keeps its own choice. Heroes picked there must not turn up in the slots of
    // the star tab behind it.
    expect(view.starupSelectList).toEqual({});
    await pay(game, 'RoleStarOrderLayer btn_active');
    await game.seeNoMore('RoleStarOrderLayer');
    // The first mark keeps one skin through orders 1 to 3 and gets another with order 4, when the
    // star rises.
    expect(view.img_order1.skin).toContain(order < 4 ? 'liangxing' : 'huixing');
  }
  expect(view.roleInfo.star).toBe(11);
  // The comparison includes the order of the codes, so the view may only take out the spent
  // heroes, not sort the rest anew. The index is checked too, since each spent hero that stood
  // before the shown one shifts him forward by one place.
  const left = (await rosterOf(game)).map(({ code }) => code);
  expect(view.roleBagList.map(({ code }) => code)).toEqual(left);
  expect(view.roleInfoList.map(({ code }) => code)).toEqual(left);
  expect(left[view.curRoleIndex]).toBe(view.roleInfo.code);
}, 60_000);

describe('the star tab', () => {
  const isRed = (game: TestGame) => game.find('RoleLayer list_tab[1] img_red') !== undefined;

  it('has a red point as soon as there are just enough heroes', async () => {
    const game = await testGame('new');
    const [code] = give(game, GUAN, 5, 2);
    give(game, BAI, 4, 2);
    const view = await openStarTab(game, code!);
    // 花木兰 is the third of the four.
    expect(isRed(game)).toBe(false);
    view.close();
    // This one hero makes up exactly what was lacking. The view is opened afresh, because the
    // first one was given the roster without him.
    give(game, BAI, 4);
    await openStarTab(game, code!);
    expect(isRed(game)).toBe(true);
  });

  it('shows the cap and the skill that the star then brings, and the roster follows', async () => {
    const game = await testGame('new');
    const [code] = give(game, GUAN, 5, 2);
    give(game, BAI, 4, 4);
    game.onServer((player) => Object.assign(player.hero(code!), { stage: 5, level: 2 }));
    const roster = await game.open('RoleBagLayer');
    await game.settle();
    // A function, so that each call reads the list as it then stands; the last assertion needs the
    // state after the star was won.
    const listed = () => roster.roleArray.array as HeroRecord[];
    const place = listed().findIndex((hero) => hero.code === code);
    await game.tap(`RoleBagLayer roleArray[${place}]`);
    await game.tap('RoleLayer list_tab[1]');
    const view = await game.view('RoleLayer');
    // Read before paying, as the tab afterwards shows the promises of the star after that.
    const promised = [view.lab_capnext.text, view.lab_skillnext.text];
    await fill(game, 'RoleLayer list_starcost', view.list_starcost.array as StarCostSlot[]);
    // The hero is asked for again, and those who were chosen for him stay chosen.
    await game.cut();
    // The redraw finds the same hero, star and orders, so StarUpPanel keeps `starupSelectList`. If
    // the choice were dropped here, the tap on btn_starup would have no heroes to pay with.
    await game.pass(3000);
    await game.tap('RoleLayer btn_starup');
    await game.see('RoleStarUpShowLayer list_skill[0] lab_num');
    expect([`${view.info!.levelUpper}`, game.text('RoleStarUpShowLayer list_skill[0] lab_num')]).toEqual(promised);
    // Keyed by code, so that the two lists may be sorted differently.
    const stars = (heroes: readonly HeroRecord[]) => new Map(heroes.map((one) => [one.code, one.star]));
    expect(stars(listed())).toEqual(stars(await rosterOf(game)));
  });

  it.each([
    [4, 'lab_noskill'],
    [5, 'box_skillup'],
    [8, 'box_skillup'],
    [9, 'box_allskills'],
  ])('tells of the skills after star %i by %s', async (star, block) => {
    const game = await testGame('new');
    // HUANG starts at four stars and GUAN at five, so star 4 needs the one and stars 5, 8 and 9
    // the other.
    await openStarTab(game, give(game, star < 5 ? HUANG : GUAN, star)[0]!);
    const blocks = ['lab_noskill', 'box_skillup', 'box_allskills'];
    // All three blocks are part of the page and differ only in `visible`, so this counts on `find`
    // passing over hidden nodes.
    expect(blocks.filter((name) => game.find(`RoleLayer ${name}`))).toEqual([block]);
  });

  it('leads to the altar where a star has no base cost', async () => {
    const game = await testGame('rich');
    await openStarTab(game, give(game, HUANG, 4)[0]!);
    // The link is shown only while the row has no base cost. Its tap opens the main city first,
    // which takes the hero view away before the altar comes.
    await game.tap('RoleLayer box_altar');
    await game.seeNoMore('RoleLayer');
    expect((await game.view('AltarLayer')).selectIndex).toBe(AltarTab.WJRH);
  });

  it('asks before famous heroes go, keeps the choice when refused, and shows what comes back', async () => {
    const game = await testGame('new');
    const [code] = give(game, GUAN, 6);
    const [raised] = give(game, ZHANG, 5, 3).slice(-1);
    // The hero gets levels so that there is something to give back, which the last step waits for
    // in RewardLayer.
    game.onServer((player) => {
      player.hero(raised!).level = 5;
    });
    const view = await openStarTab(game, code!);
    // There are heroes enough, but no star stones yet. That keeps the red point off, and it is why
    // agreeing to the question below ends in TipGoLayer.
    expect(isRed(game)).toBe(false);
    await fill(game, 'RoleLayer list_starcost', view.list_starcost.array as StarCostSlot[]);
    await game.tap('RoleLayer btn_starup');
    expect(question(game)).toContain('（张飞）');
    // The question comes before the request: nothing may reach the server while it is open.
    expect(game.sent(HeroStarUpRequest)).toEqual([]);
    await game.tap('PromptBoardLayer btn_ok');
    (await game.view('TipGoLayer')).close();

    game.onServer(({ bag }) => {
      // Replaces the whole item part of the bag, so that the stones are all it holds.
      bag[RewardType.TYPE_ITEM] = { [Item.starStone]: 100 };
    });
    await game.pass(500);
    // Nothing is filled in again, so this payment succeeds only if the heroes chosen before the
    // refusal are still chosen.
    await pay(game, 'RoleLayer btn_starup');
    expect(view.roleInfo.star).toBe(7);
    await game.see('RewardLayer');
  });
});

describe('the picker of materials', () => {
  // Two five-star heroes of camp 1: cost3 is the number and cost2 the star. What cost1 means
  // depends on the type; for APPOINT_HERO it is a hero id.
  const humans = { conditiontype: StarCostType.CAMP_HERO, cost1: 1, cost2: 5, cost3: 2 };

  it('serves the altar, though the hero view is open: no hero of another slot, none locked, no more than asked', async () => {
    const game = await testGame('new');
    const [elsewhere, locked, ...free] = give(game, ZHANG, 5, 5);
    game.onServer((player) => {
      player.hero(locked!).lock = true;
    });
    const role = await openStarTab(game, elsewhere!);
    // A bare view with the altar's name and a spy is enough to receive the choice. The hero view
    // stays open underneath, to show that it does not get the heroes instead.
    const altar = Object.assign(new View(), { name: 'AltarLayer', FlushStarUp: vi.fn() });
    stage.addChild(altar);
    const selection = { 0: [elsewhere!] };
    await game.open(PICKER, [humans, selection, 11, role.roleBagList.slice(-5)]);
    // The hero of slot 0 is not listed, so place 0 is the locked one and is refused. Places 1 and
    // 2 choose free[0] and free[1], and place 3 is one too many. The second tap on 1 drops
    // free[0], which leaves room for free[2] at 3.
    for (const place of [0, 1, 2, 3, 1, 3]) await tapHero(game, place);
    expect(game.toasts).toEqual([UIText.TEXT_STARUP_INFO4]);
    expect(game.text(`${PICKER} lab_select`)).toBe('已选择:2/2');
    await game.tap(`${PICKER} btn_select`);
    expect(altar.FlushStarUp.mock.calls).toEqual([[[free[1], free[2]], 11]]);
    // Neither the selection passed in nor that of the hero view may change; the altar alone is
    // told, with slot index 11.
    expect([selection, role.starupSelectList]).toEqual([{ 0: [elsewhere] }, {}]);
  });

  it('takes a hero out of its formation and chooses it', async () => {
    const game = await testGame('new');
    const roster = await rosterOf(game);
    await game.open(PICKER, [humans, {}, 0, roster]);
    await tapHero(game, 0);
    expect(question(game)).toContain('通用布阵');
    await game.tap('PromptBoardLayer btn_ok');
    const hero = roster.find(({ star }) => star === 5)!;
    // `hero` is the same record that was handed to the picker, so its empty `formats` shows that
    // the picker updates the record in place.
    expect([game.toasts, hero.formats, IsHeroInFormat(hero.code)]).toEqual([[UIText.TEXT_STARUP_INFO7], [], false]);
    expect(game.text(`${PICKER} lab_select`)).toBe('已选择:1/2');
  });

  it('leads to the formation that keeps its last hero, and frees the hero when that is saved without it', async () => {
    const game = await testGame('new');
    const { code } = (await rosterOf(game)).find(({ star }) => star === 5)!;
    game.onServer(({ formats }) => {
      // The formation holds this hero and nobody else, so taking him out would leave it empty.
      formats[FormatType.NORMAL] = { ...emptyFormat(), FU: code };
    });
    await game.open(PICKER, [humans, {}, 0, await rosterOf(game)]);
    await tapHero(game, 0);
    await game.tap('PromptBoardLayer btn_ok');
    expect([IsHeroInFormat(code), game.text(`${PICKER} lab_select`)]).toEqual([true, '已选择:0/2']);
    await game.tap('RoleUnloadFailLayer list_format[0] btn_go');
    // Another hero is put in before this one is taken out, so that the formation is not empty in
    // between.
    for (const target of ['list_array[1]', 'list_array[0]', 'btn_save']) {
      await game.tap(`BuZhenLayer ${target}`);
      await game.pass(500);
    }
    await game.seeNoMore('BuZhenLayer');
    // Saving only frees the hero. He still has to be tapped again to be chosen.
    await tapHero(game, 0);
    expect(game.text(`${PICKER} lab_select`)).toBe('已选择:1/2');
  });

  it('hears of it also when the hero was the last of a team of the Central Plains', async () => {
    const game = await testGame('rich');
    const code = game.onServer((player) => {
      const hero = addHero(player, GUAN);
      plainsTeamsOf(player).formats = [{ ...emptyFormat(), FU: hero.code }];
      return hero.code;
    });
    const anybody = { ...humans, conditiontype: StarCostType.ANY_HERO };
    // The list is cut down to the new hero, so that place 0 is certain to be him.
    await game.open(PICKER, [anybody, {}, 0, (await rosterOf(game)).filter((hero) => hero.code === code)]);
    await tapHero(game, 0);
    await game.tap('PromptBoardLayer btn_ok');
    await game.tap('RoleUnloadFailLayer list_format[0] btn_go');
    for (const button of ['btn_auto', 'btn_save']) await game.tap(`ZyltBuZhenLayer ${button}`);
    await game.seeNoMore('ZyltBuZhenLayer');
    await tapHero(game, 0);
    expect(game.text(`${PICKER} lab_select`)).toBe('已选择:1/2');
  });

  // The picker gets a slot but no roster, so cell 0 is the one with img_add. The shard follows
  // from the slot: an appointed id leads to that hero's shards, also when it is a later form,
  // while ANY_HERO is named by the star in cost2.
  it.each([
    [
      'a later form',
      { conditiontype: StarCostType.APPOINT_HERO, cost1: HUANG + 1, disheroinon: HUANG + 1 },
      '黄忠碎片',
    ],
    ['an order', { conditiontype: StarCostType.APPOINT_HERO, cost1: GUAN }, '关羽碎片'],
    ['any hero', { conditiontype: StarCostType.ANY_HERO, cost1: -1 }, '任意5星英雄碎片'],
  ])('tells where to get the shards for %s', async (_name, slot, shard) => {
    const game = await testGame('new');
    await game.open(PICKER, [{ ...slot, cost2: 5, cost3: 1 }]);
    await game.tap(`${PICKER} list_array[0] img_add`);
    expect(game.text('TipGoLayer lab_name')).toBe(shard);
  });
});

it('HeroSelectLayer picks heroes of one line up to its limit; a long press shows the card instead', async () => {
  const game = await testGame('new');
  give(game, GUAN, 5);
  give(game, ZHANG, 5, 3);
  // The last four are those just given: GUAN at place 0 and three ZHANG behind him.
  const heroes = (await rosterOf(game)).slice(-4);
  const [preselected, take] = [heroes.slice(0, 1), vi.fn()];
  await game.open('HeroSelectLayer', [HeroSelectMode.PLAIN, heroes, preselected, 2, take]);
  await game.press('HeroSelectLayer list_array[0] img_bg', 1100);
  (await game.view('RoleShowInfoLayer')).close();
  // Place 1 is refused while GUAN, of another line, is preselected. Tapping 0 drops him, then 1
  // and 2 are taken, and 3 exceeds the limit of 2, which leaves heroes.slice(1, 3).
  for (const place of [1, 0, 1, 2, 3]) await tapHero(game, place, 'HeroSelectLayer');
  expect(game.toasts).toEqual([UIText.TEXT_HERO_SELECT_INFO1]);
  await game.tap('HeroSelectLayer btn_select');
  // The caller's preselected array still has its one entry, so the view works on a choice of its
  // own.
  expect([take.mock.calls, preselected.length]).toEqual([[[heroes.slice(1, 3)]], 1]);
});
