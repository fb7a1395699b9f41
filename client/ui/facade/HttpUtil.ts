/*
 * Wraps an HttpRequest in one call that takes parameters, listeners and options together. It
 * attaches the listeners, turns the parameters into a body, picks headers to suit and hands back
 * the request, so that the caller can go on using it.
 */
import { withoutSecrets } from '../../core/log/safeText';
import type { Method } from '../../engine/base/events';
import { HttpRequest } from '../../engine/loading/http';

interface Listener {
  func: Method;
  thisObj?: unknown;
}

interface HttpOptions {
  onProgress?: Listener;
  /** Receives the answer. */
  onComplete?: Listener;
  onError?: Listener;
  method?: 'get' | 'post';
  responseType?: 'text' | 'json' | 'arraybuffer';
  /** Fields as name=value pairs, or a text as bytes; otherwise fields go as JSON and a text as it is. */
  paramForm?: 'text' | 'raw';
  /** Name, value, name, value … */
  headers?: readonly string[];
}

const FORM = ['Content-Type', 'application/x-www-form-urlencoded'];
const BYTES = ['Content-Type', 'application/x-protobuf'];

/**
 * A text stays as it is unless the form is raw. An object becomes JSON unless the form is text, so
 * raw makes no difference to it.
 */
function bodyOf(param: string | object, form: HttpOptions['paramForm']): string | ArrayBuffer {
  if (typeof param === 'string') return form === 'raw' ? new TextEncoder().encode(param).buffer : param;
  if (form !== 'text') return JSON.stringify(param);
  // Escapes names and values, so that an & inside a value does not end it: { name: 'a&b', n: 1 }
  // becomes name=a%26b&n=1.
  return new URLSearchParams(Object.entries(param).map(([name, value]) => [name, `${value}`])).toString();
}

export const HttpUtil = {
  send(url: string, param: string | object = '', options: HttpOptions = {}): HttpRequest {
    const { onProgress, onComplete, onError, method = 'get', responseType = 'json', paramForm } = options;
    const request = new HttpRequest();
    // Progress can be told repeatedly, the end only once. All listeners are attached before the
    // request is sent, so that none misses an event.
    if (onProgress) request.on('progress', onProgress.thisObj, onProgress.func);
    if (onComplete) request.once('complete', onComplete.thisObj, onComplete.func);
    if (onError) request.once('error', onError.thisObj, onError.func);
    const isBytes = typeof param === 'string' && paramForm === 'raw';
    // Headers from the caller replace the default ones altogether, so they must bring their own
    // content type if one is needed.
    const headers = options.headers ?? (isBytes ? BYTES : FORM);
    console.debug('[http]', url, withoutSecrets(param), method, responseType);
    request.send(url, bodyOf(param, paramForm), method, responseType, headers);
    return request;
  },
};
