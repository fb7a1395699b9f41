/*
 * Plays summoning through against a test game whose server state can be read and changed directly.
 * circle() sets up a purse and opens the summon view, watch() taps the rare heroes away until the
 * result can be closed, and funds() reads what the server has left. The tests compare what the
 * screen shows with the server's replies and with the number of requests sent, so a refusal counts
 * as such only if nothing went out.
 */
import { expect, test, vi } from 'vitest';
import { Item } from '../../../../../content/tables/goods/itemIds';
import { RewardType } from '../../../../../protocol/enums/reward';
import { SummonPoolType } from '../../../../../protocol/enums/shop';
import { GachaHeroRequest, GachaHeroResponse } from '../../../../../protocol/messages';
import { owned } from '../../../../../server/rules/goods/goods';
import { addHero, heroRoom } from '../../../../../server/rules/hero/heroes';
import { rewardShare } from '../../../../../server/rules/hero/heroShares';
import { guideOf } from '../../../../../server/rules/player/guide';
import { type TestGame, testGame } from '../../../../../tests/testGame';
import { Channel, ChannelType } from '../../../../core/config/Channel';
import { DataEvents } from '../../../../core/events/DataEvents';
import { GameEvent } from '../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../core/events/SystemEvents';
import { layerIsInStage } from '../../../../core/general/layerIsInStage';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { GameData } from '../../../../core/state/GameData';
import { Node } from '../../../../engine/nodes/node';
import { UI_SHOW_TYPE } from '../../../../ui/tables/UIConst';
import { isRed } from '../../../common/redPoint/isRed';
import { HeroMgr } from '../../main-menu/role/HeroMgr';
import { SummonMgr } from './SummonMgr';

const { TYPE_SUPER, TYPE_TENLIAN, TYPE_PREVIEW } = SummonPoolType;
const { TYPE_DIAMOND, TYPE_ITEM } = RewardType;
const [ONE, TEN] = ['SummonLayer box_special btn_summon1', 'SummonLayer box_special btn_summon10'];
/**
 * The star is read from the last two digits: 2230404 has 4.
 */
const drawn = (...forms: number[]) => forms.map((dataId) => ({ dataId, star: dataId % 100, level: 1 }));

/**
 * Tokens first, then diamonds, as the server holds them.
 */
const funds = (game: TestGame) =>
  game.onServer((player) => [owned(player, TYPE_ITEM, Item.superSummonToken), owned(player, TYPE_DIAMOND, -1)]);

/**
 * The purse is changed on the server, and the reload brings the client up to date; without it the
 * view would still show the old amounts. Further currencies go into more, keyed by reward type.
 */
async function circle(tokens: number, diamonds: number, more: Record<number, number> = {}): Promise<TestGame> {
  const game = await testGame('rich');
  game.onServer(({ bag, purse }) => {
    bag[TYPE_ITEM]![Item.superSummonToken] = tokens;
    Object.assign(purse, { [TYPE_DIAMOND]: diamonds }, more);
  });
  await game.reload();
  ServiceHub.ui.linkGo('SummonLayer');
  await game.see('SummonLayer lab_count');
  return game;
}

/** Taps each rare hero away as soon as that is allowed, and tells who they were. */
async function watch(game: TestGame): Promise<string[]> {
  const shown: string[] = [];
  // While the result isn't on the stage this compares undefined with false, so an absent view
  // doesn't count as finished.
  const isOver = () => layerIsInStage('SummonShowLayer')?.btn_ok.disabled === false;
  for (;;) {
    // Waits for whichever comes first: the end of the row, or a rare hero whose tip says that it
    // can be tapped away.
    await game.until(() => isOver() || layerIsInStage('SummonEffectLayer')?.lab_tip.visible === true);
    const effect = layerIsInStage('SummonEffectLayer');
    if (!effect) return shown;
    // Noted before the tap, since the same view is filled anew for the next hero.
    shown.push(`${effect.img_new.visible ? 'new ' : ''}${effect.lab_name.text}`);
    await game.tap('SummonEffectLayer img_click');
  }
}

test('a new player takes the free draws, and is then sent for tokens', async () => {
  const game = await testGame('new');
  const isLit = () => isRed('主城_招募建筑');
  expect(isLit()).toBe(true);
  await game.tap((await game.view('MainCityView')).mainCtrl.getBuildingByID(10010)!);
  for (const pool of ['normal', 'special']) {
    await game.tap(`SummonLayer btn_${pool}`);
    expect(game.text(`SummonLayer box_${pool} btn_summon1 lab_num`)).toBe('免费');
    await game.tap(`SummonLayer box_${pool} btn_summon1`);
    await game.tap('SummonLayer img_ani');
    await watch(game);
    // A single draw has no button for drawing again.
    expect(game.find('SummonShowLayer btn_summon')).toBeUndefined();
    await game.tap('SummonShowLayer btn_ok');
  }
  const codes = game.received(GachaHeroResponse).map(({ heros }) => heros[0]!.code);
  // The two newest heroes on the server are those of the two replies, in the same order.
  expect(game.onServer(({ roster }) => roster.heroes.slice(-2).map(({ code }) => code))).toEqual(codes);
  // With the free draws used up the red point is gone and the prices in diamonds appear.
  expect([isLit(), game.text(`${ONE} lab_num`), game.text(`${TEN} lab_num`)]).toEqual([false, '220', '2000']);
  // Lets the countdown fall below 24 hours, so the text begins with 23:59.
  await game.pass(2000);
  expect(game.text('SummonLayer lab_specialtime')).toMatch(/^23:59:\d\d$/);
  expect(game.text('SummonLayer lab_progress')).toBe('16/1000');

  await game.tap('SummonLayer btn_normal');
  await game.tap('SummonLayer box_normal btn_summon1');
  // Still the two requests of the free draws: the third tap ended in a toast and sent nothing.
  expect([game.toasts.at(-1), game.sent(GachaHeroRequest).length]).toEqual(['召唤令不足', 2]);
  // Eight hours later a free draw is due again and the red point returns.
  await game.leap(8 * 3_600_000);
  await game.until(isLit);
});

// The first pack takes 10 of 13 tokens. The second uses the remaining 3 and pays 1400 diamonds for
// the 7 missing, which leaves 2100. The third costs 2000 diamonds, and the last 100 are too few
// for a fourth.
test('ten draws stop at each rare hero, and are paid with tokens, then with diamonds', async () => {
  const game = await circle(13, 3500);
  // Only goes as far as the question; whether to accept is left to the caller.
  const drawAgain = async (cost: string, question: string) => {
    expect(game.text('SummonShowLayer img_valueframe lab_num')).toBe(cost);
    await game.tap('SummonShowLayer btn_summon');
    // The text is broken up by markup, which is removed so that the sentence can be found whole.
    expect((await game.view('PromptBoardLayer')).html_desc.innerHTML.replace(/<[^>]*>/g, '')).toContain(question);
  };
  await game.tap(TEN);
  const shown = await watch(game);
  expect(funds(game)).toEqual([3, 3500]);

  await drawAgain('3/10', '1400(拥有3500)补足');
  await game.tap('PromptBoardLayer btn_ok');
  shown.push(...(await watch(game)));
  expect(funds(game)).toEqual([0, 2100]);
  // Twenty draws hold five stars at least once.
  const rare = game.received(GachaHeroResponse).flatMap(({ heros }) => heros.filter(({ star }) => star >= 4));
  // Names and order must match, so a rare hero skipped or shown twice would be noticed.
  expect(shown).toEqual(rare.map(({ dataId }) => HeroMgr.getCfg(dataId)!.name));

  await drawAgain('2100/2000', '2000(拥有2100)购买英雄修为5000');
  await game.tap('PromptBoardLayer btn_ok');
  await watch(game);
  await drawAgain('100/2000', '不足');
  // Three packs were sent; the refused fourth changed neither the funds nor the count.
  expect([funds(game), game.sent(GachaHeroRequest).length]).toEqual([[0, 100], 3]);
});

test('a pack without room offers a larger hero bag and costs nothing', async () => {
  const game = await circle(10, 0);
  game.onServer((player) => {
    // Fills the bag until there is room for nine heroes, one too few for a pack of ten.
    while (heroRoom(player) > 9) addHero(player, 2110101);
  });
  await game.tap(TEN);
  await game.see('PromptBoardLayer');
  // All ten tokens are still there, and no summon animation has started.
  expect([funds(game), game.find('SummonLayer img_ani')]).toEqual([[10, 0], undefined]);
});

test('every draw of a double tap is shown', async () => {
  const game = await circle(20, 0);
  const view = await game.view('SummonLayer');
  // Both calls are made before any reply has arrived, as in a quick double tap.
  view.onClickSpecial(10);
  view.onClickSpecial(10);
  await game.settle();
  expect(game.received(GachaHeroResponse)).toHaveLength(2);
  // Closing the first result lets the summon view bring up the second, so the replies are watched
  // in turn.
  for (const { heros } of game.received(GachaHeroResponse)) {
    await watch(game);
    // Cell names count from 1, the heroes of a reply from 0.
    const names = heros.map((_, index) => game.text(`SummonShowLayer img_bg${index + 1} lab_name`));
    expect(names).toEqual(heros.map(({ dataId }) => HeroMgr.getCfg(dataId)!.name));
    await game.tap('SummonShowLayer btn_ok');
  }
  expect(view.img_ani.visible).toBe(false);
});

// The 220 diamonds are exactly the price of one draw, so a second draw charged without asking
// would show up in the funds.
test('a free draw whose reply is lost with the line is shown, and no longer offered for nothing', async () => {
  const game = await circle(0, 220);
  // The server carries out the draw but cuts the line once before answering.
  game.server.game.mischief.start('closeBeforeReply', { times: 1 });
  await game.tap(ONE);
  await watch(game);
  await game.tap('SummonShowLayer btn_ok');
  expect(game.text(`${ONE} lab_num`)).toBe('220');
  await game.tap(ONE);
  await game.see('PromptBoardLayer');
  // The second tap has only raised the question; nothing has been paid.
  expect(funds(game)).toEqual([0, 220]);
});

// The score starts at exactly 1000, which fills the bar, and the purchase takes it back to 0.
test('a full score bar buys shards, and too few friendship points buy nothing', async () => {
  const game = await circle(0, 0, { [RewardType.TYPE_招募积分]: 1000, [RewardType.TYPE_友情点]: 950 });
  await game.see('SummonLayer ani_drink');
  await game.tap('SummonLayer btn_drink');
  await game.tap('PublicReceiveLayer btn_receive');
  expect((await game.view('RewardLayer')).list_array.array).toMatchObject([{ id: 8015, num: 50 }]);
  await game.tap('RewardLayer img_click');
  await game.tap('PublicReceiveLayer close');
  expect(game.text('SummonLayer lab_progress')).toBe('0/1000');
  await game.tap('SummonLayer btn_friend');
  await game.tap('SummonLayer box_friend btn_summon10');
  // The one request belongs to the shards; the draw with 950 friendship points was refused before
  // anything was sent.
  expect([game.toasts.at(-1), game.sent(GachaHeroRequest).length]).toEqual(['友情点不足', 1]);
});

test('a hero is new once and cannot be tapped away early; a preview stops at none', async () => {
  const game = await testGame('middle');
  const ended = vi.fn();
  SystemEvents.on(GameEvent.SPECIAL_EVENTS, null, ended);
  const heroes = drawn(2120103, 2230404, 2230404, 2140105);
  await game.open('SummonShowLayer', [TYPE_TENLIAN, heroes, true, 0, [2230404]]);
  await game.until(() => layerIsInStage('SummonEffectLayer') !== undefined);
  // Called straight after opening, while the skill hasn't ended, so it must do nothing; otherwise
  // the first hero would be missing from the list below.
  layerIsInStage('SummonEffectLayer')!.closeDialog();
  // The same hero comes twice, but its id is taken from the new ones at the first show.
  expect(await watch(game)).toEqual(['new 小青', '小青', '关羽']);
  expect(ended.mock.calls).toEqual([[{ name: 'firstSummonEnd' }]]);
  await game.tap('SummonShowLayer img_bg4 img_bg');
  await game.tap('RoleShowInfoLayer close');
  await game.tap('SummonShowLayer btn_ok');

  await game.open('SummonShowLayer', [TYPE_PREVIEW, heroes, false]);
  await game.pass(1000);
  // The preview holds three rare heroes, yet none gets a show, and the count of end events stays
  // at 1.
  expect([await watch(game), ended.mock.calls.length]).toEqual([[], 1]);
});

test('rare heroes wait while the player looks at something else', async () => {
  const game = await testGame('middle');
  await game.open('SummonShowLayer', [TYPE_TENLIAN, drawn(2120103, 2120103, 2230404)]);
  // Opens another dialog over the row. reveal() then keeps asking every 200 ms, and the 3000 ms
  // that follow leave it ample time to go wrong.
  await game.tap('TopMenuLayer btn_chongzhi');
  await game.pass(3000);
  expect(game.find('SummonEffectLayer')).toBeUndefined();
  await game.tap('ChongZhiLayer close');
  expect(await watch(game)).toEqual(['小青']);
});

test('a rare hero who comes while another is shown has a show of its own, and can be closed', async () => {
  const game = await testGame('middle');
  const arrive = (dataId: number) =>
    ServiceHub.ui.showView({
      name: 'SummonEffectLayer',
      args: [[drawn(dataId)[0]!, TYPE_SUPER, false]],
      showType: UI_SHOW_TYPE.TYPE_ADD_CHILD,
    });
  await arrive(2230404);
  await game.see('SummonEffectLayer lab_tip');
  // The view is still open, so initView() has to begin the show itself. It also hides the tip, and
  // seeing it again proves that the second hero has come to rest.
  await arrive(2140105);
  await game.see('SummonEffectLayer lab_tip');
  expect(game.text('SummonEffectLayer lab_name')).toBe('关羽');
  await game.tap('SummonEffectLayer img_click');
  await game.seeNoMore('SummonEffectLayer');
});

test('the guide hears of the end of its draw, and of a refusal', async () => {
  const game = await testGame('new');
  game.onServer((player) => (guideOf(player).text = ''));
  await game.open('SummonLayer', [1]);
  const [SummonEnd, ended] = [vi.fn(), vi.fn()];
  // A visible node as newTaskLay is what makes the result layer take the draw for a guided one.
  Object.assign(GameData, { newTaskLay: Object.assign(new Node(), { SummonEnd }) });
  DataEvents.on(GameEvent.Event_SUMMONEND, game, ended);
  SummonMgr.sendGuideGacha({ type: TYPE_SUPER, num: 1 }, game);
  // The event has come once, after the only hero was shown.
  expect([await watch(game), ended.mock.calls.length]).toEqual([['new 诸葛亮'], 1]);
  layerIsInStage('SummonShowLayer')!.closeDialog();
  // This request is refused, and SummonEnd tells the guide so.
  SummonMgr.sendGuideGacha({ type: TYPE_SUPER, num: 3 }, game);
  await game.settle();
  expect(SummonEnd).toHaveBeenCalledOnce();
});

test('a shared hero shows its reward above the hero, once', async () => {
  const game = await testGame('middle');
  Channel.CUR_CHANNEL = ChannelType.CHANNEL_WX;
  ServiceHub.ui.showView('SummonShowLayer', [TYPE_SUPER, drawn(2140105)]);
  await game.see('SummonEffectLayer img_gold');
  // The server grants the reward while the hero is on the screen, and the reward view opens above
  // it.
  game.onServer((player) => rewardShare(player, 2140105));
  await game.tap('RewardLayer img_click');
  await game.seeNoMore('SummonEffectLayer img_gold');
  // The hero's show has survived the reward and can still be tapped away as usual.
  expect(await watch(game)).toEqual(['关羽']);
});

test('rates lead to the book of heroes, and line-ups unfold', async () => {
  const game = await circle(0, 0);
  await game.tap('SummonLayer btn_formation');
  const { panel_info } = await game.view('RecommendLayer');
  await game.tap('RecommendLayer btn_magnifier');
  // Unfolded, the content is 405 + 4 * 182 = 1133 high, and its second child begins at 405.
  expect([panel_info.contentHeight, panel_info.content.children[1]!.y]).toEqual([405 + 4 * 182, 405]);
  await game.tap('RecommendLayer close');
  await game.tap('SummonLayer btn_info');
  await game.tap('SummonInfoLayer img_xiangqing2');
  await game.tap('SummonRateLayer list_array4[0] img_bg');
  expect(game.text('RoleBookLayer lab_name')).toBe('关羽');
});
