/** The five positions of a floor, with who guards them and what lies there. */
import type { RaidPostRow } from '../../../../../content/tables/contest/raid';
import { isRaidEnemy, RAID_POSITIONS, WuchaoEventType } from '../../../../../protocol/enums/raid';
import type { WuchaoEvent } from '../../../../../protocol/messages';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { onTap } from '../../../../core/general/widgets/taps';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { UIText } from '../../../../core/text/UIText';
import type { Skeleton } from '../../../../engine/animation/skeleton';
import type { Node } from '../../../../engine/nodes/node';
import type { Picture } from '../../../../engine/nodes/picture';
import type { Label } from '../../../../engine/text/label';
import { UI_ZORDER } from '../../../../ui/tables/UIConst';
import { UIName } from '../../../../ui/tables/UIName';
import { opener } from '../../../../ui/view/opener';
import { showFigure } from '../../main-menu/role/showFigure';
import type { QxwcMainLayer } from './QxwcMainLayer';
import { lifeIn } from './run';

const popup = opener(UI_ZORDER.ZORDER_3rd_UI);

/**
 * How a kind of event looks as a box on the floor, and what a tap on it opens. open is given the
 * map as well, since the quiz needs its controller.
 */
interface Find {
  skin: string;
  title: string;
  open(event: WuchaoEvent, map: QxwcMainLayer): unknown;
}

/**
 * Drops and enemies have no entry here. showPositions looks here first and sends those without an
 * entry through its other branches.
 */
const FINDS: Readonly<Partial<Record<number, Find>>> = {
  [WuchaoEventType.NewGoods]: {
    skin: 'item/baoxiang_3xingchengzhuangzixuan.png',
    title: UIText.TEXT_QXWC_JBSHOP_TITLE,
    open: (event) => popup(UIName.UI_Name_QXWC_JunBeiShop, event),
  },
  [WuchaoEventType.Guess]: {
    skin: 'item/dj_touzhu.png',
    title: UIText.TEXT_QXWC_BET_TITLE,
    open: (event) => popup(UIName.UI_Name_QXWC_Bet, event),
  },
  [WuchaoEventType.Chest]: {
    skin: 'item/canjuanbaoxiang.png',
    title: UIText.TEXT_QXWC_REWARDBOX_TITLE,
    open: (event) => popup(UIName.UI_Name_QXWC_RewardBox, event),
  },
  [WuchaoEventType.Quiz]: {
    skin: 'item/dj_wenda.png',
    title: UIText.TEXT_QXWC_QUESTION_TITLE,
    // questionAutoCloseTime is read at the tap, so a value set after the floor was drawn is the
    // one passed on.
    open: (event, { ctrl }) => popup(UIName.UI_Name_QXWC_Question, [event, ctrl.questionAutoCloseTime]),
  },
};

/**
 * Draws all positions anew from the map's record. Each node is first stripped of its pointer
 * handlers and its children hidden, and then the events of its level show what they need. This
 * lets it run again on the same nodes without the last floor's guards showing through.
 */
export function showPositions(map: QxwcMainLayer): void {
  for (const level of RAID_POSITIONS) {
    // Each level in RAID_POSITIONS must have a node, as the result is used without a check.
    const node = map.ctrl.nodeAt(level)!;
    // The node lets touches through its bare area until showEnemy makes the whole of it tappable.
    node.offPointer().visible = node.mouseThrough = true;
    for (const child of node.children) child.visible = false;
    // May be undefined for a level without a row. An enemy is then not shown, while finds and
    // drops still are.
    const row = map.curStageData.find((one) => one.level === level);
    // Finds and drops share one count: a find, a drop and another find take the places 0, 1 and 2.
    // Enemies take none.
    let boxes = 0;
    for (const event of map.infoJson.event.filter((one) => one.level === level)) {
      const find = FINDS[event.type];
      if (find) showFind(map, node.find(`img_box${boxes++}`), event, find);
      else if (event.type === WuchaoEventType.Drop) map.ctrl.setDropReward(level, boxes++, event.item, event.code);
      else if (row && isRaidEnemy(event)) showEnemy(map, node, event, row);
    }
  }
}

function showFind(map: QxwcMainLayer, box: Node | undefined, event: WuchaoEvent, { skin, title, open }: Find): void {
  // The node may have fewer boxes than the level has finds, and the surplus is left out.
  if (!box) return;
  box.visible = true;
  box.find<Picture>('img_icon')!.skin = skin;
  Object.assign(box.find<Label>('lab_num')!, { text: title, visible: true });
  btnAddClick(box, map, () => open(event, map));
}

/**
 * Takes the looks from the table row and keeps the event for the fight. The figure, the name and
 * its backing were hidden by showPositions, so they are made visible here.
 */
function showEnemy(map: QxwcMainLayer, node: Node, event: WuchaoEvent, row: RaidPostRow): void {
  const [figure, name] = [node.find<Skeleton>('ani_hero')!, node.find<Label>('lab_name')!];
  figure.visible = name.visible = node.find('img_name')!.visible = true;
  showFigure(figure, row.main);
  name.text = ServiceHub.hero.getHeroCollectCfgByHeroId(row.main)?.name ?? '';
  // Without this the tap would pass through wherever the node has no child to hit.
  node.mouseThrough = false;
  onTap(node, null, openEnemy, [map, event, row]);
}

/**
 * Opens the fight details if some hero still has life, and otherwise only shows a tip. The check
 * is made at the tap, so heroes lost since the floor was drawn count as dead.
 */
function openEnemy(map: QxwcMainLayer, event: WuchaoEvent, row: RaidPostRow): void {
  const record = map.infoJson;
  if (record.heros.some((hero) => lifeIn(record, hero) > 0))
    popup(UIName.UI_Name_QXWC_FightDetail, [event, row, record, map]);
  else ServiceHub.ui.floatTips(UIText.TEXT_QXWC_FIGHTLIST_ERROR_1);
}
