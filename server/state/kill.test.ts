/*
 * Kills a server process without warning while a player floods it with requests, starts another on
 * the same folder, and compares what the player then owns with what was answered. SIGKILL leaves
 * no time to close the store, so the new process has to carry out the log it finds.
 */
import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, it } from 'vitest';
import { RewardType } from '../../protocol/enums/reward';
import { ItemUseRequest, ItemUseResponse, PackageItemNumberRequest } from '../../protocol/messages';
import { TestPlayer } from '../testPlayer';

const state = mkdtempSync(join(tmpdir(), 'kill-'));
let child: ChildProcess;

async function start(): Promise<{ url: string }> {
  // Port 0 lets each process take a free one; the folder stays the same, and with it the player.
  const args = ['--import', 'tsx', 'server/main.ts', '--port', '0', '--state', state, '--development'];
  child = spawn(process.execPath, args, { stdio: ['ignore', 'pipe', 'inherit'] });
  const [line] = (await once(child.stdout!, 'data')) as [Buffer];
  return { url: /http\S+/.exec(line.toString())![0] };
}

afterAll(() => {
  child.kill('SIGKILL');
  rmSync(state, { recursive: true });
});

const PURSE = 2004;
const GOLD_EACH = 20_000;

it('loses no answered request when the process is killed under load', { timeout: 60_000 }, async () => {
  const stand = async (player: TestPlayer) => {
    const count = async (type: number, dataId: number) =>
      (await player.ask(PackageItemNumberRequest, { type, dataId })).item!.number;
    return { purses: await count(RewardType.TYPE_ITEM, PURSE), gold: await count(RewardType.TYPE_GOLD, -1) };
  };
  const player = await TestPlayer.join(await start(), 'all.kill');
  for (let round = 0; round < 2; round++) {
    const before = await stand(player);
    const ended = player.closed();
    const answers = () => player.all(ItemUseResponse).filter(({ result }) => result.number === 0).length;
    const load = setInterval(() => {
      // Twenty at a time without waiting for replies, so that some can still be under way when the
      // process dies.
      for (let sent = 0; sent < 20; sent++) player.send(ItemUseRequest, { dataId: PURSE, num: 1 });
      if (answers() > 50 + round * 37) child.kill('SIGKILL');
    });
    await ended;
    clearInterval(load);
    const answered = answers();

    await player.enter(await start());
    const after = await stand(player);
    const used = before.purses - after.purses;
    // More may be used than answered, since a request can be saved and its reply lost with the
    // process. Fewer would mean that an answered one was lost.
    expect(used).toBeGreaterThanOrEqual(answered);
    // Both documents were saved together.
    expect(after.gold - before.gold).toBe(used * GOLD_EACH);
  }
  player.leave();
});
