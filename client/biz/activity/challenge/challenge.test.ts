/*
 * Plays the challenge against a test server, from the city into fights and through the days of the
 * activity. Some steps tap through the views, others send requests directly where the views do not
 * matter. Time is moved with leap, and until waits for what arrives later. The tests lean on three
 * enemies a day with ids that count on: 1 to 3 on the first day, 4 to 6 on the second.
 */
import { expect, it } from 'vitest';
import { CHALLENGE_DAYS, challenges } from '../../../../content/tables/activity/goals/challenge';
import { ActType } from '../../../../protocol/enums/activity';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { Result } from '../../../../protocol/enums/result';
import {
  ActChallengeInfoRequest,
  ActChallengeVideoRequest,
  ActChanllengeExecuteRequest,
  ActChanllengeRequest,
  BattlePlayRequest,
} from '../../../../protocol/messages';
import { TestPlayer } from '../../../../server/testPlayer';
import { type TestGame, testGame } from '../../../../tests/testGame';
import { isUnderWay } from '../../../../tests/tour/fights';
import { getActState } from '../../../core/general/activities';
import { getIsRed } from '../../../core/general/redPoints';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { DAY } from '../../../core/utils/durations';
import { reachOf } from '../../../engine/animation/skeleton';

/**
 * Waits for info because the view stands before its answer; until then no enemy can be chosen.
 */
async function openChallenge(game: TestGame) {
  await game.tap('MainCityView btn_xstz');
  const page = await game.view('ActXSTZLayer');
  await game.until(() => page.info);
  return page;
}

it('leads from the city through a victory back to a cleared enemy, who pays once', async () => {
  const game = await testGame('middle');
  const page = await openChallenge(game);
  await game.tap('ActXSTZLayer img_enemy2');
  expect(page.lab_name.text).toBe('张飞');
  await game.tap('ActXSTZLayer btn_preview');
  const lineup = await game.view('ZRPreviewLayer');
  expect(lineup.list_array.array).toHaveLength(6);
  lineup.close();

  await game.tap('ActXSTZLayer btn_fight');
  const fight = await game.view('XSTZFightLayer');
  await game.until(() => isUnderWay(fight));
  await game.tap('XSTZFightLayer btnSkip');
  const victory = await game.view('XiuLianTaWinLayer');
  expect(victory.list_reward.array).toHaveLength(3);
  victory.close();
  // Closing the victory makes the page ask again, and the button is disabled when that answer is
  // drawn.
  await game.until(() => page.btn_fight.disabled);
  expect(game.text('ActXSTZLayer btn_fight lab_text')).toBe('已通关');
  await expect(game.ask(ActChanllengeRequest, { id: 2 })).rejects.toThrow(`${Result.ActHadGet}`);

  await game.tap('ActXSTZLayer btn_look');
  await game.tap('ActXSTZLookLayer list_array[1] btn_replay');
  await game.view('ReplayLayer');
});

it('leads back into a fight that was left; one that ends out of sight tells its result in the city', async () => {
  const game = await testGame('middle');
  const enter = async () => {
    const fight = await game.view('XSTZFightLayer');
    await game.until(() => isUnderWay(fight));
    await game.tap('MainMenuLayer btn_city');
    expect(game.find('XSTZFightLayer')).toBeUndefined();
  };
  await openChallenge(game);
  await game.tap('ActXSTZLayer btn_fight');
  await enter();
  // No tap on the fight button this time: the first answer to the new page finds the running fight
  // and opens it.
  await openChallenge(game);
  await enter();
  // Five minutes let the fight end with no view of it open.
  await game.leap(300_000);
  expect((await game.view('XiuLianTaWinLayer')).list_reward.array).toHaveLength(3);
  expect(ServiceHub.fight.isFighting()).toBe(false);
});

it('closes at midnight, has other enemies each day and ends after the seventh', async () => {
  const game = await testGame('middle');
  for (const id of [1, 2, 3]) {
    expect(getIsRed(RedPointId.活动_限时挑战)).toBe(true);
    await game.ask(ActChanllengeRequest, { id });
    await game.ask(ActChanllengeExecuteRequest);
  }
  expect(getIsRed(RedPointId.活动_限时挑战)).toBe(false);
  await expect(game.ask(ActChanllengeRequest, { id: 4 })).rejects.toThrow(`${Result.ActNoOpen}`);
  await openChallenge(game);
  await game.leap('day');
  await game.seeNoMore('ActXSTZLayer');
  expect((await game.ask(ActChallengeInfoRequest)).tcs.map(({ id }) => id)).toEqual([4, 5, 6]);
  // One day has passed, so six more lead to the eighth. Enemy 21 = 7 * 3 is the last of the
  // seventh.
  await game.leap(6 * DAY);
  await game.until(() => !getActState(ActType.TYPE_开服限时挑战));
  await expect(game.ask(ActChanllengeRequest, { id: 21 })).rejects.toThrow(`${Result.ActNoOpen}`);
});

it('stands every enemy under the headline and its time, and no smaller than it must', async () => {
  const game = await testGame('middle');
  const scales = new Map<string, number>();
  // The leap belongs to the step of the loop, so the page closes at midnight and the next round
  // begins by waiting for that.
  for (let day = 0; day < CHALLENGE_DAYS; day++, await game.leap('day')) {
    await game.seeNoMore('ActXSTZLayer');
    const { ani_role, box_time, lab_name } = await openChallenge(game);
    for (const enemy of [1, 2, 3]) {
      await game.tap(`ActXSTZLayer img_enemy${enemy}`);
      await game.until(() => ani_role.clips.length > 0);
      // y grows downwards: feet at 494, scale 1.2 and a reach of 250 give a top of 494 - 300 =
      // 194, which has to lie below the time's lower edge.
      const top = ani_role.y - ani_role.scaleY * (await reachOf(ani_role.source, 'ani_stand')).up;
      expect(top, lab_name.text).toBeGreaterThan(box_time.y + box_time.height);
      scales.set(lab_name.text, ani_role.scaleY);
    }
  }
  // This one follows a giant on the same stage.
  expect(scales.get('红孩儿')).toBe(scales.get('花木兰'));
});

it('fields the line-up that it shows, and keeps the best clears of all players with their replays', async () => {
  const game = await testGame('middle');
  const { id, heroid } = challenges.find(3)!;
  const codes: string[] = [];
  // Four players clear the enemy, yet three clears by rounds come back; the rich one leads them,
  // while the least power is the first player's.
  for (const account of ['middle.a', 'middle.b', 'middle.c', 'rich']) {
    const who = await TestPlayer.join(game.server, account);
    await who.ask(ActChanllengeRequest, { id });
    const { battleResp } = await who.ask(ActChanllengeExecuteRequest);
    for (const hero of heroid) expect(JSON.stringify(battleResp!.playback)).toContain(`${hero}`);
    codes.push(who.code);
    who.leave();
  }
  const { bestpower, bestrounds } = await game.ask(ActChallengeVideoRequest, { id });
  expect(bestpower!.playerCode).toBe(codes[0]);
  expect(bestrounds).toHaveLength(3);
  expect(bestrounds[0]!.playerCode).toBe(codes[3]);
  // This player has not fought at all, yet can play the others' records.
  for (const { battleCode } of [bestpower!, ...bestrounds]) await game.ask(BattlePlayRequest, { battleCode });
});
