/*
 * Opens the reward and receive layers on a simulated stage and checks what they show and which
 * taps close them. Shared setup first starts the views, then loads small tables, then builds the
 * item manager. A test then opens a layer through a common helper, which lets time pass before
 * handing over the top dialog, reads its cells and labels, and taps. An undefined top dialog
 * stands for "closed".
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { RewardType } from '../../../protocol/enums/reward';
import { openTables } from '../../core/cfg/testTables';
import { PublicReceiveType } from '../../core/enums/popups';
import { Res } from '../../core/res/Res';
import { GameData } from '../../core/state/GameData';
import { dialogs } from '../../engine/dialogs/dialogs';
import type { Picture } from '../../engine/nodes/picture';
import type { Label } from '../../engine/text/label';
import { ItemMgr } from '../item/ItemMgr';
import { UISkin } from '../tables/UISkin';
import { startTestViews, type TestViews } from '../view/testView';
import { type PublicReceiveLayer, showPublicReceiveLayer } from './PublicReceiveLayer';
import { type RewardLayer, showRewardLayer } from './RewardLayer';

/**
 * The id -1 matches no row of the currency table below; the expected name 灵石 comes from the row
 * with the same type.
 */
const gold = { type: RewardType.TYPE_GOLD, id: -1, num: 500 };
let views: TestViews;

beforeEach(() => {
  views = startTestViews();
  openTables({
    [Res.CONFIG.CURRENCY]: { 2: { id: 2, type: RewardType.TYPE_GOLD, name: '灵石', icon: 'gold.png', quality: 3 } },
    [Res.CONFIG.SOUL_DATA]: { 5: { id: 5, name: '魂玉', icon: 'soul.png', quality: 2 } },
    [Res.CONFIG.GLOBAL_PARAMETER]: { scoreSummonVipLevel: 3 },
  });
  new ItemMgr();
});

/**
 * T is only a cast: the caller vouches for the layer type, and when nothing opened the result is
 * undefined despite it.
 */
function open<T>(show: () => void): T {
  show();
  views.step(800);
  return dialogs.top() as T;
}
const tap = (x: number, y: number) => views.stage.tap(x, y);

test('gains lie side by side up to four, and a tap anywhere closes them', () => {
  showRewardLayer(null);
  showRewardLayer([]);
  expect(dialogs.top()).toBeUndefined();
  const few = open<RewardLayer>(() => showRewardLayer(gold));
  const { img_bg } = few.list_array.cell(0)!;
  const name = img_bg.find<Label>('lab_name')!;
  expect([few.list_array.width, name.text, name.color]).toEqual([130, '灵石', '#ffffff']);
  expect(few.btn_ok.visible).toBe(false);
  tap(5, 5);
  expect(dialogs.top()).toBeUndefined();
  const { list_array: two } = open<RewardLayer>(() => showRewardLayer([gold, gold]));
  // The middle of the list in stage coordinates, so the tap lands on the gains themselves rather
  // than beside them.
  const between = two.toStage(two.width / 2, two.height / 2);
  tap(between.x, between.y);
  expect(dialogs.top()).toBeUndefined();
  // One gain gave a width of 130; fifteen stop at four columns, 4 × 130 = 520, and the remaining
  // rows must scroll.
  const many = open<RewardLayer>(() => showRewardLayer(Array.from({ length: 15 }, () => gold)));
  expect([many.list_array.width, many.list_array.scrollBar.max > 0]).toEqual([520, true]);
});

test('with two buttons only they close it, and the second draws again', () => {
  const again = vi.fn();
  const layer = open<RewardLayer>(() => showRewardLayer(gold, 'summon', [null, again], ['确定', '再来10次']));
  tap(5, 5);
  expect([dialogs.top(), layer.btn_10times.label]).toEqual([layer, '再来10次']);
  views.tap(layer.btn_10times);
  // Contexts holds the `this` of each call, so a single 'summon' proves both one call and the
  // right receiver.
  expect([dialogs.top(), again.mock.contexts]).toEqual([undefined, ['summon']]);
});

test('a new soul jade comes as a whole and shows by its kind', () => {
  // The dataId 5 leads to the soul row above, which supplies the name 魂玉.
  const info = { code: 'a', dataId: 5, property: [], skill: [] };
  const layer = open<RewardLayer>(() => showRewardLayer({ type: RewardType.TYPE_魂玉, info }));
  const { img_bg } = layer.list_array.cell(0)!;
  expect([img_bg.find<Label>('lab_name')!.text, img_bg.find('lab_num')!.visible]).toEqual(['魂玉', false]);
});

test('a gain that is no reward brings its own picture and name', () => {
  const points = { type: -1, res: 'res/points.png', name: '战功', count: 30, quality: 4 };
  const { img_bg } = open<RewardLayer>(() => showRewardLayer(points)).list_array.cell(0)!;
  const [icon, frame] = [img_bg.find<Picture>('img_icon')!, img_bg.find<Picture>('img_frame')!];
  const [name, count] = [img_bg.find<Label>('lab_name')!, img_bg.find<Label>('lab_num')!];
  // Quality 4 picks the frame at index 4, and the numeric count 30 arrives as text.
  expect([icon.skin, frame.skin, name.text, count.text]).toEqual([
    'res/points.png',
    UISkin.COLOR_FRAME[4],
    '战功',
    '30',
  ]);
});

test('a chest shows what is in it, and its button closes it', () => {
  // The contents may come as a bare list or wrapped in itemValue; both must give two cells.
  for (const data of [[gold, gold], { itemValue: [gold, gold] }]) {
    const chest = open<PublicReceiveLayer>(() => showPublicReceiveLayer([PublicReceiveType.BOX, data, 1]));
    expect([chest.lst_reward.cells.length, chest.btn_receive.label]).toEqual([2, '确定']);
    views.tap(chest.btn_receive);
    expect(dialogs.top()).toBeUndefined();
  }
});

test('a summon for points waits for its VIP level, and then for its reply', () => {
  const sendMessage = vi.fn();
  // This stub never replies, so the board has to stay open even after the allowed request.
  GameData.webManager = { sendMessage } as never;
  vi.spyOn(console, 'warn').mockReturnValue();
  const shard = { type: RewardType.TYPE_碎片, id: 1 };
  // Both passes share one mock, so the refused pass must come first for the running call count to
  // read 0, then 1.
  for (const allowed of [false, true]) {
    const board = open<PublicReceiveLayer>(() =>
      showPublicReceiveLayer([PublicReceiveType.SCORE_SUMMON, shard, allowed]),
    );
    expect(board.html_tip.innerHTML).toContain('VIP3');
    views.tap(board.btn_receive);
    expect([dialogs.top(), sendMessage.mock.calls.length]).toEqual([board, allowed ? 1 : 0]);
  }
  expect(sendMessage.mock.calls[0]![0]).toMatchObject({ type: 4, times: 1 });
});
