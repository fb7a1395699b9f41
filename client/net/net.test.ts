/*
 * Runs the client's network layer against `TestSocket`, which records what is sent and opens,
 * breaks or answers when a test says so. Requests queue up, `pump` sends them as the frame loop
 * would, and `receive` hands replies in, with the number of the request they answer or without
 * one. The board, the waiting layer and the console are replaced by mocks whose calls tell what
 * the player or a log would see. Long intervals are checked by moving `timers` by hand.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { marksOf } from '../../protocol/label';
import {
  AuthenticationRequest,
  AuthenticationResponse,
  ChatNotification,
  ChatSendRequest,
  Command,
  FriendListRequest,
  FriendListResponse,
  GoodsOrderResponse,
  HeartbeatRequest,
  HeartbeatResponse,
  PackageRequest,
  PackageResponse,
  PlayerInfoRequest,
  PlayerInfoResponse,
  PlayerRandomNameRequest,
  PlayerRandomNameResponse,
  RestartGameResponse,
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
import type { Node } from '../engine/nodes/node';
import { stage } from '../engine/nodes/stage';
import { timers } from '../engine/time/timers';
import type { UIMgr } from '../ui/facade/UIMgr';
import { BaseMgr } from './BaseMgr';
import { commandParse } from './commandParse';
import { live } from './live';
import { SendMessage } from './SendMessage';
import { TestSocket } from './testSocket';
import { connectToGameServer } from './WebManager';

const A = 'ws://a/';
const B = 'ws://b/';

const lines: unknown[] = [];
const board = vi.fn(() => GameData.webManager?.closeConnect());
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
  // The first service brings the request API.
  new BaseMgr();
  ServiceHub.ui = ui as unknown as UIMgr;
  GameConfig.ethic = 'the build secret';
  // A connection begun with `[A]` still turns to B when A fails, because the next address comes
  // from this list.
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
/** The numbers of the requests that were sent. */
const serials = () => TestSocket.last.sent.map(({ data }) => marksOf(data).serial);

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
    // All four share one socket; the destination in the envelope parts them, with chat and the
    // random name going to the social service.
    expect(TestSocket.last.sent.map((parcal) => parcal.destination)).toEqual([
      0x1d400000000, 0x1e700000000, 0x1d400000000, 0x1e700000000,
    ]);
  });

  test('the player waits until all is answered that he waits for, whatever else arrives', () => {
    for (const request of [new PlayerInfoRequest(), new FriendListRequest()]) SendMessage(request);
    SendMessage(new PlayerRandomNameRequest(), false);
    pump();
    const [first, second, quiet] = serials();
    // Neither a push, nor the reply to the request sent with `false`, nor the first of two awaited
    // replies may end the waiting.
    TestSocket.last.receive(new ChatNotification());
    TestSocket.last.receive(new PlayerRandomNameResponse(), quiet);
    TestSocket.last.receive(new PlayerInfoResponse(), first);
    expect(ui.closeWaitLayer).not.toHaveBeenCalled();
    TestSocket.last.receive(new FriendListResponse(), second);
    expect(ui.closeWaitLayer).toHaveBeenCalledOnce();
  });

  test('a second tap does nothing until the first is answered; the same from another place may be meant', () => {
    const tap = (button: object) => {
      stage.touches.tapped = button as Node;
      stage.touches.clicks++;
      SendMessage(PackageRequest.of({ type: 1 }));
      stage.touches.tapped = null;
    };
    const [one, other] = [{}, {}];
    for (const button of [one, one, other]) tap(button);
    pump();
    // Of three taps two get through: the second on `one` repeats an open request, while `other` is
    // a different place.
    expect(sent()).toHaveLength(2);
    TestSocket.last.receive(new PackageResponse(), serials()[0]);
    tap(one);
    pump();
    expect(sent()).toHaveLength(3);
  });

  test('a view that is opened anew by the same button gets its own answer', () => {
    const heard: unknown[] = [];
    const [closed, open] = [{ name: 'closed' }, { name: 'open' }];
    const button = {} as Node;
    for (const view of [closed, open]) {
      stage.touches.tapped = button;
      stage.touches.clicks++;
      live(view, PackageRequest, () => heard.push(view));
      stage.touches.tapped = null;
      // Leaves before its answer has come. Were the second view's equal question dropped as a
      // repeat of this one, its answer would reach nobody.
      if (view === closed) commandParse.removeListener(view);
    }
    pump();
    for (const serial of serials()) TestSocket.last.receive(new PackageResponse(), serial);
    expect(heard).toEqual([open]);
  });

  test('a frame that is no envelope is dropped', () => {
    // What `unwrap` throws must neither escape the handler nor cost the connection: the one socket
    // stays open and no reconnect starts.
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
  const enter = () => {
    connectToGameServer([A]);
    TestSocket.last.open();
    GameData.webManager!.enterGame();
    SendMessage(new PlayerRandomNameRequest());
    pump();
    // The reply repeats the request's number. From this the client learns that the server numbers
    // its replies, without which it would not repeat open requests after a loss.
    TestSocket.last.receive(new PlayerRandomNameResponse(), serials()[0]);
  };
  // Answers the two steps of a return, who the player is and the restart of the game; the pumps
  // between let out what may leave next.
  const comeBack = () => {
    TestSocket.last.open();
    pump();
    TestSocket.last.receive(AuthenticationResponse.of({ result: true }));
    pump();
    TestSocket.last.receive(new RestartGameResponse());
    pump();
  };

  test('comes back on the other server: who it is, the clock, what has changed, then all that has no answer', () => {
    enter();
    const outdated = vi.fn();
    SystemEvents.on(GameEvent.OUTDATED, outdated, outdated);
    const reply = vi.fn();
    ServiceHub.net.sendMsg(PlayerInfoRequest, PlayerInfoResponse, { func: reply });
    pump();
    const [, lost] = serials();
    // Three requests are open in three ways: the first was sent and got no reply, this one still
    // lies in the queue, and the chat message comes when the line is already lost.
    SendMessage(new FriendListRequest());
    TestSocket.last.lose();
    SendMessage(new ChatSendRequest());
    expect([TestSocket.all.map((socket) => socket.url), outdated.mock.calls.length]).toEqual([[A, B], 0]);
    comeBack();
    expect(sent()).toEqual([
      SystemCmd.AuthenticationRequest,
      SystemCmd.HeartbeatRequest,
      Command.RestartGameRequest,
      Command.PlayerInfoRequest,
      Command.FriendListRequest,
      Command.ChatSendRequest,
    ]);
    const { uid, token, ethic } = AuthenticationRequest.decode(TestSocket.last.sent[0]!.data);
    expect([uid, token, ethic]).toEqual([7, 'the login token', 'the build secret']);
    expect(JSON.stringify(lines)).not.toMatch(/the login token|the build secret/);
    expect([serials()[3], outdated.mock.calls]).toEqual([lost, [[true]]]);
    // A server may answer both the lost request and its repetition; the second reply must pass
    // without a callback and without the board.
    for (let twice = 0; twice < 2; twice++) TestSocket.last.receive(new PlayerInfoResponse(), lost);
    expect([reply.mock.calls.length, board.mock.calls.length]).toEqual([1, 0]);
  });

  test('leaves each question to who asked it: once, however often it breaks, and with its refusal', () => {
    enter();
    const refused = vi.fn();
    SystemEvents.on(GameEvent.RESP_ERROR, refused, refused);
    live({}, PackageRequest, () => {});
    // Each return makes `live` ask anew while its earlier question is still open. The old one has
    // to give way, or the last socket would carry several.
    for (let time = 0; time < 3; time++) {
      TestSocket.last.lose();
      comeBack();
    }
    // No frame has passed in which a tap could rest on the old answer.
    const [shown, closed] = [ui.showWaitLayer, ui.closeWaitLayer].map((call) => call.mock.invocationCallOrder.at(-1)!);
    // Vitest numbers the calls of all mocks in one sequence, so the greater number means that the
    // layer was shown after it was last closed.
    expect(shown).toBeGreaterThan(closed!);
    pump();
    expect(sent().filter((cmd) => cmd === Command.PackageRequest)).toHaveLength(1);
    const reply = PackageResponse.of({ result: ResultInfo.of({ number: 7 }) });
    TestSocket.last.receive(reply, serials().at(-1));
    expect(refused).toHaveBeenCalledOnce();
  });

  test('is looked for in longer and longer intervals, then the player is told', () => {
    enter();
    const tries: number[] = [];
    TestSocket.last.lose();
    for (let second = 0; second < 40; second++) {
      if (TestSocket.last.onclose && TestSocket.all.length > tries.length + 1) {
        tries.push(second);
        TestSocket.last.lose();
      }
      timers.update(1000);
    }
    // The first attempt follows the loss at once, then the pauses double: 1, 2, 4 and 8 seconds.
    // The loop runs to 40 so that a sixth, due at 31, would show.
    expect(tries).toEqual([0, 1, 3, 7, 15]);
    expect(board).toHaveBeenCalledExactlyOnceWith(UIText.TEXT_ERROR_NOCONNECT, 0);
  });

  test('may be one that only fell silent: a heartbeat or a request goes unanswered', () => {
    let time = 0;
    stage.clock = () => time;
    enter();
    // Moves the clock and the timers by the same step. One socket more in the result means that
    // the client has given up the line.
    const socketsIn = (ms: number) => {
      time += ms;
      timers.update(ms);
      return TestSocket.all.length;
    };
    const beat = () => SendMessage(new HeartbeatRequest(), false);
    beat();
    socketsIn(9000);
    TestSocket.last.receive(new HeartbeatResponse());
    GameData.webManager!.setServerTime(time);
    beat();
    expect(socketsIn(9000)).toBe(1);
    // The heartbeat before has been unanswered for nine seconds. That alone left the line
    // standing, but the next beat finds it still unanswered and the socket is replaced at once.
    beat();
    expect(TestSocket.all).toHaveLength(2);
    comeBack();
    SendMessage(new PlayerInfoRequest());
    // An awaited request needs no second one: nine seconds of silence are borne, eleven are not.
    expect([socketsIn(9000), socketsIn(2000)]).toEqual([2, 3]);
    comeBack();
    // This line answers others, so only one reply was lost.
    socketsIn(1000);
    TestSocket.last.receive(new HeartbeatResponse());
    // Seven seconds after the return the socket stands, because the heartbeat's reply showed it
    // alive; the request alone is repeated on it, hence two in `sent()`.
    expect(socketsIn(6000)).toBe(3);
    pump();
    expect(sent().filter((cmd) => cmd === Command.PlayerInfoRequest)).toHaveLength(2);
  });

  test('a server that does not number its replies is sent nothing twice', () => {
    connectToGameServer([A]);
    TestSocket.last.open();
    GameData.webManager!.enterGame();
    const reply = vi.fn();
    ServiceHub.net.sendMsg(PlayerInfoRequest, PlayerInfoResponse, { func: reply });
    pump();
    // Without a number the reply still finds its callback by its command, but the client learns
    // that replies to a repeated request could not be told apart, so the open one is left out
    // after the return.
    TestSocket.last.receive(new PlayerInfoResponse());
    expect(reply).toHaveBeenCalledOnce();
    SendMessage(new FriendListRequest());
    TestSocket.last.lose();
    comeBack();
    expect(sent()).not.toContain(Command.FriendListRequest);
  });

  test('before the game, a server that fails is not tried again, and the next one gets what was not sent', () => {
    connectToGameServer([A]);
    SendMessage(new AuthenticationRequest(), SystemCmd.AuthenticationRequest);
    TestSocket.last.lose();
    // Before `enterGame` an address that fails is struck from the list. With B gone too none is
    // left, so there is no third socket and the board comes up.
    expect([TestSocket.last.url, GameData.gameData.gameUrls]).toEqual([B, [B]]);
    TestSocket.last.open();
    pump();
    expect(sent()).toEqual([SystemCmd.AuthenticationRequest]);
    TestSocket.last.lose();
    expect(TestSocket.all).toHaveLength(2);
    expect(board).toHaveBeenCalledOnce();
  });
});

test('the clock is that of the server from its first answer on', () => {
  connectToGameServer([A]);
  const manager = GameData.webManager!;
  TestSocket.last.open();
  vi.spyOn(Date, 'now').mockReturnValue(1000);
  expect(manager.getServerTime()).toBe(1000);
  // Local 1000 stands for 5000 on the server, a lead of 4000; at local 1500 that gives 5500.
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
    // `third` already listens to this command, so `once` adds nothing.
    commandParse.once(cmd, third!, () => heard.push('refused'));
    commandParse.parseMsg(cmd, reply);
    commandParse.parseMsg(cmd, reply);
    // In the first round `second` is passed over, as it was removed before its turn, and `late` is
    // still heard, as it joined at the end. The errors stop neither the round nor the removal of
    // `once`, so the second round has `third` and `late` left.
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
    // `pushes` has an entry for this command, which keeps the message from listeners like this
    // one; what it changes is announced through `DataEvents`.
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
    ServiceHub.net.sendMsg(form, PackageResponse, { func, thisObj: form, args: [1] }, false);
    pump();
    // `sendMsg` takes `req` off the caller's own object, so the same form cannot be sent a second
    // time as it is.
    expect([PackageRequest.decode(TestSocket.last.sent[0]!.data).type, 'req' in form]).toEqual([3, false]);
    TestSocket.last.receive(new PackageResponse());
    TestSocket.last.receive(new PackageResponse());
    expect(func).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ cmd: Command.PackageResponse }), 1);
    expect(func.mock.contexts[0]).toBe(form);
  });

  // The columns are the outcome, `onError`, and how often `func` runs and the failure is shown.
  // Undefined shows it and stops there, null shows it and calls `func` as well, and a function
  // gets the failure in place of both.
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
