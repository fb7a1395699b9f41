import { btnAddClick } from '../../core/general/widgets/buttons';
import { UIText } from '../../core/text/UIText';
import { randomPick } from '../../core/utils/array';
import { applyFunc, type Callable } from '../../core/utils/func';
import { stage } from '../../engine/nodes/stage';
import { ZOrderLevel } from '../tables/ZOrderLevel';
import { gameview } from '../view/gameview';
import { LoginPromptMgr } from './LoginPromptMgr';
import { UI_xiaoxiban } from './PromptBoardLayer.page';

/** Who may look over the board. */
const GUESTS = [21407, 23409, 25407];
/** The widest line of a question. */
const TEXT_WIDTH = 436;
const TEXT_MARGIN = 24;
/** Longer texts are read like a page: their lines begin below each other. */
const FEW_LINES = 160;
/** Room for the check box and the buttons. */
const BELOW_TEXT = 179;
/** Without a check box the board is lower by its line. */
const CHECK_HEIGHT = 52;

/** A question or message with one or two buttons. Nothing else closes it. */
@gameview('PromptBoardLayer', { rootThrough: true, modalClose: false, zorderLevel: ZOrderLevel.PROMPT })
export class PromptBoardLayer extends UI_xiaoxiban {
  private content = '';
  private loginPrompt = '';

  /**
   * The callbacks run on the owner, if there is one; a missing one only closes the board. With a key, the player may ask
   * not to be asked again.
   */
  init(
    html: string,
    buttonCount: number,
    thisObj?: unknown,
    callbacks: readonly (Callable | null | undefined)[] = [],
    labels: readonly (string | undefined)[] = [],
    linkHandler?: Callable | null,
    promptKey?: string,
  ): void {
    const { btn_ok, btn_no } = this;
    this.content = html;
    this.loginPrompt = promptKey ?? '';
    this.imgbg.setSize(stage.width, stage.height);
    this.lab_title.text = UIText.TEXT_PROMPTBOARD_TITLE;
    this.lab_onekey.text = UIText.TEXT_PROMPTBOARD_LOGIN_PROMPT;
    this.lab_onekey.visible = this.chk_Onekey.visible = promptKey !== undefined;
    this.sk_guest.source = `res/ani/hero/${randomPick(GUESTS)}/skeleton.json`;
    this.layOut();
    this.html_desc.on('link', this, (target: string) => {
      applyFunc(linkHandler, null, [target]);
      this.close();
    });

    btn_no.visible = buttonCount !== 1;
    if (buttonCount === 1) btn_ok.x = 320;
    btn_ok.label = labels[0] ?? UIText.TEXT_BUTTON_OK;
    btn_no.label = labels[1] ?? UIText.TEXT_BUTTON_CANCEL;
    btnAddClick(btn_ok, this, this.answer, [thisObj, callbacks[0]]);
    btnAddClick(btn_no, this, this.answer, [thisObj, callbacks[1]]);
  }

  SetAlign(align: 'left' | 'center' | 'right'): void {
    this.html_desc.align = align;
    this.layOut();
  }

  /** The text lies in the middle of its frame, which grows with it. */
  private layOut(): void {
    const { box_board, img_inner_frame: frame, html_desc: text } = this;
    text.innerHTML = this.content;
    text.width = TEXT_WIDTH;
    text.width = Math.ceil(text.contextWidth);
    if (text.contextHeight > FEW_LINES) text.align = 'left';
    frame.height = Math.max(128, text.contextHeight + 2 * TEXT_MARGIN);
    text.x = frame.x + (frame.width - text.contextWidth) / 2;
    text.y = frame.y + (frame.height - text.contextHeight) / 2;
    box_board.height = frame.y + frame.height + BELOW_TEXT - (this.chk_Onekey.visible ? 0 : CHECK_HEIGHT);
    this.img_frame.height = box_board.height;
  }

  private answer(thisObj: unknown, callback: Callable | null | undefined): void {
    applyFunc(callback, thisObj);
    if (this.chk_Onekey.selected && this.loginPrompt) LoginPromptMgr.setLoginPromptState(this.loginPrompt);
    this.close();
  }
}
