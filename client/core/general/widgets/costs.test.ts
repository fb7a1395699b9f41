/*
 * Pins down how owned and needed amounts become text and colour on a label, how a view's list of
 * labels follows changed holdings, and how costs are checked against what the player has. Before
 * each test, ServiceHub and GameData are given one and the same fresh profile. The labels are real
 * nodes, while the tips and the item lookup are mocks put on ServiceHub.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { DigitClip } from '../../../engine/text/digitClip';
import { Label } from '../../../engine/text/label';
import type { UIMgr } from '../../../ui/facade/UIMgr';
import type { ItemMgr } from '../../../ui/item/ItemMgr';
import { UISkin } from '../../../ui/tables/UISkin';
import { ServiceHub } from '../../hub/ServiceHub';
import { GameData } from '../../state/GameData';
import { PlayerProfile } from '../../state/PlayerProfile';
import { type CostValue, FlushCostValueList, getCostShow, isEnoughItem, SetCostValueList } from './costs';

beforeEach(() => {
  ServiceHub.player = { info: new PlayerProfile() };
  GameData.gameData.player = ServiceHub.player.info;
});

const [short, enough] = UISkin.COLOR_COST;

// Owning exactly the needed amount is enough. Without a colour the one from COLOR_COST is used,
// while false leaves the label's white. 16,999 reads 1.6万 since shortening cuts digits off instead
// of rounding.
test.each([
  [50, 100, undefined, '50/100', short],
  [100, 100, undefined, '100/100', enough],
  [100, 100, '#123456', '100/100', '#123456'],
  [50, 123_456, false, '50/12万', '#ffffff'],
  [16_999, 20_000, false, '1.6万/2万', '#ffffff'],
] as const)('a cost of %i of %i in the colour %s', (owned, needed, color, text, shown) => {
  const label = new Label();
  getCostShow(label, owned, needed, true, color);
  expect([label.text, label.color]).toEqual([text, shown]);
});

test('costs are drawn anew on the labels of what changed', () => {
  const list: CostValue[] = [];
  const [needed, plain, digits, gold] = [new Label(), new Label(), new DigitClip(), new Label()];
  const added = [
    SetCostValueList(list, needed, 5, 3, 10),
    SetCostValueList(list, needed, 5, 4),
    SetCostValueList(list, plain, 5, 3),
    SetCostValueList(list, plain, 5, 3, undefined, true),
    SetCostValueList(list, digits, 5, 3, 10, true),
    SetCostValueList(list, gold, 2, -1),
  ];
  // The second call fails because its label is already listed, the third because its item is;
  // sameItem lifts only the item rule.
  expect(added).toEqual([true, false, false, true, true, true]);
  const texts = () => [needed, plain, digits, gold].map(({ text }) => text);
  FlushCostValueList(list, { item: { type: 5, dataId: 3, number: 200_000 } });
  // A DigitClip shows the owned amount alone, even though it was listed with a needed 10.
  expect(texts()).toEqual(['20万/10', '200000', '20万', '']);
  // A push names several, and currencies without an id.
  const items = [
    { type: 2, dataId: 0, number: 7 },
    { type: 5, dataId: 3, number: 1 },
  ];
  FlushCostValueList(list, { items });
  // The gold label was listed with id -1 yet takes the entry with dataId 0: currencies match by
  // type alone.
  expect(texts()).toEqual(['1/10', '1', '1', '7']);
});

test('costs that are not covered are named, the first of them', () => {
  const [floatTips, showTipGo] = [vi.fn(), vi.fn()];
  ServiceHub.ui = { floatTips, showTipGo } as Partial<UIMgr> as UIMgr;
  ServiceHub.item = {
    getItemNumByTypeAndId: GameData.getItemNumByTypeAndId,
    getItemCfgByType: () => ({ name: '灵石' }),
  } as Partial<ItemMgr> as ItemMgr;
  GameData.setCurrencyNum([{ type: 2, number: 5 }]);
  const cost = (type: number, count: number) => ({ type, id: -1, count });
  expect([isEnoughItem([]), isEnoughItem([cost(2, 5)]), isEnoughItem([cost(2, 6)])]).toEqual([true, true, false]);
  expect(floatTips).not.toHaveBeenCalled();
  // Holding 5 covers the cost of 5, so the cost of 10 is the first one missing and the search
  // stops before cost(1, 1).
  expect(isEnoughItem([cost(2, 5), cost(2, 10), cost(1, 1)], true)).toBe(false);
  expect([floatTips.mock.calls, showTipGo.mock.calls]).toEqual([[['灵石不足']], [[cost(2, 10)]]]);
  expect(isEnoughItem(undefined as never)).toBe(false);
});
