/*
 * Plays the treasury through a test game with a server behind it, tapping what a player would tap.
 * Each test starts from chosen tokens and diamonds, then compares the texts on screen, the
 * requests sent and the balances on the server. Together they cover the order of payment,
 * interrupted openings, the free draw's return, the score summon and the paid gifts.
 */
import { expect, test } from 'vitest';
import { Item } from '../../../../../../content/tables/goods/itemIds';
import { RewardType } from '../../../../../../protocol/enums/reward';
import { NiuBeeTreasureDrawRequest as Draw, NiuBeeTreasureScoreDrawRequest } from '../../../../../../protocol/messages';
import { owned } from '../../../../../../server/rules/goods/goods';
import { type TestGame, testGame } from '../../../../../../tests/testGame';
import { purchase } from '../../../../../../tests/testPurchase';

const VIEW = 'ShenQiTreasureLayer';
const { TYPE_DIAMOND, TYPE_ITEM } = RewardType;

/**
 * Reads the server's balances, tokens first and diamonds second.
 */
const funds = (game: TestGame) =>
  game.onServer((player) => [owned(player, TYPE_ITEM, Item.artifactToken), owned(player, TYPE_DIAMOND, -1)]);
const texts = (game: TestGame, ...names: string[]) => names.map((name) => game.text(`${VIEW} ${name}`));

/**
 * Writes the balances straight into the server's player, then reloads so that the client starts
 * from them. The score of 960 is 40 short of a summon.
 */
async function treasury(tokens: number, diamonds: number): Promise<TestGame> {
  const game = await testGame('rich');
  game.onServer(({ bag, purse }) => {
    bag[TYPE_ITEM]![Item.artifactToken] = tokens;
    purse[TYPE_DIAMOND] = diamonds;
    purse[RewardType.TYPE_神器召唤积分] = 960;
  });
  await game.reload();
  await game.tap('MainCityView btn_sqbk');
  await game.see(`${VIEW} btn_one`);
  return game;
}

test('the free draw, then tokens, then diamonds for the missing ones', async () => {
  const game = await treasury(3, 400);
  await game.see(`${VIEW} btn_one img_red`);
  await game.tap(`${VIEW} btn_one`, 2);
  await game.tap(`${VIEW} btn_five`);
  await game.tap('RewardLayer btn_ok');
  // The tap on five draws came while the gate was opening and was turned away, so one request went
  // out. The free draw cost nothing.
  expect([game.sent(Draw).length, funds(game)]).toEqual([1, [3, 400]]);
  // Three tokens cover one draw but not five, and the draw raised the score from 960 to 980.
  expect(texts(game, 'lab_cost1', 'lab_cost5', 'lab_score')).toEqual(['1', '880', '980/1000']);

  await game.tap(`${VIEW} btn_five`);
  await game.tap('PromptBoardLayer btn_ok');
  await game.see('RewardLayer');
  // The 3 tokens are spent and the 2 missing draws cost 2 * 176 = 352 of the 400 diamonds. With no
  // token left, a single draw is now priced in diamonds.
  expect([funds(game), texts(game, 'lab_token', 'lab_cost1')]).toEqual([
    [0, 48],
    ['0', '176'],
  ]);
  expect((await game.view('RewardLayer')).btn_10times.label).toBe('寻宝五次');

  await game.tap('RewardLayer btn_10times');
  await game.tap('PromptBoardLayer btn_ok');
  await game.see('TipGoLayer');
  // Five more draws would need 880 diamonds against 48, so confirming yields a message and no
  // third request.
  expect([game.sent(Draw).length, game.toasts]).toEqual([2, ['仙玉不足']]);
});

test('neither closing nor another tab during the opening leaves the buttons dead', async () => {
  const game = await treasury(20, 0);
  await game.tap(`${VIEW} btn_five`);
  await game.tap(`${VIEW} close`);
  await game.pass(3000);
  // Closing dropped the waiting rewards, so no layer opens later.
  expect(game.find('RewardLayer')).toBeUndefined();
  await game.open(VIEW);
  await game.tap(`${VIEW} btn_five`);
  await game.tap(`${VIEW} list_tab[1]`);
  await game.see('RewardLayer');
  // Both draws were paid, 20 - 5 - 5 = 10, also the one whose opening was cut short.
  expect(funds(game)).toEqual([10, 0]);
});

test('at midnight the free draw comes back', async () => {
  // With nothing to pay with, the first draw can only be the free one.
  const game = await treasury(0, 0);
  await game.tap(`${VIEW} btn_one`);
  await game.tap('RewardLayer btn_ok');
  expect(game.find(`${VIEW} lab_free`)).toBeUndefined();
  await game.leap('day');
  await game.see(`${VIEW} lab_free`);
});

test('the score of draws buys a summon', async () => {
  const game = await treasury(5, 0);
  await game.tap(`${VIEW} btn_score`);
  await game.tap('ShenQiScoreSummonLayer btn_summon');
  // At 960 the summon is refused on the client, so no request leaves.
  expect([game.toasts, game.sent(NiuBeeTreasureScoreDrawRequest)]).toEqual([['神器召唤积分不足'], []]);
  await game.tap('ShenQiScoreSummonLayer close');
  await game.tap(`${VIEW} btn_five`);
  await game.tap('RewardLayer btn_ok');
  await game.tap(`${VIEW} btn_score`);
  await game.tap('ShenQiScoreSummonLayer btn_summon');
  await game.see('RewardLayer');
  // Five draws add 100, and the summon takes 1000: 960 + 100 - 1000 = 60.
  expect(texts(game, 'lab_score')).toEqual(['60/1000']);
  expect((await game.view('ShenQiScoreSummonLayer')).btn_summon.gray).toBe(true);
});

test('each of the three pages delivers what is paid, and counts it', async () => {
  const game = await treasury(0, 0);
  await game.tap(`${VIEW} btn_gift`);
  await purchase(game, 'ShenQiGiftLayer btn_buy');
  await game.see('ShenQiGiftLayer img_got');
  await game.tap('ShenQiGiftLayer close');
  expect(texts(game, 'lab_token')).toEqual(['10']);

  await game.tap(`${VIEW} list_tab[1]`);
  // The gift page sits inside the treasury's view, so its button is found under that name.
  await purchase(game, `${VIEW} btn_buy`);
  expect(texts(game, 'lab_limit')).toEqual(['限购:2/3']);

  await game.tap(`${VIEW} list_tab[2]`);
  await purchase(game, `${VIEW} list_gift[3] btn_buy`);
  await game.see(`${VIEW} list_gift[3] img_sold`);
  // The account began with neither tokens nor diamonds, so both balances come from the three
  // purchases; the first pack alone brought 10 of the 50 tokens.
  expect([texts(game, 'list_gift[3] lab_limit'), funds(game)]).toEqual([['限购1个（0/1）'], [50, 300 + 1280 + 3280]]);
});
