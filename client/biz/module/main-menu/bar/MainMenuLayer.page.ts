/*
 * Lays out the strip at the bottom of the game: a board, lines between the places, and buttons set
 * by number on seven equal places, with the campaign's medal in the middle one. MainMenuLayer
 * extends this page and reaches the elements by the names given here, so a renamed element must be
 * renamed there too. btn_weapon and btn_culture lie on the same place, and that class keeps one of
 * them hidden. The culture's panel starts hidden and stands above the strip through its negative
 * y.
 */
import { getSkeUrl } from '../../../../core/res/getSkeUrl';
import { btn, img, lab, skeleton } from '../../../../engine/pages/elements';
import { type AnyEl, Page, type ScriptEl } from '../../../../engine/pages/page';
import { redDot } from '../../../../ui/parts/controls/marks';
import { pressable } from '../../../../ui/parts/controls/pressable';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';
import { redBy } from '../../../common/redPoint/badges';
import { FLAGS } from '../../../common/redPoint/flags';

const [CAMPAIGN] = getSkeUrl('view_assets/fight/ani/icon', true);
const WIDTH = 640;
const HEIGHT = 132;
const PLACES = 7;
/**
 * A place is 640 / 7, about 91.4 wide, so neighbouring buttons overlap by roughly half a pixel.
 * From y 24 the height of 108 ends exactly at HEIGHT.
 */
const BUTTON = { width: 92, height: 108, y: 24 };

/** The middle of one of the seven places, from the left. */
const middle = (place: number) => ((place + 0.5) * WIDTH) / PLACES;

/** Its picture carries the area's name. */
const area = <const N extends string>(
  name: N,
  picture: string,
  place: number,
  scripts: readonly ScriptEl[] = [],
  ...kids: readonly AnyEl[]
) =>
  btn(
    name,
    pressable({ ...BUTTON, skin: `tongyong/gn_${picture}.png`, x: middle(place) - BUTTON.width / 2, scripts }),
    redDot({ right: 6, top: 4 }),
    ...kids,
  );

/** From which level on the area is open. */
const lock = () => lab('', { ...Words.art, fontSize: 18, name: 'lab_text', centerX: 0, y: 46, visible: false });

/**
 * Marks the right edge of the first `after` places, moved left by 2: for 1 that is 91.4 - 2 =
 * 89.4. The page leaves out 3 and 4, the edges of the campaign's place, because the wider btn_war
 * covers them from 266 to 374.
 */
const line = (after: number) => img('', { ...Kit.menu_line, x: (after * WIDTH) / PLACES - 2, y: 44 });

/** The campaign's medal stands above the wood. */
export const UI_mainMenu = Page(
  'view/mainMenu/UI_mainMenu',
  { width: WIDTH, height: HEIGHT, mouseThrough: true },
  img('img_bg', { ...Kit.menu_board, width: WIDTH, centerX: 0 }),
  ...[1, 2, 5, 6].map(line),
  area('btn_city', 'zhucheng', 0),
  area('btn_hero', 'wujiang', 1),
  area('btn_bag', 'beibao', 2),
  btn(
    'btn_war',
    pressable({ skin: 'tongyong/touming.png', width: 108, height: HEIGHT, x: middle(3) - 54 }),
    skeleton('sk_war', { source: CAMPAIGN, x: 54, y: 50 }),
    lab('lab_war', { ...Words.art, fontSize: 22, text: '征战', centerX: 0, y: 102 }),
    redDot({ right: 10, top: 0 }),
  ),
  area('btn_lilian', 'lilian', 4, [], lock()),
  area('btn_gang', 'lianmeng', 5, [], lock()),
  area('btn_weapon', 'shenqi', 6, [redBy(FLAGS.Shenqi)], lock()),
  area('btn_culture', 'peiyang', 6, [redBy(FLAGS.Culture)]),
  img(
    'img_culture',
    { ...Kit.panel, width: 236, height: 152, right: -2, y: -126, mouseEnabled: true, visible: false },
    btn(
      'btn_weapon2',
      pressable({ skin: 'tongyong/gn_shenqi.png', ...BUTTON, x: 22, y: 20, scripts: [redBy(FLAGS.Culture_Shenqi)] }),
      redDot({ right: 6, top: 4 }),
    ),
    btn(
      'btn_genie',
      pressable({ ...Kit.act_base, x: 126, y: 18 }),
      img('', { skin: 'emoji/5.png', width: 52, height: 52, x: 16, y: 12 }),
      lab('', { ...Words.art, fontSize: 22, text: '仙灵', centerX: 0, y: 80 }),
    ),
  ),
);
