import { img, lab } from '../../../engine/pages/elements';
import { cell } from '../../../engine/pages/page';
import { Words } from '../../parts/Words';
import { Kit } from '../../tables/Kit';

/** A skill of a hero with its level; the skill of rage bears a flag. `ItemGridCtrl` fills it as a "skill". */
export const skillCell = (size = 84) =>
  cell(
    { width: size, height: size + 12 },
    img(
      'img_bg',
      { width: size, height: size, scripts: [['biz/common/component/ItemGridCtrl', { type: 'skill' }]] },
      img('', { name: 'img_icon', width: size, height: size }),
      img(
        '',
        { ...Kit.tag, name: 'img_nu', x: -8, y: -4, visible: false },
        lab('', { ...Words.art, fontSize: 17, stroke: 3, text: '怒', x: 9, centerY: -2 }),
      ),
      lab('', { ...Words.count, name: 'lab_num', centerX: 0, bottom: -10 }),
    ),
  );
