/*
 * Checks the earlier city in a running test game: its ways into other views, its layout, locks,
 * gifts, folding, game box and online share. Most cases log in through enter and then change game
 * state directly, send an event or tap, and let the game's time pass before they look. The case of
 * the operator's build makes its own city instead.
 */
import { expect, test, vi } from 'vitest';
import { ActType } from '../../../../../protocol/enums/activity';
import { RedPointId } from '../../../../../protocol/enums/redPointId';
import { ActDevelopGiftPackageInfoRequest, WeiXinOnlineInfoResponse } from '../../../../../protocol/messages';
import { testGame } from '../../../../../tests/testGame';
import { Channel, ChannelType } from '../../../../core/config/Channel';
import { GameConfig } from '../../../../core/config/GameConfig';
import { DataEvents } from '../../../../core/events/DataEvents';
import { GameEvent } from '../../../../core/events/GameEvent';
import { getTimeNow } from '../../../../core/general/clock';
import { wxStatus } from '../../../../core/native/miniGame/wxUtils';
import { type BoxGame, MiniGameReportClient } from '../../../../core/native/operator/MiniGameReportClient';
import { GameData } from '../../../../core/state/GameData';
import { stage } from '../../../../engine/nodes/stage';
import { CityHero } from '../heroes/CityHero';
import { CityLayer } from './CityLayer';
import { CloudsCtrl } from './CloudsCtrl';
import { redOf } from './redPoints';

async function enter(account: string) {
  const game = await testGame();
  // Set before logging in, so that the address already asks for the earlier city when the game
  // layer is made.
  location.search = '?oldcity';
  await game.logIn(account);
  GameData.gameLayer!.switchCityLayer();
  return { game, city: GameData.gameLayer!.cityLayer as CityLayer };
}

test('the address asks for the earlier city, whose buildings and buttons lead into the game', async () => {
  const { game, city } = await enter('middle');
  expect(city).toBeInstanceOf(CityLayer);
  expect(city.__view).toBe(city);
  // One hero for each of the three WAYS of the page.
  expect(city.panel_map.content.children.filter((child) => child instanceof CityHero)).toHaveLength(3);
  for (const [node, view] of [
    [city.img_jiusi, 'SummonLayer'],
    [city.btn_mail, 'MailLayer'],
    [city.btn_rank, 'RankLayer'],
    [city.btn_daily, 'TaskLayer'],
    [city.btn_fuli, 'ActionBgLayer'],
  ] as const) {
    await game.tap(node);
    (await game.view(view)).close();
    // Gives the closed view time to go before the next tap.
    await game.pass(600);
  }
  await game.pass(60_000);
  // After a minute the first clouds have landed, so clouds in the list mean that new ones follow.
  expect(city.panel_map.script(CloudsCtrl)!.cloudList.size).toBeGreaterThan(0);
  await game.logOut();
  // Time goes on after logging out, so that a timer of the old city would still get its turn.
  await game.pass(30_000);
});

// The game area keeps its 640 in the middle of 900, which leaves (900 - 640) / 2 = 130 on either
// side and puts the right edge at 770. With allScreen the city takes the whole width.
test.each([
  { allScreen: false, left: 130, right: 770 },
  { allScreen: true, left: 0, right: 900 },
])('in a window that grows wide, map and buttons reach from $left to $right', async ({ allScreen, left, right }) => {
  vi.stubGlobal('allScreen', allScreen);
  const { game, city } = await enter('middle');
  stage.fit(900, 1136);
  // The city measures itself anew on this event; fitting the stage comes first, so that it reads
  // the new size.
  DataEvents.emit(GameEvent.Event_RESIZE, { gameSize: { width: 900, height: 1136 } });
  await game.pass(100);
  const { panel_map: map, box_shou, box_more } = city;
  expect([map.toStage(0, 0).x, map.toStage(map.width, 0).x]).toEqual([left, right]);
  // The corners stand 80 before the right edge of the city: at 690 or at 820 on the stage.
  expect([box_shou, box_more].map((corner) => city.toStage(corner.x, 0).x)).toEqual([right - 80, right - 80]);
  await game.tap(city.btn_mail);
  await game.see('MailLayer');
});

test('a locked building is grey, names its level and stays shut', async () => {
  const { game, city } = await enter('new');
  expect(city.img_zhihuan.gray).toBe(true);
  // The text joins the level from the table and the tip, and the lock has no other child.
  expect(city.img_zhihuan.parent!.find('img_lock')).toMatchObject({ visible: true, children: [{ text: '50级开启' }] });
  await game.tap(city.img_zhihuan);
  // Half a second is allowed for a view to appear, so its absence afterwards means that the tap
  // was refused.
  await game.pass(500);
  expect([game.find('ZHSDMainLayer'), city.btn_fuli.visible, city.btn_huodong.visible]).toEqual([
    undefined,
    false,
    true,
  ]);
});

test('without payment the paid buttons go, and the others close the gaps', async () => {
  const { city } = await enter('middle');
  expect(city.btn_tqsc.visible).toBe(true);
  // Changed after the city was made, and no event tells of it, so the buttons and red points are
  // refreshed by hand below.
  GameConfig.isCanPay = false;
  GameData.redTips[RedPointId.活动_签到奖励] = true;
  city.FlushRTShow();
  city.updateRedPoint();
  // The red tip is set, and still btn_fuli shows no point.
  expect([city.btn_tqsc, city.btn_firstcharge, redOf(city.btn_fuli)].map(({ visible }) => visible)).not.toContain(true);
  // Takes the first row alone, with y at 0. Sorted from the right, its places must run -110, -200,
  // -290 and so on without a gap.
  const places = city.img_btns3.children.filter(({ visible, y }) => visible && y === 0).map(({ x }) => x);
  expect(places.sort((a, b) => b - a)).toEqual(places.map((_, i) => -110 - 90 * i));
});

test('a new gift asks to be seen, counts down, asks again at its end and goes when nothing is left', async () => {
  const { game, city } = await enter('rich');
  // 4 is the state NEW, which brings up the prompt as well as the request.
  GameData.ActStatus[ActType.TYPE_养成礼包] = 4;
  DataEvents.emit(GameEvent.Event_ACT_STATE);
  await game.see('PromptBoardLayer');
  await game.settle();
  const asked = () => game.sent(ActDevelopGiftPackageInfoRequest).length;
  // Counted after the event's own request has gone out, so that just the one at the end of the
  // countdown is added.
  const before = asked();
  city.FlushYCLB([{ endtime: getTimeNow() + 5500 }]);
  await game.until(() => game.text('CityLayer btn_yclb lab_time') === '00:00:03');
  // With 3 seconds showing, 4 seconds reach past the end. The count must rise by exactly one,
  // although the tick goes on.
  await game.pass(4000);
  expect(asked()).toBe(before + 1);
  // An empty answer means that there is no offer left.
  city.FlushYCLB([]);
  expect(city.btn_yclb.visible).toBe(false);
});

test('a pack that a new level unlocks is recommended here too', async () => {
  const { game } = await enter('middle');
  // The level is raised on the server's side, so the client has to learn of it the usual way.
  game.onServer(({ profile }) => (profile.level = 62));
  await game.see('ActRecommendLayer btn_price');
});

test('a folded corner shows the red point of what it hides', async () => {
  const { game, city } = await enter('middle');
  // Replaces all tips, so this is the one that can make btn_more red. It belongs to what img_btns2
  // holds.
  GameData.redTips = { [RedPointId.征战_日常_任务切页]: true };
  city.updateRedPoint();
  const state = () => [city.img_btns2.scaleX, redOf(city.btn_more).visible];
  // The first tap folds the group to a scale of 0 and passes its red point to btn_more; the second
  // brings the group back and clears the point.
  for (const expected of [
    [0, true],
    [1, false],
  ]) {
    await game.tap(city.btn_more);
    await game.pass(400);
    expect(state()).toEqual(expected);
  }
});

test("the operator's build has its own buttons and the box of games", async () => {
  const game = await testGame('middle');
  const other = { title: '别的游戏', icon: '//games.test/icon.png', jump_appid: 'app', jump_path: 'home' } as BoxGame;
  // Has the same icon as the first game but the kind that previews a picture, so the two take the
  // two ways in visit.
  const poster = { ...other, jump_type: 1, preview_img: ['poster.png'] };
  const wx = { navigateToMiniProgram: vi.fn(), previewImage: vi.fn() };
  vi.stubGlobal('wx', wx);
  const clicked = vi.spyOn(MiniGameReportClient, 'qnClickBox').mockReturnValue();
  // Answers at once, so the drawer is filled while the city is still being made.
  vi.spyOn(MiniGameReportClient, 'qnGetBoxList').mockImplementation((_, answer) => answer({ data: [other, poster] }));
  const opened = vi.spyOn(MiniGameReportClient, 'qnClickOpenBox').mockReturnValue();
  wxStatus.WX_GZH = 1;
  // Must be set before the city is made, as its constructor reads the channel.
  Channel.CUR_CHANNEL = ChannelType.CHANNEL_QN;
  const city = GameData.gameLayer!.addChild(new CityLayer());
  const column = city.img_btns4.children.filter(({ visible }) => visible);
  // The visible buttons of the column stand 90 apart, beginning at 110.
  expect(column.map(({ name, x, y }) => [name, x, y])).toEqual([
    ['btn_huodong', 0, 110],
    ['btn_gzyl', 0, 200],
    ['btn_dingyue', 0, 290],
  ]);
  // Open, closed and open again; just the two openings are reported. 400 ms is ample for a slide
  // of 60.
  for (const x of [0, -300, 0]) {
    await game.tap(city.btn_box);
    await game.pass(400);
    expect(city.img_box.x).toBe(x);
  }
  expect(opened).toHaveBeenCalledTimes(2);
  expect(game.text('CityLayer list_box[0] lab_name')).toBe('别的游戏');

  for (const index of [0, 1]) await game.tap(`CityLayer list_box[${index}] img_bg`);
  // Both taps are reported, and each game takes its own way. The preview gets the icon as the
  // server gave it, without the http: that the cell adds.
  expect([clicked, wx.navigateToMiniProgram, wx.previewImage].map(({ mock }) => mock.calls)).toEqual([
    [[other], [poster]],
    [[{ appId: 'app', path: 'home' }]],
    [[{ current: other.icon, urls: ['poster.png'] }]],
  ]);
});

test('the online share counts down, and then turns red', async () => {
  const { game, city } = await enter('middle');
  // Shown by hand, because a hidden button neither ticks nor turns red.
  city.btn_online.visible = true;
  // The reply counts in milliseconds: 3500 shows as 3 seconds.
  city.FlushZXFX(WeiXinOnlineInfoResponse.of({ nextdrawtime: 3500 }));
  const shown = () => [game.text('CityLayer btn_online lab_time'), redOf(city.btn_online).visible];
  expect(shown()).toEqual(['00:00:03', false]);
  await game.pass(3100);
  // Past the end the label is hidden, so no text is found, and showShare has had the red points
  // refreshed.
  expect(shown()).toEqual([undefined, true]);
});
