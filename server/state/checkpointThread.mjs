// The other thread of checkpoints.ts. Plain JavaScript, since a thread has no loader for TypeScript.
import { parentPort, workerData } from 'node:worker_threads';
import Database from 'libsql';

const database = new Database(workerData.file);
parentPort.on('message', (order) => {
  if (order === 'checkpoint') return database.exec('PRAGMA wal_checkpoint(PASSIVE)');
  database.close();
  parentPort.close();
  Atomics.store(workerData.closed, 0, 1);
  Atomics.notify(workerData.closed, 0);
});
