import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import {
  AuthenticationRequest,
  ChatSendRequest,
  Command,
  FriendListRequest,
  GoodsOrderResponse,
  HeartbeatRequest,
  HeartbeatResponse,
  PackageRequest,
  PackageResponse,
  PlayerInfoRequest,
  PlayerRandomNameRequest,
  ResultInfo,
  SystemCmd,
  TipNotification,
} from '../../protocol/messages';
import { GameConfig } from '../core/config/GameConfig';
import { DataEvents } from '../core/events/DataEvents';
import { GameEvent } from '../core/events/GameEvent';
import { SystemEvents } from '../core/events/SystemEvents';
import { ServiceHub } from '../core/hub/ServiceHub';
import { GameData } from '../core/state/GameData';
import { UIText } from '../core/text/UIText';
import { timers } from '../engine/time/timers';
import type { UIMgr } from '../ui/facade/UIMgr';
import { BaseMgr } from './BaseMgr';
import { commandParse } from './commandParse';
import { SendMessage } from './SendMessage';
import { TestSocket } from './testSocket';
import { connectToGameServer } from './WebManager';

const A = 'ws://a/';
const B = 'ws://b/';

const lines: unknown[] = [];
const board = vi.fn();
const ui = { showWaitLayer: vi.fn(), closeWaitLayer: vi.fn() };

beforeEach(() => {
  vi.stubGlobal('WebSocket', TestSocket);
  TestSocket.all = [];
  lines.length = 0;
  for (const level of ['log', 'trace', 'warn', 'error'] as const) {
    vi.spyOn(console, level).mockImplementation((...line) => lines.push(line));
  }
  vi.clearAllMocks();
  commandParse.reloadGame = board;
  ServiceHub.ui = ui as unknown as UIMgr;
  GameConfig.ethic = 'the build secret';
  Object.assign(GameData.gameData, { gameUrls: [A, B], accountId: 7, token: 'the login token' });
  SystemEvents.on(GameEvent.CLOSE_WAITING, ui, ui.closeWaitLayer);
});
afterEach(() => {
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

/** As the root layer does with each tick. */
function pump(ticks = 10) {
  for (let i = 0; i < ticks; i++) if (GameData.webManager?.getState() === 1) GameData.webManager.sendRun();
}
const sent = (socket = TestSocket.last) => socket.sent.map((parcal) => parcal.proto);
const settle = () => new Promise((resolve) => setTimeout(resolve));

describe('sending', () => {
  beforeEach(() => {
    connectToGameServer([A]);
    TestSocket.last.open();
  });

  test('one message with each tick, in order, to the service that answers it', () => {
    const requests = [
      new ChatSendRequest(),
      new PlayerInfoRequest(),
      new PlayerRandomNameRequest(),
      new FriendListRequest(),
    ];
    for (const request of requests) SendMessage(request);
    pump(1);
    expect(sent()).toEqual([Command.ChatSendRequest]);
    pump();
    expect(sent()).toEqual(requests.map((request) => request.proto));
    expect(TestSocket.last.sent.map((parcal) => parcal.destination)).toEqual([
      0x1d400000000, 0x1e700000000, 0x1d400000000, 0x1e700000000,
    ]);
  });

  test('the first of two waiting requests ends the waiting after ten seconds', () => {
    SendMessage(new PlayerInfoRequest());
    timers.update(8000);
    SendMessage(new FriendListRequest());
    SendMessage(new HeartbeatRequest(), false);
    expect(ui.showWaitLayer.mock.calls).toEqual([
      [false, true],
      [false, true],
    ]);
    timers.update(1990);
    expect(ui.closeWaitLayer).not.toHaveBeenCalled();
    timers.update(10);
    expect(ui.closeWaitLayer).toHaveBeenCalledOnce();
    timers.update(8000);
    expect(ui.closeWaitLayer).toHaveBeenCalledTimes(2);
  });

  test('a frame that is no envelope is dropped', () => {
    TestSocket.last.onmessage!({ data: new Uint8Array([255, 255, 255]).buffer });
    expect([TestSocket.all.length, GameData.webManager?.getState()]).toEqual([1, 1]);
  });
});

test('without a connection the player is told', () => {
  SendMessage(new PlayerInfoRequest());
  connectToGameServer([]);
  expect(board).toHaveBeenCalledTimes(2);
});

describe('a lost connection', () => {
  test('comes back on the other server: who it is first, the clock next, unsent requests dropped', () => {
    connectToGameServer([A]);
    TestSocket.last.open();
    GameData.isInGame = true;
    SendMessage(new PlayerInfoRequest());
    TestSocket.last.lose();
    SendMessage(new FriendListRequest());
    expect(TestSocket.all.map((socket) => socket.url)).toEqual([A, B]);
    TestSocket.last.open();
    pump();
    expect(sent()).toEqual([SystemCmd.AuthenticationRequest, SystemCmd.HeartbeatRequest, Command.FriendListRequest]);
    const { uid, token, ethic } = AuthenticationRequest.decode(TestSocket.last.sent[0]!.data);
    expect([uid, token, ethic]).toEqual([7, 'the login token', 'the build secret']);
    expect(JSON.stringify(lines)).not.toMatch(/the login token|the build secret/);
    expect(board).not.toHaveBeenCalled();
  });

  test.each([
    ['one server', [A], 2],
    ['two servers', [A, B], 3],
  ])('with %s there are as many attempts, then the player is told', (_, urls, sockets) => {
    GameData.gameData.gameUrls = urls;
    connectToGameServer([A]);
    TestSocket.last.open();
    GameData.isInGame = true;
    for (let i = 0; i < sockets; i++) {
      expect(board).not.toHaveBeenCalled();
      TestSocket.last.lose();
    }
    expect(TestSocket.all).toHaveLength(sockets);
    expect(board).toHaveBeenCalledExactlyOnceWith(UIText.TEXT_ERROR_NOCONNECT, 0);
  });

  test('whoever looks for another server twice before one has answered is told', () => {
    connectToGameServer([A]);
    TestSocket.last.open();
    GameData.isInGame = true;
    GameData.webManager!.reconnect();
    expect(board).not.toHaveBeenCalled();
    GameData.webManager!.reconnect();
    expect(board).toHaveBeenCalledOnce();
  });

  test('before the game, a server that fails is not tried again', () => {
    connectToGameServer([A]);
    TestSocket.last.lose();
    expect([TestSocket.last.url, GameData.gameData.gameUrls]).toEqual([B, [B]]);
    TestSocket.last.lose();
    expect(TestSocket.all).toHaveLength(2);
    expect(board).toHaveBeenCalledOnce();
  });

  test.each([false, true])(
    'moving to another server keeps the queue behind the authentication (app shell: %s)',
    async (shell) => {
      GameConfig.isNative = shell;
      GameData.gameData.gameUrls = [B, A];
      connectToGameServer([A]);
      const old = TestSocket.last;
      old.open();
      GameData.isInGame = true;
      SendMessage(new PlayerInfoRequest());
      SendMessage(new FriendListRequest());
      GameData.webManager!.reconnect();
      pump();
      await settle();
      pump();
      expect([TestSocket.all.length, old.sent.length, sent().length]).toEqual([2, 0, 0]);
      TestSocket.last.open();
      pump();
      expect(sent()).toEqual([
        SystemCmd.AuthenticationRequest,
        SystemCmd.HeartbeatRequest,
        Command.PlayerInfoRequest,
        Command.FriendListRequest,
      ]);
    },
  );
});

test('the clock is that of the server from its first answer on', () => {
  connectToGameServer([A]);
  const manager = GameData.webManager!;
  TestSocket.last.open();
  vi.spyOn(Date, 'now').mockReturnValue(1000);
  expect(manager.getServerTime()).toBe(1000);
  manager.setServerTime(5000);
  vi.spyOn(Date, 'now').mockReturnValue(1500);
  expect(manager.getServerTime()).toBe(5500);
});

describe('listeners', () => {
  const reply = new Uint8Array();
  const cmd = Command.PackageResponse;

  test('may come, leave and fail while a message is handed round', () => {
    const heard: string[] = [];
    const [first, second, third, late, once] = ['first', 'second', 'third', 'late', 'once'].map((name) => ({ name }));
    commandParse.addListener(cmd, first!, () => {
      heard.push('first');
      commandParse.removeAllListener(first!);
      commandParse.removeAllListener(second!);
      commandParse.addListener(cmd, late!, () => heard.push('late'));
      throw new Error('broken view');
    });
    commandParse.addListener(cmd, second!, () => heard.push('second'));
    commandParse.once(cmd, once!, () => {
      heard.push('once');
      throw new Error('broken view');
    });
    commandParse.addListener(cmd, third!, () => heard.push('third'));
    commandParse.once(cmd, third!, () => heard.push('refused'));
    commandParse.parseMsg(cmd, reply);
    commandParse.parseMsg(cmd, reply);
    expect(heard).toEqual(['first', 'once', 'third', 'late', 'third', 'late']);
  });

  test('that were destroyed are not called and go', () => {
    const view = { $_GID: 1, destroyed: true };
    const call = vi.fn();
    commandParse.addListener(cmd, view, call);
    commandParse.parseMsg(cmd, reply);
    expect([call.mock.calls.length, commandParse.cmdIsExisted(cmd, view)]).toEqual([0, false]);
  });

  test('every reply ends the waiting, but for two that nobody waits for', () => {
    connectToGameServer([A]);
    const order = vi.fn();
    commandParse.addListener(Command.GoodsOrderResponse, order, order);
    TestSocket.last.receive(new GoodsOrderResponse());
    TestSocket.last.receive(new HeartbeatResponse());
    expect([order.mock.calls.length, ui.closeWaitLayer.mock.calls.length]).toEqual([1, 0]);
    TestSocket.last.receive(new PackageResponse());
    expect(ui.closeWaitLayer).toHaveBeenCalledOnce();
  });

  test('do not hear the pushes that change the state', () => {
    const [push, redpoint] = [vi.fn(), vi.fn()];
    commandParse.addListener(Command.TipNotification, push, push);
    DataEvents.on(GameEvent.Event_RED_TIP, redpoint, redpoint);
    connectToGameServer([A]);
    TestSocket.last.receive(TipNotification.of({ tip: { id: 12, open: true } }));
    expect([push.mock.calls.length, redpoint.mock.calls.length, GameData.redTips]).toEqual([0, 1, { 12: true }]);
  });
});

describe('requests with their replies', () => {
  const failure = ResultInfo.of({ number: 2001, params: [2, -1] });

  beforeEach(() => {
    new BaseMgr();
    connectToGameServer([A]);
    TestSocket.last.open();
  });

  test('the fields lie beside the class, and the reply comes with the further arguments', () => {
    const func = vi.fn();
    const form = { req: PackageRequest, type: 3 };
    ServiceHub.net.sendMsg(form, PackageResponse, { func, thisObj: form, args: [1], once: true }, false);
    pump();
    expect([PackageRequest.decode(TestSocket.last.sent[0]!.data).type, 'req' in form]).toEqual([3, false]);
    TestSocket.last.receive(new PackageResponse());
    TestSocket.last.receive(new PackageResponse());
    expect(func).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ cmd: Command.PackageResponse }), 1);
    expect(func.mock.contexts[0]).toBe(form);
  });

  test.each([
    ['shown', undefined, 0, 1],
    ['shown and handed on', null, 1, 1],
    ['left to the caller', vi.fn(), 0, 0],
  ])('a failure is %s', (_, onError, calls, shown) => {
    const [func, shows] = [vi.fn(), vi.fn()];
    SystemEvents.on(GameEvent.RESP_ERROR, shows, shows);
    ServiceHub.net.listenResponse(PackageResponse, { func, onError });
    TestSocket.last.receive(PackageResponse.of({ result: failure }));
    expect([func.mock.calls.length, shows.mock.calls.length]).toEqual([calls, shown]);
    if (onError) expect(onError).toHaveBeenCalledOnce();
    if (shown) expect(shows).toHaveBeenCalledWith(failure);
  });
});
