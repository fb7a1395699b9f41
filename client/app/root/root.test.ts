import { afterAll, beforeEach, expect, test, vi } from 'vitest';
import type { CommandMessage, Draft, MessageClass } from '../../../protocol/codec';
import { ChatChannel } from '../../../protocol/enums/social';
import {
  BattlePowerNotification,
  ChatHistoryResponse,
  ChatNotification,
  ConquestEnemyBattleClearResponse,
  FortDefeatChanllengeBattleClearResponse,
  Playback,
  ResultInfo,
  StartGameResponse,
} from '../../../protocol/messages';
import { ChatMgr } from '../../biz/module/city/shell/chat/ChatMgr';
import { GameEvent } from '../../core/events/GameEvent';
import { SystemEvents } from '../../core/events/SystemEvents';
import { ServiceHub } from '../../core/hub/ServiceHub';
import { GameData } from '../../core/state/GameData';
import { PlayerProfile } from '../../core/state/PlayerProfile';
import { classes } from '../../engine/base/classes';
import { dialogs } from '../../engine/dialogs/dialogs';
import { Page } from '../../engine/pages/page';
import { commandParse } from '../../net/commandParse';
import { UIMgr } from '../../ui/facade/UIMgr';
import { RewardLayer } from '../../ui/reward/RewardLayer';
import { gameview } from '../../ui/view/gameview';
import { startTestViews, type TestViews } from '../../ui/view/testView';
import { PayOrderMgr } from '../pay/PayOrderMgr';
import { SdkModule } from '../sdk/SdkModule';
import { setupFuncMap } from '../start/setupFuncMap';
import { GameBaseLayer } from './GameBaseLayer';

/**
 * Also serves as the owner object of the listeners that tests add. It is emptied in place, because
 * the views and listeners hold on to this very array.
 */
const log: string[] = [];
const plain = Page('view/test/top', {});

/** One of the three views that the root layer shows. */
function topView(name: string): void {
  // The decorator registers the class under the given name, which is how the code under test finds
  // it in place of the real view.
  @gameview(name, { modal: false })
  class TopView extends plain {
    constructor() {
      super();
      log.push(`${name} opens`);
    }
    initMenus(): void {}
    /**
     * Called by showPowerGain with the old power and the gain, so a rise from 100 to 150 is logged
     * as "100 + 50".
     */
    SetArray(old: number, change: number): void {
      log.push(`${old} + ${change}`);
    }
    override close(): void {
      log.push(`${name} closes`);
      super.close();
    }
  }
  void TopView;
}

/**
 * FightValueLayer is not shown by the root: it is the pop-up that showPowerGain makes, replaced
 * here so that its numbers reach the log.
 */
const TOP_VIEWS = ['LoginLayer', 'GameLayer', 'GameStartLayer', 'FightValueLayer'];
const real = TOP_VIEWS.map((name) => [name, classes.get(name)] as const);
// The tests of other files run in the same process.
afterAll(() => {
  for (const [name, of] of real) if (of) classes.add(name, of);
});

let views: TestViews;
let root: GameBaseLayer;

/**
 * Lays the fields over a new message and sends it through encoding and parsing, so a handler sees
 * what it would get from the network.
 */
function receive<M extends CommandMessage>(of: MessageClass<M>, fields: Draft<M>): void {
  commandParse.parseMsg(of.proto, of.encode(Object.assign(new of(), fields) as Draft<M>));
}

beforeEach(() => {
  log.length = 0;
  for (const level of ['log', 'trace', 'warn', 'error'] as const) vi.spyOn(console, level).mockReturnValue();
  views = startTestViews();
  classes.add('UIMgr', UIMgr);
  classes.add('PayOrderMgr', PayOrderMgr);
  setupFuncMap();
  // Must come before the root is made, since the root opens the login view by its name.
  for (const name of TOP_VIEWS) topView(name);
  ServiceHub.sdk = SdkModule.genSDK({ name: 'kroqa' });
  ServiceHub.player = { info: new PlayerProfile() };
  root = GameData.gameBaseLayer = new GameBaseLayer();
  views.stage.addChild(root);
  // In place of the service, which is made with the root if its script is there.
  ServiceHub.fight = {
    rmFightInfo: (type: number) => log.push(`battle ${type} ends`),
    setFightInfo: (type: number) => log.push(`battle ${type} waits`),
  } as never;
  // Vitest runs a function returned from beforeEach as clean-up after the test; here it gives the
  // console its own methods back.
  return () => {
    vi.restoreAllMocks();
  };
});
/** Views that may need their files come a moment later. */
const arrive = () => vi.waitFor(() => expect(root.children).toHaveLength(1));

test('one view at a time: the login, the story, the game, and back', async () => {
  await arrive();
  root.switchToGameStart();
  await arrive();
  root.switchToGame();
  // Switching to the game from the game is no empty step: the old view closes and a new one opens,
  // hence two pairs of GameLayer lines in the log.
  root.switchToGame();
  expect(GameData.isInGame).toBe(true);
  ServiceHub.game.toLogin(0);
  await arrive();
  expect([GameData.isInGame, log]).toEqual([
    false,
    [
      'LoginLayer opens',
      'LoginLayer closes',
      'GameStartLayer opens',
      'GameStartLayer closes',
      'GameLayer opens',
      'GameLayer closes',
      'GameLayer opens',
      'GameLayer closes',
      'LoginLayer opens',
    ],
  ]);
});

test('a view that comes too late does not lie over the next one', async () => {
  root.switchToGameStart();
  root.switchToGame();
  // The story view may arrive only after a promise settles. These two turns give it the chance to
  // appear wrongly before the children are counted.
  await Promise.resolve();
  await Promise.resolve();
  expect(root.children.map(({ name }) => name)).toEqual(['GameLayer']);
});

test('a chat line that comes before the history is kept once', async () => {
  await arrive();
  // Made for what its constructor sets up; the instance itself is not kept.
  new ChatMgr();
  const channel = ChatChannel.TYPE_WORLD;
  receive(ChatNotification, { channel, msg: { text: '新' } });
  receive(ChatHistoryResponse, { result: { number: 0 }, channel, msg: [{ text: '旧' }, { text: '新' }] });
  // If the history did not empty the list first, the pushed line would stand in it twice: 新, 旧, 新.
  expect(GameData.gameData.chatList.world.map(({ msg }) => msg.text)).toEqual(['旧', '新']);
});

test('one message a tick goes out, and none while the game is paused', () => {
  const sendRun = vi.fn();
  GameData.webManager = { getState: () => 1, sendRun } as never;
  // Switching rendering off is what pauses the game here.
  views.stage.rendering = false;
  views.step(100);
  expect(sendRun).not.toHaveBeenCalled();
  views.stage.rendering = true;
  views.step(100);
  // Both calls come from the second step, as the paused one left the count at zero.
  expect(sendRun).toHaveBeenCalledTimes(2);
});

test('whoever is switched on again while the game starts hears of it, and a frame later everybody is ready', () => {
  for (const event of [GameEvent.GAME_START, GameEvent.GAME_START_LATER])
    SystemEvents.on(event, log, () => log.push(event));
  log.length = 0;
  // The root is off when the message arrives and is switched on by a listener of that same
  // message, yet it must still raise GAME_START.
  root.active = false;
  commandParse.addListener(StartGameResponse.proto, log, () => {
    root.active = true;
  });
  receive(StartGameResponse, {});
  expect(log).toEqual([GameEvent.GAME_START]);
  // About one frame at 60 a second, enough for the postponed GAME_START_LATER.
  views.step(17);
  expect(log).toEqual([GameEvent.GAME_START, GameEvent.GAME_START_LATER]);
});

test.each([
  ['rises', 100, 150, ['100 + 50']],
  ['comes after a log-in', 0, 150, []],
  ['falls', 100, 50, []],
])('the power that %s', (_, old, power, shown) => {
  GameData.gameData.player.power = old;
  log.length = 0;
  receive(BattlePowerNotification, { power });
  // The pop-up also logs that it opens, so only lines with a plus sign count. The power is stored
  // in all three cases, shown or not.
  expect([GameData.gameData.player.power, log.filter((line) => line.includes('+'))]).toEqual([power, shown]);
});

test('a reward panel is asked for with one record or several, and answers its caller; none opens for nothing', async () => {
  const panels = () => dialogs.open().filter((dialog) => dialog instanceof RewardLayer);
  const target = { onOk: vi.fn() };
  SystemEvents.event(GameEvent.SHOW_REWARD_PANEL, { rewards: [] });
  SystemEvents.event(GameEvent.SHOW_REWARD_PANEL, { rewards: { type: 2, num: 5 }, target, callback: [target.onOk] });
  // Checks two things at once: a single panel is open, so the empty request made none, and it
  // holds one item although the record came without a list.
  await vi.waitFor(() => expect(panels().map(({ list_array }) => list_array.array?.length)).toEqual([1]));
  views.step(500);
  views.tap(panels()[0]!.btn_ok);
  // contexts holds the "this" of each call, so the callback ran once and on its target.
  expect(target.onOk.mock.contexts).toEqual([target]);
});

/**
 * A result of 1 is a win and 2 a loss. The age sets how far back the fight ended: 0 is now, while
 * 1_800_000 is too old for a result view.
 */
const battle = (result: number, age: number) =>
  Object.assign(new Playback(), { battletype: 3, result, endtime: views.stage.now - age });

test.each([
  ['a campaign fight that was won', ConquestEnemyBattleClearResponse, 1, 0, 'WarFightWinLayer'],
  ['a gauntlet fight that was won', FortDefeatChanllengeBattleClearResponse, 1, 0, 'XiuLianTaWinLayer'],
  ['a fight that was lost', FortDefeatChanllengeBattleClearResponse, 2, 0, 'FailLayer'],
  ['a fight of long ago', ConquestEnemyBattleClearResponse, 1, 1_800_000, undefined],
] as const)('%s', (_, of, result, age, shown) => {
  const showView = vi.spyOn(ServiceHub.ui, 'showView').mockReturnValue(null);
  SystemEvents.on(GameEvent.FIGHT_RESULT, log, ({ type }) => log.push(`result of ${type}`));
  log.length = 0;
  receive(of, { info: battle(result, age) });
  // Without a call to showView the chain gives undefined, which is what the old fight expects.
  expect(showView.mock.calls[0]?.[0]).toBe(shown);
  // The battle itself says 3 each time, yet 1 and 4 are logged, because the handler passes the
  // type to onFightResult.
  const type = of === ConquestEnemyBattleClearResponse ? 1 : 4;
  expect(log).toEqual([`battle ${type} ends`, `result of ${type}`]);
});

test.each([
  [8001, ['battle 4 ends']],
  [8003, ['battle 4 ends']],
  [8004, ['battle 4 waits']],
  [9001, ['battle 4 ends']],
])('a settlement refused with %d is told, and ends the fight on screen', (number, record) => {
  SystemEvents.on(GameEvent.RESP_ERROR, log, () => log.push('told'));
  SystemEvents.on(GameEvent.FIGHT_RESULT, log, ({ type }) => log.push(`result of ${type}`));
  log.length = 0;
  // Only 8004 comes with a battle. The other refusals have no info, so their type can come from
  // nowhere but the handler.
  const info = number === 8004 ? battle(1, 0) : null;
  receive(FortDefeatChanllengeBattleClearResponse, { result: ResultInfo.of({ number }), info });
  // The error is told first, then the battle is ended or left waiting, and FIGHT_RESULT follows
  // even after a refusal.
  expect(log).toEqual(['told', ...record, 'result of 4']);
});
