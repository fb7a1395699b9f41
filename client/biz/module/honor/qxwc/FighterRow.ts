import { RewardType } from '../../../../../protocol/enums/reward';
import type { WuchaoUIResponse } from '../../../../../protocol/messages';
import type { Cell, List } from '../../../../engine/controls/list';
import type { Node } from '../../../../engine/nodes/node';
import { showItem } from '../../../../ui/parts/goods/showRewards';
import { showLife } from '../../../../ui/parts/heroes/lifeBar';
import { lifeIn } from './run';

/** A hero of the team, or a guard. */
export interface Fighter {
  code: string;
  dataId: number;
  star?: number;
  level: number;
  /** From 0 to 1. */
  life: number;
}

export const teamIn = (record: WuchaoUIResponse): Fighter[] =>
  record.heros.map(({ code, dataId, star, level }) => ({
    code,
    dataId,
    star,
    level,
    life: lifeIn(record, { code }),
  }));

/** Fills a node that has an `itemGrid` and a `lifeBar`. */
export function showFighter(node: Node, { dataId, star, level, life }: Fighter, tap = () => {}): void {
  showItem(node, { type: RewardType.TYPE_HERO, id: dataId, star, level }, tap);
  showLife(node, life);
  node.gray = life <= 0;
}

type FighterCell = { img_chosen: Node };

/** The choice of one living fighter, in the part `fighterRow`. */
export class FighterRow {
  chosen: Fighter | undefined;
  private readonly list: List<FighterCell>;
  private readonly onChosen?: (fighter: Fighter) => void;

  constructor(list: List<FighterCell>, onChosen?: (fighter: Fighter) => void) {
    this.list = list.onRender(this, this.showCell);
    this.onChosen = onChosen;
  }

  /** The first who lives is chosen, unless the preferred one does. */
  show(fighters: readonly Fighter[], preferred?: string): void {
    const living = fighters.filter(({ life }) => life > 0);
    this.list.array = fighters;
    this.choose(living.find(({ code }) => code === preferred) ?? living[0]);
  }

  private choose(fighter: Fighter | undefined): void {
    this.chosen = fighter;
    this.list.refresh();
    if (fighter) this.onChosen?.(fighter);
  }
  private showCell(cell: Cell<FighterCell, Fighter>): void {
    const fighter = cell.dataSource;
    showFighter(cell, fighter, () => fighter.life > 0 && this.choose(fighter));
    cell.img_chosen.visible = fighter === this.chosen;
  }
}
