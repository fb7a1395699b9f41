/** Each button of the two halls' events leads to its view, and back. */
import { expect, test } from 'vitest';
import { testGame } from '../testGame';

const GUILD = 'MainMenuLayer btn_gang';
const GLORY = 'HonorMainLayer';

// Each row gives a view, the path whose tap opens it, and its buttons with the view that each of
// them opens.
test.each<[view: string, entrance: string, ways: Record<string, string>]>([
  [
    'GangBattleMapLayer',
    'GangMainLayer btn_battle',
    {
      btn_duizhen: 'GangBattleVSLayer',
      btn_atklog: 'GangBattleAtkLogLayer',
      btn_reward: 'GangBattleRewardListLayer',
      btn_rank: 'GangBattleRankLayer',
    },
  ],
  ['GangManagerLayer', 'GangMainLayer btn_manage', { btn_rank: 'GangRankLayer' }],
  [
    'WorldBossLayer',
    `${GLORY} list_modes[1] img_bg`,
    { btn_rankReward: 'WorldBossRankRewardLayer', btn_reward: 'WorldBossRewardLayer' },
  ],
  ['HscbMainLayer', `${GLORY} list_modes[3] img_bg`, { btn_rank: 'HscbRankLayer' }],
])('%s', async (view, entrance, ways) => {
  const game = await testGame('rich');
  // The guild battle has begun by one o'clock on this day, so its map has something to show.
  await game.leapToWeekday(0, 13);
  await (entrance.startsWith(GLORY) ? game.open(GLORY) : game.tap(GUILD));
  await game.tap(entrance);
  for (const [button, opened] of Object.entries(ways)) {
    await game.tap(`${view} ${button}`);
    await game.tap(`${opened} close`);
    // The closed view has to be gone before the next button of the view below is tapped.
    await game.seeNoMore(opened);
  }
  await game.see(view);
  // A button that is refused would answer with a toast.
  expect(game.toasts).toEqual([]);
});
