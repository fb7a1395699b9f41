/*
 * Carries messages between the page and an app shell. Init creates the shell's object and
 * registers the global function by which answers come back; call sends a message one way,
 * callWithBack passes a function along, and callWithBackLater waits for a message named after the
 * action. Without a shell object, calls that expect an answer run their callback at once, so
 * callers need no branch of their own.
 */
import { LogLevel } from '../log/LogLevel';
import { safeText, withoutSecrets } from '../log/safeText';
import { addGlobal } from '../utils/env';
import { applyFunc, type Callable } from '../utils/func';
import { copyStr } from './copyStr';
import { type HostObject, hostRuntime } from './hostRuntime';
import type { BridgeNames, NativeHost, NativeMessage } from './NativeHost';
import { PendingAnswers } from './PendingAnswers';
import { readError } from './scriptError';

/** The line to the app shell around the page. Where there is none, it does nothing and every answer is a success. */
export class AppShell implements NativeHost {
  private object: HostObject | undefined;
  private names: BridgeNames = { call: '', callWithBack: '' };
  private readonly answers = new PendingAnswers();

  get bridge(): HostObject | undefined {
    return this.object;
  }

  init(className: string, data: NativeMessage, names: BridgeNames, done: Callable): void {
    // Once there is a shell object, a further init changes nothing and does not run its callback.
    if (this.object) return;
    const runtime = hostRuntime();
    // With onRunner set no object is made even inside a shell, and the class then acts as in a
    // plain browser.
    if (runtime && !data.onRunner) {
      this.object = runtime.create(className);
      console.log('[native]', 'bridge create:', this.object ? 'succ' : 'fail');
    }
    this.names = names;
    // Registered before the shell hears of init, since it may answer during that call.
    addGlobal(names.onNativeCall ?? 'onNativeCall', (answer: NativeMessage) => this.answers.receive(answer));
    if (this.object) {
      const told = this.object.call('init', JSON.stringify(data));
      // Older shells have an "init" without an argument.
      if (!told || String(told).includes('NoSuchMethodException')) this.object.call('init');
    }
    // This sends an "init" message as well, and done waits for "init-result"; without a shell
    // object done runs right here.
    this.callWithBackLater('init', done);
  }

  inNative(): boolean {
    return hostRuntime() !== undefined;
  }

  call(action: string, data: NativeMessage = {}): void {
    // This writes into the caller's own object, so a message that is used again keeps the latest
    // action.
    data.__action = action;
    if (!this.object) return;
    // This has to stay an output that the host handler does not take. Through console.info, say,
    // the line would go to log, which calls this method again, without end.
    console.log('[native]', 'call:', safeText(data));
    this.object.call(this.names.call, JSON.stringify(data));
  }

  callWithBack(action: string, callback?: Callable | null, data: NativeMessage = {}): void {
    if (!callback) {
      this.call(action, data);
      return;
    }
    data.__action = action;
    if (!this.object) {
      applyFunc(callback);
      return;
    }
    console.log('[native]', 'callWithBack:', safeText(data));
    // An answer of undefined runs the callback with no argument list instead of a list holding
    // undefined.
    const done = (answer?: unknown) => applyFunc(callback, null, answer === undefined ? undefined : [answer]);
    this.object.callWithBack(done, this.names.callWithBack, JSON.stringify(data));
  }

  callWithBackLater(action: string, callback?: Callable | null, data?: NativeMessage): void {
    // One callback waits per action: a second request before the answer replaces the first, and
    // one without a callback removes it.
    this.answers.wait(action, callback);
    if (this.object) this.call(action, data);
    else this.answers.answerAtOnce(action);
  }

  onError(error: unknown): void {
    if (error instanceof Error) this.call('jsError', { ...readError(error) });
  }

  exitGame(): void {
    hostRuntime()?.exit();
  }

  copyClipBoard(text: string): boolean {
    // This asks for the runtime and not for the shell object.
    if (!this.inNative()) return copyStr(text);
    this.call('copy-string', { value: text });
    return true;
  }

  log(flag: string, data?: unknown, level: LogLevel = LogLevel.Log): void {
    if (!this.object) return;
    if (data === undefined) console.warn('[native]', '缺少日志信息');
    else this.call('send-log', { level: level.toUpperCase(), flag, data: withoutSecrets(data) });
  }

  onGameScene(): void {}
}

export const NativeBridge = new AppShell();
