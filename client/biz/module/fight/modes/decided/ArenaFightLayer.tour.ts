/*
 * Opens the arena view on a made-up contest, without asking the server.
 */
import { FightType } from '../../../../../../protocol/enums/fight';
import { contest, isUnderWay } from '../../../../../../tests/tour/fights';
import { tour } from '../../../../../ui/view/tour';
import type { ArenaFightLayer } from './ArenaFightLayer';

export default tour<ArenaFightLayer>({
  account: 'middle',
  args() {
    // One contest gives both the playback and the result, so the two belong together.
    const reward = contest(FightType.TYPE_ARENA);
    return [reward.battleResp.playback, false, { info: { weektimes: 3 }, reward }];
  },
  ready: isUnderWay,
});
