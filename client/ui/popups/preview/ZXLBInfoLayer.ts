/*
 * Shows a pack's picture, name and type above the choices it offers. The constructor reads pages
 * and choices from the tables and stores them; `showChoices` sizes the list and gives the tabs a
 * way to call `selectPage`, which swaps the list's array. The frame is measured last, because its
 * height depends on what the earlier steps made visible. From the bag, the button closes this
 * layer and hands the same data to the selection view.
 */
import { CfgUtil } from '../../../core/cfg/CfgUtil';
import { ZXLBInfoType } from '../../../core/enums/popups';
import { btnAddClickWithName } from '../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import type { RewardLike } from '../../../core/hub/services';
import { Res } from '../../../core/res/Res';
import { UIText } from '../../../core/text/UIText';
import type { CellOf } from '../../../engine/controls/list';
import type { Picture } from '../../../engine/nodes/picture';
import type { Label } from '../../../engine/text/label';
import { flowDown } from '../../parts/layout/flowDown';
import { displayComponents } from '../../reward/displayComponents';
import { UIName } from '../../tables/UIName';
import { gameview } from '../../view/gameview';
import { type Choice, type ChoicePage, choicesOf } from './choicesOf';
import { showPackTabs } from './packTabs';
import { UI_zixuanlibao_ck } from './ZXLBInfoLayer.page';

const COLUMNS = 4;
/** More lines scroll. */
const LINES = 3;
const TOP = 174;
/** Below the last thing, without and with the button. */
const MARGIN = 34;
const BUTTON = 122;
/** Of the sheet above and below the choices. */
const SHEET = 28;

/** What an optional pack offers. From the bag, a button leads to the choice itself. */
@gameview('ZXLBInfoLayer')
export class ZXLBInfoLayer extends UI_zixuanlibao_ck {
  private readonly pages: readonly ChoicePage[];
  private readonly choices: Readonly<Record<number, readonly Choice[]>>;

  constructor([mode, pack]: readonly [mode: ZXLBInfoType, pack: RewardLike & { id: number }]) {
    super();
    // `count` steps in where a pack has no `num`.
    const { type, id, num = pack.count } = pack;
    const icon = this.img_bg.find<Picture>('img_icon');
    // With neither number given, the key is absent rather than undefined.
    const own = { type, id, ...(num !== undefined && { num }) };
    displayComponents(icon, this.lab_name, this.img_bg.find<Label>('lab_num'), null, own);
    this.lab_type.text = CfgUtil.getJsonDataById(Res.Json.JSON_Item, 'id', id)?.typedes ?? '';
    const { pages, choices } = choicesOf(id);
    // Both fields must be set before `showChoices`, which reads them and shows the first page at
    // once.
    this.pages = pages;
    this.choices = choices;
    this.showChoices();
    this.btn_use.visible = mode === ZXLBInfoType.BAG;
    btnAddClickWithName(this.btn_use, this, this.ButtonUse, UIText.TEXT_PUBLIC_INFO10, [pack]);
    // Comes after `showChoices`, which settles the height of the sheet and whether tabs and sheet
    // are visible.
    const end = flowDown(TOP, [this.list_type, 20], [this.img_select, pages.length > 1 ? -4 : 20]);
    this.img_frame.height = end + (this.btn_use.visible ? BUTTON : MARGIN);
  }

  /** As high as the fullest page, so that nothing moves when another one is chosen. */
  private showChoices(): void {
    const { pages, choices, list_type, list_array, img_select } = this;
    // The 0 covers a pack without choices, as `Math.max` of nothing is -Infinity.
    const most = Math.max(0, ...Object.values(choices).map(({ length }) => length));
    // Nine choices on the fullest page need three lines of four; thirteen would need four, but the
    // height stops at three.
    list_array.height = Math.min(LINES, Math.ceil(most / COLUMNS)) * list_array.cellHeight;
    img_select.height = list_array.height + SHEET;
    img_select.visible = pages.length > 0;
    list_array.scrollBar.hide = true;
    list_array.onRender(this, this.showChoice);
    // Must follow `onRender`: this call selects a page before it returns, and so fills the list.
    showPackTabs(list_type, pages, (page) => this.selectPage(page));
  }
  private selectPage(index: number): void {
    const page = this.pages[index];
    // The tabs report index 0 even for a pack without pages; the call ends here.
    if (!page) return;
    this.list_array.array = this.choices[page.id]!;
    // A new page starts at its top, however far the last one was scrolled.
    this.list_array.scrollTo(0);
  }
  private showChoice({ img_bg, dataSource: choice }: CellOf<ZXLBInfoLayer['list_array'], Choice>): void {
    const [icon, name] = [img_bg.find<Picture>('img_icon'), img_bg.find<Label>('lab_name')];
    // The number label is withheld with null, because the next line writes the count in its own
    // form.
    displayComponents(icon, name, null, { color: '#441110' }, choice, true);
    img_bg.find<Label>('lab_num')!.text = `x${choice.num}`;
  }

  private ButtonUse(pack: RewardLike): void {
    this.close();
    ServiceHub.ui.showView(UIName.UI_Name_ZXLBSelect, [this.choices, this.pages, pack]);
  }
}
