import { linkSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { setTimeout as wait } from 'node:timers/promises';

const LOCK = 'out/building.lock';

function isHeld(): boolean {
  try {
    process.kill(Number(readFileSync(LOCK, 'utf8')), 0);
    return true;
  } catch {
    return false;
  }
}

/** Two commands may build at the same time, but not write the same files. */
export async function alone<T>(work: () => Promise<T>): Promise<T> {
  mkdirSync('out', { recursive: true });
  const own = `${LOCK}.${process.pid}`;
  writeFileSync(own, String(process.pid));
  for (;;) {
    try {
      // Unlike writing it, this shows the file to others with its content.
      linkSync(own, LOCK);
      break;
    } catch {
      // Whoever was killed left the file behind.
      if (isHeld()) await wait(200);
      else rmSync(LOCK, { force: true });
    }
  }
  rmSync(own);
  try {
    return await work();
  } finally {
    rmSync(LOCK, { force: true });
  }
}
