import { Item } from '../goods/itemIds';
import { diamonds, gold, item } from '../values';

/** `condition` invited players have reached level 5. */
export const inviteMilestones = [
  { id: 1, condition: 1, goods: [diamonds(50), gold(20_000)] },
  { id: 2, condition: 3, goods: [diamonds(100), item(Item.summonToken, 3)] },
  { id: 3, condition: 5, goods: [diamonds(200), item(Item.superSummonToken, 1)] },
  { id: 4, condition: 10, goods: [diamonds(300), item(Item.superSummonToken, 3), gold(100_000)] },
];
