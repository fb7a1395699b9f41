/*
 * Lays out the view that presents a won artifact inside the common success show: its skeleton at
 * the height of the light, 200, then its name on a plate and its description at the bottom.
 */
import { img, lab, skeleton } from '../../../../../engine/pages/elements';
import { DialogPage } from '../../../../../engine/pages/page';
import { successShow } from '../../../../../ui/parts/progress/successShow';
import { Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';

export const UI_shenqijihuo = DialogPage(
  'view/shenqi2/UI_shenqijihuo',
  {},
  ...successShow(
    { title: 'tongyong/img_huodeshenqi.png', height: 560, lightY: 200 },
    skeleton('sk_shenqi', { x: 320, y: 200, scaleX: 1.3, scaleY: 1.3 }),
    img('', { ...Kit.plate, x: 170, y: 410, width: 300 }, lab('lab_name', { ...Words.title, centerX: 0, centerY: 0 })),
    lab('lab_describe', { ...Words.art, fontSize: 22, centerX: 0, y: 500 }),
  ),
);
