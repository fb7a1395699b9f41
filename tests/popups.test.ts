/*
 * Drives two accounts through the client in a browser and compares what the pop-ups do with the
 * state on the server, which both tests share. `enter` brings an account into the game and gives
 * back the page, `open` to show a view in it, and `owner` to read or change the player within a
 * server turn. The first test goes from taps to server state; the second goes the other way,
 * changing the server and waiting for the page to show it.
 */
import { expect, test } from 'vitest';
import { EquipInfoType, HunYuInfoType } from '../client/core/enums/popups';
import { RewardType } from '../protocol/enums/reward';
import { GetItemNotification } from '../protocol/messages';
import type { Player as Owner } from '../server/game/player';
import { testServer } from '../server/testServer';
import { testBrowser } from './testBrowser';

/** The services, as the page offers them to its console. */
declare const qv: { ui: { showView(view: string, ...args: unknown[]): unknown }; player: { info: { code: string } } };

const { TYPE_ITEM, TYPE_EQUIP, TYPE_碎片, TYPE_GOLD } = RewardType;
const PACK = 2001;
const SWORD = 11100;
const SHARD = 2140105;

const server = testServer();
const browser = testBrowser();

async function enter(name: string) {
  const player = await browser.open(server.url);
  await player.enterGame(name);
  const code = await player.page.evaluate(() => qv.player.info.code);
  return {
    player,
    // Playwright hands the page function a single argument, so view and arguments travel as one
    // tuple. `void` drops what `showView` returns, which would otherwise be awaited and
    // serialised.
    open: (view: string, args: readonly unknown[]) =>
      player.page.evaluate(([shown, given]) => void qv.ui.showView(shown, given), [view, args] as const),
    /** The player as the server knows it; what is changed here stays. */
    owner: <T>(act: (owner: Owner) => T): T => server.game.turn((turn) => act(turn.player(code))),
  };
}

test('what the pop-ups offer happens on the server, and closes them', async () => {
  const { player, open, owner } = await enter('rich.popups');
  const owned = (type: number, id: number) => owner(({ bag }) => bag[type]?.[id] ?? 0);
  const packs = owned(TYPE_ITEM, PACK);
  await open('ItemInfoLayer', [TYPE_ITEM, PACK, 1]);
  await player.tap('ItemInfoLayer btn_use');
  await player.seeNoMore('ItemInfoLayer');
  // The count starts at 9 and the minus button makes it 8; with the one pack used from the info
  // pop-up, that is the 9 expected to be gone.
  await open('ItemUseLayer', [{ type: TYPE_ITEM, id: PACK, num: 9 }]);
  await player.tap('ItemUseLayer btn_minus');
  await player.tap('ItemUseLayer btn_ok');
  await player.seeNoMore('ItemUseLayer');
  expect(owned(TYPE_ITEM, PACK)).toBe(packs - 9);

  const heroes = owner(({ bag, roster }) => {
    // Replaces all that the player held of this type, not just the one entry.
    bag[TYPE_碎片] = { [SHARD]: 1000 };
    return roster.heroes.length;
  });
  // Here `num` counts heroes to be made, not shards, hence two more in the roster below.
  await open('ItemUseLayer', [{ type: TYPE_碎片, id: SHARD, num: 2 }]);
  await player.tap('ItemUseLayer btn_ok');
  await expect.poll(async () => (await player.see('RewardLayer lab_name')).label).toContain('关羽');
  expect(owner(({ roster }) => roster.heroes.length)).toBe(heroes + 2);
  await player.tap('RewardLayer img_click');

  const swords = owned(TYPE_EQUIP, SWORD);
  // The sword goes straight into the slot without leaving the bag, so taking it off must bring the
  // bag to one more than `swords`.
  const hero = owner(({ roster }) => {
    roster.heroes[0]!.equips[0] = SWORD;
    return { base: { code: roster.heroes[0]!.code }, equips: roster.heroes[0]!.equips };
  });
  await open('EquipInfoLayer', [EquipInfoType.SLOT, 1, hero, SWORD]);
  await player.tap('EquipInfoLayer btn_left');
  await player.seeNoMore('EquipInfoLayer');
  expect([owner(({ roster }) => roster.heroes[0]!.equips[0]), owned(TYPE_EQUIP, SWORD)]).toEqual([0, swords + 1]);

  const [jade] = owner(({ roster }) => roster.souls);
  await open('HunYuInfoLayer', [HunYuInfoType.BAG, jade]);
  await player.tap('HunYuInfoLayer btn_del');
  await player.tap('PromptBoardLayer btn_ok');
  await player.seeNoMore('HunYuInfoLayer');
  expect(owner(({ roster }) => roster.souls.some(({ code }) => code === jade!.code))).toBe(false);
  expect(player.faults).toEqual([]);
  await player.page.context().close();
});

test('what happens on the server shows itself: a level, a task, power and gains', async () => {
  const { player, owner } = await enter('middle.notices');
  const shown = async (path: string) => (await player.see(path)).label;
  owner(({ profile }) => {
    profile.level = 50;
  });
  expect(await shown('LevelUpLayer lab_next')).toBe('50');
  expect(await shown('box_root lab_title')).toBe('成就完成');
  owner(({ roster }) => {
    for (const hero of roster.heroes) hero.level += 10;
  });
  // The gain depends on the heroes of the account, so only a plus sign and digits are required.
  expect(await shown('FightValueLayer fot_change')).toMatch(/^\+\d+$/);
  // Only the message is pushed; no gold is added to the bag here.
  server.game.turn((turn) =>
    turn.push(turn.online, GetItemNotification, { items: [{ type: TYPE_GOLD, dataId: -1, number: 500 }] }),
  );
  await expect.poll(() => shown('RewardLayer lab_name')).toBe('灵石');
  expect(player.faults).toEqual([]);
  await player.page.context().close();
});
