/*
 * Shows the buffs of one hero as rows, narrowed down by the chosen tab. New buffs and a change of
 * tab end in the same redraw, which starts from the buffs that were handed over last. The dialog
 * does not listen to the battle: `dir` and `index` tell the list of buffs which hero's buffs to
 * send on through updateBufflist.
 */
import type { CellOf } from '../../../../../engine/controls/list';
import { gameview } from '../../../../../ui/view/gameview';
import type { Side } from '../../ctrl/roleLayout';
import type { FightBuff } from '../../stage/fighter/FightBuff';
import { UI_buffxiangqing } from './BufferDetailLayer.page';

type Buff = Pick<FightBuff, 'config'>;

/** The other tabs have the number of the `resulttype` that they show. */
const ALL = 0;

/** What the buffs of one hero do. The list of buffs keeps it up to date. */
@gameview('BufferDetailLayer')
export class BufferDetailLayer extends UI_buffxiangqing {
  readonly dir: Side;
  readonly index: number;
  private buffs: readonly Buff[] = [];

  constructor({ dir, index, buffs }: { dir: Side; index: number; buffs: readonly Buff[] }) {
    super();
    this.dir = dir;
    this.index = index;
    // Chosen before the listener is added; the first redraw comes from updateBufflist at the end,
    // when tab and renderer are set.
    this.tab_kind.selectedIndex = ALL;
    this.tab_kind.on('change', this, this.showTab);
    this.list_buffs.onRender(this, this.showBuff);
    this.updateBufflist(buffs);
  }

  updateBufflist(buffs: readonly Buff[]): void {
    this.buffs = buffs;
    this.showTab();
  }

  private showTab(): void {
    const tab = this.tab_kind.selectedIndex;
    // A buff without a config gets no row, as `?? []` makes flatMap drop it. On tab 2 only configs
    // with `resulttype` 2 remain, on tab 0 all of them.
    const rows = this.buffs
      .flatMap(({ config }) => config ?? [])
      .filter(({ resulttype }) => tab === ALL || resulttype === tab);
    this.list_buffs.array = rows;
    this.box_none.visible = rows.length === 0;
  }
  private showBuff(row: CellOf<BufferDetailLayer['list_buffs'], NonNullable<Buff['config']>>): void {
    const { bufficon, name, describe } = row.dataSource;
    row.img_buff.skin = bufficon;
    row.lab_name.text = name;
    row.lab_describe.text = describe;
  }
}
