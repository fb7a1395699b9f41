/*
 * Checks which welfare activities the hub lists and how its tabs and page behave when an activity
 * is missing, closed or joined by others. The page object itself is compared, so a page that was
 * rebuilt would fail even if it looked the same.
 */
import { expect, it, onTestFinished } from 'vitest';
import { ActHubType, ActType } from '../../../../protocol/enums/activity';
import { testGame } from '../../../../tests/testGame';
import { GameConfig } from '../../../core/config/GameConfig';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { GameData } from '../../../core/state/GameData';

const { TYPE_福利: WELFARE } = ActHubType;
const listed = () => ServiceHub.action.getActionList(WELFARE).map(({ type }) => type);

it('lists only the redeem code among the welfare where nobody may pay', async () => {
  await testGame('rich');
  expect(listed()).toContain(ActType.TYPE_签到);
  GameConfig.isCanPay = false;
  // The flag is global, so it is put back even when an expectation fails.
  onTestFinished(() => void Object.assign(GameConfig, { isCanPay: true }));
  expect(listed()).toEqual([ActType.TYPE_兑换码]);
});

it('falls back to the first tab, and keeps its page for the same or a closed tab', async () => {
  const game = await testGame('new');
  // A new player has no growth fund yet, so the hub opens its first tab instead.
  const hub = await game.open('ActionBgLayer', [WELFARE, ActType.TYPE_成长基金]);
  const page = hub.currentShow!;
  expect(page.name).toBe('ActionMRQDLayer');
  await game.tap('ActionBgLayer list_type[0] img_frame');
  // Closes the second activity behind the hub's back: its tab is still there, but a tap gives the
  // tip and changes no page.
  GameData.ActStatus[hub.actList[1]!.type] = 0;
  await game.tap('ActionBgLayer list_type[1] img_frame');
  expect(game.toasts).toEqual(['活动已关闭']);
  expect(hub.currentShow).toBe(page);
  hub.close();
  expect(page.destroyed).toBe(true);
});

it('keeps the mark on the page that is shown when a level adds tabs before it', async () => {
  const game = await testGame('new');
  const hub = await game.open('ActionBgLayer', [WELFARE, ActType.TYPE_兑换码]);
  const { selectIndex, currentShow } = hub;
  await game.gm('levelUp_20');
  // The activities arrive after the level, so the test waits for the list and not for the level.
  await game.until(() => hub.actList.some(({ type }) => type === ActType.TYPE_成长基金));
  expect(hub.selectIndex).toBeGreaterThan(selectIndex);
  expect(hub.actList[hub.selectIndex]!.type).toBe(ActType.TYPE_兑换码);
  expect(hub.currentShow).toBe(currentShow);
});
