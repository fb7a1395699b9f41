import { BattlePlayRequest, BattlePlayResponse } from '../../../../../protocol/messages';
import { ServiceHub } from '../../../../core/hub/ServiceHub';

/** Fetches the battle that a record names, and plays it. */
export function playRecord(owner: object, battleCode: string): void {
  ServiceHub.net.sendMsg({ req: BattlePlayRequest, battleCode }, BattlePlayResponse, {
    thisObj: owner,
    func: ({ playback }) => ServiceHub.ui.showView('ReplayLayer', [playback!]),
  });
}
