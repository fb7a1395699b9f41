/*
 * Binds four request messages of the mansion to static functions made by `operation`. A caller
 * passes the request's fields, the view the call belongs to and a handler for the answer, as
 * `Converting` does.
 */
import {
  OfficeHeroChangeConfirmRequest,
  OfficeHeroChangeRequest,
  OfficeSummonRequest,
  OfficeSuperConscriptRequest,
} from '../../../../../protocol/messages';
import { BaseMgr } from '../../../../net/BaseMgr';
import { operation } from '../../../../net/operation';

/** The requests of the mansion. */
export class OfficeMgr extends BaseMgr {
  static readonly getOfficeSummon = operation(OfficeSummonRequest);
  static readonly getOfficeHeroChange = operation(OfficeHeroChangeRequest);
  static readonly getOfficeHeroChangeConfirm = operation(OfficeHeroChangeConfirmRequest);
  static readonly getOfficeSuperConscript = operation(OfficeSuperConscriptRequest);
}
