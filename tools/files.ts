import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

export const HOUSE = ['client', 'protocol', 'server', 'content', 'tests', 'tools'] as const;

/** Every TypeScript file of the house, or of one folder, by its path from the root. */
export function sourceFiles(folder = ''): string[] {
  return (folder ? [folder] : HOUSE).flatMap((root) =>
    readdirSync(root, { recursive: true, encoding: 'utf8' })
      .filter((name) => name.endsWith('.ts'))
      .map((name) => join(root, name)),
  );
}

/** Leaves a file alone that has this text already, so that watchers stay quiet while nothing changes. */
export function writeChanged(file: string, text: string): void {
  if (!existsSync(file) || readFileSync(file, 'utf8') !== text) writeFileSync(file, text);
}
