/*
 * Reaches the list of buffs as a player would: it starts a heavy arena battle, waits until buffs
 * have gathered and taps the button in the battle view.
 */
import { FightType } from '../../../../../../protocol/enums/fight';
import { heaviestBattle, testReport } from '../../../../../../server/battle/testBattles';
import { layerIsInStage } from '../../../../../core/general/layerIsInStage';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { tour } from '../../../../../ui/view/tour';

export default tour({
  account: 'middle',
  async open(hand) {
    // A battle that is already in the stage is used again.
    if (!layerIsInStage('ArenaFightLayer'))
      ServiceHub.ui.showView('ArenaFightLayer', testReport(heaviestBattle(), FightType.TYPE_ARENA));
    const { ctrl } = await hand.view('ArenaFightLayer');
    const buffs = () => ctrl.leftHeros.flatMap(({ position }) => ctrl.getHeroAtPos(position)?.buffList ?? []);
    // Counts the buffs of all left heroes together; seven are enough.
    await hand.until(() => buffs().length > 6, 120_000);
    await hand.tap('ArenaFightLayer btnBuffs');
    // The battle is closed along with the list, so that it does not stay behind.
    (await hand.view('BufferListLayer')).once('removed', null, () => layerIsInStage('ArenaFightLayer')?.close());
  },
});
