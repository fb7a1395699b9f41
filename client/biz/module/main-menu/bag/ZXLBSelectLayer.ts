/*
 * Lets the player tick one reward of a pack and sends that choice. The page and the ticked row are
 * kept as indexes, and the rows are drawn from them, so a tap only changes the index and refreshes
 * the list. A change of page drops the tick, because the same index would mean another reward
 * there. ButtonOk sends nothing without a tick, and otherwise closes the view when the reply
 * comes.
 */
import { ItemUseRequest } from '../../../../../protocol/messages';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { onTap } from '../../../../core/general/widgets/taps';
import type { RewardLike } from '../../../../core/hub/services';
import type { CellOf } from '../../../../engine/controls/list';
import type { Picture } from '../../../../engine/nodes/picture';
import { operation } from '../../../../net/operation';
import { flowDown } from '../../../../ui/parts/layout/flowDown';
import type { Choice, ChoicePage } from '../../../../ui/popups/preview/choicesOf';
import { showPackTabs } from '../../../../ui/popups/preview/packTabs';
import { displayComponents, normalised } from '../../../../ui/reward/displayComponents';
import { Kit } from '../../../../ui/tables/Kit';
import { gameview } from '../../../../ui/view/gameview';
import { UI_zixuanlibao } from './ZXLBSelectLayer.page';

/**
 * The key is the id of a page, not its place among the tabs.
 */
type Choices = Readonly<Record<number, readonly Choice[]>>;

/**
 * No row has this index, so looking up the choice gives undefined.
 */
const NONE = -1;
/** More of them scroll. */
const ROWS = 4;
const TOP = 88;
/** Of the sheet above and below the choices. */
const SHEET = 20;
const BUTTON = 122;

/** Picks the one reward of an optional pack. The bag shows what came of it. */
@gameview('ZXLBSelectLayer')
export class ZXLBSelectLayer extends UI_zixuanlibao {
  private readonly choices: Choices;
  private readonly pages: readonly ChoicePage[];
  private page = 0;
  private chosen = NONE;

  constructor([choices, pages, pack]: readonly [choices: Choices, pages: readonly ChoicePage[], pack: RewardLike]) {
    super();
    this.choices = choices;
    this.pages = pages;
    const { list_type, list_array, img_select } = this;
    // As high as the fullest page, so that nothing moves when another one is chosen.
    const most = Math.max(0, ...Object.values(choices).map(({ length }) => length));
    // Six choices on the fullest page give 4 rows of 120, so 480, and a sheet of 500; two give 240
    // and 260.
    list_array.height = Math.min(ROWS, most) * list_array.cellHeight;
    img_select.height = list_array.height + SHEET;
    img_select.visible = pages.length > 0;
    list_array.scrollBar.hide = true;
    list_array.onRender(this, this.showChoice);
    btnAddClick(this.btn_ok, this, this.ButtonOk, [normalised(pack).id]);
    showPackTabs(list_type, pages, (page) => this.selectPage(page));
    // Follows showPackTabs, as it reads whether the tabs are visible. If they are, a gap of -4
    // instead of 12 draws the sheet up to them.
    this.img_frame.height = BUTTON + flowDown(TOP, [list_type, 12], [img_select, list_type.visible ? -4 : 12]);
  }

  /**
   * Without a page, or without choices for it, the list is simply empty.
   */
  private get offered(): readonly Choice[] {
    const page = this.pages[this.page];
    return (page && this.choices[page.id]) ?? [];
  }

  private selectPage(index: number): void {
    this.page = index;
    // Cleared before the list is filled, since showChoice compares with it.
    this.chosen = NONE;
    this.list_array.array = this.offered;
    this.list_array.scrollTo(0);
  }

  private showChoice(cell: CellOf<ZXLBSelectLayer['list_array'], Choice>): void {
    const { img_row, img_bg, lab_name, chk_select, dataSource: choice, index } = cell;
    displayComponents(img_bg.find<Picture>('img_icon'), lab_name, null, null, choice, true);
    // Written after displayComponents, which is given the same label, so that the name with the
    // number stays.
    lab_name.text = `${choice.name}x${choice.num}`;
    chk_select.selected = index === this.chosen;
    img_row.skin = (chk_select.selected ? Kit.row_on : Kit.row).skin;
    // The box and the whole row do the same; the tick itself comes from chosen when the rows are
    // redrawn.
    for (const node of [chk_select, img_row]) onTap(node, this, this.tick, [index]);
  }
  private tick(index: number): void {
    // A second tap on the same row takes the tick away.
    this.chosen = index === this.chosen ? NONE : index;
    this.list_array.refresh();
  }

  private ButtonOk(dataId: number): void {
    const choice = this.offered[this.chosen];
    if (!choice) return;
    // The pack is what is used, and param names the reward picked from it.
    operation(ItemUseRequest)({ dataId, param: choice.dataId, num: 1 }, this, () => this.close());
  }
}
