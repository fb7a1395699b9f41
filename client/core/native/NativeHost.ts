import type { LogLevel } from '../log/LogLevel';
import type { Callable } from '../utils/func';

/** One message over the bridge. An answer to the action "pay" is named "pay-result". */
export interface NativeMessage {
  __action?: string;
  /** 0 is success. */
  code?: number;
  [field: string]: unknown;
}

export interface BridgeNames {
  call: string;
  callWithBack: string;
  onNativeCall?: string;
}

/** The app shell around the page, or what stands in for it. */
export interface NativeHost {
  /** Set when somebody listens at the other end. */
  readonly bridge: unknown;
  init(className: string, data: NativeMessage, names: BridgeNames, done: Callable): void;
  inNative(): boolean;
  call(action: string, data?: NativeMessage): void;
  callWithBack(action: string, callback?: Callable | null, data?: NativeMessage): void;
  callWithBackLater(action: string, callback?: Callable | null, data?: NativeMessage): void;
  onError(error: unknown): void;
  exitGame(): void;
  /** False when it is known to have failed. */
  copyClipBoard(text: string): boolean;
  log(flag: string, data?: unknown, level?: LogLevel): void;
  onGameScene(scene: string): void;
}
