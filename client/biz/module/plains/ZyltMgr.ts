import { PlainsArenaFormatRequest } from '../../../../protocol/messages';
import { BaseMgr } from '../../../net/BaseMgr';
import { operation } from '../../../net/operation';

/** The three squads of the Central Plains arena. */
export class ZyltMgr extends BaseMgr {
  static sendPlainsArenaFormat = operation(PlainsArenaFormatRequest);
}
