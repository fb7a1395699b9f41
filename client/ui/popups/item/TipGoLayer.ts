/*
 * Tells how many of a thing the player has and lists the ways to get more. The jump table decides
 * if there is anything to show: its row holds the ways in parallel columns, which `waysOf` turns
 * into one object per way for the list. The number passed in is shown first and gives way to the
 * server's. A tap on a way either follows its link or, below its level, tells which level is
 * needed.
 */
import { PackageItemNumberRequest, type PackageItemNumberResponse } from '../../../../protocol/messages';
import { formatNum } from '../../../core/cfg/numberText';
import { btnAddClickWithName } from '../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import type { RewardLike } from '../../../core/hub/services';
import { UIText } from '../../../core/text/UIText';
import { format } from '../../../core/utils/string';
import type { CellOf } from '../../../engine/controls/list';
import type { Picture } from '../../../engine/nodes/picture';
import { live } from '../../../net/live';
import { LinkGo } from '../../helper/LinkGo';
import { gameScreen } from '../../helper/mainMenu';
import { getTipGoData } from '../../helper/whereToGet';
import { displayComponents } from '../../reward/displayComponents';
import { showTipLayer } from '../../toast/TipLayer';
import { gameview } from '../../view/gameview';
import { closeAtOnce } from '../closeAtOnce';
import { UI_huoqutujing } from './TipGoLayer.page';

type JumpRow = NonNullable<ReturnType<typeof getTipGoData>>;

/**
 * One position of the parallel columns in a jump row; the references are the three numbers that
 * the link gets.
 */
interface Way {
  name: string;
  link: string;
  references: readonly number[];
  lvlimit: number;
}

/** The name of a way that is none. */
const NONE = '-1';
/** More of them scroll. */
const ROWS = 5;
const NAME_COLOR = '#905e3c';
const BOTTOM = 30;

/** Where to get something that the player wants, with a way there. */
@gameview('TipGoLayer', { rootThrough: true })
export class TipGoLayer extends UI_huoqutujing {
  constructor([wanted, notEnough = false]: readonly [wanted: RewardLike, notEnough?: boolean]) {
    super();
    const row = getTipGoData(wanted);
    if (row) this.showWanted(wanted, row, notEnough);
    else closeAtOnce(this);
  }

  private showWanted(wanted: RewardLike, row: JumpRow, notEnough: boolean): void {
    // Things told apart by their type alone may come without an id, which then is -1 here and in
    // the request.
    const { type, id = -1, num = 0 } = wanted;
    if (notEnough && row.describe) showTipLayer(row.describe + UIText.TEXT_NOT_ENOUGH);
    const extras = { info: this.lab_info, color: NAME_COLOR };
    displayComponents(this.img_frame.find<Picture>('img_icon'), this.lab_name, null, extras, { type, id });
    this.showNumber(num);
    this.showWays(waysOf(row));
    // An answer without an item counts as having none, so it shows 0 and not the earlier number.
    const show = ({ item }: PackageItemNumberResponse) => this.showNumber(item?.number ?? 0);
    // The number that it came with is good enough.
    live(this, PackageItemNumberRequest, show, () => ({ type, dataId: id }), { onError: () => {} });
  }
  private showNumber(num: number): void {
    this.lab_num.text = `${UIText.TEXT_GO_INFO1}${formatNum(num)}`;
  }
  private showWays(ways: readonly Way[]): void {
    const { list_go: list, img_board: board } = this;
    // Two ways give two rows, and eight give the height of five.
    list.height = list.cellHeight * Math.min(ROWS, ways.length);
    list.scrollBar.hide = true;
    list.onRender(this, this.showWay).array = ways;
    // Must come after the list has its height, since the board ends 30 below it.
    board.height = list.y + list.height + BOTTOM;
  }
  private showWay({ lab_name, lab_limit, btn_go, dataSource: way }: CellOf<TipGoLayer['list_go'], Way>): void {
    lab_name.text = way.name;
    // An open way gets an empty text, so nothing from an earlier rendering can stay in the label.
    lab_limit.text = isOpen(way) ? '' : unlocking(way);
    // The button works on a locked way too; the level is checked at the tap.
    btnAddClickWithName(btn_go, this, this.ButtonGo, UIText.TEXT_GO_INFO2, [way]);
  }

  /** The view there decides what closes. */
  private ButtonGo(way: Way): void {
    if (!isOpen(way)) {
      showTipLayer(unlocking(way));
      return;
    }
    // The main screen is brought up before the link is followed. Without a game screen this step
    // is skipped and the link still works.
    gameScreen()?.showMainUI(true);
    LinkGo({ linktype: way.link, linkref: way.references });
  }
}

/**
 * The level itself is enough: a way with a limit of 30 opens at 30.
 */
const isOpen = ({ lvlimit }: Way) => ServiceHub.player.info.level >= lvlimit;
const unlocking = ({ lvlimit }: Way) => format(UIText.TEXT_GO_INFO3, lvlimit);

function waysOf({ listname, linktype, Layernumb, numb, numc, lvcondition }: JumpRow): Way[] {
  const ways = listname.map((name, index) => ({
    name,
    link: linktype[index]!,
    references: [Layernumb[index]!, numb[index]!, numc[index]!],
    lvlimit: lvcondition[index]!,
  }));
  // Names of -1 are dropped after the columns are joined. Dropping them before would shift the
  // positions, and a way behind a gap would get the link and level of another.
  return ways.filter(({ name }) => name !== NONE);
}
