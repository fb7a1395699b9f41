import { PoolObject } from '../../../../../../core/hub/PoolObject';
import type { Cell, List } from '../../../../../../engine/controls/list';
import type { GuideActionKind, GuideOperations } from '../../../../../../ui/tables/guideCodes';

/** What an operation tells when its view is there, but the cell that it needs holds nothing yet. */
export const NO_DATA = Symbol('no data');

type Operation = (...parameters: number[]) => unknown;
export type OperateMap<Kind extends GuideActionKind> = Readonly<Record<GuideOperations[Kind], Operation>>;

/** What a tap on the finger does in the player's stead. It never waits: without its view it does nothing. */
export abstract class GuideAction extends PoolObject {
  protected readonly OPERATE_MAP: Readonly<Record<string, Operation>> = {};
  /** The operation, and after an "@" its numbers: "zhaomu@2&1". */
  arg = '';

  initObj(arg = ''): void {
    this.arg = arg;
  }
  onRecover(): void {
    this.arg = '';
  }

  /** False for an operation that it does not know, nothing for a cell without data. */
  exec(): boolean | undefined {
    const [name = '', parameters] = this.arg.split('@');
    const operation = this.operation(name);
    const outcome = operation?.(...(parameters?.split('&').map(Number) ?? []));
    this.recover();
    return outcome === NO_DATA ? undefined : operation !== undefined;
  }
  protected operation(name: string): Operation | undefined {
    return this.OPERATE_MAP[name];
  }
}

/** Acts on a cell of a view's list, if the view is open. */
export function withCell<Parts, Data>(
  list: List<Parts> | undefined,
  index: number,
  act: (data: Data, cell: Cell<Parts>) => void,
): typeof NO_DATA | undefined {
  if (!list) return undefined;
  const cell = list.cell(index);
  if (!cell?.dataSource) return NO_DATA;
  act(cell.dataSource as Data, cell);
  return undefined;
}
