import { afterAll, beforeAll } from 'vitest';

import type { ServerOptions } from './start';
import { startTestServer, type TestServer } from './testStart';

/** A server with a state of its own for the tests of a file. */
export function testServer(
  options: Partial<ServerOptions> = {},
): Pick<TestServer, 'url' | 'game' | 'pass' | 'restart'> {
  const running = {} as TestServer;
  beforeAll(async () => void (await startTestServer(options, running)));
  afterAll(() => running.close());
  return running;
}
