/** What the hubs share: which banners they list, and how one is filled. */
import type { BannerRow } from '../../../../../content/tables/trial/trialHub';
import { FuncModule } from '../../../../../protocol/enums/funcModule';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { checkFunctionIsOpen, checkFunctionIsOpen2 } from '../../../../core/general/functions';
import { onTap } from '../../../../core/general/widgets/taps';
import { Res } from '../../../../core/res/Res';
import { GameData } from '../../../../core/state/GameData';
import type { Cell, List } from '../../../../engine/controls/list';
import type { Picture } from '../../../../engine/nodes/picture';
import type { Label } from '../../../../engine/text/label';
import { showNoOpen } from '../../../../ui/helper/messages';
import { showDrops } from '../../../../ui/parts/goods/showRewards';
import { type Badge, isRed } from '../../../common/redPoint/isRed';

export type Banner = Readonly<BannerRow>;
/**
 * The parts `showBanner` fills. The red dot is missing from the type and is looked up by name
 * instead.
 */
type BannerCell<Row> = Cell<{ img_bg: Picture; lst_reward: List<{ img_bg: Picture }> }, Row>;

/**
 * The red points that light a banner, by its function. Two belong to 守卫洛阳, and a function without
 * an entry lights on none of its own.
 */
const BADGES: Readonly<Partial<Record<number, readonly Badge[]>>> = {
  [FuncModule.TYPE_日常副本]: ['历练_每日副本切页'],
  [FuncModule.TYPE_过关斩将]: ['历练_过关斩将切页'],
  [FuncModule.TYPE_武魂殿]: ['历练_武魂殿切页'],
  [FuncModule.TYPE_千里走单骑]: ['历练_千里走单骑切页'],
  [FuncModule.TYPE_中原擂台]: ['逐鹿中原_中原擂台'],
  [FuncModule.TYPE_天梯争霸]: ['跨服战_天梯争雄'],
  [FuncModule.TYPE_天下第一]: ['跨服战_天下第一'],
  [FuncModule.TYPE_决战乌巢]: ['荣耀战场_决战乌巢'],
  [FuncModule.TYPE_七擒孟获]: ['荣耀战场_七擒孟获'],
  [FuncModule.TYPE_火烧赤壁]: ['荣耀战场_火烧赤壁'],
  [FuncModule.TYPE_守卫洛阳]: ['上古战场_保卫仙界', '上古战场_保卫仙界奖励'],
};

/** What the world has not reached is not even shown as locked. */
export function bannersOf<Row extends Banner>(rows: readonly Row[] = []): Row[] {
  // A row whose function is not in the function table counts as not reached. Reaching the level
  // exactly is enough: a row that asks for 45 is out at 44 and in at 45.
  const isReached = ({ modular }: Row) => {
    const opening = CfgUtil.getJsonDataById(Res.Json.JSON_Function, 'modular', modular);
    return opening !== undefined && GameData.gameData.game.worldLevel >= opening.wordlv;
  };
  // `filter` makes a new array, so the sort leaves the shared table in its order. The highest
  // priority comes first.
  return rows.filter(isReached).sort((a, b) => b.priority - a.priority);
}

/**
 * Fills the picture, red dot and rewards, and makes the picture call `open` with its row, `view`
 * being `this`. Chains and text are left to the caller, as not every hub has the same parts.
 */
export function showBanner<Row extends Banner, View>(
  cell: BannerCell<Row>,
  view: View,
  open: (this: View, row: Row) => void,
): void {
  const { img_bg, lst_reward, dataSource: row } = cell;
  const badges = BADGES[row.modular] ?? [];
  img_bg.skin = row.img;
  onTap(img_bg, view, open, [row]);
  // The dot needs both a red point and an open function, so a locked banner shows none even when
  // its badge is red. The cell must hold a node named `img_red`, or this line throws.
  cell.find('img_red')!.visible = isRed(...badges) && checkFunctionIsOpen(row.modular);
  showDrops(lst_reward, row.itemValue);
}

/** Fills the `chains` of a banner. */
export function showChains(cell: Cell<{ img_notopen: Picture; lab_notopen: Label }, Banner>): void {
  // The text is set even when the function is open, but the label lies inside `img_notopen` and is
  // hidden with it.
  const { isOpen, str } = checkFunctionIsOpen2(cell.dataSource.modular);
  cell.img_notopen.visible = !isOpen;
  cell.lab_notopen.text = str;
}

/** The way into each mode of a hall, by its function. */
export type Entrances = Readonly<Partial<Record<number, () => unknown>>>;

/** Fills a banner that has `chains` and a line of text, and leads through its entrance. */
export function showMode(
  cell: BannerCell<Banner & { text: string }> & { img_notopen: Picture; lab_notopen: Label; lab_text: Label },
  entrances: Entrances,
): void {
  // The callback needs no `this`, so the cell itself serves as the view. A missing entrance is
  // reported before the function is checked, and an entrance runs after the check has passed.
  showBanner(cell, cell, ({ modular, name }) => {
    const enter = entrances[modular];
    if (!enter) showNoOpen(name);
    else if (checkFunctionIsOpen(modular, true)) enter();
  });
  showChains(cell);
  cell.lab_text.text = cell.dataSource.text;
}
