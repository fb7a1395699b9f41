import type { ServerOptions } from '../server/start';
import { startTestServer, type TestServer } from '../server/testStart';

export const TIME_ZONE = 'Asia/Shanghai';
/** Ten in the morning of a Monday, there. */
export const MORNING = Date.parse('2024-01-01T10:00+08:00');

/** A new server on which all happens as it did the last time: the same day, the same luck. Its state ends with it. */
export const pinnedServer = (options: Partial<ServerOptions>): Promise<TestServer> =>
  startTestServer({ now: () => MORNING, ...options });
