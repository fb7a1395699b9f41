/*
 * Plays the roster in a running game: the tests start from a sample account, tap through the views
 * by path, and compare what is shown with the client's data and the server's state. One `game`
 * handle reaches both sides, so a test can change something on the server and watch the client
 * follow. The steps inside a test build on one another, and many expected indices hold only after
 * the steps before them.
 */
import { expect, test } from 'vitest';
import { heroCollection } from '../../../../../../content/tables/hero/heroCollection';
import { formId, heroLines } from '../../../../../../content/tables/hero/heroLines';
import { CampType, HeroCollectState } from '../../../../../../protocol/enums/hero';
import { RewardType } from '../../../../../../protocol/enums/reward';
import { FormatType } from '../../../../../../protocol/kinds';
import {
  FormatSaveRequest,
  HeroFetterActivateRequest,
  type HeroRecord,
  HerosUpperRequest,
  HeroTipNotification,
  HeroUnloadFormatsRequest,
} from '../../../../../../protocol/messages';
import { armyOf } from '../../../../../../server/rules/battle/army';
import { heroBagOf } from '../../../../../../server/rules/hero/heroBag';
import { addHero, formationPower } from '../../../../../../server/rules/hero/heroes';
import { testGame } from '../../../../../../tests/testGame';
import { layerIsInStage } from '../../../../../core/general/layerIsInStage';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { type HeroCollectEntry, HeroMgr } from '../HeroMgr';
import type { HeroCollectionPanelCtrl } from './collection/HeroCollectionPanelCtrl';

type Game = Awaited<ReturnType<typeof testGame>>;

/**
 * Waits for the first cell and then for the game to settle, so that a test does not start on a
 * list that is still being filled.
 */
async function openRoster(account: 'new' | 'middle' | 'rich') {
  const game = await testGame(account);
  await game.tap('btn_hero');
  await game.see('RoleBagLayer roleArray[0]');
  await game.settle();
  return game;
}
/**
 * Reads the data of the list and not its drawn cells, anew at each call, so it also follows an
 * array that has been replaced. The roster must be open.
 */
const listed = () => layerIsInStage('RoleBagLayer')!.roleArray.array as readonly HeroRecord[];
/**
 * A purse without an entry for diamonds counts as 0.
 */
const diamondsOf = (game: Game) => game.onServer(({ purse }) => purse[RewardType.TYPE_DIAMOND] ?? 0);
const isShown = (game: Game, path: string) => game.findAll(path).length > 0;
const waiting = () => HeroMgr.heroCollectInfo!.filter(({ status }) => status === HeroCollectState.TYPE_ACTIVATED);

test('a long roster lists 35 heroes, the formation first, and the rest at its end or with a camp', async () => {
  const game = await openRoster('rich');
  const all = ServiceHub.player.info.heros;
  expect(listed()).toHaveLength(35);
  // The first hero without duty stands at index 6, so indices 0 to 5 are the formation.
  expect(listed().findIndex(({ duty }) => !duty)).toBe(6);
  // Only the formation asks for the equipment that lies in the bag.
  expect([5, 6].map((index) => isShown(game, `RoleBagLayer roleArray[${index}] img_red`))).toEqual([true, false]);
  // Index 34 is the last of the 35; reaching it brings in the remaining heroes.
  layerIsInStage('RoleBagLayer')!.roleArray.scrollTo(34);
  expect(listed()).toHaveLength(all.length);

  await game.tap('RoleBagLayer btn_close');
  // Opened again, and once more while it is open.
  for (const _ of [1, 2]) {
    await game.tap('btn_hero');
    await game.see('RoleBagLayer roleArray[0]');
    expect(listed()).toHaveLength(35);
  }
  await game.tap('RoleBagLayer box_heroCamp btn_shu');
  // Filtered from the whole roster and not from the 35 on show, so the camp's list must also hold
  // heroes that had not been listed yet.
  const monsters = all.filter(({ dataId }) => HeroMgr.getCfg(dataId)!.power === 2);
  expect(listed()).toEqual(monsters);
  await game.tap('RoleBagLayer roleArray[1]');
  await game.see('RoleLayer');
  // The hero view gets the camp's list to leaf through, with the tapped index 1 as its hero. The
  // bag list, by contrast, must be the player's own array, which `toBe` checks by identity.
  const { roleInfo, roleInfoList, roleBagList } = layerIsInStage('RoleLayer')!;
  expect([roleInfo, roleInfoList]).toEqual([monsters[1], monsters]);
  expect(roleBagList).toBe(ServiceHub.player.info.heros);
});

test('a camp that is not open yet gets its button with the first hero of it', async () => {
  const game = await openRoster('new');
  const camp = 'RoleBagLayer box_heroCamp btn_qun';
  expect(isShown(game, camp)).toBe(false);
  await game.tap('RoleBagLayer btn_close');
  // Looks for a line of heroes that begins at five stars, so that the form asked for below is its
  // first one.
  const own = heroLines.find((line) => line.camp === CampType.TYPE_YI && line.stars[0] === 5)!;
  const { code } = game.onServer((player) => addHero(player, formId(own, 5)));
  await game.tap('btn_hero');
  await game.see(camp);
  await game.tap(camp);
  // Matching an array also compares its length, so the new hero must be the only one listed.
  expect(listed()).toMatchObject([{ code }]);
});

test('the roster follows what other views and the server tell of its heroes', async () => {
  const game = await openRoster('middle');
  const view = layerIsInStage('RoleBagLayer')!;
  // Taken from the end of the list, so that a move to the front can be seen.
  const [first, second, third] = listed().slice(-3) as [HeroRecord, HeroRecord, HeroRecord];
  // The saved formation holds this one hero, so the others must lose their duty while it moves to
  // the front.
  await game.ask(FormatSaveRequest, { type: 1, format: { BM: third.code } });
  await game.settle();
  expect(listed().filter(({ duty }) => duty)).toEqual([third]);
  expect(listed()[0]).toBe(third);
  expect(listed().filter(({ formats }) => formats.includes(FormatType.NORMAL))).toEqual([third]);

  // Tells the view of a star-up by hand: the changed hero, and the codes of those used up. The
  // raised hero then comes second, right behind the formation.
  view.FlushHeroDataEx({ base: { ...first, star: 14 } }, [second.code]);
  expect(listed()[1]).toMatchObject({ code: first.code, star: 14 });
  expect(ServiceHub.player.info.heros).not.toContain(second);
  // The server was not told of that star-up and still holds the spent hero, hence the one less in
  // the expected text.
  expect(game.text('RoleBagLayer lab_bag')).toBe(`${game.onServer(({ roster }) => roster.heroes.length) - 1}/150`);

  // Sends the same tips for both heroes from the server and gives the client half a second to draw
  // them. By now `third` stands at index 0 and `first` at index 1.
  const dotsAfter = async (tips: number[]) => {
    const herotips = [first, third].map(({ code }) => ({ code, tips }));
    game.onServer((player) => player.tell(HeroTipNotification, { herotips }));
    await game.pass(500);
    return [0, 1].map((index) => isShown(game, `RoleBagLayer roleArray[${index}] img_red`));
  };
  // Both heroes get the tip, but the dot appears only on the one in the formation; an empty list
  // puts it out again.
  expect(await dotsAfter([529])).toEqual([true, false]);
  expect(await dotsAfter([])).toEqual([false, false]);
});

test('a hero that a picker takes out of the formation loses its mark in the roster', async () => {
  const game = await openRoster('middle');
  // This record is read before the request, so the check below passes only if the roster changes
  // the same object instead of replacing it.
  const [leader] = listed();
  await game.ask(HeroUnloadFormatsRequest, { heroCode: leader!.code });
  expect(leader).toMatchObject({ duty: false, formats: [] });
});

test('a formation can be saved from a roster whose heroes have not come', async () => {
  const game = await testGame('middle');
  // Messages are dropped just while the view opens, which leaves the roster empty. The drop must
  // end before the save, or its answer would be lost as well.
  game.server.game.mischief.start('drop');
  await game.open('RoleBagLayer');
  game.server.game.mischief.stop();
  await game.ask(FormatSaveRequest, {
    type: FormatType.NORMAL,
    format: { BM: game.onServer(({ roster }) => roster.heroes[0]!.code) },
  });
  // The list stays empty, and handling the saved formation without any heroes must not raise a
  // fault.
  expect([listed(), game.faults]).toEqual([[], []]);
});

test('room is bought at the price that was asked, up to 900', async () => {
  // Only the highest VIP level may buy all the room there is.
  const game = await testGame('all');
  // With 149 purchases made, one is left: it brings the room to 900.
  game.onServer((player) => Object.assign(heroBagOf(player), { bought: 149 }));
  await game.open('RoleBagLayer');
  const before = diamondsOf(game);
  await game.tap('RoleBagLayer btn_add');
  expect((await game.view('PromptBoardLayer')).html_desc.innerHTML).toContain('是否花费200');
  await game.tap('PromptBoardLayer btn_ok');
  expect([game.text('RoleBagLayer lab_bag'), diamondsOf(game)]).toEqual([
    `${game.onServer(({ roster }) => roster.heroes.length)}/900`,
    before - 200,
  ]);
  // At the limit a tap gives a message at once, with no second question, and the count of requests
  // stays at one.
  await game.tap('RoleBagLayer btn_add');
  expect(game.toasts).toEqual(['行囊上限扩充成功', '英雄行囊容量已达上限']);
  expect(game.sent(HerosUpperRequest)).toHaveLength(1);
});

test('rewards of the book are taken singly or all at once, and the red points go out', async () => {
  const game = await openRoster('new');
  const before = diamondsOf(game);
  await game.tap('RoleBagLayer tab_kind[1]');
  // Summed before anything is taken, since entries leave `waiting` as their rewards are collected.
  // The purse is compared with it after both ways of taking.
  const rewards = waiting().reduce((sum, { reward }) => sum + reward.count, 0);
  // A finger on the cards moves the whole sheet, and only the cards in sight exist.
  const sheet = layerIsInStage('RoleBagLayer')!.panel_collection;
  await game.drag({ x: 320, y: 800 }, { x: 320, y: 400 });
  await game.pass(3000);
  expect(sheet.vScrollBar.value).toBeGreaterThan(400);
  expect(game.findAll('RoleBagLayer lab_talent').length).toBeLessThanOrEqual(16);
  // Back to the top, because the cards that the next path looks for exist only while they are in
  // sight.
  sheet.vScrollBar.value = 0;
  await game.tap('RoleBagLayer panel_collection list_card[2]');
  expect(game.text('RoleBookLayer lab_name')).toBe('赵云');
  await game.tap('RoleBookLayer btn_get');
  await game.see('RewardLayer');
  layerIsInStage('RewardLayer')!.close();
  expect(game.text('RoleBookLayer lab_status')).toBe('已领取');
  // The hero whose reward was just taken is no longer among those waiting; these two are left for
  // the button that takes all.
  expect(waiting().map(({ name }) => name)).toEqual(['华佗', '花木兰']);
  await game.tap('RoleBookLayer btn_right');
  expect(game.text('RoleBookLayer lab_status')).toBe('尚未获得该英雄');
  await game.tap('RoleBookLayer close');

  // Those of the camps that are not shown are taken too.
  await game.tap('RoleBagLayer box_collectionCamp btn_shu');
  await game.tap('RoleBagLayer btn_oneKey');
  await game.see('RewardLayer');
  layerIsInStage('RewardLayer')!.close();
  // The single reward and the ones taken together must add up to the sum from the start, with
  // nothing paid twice.
  expect([waiting(), diamondsOf(game)]).toEqual([[], before + rewards]);
  expect(['btn_oneKey', 'tab_kind[1] img_red'].filter((path) => isShown(game, `RoleBagLayer ${path}`))).toEqual([]);

  // The first condition of the last entry is the hero that wins it. The hero is added on the
  // server alone, so the client has to light the red points without asking for them.
  const { id, condition } = heroCollection.rows.at(-1)!;
  game.onServer((player) => addHero(player, condition[0]!));
  // The news comes by itself at no fixed moment, so the test polls for the dot.
  await game.until(() => isShown(game, 'RoleBagLayer tab_kind[1] img_red'));
  expect(waiting()).toMatchObject([{ id }]);
  expect(isShown(game, 'btn_hero img_red')).toBe(true);
});

test('a card that one panel of the book handed to another opens its new hero, among the neighbours there', async () => {
  const game = await openRoster('rich');
  await game.tap('RoleBagLayer tab_kind[1]');
  const sheet = layerIsInStage('RoleBagLayer')!.panel_collection;
  const panels = sheet.content.children as HeroCollectionPanelCtrl[];
  // Scrolls a panel into sight and returns a copy of its cells, because the panel may give them
  // away once the sheet moves on.
  const cardsOf = async (panel: HeroCollectionPanelCtrl) => {
    sheet.vScrollBar.value = panel.y;
    await game.pass(500);
    return [...panel.list_card.cells];
  };
  const before = await cardsOf(panels[0]!);
  // A cell found in both lists is one object that served the first panel before and serves the
  // third now, which is the case under test.
  const card = (await cardsOf(panels[2]!)).find((cell) => cell.index < 8 && before.includes(cell))!;
  const { name, quality } = card.dataSource as HeroCollectEntry;
  expect(card.lab_name.text).toBe(name);

  await game.tap(card);
  expect(game.text('RoleBookLayer lab_name')).toBe(name);
  // A card at the right end has no neighbour there, so the test leafs to the left instead.
  await game.tap(`RoleBookLayer ${isShown(game, 'RoleBookLayer btn_right') ? 'btn_right' : 'btn_left'}`);
  const neighbour = HeroMgr.heroCollectInfo!.find((entry) => entry.name === game.text('RoleBookLayer lab_name'))!;
  // The same quality shows that the book leafs among the cards of the new panel, and the other
  // name shows that it really moved.
  expect([neighbour.name === name, neighbour.quality]).toEqual([false, quality]);
});

test('the levels of a fetter are taken one by one from the lowest, and each raises the power', async () => {
  const game = await openRoster('rich');
  const power = () => game.onServer((player) => formationPower(armyOf(player)));
  // Gives the indices of the lines in the first group whose button is shown; lines without one
  // yield an empty array and vanish.
  const buttons = () =>
    layerIsInStage('RoleFetterLayer')!.list_group1.cells.flatMap((line) =>
      line.btn_activate.visible ? line.index : [],
    );
  await game.tap('RoleBagLayer tab_kind[2]');
  await game.tap('RoleBagLayer list_fetter[0] img_icon');
  expect(game.text('RoleFetterLayer lab_bonus')).toBe('暂无属性加成');
  expect(game.text('RoleFetterLayer lab_group2')).toBe('集齐四名');
  expect(buttons()).toEqual([0]);

  const before = power();
  await game.tap('RoleFetterLayer list_group1[0] btn_activate', 2);
  expect([buttons(), game.sent(HeroFetterActivateRequest).length]).toEqual([[1], 1]);
  await game.tap('RoleFetterLayer list_group1[1] btn_activate');
  await game.tap('RoleFetterLayer list_group2[0] btn_activate');
  // The sum comes from the second level of the first group and the first level of the second; the
  // level won first has given way to the higher one of its group.
  expect(game.text('RoleFetterLayer lab_bonus')).toBe('生命+320攻击+80防御+20减伤+1%');
  expect(power()).toBeGreaterThan(before);

  await game.tap('RoleFetterLayer list_hero[1]');
  expect(game.text('RoleBookLayer lab_name')).toBe('关羽');
  // The fetter passes its cards an empty list and never marks them as waiting for a reward, so
  // there is nothing to leaf through and nothing to take.
  expect(['btn_left', 'btn_right', 'btn_get'].filter((name) => isShown(game, `RoleBookLayer ${name}`))).toEqual([]);
});

test('a beginner has neither seals nor fetters, but comes to the formation and back to the city', async () => {
  const game = await testGame('new');
  // Asks for the third tab by its index 2. It is hidden for this account, so the view must fall
  // back to the first one.
  const view = await game.open('RoleBagLayer', [2]);
  expect([view.tab_kind.selectedIndex, view.tab_kind.tab(2)!.visible]).toEqual([0, false]);
  await game.tap('RoleBagLayer btn_yuxi');
  // A level that is too low brings up a prompt, and the roster stays open behind it for the next
  // tap.
  expect((await game.view('PromptBoardLayer')).html_desc.innerHTML).toContain('级开启宝物');
  await game.tap('PromptBoardLayer btn_ok');
  await game.tap('RoleBagLayer btn_formation');
  await game.tap('BuZhenLayer btn_close');
  // This tap works only if closing the formation has led back to the roster.
  await game.tap('RoleBagLayer btn_close');
  await game.see('MainCityView');
});
