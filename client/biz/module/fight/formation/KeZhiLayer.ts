/*
 * Shows a chart of the camp bonds for one line-up and marks those that it earns. The heroes become
 * camps, the camps become the active table rows, and all rows are grouped by bond type into one
 * record per type. Each record then feeds both an emblem of the ring and a row of the list.
 * Everything is worked out once in the constructor, so another line-up needs a new view.
 */
import type { CampBondRow } from '../../../../../content/tables/battle/battles';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { Res } from '../../../../core/res/Res';
import { BR } from '../../../../core/text/markup';
import { UIText } from '../../../../core/text/UIText';
import type { CellOf } from '../../../../engine/controls/list';
import type { Label } from '../../../../engine/text/label';
import { Kit } from '../../../../ui/tables/Kit';
import { UISkin } from '../../../../ui/tables/UISkin';
import { gameview } from '../../../../ui/view/gameview';
import { fenxiJiban } from '../ctrl/campBonds';
import { campsOf } from './formatRecord';
import { UI_kezhi } from './KeZhiLayer.page';

/** The bonds of one camp, or that of several. */
interface BondKind {
  type: number;
  isActive: boolean;
  lines: string[];
}

function kindsOf(active: readonly CampBondRow[]): BondKind[] {
  // The copy keeps the sort from reordering the array that the table lookup returned. Its rows
  // stay the same objects, which active.includes(row) below needs, because it compares by
  // identity.
  const rows = [...(CfgUtil.getJsonRes(Res.Json.JSON_FetterData) ?? [])];
  rows.sort((a, b) => a.fettertype - b.fettertype || a.fetternum - b.fetternum);
  return [...new Set(rows.map((row) => row.fettertype))].map((type) => ({
    type,
    isActive: active.some(({ fettertype }) => fettertype === type),
    lines: rows
      .filter((row) => row.fettertype === type)
      .map((row) => (active.includes(row) ? row.activation : row.notactive)),
  }));
}

/** Which camp bonds a line-up earns. */
@gameview('KeZhiLayer')
export class KeZhiLayer extends UI_kezhi {
  constructor(heroes: readonly { dataId: number }[]) {
    super();
    const camps = campsOf(heroes);
    const kinds = kindsOf(fenxiJiban(camps));
    for (const kind of kinds) this.showEmblem(kind, camps.filter((camp) => camp === kind.type).length);
    this.list_array.onRender(this, this.showKind).array = kinds;
    this.list_array.scrollTo(kinds.findIndex(({ isActive }) => isActive));
  }

  private showEmblem({ type, isActive }: BondKind, count: number): void {
    const emblem = this.box_ring.childAt(type - 1)!;
    emblem.find('img_light')!.visible = isActive;
    // A camp with heroes but no active bond keeps its colour: one hero of camp 5 gives an unlit
    // icon with ×1, while a camp without heroes is gray and has no number.
    emblem.find('img_icon')!.gray = !isActive && count === 0;
    emblem.find<Label>('lab_count')!.text = count > 0 ? `×${count}` : '';
  }
  private showKind(row: CellOf<KeZhiLayer['list_array'], BondKind>): void {
    const { type, isActive, lines } = row.dataSource;
    row.img_row.skin = (isActive ? Kit.row_on : Kit.row).skin;
    row.img_icon.skin = UISkin.KEZHI_ICON_SKIN[type - 1] ?? '';
    row.img_icon.gray = !isActive;
    row.img_active.visible = isActive;
    row.lab_name.text = UIText.TEXT_KEZHI_INFO4[type - 1] ?? '';
    row.html_desc.innerHTML = lines.join(BR);
  }
}
