/*
 * Sends a request and turns its course into events. `send` prepares the request, `_run` passes it
 * to the transport and converts the body, and whatever `_run` returns or throws comes back to
 * `send` as `complete` or `error`. The transport is shared by all requests until it is replaced or
 * reset.
 */
import { EventSource } from '../base/events';
import { onReset } from '../base/reset';
import { readBody } from './readBody';

const LIMIT = 10_000;

type Transport = (url: string, request: RequestInit) => Promise<Response>;

const browser: Transport = (url, request) => fetch(url, request);
let transport = browser;
onReset(() => {
  transport = browser;
});

/** Tests answer requests themselves. */
export function sendThrough(other: Transport): void {
  transport = other;
}

/** One HTTP request with a limit of ten seconds. Events: progress (0..1), complete (the answer), error (a text). */
export class HttpRequest extends EventSource {
  send(
    url: string,
    body: string | ArrayBuffer | null = null,
    method: 'get' | 'post' = 'get',
    answer: 'text' | 'json' | 'arraybuffer' = 'text',
    /** Name, value, name, value … */
    headers: readonly string[] = [],
  ): void {
    const named = new Headers();
    // A last name without a value is dropped: ['a', '1', 'b'] sends only a.
    for (let i = 0; i + 1 < headers.length; i += 2) named.append(headers[i]!, headers[i + 1]!);
    // `fetch` refuses a GET that has a body, so the body is dropped there.
    const request = { method: method.toUpperCase(), headers: named, body: method === 'get' ? null : body };
    this._run(url, { ...request, signal: AbortSignal.timeout(LIMIT) }, answer).then(
      (content) => this.event('complete', content),
      (error: unknown) => this.event('error', error instanceof Error ? error.message : String(error)),
    );
  }

  private async _run(url: string, request: RequestInit, answer: 'text' | 'json' | 'arraybuffer'): Promise<unknown> {
    const response = await transport(url, request);
    if (!response.ok) throw new Error(`${response.status} ${response.statusText}`.trim());
    // A missing header gives 0, which turns progress off below.
    const whole = Number(response.headers.get('content-length'));
    const bytes = await readBody(response, (came) => {
      // The header counts compressed bytes, the body unpacked ones, so the quotient may pass 1.
      if (whole > 0) this.event('progress', Math.min(1, came / whole));
    });
    if (answer === 'arraybuffer') return bytes;
    const text = new TextDecoder().decode(bytes);
    return answer === 'json' ? JSON.parse(text) : text;
  }
}
