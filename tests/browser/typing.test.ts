/** A phone's keyboard hands a word over only when it is left: what it still underlines counts as typed. */
import { expect, test } from 'vitest';
import type { ServiceHub } from '../../client/core/hub/ServiceHub';
import { equipment } from '../../content/tables/hero/equipment';
import { RewardType } from '../../protocol/enums/reward';
import { ChatChannel } from '../../protocol/enums/social';
import { accountByName } from '../../server/accounts/account';
import type { Player as ServerPlayer } from '../../server/game/player';
import { chatHistory } from '../../server/rules/social/chat';
import { testServer } from '../../server/testServer';
import type { Player } from './player';
import { testBrowser } from './testBrowser';

/**
 * A global of the game's page, so it is used only within functions that `page.evaluate` runs
 * there.
 */
declare const qv: typeof ServiceHub;

const ACCOUNT = 'middle.king';
const OWNED = 10;

const server = testServer();
const browser = testBrowser();

/** Types into a field by touch; the last word stays underlined. */
async function compose(player: Player, field: string, typed: string, underlined: string): Promise<void> {
  // The text goes in without key presses, and the composition is never committed here. The
  // caller's next touch, on another field or a button, has to bring the underlined word in:
  // "middle." and "king" must become "middle.king".
  await player.touch(field);
  await player.page.keyboard.press('Control+A');
  await player.page.keyboard.insertText(typed);
  const keyboard = await player.page.context().newCDPSession(player.page);
  const end = underlined.length;
  await keyboard.send('Input.imeSetComposition', { text: underlined, selectionStart: end, selectionEnd: end });
}

/** Draws across all that stands in a field that is not open yet. */
async function selectByMouse(player: Player, field: string): Promise<void> {
  const { page } = player;
  const { x, y, width, height } = await player.see(field);
  const middle = y + height / 2;
  // One point inside either edge, so that the drag begins and ends within the field; the steps in
  // between make it a movement and not a leap.
  await page.mouse.move(x + 1, middle);
  await page.mouse.down();
  await page.mouse.move(x + width - 1, middle, { steps: 5 });
  await page.mouse.up();
}

test('the button beside a field takes the whole name, the whole sentence and the new number', async () => {
  const player = await browser.open(server.url);
  const { page } = player;
  await player.touch('LoginLayer chk_user');
  await player.type('LoginLayer input_account', 'nobody');
  await selectByMouse(player, 'LoginLayer input_account');
  await page.keyboard.type('me');
  // "me" alone shows that the drag had selected the whole of "nobody"; otherwise some of the old
  // letters would be left.
  await expect.poll(async () => (await player.see('LoginLayer input_account')).label).toBe('me');
  await compose(player, 'LoginLayer input_account', 'middle.', 'king');
  await compose(player, 'LoginLayer input_password', '', 'secret');
  await player.touch('LoginLayer btn_login');
  await player.touch('AnnouncementLayer close');
  await player.seeNoMore('AnnouncementLayer');
  await player.touch('LoginLayer btn_start');
  await player.see('MainCityView');
  await player.seeNoMore('WaitingLayer');
  // The account's name begins with "middle", so the daily special opens and covers the city until
  // it is closed.
  await player.touch('ActJRTHLayer close');
  await player.seeNoMore('ActJRTHLayer');
  const code = await page.evaluate(() => qv.player.info.code);
  const onServer = <T>(look: (player: ServerPlayer) => T) => server.game.turn((turn) => look(turn.player(code)));
  // Had the login taken only what was already handed over, the account would be called "middle.".
  expect(server.game.turn((turn) => accountByName(turn, ACCOUNT))).toBeDefined();

  await player.touch('GameLayer btn_chat');
  await compose(player, 'ChatLayer input_text', 'hello ', 'world');
  await player.touch('ChatLayer btn_send');
  const said = () =>
    server.game.turn((turn) => chatHistory(turn, ChatChannel.TYPE_SERVER, 'all').map(({ text }) => text));
  // The message reaches the server some time after the tap, hence the poll.
  await expect.poll(said).toContain('hello world');
  await player.touch('ChatLayer close');
  await player.seeNoMore('ChatLayer');

  const { id } = equipment.rows[0]!;
  const type = RewardType.TYPE_EQUIP;
  // Replaces all equipment in the bag with ten pieces of one kind, written on the server.
  onServer(({ bag }) => {
    bag[type] = { [id]: OWNED };
  });
  // The client has to know of the ten before the sale opens, since that view works with the
  // client's own state.
  await expect.poll(() => page.evaluate((of) => qv.item.getPackageItemNum(...of), [type, id] as const)).toBe(OWNED);
  await page.evaluate((piece) => qv.ui.showView({ name: 'EquipSellLayer', args: [[piece]] }), { id });
  await compose(player, 'EquipSellLayer input_num', '', '6');
  await player.touch('EquipSellLayer btn_sell');
  await player.see('RewardLayer');
  // Ten less the underlined 6 leaves 4. Any other rest means that the button took the number from
  // before the typing.
  expect(onServer(({ bag }) => bag[type]?.[id])).toBe(OWNED - 6);
  expect(player.faults).toEqual([]);
  await page.context().close();
});
