import {
  QuestionnaireAnswerRequest,
  QuestionnairePanelRequest,
  type QuestionnairePanelResponse,
  QuestionnaireRewardRequest,
} from '../../../../protocol/messages';
import type { CfgKey, CfgTable } from '../../../core/cfg/CfgTable';
import { CfgTables } from '../../../core/cfg/CfgTables';
import type { RowOf } from '../../../core/cfg/rows';
import { Res } from '../../../core/res/Res';
import { BaseMgr } from '../../../net/BaseMgr';
import { type ClearOptions, clearOperation, operation, type Replied } from '../../../net/operation';

const TableType = { QUESTIONNAIRE: Res.CONFIG.QUESTIONNAIRE, QUESTION_OPEN: Res.CONFIG.QUESTION_OPEN } as const;
type TableKey = keyof typeof TableType;
type Row<Key extends TableKey> = RowOf<(typeof TableType)[Key]>;

/** The tables and requests of the questionnaire. */
export class QuestionnaireMgr extends BaseMgr {
  static readonly TableType = TableType;

  static readonly sendQuestionnaireAnswer = operation(QuestionnaireAnswerRequest);
  static readonly sendQuestionnaireReward = operation(QuestionnaireRewardRequest);

  static getQuestionnairePanel<Caller extends object>(
    caller: Caller,
    func: Replied<Caller, QuestionnairePanelResponse>,
    options?: ClearOptions,
  ): void {
    clearOperation(QuestionnairePanelRequest)({}, caller, func, options);
  }

  static getTable<Key extends TableKey>(key: Key): CfgTable<Row<Key>> {
    return CfgTables.getTable(TableType[key]);
  }

  static getCfg<Key extends TableKey = 'QUESTIONNAIRE'>(
    id: CfgKey,
    key: Key = 'QUESTIONNAIRE' as Key,
    field?: string,
  ): Row<Key> | null {
    return QuestionnaireMgr.getTable(key).getCfg(id, field) ?? null;
  }
}
