/** Finds a Chromium to drive; installs Debian's when there is none and we may. */
import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const names = ['chromium', 'chromium-browser', 'google-chrome'];

function find(): string | undefined {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  const folders = (process.env.PATH ?? '').split(delimiter);
  return folders.flatMap((folder) => names.map((name) => join(folder, name))).find(existsSync);
}

const apt = (...args: string[]) => spawnSync('apt-get', args, { stdio: 'inherit' }).status === 0;

export function chromium(): string {
  const found = find();
  if (found) return found;
  if (process.getuid?.() === 0 && apt('update', '-qq'))
    apt('install', '-y', '-qq', '--no-install-recommends', 'chromium');
  const installed = find();
  if (!installed)
    throw new Error(
      'These tests need Chromium. Install it (Debian: apt install chromium) or set CHROMIUM to its path.',
    );
  return installed;
}

/** No calls home, since networks may be closed, and text drawn alike everywhere. */
export const flags = [
  '--disable-quic',
  '--no-first-run',
  '--disable-background-networking',
  '--disable-component-update',
  '--disable-sync',
  '--force-color-profile=srgb',
  '--font-render-hinting=none',
  '--disable-lcd-text',
  '--autoplay-policy=no-user-gesture-required',
];
