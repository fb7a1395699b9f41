/*
 * Fills one line-up from its table row and lets its button open and close the explanation. A flip
 * changes the cell's own height first and then asks the stack that holds it to place all its cells
 * again.
 */
import type { LineUpRow } from '../../../../../../content/tables/city/summonLineUps';
import { btnAddClickWithName } from '../../../../../core/general/widgets/buttons';
import type { CellOf } from '../../../../../engine/controls/list';
import { HeroMgr } from '../../../main-menu/role/HeroMgr';
import { showHeroCell } from '../showHeroCell';
import { UI_tuijianzhenrong_cell } from './RecommendCell.page';

/**
 * Heights of the cell; they must fit the page, where the explanation begins at y 182.
 */
const [CLOSED, OPEN] = [182, 405];

function highestLevel(heroId: number): number {
  const stars = HeroMgr.getTable('HERO_ADVANCED').getCfgs('heroid', heroId);
  // The 0 covers a hero without rows, for whom the maximum would otherwise be -Infinity.
  return Math.max(0, ...stars.map(({ herolvup }) => herolvup));
}

/** One recommended line-up; opened, it tells why it is good. */
export class RecommendCell extends UI_tuijianzhenrong_cell {
  private readonly stack: { updateInfo(): void };

  constructor(stack: RecommendCell['stack'], { name, label, introduce, front }: LineUpRow) {
    super();
    this.stack = stack;
    this.lab_title.text = name;
    this.lab_label2.text = label;
    this.lab_explain2.text = introduce;
    // The first hero of the line-up is its leader; an empty line-up or an unknown hero leaves the
    // picture blank.
    this.img_leader.skin = HeroMgr.getHeroCollectCfgByHeroId(front[0] ?? 0)?.bust ?? '';
    this.list_hero.onRender(this, this.showHero).array = front;
    this.show(false);
  }

  private show(isOpen: boolean): void {
    this.img_magnifier.visible = isOpen;
    this.height = isOpen ? OPEN : CLOSED;
    btnAddClickWithName(this.btn_magnifier, this, this.flip, isOpen ? '收起' : '详解');
  }
  private flip(): void {
    this.show(!this.img_magnifier.visible);
    // This must follow show, because the stack adds up the heights as they are now.
    this.stack.updateInfo();
  }
  private showHero({ img_bg, lab_name, dataSource: dataId }: CellOf<RecommendCell['list_hero'], number>): void {
    showHeroCell(img_bg, { dataId, level: highestLevel(dataId) });
    lab_name.text = HeroMgr.getCfg(dataId)?.name ?? '';
  }
}
