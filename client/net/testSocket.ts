import type { CommandMessage, MessageClass } from '../../protocol/codec';
import { marked } from '../../protocol/label';
import { Parcal } from '../../protocol/messages';

/** Stands in for the platform's socket in tests; the test plays the server. */
export class TestSocket {
  static all: TestSocket[] = [];
  static get last(): TestSocket {
    return TestSocket.all.at(-1)!;
  }

  readonly url: string;
  readonly sent: Parcal[] = [];
  onopen: ((event: unknown) => void) | null = null;
  onmessage: ((event: unknown) => void) | null = null;
  onerror: ((event: unknown) => void) | null = null;
  onclose: ((event: unknown) => void) | null = null;

  constructor(url: string) {
    this.url = url;
    TestSocket.all.push(this);
  }

  send(frame: Uint8Array): void {
    this.sent.push(Parcal.decode(frame));
  }
  close(): void {
    queueMicrotask(() => this.onclose?.({ code: 1000 }));
  }

  open(): void {
    this.onopen?.({});
  }
  /** As browsers tell it: first the error, then the end. */
  lose(): void {
    this.onerror?.({});
    this.onclose?.({ code: 1006 });
  }
  /** With `serial` it is the reply to that request. */
  receive(message: CommandMessage, serial?: number): void {
    const data = marked({ serial }, (message.constructor as MessageClass<CommandMessage>).encode(message));
    this.onmessage?.({ data: Parcal.encode(Parcal.of({ proto: message.proto, data })).buffer });
  }
}
