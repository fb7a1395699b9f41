import { miniGame } from '../miniGame/platform';

/** How the operator lets a player pay. */
export interface PayWay {
  payType: string;
  /** The player's balance covers the price. */
  can_use_balance?: number;
  midas_pay_tip?: string;
  payImage?: string;
}

/** `fromBalance` pays with what the player has there already. */
export function answerPay(
  { payType, can_use_balance, midas_pay_tip = '', payImage }: PayWay,
  fromBalance: () => void,
): void {
  if (payType === '1' && can_use_balance === 1) {
    miniGame().showModal({
      title: '支付确认',
      content: midas_pay_tip,
      confirmText: '确认',
      cancelText: '取消',
      success: ({ confirm }) => confirm && fromBalance(),
    });
  } else if (payType === '2') {
    const content = '请进入客服会话，发送“充值”并按提示完成支付。';
    miniGame().showModal({ title: '充值教程', content, showCancel: false, confirmText: '客服充值' });
  } else if (payType === '3' && payImage) {
    miniGame().previewImage({ urls: [payImage] });
  }
}
