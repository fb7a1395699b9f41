export interface PlatformRequest {
  url: string;
  method?: 'GET' | 'POST';
  data?: object;
  /** Other answers than JSON come as they are. */
  dataType?: 'json' | 'text';
  success(answer: { statusCode: number; data: unknown }): void;
  fail(error: { errMsg: string }): void;
}

export interface PlatformModal {
  title: string;
  content: string;
  showCancel?: boolean;
  confirmText?: string;
  cancelText?: string;
  success?(answer: { confirm: boolean }): void;
}

export interface PlatformSocket {
  onOpen(listener: () => void): void;
  onClose(listener: () => void): void;
  onError(listener: () => void): void;
  send(message: { data: string }): void;
}

/** The messaging platform around a mini-game, as far as the game calls it. */
export interface MiniGamePlatform {
  request(request: PlatformRequest): void;
  connectSocket(options: { url: string }): PlatformSocket;
  getStorageSync(key: string): unknown;
  setStorageSync(key: string, value: string): void;
  removeStorageSync(key: string): void;
  login(options: { success(answer: { code: string }): void }): void;
  setClipboardData(options: { data: string; success?(): void }): void;
  getClipboardData(options: { success(answer: { data: string }): void }): void;
  showToast(options: { title: string }): void;
  showModal(options: PlatformModal): void;
  previewImage(options: { current?: string; urls: readonly string[] }): void;
  showShareMenu(): void;
  navigateToMiniProgram(options: { appId: string; path?: string }): void;
  exitMiniProgram(): void;
}

/** Only for mini-games: elsewhere there is none. */
export function miniGame(): MiniGamePlatform {
  const { wx } = globalThis as { wx?: MiniGamePlatform };
  if (!wx) throw new Error('The page is no mini-game, although its channel is one');
  return wx;
}

/** The content of an address, by the platform's own way: mini-games have no other. */
export function request<Answer>(url: string, options: Partial<PlatformRequest> = {}): Promise<Answer> {
  return new Promise((resolve, reject) =>
    miniGame().request({
      ...options,
      url,
      success: ({ statusCode, data }) =>
        statusCode === 200 ? resolve(data as Answer) : reject(new Error(`${statusCode} ${url}`)),
      fail: ({ errMsg }) => reject(new Error(errMsg)),
    }),
  );
}
