import type { Draft } from '../../../../protocol/codec';
import { PlainsArenaFormatRequest, type PlainsArenaFormatResponse } from '../../../../protocol/messages';
import { BaseMgr } from '../../../net/BaseMgr';
import { operation, type Replied } from '../../../net/operation';

/** The three squads of the Central Plains arena. */
export class ZyltMgr extends BaseMgr {
  static sendPlainsArenaFormat<Caller extends object>(
    fields: Draft<PlainsArenaFormatRequest>,
    caller: Caller,
    func: Replied<Caller, PlainsArenaFormatResponse>,
  ): void {
    operation(PlainsArenaFormatRequest)(fields, caller, func, true);
  }
}
