/*
 * Drives the replay view into moments worth capturing: the opening, doubled speed, artifacts, a
 * shield and a monster's skill. Each state may fetch a battle of its own, prepare the account, or
 * act on the open view, and its `ready` then watches the running fight until the moment has come.
 * What a state leaves out is given once at the top.
 */
import { FormatType } from '../../../../../protocol/kinds';
import { FormatInfoRequest, FormatSaveRequest, TestFightRequest } from '../../../../../protocol/messages';
import type { Hand } from '../../../../app/dev/play/Hand';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { tour } from '../../../../ui/view/tour';
import { DamageValue, DamageWords } from '../stage/DamageValue';
import { FighterZOrder } from '../stage/layout';
import type { ReplayLayer } from './ReplayLayer';

/**
 * The doubled brackets match the view's constructor: the outer array is its argument list, the
 * inner one the tuple that holds the playback.
 */
const against = (id: string) => async (hand: Hand) => [
  [(await hand.ask(TestFightRequest, { id })).battleResp!.playback],
];

/**
 * Puts the account's first three artifacts into the slots NB1 to NB3 and keeps the rest of the
 * formation. With fewer than three, the slots left over are overwritten with undefined.
 */
async function fieldArtifacts(hand: Hand): Promise<void> {
  const type = FormatType.NORMAL;
  const { format, niubees } = await hand.ask(FormatInfoRequest, { type });
  const [NB1, NB2, NB3] = niubees.map(({ code }) => code);
  await hand.ask(FormatSaveRequest, { type, format: { ...format, NB1, NB2, NB3 } });
}

export default tour<ReplayLayer>({
  account: 'all',
  args: against('200'),
  ready: ({ ctrl, boxTotalDamage }) => ctrl.curRound > 1 && boxTotalDamage.visible,
  frames: [150],
  states: {
    opening: { ready: () => true, frames: [100, 400, 700, 1500, 2600] },
    fast: {
      act: (_view, hand) => hand.tap('btnSpeedup'),
      ready: ({ ctrl }) => ctrl.curRound > 2 && ServiceHub.fight.playRate === 2,
      frames: [0, 500, 1000, 1500, 2000],
    },
    artifacts: {
      prepare: fieldArtifacts,
      args: against('self'),
      ready: ({ fightLayer }) => fightLayer.children.some(({ zOrder }) => zOrder === FighterZOrder.Zorder_shenqi),
      frames: [400, 1100, 1500, 1900, 3600],
    },
    shield: {
      args: against('self'),
      // `DamageValue` is not enough to tell a shield, so the skin must also be the word for
      // absorbed damage.
      ready: ({ fightLayer }) =>
        fightLayer.children.some((one) => one instanceof DamageValue && one.img_state.skin === DamageWords.absorb),
      frames: [120, 400, 700],
    },
    monster: {
      ready: ({ ctrl }) => ctrl.rightHeros.some(({ position }) => ctrl.getHeroAtPos(position)?.skillShow),
      frames: [100, 400, 700, 1000, 1300],
    },
  },
});
