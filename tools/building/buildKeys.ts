import { randomBytes, randomInt } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';

interface BuildKeys {
  appId: number;
  ethic: string;
}

const FILE = 'state/keys.json';

/**
 * What a client of this build names itself with. Whoever publishes the game gives them as APP_ID and ETHIC; otherwise the
 * first build makes them and keeps them beside the server's state.
 */
export function buildKeys(): BuildKeys {
  const { APP_ID, ETHIC } = process.env;
  if (APP_ID && ETHIC) return { appId: Number(APP_ID), ethic: ETHIC };
  if (existsSync(FILE)) return JSON.parse(readFileSync(FILE, 'utf8')) as BuildKeys;
  const keys = { appId: randomInt(1000, 100_000), ethic: randomBytes(16).toString('hex') };
  mkdirSync('state', { recursive: true });
  writeFileSync(FILE, JSON.stringify(keys));
  return keys;
}
