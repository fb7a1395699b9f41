/*
 * Plays pop-ups in a whole test game and compares them with the state on the server. The first
 * test goes from the layers to the server: using, combining, taking off and deleting. The second
 * changes the server and waits for the layers that tell of it. `onServer` reaches into the
 * server's state directly, and later steps run in the same game as earlier ones, so their order
 * matters.
 */
import { expect, test } from 'vitest';
import { RewardType } from '../../../protocol/enums/reward';
import { GetItemNotification, HeroDetail, HeroRecord, SoulRecord } from '../../../protocol/messages';
import { testGame } from '../../../tests/testGame';
import { EquipInfoType, HunYuInfoType } from '../../core/enums/popups';

const { TYPE_ITEM, TYPE_EQUIP, TYPE_碎片, TYPE_GOLD } = RewardType;
const PACK = 2001;
const SWORD = 11100;
const SHARD = 2140105;

test('what the pop-ups offer happens on the server, and closes them', async () => {
  const game = await testGame('rich');
  // A type or an id that the bag lacks counts as 0.
  const owned = (type: number, id: number) => game.onServer(({ bag }) => bag[type]?.[id] ?? 0);
  const packs = owned(TYPE_ITEM, PACK);
  await game.open('ItemInfoLayer', [TYPE_ITEM, PACK, 1]);
  await game.tap('ItemInfoLayer btn_use');
  await game.seeNoMore('ItemInfoLayer');
  await game.open('ItemUseLayer', [{ type: TYPE_ITEM, id: PACK, num: 9 }]);
  await game.tap('ItemUseLayer btn_minus');
  await game.tap('ItemUseLayer btn_ok');
  await game.seeNoMore('ItemUseLayer');
  // One pack went through the first layer and eight through the second, where minus took 9 down to
  // 8.
  expect(owned(TYPE_ITEM, PACK)).toBe(packs - 9);

  const heroes = game.onServer(({ bag, roster }) => {
    // Replaces whatever shards there were, so that there are enough for two heroes.
    bag[TYPE_碎片] = { [SHARD]: 1000 };
    return roster.heroes.length;
  });
  await game.open('ItemUseLayer', [{ type: TYPE_碎片, id: SHARD, num: 2 }]);
  await game.tap('ItemUseLayer btn_ok');
  // The reward shows that the answer has come; the heroes can be counted only after that.
  await game.until(() => game.text('RewardLayer lab_name')?.includes('关羽'));
  expect(game.onServer(({ roster }) => roster.heroes.length)).toBe(heroes + 2);
  await game.tap('RewardLayer img_click');

  const swords = owned(TYPE_EQUIP, SWORD);
  const hero = game.onServer(({ roster }) => {
    // Put on the hero without touching the bag, so taking it off must raise the count read just
    // before by one.
    roster.heroes[0]!.equips[0] = SWORD;
    return HeroDetail.of({ base: HeroRecord.of({ code: roster.heroes[0]!.code }), equips: roster.heroes[0]!.equips });
  });
  await game.open('EquipInfoLayer', [EquipInfoType.SLOT, 1, hero, SWORD]);
  await game.tap('EquipInfoLayer btn_left');
  await game.seeNoMore('EquipInfoLayer');
  expect(game.onServer(({ roster }) => roster.heroes[0]!.equips[0])).toBe(0);
  expect(owned(TYPE_EQUIP, SWORD)).toBe(swords + 1);

  const [jade] = game.onServer(({ roster }) => roster.souls);
  await game.open('HunYuInfoLayer', [HunYuInfoType.BAG, SoulRecord.of(jade!)]);
  await game.tap('HunYuInfoLayer btn_del');
  // Deleting asks first; the jade goes after the prompt is confirmed.
  await game.tap('PromptBoardLayer btn_ok');
  await game.seeNoMore('HunYuInfoLayer');
  expect(game.onServer(({ roster }) => roster.souls.some(({ code }) => code === jade!.code))).toBe(false);
});

test('what happens on the server shows itself: a level, a task, power and gains', async () => {
  const game = await testGame('middle');
  // Waits until the label holds some text, and returns it.
  const shown = (path: string) => game.until(() => game.text(path));
  game.onServer(({ profile }) => {
    profile.level = 50;
  });
  expect(await shown('LevelUpLayer lab_next')).toBe('50');
  expect(await shown('box_root lab_title')).toBe('成就完成');
  game.onServer(({ roster }) => {
    for (const hero of roster.heroes) hero.level += 10;
  });
  expect(await shown('FightValueLayer fot_change')).toMatch(/^\+\d+$/);
  // Sends the message alone: the reward layer has to open from the notification, with no change to
  // the bag here.
  game.onServer((_, turn) =>
    turn.push(turn.online, GetItemNotification, { items: [{ type: TYPE_GOLD, dataId: -1, number: 500 }] }),
  );
  expect(await shown('RewardLayer lab_name')).toBe('灵石');
});
