/*
 * Plays the whole game view against a real test server over a WebSocket, from the login to the
 * bars, the chat and the loss of the line. Each test signs in through enter, acts by taps, pushes
 * or server mischief, and waits with until, which keeps the views moving while answers travel. The
 * server and its clock offset are shared by all tests, while the stage, the services and the
 * native shell are built anew before each one. The cleanup therefore has to stop mischief and let
 * the old connection end before the next test begins.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { WebSocket } from 'ws';
import { tables } from '../../../../../content/tables/all';
import { parameters } from '../../../../../content/tables/parameters';
import { RedPointId } from '../../../../../protocol/enums/redPointId';
import { ChatSendRequest, TipNotification, UnionPlayerNotification } from '../../../../../protocol/messages';
import { operate } from '../../../../../server/operator';
import { TestPlayer } from '../../../../../server/testPlayer';
import { testServer } from '../../../../../server/testServer';
import { GameBaseLayer } from '../../../../app/root/GameBaseLayer';
import { SdkModule } from '../../../../app/sdk/SdkModule';
import { registerScripts, registerServices } from '../../../../app/start/features';
import { ScreenFit } from '../../../../app/start/ScreenFit';
import { setupFuncMap } from '../../../../app/start/setupFuncMap';
import { openTables } from '../../../../core/cfg/testTables';
import { GameConfig } from '../../../../core/config/GameConfig';
import { GameEvent } from '../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../core/events/SystemEvents';
import { getTimeNow } from '../../../../core/general/clock';
import { layerIsInStage } from '../../../../core/general/layerIsInStage';
import { pauseGame, resumeGame } from '../../../../core/general/pause';
import { getIsRed } from '../../../../core/general/redPoints';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { AppShell } from '../../../../core/native/NativeBridge';
import { Res } from '../../../../core/res/Res';
import { GameData } from '../../../../core/state/GameData';
import { dialogs } from '../../../../engine/dialogs/dialogs';
import { census } from '../../../../engine/nodes/census';
import { findShown } from '../../../../engine/nodes/finder';
import { STATE_NONE } from '../../../../net/WebManager';
import { MainMenuBtnType, openArea } from '../../../../ui/helper/mainMenu';
import { LoginViewType } from '../../../../ui/helper/reloadGame';
import type { PromptBoardLayer } from '../../../../ui/prompt/PromptBoardLayer';
import { startTestViews, type TestViews } from '../../../../ui/view/testView';
import { ChatMgr } from './chat/ChatMgr';
import type { GameLayer } from './GameLayer';
import type { TopMenuLayer } from './topMenu/TopMenuLayer';

/** The server's clock goes before that of the device, and jumps where players would have to wait. */
let ahead = 7_200_000;
/**
 * The offset is read at each call, so raising ahead moves the clock of the server that is already
 * running.
 */
const server = testServer({ now: () => Date.now() + ahead });

let play: TestViews;

// The order counts: the stage exists before the screen is fitted, and the tables, scripts and
// services are set up before the base layer is added.
beforeEach(() => {
  for (const level of ['log', 'trace', 'info', 'warn', 'error'] as const) vi.spyOn(console, level).mockReturnValue();
  vi.stubGlobal('WebSocket', WebSocket);
  play = startTestViews();
  new ScreenFit().adaptScreen();
  const files = Object.fromEntries(tables.map((table) => [table.file, table.content]));
  openTables({ ...files, [Res.CONFIG.GLOBAL_PARAMETER]: parameters });
  setupFuncMap();
  registerScripts();
  registerServices();
  // One trailing slash is cut from the address before it goes into the host settings.
  const url = server.url.replace(/\/$/, '');
  Object.assign(GameConfig, { host: { target: 'prod', prod: { url } }, isUseAccount: true, isCanChat: true });
  const native = new AppShell();
  native.init('', {}, { call: '', callWithBack: '' }, () => {});
  ServiceHub.native = native;
  ServiceHub.sdk = SdkModule.genSDK({ name: 'kroqa' });
  GameData.gameBaseLayer = play.stage.addChild(new GameBaseLayer());
});
afterEach(async () => {
  server.game.mischief.stop();
  // The manager is held in a constant because leaving the game sets GameData.webManager to null,
  // and its state is still needed below. A test that ended at the login has no manager, which
  // counts as STATE_NONE.
  const manager = GameData.webManager;
  manager?.closeConnect();
  await vi.waitFor(() => expect(manager?.getState() ?? STATE_NONE).toBe(STATE_NONE));
  play.stage.destroyChildren();
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

/** Goes on until it holds: answers of the server come in their own time. */
const until = (holds: () => unknown) =>
  vi.waitFor(
    () => {
      // Each try first moves the views on by 17 and then checks; a failed expect makes waitFor try
      // again after 5 ms, for up to 5 seconds.
      play.step(17);
      expect(holds()).toBeTruthy();
    },
    { timeout: 5000, interval: 5 },
  );
const game = () => GameData.gameLayer as GameLayer;
const bar = () => game().topUI as unknown as TopMenuLayer;
const board = () => play.stage.find<PromptBoardLayer>('closeWeb');

/**
 * Needs the login to be on its way or open. It returns once the base layer is active and no
 * waiting layer is shown, so a test may tap at once.
 */
async function enter(name: string): Promise<void> {
  await until(() => layerIsInStage('LoginLayer')?.isOpend);
  const login = layerIsInStage('LoginLayer')!;
  GameData.agreeUser = 1;
  login.input_account.text = login.input_password.text = name;
  play.step(300);
  play.tap(login.btn_login);
  await until(() => login.box_server.visible);
  // An announcement may lie over the login and would catch the tap on the start button.
  layerIsInStage('AnnouncementLayer')?.close();
  play.step(300);
  play.tap(login.btn_start);
  await until(() => GameData.gameBaseLayer!.active && findShown('WaitingLayer').length === 0);
}
/** What the player said comes back to them, so the line stands both ways. */
async function talk(text: string): Promise<void> {
  // Two seconds pass for the server before each line, so lines sent in a row do not follow too
  // closely by its clock. The offset is not taken back after a test.
  ahead += 2000;
  ServiceHub.net.sendMsg({ req: ChatSendRequest, channel: 2, text }, null, null, false);
  await until(() => GameData.gameData.chatList.server.some(({ msg }) => msg.text === text));
}

test('the heartbeat sets the clock, and the bars show who plays', async () => {
  await enter('middle');
  // The device is at least two hours behind (7,200,000 ms), so a difference under one second can
  // only come from the server's timestamp.
  await until(() => Math.abs(getTimeNow() - Date.now() - ahead) < 1000);
  const { lab_lv, lab_gold, fot_vip } = bar();
  // 万 is ten thousand, so 20万 stands for about 200,000 gold.
  expect([lab_lv.text, lab_gold.text, fot_vip.text]).toEqual(['45', '20万', `${ServiceHub.player.info.vipLvl}`]);
  expect([game().cityLayer.visible, game().warLayer.visible]).toEqual([true, false]);
});

test('a lost line is found again at the other address, and the game goes on', async () => {
  await enter('middle');
  await talk('之前');
  // The address is noted before the break, since a changed url is the sign that the client has
  // moved to the other one.
  const { url } = GameData.webManager!;
  // Just one reply is lost: opening the guild area makes the client ask, and the server closes the
  // line instead of answering.
  server.game.mischief.start('closeBeforeReply', { times: 1 });
  openArea(MainMenuBtnType.TYPE_联盟);
  await until(() => GameData.webManager && GameData.webManager.url !== url);
  await talk('回来了');
  // The chat lists are emptied when the line comes back, so the earlier line can be here only if
  // the history was fetched again.
  await until(() => GameData.gameData.chatList.server.some(({ msg }) => msg.text === '之前'));
  expect(board()).toBeUndefined();
});

// Each row holds the title, the text expected on the board, and the act that ends the play. Only
// the first act returns a player, who has to leave at the end.
test.each([
  ['somebody else signs in with the account', '您的账号已在其他地方登录', () => TestPlayer.join(server, 'middle')],
  ['an operator ends the play', '您已被强制下线', () => kickOut()],
  ['the server does not know the player any more', '重连认证失败', () => refuse()],
])('when %s, one board leads back to the login', async (_, text, act) => {
  await enter('middle');
  await talk('你好');
  const other = await act();
  await until(board);
  expect(board()!.html_desc.innerHTML).toContain(text);
  play.step(300);
  play.tap(board()!.btn_ok);
  await until(() => layerIsInStage('LoginLayer'));
  // Both are null only after GameLayer.closeDialog has run, so this shows that the old game was
  // taken down and not merely covered.
  expect([GameData.gameLayer, GameData.webManager]).toEqual([null, null]);
  other?.leave();
});
function kickOut(): undefined {
  operate(server.game, { order: 'kickOut', player: ServiceHub.player.info.code });
}
function refuse(): undefined {
  // Both are needed: the closed line forces the client to reconnect, and the refused token makes
  // that attempt fail.
  server.game.mischief.start('refuseToken', { times: 1 });
  server.game.mischief.start('closeBeforeReply', { times: 1 });
  openArea(MainMenuBtnType.TYPE_联盟);
}

test('whoever comes after somebody else finds nothing of the first', async () => {
  // Takes a census after each round. The accounts alternate, so both rounds of 'new' after the
  // first login follow one of 'rich'.
  const rounds: ReturnType<typeof census>[] = [];
  for (const name of ['rich', 'new', 'rich', 'new']) {
    await enter(name);
    expect(ChatMgr.getChatRedNumber()).toBe('0');
    if (name === 'rich') {
      // Marks a message and a badge for the first account; had they outlived the logout, the
      // checks of the next round would find them.
      ChatMgr.readChat({ text: '', source: null, invite: null } as never, 2, true);
      GameData.redTips[RedPointId.活动_每日礼包奖励] = true;
    } else {
      expect([bar().lab_lv.text, bar().lab_gold.text, getIsRed(RedPointId.活动_每日礼包奖励)]).toEqual([
        '1',
        '0',
        false,
      ]);
    }
    play.step(3000);
    ServiceHub.game.toLogin(LoginViewType.Login);
    await until(() => layerIsInStage('LoginLayer')?.isOpend);
    // Gives what is still closing time to go before the count.
    play.step(5000);
    rounds.push(census());
  }
  // Rounds 1 and 3 are both 'new', counted from 0. Comparing them leaves out what is loaded once
  // for good, while anything that each login leaves behind would make the later count differ.
  expect(rounds[3]).toEqual(rounds[1]);
}, 20_000);

test('while the game is paused nothing moves or is sent, and a line that died meanwhile is found again', async () => {
  await enter('middle');
  // The list is taken from the old manager, so it still shows what was held back during the pause.
  const { url, sendList } = GameData.webManager!;
  pauseGame();
  ServiceHub.net.sendMsg({ req: ChatSendRequest, channel: 2, text: '等我' }, null, null, false);
  play.step(1000);
  expect(sendList.length).toBeGreaterThan(0);
  // This mischief has no limit of times, so it goes on until stop is called; the last talk needs
  // it to be over.
  server.game.mischief.start('drop');
  resumeGame();
  await until(() => GameData.webManager?.url !== url);
  server.game.mischief.stop();
  await talk('又见面了');
});

test('both bars keep to the edges of what views use, whatever the screen', async () => {
  await enter('middle');
  play.step(1000);
  // In order: the top of the upper bar, the bottom of the lower bar, and the left side of the
  // upper one.
  const edges = () => [bar().y, game().mainUI.y + game().mainUI.height, bar().x];
  for (const [width, height] of [
    [360, 640],
    [768, 1024],
    [390, 1000],
  ] as const) {
    play.stage.fit(width, height);
    play.step(17);
    const { stage } = play;
    // Height beyond 1280 is shared between top and bottom, and the shift drops a half: 1641 leaves
    // 361, which gives 180. A stage of 1280 or less has no margin.
    const margin = Math.max(0, stage.height - 1280) >> 1;
    expect(edges()).toEqual([margin, stage.height - margin, (stage.width - 640) / 2]);
  }
});

test('a push lights the buttons that lead to its place, and only those, until it is over', async () => {
  await enter('rich');
  play.step(500);
  // Gives the names of those buttons that have a red mark shown inside them, in the order of this
  // list.
  const lit = () => ['building_jjc', 'btn_mail', 'btn_hero'].filter((name) => findShown(`${name} img_red`).length > 0);
  const push = async (badge: keyof typeof RedPointId, open: boolean) => {
    const id = RedPointId[badge];
    server.game.turn((turn) => turn.push([ServiceHub.player.info.code], TipNotification, { tip: { id, open } }));
    await until(() => GameData.redTips[id] === open);
    play.step(100);
  };
  // The account may come with badges of its own; with all of them off, only the pushes below can
  // light a button.
  for (const id of Object.values(RedPointId)) GameData.redTips[id] = false;
  await push('主城_竞技场建筑', true);
  expect(lit()).toEqual(['building_jjc']);
  await push('武将_图鉴', true);
  expect(lit()).toEqual(['building_jjc', 'btn_hero']);
  await push('主城_竞技场建筑', false);
  await push('武将_图鉴', false);
  expect(lit()).toEqual([]);
});

test('a locked area tells its level and changes nothing, and an open one is entered', async () => {
  await enter('new');
  play.step(500);
  const { mainUI } = game();
  const { btn_city, btn_lilian, btn_war } = mainUI;
  // The chosen button, whether the city button wears the skin ending in 1.png, and whether the
  // campaign is the main screen. The three can change separately, which the steps below rely on.
  const chosen = () => [mainUI.curBtn, btn_city.skin.endsWith('1.png'), game().isWarLayer];
  play.tap(btn_lilian);
  expect(layerIsInStage('PromptBoardLayer')!.html_desc.innerHTML).toContain('级开启试炼');
  expect(chosen()).toEqual([btn_city, true, false]);
  dialogs.closeAll();

  // With false the button is only noted as chosen: the skin and the main screen stay as they were.
  mainUI.openBtn(MainMenuBtnType.TYPE_征战, false);
  expect(chosen()).toEqual([btn_war, true, false]);
  mainUI.openBtn(btn_city);
  mainUI.openBtn(btn_war);
  expect(chosen()).toEqual([btn_war, false, true]);

  // The culture takes over the chosen button but leaves isWarLayer false, so the forced showMainUI
  // afterwards comes back to the city.
  mainUI.openBtn(btn_city);
  mainUI.openBtn(MainMenuBtnType.TYPE_培养);
  expect(chosen()).toEqual([mainUI.btn_culture, false, false]);
  game().showMainUI(true);
  expect(chosen()).toEqual([btn_city, true, false]);
});

test('after the artifact tasks its button gives way to the culture, whose panel closes with a tap elsewhere', async () => {
  await enter('rich');
  const { mainUI } = game();
  const { btn_weapon, btn_culture, img_culture } = mainUI;
  // Only isPassWeaponTask is put in place of the service, and the event makes the menu ask it
  // again.
  ServiceHub.shenqi = { isPassWeaponTask: () => true } as never;
  SystemEvents.event(GameEvent.WEAPON_DATA_UPDATE);
  play.step(500);
  expect([btn_weapon.visible, btn_culture.visible]).toEqual([false, true]);
  play.tap(btn_culture);
  play.step(50);
  expect([img_culture.visible, mainUI.btn_genie.gray]).toEqual([true, false]);
  // A tap on the panel itself must leave it open; only the one beside it closes it and restores
  // the skin of the button.
  play.tap(img_culture);
  expect(img_culture.visible).toBe(true);
  play.stage.tap(320, 300);
  expect([img_culture.visible, btn_culture.skin]).toEqual([false, 'tongyong/gn_peiyang.png']);
});

test('the chat button is dragged out of the way, but not off the screen, and opens with a tap', async () => {
  await enter('middle');
  play.step(500);
  const { chatBtn } = game();
  const { stage } = play;
  // The drag ends near the corner at 2, 3, but the button stops at 36, 136. The move after the
  // release must not pull it along, and the drag must not count as a tap that opens the chat.
  stage.pointer('down', chatBtn.x, chatBtn.y);
  for (const [x, y] of [
    [500, 700],
    [200, 300],
    [2, 3],
  ] as const)
    stage.pointer('move', x, y);
  stage.pointer('up', 2, 3);
  stage.pointer('move', 320, 600);
  expect([chatBtn.x, chatBtn.y, layerIsInStage('ChatLayer')]).toEqual([36, 136, undefined]);
  play.tap(chatBtn);
  expect(layerIsInStage('ChatLayer')).toBeDefined();
});

test('a new member can talk in the guild at once, and no more after leaving it', async () => {
  await enter('middle');
  ServiceHub.ui.showView('ChatLayer');
  const isClosed = () => {
    const chat = layerIsInStage('ChatLayer')!;
    // The tab is brought up to date before it is read, so each poll sees the present state of the
    // guild.
    chat.updateProvince();
    return chat.tab_channel.tab(3)!.gray;
  };
  const tell = (fields: { code?: string; name?: string }) =>
    server.game.turn((turn) => turn.push([ServiceHub.player.info.code], UnionPlayerNotification, fields));
  expect(isClosed()).toBe(true);
  tell({ code: 'g7', name: '听雨宗' });
  await until(() => !isClosed());
  // A push without code and name tells the client that the player has no guild any more.
  tell({});
  await until(isClosed);
});
