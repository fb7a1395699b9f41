import type { HostObject, HostRuntime } from '../../core/native/hostRuntime';
import type { NativeMessage } from '../../core/native/NativeHost';

/** An app shell that writes down what it is asked, and answers what a test wants. */
export class TestShell implements HostRuntime, HostObject {
  readonly asked: NativeMessage[] = [];
  exited = false;

  constructor() {
    (globalThis as { hostRuntime?: HostRuntime }).hostRuntime = this;
  }

  create(): HostObject {
    return this;
  }
  exit(): void {
    this.exited = true;
  }
  call(method: string, text?: string): unknown {
    if (method !== 'init') this.asked.push(JSON.parse(text!));
    return 'ok';
  }
  callWithBack(done: (answer?: unknown) => void, method: string, text: string): void {
    this.call(method, text);
    done();
  }

  /** Answers an action, or tells something unasked. */
  answer(action: string, fields: NativeMessage = {}): void {
    const { onNativeCall } = globalThis as { onNativeCall?: (answer: NativeMessage) => void };
    onNativeCall!({ __action: `${action}-result`, ...fields });
  }
  /** The actions since the last look. */
  actions(): unknown[] {
    return this.asked.splice(0).map(({ __action }) => __action);
  }

  leave(): void {
    delete (globalThis as { hostRuntime?: HostRuntime }).hostRuntime;
  }
}
