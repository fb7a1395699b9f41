/*
 * Shows four catalogues of looks and lets the player put on what they own. The tables give the
 * rows, the server's wardrobe replies say which ids are owned or new, and the player record says
 * what is worn. Replies and tab changes lead to updateUI, which fills the list and picks a row;
 * select then redraws the marks, the preview and the button. Putting something on only sends a
 * request: the record and the screen change when the reply arrives.
 */
import {
  PlayerAvatarChangeRequest,
  PlayerAvatarChangeResponse,
  PlayerHeadChangeRequest,
  PlayerHeadChangeResponse,
  PlayerHeadFrameChangeRequest,
  PlayerHeadFrameChangeResponse,
  PlayerSignTypeRequest,
  type PlayerSignTypeResponse,
  PlayerTitleChangeRequest,
  PlayerTitleChangeResponse,
} from '../../../../../protocol/messages';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { DataEvents } from '../../../../core/events/DataEvents';
import { GameEvent } from '../../../../core/events/GameEvent';
import { layerIsInStage } from '../../../../core/general/layerIsInStage';
import { getPropertyNumShow, getPropertyShow } from '../../../../core/general/widgets/attributes';
import { btnAddClickWithName } from '../../../../core/general/widgets/buttons';
import { scaleImg } from '../../../../core/general/widgets/motion';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { Res } from '../../../../core/res/Res';
import { GameData } from '../../../../core/state/GameData';
import { UIText } from '../../../../core/text/UIText';
import type { CellOf } from '../../../../engine/controls/list';
import type { Node } from '../../../../engine/nodes/node';
import { tweens } from '../../../../engine/time/tweens';
import { live } from '../../../../net/live';
import { UIName } from '../../../../ui/tables/UIName';
import { gameview } from '../../../../ui/view/gameview';
import { isRed } from '../../../common/redPoint/isRed';
import { UI_genghuan } from './ChangeLayer.page';
import { followTitle, type TitleRow } from './followTitle';
import { ChangeTabType, FOREVER, LOOK_KINDS, termText } from './lookKinds';

const { HEAD, FRAME, AVATAR, TITLE } = ChangeTabType;
const { JSON_head, JSON_headframe, JSON_avatar, JSON_Chenghao } = Res.Json;
/**
 * Indexed by tab, so the order must be that of ChangeTabType, as in the list getter.
 */
const TABLES = [JSON_head, JSON_headframe, JSON_avatar, JSON_Chenghao] as const;
const PLAIN_FRAME = 'txkuang/txkuang.png';

/** How the player stands to a look, in the order of the lists. */
const Stand = { WORN: 0, OWNED: 1, MISSING: 2 } as const;
/**
 * Indexed by Stand: worn, owned, missing. An entry is assigned straight onto a label, so its keys
 * must be names of label properties.
 */
const TITLE_STATES = [
  { text: UIText.TEXT_CHANGE_CHENGHAO_LAB_3, color: '#e59200' },
  { text: UIText.TEXT_CHANGE_CHENGHAO_LAB_4, color: '#098c09' },
  { text: UIText.TEXT_CHANGE_CHENGHAO_LAB_5, color: '#d01400' },
] as const;

interface Look {
  id: number;
  name: string;
  icon: string;
}

/** The catalogues of heads, frames, figures and titles, from which the player puts on what they own. */
@gameview('ChangeLayer')
export class ChangeLayer extends UI_genghuan {
  private tab: ChangeTabType;
  /** By reward type, as soon as the server has named something of it. */
  private readonly wardrobes = new Map<number, { owned: number[]; news: number[] }>();
  /**
   * Undefined makes the next updateUI pick a row itself; an id is kept through updates.
   */
  private selected: number | undefined;
  private readonly ask: () => void;

  constructor(tab: ChangeTabType = HEAD) {
    super();
    this.tab = tab;
    this.hearReplies();
    DataEvents.on(GameEvent.Event_RED_TIP, this, this.showRedPoints);
    btnAddClickWithName(this.btn_change, this, this.change, UIText.TEXT_CHANGE_BTN_LAB);
    for (const [index, label] of UIText.TEXT_CHANGE_TAB_STR.entries()) this.tab_sel.tab(index)!.label = label;
    // Set before the listener below, so that opening on a tab is not taken for a change of tab.
    this.tab_sel.selectedIndex = tab;
    this.tab_sel.on('change', this, () => this.onSelect(this.tab_sel.selectedIndex as ChangeTabType));
    this.lab_3.text = UIText.TEXT_CHANGE_LAB_2;
    this.lab_2.text = UIText.TEXT_CHANGE_LAB_3;
    this.lst_head.onRender(this, this.showLook);
    this.lst_xingxiang.onRender(this, this.showLook);
    this.lst_chenghao.onRender(this, this.showTitle);
    // The type is given by a function and not fixed here, so a later ask can name the tab open at
    // that time.
    this.ask = live(this, PlayerSignTypeRequest, this.takeWardrobe, () => ({ type: LOOK_KINDS[this.tab].type }));
    this.showRedPoints();
  }
  override onClosed(): void {
    layerIsInStage(UIName.UI_Name_TXDetail)?.close();
  }

  private hearReplies(): void {
    const { net } = ServiceHub;
    net.listenResponse(PlayerHeadChangeResponse, {
      thisObj: this,
      func: ({ head }) => this.wearOnHead({ headImgID: head }),
    });
    net.listenResponse(PlayerHeadFrameChangeResponse, {
      thisObj: this,
      func: ({ headFrame }) => this.wearOnHead({ headFrameID: headFrame }),
    });
    net.listenResponse(PlayerAvatarChangeResponse, {
      thisObj: this,
      // The record keeps the figure as a string, which standOf turns back into a number.
      func: ({ avatar }) => this.wear({ avatar: `${avatar}` }),
    });
    net.listenResponse(PlayerTitleChangeResponse, { thisObj: this, func: ({ title }) => this.wear({ title }) });
  }
  /** The server names each new look once. */
  private takeWardrobe({ type, sign, newfound }: PlayerSignTypeResponse): void {
    // Owned ids are replaced by each reply but new ones pile up: after 5 in one reply and nothing
    // in the next, 5 still bears its tag.
    const news = [...(this.wardrobes.get(type)?.news ?? []), ...newfound];
    this.wardrobes.set(type, { owned: sign.map(({ dataId }) => dataId), news });
    this.updateUI();
  }
  /**
   * The record changes before the redraw, because standOf reads it. Dropping the selection makes
   * updateUI go back to the top and select what is now worn.
   */
  private wear(look: Partial<typeof GameData.gameData.player>): void {
    Object.assign(GameData.gameData.player, look);
    this.selected = undefined;
    this.updateUI();
  }
  private wearOnHead(look: { headImgID: number } | { headFrameID: number }): void {
    this.wear(look);
    // PlayerInfoLayer redraws its portrait on this event.
    DataEvents.emit(GameEvent.Event_HEAD);
  }

  onSelect(tab: ChangeTabType): void {
    if (tab === this.tab) return;
    this.tab = tab;
    // The last tab's rows must not be taken for this one's while its answer is on the way.
    this.selected = undefined;
    for (const node of [this.img_1, this.img_2, this.img_3, this.btn_change, this.btn_chenghao]) node.visible = false;
    // A wardrobe already known is shown at once, and the request below still goes out to bring it
    // up to date.
    if (this.wardrobe) this.updateUI();
    this.ask();
  }
  private showRedPoints(): void {
    for (const [index, { badge }] of LOOK_KINDS.entries())
      this.tab_sel.tab(index)!.find('img_red')!.visible = isRed(badge);
  }

  private get wardrobe() {
    return this.wardrobes.get(LOOK_KINDS[this.tab].type);
  }
  private get list() {
    return [this.lst_head, this.lst_head, this.lst_xingxiang, this.lst_chenghao][this.tab]!;
  }
  private standOf(id: number) {
    // Tested before ownership, so a look in use counts as worn even when the wardrobe has not
    // arrived or does not name it.
    if (id === Number(GameData.gameData.player[LOOK_KINDS[this.tab].field])) return Stand.WORN;
    return this.wardrobe?.owned.includes(id) ? Stand.OWNED : Stand.MISSING;
  }

  updateUI(): void {
    const { tab, list } = this;
    this.img_1.visible = tab === HEAD || tab === FRAME;
    this.img_2.visible = tab === AVATAR;
    this.img_3.visible = tab === TITLE;
    this.btn_change.visible = tab !== TITLE;
    // Copied because sort works in place and would reorder the array it was given.
    const rows: Look[] = [...(CfgUtil.getJsonRes(TABLES[tab]) ?? [])];
    // Worn first, then owned, then missing, by id within each: with 5 worn, 2 and 7 owned and 3
    // missing, the order is 5, 2, 7, 3. Frames keep the order of their table.
    if (tab !== FRAME) rows.sort((a, b) => this.standOf(a.id) - this.standOf(b.id) || a.id - b.id);
    list.array = rows;
    // An existing selection is kept and its button refreshed, without scrolling the list.
    if (this.selected !== undefined) {
      this.showStand(this.selected);
      return;
    }
    list.scrollTo(0);
    // Frames are not sorted, so the worn one may stand anywhere. With none worn the first row is
    // taken, and an empty table selects nothing.
    const first = rows.find(({ id }) => this.standOf(id) === Stand.WORN) ?? rows[0];
    if (first) this.select(first.id);
  }

  private showLook(cell: CellOf<ChangeLayer['lst_head'], Look>): void {
    const { id, name, icon } = cell.dataSource;
    const stand = this.standOf(id);
    const isFrame = this.tab === FRAME;
    cell.lab_name.text = name;
    cell.img_head.visible = !isFrame;
    if (!isFrame) cell.img_head.skin = icon;
    cell.img_kuang.skin = isFrame ? icon : PLAIN_FRAME;
    for (const picture of [cell.img_head, cell.img_kuang]) picture.gray = stand === Stand.MISSING;
    cell.img_selected.visible = stand === Stand.WORN;
    cell.img_new.visible = this.wardrobe?.news.includes(id) ?? false;
    // At 1.1 the 116 wide mark reaches about 128, still within the 130 wide cell. Titles use 1.02,
    // where 516 becomes about 526 in a row of 528.
    this.offer(cell, id, 1.1);
  }
  private showTitle(cell: CellOf<ChangeLayer['lst_chenghao'], TitleRow>): void {
    const { id, icon, descriptio, attributeValue } = cell.dataSource;
    const stand = this.standOf(id);
    cell.img_icon.skin = icon;
    cell.img_icon.gray = stand === Stand.MISSING;
    Object.assign(cell.lab_jihuo, TITLE_STATES[stand]);
    cell.lab_con.text = descriptio;
    for (const [index, label] of [cell.lab_0, cell.lab_1].entries()) {
      const value = attributeValue[index];
      label.visible = value !== undefined;
      if (!value) continue;
      getPropertyShow(null, label, value.type);
      // Must run second, because its prefix is the text that the label holds after the call above,
      // followed by a plus sign.
      getPropertyNumShow(label, value.count, value.type, `${label.text}+`);
    }
    this.offer(cell, id, 1.02);
  }
  private offer({ img_bg, img_select }: { img_bg: Node; img_select: Node }, id: number, pulse: number): void {
    img_select.visible = id === this.selected;
    // A cell that was selected before may still be pulsing, so the other branch stops it.
    if (img_select.visible) scaleImg(img_select, pulse, 1);
    else tweens.clearAll(img_select);
    img_bg.offPointer().on('click', this, this.select, [id]);
  }

  private select(id: number): void {
    if (id === this.selected) return;
    this.selected = id;
    // The rows compare their id with the selected one, so that has to be set before they are drawn
    // again.
    this.list.refresh();
    this.showStand(id);
    // The id came from a row of the open table, so the lookup finds it. The type parameter keeps
    // each table's own columns.
    const rowIn = <Table extends (typeof TABLES)[number]>(table: Table) => CfgUtil.getJsonDataById(table, 'id', id)!;
    if (this.tab === HEAD) {
      const { name, icon, describe } = rowIn(JSON_head);
      this.preview(name, describe, FOREVER, PLAIN_FRAME, icon);
    } else if (this.tab === FRAME) {
      const { name, icon, descriptio, term } = rowIn(JSON_headframe);
      this.preview(name, descriptio, term, icon);
    } else if (this.tab === AVATAR) {
      const { animation, descriptio } = rowIn(JSON_avatar);
      this.ani_hero.source = animation;
      this.ani_hero.play('ani_stand', true);
      // A short description falls back to empty text, so nothing lingers from the figure shown
      // before: one entry fills lab_con1 and clears lab_con2.
      [this.lab_con1.text = '', this.lab_con2.text = ''] = descriptio;
    }
  }
  private showStand(id: number): void {
    this.btn_change.disabled = this.standOf(id) !== Stand.OWNED;
    if (this.tab === TITLE) this.updateChenghaoBtn(CfgUtil.getJsonDataById(JSON_Chenghao, 'id', id)!);
  }
  /**
   * Without a head, as for frames, the portrait is hidden and the frame stands alone. Heads come
   * in with FOREVER as their term.
   */
  private preview(name: string, how: string, term: number, frame: string, head?: string): void {
    this.img_1_head.visible = head !== undefined;
    if (head) this.img_1_head.skin = head;
    this.img_1_kuang.skin = frame;
    this.lab_name.text = name;
    this.lab_fangshi.text = how;
    this.lab_time.text = termText(term);
  }
  private updateChenghaoBtn(title: TitleRow): void {
    const stand = this.standOf(title.id);
    const label = stand === Stand.MISSING ? UIText.TEXT_CHANGE_BTN_LAB2 : UIText.TEXT_CHANGE_BTN_LAB;
    // Bound anew for each selection, since the handler takes the title as its argument.
    btnAddClickWithName(this.btn_chenghao, this, this.changeChenghao, label, [title]);
    // A missing title keeps the button only if its linktype is other than '-1', as the tap then
    // goes to followTitle. A worn one shows it disabled.
    this.btn_chenghao.visible = stand !== Stand.MISSING || title.linktype !== '-1';
    this.btn_chenghao.disabled = stand === Stand.WORN;
  }

  /**
   * Nothing is changed locally; the handlers in hearReplies do that. The last branch can count on
   * figures because updateUI hides this button on the titles tab.
   */
  private change(): void {
    const { net } = ServiceHub;
    const id = this.selected;
    if (id === undefined) return;
    if (this.tab === HEAD) net.sendMsg({ req: PlayerHeadChangeRequest, head: id });
    else if (this.tab === FRAME) net.sendMsg({ req: PlayerHeadFrameChangeRequest, headFrame: id });
    else net.sendMsg({ req: PlayerAvatarChangeRequest, avatar: id });
  }
  private changeChenghao(title: TitleRow): void {
    if (this.standOf(title.id) === Stand.MISSING) followTitle(title);
    else ServiceHub.net.sendMsg({ req: PlayerTitleChangeRequest, title: title.id });
  }
}
