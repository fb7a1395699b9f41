import { img, lab } from '../../../../../engine/pages/elements';
import { cell } from '../../../../../engine/pages/page';
import { redDot } from '../../../../../ui/parts/controls/marks';
import { Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';

/** A little narrower than its place, so that neighbours do not touch. */
const CARD = { x: 3, width: 130, height: 190 };
const PLACE = 136;
export const CARD_NAME = { ...Words.art, fontSize: 22, stroke: 0 };

/** An entry of the book of heroes as the template of a list; `HeroCollectionItemCtrl` fills it. */
export const collectionCard = () =>
  cell(
    { width: PLACE, height: 220, scripts: [['biz/module/main-menu/role/components/HeroCollectionItemCtrl']] },
    img('img_frame', CARD),
    img('img_hero', CARD),
    img('img_plate', { ...CARD, y: 142, height: 44 }),
    img('img_circle', CARD),
    img('img_camp', { x: 1, width: 42, height: 42 }),
    img('img_star', { centerX: 0, y: 126 }),
    lab('lab_name', { ...CARD_NAME, centerX: 0, y: 150 }),
    img('', { ...Kit.name_plate, x: 14, y: 188, width: PLACE - 28, height: 32 }),
    lab('lab_talent', { ...Words.art, color: '#ffffff', stroke: 1.5, centerX: 0, y: 194 }),
    redDot({ right: 3, top: 0 }),
  );
