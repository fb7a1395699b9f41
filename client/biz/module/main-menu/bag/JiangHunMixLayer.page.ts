/*
 * Lays out the details of a shard: its square, name, kind, number and effect, then a preview,
 * skills and buttons. The preview and the skills have no y, and the frame's height is only a
 * start, since JiangHunMixLayer stacks them and sets the height for what it shows. The figures of
 * hero and artifact share one stage, and only one of them is seen at a time.
 */
import { UIText } from '../../../../core/text/UIText';
import { box, img, lab, skeleton } from '../../../../engine/pages/elements';
import { DialogPage, list } from '../../../../engine/pages/page';
import { btnGold, btnGreen } from '../../../../ui/parts/controls/buttons';
import { itemGrid } from '../../../../ui/parts/goods/itemCell';
import { namePlate } from '../../../../ui/parts/goods/namePlate';
import { heading, popupNamed } from '../../../../ui/parts/layout/panel';
import { BROWN, Words } from '../../../../ui/parts/Words';
import { skillCell } from '../../../../ui/popups/hero/skillCell';
import { Kit } from '../../../../ui/tables/Kit';

/**
 * The mix and the use button have the same place in the middle, as a shard never shows both. Mix
 * moves aside when the source button, which spans 42 to 252, stands beside it.
 */
const button = { width: 210, bottom: 30 };
const section = { x: 34, width: 472 };

/** Below the shard stands what it becomes, if that is known. */
export const UI_suipianxiangqing = DialogPage(
  'view/beibao/UI_suipianxiangqing',
  {},
  popupNamed(
    'img_frame',
    '碎片详情',
    { height: 400 },
    itemGrid({ size: 112, x: 34, y: 62, scripts: [] }),
    namePlate('lab_name', { x: 178, y: 66 }),
    lab('lab_type', { ...Words.body, color: BROWN, x: 166, y: 110 }),
    lab('lab_owned', { ...Words.body, color: BROWN, x: 166, y: 144 }),
    img(
      '',
      { ...Kit.field, ...section, y: 194, height: 52 },
      lab('lab_effect', { ...Words.body, leading: 0, x: 16, centerY: 0 }),
    ),
    img(
      'box_preview',
      { ...section, skin: 'res/ui/suipian_tai.png', height: 300 },
      skeleton('ani_hero', { x: 236, y: 256, scaleX: 0.88, scaleY: 0.88 }),
      skeleton('ani_artifact', { x: 236, y: 154, scaleX: 0.82, scaleY: 0.82 }),
      lab('lab_qualification', { ...Words.power, fontSize: 22, x: 22, y: 18 }),
    ),
    box(
      'box_skill',
      { ...section, height: 138 },
      heading(UIText.TEXT_ROLE_SHOWINFO_INFO2, { x: 16 }),
      list('list_skill', { centerX: 0, y: 42, height: 96, spaceX: 32, direction: 'horizontal' }, skillCell()),
    ),
    btnGreen('btn_source', '来源', { ...button, x: 42 }),
    btnGold('btn_mix', '合成', { ...button, centerX: 0 }),
    btnGold('btn_use', '使用', { ...button, centerX: 0 }),
  ),
);
