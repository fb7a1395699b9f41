import { readdirSync } from 'node:fs';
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
