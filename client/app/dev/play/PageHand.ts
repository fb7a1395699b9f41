/*
 * Holds outgoing socket frames back until `arrivals` is called, which first moves the server's
 * clock on by the stage time that has passed and then sends them. After that it waits until the
 * loader, the counted requests and the expected replies are all done. Replacing the global
 * `WebSocket` and passing `fetch` to `sendThrough` is what lets it see this traffic.
 */
import { commandClass, type RequestClass } from '../../../../protocol/codec';
import { Parcal } from '../../../../protocol/messages';
import { sendThrough } from '../../../engine/loading/http';
import { loader } from '../../../engine/loading/loader';
import { stage } from '../../../engine/nodes/stage';
import { Hand } from './Hand';
import { operate } from './operate';

const aMoment = () => new Promise((over) => setTimeout(over, 2));
/** Lets the page's other work in, without the 4 ms that timers wait. */
export function nextTask(): Promise<unknown> {
  const { port1, port2 } = new MessageChannel();
  port2.postMessage(0);
  return new Promise((done) => (port1.onmessage = done)).finally(() => port1.close());
}

/**
 * The hand in a page whose frames nobody else asks for. Its server's clock stands still too, and is moved on before
 * each message.
 */
export class PageHand extends Hand {
  private requests = 0;
  private socket: WebSocket | undefined;
  private readonly outbox: Uint8Array<ArrayBuffer>[] = [];
  /** The commands of the replies that are on their way. */
  private readonly awaited = new Set<number>();
  /**
   * Stage time up to which the server's clock has been moved on.
   */
  private toldTime: number;

  constructor() {
    super();
    const began = stage.now;
    stage.clock = () => began;
    this.toldTime = began;
    sendThrough((url, request) => this.fetch(url, request));
    const hand = this;
    globalThis.WebSocket = class extends WebSocket {
      constructor(url: string | URL) {
        super(url);
        hand.socket = this;
        // It may lead to another server.
        hand.toldTime = stage.now;
        this.addEventListener('message', ({ data }) => hand.awaited.delete(Parcal.decode(new Uint8Array(data)).proto));
        this.addEventListener('close', () => hand.awaited.clear());
      }
      override send(frame: Uint8Array<ArrayBuffer>): void {
        hand.outbox.push(frame);
      }
    };
  }

  async arrivals(): Promise<void> {
    if (this.outbox.length > 0) await this.send();
    await nextTask();
    while (this.isWaiting) await aMoment();
  }

  private get isWaiting(): boolean {
    return (
      !loader.idle || this.requests > 0 || this.awaited.size > 0 || this.socket?.readyState === WebSocket.CONNECTING
    );
  }

  private async send(): Promise<void> {
    // Only the difference is passed on: told at 1000 and now at 1250, the server moves on by 250.
    const ms = stage.now - this.toldTime;
    this.toldTime = stage.now;
    await operate({ order: 'pass', ms });
    // Emptied after the order is answered, so frames queued during that wait go out too.
    for (const frame of this.outbox.splice(0)) {
      if (this.socket?.readyState !== WebSocket.OPEN) continue;
      const { reply } = (commandClass(Parcal.decode(frame).proto) ?? {}) as Partial<RequestClass>;
      if (reply) this.awaited.add(reply.proto);
      // The global is the subclass by now, so its prototype's parent holds the native `send`; the
      // override would only queue the frame again.
      Object.getPrototypeOf(WebSocket).prototype.send.call(this.socket, frame);
    }
  }

  private async fetch(url: string, request: RequestInit): Promise<Response> {
    this.requests++;
    try {
      const answer = await fetch(url, request);
      // The body is read whole before the count drops, so waiting covers the download and not just
      // the headers.
      return new Response(await answer.arrayBuffer(), answer);
    } finally {
      this.requests--;
    }
  }
}
