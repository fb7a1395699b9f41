import { Worker } from 'node:worker_threads';

/** Saves between two rounds. A server that saves less in all its life never starts the thread. */
const SAVES = 300;
/** Milliseconds for the thread to finish its round when the server ends. */
const PATIENCE = 5000;

/** Moves the database's log into its file on another thread: that waits for the disk, and no player should. */
export class Checkpoints {
  private readonly file: string;
  private readonly closed = new Int32Array(new SharedArrayBuffer(4));
  private worker: Worker | undefined;
  private saves = 0;

  constructor(file: string) {
    this.file = file;
  }

  noteSave(): void {
    if (++this.saves % SAVES !== 0) return;
    this.worker ??= this.start();
    this.worker.postMessage('checkpoint');
  }

  /** When it returns, the thread has let go of the file. */
  close(): void {
    if (!this.worker) return;
    this.worker.postMessage('close');
    Atomics.wait(this.closed, 0, 0, PATIENCE);
  }

  private start(): Worker {
    const workerData = { file: this.file, closed: this.closed };
    const worker = new Worker(new URL('./checkpointThread.mjs', import.meta.url), { workerData, execArgv: [] });
    // The store then does it by itself, as it does whenever the log grows long.
    worker.on('error', (error) => console.error(error)).unref();
    return worker;
  }
}
