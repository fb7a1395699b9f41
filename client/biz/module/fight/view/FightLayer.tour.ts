/*
 * Opens the fight view on a battle that the server has just fought, adds won rewards, and is ready
 * once the total damage shows.
 */
import { FightType } from '../../../../../protocol/enums/fight';
import { RewardType } from '../../../../../protocol/enums/reward';
import { Playback, RewardRecord, TestFightRequest } from '../../../../../protocol/messages';
import { tour } from '../../../../ui/view/tour';
import type { FightLayer } from './FightLayer';

const { TYPE_征战 } = FightType;
const WON = [
  RewardRecord.of({ type: RewardType.TYPE_GOLD, number: 128_000 }),
  RewardRecord.of({ type: RewardType.TYPE_HERO_EXP, number: 9600 }),
];

export default tour<FightLayer>({
  account: 'middle',
  async args(hand) {
    const { battleResp } = await hand.ask(TestFightRequest, { id: 'self' });
    // The report is copied with its type replaced, so that it agrees with the type given to the
    // view beside it.
    const report = Playback.of({ ...battleResp!.playback, battletype: TYPE_征战 });
    return [report, TYPE_征战, false, { name: 'tour', onceFight: true }];
  },
  act: (view) => view.showRewardsLabel(WON),
  ready: ({ boxTotalDamage }) => boxTotalDamage.visible,
  frames: [150],
});
