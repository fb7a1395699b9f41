/*
 * Plays payments through a test game and checks what they set off: the totals in the replies, the
 * red points, the way from one page to another, and the windows left over after a change of
 * player. `counts` gathers the totals and `lit` the red points, so that a test can compare each in
 * one step.
 */
import { expect, test } from 'vitest';
import { ActHubType, ActType, CanGet } from '../../../protocol/enums/activity';
import { RedPointId } from '../../../protocol/enums/redPointId';
import * as m from '../../../protocol/messages';
import { type TestGame, testGame } from '../../../tests/testGame';
import { purchase } from '../../../tests/testPurchase';
import { getIsRed } from '../../core/general/redPoints';
import { GameData } from '../../core/state/GameData';
import { ViewMgr } from '../../ui/view/ViewMgr';
import { payAndGoOn } from './parts/tourPayment';

const NINETY_EIGHT_YUAN = 90006;

/**
 * Lit by a single payment of six yuan. `lit` filters in the order of these lists, so the
 * comparisons don't depend on which light came on first.
 */
const BY_SIX_YUAN = [
  '活动_超值首充奖励',
  '活动_每日首充奖励',
  '活动_每日累冲奖励',
  '活动_累冲天数奖励',
  '活动_签到奖励',
] as const;
/**
 * Still dark after six yuan; the second payment lights them.
 */
const BY_MORE = ['活动_月卡奖励', '活动_月卡vip奖励', '活动_征战日志奖励'] as const;
const lit = () => [...BY_SIX_YUAN, ...BY_MORE].filter((name) => getIsRed(RedPointId[name]));

/** Everything that counts payments, as the pages are told of it. */
async function counts(game: TestGame) {
  // Asked for ahead of the object, because `goals` counts only tasks that stand at exactly 600 and
  // can be claimed.
  const { sevengoaltask } = await game.ask(m.ActSevenGoalInfoRequest);
  return {
    vipExp: GameData.gameData.player.vipExp,
    firstCharge: (await game.ask(m.SupFirstInfoRequest)).payamount,
    dailyCharge: (await game.ask(m.ActMrscInfoRequest)).cangetid,
    cards: (await game.ask(m.ActMonthCardInfoRequest)).mcs.map(({ vipexp }) => vipexp),
    sum: (await game.ask(m.ActMrlcInfoRequest)).payamount,
    days: (await game.ask(m.ActPayDayInfoRequest)).paydays,
    log: (await game.ask(m.ActWarLogInfoRequest)).payamount,
    goals: sevengoaltask.filter(({ progress, canget }) => progress === 600 && canget === CanGet.OPEN).length,
    extraSignIn: (await game.ask(m.ActSigninInfoRequest)).cangetpay,
  };
}

// The same totals are expected whether the six yuan buy diamonds or a pack.
test.each([
  { goods: 'diamonds', opener: 'btn_chongzhi', price: 'ChongZhiLayer list_congzhi[0] img_frame' },
  { goods: 'a pack', opener: 'MainCityView btn_czlb', price: 'ActMRLBLayer list_mrlb_mrlblist[0] btn_buy' },
])('six yuan for $goods count everywhere, and light what they earn', async ({ opener, price }) => {
  const game = await testGame('new.payer');
  await game.gm('levelUp_12');
  (await game.view('LevelUpLayer')).close();
  await game.seeNoMore('LevelUpLayer');
  // Day 1 of the sign-in is drawn before paying, since the check below wants every listed light
  // off, that of the sign-in included.
  await game.ask(m.ActSigninDrawRewardRequest, { day: 1 });
  expect([lit(), GameData.gameData.player.vipLvl]).toEqual([[], 0]);

  await game.tap(opener);
  await purchase(game, price);
  await game.seeNoMore('RewardLayer');
  // One payment shows in several units: 600 fen in the amounts, 6 on each card, 60 in `vipExp`.
  expect(await counts(game)).toEqual({
    vipExp: 60,
    firstCharge: 600,
    dailyCharge: [100],
    cards: [6, 6],
    sum: 600,
    days: 1,
    log: 600,
    goals: 2,
    extraSignIn: CanGet.OPEN,
  });
  expect([lit(), GameData.gameData.player.vipLvl]).toEqual([BY_SIX_YUAN, 1]);
  ViewMgr.closeTopZOrderDialog();
  for (const button of ['firstcharge', 'daycharge', 'fuli', 'huodong', 'qrmb'])
    await game.see(`MainCityView btn_${button} img_red`);

  // Pays by id, without a tap on a price.
  await payAndGoOn(game, NINETY_EIGHT_YUAN);
  expect(lit()).toEqual([...BY_SIX_YUAN, ...BY_MORE]);
});

test('a page of the hub that asks for a payment leads to the packs, in the same hub', async () => {
  const game = await testGame('middle');
  await game.open('ActionBgLayer', [ActHubType.TYPE_福利, ActType.TYPE_尊贵月卡]);
  await game.tap('ActionYKLayer list_array[0] btn_chongzhi');
  await game.see('ActionXSQGLayer');
  // The first page must be gone, not just covered, and the switch must leave no warnings.
  expect([game.find('ActionYKLayer'), game.warnings]).toEqual([undefined, []]);
});

test('no window that is kept for its next opening outlives its player', async () => {
  const game = await testGame('middle');
  // The first player pays, so a window carried over to the next one could not pass for a fresh one
  // showing 0元.
  await payAndGoOn(game, NINETY_EIGHT_YUAN);
  const closed = await game.open('ActCJSCLayer', 2);
  await game.tap('ActCJSCLayer close');
  await game.seeNoMore('ActCJSCLayer');
  const open = await game.open('ChongZhiLayer');
  // Closing only puts this window aside; without this check the test would not show that logging
  // out is what destroys it.
  expect(closed.destroyed).toBe(false);

  await game.logOut();
  // Logging out has to destroy both kinds: the window closed earlier and the one still on screen.
  expect([closed.destroyed, open.destroyed]).toEqual([true, true]);
  await game.logIn('new.next');
  const next = await game.open('ActCJSCLayer');
  expect([next.lab_gold.text, next.lab_name1.text]).toEqual(['已充值:0元', '赵云']);
});
