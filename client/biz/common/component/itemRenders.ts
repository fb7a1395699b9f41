/*
 * Draws records of items, heroes, skills and star-up costs into the nodes of a cell, where a
 * missing node is passed over. The renderers build on each other: a richer one calls a simpler
 * one, hands it a transform that adjusts the row found in the tables, and then draws its extras
 * over the result. Each returns the row that it drew, so the caller can go on from it. Cells may
 * be drawn again with other records, which is why marks are hidden as well as shown.
 */
import { StarCostType } from '../../../../protocol/enums/hero';
import { RewardType } from '../../../../protocol/enums/reward';
import { CfgTables } from '../../../core/cfg/CfgTables';
import { CfgUtil } from '../../../core/cfg/CfgUtil';
import { IsHeroInFormat } from '../../../core/general/heroes/heroes';
import { getRoleColorIndex, getStarShow, LARGE_STAR, setLabHeroLevel } from '../../../core/general/widgets/heroLook';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { Res } from '../../../core/res/Res';
import { makeObjEditable } from '../../../core/utils/object';
import type { Node } from '../../../engine/nodes/node';
import type { Picture } from '../../../engine/nodes/picture';
import type { Label } from '../../../engine/text/label';
import { UISkin } from '../../../ui/tables/UISkin';
import type { ItemGridCtrl } from './ItemGridCtrl';
import { outfitRow } from './outfitRow';
import { setText } from './setText';

/** What a cell shows. Callers spell count and level in several ways; `parseData` brings them to `num` and `lvl`. */
export interface ItemRecord extends ItemRow {
  type?: number | string;
  dataId?: number;
  /**
   * Shown when it is 0 or more; a missing number or NaN hides the count and its background.
   */
  num?: number;
  number?: number;
  count?: number;
  lv?: number;
  level?: number;
  platformLv?: number;
  biggold?: boolean | number;
  // heroes
  code?: string;
  redTip?: boolean;
  // costs of a star-up
  conditionType?: number;
  starLv?: number;
  heroId?: number;
  raceId?: number;
  // skills
  hero?: { stage: number };
  condition?: number;
  /**
   * A value given here stands; skillRender works it out only when it is null or undefined.
   */
  lock?: boolean;
  isLock?(): boolean;
}

/** The columns that cells read, of whatever table. */
export interface ItemRow {
  id?: number;
  name?: string;
  icon?: string;
  describe?: string;
  quality?: number;
  star?: number;
  startcs?: number;
  lvl?: number;
  /** The camp. */
  power?: number;
  isPatch?: boolean;
}

/** Chooses or changes the row before it is drawn. */
type Transform = (row: ItemRow) => ItemRow | null | undefined;
export type ItemRender = (cell: ItemGridCtrl, record: ItemRecord, transform?: Transform) => ItemRow;

const show = (node: Node | null, visible: boolean) => {
  if (node) node.visible = visible;
};
const withSkin = (picture: Picture | null, skin: string) => {
  if (picture) picture.skin = skin;
};

export const defaultRender: ItemRender = (cell, record, transform) => {
  const { type, id } = record;
  const outfit = outfitRow(type, id);
  // The title or figure tables come first, then the item tables; a record found in neither serves
  // as its own row.
  const found = outfit ?? ServiceHub.item.getItemCfgByType(id!, type as number) ?? record;
  // A transform that returns nothing leaves the record itself as the row.
  const row = (transform ? transform(found) : found) ?? record;
  // Without a quality, background and frame keep the skins that they have.
  if (row.quality) {
    withSkin(cell.bg, UISkin.COLOR_FRAME[row.quality] ?? '');
    withSkin(cell.frame, UISkin.COLOR_CIRCLE[row.quality] ?? '');
  }
  if (!row.icon) console.warn('[ItemGridCtrl]', '缺少图标路径 ', row.id);
  withSkin(cell.imgIcon, row.icon ?? '');
  // Nobody has a title or a head frame twice, and a hero is one by himself.
  const isOne = outfit !== undefined || (type === RewardType.TYPE_HERO && record.num === 1);
  // Comparing NaN with 0 gives false, so a record without num counts as uncounted.
  const counted = !isOne && (record.num ?? Number.NaN) >= 0;
  show(cell.lblNum, counted);
  show(cell.bgNum, counted);
  // Comes after the label is shown, because setText passes over labels that are not visible.
  if (counted) setText(cell.lblNum, CfgUtil.formatNum(record.num));
  setText(cell.lblName, row.name ?? '', row.quality);
  setText(cell.lblInfo, row.describe ?? '');
  // Cleared here for the plain renderers; complexRender, which calls this first, turns on again
  // those that apply.
  for (const mark of [cell.imgCamp, cell.imgPatch, cell.imgStar]) show(mark, false);
  return row;
};

export const complexRender: ItemRender = (cell, record, transform) => {
  const row = defaultRender(cell, record, (found) => {
    // A copy carries the mark, so the row from the tables stays as it is. The caller's transform
    // sees the mark and may change it.
    const marked = record.type === RewardType.TYPE_碎片 ? { ...found, isPatch: true } : found;
    return transform ? transform(marked) : marked;
  });
  // The record's own star wins, and a 0 there counts: star 0 gives no stars even if the row has
  // startcs 5.
  const stars = record.star ?? row.star ?? row.startcs ?? 0;
  show(cell.imgStar, stars > 0);
  if (cell.imgStar && stars > 0) getStarShow(cell.imgStar, stars);
  const level = record.lvl ?? row.lvl ?? 0;
  show(cell.lblLvl, level > 0);
  setText(cell.lblLvl, level);
  // A power without an entry gives an empty skin, and the mark is hidden.
  const camp = UISkin.CAMP_TYPE[row.power ?? 0] ?? '';
  withSkin(cell.imgCamp, camp);
  show(cell.imgCamp, camp !== '');
  show(cell.imgPatch, row.isPatch ?? false);
  return row;
};

const HERO_NODES = {
  labLv: 'lab_lv',
  imgStarex: 'img_starex',
  uiEffect: 'ui_effect',
  labStarnum: 'lab_starnum',
  imgBattle: 'img_battle',
  imgRed: 'img_red',
} as const;

export const heroRender: ItemRender = (cell, record, transform) => {
  const starsOf = (row: ItemRow) => record.star ?? row.startcs ?? 0;
  const row = complexRender(cell, record, (found) => {
    // What a hero is worth follows the stars.
    const ranked = { ...found, quality: getRoleColorIndex(starsOf(found)) };
    return transform ? transform(ranked) : ranked;
  });
  // Must come before the next line, which reads these nodes from the cell.
  cell.bindNode(HERO_NODES);
  const { labLv, lblName, imgStarex, uiEffect, labStarnum, imgBattle, imgRed } = cell;
  // Counted again from the drawn row, since the transform may have changed startcs.
  const stars = starsOf(row);
  const tier = getRoleColorIndex(stars);
  if (labLv?.visible) setLabHeroLevel(labLv as Label, record);
  setText(lblName, row.name ?? '', tier, UISkin.COLOR_HERO_FONT[tier], UISkin.COLOR_OUTLINE_HERO_FONT[tier]);

  // From LARGE_STAR on, one large star replaces the row of small ones: exactly LARGE_STAR shows it
  // without a number, two more show it with 2.
  const large = stars >= LARGE_STAR;
  show(imgStarex, large);
  show(uiEffect, large);
  show(labStarnum, stars > LARGE_STAR);
  // Undoes what complexRender has just shown, so it cannot move above that call.
  if (large) show(cell.imgStar, false);
  setText(labStarnum, stars - LARGE_STAR);

  const fights = record.code !== undefined && IsHeroInFormat(record.code);
  show(imgBattle, fights);
  show(imgRed, fights && record.redTip === true);
  return row;
};

export const currentyRender: ItemRender = (cell, record, transform) => {
  const row = defaultRender(cell, record, transform);
  // Replaces the icon that defaultRender has set, so it has to follow it.
  if (record.type === RewardType.TYPE_DIAMOND && record.biggold) withSkin(cell.imgIcon, UISkin.BIG_DIAMOND);
  return row;
};

/** Skills are their own rows; their group gives name, picture and the stage from which they are known. */
export const skillRender: ItemRender = (cell, given, transform) => {
  // Lock, icon, name and num are written to the record below.
  const record = makeObjEditable(given);
  const group = CfgTables.getTable(Res.CONFIG.SKILL_GROUP).getCfg(record.id);
  if (group) {
    const { hero, condition } = record;
    // The hero's stage decides first, then the record's condition, then its isLock. With a group
    // condition of 3, stage 2 is locked and stage 3 is not.
    record.lock ??= hero
      ? hero.stage < group.condition
      : condition === undefined
        ? record.isLock?.()
        : condition < group.condition;
    record.icon = group.icon;
    record.name = group.name;
  } else console.warn('[ItemGridCtrl]', '没有指定的技能 ', record.id);
  // The level takes the place of the count; level 0 becomes NaN, which defaultRender hides.
  record.num = (record.lvl ?? 0) > 0 ? record.lvl : Number.NaN;
  // Unless the caller chooses a row, the record is used, whatever the item tables hold under the
  // same id.
  const row = defaultRender(cell, record, transform ?? (() => record));
  cell.bindNode({ imgNu: 'img_nu' });
  show(cell.imgNu, record.type === 'anger');
  if (cell.imgIcon) cell.imgIcon.gray = record.lock ?? false;
  return row;
};

/** The camp under which shards for heroes of any camp are listed. */
const ANY_CAMP = 100;

/** One thing that a star-up takes: a certain hero, one of a camp, any one, or an item. */
export const costRender: ItemRender = (cell, given) => {
  // A caller's transform is not taken here, as the kind of cost decides the row.
  const record = makeObjEditable(given);
  const { conditionType, starLv = 0, heroId, raceId = 0 } = record;
  if (conditionType === StarCostType.ITEM) return defaultRender(cell, record);
  if (conditionType === StarCostType.APPOINT_HERO)
    return heroRender(cell, Object.assign(record, { star: starLv, id: heroId, type: RewardType.TYPE_HERO }));
  if (conditionType === StarCostType.CAMP_HERO) {
    // If no shard row is found, the record is drawn instead, and power then supplies its camp
    // mark.
    Object.assign(record, { star: starLv, power: raceId });
    return complexRender(cell, record, () => ServiceHub.item.getDebrisCfg(raceId, starLv));
  }
  if (conditionType === StarCostType.ANY_HERO) {
    Object.assign(record, { star: starLv, id: heroId });
    return complexRender(cell, record, () => ServiceHub.item.getDebrisCfg(ANY_CAMP, starLv));
  }
  // For other kinds nothing is drawn, and the cell keeps its former look.
  return record;
};
