/*
 * Plays through the book features against a test game, by tapping the views and reading their
 * texts, toasts and the state on the server. The first test is one long sequence in which each
 * step relies on the slots and items left by the one before. The other two check where the preview
 * and the shop button lead.
 */
import { expect, test } from 'vitest';
import { Item } from '../../../../../../content/tables/goods/itemIds';
import { RewardType } from '../../../../../../protocol/enums/reward';
import { HerosRequest, StrategyShopRequest } from '../../../../../../protocol/messages';
import { testGame } from '../../../../../../tests/testGame';
import { RoleTab } from '../../../../../core/enums/tabs';
import type { Label } from '../../../../../engine/text/label';

const { TYPE_ITEM, TYPE_DIAMOND } = RewardType;
const CICADA = 3003;

test('a book is learnt, raised and forgotten, and the power follows', async () => {
  const game = await testGame('rich');
  const diamonds = game.onServer(({ bag, purse }) => {
    // Replaces the whole item bag, so the exact comparison at the end sees no other items.
    bag[TYPE_ITEM] = { [CICADA]: 4, [Item.soulCrystal]: 50 };
    return purse[TYPE_DIAMOND]!;
  });
  const { heros } = await game.ask(HerosRequest);
  await game.open('RoleLayer', [heros.find(({ star }) => star === 9)!, heros, heros, RoleTab.BOOK]);
  const power = () => Number(game.text('RoleLayer fot_value'));
  // The power without books, to which it must return once the only book is forgotten.
  const bare = power();
  await game.tap('RoleLayer box_bookslots[2]');
  // The hero has 9 stars and the third slot needs 10, so the tap gives a toast and no dialog.
  expect(game.toasts).toEqual(['10星开启']);

  await game.tap('RoleLayer box_bookslots[1]');
  await game.until(() => game.text('BingFaAddLayer lab_cost') === '4/1');
  // This bag pays for just one book, which is therefore sorted first and already selected when
  // learn is tapped.
  expect(game.findAll('BingFaAddLayer img_can')).toHaveLength(1);
  await game.tap('BingFaAddLayer btn_learn');
  await game.seeNoMore('BingFaAddLayer');
  const learnt = power();
  expect(learnt).toBeGreaterThan(bare);

  // Three of the four items are left, so the same book comes first again. The refusal keeps the
  // dialog open, and it has to be closed by hand.
  await game.tap('RoleLayer box_bookslots[0]');
  await game.tap('BingFaAddLayer btn_learn');
  await game.until(() => game.toasts.includes('该英雄已领悟同名功法'));
  await game.tap('BingFaAddLayer close');

  await game.tap('RoleLayer box_bookslots[1]');
  await game.tap('BingFaChangeLayer btn_upgrade');
  await game.seeNoMore('BingFaChangeLayer');
  expect(game.text('RoleLayer box_bookslots[1] lab_name')).toBe('金蝉脱壳 二重');
  expect(power()).toBeGreaterThan(learnt);

  await game.tap('RoleLayer box_bookslots[1]');
  await game.tap('BingFaChangeLayer btn_forget');
  expect((await game.view('PromptBoardLayer')).html_desc.innerHTML).toContain('返还15魂玉精华');
  await game.tap('PromptBoardLayer btn_ok');
  await game.seeNoMore('BingFaChangeLayer');
  expect(power()).toBe(bare);
  expect(game.toasts).toEqual(['10星开启', '领悟成功', '该英雄已领悟同名功法', '功法升级成功', '遗忘成功']);
  const { bag, purse } = game.onServer(({ bag, purse }) => ({ bag, purse }));
  // Over the whole run the 4 and the 50 items are used up, 15 come back for forgetting, as the
  // prompt announced, and 100 diamonds are gone.
  expect([bag[TYPE_ITEM], purse[TYPE_DIAMOND]]).toEqual([{ [Item.soulCrystal]: 15 }, diamonds - 100]);
});

test("the preview leads to each book's own skill", async () => {
  const game = await testGame('new');
  await game.open('BingFaLookLayer');
  // Index 3 is the fourth tab, so the first book on the shelf is one of level 4.
  await game.tap('BingFaLookLayer tab_level[3]');
  await game.tap('BingFaLookLayer list_book[0]');
  expect((await game.view('SkillInfoLayer')).html_content.innerHTML).toContain('攻击提升20%');
});

test('the book tab leads to the shop that sells books', async () => {
  const game = await testGame('rich');
  const { heros } = await game.ask(HerosRequest);
  await game.open('RoleLayer', [heros.find(({ star }) => star === 9)!, heros, heros, RoleTab.BOOK]);
  await game.tap('RoleLayer btn_bookshop');
  await game.until(() => game.findAll<Label>('ShopLayer lab_name').some(({ text }) => text.startsWith('功法')));
  // Entering the shop by this button must ask for its goods exactly once.
  expect(game.sent(StrategyShopRequest)).toHaveLength(1);
  await game.tap('ShopLayer close');
  await game.tap('RoleLayer btn_booklook');
});
