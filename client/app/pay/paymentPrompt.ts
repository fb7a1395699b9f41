/*
 * Asks in a modal HTML dialog how a test payment shall end, and hands the chosen outcome to the
 * callback.
 */
import './paymentPrompt.css';

export type PaymentOutcome = 'pay' | 'cancel' | 'fail';

const CHOICES: readonly (readonly [PaymentOutcome, string])[] = [
  ['pay', '支付成功'],
  ['fail', '支付失败'],
  ['cancel', '取消支付'],
];

function element(tag: string, text: string, className = ''): HTMLElement {
  return Object.assign(document.createElement(tag), { textContent: text, className });
}

/** A window of the page itself, above the game, as a channel's payment would be. The price is in fen. */
export function askOutcome(goods: string, price: number, done: (outcome: PaymentOutcome) => void): void {
  const dialog = document.createElement('dialog');
  dialog.id = 'payment';
  // Texts are set as `textContent`, so markup in the goods' name is shown as it is. A price of
  // 6000 reads "¥ 60.00".
  dialog.append(
    element('strong', '测试支付'),
    element('p', '这不是真实的支付，不会扣除任何费用。请选择要模拟的结果。'),
    element('p', goods, 'goods'),
    element('p', `¥ ${(price / 100).toFixed(2)}`, 'price'),
  );
  // Buttons and escape key both end here; the dialog is gone before the callback runs.
  const choose = (outcome: PaymentOutcome) => {
    dialog.remove();
    done(outcome);
  };
  for (const [outcome, label] of CHOICES) {
    const button = element('button', label, outcome);
    button.addEventListener('click', () => choose(outcome));
    dialog.append(button);
  }
  // The escape key.
  dialog.addEventListener('cancel', () => choose('cancel'));
  // `showModal` throws for a dialog that is not in the document.
  document.body.append(dialog);
  dialog.showModal();
}
