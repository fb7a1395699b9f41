import { afterAll, beforeAll, onTestFinished } from 'vitest';

import type { ServerOptions } from './start';
import { TestPlayer } from './testPlayer';
import { startTestServer, type TestServer } from './testStart';

interface FileServer extends Pick<TestServer, 'url' | 'game' | 'pass' | 'restart'> {
  /** A player who leaves when the present test ends. */
  join(account: string): Promise<TestPlayer>;
}

/** A server with a state of its own for the tests of a file. */
export function testServer(options: Partial<ServerOptions> = {}): FileServer {
  const running = Object.assign({} as TestServer, {
    async join(account: string): Promise<TestPlayer> {
      const player = await TestPlayer.join(running, account);
      onTestFinished(() => player.leave());
      return player;
    },
  });
  beforeAll(async () => void (await startTestServer(options, running)));
  afterAll(() => running.close());
  return running;
}
