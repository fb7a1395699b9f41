/*
 * A host for pages with no shell behind them: requests do nothing or succeed at once, and only the
 * log does real work. A log line is printed first; info and error lines then go as records to a
 * tracker, which exists from init on and gets its tags once the services are set up. Records sent
 * before that are still queued, and carry the tags that hold when their batch leaves.
 */
import { GameConfig } from '../config/GameConfig';
import { ServiceHub } from '../hub/ServiceHub';
import { Logger } from '../log/Logger';
import { LogLevel } from '../log/LogLevel';
import { LogTracker } from '../log/LogTracker';
import { safeText } from '../log/safeText';
import { applyFunc, type Callable } from '../utils/func';
import { copyStr } from './copyStr';
import type { BridgeNames, NativeHost, NativeMessage } from './NativeHost';
import { PendingAnswers } from './PendingAnswers';
import { readError } from './scriptError';

const MAX_FRAMES = 6;

/** Stands in for the app shell in the quick games of phone makers. Its log goes to the cloud. */
export class MiniGameNative implements NativeHost {
  /**
   * An object and not null, so a test for a bridge succeeds here although nobody listens.
   */
  readonly bridge = { call: null, callWithBack: null };
  private tracker: LogTracker | undefined;
  private readonly answers = new PendingAnswers();

  init(_className: string, _data: NativeMessage, _names: BridgeNames, done: Callable): void {
    // The settings are passed as a function, since they may be filled in after this call.
    this.tracker = new LogTracker(() => GameConfig.logStore, 'client-log');
    applyFunc(done);
  }

  inNative(): boolean {
    return true;
  }

  /** When the services are set up, the configuration is final. */
  onGameScene(scene: string): void {
    if (scene !== 'inited' || !this.tracker) return;
    const { gameVersion, release, sdk } = GameConfig;
    this.tracker.tags = {
      game_version: String(gameVersion),
      release: String(release),
      sdk: sdk.name,
      channel: String(sdk.channel),
    };
  }

  call(): void {}

  callWithBack(_action: string, callback?: Callable | null): void {
    applyFunc(callback);
  }

  callWithBackLater(action: string, callback?: Callable | null): void {
    // The callback must be registered first, because the answer comes within the next call. For
    // "pay" it gets a message named "pay-result" with code 0.
    this.answers.wait(action, callback);
    this.answers.answerAtOnce(action);
  }

  onError(error: unknown): void {
    // Other thrown values, such as plain strings, are ignored.
    if (!(error instanceof Error)) return;
    const { message, formatStack } = readError(error);
    const stack = formatStack.slice(0, MAX_FRAMES).map((frame) => JSON.stringify(frame));
    this.log('js-error', { msg: message, stack: stack.join('\n') }, LogLevel.Error);
  }

  exitGame(): void {
    ServiceHub.sdk.exit();
  }

  copyClipBoard(text: string): boolean {
    return copyStr(text);
  }

  /** Prints past the logger, whose handler leads back here. */
  log(flag: string, data?: unknown, level: LogLevel = LogLevel.Log): void {
    const name = level.toUpperCase();
    Logger.ORI_LOG_FUNC[level](`gamelog: [${name}] [${flag}] ${safeText(data)}`);
    // Lines of the other levels end here, printed but not sent.
    if (level !== LogLevel.Info && level !== LogLevel.Error) return;
    if (data === undefined) {
      // Through console.warn this would come back into log when the logger uses the host handler.
      Logger.ORI_LOG_FUNC.warn('[MiniNative]', '缺少日志信息');
      return;
    }
    const record = {
      uid: ServiceHub.sdk?.loginData?.uid,
      pid: ServiceHub.player?.info.id,
      flag,
      level: name,
      detail: data,
    };
    // sendNow also takes along whatever is still waiting in the queue.
    if (GameConfig.release === 'dev') this.tracker?.sendNow(record);
    else this.tracker?.send(record);
  }
}
