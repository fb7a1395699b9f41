/** The previews list the very rows that the board is dealt from, and that the gods and demons are drawn from. */
import { flipPrizes } from '../../../../content/tables/activity/cards/flipPrizes';
import { ghostPool } from '../../../../content/tables/activity/cards/ghostPool';
import { ActType } from '../../../../protocol/enums/activity';
import { ActFlopCardJackpotRequest, ActGhostGachaHeroJackpotRequest } from '../../../../protocol/messages';
import { activity } from '../../../rules/activity/activity';
import { reward } from '../../../rules/goods/goods';

activity(ActType.TYPE_翻牌活动).answer(ActFlopCardJackpotRequest, () => ({
  jackpot: flipPrizes.map(({ id, goods }) => ({ id, display: reward(goods) })),
}));

activity(ActType.TYPE_神魔卡池).answer(ActGhostGachaHeroJackpotRequest, () => ({
  display: [...ghostPool.idealValue, ...ghostPool.itemValue].map(reward),
}));
