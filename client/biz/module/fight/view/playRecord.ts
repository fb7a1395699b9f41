import { BattlePlayRequest } from '../../../../../protocol/messages';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { operation } from '../../../../net/operation';

/** Fetches the battle that a record names, and plays it. */
export function playRecord(owner: object, battleCode: string): void {
  operation(BattlePlayRequest)({ battleCode }, owner, ({ playback }) =>
    ServiceHub.ui.showView('ReplayLayer', [playback!]),
  );
}
