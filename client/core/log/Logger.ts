import { LogLevel } from './LogLevel';

type Output = (...args: unknown[]) => void;
export type LogHandler = { [Level in LogLevel]?: Output };

const levels = Object.values(LogLevel);

/** The console as it was when the client loaded. Trace lines print as info, without a dump of the stack. */
const ORI_LOG_FUNC: Record<LogLevel, Output> = {
  debug: console.debug,
  log: console.log,
  trace: console.info,
  info: console.info,
  warn: console.warn,
  error: console.error,
};
const NULL_FUNC: Output = () => {};

/** Decides what each of the console's outputs does: nothing, print, or hand the line to the host. */
export class Logger {
  static readonly ORI_LOG_FUNC = ORI_LOG_FUNC;
  static readonly NULL_FUNC = NULL_FUNC;
  static instance: Logger | undefined;

  private readonly handler: LogHandler;
  private level: LogLevel | undefined;

  constructor(level: LogLevel, handler: LogHandler = {}) {
    this.handler = handler;
    console.trace = ORI_LOG_FUNC.trace;
    this.logLevel = level;
    Logger.instance = this;
  }

  get logLevel(): LogLevel {
    return this.level!;
  }
  set logLevel(level: LogLevel) {
    if (level === this.level) return;
    this.level = level;
    for (const name of levels) {
      console[name] = this.willLog(name) ? (this.handler[name] ?? ORI_LOG_FUNC[name]) : NULL_FUNC;
    }
  }

  /** Ask before building a costly line. */
  willLog(level: LogLevel): boolean {
    return levels.indexOf(level) >= levels.indexOf(this.logLevel);
  }

  /** Prints whatever the level is, and never through the handler. */
  oriLog(level: LogLevel, ...args: unknown[]): void {
    ORI_LOG_FUNC[level](...args);
  }
}
