/*
 * Plays the friends and search windows against a test server, through taps and typing, and checks
 * texts, toasts, gray or disabled controls and the requests that were sent. The first test is one
 * long story in which two accounts take turns in the same game, so each stage needs what the
 * stages before it left behind. The others cover sorting and the giving limit, blocking from the
 * player card, and the marks on applications.
 */
import { expect, test } from 'vitest';
import {
  FriendApplicantRequest,
  FriendDeleteRequest,
  FriendListResponse,
  FriendPointGiveRequest,
  FriendPointReceiveRequest,
  FriendPointRequest,
  FriendUpdateResponse,
} from '../../../../protocol/messages';
import { contactsOf } from '../../../../server/rules/social/friends';
import { type TestGame, testGame } from '../../../../tests/testGame';
import { GameData } from '../../../core/state/GameData';
import { isRed } from '../../common/redPoint/isRed';

/**
 * The first row of whichever tab is open: an applicant, a friend, a gift or a blocked player,
 * depending on the tab tapped before.
 */
const ROW = 'FriendLayer list_array[0]';
const FIND = 'FriendFindLayer';

/**
 * Changes the account but keeps the game, so the next player finds what the last one did.
 */
async function become(game: TestGame, account: string): Promise<void> {
  await game.logOut();
  await game.logIn(account);
}

test('two players meet, exchange points and part', async () => {
  const game = await testGame('new.a');
  const name = game.onServer(({ profile }) => profile.nickname);
  await become(game, 'new.b');
  await game.open('FriendLayer');
  await game.tap('FriendLayer btn_allsend');
  // Without friends, given and total are both 0, so the button toasts instead of sending.
  expect([game.toasts.at(-1), game.text('FriendLayer lab_info1')]).toEqual(['没有可以赠送的道友', '道友数:0/100']);
  await game.tap('FriendLayer btn_add');
  await game.type(`${FIND} edit_name`, name);
  await game.tap(`${FIND} btn_find`);
  // Tapped twice on purpose: the request count of 1 below shows that the second tap sends nothing.
  await game.tap(`${FIND} list_array[0] btn_add`, 2);
  expect([game.text(`${FIND} list_array[0] btn_add lab_text`), game.sent(FriendApplicantRequest).length]).toEqual([
    '等待同意',
    1,
  ]);

  await become(game, 'new.a');
  expect(isRed('主城_好友_申请切页')).toBe(true);
  // Taken before any giving, so later totals can be checked as differences and not as fixed
  // amounts.
  const points = GameData.gameData.game.yqNum;
  await game.open('FriendLayer');
  await game.tap('FriendLayer tab_list[2]');
  await game.tap(`${ROW} btn_accept`);
  // The hint shows only for a list known to be empty, so this waits for the applicants to be told
  // again after the acceptance.
  await game.see('FriendLayer img_none');
  await game.tap('FriendLayer tab_list[0]');
  // The second tap has to meet the gray heart without a handler; otherwise two requests would be
  // counted.
  await game.tap(`${ROW} img_sendheart`, 2);
  await game.closeRewards();
  expect([game.text(`${ROW} lab_status`), game.text('FriendLayer lab_heart')]).toEqual(['1分钟前', `${points + 10}`]);
  expect([game.find(`${ROW} img_sendheart`)?.gray, game.sent(FriendPointRequest).length]).toEqual([true, 1]);

  await become(game, 'new.b');
  await game.open('FriendLayer');
  await game.tap('FriendLayer tab_list[1]');
  await game.tap(`${ROW} btn_giveback`);
  await game.closeRewards();
  // The row is still here to be checked because giving back renews the record without taking it
  // off the gift list.
  expect(game.find(`${ROW} btn_giveback`)?.gray).toBe(true);
  await game.tap(`${ROW} img_heart`);
  await game.closeRewards();
  await game.tap('FriendLayer btn_gift_allreceive');
  // The only gift has just been taken singly, so collecting all must end in the toast with nothing
  // sent.
  expect([game.toasts.at(-1), game.sent(FriendPointReceiveRequest)]).toEqual(['没有可以领取的道友', []]);
  // This player gains by giving back and by taking the gift. The figure compared with is the other
  // account's starting amount, so both new accounts must begin with the same points.
  expect(game.text('FriendLayer lab_gift_heart')).toBe(`${points + 20}`);

  await game.tap('FriendLayer tab_list[0]');
  await game.tap('FriendLayer img_friendlist btn_del');
  await game.tap(`${ROW} btn_del`);
  await game.tap('PromptBoardLayer btn_no');
  expect(game.sent(FriendDeleteRequest)).toEqual([]);
  // Refusing the prompt leaves delete mode on, so the row's button can be tapped again straight
  // away.
  await game.tap(`${ROW} btn_del`);
  await game.tap('PromptBoardLayer btn_ok');
  await game.see('FriendLayer img_none');
});

test('those in the game stand first, and giving to all stops at the limit', async () => {
  const game = await testGame('rich');
  const view = await game.open('FriendLayer');
  await game.tap('FriendLayer btn_allsend');
  await game.closeRewards();
  await game.tap('FriendLayer btn_allsend');
  // The first tap reached the limit, so the second is answered by a toast and the count stays at
  // 1.
  expect([game.toasts.at(-1), game.sent(FriendPointGiveRequest).length]).toEqual(['已达赠送上限', 1]);
  const { friends } = game.received(FriendListResponse).at(-1)!;
  const those = (online: boolean) => friends.filter(({ info }) => info?.online === online);
  // Filtering keeps the server's order within each half, so this checks both that online players
  // lead and that ties are not shuffled.
  expect(view.list_array.array).toEqual([...those(true), ...those(false)]);
  // Guards the check above: if the server's list were already in display order, it would pass
  // without any sorting.
  expect(view.list_array.array).not.toEqual(friends);
});

test('an applicant who is blocked from the card moves to the blacklist, and off it again', async () => {
  const game = await testGame('middle');
  await game.tap('MainCityView btn_friend');
  await game.tap('FriendLayer tab_list[2]');
  const name = game.text(`${ROW} lab_name`);
  await game.tap(`${ROW} img_frame`);
  await game.tap('PersonalInfoLayer btn_addblack');
  await game.tap('PersonalInfoLayer close');
  await game.seeNoMore('PersonalInfoLayer');
  // The window behind the card hears the reply to the block and asks for the applicants again.
  expect(game.text('FriendLayer lab_apply_applynum')).toBe('1');
  await game.tap('FriendLayer tab_list[3]');
  expect(game.text(`${ROW} lab_name`)).toBe(name);
  await game.tap(`${ROW} btn_remove`);
  expect(game.text('FriendLayer lab_black_blacknum')).toBe('黑名单数:0');
});

test('a refused application is not marked with the next one, and a refresh clears the marks', async () => {
  const game = await testGame('new');
  await game.open('FriendLayer');
  await game.tap('FriendLayer btn_add');
  await game.see(`${FIND} list_array[2]`);
  const marks = () => [0, 1, 2].map((row) => game.find(`${FIND} list_array[${row}] btn_add`)?.disabled);
  const [blocked] = game.received(FriendUpdateResponse)[0]!.recommend;
  // Blocked on the server alone, behind the client's back, so the application is really sent and
  // refused there.
  game.onServer((player) => contactsOf(player).black.push(blocked!.playerCode));
  await game.tap(`${FIND} list_array[0] btn_add`);
  await game.until(() => game.toasts.includes('黑名单玩家不能添加为道友'));
  await game.tap(`${FIND} list_array[1] btn_add`);
  await game.tap(`${FIND} list_array[2] img_frame`);
  await game.tap('PersonalInfoLayer btn_addfriend');
  await game.tap('PersonalInfoLayer close');
  await game.seeNoMore('PersonalInfoLayer');
  // Row 0 was refused and must stay unmarked even after row 1 succeeds; row 2 was applied for from
  // the card, and the search window has to notice that as well.
  expect(marks()).toEqual([false, true, true]);
  await game.tap(`${FIND} btn_flush`);
  expect(marks()).toEqual([false, false, false]);
  expect([game.text(`${FIND} lab_friendnum`), game.text('FriendLayer lab_info1')]).toEqual([
    '道友数:2/100',
    '道友数:2/100',
  ]);
});
