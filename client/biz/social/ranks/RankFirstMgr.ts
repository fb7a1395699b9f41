import { RankFirstRequest } from '../../../../protocol/messages';
import { BaseMgr } from '../../../net/BaseMgr';
import { bareOperation } from '../../../net/operation';

export class RankFirstMgr extends BaseMgr {
  /** The first places of all kinds at once. */
  static getRankFirst = bareOperation(RankFirstRequest);
}
