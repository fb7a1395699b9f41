import { ServiceHub } from '../hub/ServiceHub';
import type { LogHandler } from './Logger';
import { LogLevel } from './LogLevel';
import { safeText } from './safeText';

/** Hands a line to the host: its tag becomes the flag there. Lines of one argument have none and are dropped. */
const route =
  (level: LogLevel) =>
  (...line: unknown[]): void => {
    if (line.length < 2) return;
    let flag = line[0];
    const data: unknown = line.length === 2 ? line[1] : line.slice(1).map(safeText);
    if (line.length === 2 && data && typeof data === 'object' && '_flag' in data) {
      flag = data._flag;
      delete data._flag;
    }
    if (flag) ServiceHub.native.log(String(flag), data, level);
  };

/** The outputs of the logger where the game runs inside a host that keeps logs. */
export const hostHandler: LogHandler = {
  [LogLevel.Trace]: route(LogLevel.Trace),
  [LogLevel.Info]: route(LogLevel.Info),
  [LogLevel.Warn]: route(LogLevel.Warn),
  [LogLevel.Error]: route(LogLevel.Error),
};
