import { format } from 'node:util';
import { onTestFinished, vi } from 'vitest';
import { closePopups, enterGame } from '../client/app/dev/play/enterGame';
import { Hand } from '../client/app/dev/play/Hand';
import { GameLoad } from '../client/app/loading/GameLoad';
import '../client/app/start/features';
import { registerLoginClasses } from '../client/app/start/loginClasses';
import { Main } from '../client/app/start/Main';
import { GameConfig } from '../client/core/config/GameConfig';
import { ServiceHub } from '../client/core/hub/ServiceHub';
import type { ArgsOf, Named, ViewOf } from '../client/core/hub/views';
import { Logger } from '../client/core/log/Logger';
import { LogLevel } from '../client/core/log/LogLevel';
import { GameData } from '../client/core/state/GameData';
import { resetAll } from '../client/engine/base/reset';
import { sendThrough } from '../client/engine/loading/http';
import { loader } from '../client/engine/loading/loader';
import { stage } from '../client/engine/nodes/stage';
import { builtFile } from '../client/engine/recorder/builtFiles';
import { Recorder } from '../client/engine/recorder/recorder';
import { LoginViewType } from '../client/ui/helper/reloadGame';
import { TipLayer } from '../client/ui/toast/TipLayer';
import type { MessageClass } from '../protocol/codec';
import type { Parcal } from '../protocol/messages';
import { TICK } from '../server/game/game';
import type { Player } from '../server/game/player';
import type { Turn } from '../server/game/turn';
import type { TestServer } from '../server/testStart';
import { MORNING, pinnedServer, TIME_ZONE } from './pinnedServer';
import { TestLine } from './testLine';

interface GameOptions {
  /** When the server opens and the test begins. */
  at?: number;
  /** Of the stage: 1136, or 1280 for a long phone. */
  height?: number;
  /** Leaves open what greets a player who enters. */
  popups?: boolean;
}

/**
 * The whole game in Node: the real client on the recorder, and a real server of its own on the same clock. With an
 * account it stands in the city, without one at the login. An error that either side writes fails the test.
 */
export async function testGame(account?: string, options: GameOptions = {}): Promise<TestGame> {
  const game = new TestGame(options);
  onTestFinished(() => game.end());
  await game.start();
  if (account) await game.logIn(account);
  return game;
}

export class TestGame extends Hand {
  server!: TestServer;
  recorder!: Recorder;
  /** All since the start, the oldest first; `splice(0)` takes them out. */
  readonly toasts: string[] = [];
  /** What either side warned of, and files that were asked for in vain. */
  readonly warnings: string[] = [];
  /** Those that a test has not taken out fail it at its end. */
  readonly faults: string[] = [];
  protected readonly line = new TestLine();
  private readonly options: GameOptions;
  private nextTick = 0;
  private account = '';

  constructor(options: GameOptions) {
    super();
    this.options = options;
  }

  /** Opens a view as the game does, and waits for it and for what it asks of the server. */
  async open<N extends string>(name: Named<N>, ...args: ArgsOf<N>): Promise<ViewOf<N>> {
    ServiceHub.ui.showView<N>(name, ...args);
    const view = await this.view<N>(name);
    await this.settle();
    return view;
  }

  /** Waits for the pop-up of what was gained, and taps it away. */
  async closeRewards(): Promise<void> {
    await this.tap('RewardLayer img_click');
    await this.seeNoMore('RewardLayer');
    // The view below may have asked for what has changed.
    await this.settle();
  }

  /** A turn of the server with the player who is logged in. What it changes is pushed, and here when time next passes. */
  onServer<T>(act: (player: Player, turn: Turn) => T): T {
    this.line.stir();
    return this.server.game.turn((turn) => act(turn.player(GameData.gameData.playerCode), turn));
  }

  /** The messages of a kind that the client has sent. */
  sent<T>(type: MessageClass<T>): T[] {
    return decodeAll(this.line.sent, type);
  }
  received<T>(type: MessageClass<T>): T[] {
    return decodeAll(this.line.received, type);
  }

  /** The line breaks, and the client finds its way back as time passes. `server.game.mischief` breaks it at a request. */
  cut(): Promise<void> {
    this.line.cut();
    return this.line.quiet();
  }

  async logIn(account = this.account): Promise<void> {
    this.account = account;
    await enterGame(this, account);
    if (!this.options.popups) await closePopups(this);
  }
  async logOut(): Promise<void> {
    ServiceHub.game.toLogin(LoginViewType.Login);
    await this.see('LoginLayer');
  }
  /** The page is loaded anew and keeps only its storage; the same player enters again. */
  async reload(): Promise<void> {
    await this.openPage(stage.now);
    await this.logIn();
  }

  /** The server stops and starts on its state while the page stays open, and finds its way back as time passes. */
  async stopServer(): Promise<void> {
    await this.server.restart();
    this.line.join(this.server.sockets);
    await this.line.quiet();
  }

  /** The page is closed, the server stands still for so long and starts on its state, and the player enters again. */
  async restartServer(stillFor = 0): Promise<void> {
    this.line.drop();
    await this.server.restart(stillFor);
    this.line.join(this.server.sockets);
    await this.reload();
  }

  override pass(ms: number): Promise<void> {
    this.recorder.clear();
    return super.pass(ms);
  }
  override settle(): Promise<void> {
    this.line.stir();
    return super.settle();
  }
  protected arrivals(): Promise<void> {
    if (stage.now >= this.nextTick) {
      this.nextTick = stage.now + TICK;
      this.server.game.tick();
      this.line.stir();
    }
    return this.line.quiet();
  }
  protected override scene(): string {
    const lists = Object.entries({ Toasts: this.toasts, Warnings: this.warnings, Faults: this.faults });
    const told = lists
      .filter(([, lines]) => lines.length > 0)
      .map(([kind, lines]) => `${kind}: ${lines.slice(-3).join(' | ')}`);
    return [super.scene(), ...told].join('\n');
  }

  async start(): Promise<void> {
    const { at = MORNING } = this.options;
    stage.clock = () => at;
    this.listen();
    this.server = await pinnedServer({ now: () => stage.now });
    this.line.join(this.server.sockets);
    const stored = new Map<string, string>();
    vi.stubGlobal('localStorage', {
      getItem: (key: string) => stored.get(key) ?? null,
      setItem: (key: string, value: string) => stored.set(key, value),
      removeItem: (key: string) => stored.delete(key),
    });
    vi.stubEnv('TZ', TIME_ZONE);
    vi.stubGlobal('location', new URL(this.server.url));
    vi.stubGlobal('navigator', { userAgent: 'test' });
    vi.stubGlobal('WebSocket', this.line.Socket);
    await this.openPage(at);
  }

  async end(): Promise<void> {
    this.line.drop();
    await this.server?.close();
    resetAll();
    vi.unstubAllEnvs();
    vi.unstubAllGlobals();
    vi.restoreAllMocks();
    if (this.faults.length > 0) throw new Error(`The game wrote errors:\n${this.faults.join('\n')}`);
  }

  /** Keeps what the game says; its chatter would take longer than the game. */
  private listen(): void {
    const kept: Partial<Record<LogLevel, string[]>> = { warn: this.warnings, error: this.faults };
    for (const level of Object.values(LogLevel)) {
      const write = (...words: unknown[]) => void kept[level]?.push(format(...words));
      vi.spyOn(console, level).mockImplementation(write);
      vi.spyOn(Logger.ORI_LOG_FUNC, level).mockImplementation(write);
    }
    const { toasts } = this;
    const { init } = TipLayer.prototype;
    vi.spyOn(TipLayer.prototype, 'init').mockImplementation(function (this: TipLayer, text) {
      toasts.push(text);
      init.call(this, text);
    });
  }

  private async openPage(now: number): Promise<void> {
    this.line.drop();
    resetAll();
    stage.clock = () => now;
    this.recorder = new Recorder();
    stage.start(this.recorder, GameConfig.width, GameConfig.height);
    stage.fit(GameConfig.width, this.options.height ?? GameConfig.height);
    sendThrough(this.line.fetch);
    loader.fetcher = (address, signal) => this.fetchFile(address, signal);
    vi.stubGlobal('GAME_CFG', { logLevel: LogLevel.Warn });
    registerLoginClasses();
    const warned = this.warnings.length;
    await new Main().start();
    // The start tells what it runs on, as a warning so that every log has it.
    this.warnings.length = warned;
    await this.see('LoginLayer');
    // Its script takes real time, of which the game's clock knows nothing.
    await GameLoad.due?.run();
  }

  private async fetchFile(address: string, signal: AbortSignal): Promise<ArrayBuffer> {
    if (address === 'config.json') return (await this.line.fetch(this.server.url + address)).arrayBuffer();
    return builtFile(address, signal).catch((error: Error) => {
      this.warnings.push(error.message);
      throw error;
    });
  }
}

const decodeAll = <T>(parcals: readonly Parcal[], type: MessageClass<T>): T[] =>
  parcals.filter(({ proto }) => proto === type.proto).map(({ data }) => type.decode(data));
