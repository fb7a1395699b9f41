import { EventSource } from './events';
import { unbuilt } from './unbuilt';

/** One HTTP request with a limit of ten seconds. Events: progress, complete (the answer), error (a text). */
export class HttpRequest extends EventSource {
  send(
    _url: string,
    _body?: string | ArrayBuffer | null,
    _method: 'get' | 'post' = 'get',
    _answer: 'text' | 'json' | 'arraybuffer' = 'text',
    /** Name, value, name, value … */
    _headers: readonly string[] = [],
  ): void {
    unbuilt();
  }
}
