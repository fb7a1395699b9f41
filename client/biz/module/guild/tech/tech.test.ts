/*
 * Plays the guild skill view in a test game and checks prices, lit nodes and the red dots on the
 * tabs. `study` writes the progress of the lines and the purse on the server, then opens the view
 * by tapping through the menus; `setPoints` changes the points while the view is open. One test
 * follows a line through lighting and reset, the other covers a line too far ahead and one at its
 * top.
 */
import { expect, test } from 'vitest';
import { RewardType } from '../../../../../protocol/enums/reward';
import { UnionTechLightRequest } from '../../../../../protocol/messages';
import { techOf } from '../../../../../server/rules/guild/tech';
import { testGame } from '../../../../../tests/testGame';
import { FRAME } from '../../../../engine/nodes/stage';

const { TYPE_联盟积分: POINTS, TYPE_GOLD } = RewardType;

async function study(...lines: [level: number, pos: number][]) {
  const game = await testGame('all');
  // The server's state is set before the view is opened, so the view starts from these lines.
  // Lines that are not passed keep the progress of the account.
  game.onServer((player) => {
    for (const [index, [level, pos]] of lines.entries()) Object.assign(techOf(player)[index]!, { level, pos });
    Object.assign(player.purse, { [POINTS]: 319, [TYPE_GOLD]: 100_000_000 });
  });
  await game.tap('MainMenuLayer btn_gang');
  await game.tap('GangMainLayer btn_skill');
  const view = await game.view('GangSkillLayer');
  await game.settle();
  // Whether the red dot shows on each of the four tabs, in tab order.
  const dots = () => [0, 1, 2, 3].map((tab) => view.tab_line.tab(tab)!.find('img_red')!.visible);
  const setPoints = async (points: number) => {
    game.onServer((player) => (player.purse[POINTS] = points));
    await game.settle();
    await game.pass(FRAME);
  };
  return { game, view, dots, setPoints };
}

test('a node is lit once its price is there, and a reset gives half back', async () => {
  const { game, view, dots, setPoints } = await study([3, 2]);
  const price = () => game.text('GangSkillLayer list_price[0] lab_cost');
  // At level 3 a node costs 320, so 319 points are one short.
  expect([view.lab_name.text, game.text('GangSkillLayer list_bonus[0] lab_value'), price()]).toEqual([
    '3重天',
    '0.8%',
    '319/320',
  ]);
  // With `pos` 2, node 1 is lit and node 2 is next, counted from 0. The first tab has no dot,
  // while the other three lines can be paid for with 319 points.
  expect([view.img_node1.gray, view.img_node2.gray, dots()]).toEqual([false, true, [false, true, true, true]]);
  await setPoints(320);
  expect([price(), dots()[0]]).toEqual(['320/320', true]);
  await game.tap(view.btn_light);
  expect([view.img_node2.gray, view.box_light.x, view.img_select.y]).toEqual([
    false,
    view.box_node2.x,
    view.box_node3.y,
  ]);
  // Lighting takes all 320 points, so no line can be paid for and all the dots go out.
  expect([price(), dots()]).toEqual(['0/320', [false, false, false, false]]);

  await game.tap(view.btn_reset);
  await game.tap('GangSkillResetLayer btn_reset');
  await game.closeRewards();
  // Six nodes at each of the three finished levels cost 80, 160 and 240, which makes 2880. Three
  // nodes at level 3 cost 320 each, another 960. Half of 3840 is 1920, and as the balance was 0
  // before, that is the whole of it.
  expect([view.lab_level.text, price()]).toEqual(['(0/100)', `${(6 * (80 + 160 + 240) + 3 * 320) / 2}/80`]);
  await game.tap(view.btn_reset);
  // A line with nothing lit is refused with a toast, and the dialog does not open.
  expect([game.toasts.at(-1), game.find('GangSkillResetLayer')]).toEqual(['不需要进行重置', undefined]);
});

test('a line that is too far ahead waits, and one at the top is done', async () => {
  // The lowest line is at 89. The first is 10 ahead of it and is held back; the last is 9 ahead
  // and may go on; the second is at its top.
  const { game, view, dots, setPoints } = await study([99, 0], [100, 0], [89, 0], [98, 5]);
  await setPoints(99_999);
  await game.tap(view.btn_light);
  // The refusal comes from the client: no light request has been sent, although there are points
  // enough.
  expect([game.toasts.at(-1), game.sent(UnionTechLightRequest)]).toEqual(['继续升级需其他职业技能最低达到90重天', []]);
  expect(dots()).toEqual([false, false, true, true]);
  await game.tap(view.tab_line.tab(1)!);
  expect([view.img_node5.gray, view.img_select.visible, view.btn_light.visible, view.list_price.array]).toEqual([
    false,
    false,
    false,
    [],
  ]);
});
