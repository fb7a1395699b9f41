/*
 * Leads the player through the questions inside one dialog. showQuestion looks up the row of the
 * current question, shows one of two sheets and clears the last choice and text; taps change
 * `selectIndex`, and confirm sends it with the text. The response reaches turnTo, which stores the
 * next question's id and either draws it or closes the layer. The getters for sheet, panel and
 * field all follow `cfg`, so it must be set before they are read.
 */
import type { QuestionRow } from '../../../../content/tables/activity/questionnaire';
import { isSingleChoice, NO_MORE_QUESTIONS, QuestionType, takesText } from '../../../../protocol/enums/questionnaire';
import type { QuestionnaireAnswerResponse, QuestionnaireRecord } from '../../../../protocol/messages';
import { layerIsInStage } from '../../../core/general/layerIsInStage';
import { btnAddClick } from '../../../core/general/widgets/buttons';
import { onTap } from '../../../core/general/widgets/taps';
import { UIText } from '../../../core/text/UIText';
import type { CellOf } from '../../../engine/controls/list';
import type { Panel } from '../../../engine/controls/panel';
import type { TextInput } from '../../../engine/controls/textInput';
import type { Label } from '../../../engine/text/label';
import { Kit } from '../../../ui/tables/Kit';
import { UIName } from '../../../ui/tables/UIName';
import { gameview } from '../../../ui/view/gameview';
import { QuestionnaireMgr } from './QuestionnaireMgr';
import { UI_wenjuanwenti } from './questionnaire.page';

/**
 * The gap between the last option and the text field under it.
 */
const ABOVE_FIELD = 10;

/** One question at a time; the server judges the answer and names the next. */
@gameview('Act_QuestionnaireLayer')
export class Act_QuestionnaireLayer extends UI_wenjuanwenti {
  /**
   * Null when the table has no row for the question; the getters then fall back to the normal
   * sheet.
   */
  cfg: QuestionRow | null = null;
  /** In the order in which they were chosen. */
  selectIndex: number[] = [];
  /**
   * A copy of two fields, since turnTo writes the next id into it; the record of the opener stays
   * untouched by this page.
   */
  private readonly info: Pick<QuestionnaireRecord, 'dataId' | 'questionId'>;

  constructor([{ dataId, questionId }]: readonly [record: QuestionnaireRecord]) {
    super();
    this.info = { dataId, questionId };
    // Each sheet has its own confirm button, so both are bound once here and neither needs
    // rebinding when the sheet changes.
    for (const sheet of [this.box_normal, this.box_big]) btnAddClick(sheet.find('btn_confirm')!, this, this.confirm);
    this.lst_item.onRender(this, this.showOption);
    this.showQuestion();
  }

  /**
   * The start layer hid itself when it opened this page, so it is shown again however this page
   * closes. It may have left the stage, or not have been there at all, hence the optional call.
   */
  override onClosed(): void {
    layerIsInStage(UIName.UI_Name_Act_QuestionnaireStart)?.show();
  }

  /**
   * A pure text question gets the big field; the other types share the normal sheet, even when
   * they also take text.
   */
  private get sheet() {
    return this.cfg?.type === QuestionType.TEXT ? this.box_big : this.box_normal;
  }

  private get panel() {
    return this.sheet.find<Panel>('panel_info')!;
  }

  /**
   * Looked up in the present sheet at each read, because both sheets hold a part with this name
   * and confirm must read the one on screen.
   */
  private get field() {
    return this.panel.find('img_input')!.find<TextInput>('tit_talk')!;
  }

  private get isSingle() {
    return this.cfg !== null && isSingleChoice(this.cfg.type);
  }

  private showQuestion(): void {
    this.selectIndex = [];
    this.cfg = QuestionnaireMgr.getCfg(this.info.questionId);
    if (!this.cfg) return;
    const { topic, type, option } = this.cfg;
    // Read after `cfg` is set, since both getters choose the sheet by its type.
    const { sheet, panel, lst_item } = this;
    this.box_normal.visible = sheet === this.box_normal;
    this.box_big.visible = sheet === this.box_big;
    panel.find<Label>('lab_problem')!.text = topic;
    // Without this a text typed for an earlier question on the same sheet would be sent again with
    // the next one.
    this.field.text = '';

    // The line for a free answer comes after the table's options, so its index equals their
    // number: with three options it is 3.
    const lines = takesText(type) ? [...option, UIText.TEXT_QUESTIONNAIRE_INFO_5] : option;
    // The list is made as high as all its lines, so the panel around it does the scrolling. Four
    // lines of 72 make 288.
    lst_item.height = lines.length * lst_item.cellHeight;
    lst_item.array = lines;
    const frame = panel.find('img_input')!;
    frame.visible = takesText(type);
    // The field follows the list: with the list at 84 and four lines it lands at 84 + 288 + 10 =
    // 382. A hidden field goes back to the top of the list. On the big sheet it keeps the place
    // given by the page.
    if (sheet === this.box_normal) frame.y = lst_item.y + (frame.visible ? lst_item.height + ABOVE_FIELD : 0);
    // Comes last, when the parts inside have their new heights and places.
    panel.refresh();
  }

  /**
   * Runs for each line on every redraw. The empty mark is always drawn and the filled one lies
   * over it, visible when the line is chosen; round or square depends on whether one answer is
   * allowed.
   */
  private showOption(line: CellOf<Act_QuestionnaireLayer['lst_item'], string>, index: number): void {
    line.lab_option.text = line.dataSource;
    line.img_box.skin = (this.isSingle ? Kit.radio_off : Kit.check_off).skin;
    line.img_select.skin = (this.isSingle ? Kit.radio_on : Kit.check_on).skin;
    line.img_select.visible = this.selectIndex.includes(index);
    onTap(line, this, this.choose, [index]);
  }

  /**
   * With several answers a tap toggles: 0, 5, 2, 0 gives [0], [0, 5], [0, 5, 2], [5, 2]. With a
   * single answer a tap replaces the choice, and a second tap on the same line leaves it chosen.
   */
  private choose(index: number): void {
    const others = this.isSingle ? [] : this.selectIndex.filter((chosen) => chosen !== index);
    const isDropped = !this.isSingle && this.selectIndex.includes(index);
    this.selectIndex = isDropped ? others : [...others, index];
    this.lst_item.refresh();
  }

  /**
   * An empty choice and an empty text are sent as they are; a refusal leaves the question and the
   * choice in place, because turnTo does not run.
   */
  private confirm(): void {
    const fields = { ...this.info, answer: this.selectIndex, text: this.field.text };
    QuestionnaireMgr.sendQuestionnaireAnswer(fields, this, this.turnTo);
  }

  /**
   * The id must be stored first, since showQuestion reads it. Closing at the end brings the start
   * layer back through onClosed.
   */
  private turnTo({ questionId }: QuestionnaireAnswerResponse): void {
    this.info.questionId = questionId;
    if (questionId === NO_MORE_QUESTIONS) this.close();
    else this.showQuestion();
  }
}
