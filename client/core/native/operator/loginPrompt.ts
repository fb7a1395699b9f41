import { miniGame } from '../miniGame/platform';
import { cookieData, midnight } from './cookieData';

/** Who the player is to the operator. */
export interface OperatorUser {
  openid: string;
  real_openid: string;
}

/** Beside the player, the texts and targets of the prompts that the operator may want. */
export interface OperatorLogin extends OperatorUser {
  code: number;
  game_tip?: string;
  jump_mandatory?: number;
  /** How often a day the player may refuse before nobody asks any more. */
  jump_mandatory_number?: number;
  jump_title_tip?: string;
  jump_tip?: string;
  jump_button_tip?: string;
  jump_cancel_tip?: string;
  /** Another mini-game; otherwise a picture to show or a text to copy. */
  jump_to?: string;
  jump_img?: string;
  jump_copy?: string;
  jump_copy_apk?: string;
}

const Code = { Welcome: 1001, Jump: 3001, Closed: 5001 } as const;

/** Does what the operator answers to a log-in; `welcome` hears of one that counts. */
export function answerLogin(reply: OperatorLogin, welcome: () => void): void {
  if (reply.code === Code.Welcome) welcome();
  else if (reply.code === Code.Jump) offerJump(reply, welcome);
  else if (reply.code === Code.Closed) {
    const content = reply.game_tip || '游戏维护中，请稍后再试';
    miniGame().showModal({ title: '游戏提示', content, showCancel: false, confirmText: '确认' });
  }
}

function offerJump(reply: OperatorLogin, welcome: () => void): void {
  const { openid, jump_mandatory, jump_mandatory_number: limit = 0 } = reply;
  const isFree = jump_mandatory !== 1;
  const key = `loginClickCancle${openid}`;
  const refusals = cookieData.get<number>(key) ?? 0;
  if (isFree && limit > 0 && refusals >= limit) {
    welcome();
    return;
  }
  const refuse = () => {
    if (limit > 0) cookieData.set(key, refusals + 1, midnight(1));
    welcome();
  };
  miniGame().showModal({
    title: reply.jump_title_tip || '跳转提示',
    content: (reply.jump_tip || '即将跳转').replaceAll('\\n', '\n'),
    showCancel: isFree,
    confirmText: reply.jump_button_tip || '确认',
    cancelText: reply.jump_cancel_tip || '取消',
    success: ({ confirm }) => (confirm ? jump(reply) : refuse()),
  });
}

function jump({ jump_to, jump_img, jump_copy, jump_copy_apk }: OperatorLogin): void {
  const text = jump_copy || jump_copy_apk;
  if (jump_to) miniGame().navigateToMiniProgram({ appId: jump_to });
  else if (jump_img) miniGame().previewImage({ urls: [jump_img] });
  else if (text) miniGame().setClipboardData({ data: text });
}
