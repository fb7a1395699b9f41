/*
 * Works the console by its buttons, compares the sent orders word for word and ends with a test
 * battle.
 */
import { expect, test } from 'vitest';
import { PlayerGMOrderRequest } from '../../../../protocol/messages';
import { testGame } from '../../../../tests/testGame';

test('the console sends what was typed, and plays a test battle', async () => {
  const game = await testGame('middle');
  await game.tap('btn_gm');
  const view = await game.view('McGmView');
  const give = async () => {
    await game.tap('McGmView btn_item');
    await game.pass(1500);
    // A reward layer may have opened over the console and is tapped away before the next step.
    if (game.findAll('RewardLayer img_click').length > 0) await game.tap('RewardLayer img_click');
  };
  await game.tap('McGmView btn_level');
  await game.type('McGmView textInput_item2', '10');
  await give();
  view.comboBox_item.selectedIndex = 4;
  // The event is raised by hand after the index, so that showIdField makes the id field editable.
  view.comboBox_item.event('change', 4);
  // An id, a name and an id with a leading zero take the different ways through goodsId.
  for (const id of ['1002', '普通召唤令', '01002']) {
    await game.type('McGmView textInput_item1', id);
    await give();
  }
  expect(game.sent(PlayerGMOrderRequest).map(({ order }) => order)).toEqual([
    'levelUp_0',
    'addGoods_1_0_10',
    'addGoods_5_1002_10',
    'addGoods_5_1001_10',
    'addGoods_5_0_10',
  ]);
  expect(game.toasts.filter((text) => text === '操作成功')).toHaveLength(3);
  await game.tap('McGmView btn_game');
  await game.see('ArenaFightLayer');
});
