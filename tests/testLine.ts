import { setImmediate as nextTurn } from 'node:timers/promises';
import { WebSocket, type WebSocketServer } from 'ws';
import { requests } from '../client/net/requests';
import { Parcal } from '../protocol/messages';

/** The client's real sockets and requests to a server in the same process, and how to wait until all has arrived. */
export class TestLine {
  /** Every message that went either way, the oldest first. */
  readonly sent: Parcal[] = [];
  readonly received: Parcal[] = [];
  private readonly sockets = new Set<WebSocket>();
  private readonly underWay = new Set<Promise<unknown>>();
  private isStirred = false;
  /** The line breaks under the next request, which never reaches the server. */
  losesNext = false;

  /** Stands in for the browser's class. */
  readonly Socket = socketOf(this);

  /** Stands in for the browser's `fetch`. */
  readonly fetch = (url: string, request?: RequestInit): Promise<Response> => {
    // A kept connection may run out while a test computes, and is then reset under the next request.
    const headers = new Headers(request?.headers);
    headers.set('connection', 'close');
    const answered = fetch(url, { ...request, headers });
    return this.await(answered.then(async (answer) => new Response(await answer.arrayBuffer(), answer)));
  };

  /** The server by itself answers no pings. */
  join(server: WebSocketServer): void {
    server.on('connection', (socket) => socket.on('ping', () => socket.pong()));
  }

  /** The server may have said something. */
  stir(): void {
    this.isStirred = true;
  }

  async quiet(): Promise<void> {
    do {
      if (this.isStirred) for (const socket of this.sockets) this.echo(socket);
      this.isStirred = false;
      await Promise.allSettled(this.underWay);
      await nextTurn();
    } while (this.isStirred || this.underWay.size > 0);
  }

  /** Breaks the connection without a word. */
  cut(): void {
    for (const socket of this.sockets) {
      this.await(first(socket, 'close'));
      socket.terminate();
    }
  }

  /** The page is gone, and hears nothing of the end. */
  drop(): void {
    for (const socket of this.sockets)
      Object.assign(socket, { onopen: null, onmessage: null, onerror: null, onclose: null });
    this.cut();
  }

  add(socket: WebSocket): void {
    this.sockets.add(socket);
    socket.on('message', (frame: ArrayBuffer) => this.hear(frame));
    socket.on('error', () => {}).on('close', () => this.sockets.delete(socket));
    this.await(first(socket, 'open', 'close'));
  }

  private hear(frame: ArrayBuffer): void {
    try {
      this.received.push(Parcal.decode(new Uint8Array(frame)));
    } catch {
      // A server that misbehaves on order cuts frames short.
    }
  }

  /** The pong comes behind all that the server had to say. */
  private echo(socket: WebSocket): void {
    if (socket.readyState === WebSocket.OPEN) socket.ping();
    if (socket.readyState !== WebSocket.CONNECTING) this.await(first(socket, 'pong', 'close'));
  }

  private await<T>(arrival: Promise<T>): Promise<T> {
    const end = () => this.underWay.delete(arrival);
    this.underWay.add(arrival);
    arrival.then(end, end);
    return arrival;
  }
}

const socketOf = (line: TestLine): (new (url: string) => WebSocket) =>
  class extends WebSocket {
    constructor(url: string) {
      super(url);
      line.add(this);
    }
    override send(frame: Uint8Array): void {
      const parcal = Parcal.decode(frame);
      if (line.losesNext && requests.isNumbered(parcal.proto)) {
        line.losesNext = false;
        line.cut();
        return;
      }
      line.sent.push(parcal);
      line.stir();
      super.send(frame);
    }
    override close(): void {
      line.stir();
      super.close();
    }
  };

function first(socket: WebSocket, ...events: string[]): Promise<void> {
  return new Promise((resolve) => {
    const end = () => {
      for (const event of events) socket.off(event, end);
      resolve();
    };
    for (const event of events) socket.on(event, end);
  });
}
