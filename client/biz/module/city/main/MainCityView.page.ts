import type { Skeleton } from '../../../../engine/animation/skeleton';
import { box, btn, img, scroll, skeleton } from '../../../../engine/pages/elements';
import { Page, type Props, ref, type ScriptEl } from '../../../../engine/pages/page';
import { redDot } from '../../../../ui/parts/controls/marks';
import { pressable } from '../../../../ui/parts/controls/pressable';
import { CITY_HEIGHT, type CityLayerName, CityLayers, CityPlaces } from '../../../../ui/tables/CityScape';
import { Kit } from '../../../../ui/tables/Kit';
import { redWithin } from '../../../common/redPoint/badges';
import { building, buildingName } from './building';
import { floatButton, floatButtonsOf } from './floatButton';
import { BOTTOM, RIGHT, SINGLE, TOP } from './floatButtons';

const FILL = { left: 0, right: 0, top: 0, bottom: 0 } as const;
/** The menu bar hides more of the land than the top bar of the sky. */
const RAISED = -28;

/** Over the lawn before the great hall: from, to, points per second. */
const WAYS = ['140,892,540,896,36', '960,894,570,890,28', '1250,892,1010,896,36'];

const placesOf = (layer: CityLayerName) => CityPlaces.filter((place) => place.layer === layer);
const buildingsOf = (layer: CityLayerName) => placesOf(layer).map((place) => ref(buildingName(place)));

/** What passes by, around the middle of its way. */
const passing = (name: string, props: Props<Skeleton>) =>
  skeleton('', { source: `view_assets/maincity/ani/${name}/skeleton.sk`, ...props });

/** A strip of land with its buildings; the strips slide at different speeds. */
const land = <const N extends string>(name: N, layer: CityLayerName, scripts?: readonly ScriptEl[]) => {
  const { skin, width, top } = CityLayers[layer];
  return box(
    name,
    { width, height: CITY_HEIGHT, centerY: RAISED, mouseThrough: true, scripts },
    img('', { skin, y: top, width, height: CITY_HEIGHT - top }),
    ...placesOf(layer).map(building),
  );
};

const foldButton = <const N extends string>(field: N, name: string, skin: string, badge: ScriptEl) =>
  btn(
    field,
    pressable({ ...Kit.btn_round, name, skin: `tongyong/${skin}.png`, x: -32, y: -32, scripts: [badge] }),
    redDot({ right: -4, top: -6 }),
  );

export const maincity = Page(
  'view/zhucheng/maincity',
  {
    ...FILL,
    scripts: [
      [
        'biz/module/city/main/McMainCtrl',
        {
          panel: ref('sv_city'),
          nearBuildings: buildingsOf('near'),
          midBuildings: buildingsOf('mid'),
          farBuildings: buildingsOf('far'),
        },
      ],
      [
        'biz/module/city/main/McScrollCtrl',
        {
          sv: ref('sv_city'),
          bg: ref('box_near'),
          nearLayer: ref('box_near'),
          midLayer: ref('box_mid'),
          farLayer: ref('box_far'),
        },
      ],
    ],
  },
  img('', { skin: 'view_assets/maincity/img_bg.jpg', width: 900, height: CITY_HEIGHT, centerX: 0, centerY: 0 }),
  passing('fuyun2', { centerX: 0, top: 250 }),
  passing('kun', { centerX: 0, top: 330 }),
  // Before the fish, but behind the buildings, whose signs they would hide.
  passing('fuyun1', { centerX: 0, top: 420 }),
  scroll(
    'sv_city',
    // It scrolls sideways only.
    { ...FILL, contentHeight: 1 },
    land('box_far', 'far'),
    land('box_mid', 'mid', [['biz/module/city/heroes/McHeroesCtrl', { ways: WAYS }]]),
    land('box_near', 'near'),
  ),
  passing('xianhe', { centerX: 0, top: 400 }),
  passing('huaban', { centerX: 0, centerY: 0 }),
  box(
    'btns',
    {
      ...FILL,
      mouseThrough: true,
      scripts: [
        [
          'biz/module/city/main/McFloatBtnCtrl',
          {
            topBtnBox: ref('box_top'),
            rightBtnBox: ref('box_right'),
            bottomBtnBox: ref('box_bottom'),
            otherBtns: [ref('btn_sjsl'), ref('btn_gm')],
            topFoldBtn: ref('btn_fold_top'),
            bottomFoldBtn: ref('btn_fold_bottom'),
          },
        ],
      ],
    },
    box('box_top', { right: 40, top: 160 }, ...floatButtonsOf(TOP)),
    box('box_right', { right: 40, top: 160 }, ...floatButtonsOf(RIGHT)),
    box('box_bottom', { right: 40, bottom: 180 }, ...floatButtonsOf(BOTTOM)),
    // It is shown and hidden by its parent, at the free end of the bottom row.
    box('', { bottom: 224 }, floatButton('btn_sjsl', SINGLE.btn_sjsl)),
    // On the left, since the column on the right may grow to its full length.
    box('', { left: 0, top: 560 }, floatButton('btn_gm', SINGLE.btn_gm)),
    // They lie above their groups, which shrink into them.
    box(
      '',
      { right: 40, top: 152 },
      foldButton('btn_fold_top', 'btn_shou', 'btn_gengduoyuan1', redWithin('box_top', 'box_right')),
    ),
    box(
      '',
      { right: 40, bottom: 168 },
      foldButton('btn_fold_bottom', 'btn_more', 'btn_gengduo1', redWithin('box_bottom')),
    ),
  ),
);
