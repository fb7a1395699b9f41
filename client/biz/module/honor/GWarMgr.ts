/*
 * Gathers the table lookups and server requests of these events as static members, so callers need
 * no instance. Most of the requests are made once from their message class, when this class is
 * defined. `hscbChallenge` instead takes a plain `id`, wraps it into the request's fields and
 * passes the reply to the caller's function.
 */
import {
  ChibiChanllengeBattleClearRequest,
  ChibiChanllengeExecuteRequest,
  ChibiChanllengeRequest,
  type ChibiChanllengeResponse,
  WuchaoEventDropRequest,
  WuchaoNextStageRequest,
} from '../../../../protocol/messages';
import { rowOrNullGetter, tableGetter } from '../../../core/cfg/ownTables';
import { Res } from '../../../core/res/Res';
import { BaseMgr } from '../../../net/BaseMgr';
import { bareOperation, clearOperation, executeOperation, operation, type Replied } from '../../../net/operation';

/**
 * One object serves both getters and the public `TableType`, so a table added here is known to all
 * three. `as const` makes its entries read-only to the compiler.
 */
const TableType = {
  QXWC_LVL_REWARD: Res.CONFIG.GWAR_QXWC_LVL_REWARD,
  QXWC_LVL: Res.CONFIG.GWAR_QXWC_LVL,
  QXWC_QA: Res.CONFIG.GWAR_QXWC_QA,
  QXWC_SHOP: Res.CONFIG.GWAR_QXWC_SHOP,
  HSCB_LVL: Res.CONFIG.GWAR_HSCB_LVL,
} as const;

/** The tables and requests of the glory battlefield's events: `qxwc` is the raid, `hscb` the red cliff. */
export class GWarMgr extends BaseMgr {
  static readonly TableType = TableType;
  static readonly getTable = tableGetter(TableType);
  static readonly getCfg = rowOrNullGetter(TableType, 'QXWC_LVL');

  static readonly qxwcPickDropReward = operation(WuchaoEventDropRequest);
  static readonly qxwcGoNextStage = bareOperation(WuchaoNextStageRequest);

  static readonly getHSCBFightExecute = executeOperation(ChibiChanllengeExecuteRequest);
  static readonly clearHSCBFight = clearOperation(ChibiChanllengeBattleClearRequest);

  /**
   * `Caller` ties the function to the object it is given with, so a handler written for another
   * type of object does not compile.
   */
  static hscbChallenge<Caller extends object>(
    id: number,
    caller: Caller,
    func: Replied<Caller, ChibiChanllengeResponse>,
  ): void {
    operation(ChibiChanllengeRequest)({ id }, caller, func);
  }
}
