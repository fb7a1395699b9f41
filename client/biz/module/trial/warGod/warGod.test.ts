/*
 * Plays the way to a seat in a test game with two accounts: one wins the seat and replays the
 * victory, the other ranks too low to challenge. The steps of the first test build on each other,
 * since the waiting time and the record come from the fight before them.
 */
import { expect, test } from 'vitest';
import { FuncModule } from '../../../../../protocol/enums/funcModule';
import { RedPointId } from '../../../../../protocol/enums/redPointId';
import { GodWarChanllengeExecuteRequest } from '../../../../../protocol/messages';
import { testGame } from '../../../../../tests/testGame';
import { getIsRed } from '../../../../core/general/redPoints';

const DETAIL = 'ZsdDetailLayer';

test('a seat is won over a lost line with its title, the next challenge has to wait, and the victory can be watched again', async () => {
  const game = await testGame('all');
  (await game.open('DungeonLayer')).openDungeonUIByID(FuncModule.TYPE_武魂殿);
  await game.see('ZsdLayer box_seat4 lab_name');
  await game.settle();
  expect(getIsRed(RedPointId.历练_武魂殿切页)).toBe(false);
  expect(game.text('ZsdLayer box_seat4 lab_name')).toBe('关羽');
  await game.tap('ZsdLayer box_seat4');
  // Two choices in a row: the later one counts, as the 5 in the detail and in the record shows
  // further down.
  await game.tap(`${DETAIL} chk_evolve10`);
  await game.tap(`${DETAIL} chk_evolve5`);
  // The line breaks once before a reply, so the fight below begins only if the challenge gets over
  // that.
  game.server.game.mischief.start('closeBeforeReply', { times: 1 });
  await game.tap(`${DETAIL} btn_fight`);
  await game.view('ZsdFightLayer', 20_000);
  await game.tap('ZsdFightLayer btnSpeedup');
  await game.until(() => game.find('XiuLianTaWinLayer') !== undefined, 120_000);
  await game.tap('XiuLianTaWinLayer img_click');
  // The guardian's name checked above has given way to the player's.
  expect(game.text('ZsdLayer box_seat4 lab_name')).toBe(game.onServer(({ profile }) => profile.nickname));

  await game.tap('ZsdLayer box_seat4');
  expect(game.text(`${DETAIL} lab_evolve`)).toBe('5');
  await game.tap(`${DETAIL} btn_fight`);
  // A second challenge straight after the victory is answered with a toast naming the seconds
  // left.
  expect(game.toasts.at(-1)).toMatch(/^\d{1,3}秒后才可挑战$/);
  await game.tap(`${DETAIL} btn_record`);
  expect(game.text('ZsdRecordLayer list_record[0] lab_evolve')).toBe('挑战进化5次成功');
  await game.tap('ZsdRecordLayer list_record[0] btn_play');
  await game.tap('ReplayLayer btnSpeedup');
});

test('below the rank limit the button sends nothing', async () => {
  const game = await testGame('middle');
  await game.open('ZsdLayer');
  await game.tap('ZsdLayer box_seat1');
  // A rank of three digits lies outside the first ten that this seat demands.
  expect(game.text(`${DETAIL} lab_tip`)).toMatch(/前10名\(我的排名\d{3}\)/);
  await game.tap(`${DETAIL} btn_fight`);
  expect(game.sent(GodWarChanllengeExecuteRequest)).toEqual([]);
});
