/*
 * Checks the hall's cards in two ways: in a running game, which cards appear and which are
 * chained, and in the tables, whether the goods on a card are among those its event pays.
 */
import { expect, test } from 'vitest';
import { honorCards } from '../../../../content/tables/contest/honor';
import { raidSource } from '../../../../content/tables/contest/raid';
import { cliffSource } from '../../../../content/tables/contest/redCliff';
import { siegeSource } from '../../../../content/tables/contest/siege';
import { worldBossSource } from '../../../../content/tables/contest/worldBoss';
import { WuchaoUIRequest } from '../../../../protocol/messages';
import { testGame } from '../../../../tests/testGame';
import { GameData } from '../../../core/state/GameData';
import { GWarMgr } from './GWarMgr';

const HALL = 'HonorMainLayer';

test('the world decides which cards hang in the hall, and the level which of them are in chains', async () => {
  const game = await testGame('middle');
  expect(GameData.gameBaseLayer?.script(GWarMgr)).toBeDefined();
  // Set before the hall opens, since the cards are chosen from it.
  GameData.gameData.game.worldLevel = 99;
  const { list_modes: list } = await game.open(HALL);
  expect(list.array).toMatchObject([{ name: '宝库探险' }, { name: '讨伐魔王' }, { name: '仙界讨伐' }]);
  expect(game.text(`${HALL} list_modes[0] lab_notopen`)).toBe('修士等级70级开启');
  await game.tap(`${HALL} list_modes[0] img_bg`);
  // A tap on a chained card must not reach the server.
  expect(game.sent(WuchaoUIRequest)).toEqual([]);

  await game.gm('levelUp_70');
  await game.reload();
  const cards = (await game.open(HALL)).list_modes;
  expect(
    [0, 1].map((index) => [cards.cell(index)!.img_notopen.visible, cards.cell(index)!.find('img_red')!.visible]),
  ).toEqual([
    [false, true],
    [true, false],
  ]);
  expect(cards.array).toHaveLength(4);
});

test.each([
  ['宝库探险', raidSource],
  ['讨伐魔王', worldBossSource],
  ['保卫仙界', siegeSource],
  ['仙界讨伐', cliffSource],
])('the card of %s shows only what its event pays', (name, { goods }) => {
  const { itemValue } = honorCards.rows.find((card) => card.name === name)!;
  // Goods listed with a count of 0 are never paid, so a card that shows them fails.
  const paid = goods().filter(({ count }) => count > 0);
  // Compares type and id only, not amounts; the expected empty list makes a failure name the goods
  // that are wrongly shown.
  expect(itemValue.filter(({ type, id }) => !paid.some((one) => one.type === type && one.id === id))).toEqual([]);
});
