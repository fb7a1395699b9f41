/*
 * Sends the request that starts an arena fight and hands the reply to the given callback, so that
 * its callers need not build the operation themselves.
 */
import type { Draft } from '../../../../protocol/codec';
import { ArenaChanllengeStartRequest, type ArenaChanllengeStartResponse } from '../../../../protocol/messages';
import { BaseMgr } from '../../../net/BaseMgr';
import { operation, type Replied } from '../../../net/operation';

/** The two requests of the arena that the guide drives too. */
export class ArenaMgr extends BaseMgr {
  static chanllenge<Caller extends object>(
    caller: Caller,
    fields: Draft<ArenaChanllengeStartRequest>,
    func: Replied<Caller, ArenaChanllengeStartResponse>,
  ): void {
    // The caller goes along as the owner of the callback.
    operation(ArenaChanllengeStartRequest)(fields, caller, func);
  }
}
