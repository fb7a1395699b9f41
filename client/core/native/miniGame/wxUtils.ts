import { onReset } from '../../../engine/base/reset';
import { loader } from '../../../engine/loading/loader';
import { GameConfig } from '../../config/GameConfig';
import { miniGame, request } from './platform';

/** The page host answers with names and values, as the query of an address has them. */
type Values = Partial<Record<string, string>>;

const MAX_RETRIES = 3;

const off = () => ({ WX_ZXFX: 0, WX_SCFX: 0, WX_GZH: 0, WX_JQ: 0, WX_HP: 0, WX_QUICKENTER: 0 });

/** What the publisher switches on and off while the game is out: 1 is on. */
export const wxStatus = off();

/** How the page host names the switches. */
const SWITCHES: Readonly<Record<keyof typeof wxStatus, string>> = {
  WX_ZXFX: 'share',
  WX_SCFX: 'collect',
  WX_GZH: 'gongzhong',
  WX_JQ: 'jiaqun',
  WX_HP: 'haoping',
  WX_QUICKENTER: 'kuaisujinru',
};

async function read(page: string): Promise<Values> {
  const host = GameConfig.channels?.miniGamePages;
  if (!host) throw new Error('No page host is configured');
  // The random part keeps caches from answering.
  const text = await request<string>(`${host}${page}?r=${Math.random()}`, { dataType: 'text' });
  const pairs = text.trim().matchAll(/([^&=]+)=([^&]*)/g);
  return Object.fromEntries([...pairs].map(([, name, value]) => [name, value]));
}

/** A version under review by the platform has pages of its own. */
const reviewed = (page: string) => (GameConfig.isShenHe ? `${page}shenhe.html` : `${page}.html`);

/** Whether the player wants to try again; after so many times nobody is asked any more. */
function wantsRetry(retries: number): Promise<boolean> {
  const mayRetry = retries < MAX_RETRIES;
  const content = mayRetry ? '资源获取失败，是否重试？' : '资源获取失败，请退出重试！';
  return new Promise((resolve) =>
    miniGame().showModal({
      title: '提示',
      content,
      showCancel: mayRetry,
      success: ({ confirm }) => resolve(confirm && mayRetry),
    }),
  );
}

/** What a mini-game needs to know before it can load anything. */
export const wxUtils = {
  /** Where the files of this version lie. */
  WX_RES_URL: '',

  /** Goes on with `callback` when it is known. Who gives up leaves the game. */
  async getRes(callback: () => void): Promise<void> {
    for (let retries = 0; !(await findResources()); retries++) {
      if (await wantsRetry(retries)) continue;
      miniGame().exitMiniProgram();
      return;
    }
    void wxUtils.initWxStatus();
    if ((globalThis as { isIos?: string }).isIos === 'ios') void readPayment();
    wxUtils.changeBasePath();
    callback();
  },

  async initWxStatus(): Promise<void> {
    try {
      const values = await read(reviewed('WX_ACT/index_act'));
      console.log('InitWXStatus=======', values);
      for (const [flag, name] of Object.entries(SWITCHES))
        wxStatus[flag as keyof typeof wxStatus] = Number(values[name] ?? 0);
      GameConfig.isCanChat = values.isCanChat === '1';
    } catch (error) {
      console.error('获取微信活动状态失败', error);
    }
  },

  changeBasePath(): void {
    loader.basePath = wxUtils.WX_RES_URL;
  },
};
onReset(() => {
  wxUtils.WX_RES_URL = '';
  Object.assign(wxStatus, off());
});

async function findResources(): Promise<boolean> {
  try {
    const { resVersion } = GameConfig;
    const values = await read('res/index_resnew.html');
    const address = values[`ver${resVersion}`];
    if (!address) throw new Error(`Nothing is told of version ${resVersion}`);
    wxUtils.WX_RES_URL = address;
    if (values.shenhe === String(resVersion)) GameConfig.isShenHe = true;
    return true;
  } catch (error) {
    console.error('获取wx资源路径失败', error);
    return false;
  }
}

/** Elsewhere than on this system, the game server alone decides. */
async function readPayment(): Promise<void> {
  try {
    GameConfig.isCanPay = (await read(reviewed('pay/paystatus'))).iosPay === '1';
  } catch (error) {
    console.error('[pay]', error);
  }
}
