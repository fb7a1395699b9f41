import { miniGame } from '../miniGame/platform';
import { askOperator } from './askOperator';

/** How the operator lets a player pay. */
export interface PayWay {
  payType: string;
  /** The player's balance covers the price. */
  can_use_balance?: number;
  midas_pay_tip?: string;
  payImage?: string;
}

export function answerPay({ payType, can_use_balance, midas_pay_tip = '', payImage }: PayWay, order: object): void {
  if (payType === '1' && can_use_balance === 1) {
    miniGame().showModal({
      title: '支付确认',
      content: midas_pay_tip,
      confirmText: '确认',
      cancelText: '取消',
      success: ({ confirm }) => confirm && payFromBalance({ ...order, is_buckle_pay: 1 }),
    });
  } else if (payType === '2') {
    const content = '请进入客服会话，发送“充值”并按提示完成支付。';
    miniGame().showModal({ title: '充值教程', content, showCancel: false, confirmText: '客服充值' });
  } else if (payType === '3' && payImage) {
    miniGame().previewImage({ urls: [payImage] });
  }
}

function payFromBalance(order: object): void {
  void askOperator<{ tip: string }>('descMidasCoin', order, ({ tip }) =>
    miniGame().showModal({ title: '提示', content: tip, confirmText: '确认', cancelText: '取消' }),
  );
}
