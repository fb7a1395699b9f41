import type { ItemRow } from '../../../../content/tables/goods/items';
import { ItemKind } from '../../../../protocol/enums/item';
import { RewardType } from '../../../../protocol/enums/reward';
import { ItemGridCtrl } from '../../../biz/common/component/ItemGridCtrl';
import { CfgUtil } from '../../../core/cfg/CfgUtil';
import type { AnyRow } from '../../../core/cfg/rows';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import type { RewardLike } from '../../../core/hub/services';
import { Res } from '../../../core/res/Res';
import { UIText } from '../../../core/text/UIText';
import type { Picture } from '../../../engine/nodes/picture';
import { flowDown } from '../../parts/layout/flowDown';
import { displayComponents } from '../../reward/displayComponents';
import type { UI_daojuxiangqing } from './ItemDetail.page';

type Page = InstanceType<typeof UI_daojuxiangqing>;

const { getJsonDataById } = CfgUtil;

/** Of the texts beside the picture, and of all below it. */
const BESIDE = 102;
const BELOW = 174;
/** As many rewards are in sight at once. */
const CONTENTS = 4;
/** Below the last thing, without and with a line of buttons. */
const MARGIN = 36;
const BUTTONS = 126;

export const itemRow = ({ type, id }: RewardLike) =>
  type === RewardType.TYPE_ITEM ? getJsonDataById(Res.Json.JSON_Item, 'id', id) : undefined;

/** Shows what a reward of any kind is, with the buttons that the page shows by then, and makes the frame as high. */
export function showItemDetail(page: Page, thing: RewardLike): void {
  const { img_frame, img_bg, lab_name, lab_type, lab_effect, lab_level, img_describe, lab_describe, box_content } =
    page;
  const shown = displayComponents(img_bg.find<Picture>('img_icon'), lab_name, null, null, thing);
  const item = itemRow(thing);
  // Of currencies only the look was returned.
  const row: AnyRow | undefined = getJsonDataById(Res.Json.JSON_Currency, 'type', thing.type) ?? shown;
  lab_name.text ||= row?.name ?? '';
  lab_type.text = row?.typedes ?? '';
  lab_effect.text = row?.effect ? UIText.TEXT_PUBLIC_INFO9 + row.effect : '';
  // What players wear tells how it is earned.
  lab_describe.text = row?.describe ?? [row?.descriptio ?? []].flat().join('，');
  showLevel(lab_level, item?.lvLimit ?? 0);
  showContents(page, item ? contentsOf(item) : []);

  img_describe.height = lab_describe.height + 30;
  const texts = flowDown(BESIDE, [lab_effect, 0], [lab_level, 6]);
  const end = flowDown(Math.max(BELOW, texts), [img_describe, 18], [box_content, 18]);
  img_frame.height = end + (page.btn_source.visible || page.btn_use.visible ? BUTTONS : MARGIN);
}

function showLevel(label: Page['lab_level'], limit: number): void {
  label.visible = limit > 0;
  label.text = `${UIText.TEXT_PUBLIC_INFO12}${limit}`;
  label.color = ServiceHub.player.info.level >= limit ? '#896340' : '#ff0000';
}

function contentsOf({ type, packageid, randomid }: ItemRow): readonly RewardLike[] {
  if (type === ItemKind.PACKAGE) return getJsonDataById(Res.Json.JSON_PackAgeData, 'id', packageid)?.itemValue ?? [];
  if (type === ItemKind.RANDOM_DROP) return getJsonDataById(Res.Json.JSON_RandomDrop, 'id', randomid)?.itemValue ?? [];
  return [];
}

function showContents({ box_content, list_reward }: Page, contents: readonly RewardLike[]): void {
  box_content.visible = contents.length > 0;
  list_reward.width =
    Math.min(CONTENTS, contents.length) * (list_reward.cellWidth + list_reward.spaceX) - list_reward.spaceX;
  list_reward.scrollBar.hide = true;
  list_reward.onRender(list_reward, ({ img_bg, dataSource }, index) =>
    img_bg.script(ItemGridCtrl)!.setData(dataSource, index),
  ).array = contents;
}
