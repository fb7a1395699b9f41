import { join } from 'node:path';
import Database from 'libsql';

export class FolderInUse extends Error {}

/**
 * Keeps a folder for one server: a second would write over what the players of the first have won. The system lets go
 * of the lock with the process, however that ends. The game's own database must stay open to its checkpoints.
 */
export function lockFolder(folder: string): { release(): void } {
  const lock = new Database(join(folder, 'server.lock'));
  try {
    lock.exec('BEGIN EXCLUSIVE');
  } catch (error) {
    lock.close();
    if ((error as { code?: string }).code !== 'SQLITE_BUSY') throw error;
    throw new FolderInUse(`Another server runs on the folder "${folder}"`);
  }
  return { release: () => lock.close() };
}
