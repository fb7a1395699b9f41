/*
 * Keeps the looks for the first three of two contests together with the cards that advertise those
 * contests. Each card spreads the first entry of its contest's looks, so a changed look shows on
 * the card as well. The ladder's reward bands read LADDER_HONOURS by band index, where 0 is first
 * place.
 */
import { FuncModule } from '../../../protocol/enums/funcModule';
import { RewardType } from '../../../protocol/enums/reward';
import { Item } from '../goods/itemIds';
import { listed } from '../table';
import { diamonds, type ItemValue, item, money } from '../values';
import type { HonorRow } from './honor';

const frame = (id: number): ItemValue => ({ type: RewardType.TYPE_头像框, id, count: 1 });
const title = (id: number): ItemValue => ({ type: RewardType.TYPE_称号, id, count: 1 });

/** What the first three of a contest may wear. */
export const LADDER_HONOURS = [
  [title(18), frame(114)],
  [title(19), frame(115)],
  [title(20), frame(115)],
];
export const TOURNAMENT_HONOURS = [
  [title(7), frame(111)],
  [title(21), frame(112)],
  [title(22), frame(113)],
];

/**
 * The counts of 1 show a kind of goods and not the sum paid: first place on the ladder brings
 * 10,000 points.
 */
const CARDS: readonly HonorRow[] = [
  {
    id: 1,
    name: '天梯征战',
    modular: FuncModule.TYPE_天梯争霸,
    img: 'res/ui/kuafuzhan_tiantizhengxiong.png',
    text: '每周一8:00至周日23:00',
    priority: 99,
    itemValue: [...LADDER_HONOURS[0]!, money(RewardType.TYPE_天梯积分, 1), item(Item.superSummonToken, 1)],
  },
  {
    id: 2,
    name: '天下第一',
    modular: FuncModule.TYPE_天下第一,
    img: 'res/ui/kuafuzhan_tianxiadiyi.png',
    text: '战力前80名参赛 全民竞猜',
    priority: 98,
    itemValue: [...TOURNAMENT_HONOURS[0]!, diamonds(1)],
  },
];

/** The cards of the cross-server hub. */
export const crossServerCards = listed('fightlist', CARDS);
