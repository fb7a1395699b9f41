import type { Draft } from '../../../../protocol/codec';
import {
  ArenaChanllengeStartRequest,
  type ArenaChanllengeStartResponse,
  ArenaChanllengeUIRequest,
  type ArenaChanllengeUIResponse,
} from '../../../../protocol/messages';
import { BaseMgr } from '../../../net/BaseMgr';
import { operation, type Replied } from '../../../net/operation';

/** The two requests of the arena that the guide drives too. */
export class ArenaMgr extends BaseMgr {
  static getChallengeUIData<Caller extends object>(
    caller: Caller,
    mode: 'guide' | 'normal',
    func: Replied<Caller, ArenaChanllengeUIResponse>,
  ): void {
    operation(ArenaChanllengeUIRequest)({ guide: mode === 'guide' }, caller, func, true);
  }

  static chanllenge<Caller extends object>(
    caller: Caller,
    fields: Draft<ArenaChanllengeStartRequest>,
    func: Replied<Caller, ArenaChanllengeStartResponse>,
  ): void {
    operation(ArenaChanllengeStartRequest)(fields, caller, func, true);
  }
}
