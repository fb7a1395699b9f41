import { PlainsArenaFormatRequest, PlainsArenaFormatUIRequest } from '../../../../protocol/messages';
import { BaseMgr } from '../../../net/BaseMgr';
import { bareOperation, operation } from '../../../net/operation';

/** The three squads of the Central Plains arena. */
export class ZyltMgr extends BaseMgr {
  static getPlainsArenaFormatUI = bareOperation(PlainsArenaFormatUIRequest, { once: true });
  static sendPlainsArenaFormat = operation(PlainsArenaFormatRequest, { once: true });
}
