/*
 * Shows one question, sends the first option tapped and marks the result. The options are drawn by
 * showOption, once without marks and again after an accepted reply has set isJudged. Any reply,
 * accepted or refused, starts the countdown to closing.
 */
import type { RaidQuestionRow } from '../../../../../../content/tables/contest/raidQuestions';
import {
  type WuchaoEvent,
  WuchaoEventQuizRequest,
  type WuchaoEventQuizResponse,
} from '../../../../../../protocol/messages';
import { CfgUtil } from '../../../../../core/cfg/CfgUtil';
import { onTap } from '../../../../../core/general/widgets/taps';
import { Res } from '../../../../../core/res/Res';
import type { CellOf } from '../../../../../engine/controls/list';
import { timers } from '../../../../../engine/time/timers';
import { operation } from '../../../../../net/operation';
import { showRewardLayer } from '../../../../../ui/reward/RewardLayer';
import { gameview } from '../../../../../ui/view/gameview';
import { UI_qxwc_wenda } from './QxwcQuestionLayer.page';
import { refreshMap } from './refreshMap';

/**
 * An option with this value in the table keeps its cell but is not shown.
 */
const EMPTY = -1;
const sendAnswer = operation(WuchaoEventQuizRequest, { onError: null });

/** A question of the vault. It takes one answer, and closes by itself soon after. */
@gameview('QxwcQuestionLayer')
export class QxwcQuestionLayer extends UI_qxwc_wenda {
  private readonly code: string;
  /**
   * The wait between the reply and the closing.
   */
  private readonly seconds: number;
  private readonly question: Readonly<RaidQuestionRow> | undefined;
  /** From 1. */
  private answer = 0;
  /**
   * Stays false after a refusal, so no marks appear then.
   */
  private isJudged = false;

  constructor([{ code, quiz }, seconds = 2]: readonly [event: WuchaoEvent, seconds?: number]) {
    super();
    this.code = code;
    this.seconds = seconds;
    // An unknown quiz id leaves an empty topic and no options.
    this.question = CfgUtil.getJsonDataById(Res.Json.JSON_wuchaogtopic, 'id', quiz);
    this.lab_topic.text = this.question?.topic ?? '';
    this.list_option.onRender(this, this.showOption).array = this.question?.option ?? [];
  }

  /**
   * Places count from 1, as the answers in the table do. If 2 was chosen and 3 is right, cell 2
   * gets a cross, cell 3 a tick and the others nothing.
   */
  private showOption(cell: CellOf<QxwcQuestionLayer['list_option'], string | typeof EMPTY>, index: number): void {
    const place = index + 1;
    const isRight = place === this.question?.answer;
    cell.img_option.visible = cell.dataSource !== EMPTY;
    cell.lab_option.text = `${cell.dataSource}`;
    cell.img_mark.skin = isRight ? 'tongyong/dt_zhengque.png' : 'tongyong/dt_cuowu.png';
    // Without isJudged the tick would give the answer away before a choice is made.
    cell.img_mark.visible = this.isJudged && (isRight || place === this.answer);
    onTap(cell.img_option, this, this.choose, [place]);
  }

  /**
   * The first tap settles it: answer is never set back, not even when the server refuses.
   */
  private choose(answer: number): void {
    if (this.answer > 0) return;
    this.answer = answer;
    sendAnswer({ code: this.code, answer }, this, this.WuchaoEventQuizResponse);
  }
  private WuchaoEventQuizResponse({ result, reward }: WuchaoEventQuizResponse): void {
    // Comes before the check of the result, so that a refused answer closes the pop-up as well.
    timers.once(this.seconds * 1000, this, () => this.close());
    if (result?.number) return;
    this.isJudged = true;
    this.list_option.refresh();
    showRewardLayer(reward);
    refreshMap();
  }
}
