/*
 * Checks the level packages from the client's side, with the server's stock and clock under the
 * test's control. The first test has the guide claim one package in the window and the next in the
 * hub, then follows the button to the campaign. The second lets another player take the last
 * package and then moves past the end of the activity.
 */
import { expect, test } from 'vitest';
import { ActHubType, ActType } from '../../../../protocol/enums/activity';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { Result } from '../../../../protocol/enums/result';
import { ActLevelPackageDrawRewardRequest } from '../../../../protocol/messages';
import { takenPackages } from '../../../../server/features/activity/packs/levelPackages';
import { DAY } from '../../../../server/game/time/periods';
import { TestPlayer } from '../../../../server/testPlayer';
import { testGame } from '../../../../tests/testGame';
import { getIsRed } from '../../../core/general/redPoints';
import { perform } from '../../module/city/shell/guide/actions/GuideActionTable';
import { actionOnTaskId } from '../../module/city/shell/guide/actions/legacySteps';

const WINDOW = 'ActBCSDLayer';
const FIRST_ROW = `${WINDOW} list_array[0]`;
const TAKE_FIRST_PACKAGE = 2001;

test('the guide claims in the window and in the hub, and what is out of reach leads to the campaign', async () => {
  const game = await testGame('new');
  await game.gm('levelUp_12');
  await game.open(WINDOW);
  await game.see(`${FIRST_ROW} btn_go`);
  // The first package has no limit, so the text for the number left is empty.
  expect([game.text(`${FIRST_ROW} lab_title`), game.text(`${FIRST_ROW} lab_num`)]).toEqual(['达到3级（3/3）', '']);
  actionOnTaskId(TAKE_FIRST_PACKAGE);
  await game.closeRewards();
  await game.tap(`${WINDOW} close`);

  await game.open('ActionBgLayer', [ActHubType.TYPE_活动, ActType.TYPE_等级礼包]);
  await game.see('ActionDJLBLayer list_array[0] btn_go');
  perform('bcsd|get@0');
  await game.closeRewards();
  // Exactly two requests were sent, in this order: the guide's step in the window took package 1,
  // the one in the hub package 2.
  expect(game.sent(ActLevelPackageDrawRewardRequest)).toMatchObject([{ id: 1 }, { id: 2 }]);
  expect(getIsRed(RedPointId.活动_等级礼包奖励)).toBe(false);
  // With both packages taken, the first row is one out of reach, so the same button now leads to
  // the campaign and the hub closes.
  await game.tap('ActionDJLBLayer list_array[0] btn_go');
  await game.seeNoMore('ActionBgLayer');
  await game.see('NewWarLayer');
});

test('another player takes the last one, and the month ends', async () => {
  const game = await testGame('new');
  await game.gm('levelUp_12');
  // Package 1 is claimed first so that the red point depends on package 2 alone.
  await game.ask(ActLevelPackageDrawRewardRequest, { id: 1 });
  // Leaves one of package 2 in stock, for the other player to take.
  game.onServer((_player, turn) => Object.assign(takenPackages(turn), { 2: 4999 }));
  expect(getIsRed(RedPointId.活动_等级礼包奖励)).toBe(true);
  const other = await TestPlayer.join(game.server, 'middle');
  await other.ask(ActLevelPackageDrawRewardRequest, { id: 2 });
  other.leave();
  // The red point goes out although this player has asked for nothing since: the other's claim has
  // to reach this client too.
  await game.until(() => !getIsRed(RedPointId.活动_等级礼包奖励));

  await game.open(WINDOW);
  await game.until(() => game.text(`${FIRST_ROW} lab_num`) === '奖励剩余数量:0');
  expect(game.find(`${FIRST_ROW} btn_go`)).toBeUndefined();
  // Returns the rejection matcher, not a result, so each use needs its own awaited toThrow.
  const claim = (id: number) => expect(game.ask(ActLevelPackageDrawRewardRequest, { id })).rejects;
  await claim(2).toThrow(`${Result.ActLevelPackageRecvLimit}`);
  await game.gm('levelUp_15');
  // After thirty days the refusal is that the activity is not open, no longer that the stock is
  // gone.
  await game.leap(30 * DAY);
  await claim(3).toThrow(`${Result.ActNoOpen}`);
});
