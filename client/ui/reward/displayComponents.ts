/*
 * Fills the widgets of a cell with the picture, name, count and marks of a reward.
 * `displayComponents` normalises the reward, finds the widgets beside the icon, hides the marks
 * and hands all to `fill`, which chooses by type: currency, hero, outfit or a thing from the item
 * tables. The helpers skip missing widgets, so a full cell and a lone icon take the same path. A
 * hero or thing without a row gives undefined and leaves the texts as they were.
 */
import { isCurrencyType, RewardType } from '../../../protocol/enums/reward';
import { outfitRow } from '../../biz/common/component/outfitRow';
import { CfgTables } from '../../core/cfg/CfgTables';
import { CfgUtil } from '../../core/cfg/CfgUtil';
import type { AnyRow } from '../../core/cfg/rows';
import { RewardTypeCfg } from '../../core/enums/RewardTypeCfg';
import type { DisplayExtras } from '../../core/general/late';
import { getRoleColorIndex, getStarShow, LARGE_STAR, setLabHeroLevel } from '../../core/general/widgets/heroLook';
import { onTap } from '../../core/general/widgets/taps';
import { ServiceHub } from '../../core/hub/ServiceHub';
import type { RewardLike } from '../../core/hub/services';
import { Res } from '../../core/res/Res';
import { makeObjEditable } from '../../core/utils/object';
import type { Node } from '../../engine/nodes/node';
import type { Picture } from '../../engine/nodes/picture';
import { DigitClip } from '../../engine/text/digitClip';
import type { Label } from '../../engine/text/label';
import { showItemInfoLayer } from '../helper/showItemInfoLayer';
import { UISkin } from '../tables/UISkin';

/**
 * `id` is set even if the sender gives none, then to 0. With `chk` the tap lies on the icon alone
 * and not on the whole cell.
 */
type Reward = RewardLike & { id: number; chk?: boolean };
type Text = { text: string } & Partial<Pick<Label, 'color' | 'visible'>>;

/** The marks of a cell, by the names of its children. */
const MARKS = {
  star: 'img_star',
  camp: 'img_camp',
  patch: 'img_patch',
  battle: 'img_battle',
  lv: 'lab_lv',
  starex: 'img_starex',
  effect: 'ui_effect',
  starnum: 'lab_starnum',
  light: 'ani_light',
} as const;

/** Where one reward is shown; any widget may be missing. */
interface Widgets extends Partial<Record<keyof typeof MARKS, Node>> {
  icon: Picture | null;
  name: Text | null;
  count: Text | null;
  frame?: Picture;
  circle?: Picture;
  info?: { text: string };
  /**
   * Goes before the colour that the quality would give the name, except for outfits.
   */
  color?: string;
}

const { getJsonDataById } = CfgUtil;

/**
 * Shows any reward on the widgets of a cell, and returns the row that tells of it. The reward's `id`, `num` and `lv` are
 * set on the way, however its sender spells them.
 */
export function displayComponents(
  icon: Picture | null | undefined,
  name?: Text | null,
  count?: Text | null,
  extras?: DisplayExtras | null,
  given?: RewardLike | null,
  clickable = false,
): AnyRow | undefined {
  if (!given) {
    console.log('displayComponents object is undefined');
    return undefined;
  }
  const reward = normalised(given);
  const cell = cellOf(icon);
  // The caller's extras object itself receives the widgets. Those of the cell replace the
  // caller's, even with undefined where the cell lacks one; without a cell the extras count as
  // they are.
  const widgets = Object.assign(extras ?? {}, cell && partsOf(cell)) as Widgets;
  if (widgets.circle) widgets.circle.visible = true;
  if (clickable && icon) onTap(cell && !reward.chk ? cell : icon, null, showItemInfoLayer, [reward]);
  return fill({ ...widgets, icon: icon ?? null, name: name ?? null, count: count ?? null }, reward);
}

/** Senders spell number and level in several ways. */
export function normalised(given: RewardLike): Reward {
  const reward = makeObjEditable(given) as Reward;
  reward.id = given.id ?? given.dataId ?? 0;
  // The first spelling that is present wins, and 0 counts as present. With none, `num` is not set
  // and `showCount` leaves its widget alone.
  const num = given.num ?? given.number ?? given.count;
  if (num !== undefined) reward.num = num;
  const lv = given.lv ?? given.level ?? given.lvl;
  if (lv !== undefined) reward.lv = lv;
  return reward;
}

function cellOf(icon: Node | null | undefined): Node | null {
  const parent = icon?.parent;
  // A parent is a cell if its name contains `img_bg` or starts with `item`. Icons elsewhere are
  // filled without looking for marks around them.
  return parent && (parent.name.includes('img_bg') || parent.name.startsWith('item')) ? parent : null;
}

/** The marks are hidden until the reward asks for them. */
function partsOf(cell: Node): Partial<Widgets> {
  const parts: Record<string, Node | undefined> = { frame: cell.find('img_frame'), circle: cell.find('img_circle') };
  for (const [mark, child] of Object.entries(MARKS)) {
    const node = cell.find(child);
    // A cell can be filled again, so the marks of its earlier reward must go first.
    if (node) node.visible = false;
    parts[mark] = node;
  }
  return parts as Partial<Widgets>;
}

function fill(to: Widgets, reward: Reward): AnyRow | undefined {
  const { type, id } = reward;
  if (isCurrencyType(type) || type === RewardType.TYPE_招募积分) return showCurrency(to, reward);
  if (type === RewardType.TYPE_HERO) return showHero(to, reward);
  const outfit = outfitRow(type, id);
  if (!outfit) return showThing(to, reward);
  // Figures go without a name.
  if (type === RewardType.TYPE_形象) showLook(to, outfit);
  else showOutfit(to, outfit);
  return outfit;
}

/** Picture and quality. */
function showLook({ icon, frame, circle }: Widgets, row: AnyRow): void {
  // Compared as text, so that numbers and strings both match. With 0 or -1 the icon keeps the
  // picture it has.
  const has = row.icon !== undefined && `${row.icon}` !== '0' && `${row.icon}` !== '-1';
  if (has && icon) icon.skin = row.icon;
  if (frame) frame.skin = UISkin.COLOR_FRAME[row.quality ?? 0] ?? '';
  if (circle) circle.skin = UISkin.COLOR_CIRCLE[row.quality ?? 0] ?? '';
}
/**
 * An undefined colour falls back to the font colour of the quality; if there is none either, the
 * label keeps its own.
 */
function showName({ name }: Widgets, row: AnyRow, color: string | undefined = UISkin.COLOR_FONT[row.quality]): void {
  if (name) Object.assign(name, { text: row.name }, color && { color });
}
function describe(to: Widgets, row: AnyRow): AnyRow {
  showLook(to, row);
  showName(to, row, to.color);
  if (to.info) to.info.text = row.describe;
  return row;
}
/** Titles, heads and frames, of which nobody has two. */
function showOutfit(to: Widgets, row: AnyRow): void {
  showLook(to, row);
  showName(to, row);
  if (to.count) to.count.text = '';
}

/** Whatever lies in the bag. */
function showThing(to: Widgets, { type, id, num }: Reward): AnyRow | undefined {
  const table = RewardTypeCfg[type];
  const row: AnyRow | undefined = table && CfgTables.getTable(table.url).getCfg(id);
  if (!row) return undefined;
  const isShard = type === RewardType.TYPE_碎片;
  // An item shows its number from 2 on, the others hide just a 1: a 0 is shown for equipment but
  // not for an item.
  showCount(to, num, type === RewardType.TYPE_ITEM ? (amount) => amount > 1 : withoutOne);
  if (type === RewardType.TYPE_ITEM || type === RewardType.TYPE_魂玉) showLight(to, row.trait);
  if (type === RewardType.TYPE_EQUIP || isShard) showStars(to, row.star);
  if (isShard) showCamp(to, row.power);
  if (isShard && to.patch) to.patch.visible = true;
  return describe(to, row);
}

const withoutOne = (num: number) => num !== 1;

function showCount({ count }: Widgets, num: number | undefined, isShown: (num: number) => boolean): void {
  if (!count || num === undefined) return;
  count.text = `${CfgUtil.formatNum(num)}`;
  // Set both ways, since the widget may still be hidden or shown from an earlier reward.
  count.visible = isShown(num);
}
function showStars({ star }: Widgets, stars: number): void {
  if (!star) return;
  star.visible = true;
  getStarShow(star as Picture, stars);
}
function showCamp({ camp }: Widgets, power: number): void {
  if (!camp) return;
  camp.visible = true;
  (camp as Picture).skin = UISkin.CAMP_TYPE[power] ?? '';
}
/** Some things shine. */
function showLight({ light }: Widgets, trait: unknown): void {
  if (!light || !trait || `${trait}` === '-1') return;
  light.visible = true;
  (light as Node & { source: string }).source = `${trait}`;
}

function showCurrency(to: Widgets, { type, num, biggold }: Reward): AnyRow {
  const row = getJsonDataById(Res.Json.JSON_Currency, 'type', type);
  const shown: AnyRow = row
    ? {
        icon: type === RewardType.TYPE_DIAMOND && biggold ? UISkin.BIG_DIAMOND : row.icon,
        name: row.name,
        quality: row.quality,
      }
    : {};
  if (to.count) {
    const amount = `${CfgUtil.formatNum(num)}`;
    to.count.visible = true;
    // A digit clip shows a single coin as 1, while a label stays empty for 1 or for no number and
    // shows 500 as 500.
    to.count.text = to.count instanceof DigitClip || (num ?? 0) > 1 ? amount : '';
  }
  // The description reaches the info widget but not the returned object. Without a row the count
  // has still been written, and the result is empty.
  if (row) describe(to, { ...shown, describe: row.describe });
  return shown;
}

function showHero(to: Widgets, reward: Reward): AnyRow | undefined {
  const row = getJsonDataById(Res.Json.JSON_HeroData, 'id', reward.id);
  const book = row && ServiceHub.hero.getHeroCollectCfgByHeroId(reward.id);
  // Both the table and the hero service must know the id, which is settled before any widget is
  // written to.
  if (!row || !book) return undefined;
  const stars = reward.star ?? row.startcs;
  const tier = getRoleColorIndex(stars);
  showCount(to, reward.num, withoutOne);
  // Name and picture come from the service, the quality from the stars: 4 stars give the frame of
  // quality 3 in the tests. The returned row is still the table's own.
  describe(to, { ...row, icon: book.icon, name: book.name, quality: tier });
  showStars(to, stars);
  showCamp(to, book.power);
  if (to.lv && reward.lv !== undefined) {
    to.lv.visible = true;
    setLabHeroLevel(to.lv as Label, reward);
  }
  if (to.battle) to.battle.visible = Boolean(reward.battle);
  if (stars < LARGE_STAR) return row;
  for (const mark of [to.starex, to.effect]) if (mark) mark.visible = true;
  // Takes back what `showStars` did above, so this must come after it. The tests put LARGE_STAR at
  // 10: a hero with 10 stars gets the large mark without a number, one with 12 gets it with a 2.
  if (to.star) to.star.visible = false;
  if (to.starnum) {
    to.starnum.visible = stars > LARGE_STAR;
    (to.starnum as Label).text = `${stars - LARGE_STAR}`;
  }
  return row;
}
