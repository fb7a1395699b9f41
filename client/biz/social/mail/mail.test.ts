/*
 * Plays one mailbox through from opening to empty in a single test, so the steps depend on their
 * order: what an earlier tap claims or deletes decides what a later one finds. Taps go through the
 * layers on screen, and the checks read labels, toasts, the codes in the list and the count of
 * requests sent.
 */
import { expect, test } from 'vitest';
import { MailReceivedAllRequest, MailReceivedRequest } from '../../../../protocol/messages';
import { testGame } from '../../../../tests/testGame';
import { UIText } from '../../../core/text/UIText';

test('letters are read, claimed and deleted, and the mailbox keeps up', async () => {
  const game = await testGame('middle');
  const box = await game.open('MailLayer');
  const lines = () => box.list_array.array!.map(({ code }) => code);
  expect(game.text('MailLayer lab_tip')).toContain('3/3');
  await game.tap('MailLayer btn_alldelete');
  expect(game.toasts).toContain(UIText.TEXT_MAIL_TIP2);

  // Taken before the first claim, as later checks compare against these codes. The claimed letter
  // moves to the end: 1, 2, 3 becomes 2, 3, 1.
  const [first, second, third] = lines();
  await game.tap('MailLayer list_array[0] img_bg');
  await game.tap('MailShowLayer btn_receive', 2);
  await game.closeRewards();
  expect([game.sent(MailReceivedRequest).length, game.text('MailShowLayer btn_receive')]).toEqual([1, '已领取']);
  await game.tap('MailShowLayer close');
  expect(lines()).toEqual([second, third, first]);

  await game.tap('MailLayer list_array[0] img_bg');
  await game.tap('MailShowLayer btn_del');
  await game.closeRewards();
  expect([game.find('MailShowLayer'), lines()]).toEqual([undefined, [third, first]]);

  await game.tap('MailLayer btn_allreceive');
  await game.closeRewards();
  await game.tap('MailLayer btn_alldelete');
  expect([Boolean(game.find('MailLayer img_none')), game.find('MailLayer btn_allreceive')]).toEqual([true, undefined]);

  await game.tap('MailLayer tab_type[1]');
  expect(game.find('MailLayer lab_tip')).toBeUndefined();
  await game.tap('MailLayer list_array[0] img_bg');
  await game.tap('MailShowLayer close');
  await game.tap('MailLayer btn_allreceive');
  // The two taps on btn_allreceive come to one request in all, so one of them was met with the
  // toast alone.
  expect([game.sent(MailReceivedAllRequest).length, game.toasts.at(-1)]).toEqual([1, UIText.TEXT_MAIL_TIP1]);
});
