import { expect, test, vi } from 'vitest';
import { RewardType } from '../../../../protocol/enums/reward';
import {
  PlayerNameChangeRequest,
  PlayerRegionChangeRequest,
  PlayerSignTypeRequest,
} from '../../../../protocol/messages';
import { testGame } from '../../../../tests/testGame';
import { NativeBridge } from '../../../core/native/NativeBridge';
import { GameData } from '../../../core/state/GameData';
import { Node } from '../../../engine/nodes/node';
import type { Picture } from '../../../engine/nodes/picture';

test('the region is chosen in two drop-downs and sent once, on closing', async () => {
  const game = await testGame('new');
  await game.tap('img_headBg');
  await game.tap('PlayerInfoLayer close');
  await game.seeNoMore('PlayerInfoLayer');
  const view = await game.open('PlayerInfoLayer');
  for (const closer of ['btn_sheng', 'btn_sound']) {
    await game.tap('PlayerInfoLayer btn_sheng');
    expect(view.img_sheng.visible).toBe(true);
    await game.pass(300);
    await game.tap(`PlayerInfoLayer ${closer}`);
    expect(view.img_sheng.visible).toBe(false);
    await game.pass(300);
  }
  expect([view.lab_sound.text, GameData.gameIsSound, view.lab_shi2.text]).toEqual(['声音：关', 0, '未选择']);
  await game.tap('PlayerInfoLayer btn_sheng');
  await game.tap('PlayerInfoLayer lst_sheng[2] img_bg');
  await game.tap('PlayerInfoLayer close');
  await game.until(() => GameData.gameData.player.city === 301);
  expect(game.sent(PlayerRegionChangeRequest)).toMatchObject([{ region: 3, city: 301 }]);
});

test('a copy that failed is not called a success', async () => {
  const game = await testGame('new');
  await game.open('PlayerInfoLayer');
  for (const copied of [false, true]) {
    vi.spyOn(NativeBridge, 'copyClipBoard').mockReturnValueOnce(copied);
    await game.tap('PlayerInfoLayer btn_copyid');
    await game.pass(300);
    expect(game.toasts.includes('复制成功')).toBe(copied);
  }
});

test('a new name takes exactly its price; a refused one leaves the dialog open', async () => {
  const game = await testGame('middle');
  game.onServer(({ purse }) => (purse[RewardType.TYPE_DIAMOND] = 500));
  await game.open('PlayerInfoLayer');
  await game.tap('PlayerInfoLayer btn_gaiming');
  for (const name of ['', '一二三四五六七八九', '青云子']) {
    await game.type('ChangeNameLayer tit_name', name);
    await game.tap('ChangeNameLayer btn_ok');
    await game.pass(300);
  }
  await game.seeNoMore('ChangeNameLayer');
  expect(game.toasts).toEqual(['请输入名字', '名字过长', '修改成功']);
  expect([game.text('PlayerInfoLayer lab_name'), GameData.getDiamond()]).toEqual(['青云子', 0]);
  expect(game.sent(PlayerNameChangeRequest)).toHaveLength(2);
});

test('cancelling the name under the guide lets the guide go on', async () => {
  const game = await testGame('new');
  await game.open('ChangeNameLayer');
  const guide = { SaveGuildData: vi.fn(), CheckGuild: vi.fn() };
  GameData.newTaskLay = Object.assign(new Node(), guide);
  await game.tap('ChangeNameLayer btn_cancel');
  await game.seeNoMore('ChangeNameLayer');
  expect([guide.SaveGuildData.mock.calls, guide.CheckGuild.mock.calls]).toEqual([[[true]], [[]]]);
  await game.tap('img_headBg');
});

test('looks are put on, and a missing title leads to where it is earned', async () => {
  const game = await testGame('middle');
  await game.open('PlayerInfoLayer');
  await game.tap('PlayerInfoLayer img_changehead');
  const view = await game.view('ChangeLayer');
  await game.tap('ChangeLayer lst_head[2] img_bg');
  const head = view.lst_head.array![2];
  await game.tap('ChangeLayer btn_change');
  expect([view.lst_head.array![0], view.btn_change.disabled]).toEqual([head, true]);
  expect((game.find('PlayerInfoLayer img_head') as Picture).skin).toBe(head.icon);

  for (const tab of [1, 0, 1]) await game.tap(`ChangeLayer tab_sel[${tab}]`);
  expect(game.sent(PlayerSignTypeRequest)).toHaveLength(2);
  await game.tap('ChangeLayer lst_head[1] img_bg');
  await game.tap('ChangeLayer btn_change');
  await game.tap('ChangeLayer tab_sel[3]');
  await game.tap('ChangeLayer btn_chenghao');
  expect(game.onServer(({ profile }) => profile)).toMatchObject({ head: head.id, headFrame: 2, title: 1 });
  expect(game.text('ChangeLayer lst_chenghao[0] lab_jihuo')).toBe('已激活');

  for (const id of [7, 3]) {
    await game.tap(`ChangeLayer lst_chenghao[${view.lst_chenghao.array!.findIndex((row) => row.id === id)}] img_bg`);
    await game.pass(300);
    await game.tap('ChangeLayer btn_chenghao');
  }
  expect(game.toasts).toContain('95级解锁');
  await game.see('XiuLianTaLayer');
});
