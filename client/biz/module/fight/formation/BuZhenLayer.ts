/*
 * Lets the player arrange heroes on a FormationBoard and saves the result for one formation type.
 * The server's reply fills info, tempFormat and the board; after that, hasChanged compares the
 * board's record with both. That answer decides whether a save sends anything, whether closing
 * asks first, and whether a new reply may replace the arrangement. Modes hook in through the
 * options, with a condition, a tip and a callback after saving.
 */
import { RedPointId } from '../../../../../protocol/enums/redPointId';
import { FormatType } from '../../../../../protocol/kinds';
import { FormatInfoRequest, type FormatInfoResponse, type FormatSaveResponse } from '../../../../../protocol/messages';
import { DataEvents } from '../../../../core/events/DataEvents';
import { GameEvent } from '../../../../core/events/GameEvent';
import { getIsRed } from '../../../../core/general/redPoints';
import { btnAddClick, btnAddClickWithName } from '../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { UIText } from '../../../../core/text/UIText';
import { live } from '../../../../net/live';
import { showPromptBoard } from '../../../../ui/prompt/showPromptBoard';
import { UIName } from '../../../../ui/tables/UIName';
import { gameview } from '../../../../ui/view/gameview';
import { FightMgr } from '../ctrl/FightMgr';
import { UI_buzhen } from './BuZhenLayer.page';
import { FormationBoard } from './board/FormationBoard';
import type { StagePoint } from './board/HeroBench';
import { showArtifact } from './board/showBoard';
import {
  artifactsOf,
  type Format,
  firstArtifactOf,
  formatsDiffer,
  recordOf,
  type SlotEntry,
  type SlotHero,
} from './formatRecord';

export interface SaveCheck {
  /** 0 when the formation may be saved. */
  code: number;
  /**
   * Floated as a tip when saving is refused.
   */
  msg: string;
}

/**
 * With none of these given, the view edits the general formation without a condition.
 */
export interface BuZhenOptions {
  /** A `FormatType`; the general one if left out. */
  type?: number;
  saveBtnLabel?: string;
  /** After the save button; without a reply when there was nothing to save. */
  onSaved?(reply?: FormatSaveResponse): unknown;
  /**
   * Runs when the board reports a change, not when the button is pressed; the button uses the last
   * result.
   */
  checkSave?(slots: readonly SlotEntry[]): SaveCheck;
  /** `value` is rich text. */
  tips?(check: SaveCheck): { show: boolean; value: string };
}

/** Jumps name a kind of formation by its index. */
type Index = readonly [index?: number];
const isIndex = (given: BuZhenOptions | Index): given is Index => Array.isArray(given);

/** Edits one kind of formation. Modes open it as the last step before their battle. */
@gameview('BuZhenLayer', { manualClose: true, rootThrough: true, modalClose: false })
export class BuZhenLayer extends UI_buzhen {
  private readonly options: BuZhenOptions;
  private readonly type: number;
  private readonly board: FormationBoard;
  /** Its `format` is what the server holds. */
  private info: FormatInfoResponse | undefined;
  /** What changes are measured against. */
  private tempFormat: Format = {};
  /**
   * Undefined until the board first reports, or when the mode has no condition; the save button
   * then goes ahead.
   */
  private check: SaveCheck | undefined;
  /**
   * Set before the request goes out and read when its reply arrives, to leave out onSaved.
   */
  private savedByClosing = false;

  constructor(given?: BuZhenOptions | Index | null) {
    super();
    // Types start one above the index: [2] opens type 3, and an empty array type 1.
    this.options = given && isIndex(given) ? { type: (given[0] ?? 0) + 1 } : (given ?? {});
    this.type = this.options.type ?? FormatType.NORMAL;
    this.board = new FormationBoard(this, {
      chooseArtifact: () => this.chooseArtifact(),
      changed: (slots) => this.checkSlots(slots),
    });
    btnAddClick(this.btn_auto, this, this.ButtonAuto);
    btnAddClickWithName(this.btn_save, this, this.onSaveBtnClick, this.options.saveBtnLabel);
    btnAddClick(this.btn_close, this, this.ButtonClose);
    DataEvents.on(GameEvent.Event_RED_TIP, this, this.showRedPoint);
    // The event only tells of later changes, so the first state is drawn here.
    this.showRedPoint();
    live(this, FormatInfoRequest, this.FormatInfoResponse, () => ({ type: this.type }));
  }

  get RoleBagList(): readonly SlotHero[] {
    return this.board.heroes;
  }
  get BuZhenList(): readonly SlotEntry[] {
    return this.board.slots;
  }

  SelectKeyUp(hero: SlotHero, at: StagePoint): void {
    this.board.select(hero, at);
  }
  ButtonAuto(): void {
    this.board.autoPlace();
  }
  SetShenqi(code: string): void {
    showArtifact(this, code, this.info?.niubees ?? []);
  }

  onSaveBtnClick(): void {
    if (this.check?.code) ServiceHub.ui.floatTips(this.check.msg);
    else this.saveFormat();
  }
  /**
   * closing keeps onSaved from being called; forced sends without asking whether anything changed.
   * An unchanged formation is not sent, but the view still finishes and onSaved gets no reply.
   */
  saveFormat(closing = false, forced = false): void {
    if (!forced && !this.hasChanged()) {
      this.finish();
      return;
    }
    this.savedByClosing = closing;
    FightMgr.saveFormat({ type: this.type, format: this.record }, this, this.FormatSaveResponse);
  }
  /** The artifact formation has saved this kind, with the heroes as they stood. */
  onSaveFormat({ format }: Pick<FormatSaveResponse, 'format'>): void {
    // Only the artifacts go into tempFormat. A hero moved before the artifacts were saved
    // therefore still counts as a change, although the server already holds him in his new slot.
    if (!this.info || !format) return;
    this.info.format = format;
    this.tempFormat = { ...this.tempFormat, ...artifactsOf(format) };
    this.SetShenqi(firstArtifactOf(format));
    this.board.fill(format);
  }

  /** Also when the heroes are back where they began, but the artifact formation has saved others meanwhile. */
  hasChanged(): boolean {
    const { info, record } = this;
    // Before the first reply nothing counts as changed, so that reply is let in and closing does
    // not ask.
    return info !== undefined && (formatsDiffer(record, this.tempFormat) || formatsDiffer(record, info.format ?? {}));
  }
  private get record(): Format {
    return recordOf(this.board.slots, this.info?.format ?? {});
  }

  private FormatInfoResponse(info: FormatInfoResponse): void {
    // What the player is arranging stays.
    if (this.hasChanged()) return;
    this.info = info;
    // A copy, so the two can part later: onSaveFormat replaces info.format whole but merges into
    // this one. info has to be set first, as SetShenqi reads its niubees.
    this.tempFormat = { ...info.format };
    this.SetShenqi(firstArtifactOf(this.tempFormat));
    this.board.load(info.heros, this.tempFormat);
  }
  private FormatSaveResponse(reply: FormatSaveResponse): void {
    ServiceHub.ui.floatTips(UIText.TEXT_BUZHEN_MSG1);
    this.finish(reply);
  }
  private finish(reply?: FormatSaveResponse): void {
    if (!this.savedByClosing) this.options.onSaved?.(reply);
    this.close();
  }

  private ButtonClose(): void {
    // The prompt's callback saves with closing set, so the view closes after the reply without
    // onSaved.
    if (this.hasChanged()) showPromptBoard(UIText.TEXT_BUZHEN_TIP1, 2, this, [() => this.saveFormat(true, true)]);
    else this.close();
  }
  private chooseArtifact(): void {
    // The artifact list comes with the server's reply, so nothing opens before it. The record
    // passed on includes heroes that are not yet saved.
    if (!this.info) return;
    ServiceHub.ui.showView(UIName.UI_Name_ShenQi_Formation, {
      view: UIName.UI_Name_BuZhen,
      formatType: this.type,
      format: this.record,
      niubees: this.info.niubees,
      isSendMsg: false,
    });
  }
  private checkSlots(slots: readonly SlotEntry[]): void {
    // Without checkSave or tips the sheet is hidden and its text emptied.
    this.check = this.options.checkSave?.(slots);
    const tips = this.check && this.options.tips?.(this.check);
    this.box_tips.visible = tips?.show ?? false;
    this.html_tips.innerHTML = tips?.value ?? '';
  }
  private showRedPoint(): void {
    // The dot belongs to the general formation only; other types keep it hidden.
    this.btn_shenqi.find('img_red')!.visible = this.type === FormatType.NORMAL && getIsRed(RedPointId.神器_上阵);
  }
}
