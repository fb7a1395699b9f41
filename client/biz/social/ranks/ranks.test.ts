/*
 * Plays the ranking screens through a test game: from the preview cards to a ranking, worship,
 * milestone rewards and an empty board. The tests tap named nodes, then compare what is shown with
 * what was sent or with the server's own answer. Each one starts its own game with an account
 * suited to the case. Order matters within a test, since later steps build on what earlier taps
 * claimed or opened.
 */
import { expect, test, vi } from 'vitest';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { Result } from '../../../../protocol/enums/result';
import { RankType } from '../../../../protocol/enums/social';
import {
  ArenaRankRequest,
  ConquestProgressRankWorshipRequest,
  RankProgressRewardDrawRequest,
  TowerRankWorshipRequest,
} from '../../../../protocol/messages';
import { campaignRanks } from '../../../../server/rules/social/serverRanks';
import { testGame } from '../../../../tests/testGame';
import { getIsRed } from '../../../core/general/redPoints';

test('from the city to the first of the tower, who is worshipped once a day', async () => {
  const game = await testGame('middle');
  await game.tap('MainCityView btn_rank');
  expect(game.text('RankPreviewLayer list_preview[0] lab_info')).toMatch(/^进度:第\d+战$/);
  // Remembered from the card, to prove that the ranking opened by the tap has the same leader.
  const leader = game.text('RankPreviewLayer list_preview[1] lab_name');
  await game.tap('RankPreviewLayer list_preview[1] img_bg');
  expect(game.text('RankLayer lab_onename')).toBe(leader);
  expect(game.text('RankLayer lab_selfinfo')).toBe('42');
  // The third row shows rank 4, so the rows begin at rank 2; the first is shown apart from them,
  // in lab_onename.
  expect(game.text('RankLayer list_array[2] lab_rank')).toBe('4');

  expect(getIsRed(RedPointId.排行榜_膜拜_修炼塔)).toBe(true);
  await game.tap('RankLayer btn_worship', 2);
  await game.see('RewardLayer');
  // Only one request may go out, despite the 2 passed to the tap.
  expect(game.sent(TowerRankWorshipRequest)).toHaveLength(1);
  expect(getIsRed(RedPointId.排行榜_膜拜_修炼塔)).toBe(false);
  const view = await game.view('RankLayer');
  expect(view.btn_worship.disabled).toBe(true);
  await game.leap('day');
  // Waits for the open view to enable the button by itself after the day has changed; it is not
  // reopened.
  await game.until(() => !view.btn_worship.disabled);
});

test('the kind decides what is shown, and the first cannot worship themselves', async () => {
  const game = await testGame('all');
  await game.open('RankLayer', [RankType.TYPE_ZHANLI]);
  await game.see('RankLayer btn_reward');
  // This account leads the power ranking, which is what takes the worship button away in the next
  // check.
  expect(game.text('RankLayer lab_onename')).toBe(game.text('RankLayer lab_selfname'));
  expect(game.find('RankLayer btn_worship')).toBeUndefined();
  await game.tap('RankLayer list_type[2] img_frame');
  // The arena shows a plain score, so the label can be compared with the number the server gives.
  expect(game.text('RankLayer lab_selfinfo')).toBe(`${(await game.ask(ArenaRankRequest)).my!.score}`);
  // The arena's entry in RANK_KINDS has no reward badge, and its page offers no reward button.
  expect(game.find('RankLayer btn_reward')).toBeUndefined();
  await game.tap('RankLayer list_array[0] img_frame');
  await game.see('PersonalInfoLayer');
});

test('a milestone is claimed once, names who came first, and is followed by the next two', async () => {
  const game = await testGame('new');
  const rewards = await game.open('RankRewardLayer', RankType.TYPE_XIULIANTA);
  // The new account is below the opening level, so the button names that level instead of a
  // milestone state.
  expect([game.text('RankRewardLayer lst_array[0] btn_get lab_text')]).toEqual(['10级开启']);
  rewards.close();
  await game.gm('levelUp_12');
  const ranks = await game.open('RankLayer', [RankType.TYPE_XIULIANTA]);
  // At this level only one ranking has opened.
  expect(ranks.list_type.array).toHaveLength(1);
  expect(game.text('RankLayer lab_selfrank')).toBe('未上榜');
  await game.tap('RankLayer btn_reward');
  const { lst_array } = await game.view('RankRewardLayer');
  // The last reached milestone can be claimed (2), and exactly two that are still ahead (1) follow
  // it.
  expect(lst_array.array?.slice(-3)).toMatchObject([{ state: 2 }, { state: 1 }, { state: 1 }]);

  await game.tap('RankRewardLayer lst_array[0] img_frame');
  // The profile is closed again before the claim button beneath is tapped.
  (await game.view('PersonalInfoLayer')).close();
  await game.tap('RankRewardLayer lst_array[0] btn_get', 2);
  await game.closeRewards();
  expect(game.sent(RankProgressRewardDrawRequest)).toHaveLength(1);
  // After the claim the first milestone has moved from 2 to 3, while the second still waits to be
  // claimed.
  expect(lst_array.array?.slice(0, 2)).toMatchObject([{ state: 3 }, { state: 2 }]);
});

test('a ranking that nobody is in has a vacant card, an empty dais and nobody to worship', async () => {
  const game = await testGame('middle');
  // Both ways of reading the campaign board are emptied, while the tower's board keeps its players
  // for the comparison below.
  vi.spyOn(campaignRanks.board, 'places').mockReturnValue([]);
  vi.spyOn(campaignRanks.board, 'seenBy').mockImplementation(({ code }) => ({
    top: [],
    my: { code, score: 0, rank: 0 },
  }));
  await game.open('RankPreviewLayer');
  const card = 'RankPreviewLayer list_preview[0]';
  // showHolder hides the icon of a vacant place, and find gives undefined for it.
  expect([game.text(`${card} lab_name`), game.find(`${card} img_icon`)]).toEqual(['虚位以待', undefined]);
  await game.tap('RankPreviewLayer list_preview[1] img_bg');
  // The tower is opened first so that its dais is visible; switching to the empty campaign then
  // has to hide it and not merely leave it unset.
  await game.see('RankLayer pal_one');
  await game.tap('RankLayer list_type[0] img_frame');
  const { list_array, pal_one, lab_selfrank, lab_selfinfo } = await game.view('RankLayer');
  expect([list_array.array, pal_one.visible, lab_selfrank.text, lab_selfinfo.text]).toEqual([[], false, '未上榜', '']);
  // The server refuses as well, so the rule does not rest on the hidden button alone.
  await expect(game.ask(ConquestProgressRankWorshipRequest, { rank: 1 })).rejects.toThrow(`${Result.ParamError}`);
});
