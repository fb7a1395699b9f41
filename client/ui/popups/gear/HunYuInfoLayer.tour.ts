/*
 * Opens the jade popup in a slot, for show and from the bag, and once with the question that comes
 * before resolving.
 */
import { RewardType } from '../../../../protocol/enums/reward';
import { SoulsRequest } from '../../../../protocol/messages';
import type { Hand } from '../../../app/dev/play/Hand';
import { HunYuInfoType } from '../../../core/enums/popups';
import { tour } from '../../view/tour';

const jade = { code: 's1', dataId: 104, property: [10401, 10402, 10405], skill: [5000101, 5000402] };

/**
 * Gives the account a jade of the same `dataId` as the sample above; it must run before `ownJade`.
 */
const findJade = (hand: Hand) => hand.gm(`addGoods_${RewardType.TYPE_魂玉}_104_1`);
/**
 * Takes the first jade from the server's answer, so the view holds a `code` that the server knows.
 */
const ownJade = async (hand: Hand) => [[HunYuInfoType.BAG, (await hand.ask(SoulsRequest)).souls[0]]];

export default tour({
  account: 'new',
  args: [[HunYuInfoType.SLOT, jade, 0, { code: 'h1' }]],
  states: {
    show: { args: [[HunYuInfoType.SHOW, { ...jade, property: [10401] }]] },
    bag: { prepare: findJade, args: ownJade },
    resolve: { prepare: findJade, args: ownJade, act: (_view, hand) => hand.tap('HunYuInfoLayer btn_del') },
  },
});
