import type { MiniGamePlatform, PlatformModal, PlatformRequest, PlatformSocket } from './platform';

/** A socket whose other end is the test. */
class StandInSocket implements PlatformSocket {
  readonly sent: unknown[] = [];
  open = (): void => {};
  close = (): void => {};

  onOpen(listener: () => void): void {
    this.open = listener;
  }
  onClose(listener: () => void): void {
    this.close = listener;
  }
  onError(): void {}
  send({ data }: { data: string }): void {
    this.sent.push(JSON.parse(data));
  }
}

/** A messaging platform that writes down what it is asked, and answers what its tables say. */
export class StandInMiniGame implements MiniGamePlatform {
  /** The name of each call, and what came with it. */
  readonly asked: [call: string, options: object][] = [];
  readonly sockets: StandInSocket[] = [];
  readonly stored = new Map<string, string>();
  /** What addresses that end so answer; others cannot be reached. */
  readonly answers: Record<string, unknown> = {};
  /** How the player answers dialogs. */
  confirms = true;

  constructor() {
    (globalThis as { wx?: MiniGamePlatform }).wx = this;
  }
  leave(): void {
    delete (globalThis as { wx?: MiniGamePlatform }).wx;
  }

  /** What came with the calls of a name since the last look. */
  take<Options = object>(call: string): Options[] {
    const taken = this.asked.filter(([name]) => name === call);
    for (const one of taken) this.asked.splice(this.asked.indexOf(one), 1);
    return taken.map(([, options]) => options as Options);
  }

  request({ url, method, data, success, fail }: PlatformRequest): void {
    this.asked.push(['request', { url, method, data }]);
    const ending = Object.keys(this.answers).find((end) => url.replace(/\?r=.*/, '').endsWith(end));
    if (ending === undefined) fail({ errMsg: `request:fail ${url}` });
    else success({ statusCode: 200, data: this.answers[ending] });
  }
  connectSocket(options: { url: string }): PlatformSocket {
    this.asked.push(['connectSocket', options]);
    const socket = new StandInSocket();
    this.sockets.push(socket);
    return socket;
  }

  getStorageSync(key: string): unknown {
    return this.stored.get(key) ?? '';
  }
  setStorageSync(key: string, value: string): void {
    this.stored.set(key, value);
  }
  removeStorageSync(key: string): void {
    this.stored.delete(key);
  }

  login({ success }: { success(answer: { code: string }): void }): void {
    success({ code: 'login-code' });
  }
  setClipboardData({ data, success }: { data: string; success?(): void }): void {
    this.asked.push(['setClipboardData', { data }]);
    success?.();
  }
  getClipboardData({ success }: { success(answer: { data: string }): void }): void {
    this.asked.push(['getClipboardData', {}]);
    success({ data: '' });
  }
  showModal({ success, ...options }: PlatformModal): void {
    this.asked.push(['showModal', options]);
    success?.({ confirm: this.confirms });
  }

  readonly showToast = this.note('showToast');
  readonly previewImage = this.note('previewImage');
  readonly showShareMenu = this.note('showShareMenu');
  readonly navigateToMiniProgram = this.note('navigateToMiniProgram');
  readonly exitMiniProgram = this.note('exitMiniProgram');
  private note(call: string) {
    return (options: object = {}): void => void this.asked.push([call, options]);
  }
}
