import { btnAddClickWithName } from '../../../core/general/widgets/buttons';
import type { Button } from '../../../engine/controls/button';
import type { List } from '../../../engine/controls/list';
import type { Node } from '../../../engine/nodes/node';
import { showRewards } from '../../../ui/parts/goods/showRewards';
import type { packRow } from '../../../ui/parts/layout/rows';
import type { ItemRecord } from '../../common/component/itemRenders';
import { buy, chargeOf } from './payment';

type Filled<T> = T extends { cell?(cell: infer C): void } ? C : never;
type PackRow = Filled<ReturnType<typeof packRow<[]>>>;

interface Pack {
  goodsid: number;
  /** That of its goods, unless told. */
  name?: string;
  /** Such as "剩余:3". */
  limit?: string;
  rewards: readonly ItemRecord[];
  soldOut: boolean;
  /** Sold out, it has a stamp in place of its disabled button. */
  stamped?: boolean;
}

/** Lists of the server have empty places. */
export const realRewards = <R extends ItemRecord>(rewards: readonly R[]): R[] =>
  rewards.filter(({ type }) => Number(type) > 0);

/** A button that shows the price of goods and buys them. With a `stamp`, that takes its place when they are sold out. */
export function showBuy(button: Button, goodsid: number, soldOut = false, stamp?: Node): void {
  btnAddClickWithName(button, button, buy, chargeOf(goodsid)?.dismoney ?? '', [goodsid]);
  button.disabled = soldOut;
  button.visible = !(soldOut && stamp);
  if (stamp) stamp.visible = soldOut;
}

/** Fills a list of `packRow`. `describe` tells what a record shows, and fills what else the page has put on the row. */
export function showPacks<Row extends PackRow, Record>(
  list: List<Row>,
  records: readonly Record[],
  describe: (record: Record, row: Row) => Pack,
): void {
  list.onRender(list, (row) => {
    const { goodsid, name, limit = '', rewards, soldOut, stamped } = describe(row.dataSource, row);
    row.lab_name.text = name ?? chargeOf(goodsid)?.name ?? '';
    row.lab_limit.text = limit;
    showRewards(row.list_reward, realRewards(rewards));
    showBuy(row.btn_buy, goodsid, soldOut, stamped ? row.img_sold : undefined);
  }).array = records;
}
