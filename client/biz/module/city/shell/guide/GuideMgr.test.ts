/*
 * Covers when GuideMgr lets an offer or the guide appear by itself. The first tests replace
 * showView with a mock, raise the events and count the views asked for; the last two let the real
 * views open and close. Days and timers are moved forward by the test game, so the once-a-day
 * marks and the delay can be checked without waiting.
 */
import { expect, test, vi } from 'vitest';
import { ActType } from '../../../../../../protocol/enums/activity';
import { RewardType } from '../../../../../../protocol/enums/reward';
import { testGame } from '../../../../../../tests/testGame';
import { GameConfig } from '../../../../../core/config/GameConfig';
import { GameEvent, SpecialEvent } from '../../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../../core/events/SystemEvents';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { GameData } from '../../../../../core/state/GameData';
import { Node } from '../../../../../engine/nodes/node';

/** With these activities open; `opened` takes out what the service has asked to show since. */
async function play(...activities: number[]) {
  const game = await testGame('new');
  for (const type of activities) GameData.ActStatus[type] = 1;
  // Nothing really opens, so no offer is ever found on the stage and the next one is never held
  // back by it.
  const { mock } = vi.spyOn(ServiceHub.ui, 'showView').mockReturnValue(null);
  // Taking the calls out empties the record, so each check sees just what came since the one
  // before.
  return { game, opened: () => mock.calls.splice(0) };
}
const raise = (name: string, args?: object) => SystemEvents.event(GameEvent.SPECIAL_EVENTS, { name, args });

test('the one-yuan gift greets once a day, and not under the guide', async () => {
  const { game, opened } = await play(ActType.TYPE_一元礼包);
  const start = () => {
    GameData.ActStatus[ActType.TYPE_一元礼包] = 1;
    SystemEvents.event(GameEvent.GAME_START_LATER);
    return opened().length;
  };
  await game.leap('day');
  // A visible node in this place is enough for GuideMgr to believe that the guide is running.
  Object.assign(GameData, { newTaskLay: new Node() });
  expect(start()).toBe(0);
  Object.assign(GameData, { newTaskLay: null });
  expect([start(), start()]).toEqual([1, 0]);
  await game.leap('day');
  expect(start()).toBe(1);
});

// The first row meets all conditions; each of the others breaks one: the level, the VIP
// experience, the payment.
test.each([
  [13, 0, true, 1],
  [14, 0, true, 0],
  [13, 60, true, 0],
  [13, 0, false, 0],
])(
  'level %i with VIP experience %i and payment %s offers the first charge %i times',
  async (level, vipExp, isCanPay, times) => {
    const { opened } = await play(ActType.TYPE_超值首充);
    Object.assign(ServiceHub.player.info, { level, vipExp });
    GameConfig.isCanPay = isCanPay;
    raise(SpecialEvent.FIRTST_CHARGE);
    expect(opened()).toEqual(Array(times).fill(['ActCJSCLayer']));
  },
);

test('materials on sale are recommended once a day each, and a growth gift after its last event', async () => {
  const { TYPE_材料特惠: deal, TYPE_养成礼包: growth, TYPE_等级礼包限时: timed } = ActType;
  const { game, opened } = await play(deal, growth);
  const [gold, jade, other] = [
    { type: RewardType.TYPE_GOLD, id: -1 },
    { type: RewardType.TYPE_ITEM, id: 101 },
    { type: RewardType.TYPE_ITEM, id: 102 },
  ];
  GameData.ActStatus[timed] = 0;
  raise(SpecialEvent.ACTIVITY_RECOMMEND, { acttype: timed });
  // The second gold is stopped by the mark of the day, and item 102 is not among the materials on
  // sale, which leaves gold and jade.
  for (const item of [gold, gold, other, jade]) raise(SpecialEvent.ACTIVITY_RECOMMEND, { acttype: deal, item });
  expect(opened()).toEqual([gold, jade].map((item) => ['ActRecommendLayer', { acttype: deal, item }]));

  // The second event comes after 1000 ms and starts the wait of 2500 ms again. At 2400 ms after it
  // nothing is shown yet, though 3400 ms have passed since the first; another 200 ms bring the one
  // offer.
  for (const wait of [1000, 2400]) {
    raise(SpecialEvent.ACTIVITY_RECOMMEND, { acttype: growth });
    await game.pass(wait);
  }
  expect(opened()).toEqual([]);
  await game.pass(200);
  expect(opened()).toEqual([['ActRecommendLayer', { acttype: growth }]]);
});

test('the notice of level 13 is followed by the first charge, and a lack of gold by its deal', async () => {
  const game = await testGame('new');
  await game.gm('levelUp_13');
  (await game.view('LevelUpLayer')).close();
  (await game.view('ActCJSCLayer')).close();

  await game.open('RoleBagLayer');
  await game.tap('RoleBagLayer roleArray[0]');
  await game.tap('RoleLayer btn_levelup');
  await game.see('ActRecommendLayer');
});

test('the first ten-pull on a device calls the guide, once for each player', async () => {
  const game = await testGame('new');
  const startsTalk = async () => {
    // Set before each run, so the runs start from the same guide state and differ in the player
    // code that is stored.
    GameData.gameGuide = { guildid: 1, changename: 1 };
    raise(SpecialEvent.FIRST_SUMMON_END);
    await game.pass(500);
    const isTalking = game.find('GameGuideLayer') !== undefined;
    // The stored code has to outlive the reload, or the second run would start the talk again.
    await game.reload();
    return isTalking;
  };
  expect([await startsTalk(), await startsTalk()]).toEqual([true, false]);
  await game.logOut();
  await game.logIn('new.other');
  expect(await startsTalk()).toBe(true);
});
