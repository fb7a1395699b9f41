/*
 * Plays the altar through its views on a test game: the tabs and the ways that lead to them,
 * fusion, and the sacrifice of heroes and shards. A typical test gives heroes on the server, opens
 * the altar, taps by path and compares texts, toasts and requests. The codes that `give` returns
 * let a test say exactly which heroes were raised or spent.
 */
import { describe, expect, it, onTestFinished, vi } from 'vitest';
import { Item } from '../../../../../content/tables/goods/itemIds';
import { StarCostType } from '../../../../../protocol/enums/hero';
import { Result } from '../../../../../protocol/enums/result';
import { RewardType } from '../../../../../protocol/enums/reward';
import {
  AltarHeroDoRequest,
  AltarHeroOneButtonDoRequest,
  HeroStarUpRequest,
  HerosRequest,
} from '../../../../../protocol/messages';
import type { Hero } from '../../../../../server/game/state';
import { platformOf } from '../../../../../server/rules/city/platform';
import { addHero } from '../../../../../server/rules/hero/heroes';
import { type TestGame, testGame } from '../../../../../tests/testGame';
import { AltarTab, RoleTab } from '../../../../core/enums/tabs';
import { getErrorMsg } from '../../../../core/general/lookUps';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { UIText } from '../../../../core/text/UIText';
import type { Label } from '../../../../engine/text/label';
import { showErrorMsg } from '../../../../ui/helper/failures';
import { HeroMgr } from '../../main-menu/role/HeroMgr';

/**
 * Hero ids. The id plus one is the form that fusion leads to: `MULAN` with four stars becomes
 * `MULAN + 1` with five, and keeps that id at six.
 */
const [JING, ZHANG, TIGER, HUANG, MULAN, BAI, GUAN_10] = [
  2110101, 2120103, 2210101, 2130104, 2130204, 2130404, 2140110,
];
const A = 'AltarLayer';

/**
 * `more` is written over each fresh hero, for instance a lock or a level. The codes come back in
 * the order of creation.
 */
const give = (game: TestGame, dataId: number, count = 1, more: Partial<Hero> = {}) =>
  game.onServer((player) => Array.from({ length: count }, () => Object.assign(addHero(player, dataId), more).code));
/**
 * Lists whatever the host holds, so a page that was not taken away would show up here.
 */
const pages = (game: TestGame) => game.find(`${A} img_showbg`)!.children.map(({ name }) => name);
/**
 * The target's slot and the first two cost slots as one text, each as put in / asked: `1/1 0/1
 * 4/4` lacks just the copy.
 */
const counts = (game: TestGame) =>
  ['img_target[0]', 'list_cost[0]', 'list_cost[1]'].map((slot) => game.text(`${A} ${slot} lab_count`)).join(' ');
/**
 * Read from the client's services, so it also proves that a change on the server has arrived.
 */
const held = (type: RewardType) => ServiceHub.item.getItemNumByTypeAndId(type, -1);

async function open(game: TestGame, args?: number | [number, number]) {
  const view = await game.open(A, args);
  await game.settle();
  return view;
}
/**
 * A tap in the picker toggles: a hero who is in comes out, one who is out goes in. `places`
 * therefore depend on what the altar has put in already.
 */
async function pick(game: TestGame, slot: number, ...places: number[]) {
  await game.tap(`${A} list_cost[${slot}] img_bg`);
  for (const place of places) await game.tap(`StarUpSelectLayer list_array[${place}] img_bg`);
  await game.tap('StarUpSelectLayer btn_select');
  await game.seeNoMore('StarUpSelectLayer');
}
async function takeRewards(game: TestGame) {
  // The list is read before the tap that closes its view.
  const rewards = (await game.view('RewardLayer')).list_array.array;
  await game.tap({ x: 320, y: 200 });
  await game.seeNoMore('RewardLayer');
  return rewards;
}

describe('the altar', () => {
  it('shows one page at a time, and the first open one in place of a closed one', async () => {
    const game = await testGame('new');
    // The tab asked for is closed to a new player. Fusion opens instead, yet still with the hero
    // who was named.
    const view = await open(game, [AltarTab.GJJT, HUANG]);
    expect([pages(game), game.text(`${A} box_target lab_name`), view.btn_info.visible]).toEqual([
      ['AltarWJRHLayer'],
      '黄忠',
      false,
    ]);
    expect(game.find(`${A} img_type4`)).toBeUndefined();
    // Going back and forth would leave a second page in the host if the former one were not
    // removed.
    for (const tab of [2, 3, 2]) await game.tap(`${A} img_type${tab}`);
    // Fusion is not on show, so this call has to pass without effect.
    view.FlushStarUp(['anybody'], 0);
    expect(pages(game)).toEqual(['AltarWJXJLayer']);
    await game.tap(`${A} btn_info`);
    await game.see('DescribeInfoLayer');
  });

  it('is where a full hero bag leads, and it leads on to the hero shop', async () => {
    const game = await testGame('middle');
    // The error for a full bag raises a prompt, whose `btn_no` leads to the sacrifice of heroes.
    showErrorMsg(Result.HeroCountUpper);
    await game.tap('PromptBoardLayer btn_no');
    await game.tap(`${A} AltarWJXJLayer btn_wujiangshop`);
    await game.see('ShopLayer');
  });

  it.each([
    [RewardType.TYPE_武将精魄, 'AltarWJXJLayer'],
    [RewardType.TYPE_将点魂, 'AltarSPXJLayer'],
  ])('is the way to currency %i', async (type, page) => {
    const game = await testGame('new');
    ServiceHub.ui.showTipGo({ type, id: -1 });
    await game.tap('btn_go');
    await game.see(`${A} ${page}`);
  });
});

describe('fusion', () => {
  it('is reached from the hero view, and raises a fighter from four stars to six', async () => {
    const game = await testGame('new');
    // The first fusion uses one more `MULAN` and the four `ZHANG`; the second uses the `MULAN + 1`
    // and the four `BAI`.
    give(game, MULAN);
    give(game, ZHANG, 4);
    give(game, MULAN + 1);
    give(game, BAI, 4);
    const { heros } = await game.ask(HerosRequest);
    // The copy just given has the same `dataId`, so `duty` tells the fighter from it.
    const mulan = heros.find(({ dataId, duty }) => dataId === MULAN && duty)!;
    game.onServer((player) => Object.assign(player.hero(mulan.code), { level: 10 }));
    await game.settle();
    const power = ServiceHub.player.info.power;
    await game.open('RoleLayer', [mulan, [...heros], heros, RoleTab.STAR_UP]);
    await game.tap('RoleLayer box_altar');
    await game.seeNoMore('RoleLayer');
    await game.see(`${A} img_type1 img_red`);
    await game.see(`${A} btn_wei img_red`);
    expect(game.find(`${A} btn_shu img_red`)).toBeUndefined();
    expect([game.text(`${A} box_target lab_name`), counts(game)]).toEqual(['花木兰', '1/1 0/1 4/4']);

    await game.tap(`${A} btn_ronghe`);
    await game.pass(100);
    // The copy's slot is still empty, and the altar answers with an error instead of rewards.
    expect(game.toasts).toEqual([getErrorMsg(Result.HeroStarFail)]);
    await pick(game, 0, 0);
    await game.tap(`${A} btn_ronghe`);
    expect(await takeRewards(game)).toMatchObject([{ id: MULAN + 1, star: 5 }]);
    expect(ServiceHub.player.info.getHeroInFormat(mulan.code)).toMatchObject({ dataId: MULAN + 1, star: 5 });
    expect(ServiceHub.player.info.power).toBeGreaterThan(power);

    // The target list counts what is at hand, 1 + 1 + 4 = 6, while the slots count what has been
    // put in. The four `BAI` don't go in by themselves as the `ZHANG` did.
    expect([game.text(`${A} list_target[0] lab_prg`), counts(game)]).toEqual(['6/6', '1/1 0/1 0/4']);
    await pick(game, 0, 0);
    await pick(game, 1, 0, 1, 2, 3);
    await game.tap(`${A} btn_ronghe`);
    expect(await takeRewards(game)).toMatchObject([{ id: MULAN + 1, star: 6 }]);
    // Ten heroes were given and each fusion spent five, which leaves the three that the account
    // began with.
    expect(game.onServer(({ roster }) => roster.heroes.length)).toBe(3);
    await game.seeNoMore(`${A} img_type1 img_red`);
    await game.seeNoMore(`${A} btn_all img_red`);
  });

  it('lets the copy that it has put in be exchanged, though that is locked', async () => {
    const game = await testGame('new');
    const [, copy] = give(game, HUANG, 2);
    game.onServer(({ roster }) => {
      // Second from the end is the first of the two just given, the one that the altar will put in
      // as the target.
      roster.heroes.at(-2)!.lock = true;
    });
    give(game, HUANG, 1);
    give(game, ZHANG, 4);
    await open(game, [AltarTab.WJRH, HUANG]);
    await game.tap(`${A} img_target[0] img_bg`);
    // Place 0 is the locked hero: out, in again, and out, which shows that the lock doesn't bar
    // the way back. Then place 1, the second `HUANG`, goes in.
    for (const place of [0, 0, 0, 1]) await game.tap(`StarUpSelectLayer list_array[${place}] img_bg`);
    await game.tap('StarUpSelectLayer btn_select');
    await game.seeNoMore('StarUpSelectLayer');
    await pick(game, 0, 0);
    await game.tap(`${A} btn_ronghe`);
    expect(game.sent(HeroStarUpRequest)).toMatchObject([{ code: copy }]);
  });

  it('puts in only free plain heroes, and leaves out whom the player took out', async () => {
    const game = await testGame('new');
    const [raised, copy] = give(game, HUANG, 2);
    // This one is locked and raised, so it must not be put in beside the four plain ones that
    // follow.
    give(game, ZHANG, 1, { lock: true, level: 30 });
    const plain = give(game, ZHANG, 4);
    await open(game, [AltarTab.WJRH, HUANG]);
    expect(counts(game)).toBe('1/1 0/1 4/4');
    // Place 1 is the first of the plain four, and the tap takes it out.
    await pick(game, 1, 1);
    await pick(game, 0, 0);
    // The gap stays at 3/4 after another slot has been filled: the altar does not put the hero
    // back.
    expect(counts(game)).toBe('1/1 1/1 3/4');
    await game.tap(`${A} btn_ronghe`);
    // The expense names the copy and the three plain heroes that were left in, without the locked
    // one.
    expect(game.sent(HeroStarUpRequest)).toMatchObject([{ code: raised, expend: [copy, ...plain.slice(1)] }]);
  });

  it.each([
    [2, '6/7', '2/3'],
    [3, '7/7', '3/3'],
  ])('counts an entry of goods as one, with %i of the three that it asks', async (have, progress, count) => {
    const game = await testGame('new');
    // No target of ours asks for goods, so this one is made to.
    const goods = { type: RewardType.TYPE_ITEM, id: Item.starStone, count: 3 };
    const entry = { conditionType: StarCostType.ITEM, heroId: -1, raceId: -1, starLv: 0, ...goods };
    const table = HeroMgr.getTable('HERO_ADVANCED');
    // Bound before the spy is set, since the mock would otherwise call itself.
    const rowOf = table.getCfg.bind(table);
    const dearer = vi.spyOn(table, 'getCfg').mockImplementation((key) => {
      const row = rowOf(key);
      // The row is copied with one more cost, so the table's own data stays as it is.
      return row?.heroid === HUANG ? { ...row, starCost: [...row.starCost, entry] } : row;
    });
    // Runs even if an expectation fails, so that later tests get the usual row back.
    onTestFinished(() => dearer.mockRestore());
    give(game, HUANG, 2);
    give(game, ZHANG, 4);
    await game.gm(`addGoods_${goods.type}_${goods.id}_${have}`);
    await open(game, [AltarTab.WJRH, HUANG]);
    const cells = game.findAll(`${A} list_target lab_prg`) as Label[];
    // Target, copy and four heroes make 6, and the three stones together add one. With two stones
    // the entry does not count, hence 6/7.
    expect(cells.map(({ text }) => text)).toContain(progress);
    expect(game.text(`${A} list_cost[2] lab_count`)).toBe(count);
    expect(game.find(`${A} btn_wei img_red`) !== undefined).toBe(have === 3);
    await game.tap(`${A} list_cost[2] img_bg`);
    // Goods are not chosen one by one, so a tap on their slot opens no picker.
    expect(game.find('StarUpSelectLayer')).toBeUndefined();
  });

  it('does not take a hero that has risen already as the copy', async () => {
    const game = await testGame('new');
    give(game, HUANG + 1, 1, { star: 6 });
    await open(game, [AltarTab.WJRH, HUANG + 1]);
    // The one hero at hand has six stars already, so even the target's slot stays empty. The tap
    // below is then refused without a request.
    expect(counts(game)).toBe('0/1 0/1 0/4');
    await game.tap(`${A} btn_ronghe`);
    expect([game.toasts, game.sent(HeroStarUpRequest)]).toEqual([[getErrorMsg(Result.HeroStarFail)], []]);
  });
});

describe('sacrifice', () => {
  const put = (game: TestGame) => game.text(`${A} lab_putnum`);
  const tapHero = (game: TestGame, place: number) => game.tap(`${A} list_wujiang[${place}] img_bg`);
  const quick = (game: TestGame) => game.tap(`${A} btn_quick`);

  it('takes ten heroes at most, quickly those of the camp on show, and gives what it listed', async () => {
    const game = await testGame('new');
    const [seated] = give(game, JING, 9);
    give(game, TIGER, 4);
    // The first `JING` gets a seat on the platform, which keeps it from being sacrificed.
    game.onServer((player) => Object.assign(platformOf(player).slots[0]!, { hero: seated }));
    await open(game, AltarTab.WJXJ);
    await game.tap(`${A} btn_xianji`);
    await tapHero(game, 0);
    await game.tap(`${A} btn_wei`);
    await quick(game);
    // The label counts all nine `JING`, but eight go in because one is seated.
    expect([put(game), game.text(`${A} lab_xianjinum`)]).toEqual(['已放入英雄:8/10', '可献祭英雄:9']);
    await game.tap(`${A} btn_shu`);
    // Two places are left, so two of the four `TIGER` go in. The tap on another then meets the
    // limit of ten.
    await quick(game);
    await tapHero(game, 3);
    // In order: a sacrifice with nothing put in, the tap on the seated hero, and the tap beyond
    // ten.
    expect(game.toasts).toEqual([UIText.TEXT_ALTAR_INFO10, UIText.TEXT_XTWD_TIP_9, UIText.TEXT_ALTAR_INFO13]);
    // With the camp's heroes in, the same button takes them out again, from 10 back to 8.
    await quick(game);
    expect(put(game)).toBe('已放入英雄:8/10');

    await game.tap(`${A} btn_xianji`);
    await game.settle();
    const listed = (await game.view('AltarShowLayer')).list_array.array;
    await game.tap('AltarShowLayer btn_xianji', 2);
    // The rewards must match in type and number what the dialog listed before.
    expect(await takeRewards(game)).toMatchObject(listed!.map(({ type, number }) => ({ type, number })));
    // Eight heroes at 10 each give 80.
    expect([held(RewardType.TYPE_武将精魄), put(game)]).toEqual([80, '已放入英雄:0/10']);
    expect([game.sent(AltarHeroDoRequest).length, game.find('AltarShowLayer')]).toEqual([1, undefined]);
  });

  it('asks before a hero of ten stars goes, and tells once when it is refused', async () => {
    const game = await testGame('new');
    const [high] = give(game, GUAN_10);
    await open(game, AltarTab.WJXJ);
    await quick(game);
    await tapHero(game, 0);
    await game.tap(`${A} btn_shu`);
    await game.tap(`${A} btn_xianji`);
    await game.tap('AltarShowLayer btn_xianji');
    // The hero of ten stars waits for a yes in the prompt, so nothing has been sent.
    expect(game.sent(AltarHeroDoRequest)).toEqual([]);
    // The lock is set on the server after the hero was put in, which makes the server refuse the
    // request.
    game.onServer((player) => Object.assign(player.hero(high!), { lock: true }));
    await game.tap('PromptBoardLayer btn_ok');
    await game.pass(100);
    expect(game.toasts).toEqual([UIText.TEXT_ALTAR_INFO15, getErrorMsg(Result.AltarHeroForbid)]);
    // After a refusal the dialog stays open.
    await game.see('AltarShowLayer');
  });

  it('whose reply goes down with the socket is made once, and shown', async () => {
    const game = await testGame('new');
    give(game, JING, 12);
    await open(game, AltarTab.WJXJ);
    await quick(game);
    await game.tap(`${A} btn_xianji`);
    await game.settle();
    // The server carries out the sacrifice, but its reply is lost one time.
    game.server.game.mischief.start('closeBeforeReply', { times: 1 });
    await game.tap('AltarShowLayer btn_xianji');
    expect(await takeRewards(game)).toMatchObject([{ number: 100 }]);
    // Ten of twelve are gone, for 10 each. The two left and the 100 held show that it was not made
    // twice.
    expect([game.text(`${A} lab_xianjinum`), held(RewardType.TYPE_武将精魄)]).toEqual(['可献祭英雄:2', 100]);
  });

  it('by one button takes the low heroes, and says so when there are none', async () => {
    const game = await testGame('new');
    give(game, JING, 12);
    await open(game, AltarTab.WJXJ);
    await game.tap(`${A} btn_autoxianji`);
    await game.tap('AltarShowLayer btn_xianji');
    // All twelve go at once, 12 * 10 = 120: the limit of ten does not hold for this button.
    expect(await takeRewards(game)).toMatchObject([{ number: 120 }]);
    await game.tap(`${A} btn_autoxianji`);
    await game.tap('AltarShowLayer btn_xianji');
    // The second confirmation finds no low hero and brings a tip, so the count of requests stays
    // at 1.
    expect([game.toasts, game.sent(AltarHeroOneButtonDoRequest).length]).toEqual([[UIText.TEXT_ALTAR_TIP1], 1]);
  });

  it('counts shards between none and all that are owned', async () => {
    const game = await testGame('new');
    await game.gm(`addGoods_${RewardType.TYPE_碎片}_${HUANG}_5`);
    await open(game, AltarTab.SPXJ);
    const shown = [];
    // Five shards are owned. Nothing is chosen for the first two taps, so they leave 0; choosing
    // gives 1, adding 2, the maximum 5. A further add stays at 5, and reducing gives 4.
    for (const node of [
      'btn_max',
      'btn_jianghunxianji',
      'list_jianghun[0] img_bg',
      'btn_add',
      'btn_max',
      'btn_add',
      'btn_reduce',
    ]) {
      await game.tap(`${A} ${node}`);
      shown.push(game.text(`${A} lab_selectnum`));
    }
    expect([shown.join(''), game.toasts.at(-1)]).toEqual(['0012554', UIText.TEXT_ALTAR_INFO11]);
    await game.tap(`${A} btn_jianghunxianji`);
    await game.tap('AltarShowLayer btn_xianji');
    await takeRewards(game);
    // Four shards at 3 each bring 12, and one of the five is left.
    expect([held(RewardType.TYPE_将点魂), game.text(`${A} list_jianghun[0] lab_prg`)]).toEqual([12, '1/30']);
    // The count starts again from 0 after a sacrifice.
    expect(game.text(`${A} lab_selectnum`)).toBe('0');
  });
});
