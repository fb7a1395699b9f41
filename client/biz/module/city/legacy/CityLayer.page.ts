/*
 * Describes the earlier city as a page that CityLayer extends: a map that scrolls, groups of
 * buttons over it and a drawer that starts hidden. Nodes are looked up by the names given here, so
 * CityLayer, Offers and the game box depend on them. The corner groups get no position in this
 * description; CityLayer.reCenter sets it whenever the size changes. The fight markers and the
 * locks are likewise plain nodes whose look is decided at run time. One timeline, ani_life, moves
 * the decorations and swells the markers, and finds them by name too.
 */
import { box, btn, img, lab, scroll } from '../../../../engine/pages/elements';
import { cell, DialogPage, list, timeLine } from '../../../../engine/pages/page';
import { redDot } from '../../../../ui/parts/controls/marks';
import { pressable } from '../../../../ui/parts/controls/pressable';
import { Words } from '../../../../ui/parts/Words';
import { CityPlaces } from '../../../../ui/tables/CityScape';
import { Kit } from '../../../../ui/tables/Kit';
import { floatButton } from '../main/floatButton';

/**
 * Serves both as the size of the ground picture and as the extent of the scrolling, so the two
 * can't drift apart. The coordinates of buildings, roads and decorations are points on this
 * square.
 */
const MAP = { width: 1280, height: 1280 };
/** Along the roads: from, to, points per second. */
const WAYS = ['596,540,740,446,50', '215,812,298,870,50', '326,1014,1080,640,75'];

/**
 * Takes the bare name of a picture: art('basin') gives the skin zhucheng/basin.png.
 */
const art = (name: string) => ({ skin: `zhucheng/${name}.png` });
/** It stands on this point, before all that stands higher up. */
const standing = (x: number, y: number) => ({ x, y, zOrder: y, anchorX: 0.5, anchorY: 1 });

/** A house of the main city as a still picture, a little smaller. */
function building<const N extends string>(name: N, res: string, x: number, y: number, scale = 0.78) {
  // The size of the picture comes from the table row with this res. The result is used without a
  // check, so a res that CityPlaces lacks fails as soon as its width is read, while the page is
  // being described.
  const place = CityPlaces.find((one) => one.res === res)!;
  // Rounded to whole points: a place 155 wide at the default scale of 0.78 gives 120.9 and so 121.
  // The box and the picture in it share this size, which puts the foot of the picture on the point
  // handed to standing.
  const size = { width: Math.round(place.width * scale), height: Math.round(place.height * scale) };
  // The picture and its lock have to stay neighbours in this box: CityLayer goes from the picture
  // to its parent and looks there for img_lock, then for lab_text inside it. The lock takes no
  // touches, so a tap on it can still reach the picture below.
  return box(
    '',
    { ...standing(x, y), ...size, mouseThrough: true },
    img(
      `img_${name}` as const,
      pressable({ skin: `view_assets/maincity/img_building_${res}.png`, ...size }),
      img(
        '',
        { skin: `view_assets/maincity/pai_${res}.png`, height: 46, centerX: 0, bottom: -16 },
        img(`img_${name}_rp` as const, { ...Kit.dot, right: -2, top: -10, visible: false }),
      ),
    ),
    img(
      '',
      { ...Kit.lock, name: 'img_lock', centerX: 0, bottom: 56, mouseEnabled: false },
      lab('', { ...Words.art, name: 'lab_text', centerX: 0, y: 48 }),
    ),
  );
}

/**
 * The zOrder after the spread replaces the one from standing. Things standing on the map reach
 * 1110 at most, so 2000 puts a marker before all of them, and the clouds with their 4000 pass in
 * front of it. It stays hidden until CityLayer.showFights finds a fight.
 */
const marker = <const N extends string>(name: N, x: number, y: number) =>
  img(name, { ...art('fighting'), ...standing(x, y), zOrder: 2000, visible: false, mouseEnabled: false });

/** The buttons are placed by their middles, which lie so far from the corner. */
const corner = (down: number) => ({ pivotX: -40, pivotY: -down, mouseThrough: true });
/**
 * The offset of -32 both ways puts the middle of a button of 64 by 64 on the origin of its corner
 * box. The skin stands after the spread so that it wins over one from the kit. The red point is
 * there for what the folded group hides.
 */
const foldButton = <const N extends string>(name: N, skin: string) =>
  btn(
    name,
    pressable({ ...Kit.btn_round, skin: `tongyong/${skin}.png`, x: -32, y: -32 }),
    redDot({ right: -4, top: -6 }),
  );

/**
 * Kept as an object so that it can be spread together with the next one, as btn_xslb and btn_gyxs
 * do.
 */
const shines = { shines: true };
/**
 * Goes to the buttons whose time Offers writes: btn_yclb, btn_djlb, btn_gyxs, btn_xslb and
 * btn_online. Offers takes their lab_time for granted, so a button that is to count down there
 * must have that label.
 */
const timed = { timed: true };
/**
 * Builds the keys of a swing that leaves home and comes back the given number of times. With 3
 * there are 7 keys, 800 apart, at 0, 800, 1600 and so on to 4800; the odd ones hold the away
 * values. Whatever the number, the last key lies at 4800 and is a home key like the first, so all
 * swings end together and the loop starts again without a jump.
 */
const there = (node: string, away: Record<string, number>, home: Record<string, number>, times: number) =>
  Array.from({ length: 2 * times + 1 }, (_, i) => ({
    node,
    at: (i * 2400) / times,
    values: i % 2 ? away : home,
    ease: 'cubicInOut' as const,
  }));

/**
 * The size given here is the one of the design; CityLayer sets another when the window asks for
 * it, and the map follows because it is tied to all four edges. The name of a building is the link
 * to its behaviour: 'jiusi' makes img_jiusi, which setUpBuilding looks up by the key in BUILDINGS.
 * Renaming one means renaming both, and the same holds for the ani_ nodes and the timeline below.
 */
export const UI_zhucheng = DialogPage(
  'view/zhucheng/UI_zhucheng',
  { width: 640, height: 1136, centerX: 0, centerY: 0 },
  scroll(
    'panel_map',
    {
      left: 0,
      right: 0,
      top: 0,
      bottom: 0,
      contentWidth: MAP.width,
      contentHeight: MAP.height,
      scripts: [
        ['biz/module/city/heroes/McHeroesCtrl', { ways: WAYS }],
        ['biz/module/city/legacy/CloudsCtrl', {}],
      ],
    },
    img('', { skin: 'zhucheng/ground.jpg', ...MAP }),
    building('xiulianta', 'suoyaota', 84, 530),
    building('zhihuan', 'zhihuanshendian', 268, 540),
    building('shangpu', 'shangpu', 488, 520, 0.72),
    building('jiusi', 'zhaomu', 135, 770, 0.74),
    building('jingjichang', 'jjc', 440, 830),
    building('shiji', 'shiji', 116, 990, 0.72),
    building('zhugongfu', 'zhugongfu', 890, 490),
    building('kuafu', 'kuafuzhan', 1130, 470),
    building('zhuluzhongyuan', 'zhuluzhongyuan', 1010, 620, 0.72),
    building('jitan', 'yingxiongshendian', 775, 735, 0.64),
    building('gongfang', 'gongfang', 790, 965),
    building('zhanchang', 'rongyaozhanchang', 1100, 880),
    box(
      '',
      { ...standing(600, 1000), width: 110, height: 110 },
      img('img_tong', pressable({ ...art('basin'), width: 110, height: 110 })),
    ),
    img('ani_0', { ...art('blossom'), ...standing(640, 440) }),
    img('ani_1', { ...art('banner'), ...standing(300, 720) }),
    img('ani_2', { ...art('pine'), ...standing(1225, 700) }),
    img('ani_3', { ...art('lotus'), ...standing(230, 1110) }),
    img('ani_4', { ...art('lantern'), ...standing(600, 800) }),
    marker('ani_xiulianta', 84, 440),
    marker('ani_zhanchang', 1100, 760),
  ),
  box(
    'img_btns1',
    corner(-20),
    floatButton('btn_rank'),
    floatButton('btn_mail'),
    floatButton('btn_friend'),
    floatButton('btn_lianmengzhan'),
  ),
  // Above the chat button.
  box('img_btns2', corner(-50), floatButton('btn_daily')),
  box(
    'img_btns3',
    corner(20),
    floatButton('btn_fuli'),
    floatButton('btn_firstcharge', shines),
    floatButton('btn_daycharge', shines),
    floatButton('btn_qtdl', shines),
    floatButton('btn_qrmb', shines),
    floatButton('btn_xunbao'),
    floatButton('btn_zzrz'),
    floatButton('btn_tqsc'),
    floatButton('btn_yclb', timed),
    floatButton('btn_djlb', timed),
    floatButton('btn_10lian'),
    floatButton('btn_jrth', shines),
    floatButton('btn_xstz', shines),
    floatButton('btn_yjj'),
    floatButton('btn_xslb', { ...shines, ...timed }),
    floatButton('btn_zk'),
    floatButton('btn_fp'),
    floatButton('btn_smjl'),
    floatButton('btn_gyxs', { ...shines, ...timed }),
    floatButton('btn_bcsd', shines),
  ),
  box(
    'img_btns4',
    corner(0),
    floatButton('btn_huodong', shines),
    floatButton('btn_haoping'),
    floatButton('btn_jiaqun'),
    floatButton('btn_online', timed),
    floatButton('btn_collect'),
    floatButton('btn_gongzhong'),
    floatButton('btn_gzyl'),
    floatButton('btn_dingyue'),
  ),
  box('box_shou', corner(12), foldButton('btn_shou', 'btn_gengduoyuan1')),
  box('box_more', corner(-8), foldButton('btn_more', 'btn_gengduo1')),
  box('', { left: 4, top: 560 }, floatButton('btn_sjsl')),
  img(
    'img_box',
    { ...art('drawer'), y: 380, width: 300, height: 520, visible: false, mouseEnabled: true },
    lab('lab_moregame', { ...Words.button2, centerX: 0, y: 22 }),
    list(
      'list_box',
      { x: 22, y: 80, width: 256, height: 416, repeatX: 2, spaceX: 8, spaceY: 8 },
      cell(
        { width: 124, height: 132 },
        img(
          'img_bg',
          pressable({ ...Kit.sheet, width: 124, height: 132 }),
          img('img_icon', { x: 16, y: 10, width: 92, height: 92 }),
          lab('lab_name', { ...Words.note, fontSize: 18, y: 105, width: 124, align: 'center' }),
        ),
      ),
    ),
    btn(
      'btn_box',
      pressable({ skin: 'tongyong/zuoqieye1.png', x: 296, y: 205, width: 64, height: 110 }),
      img('img_way', { ...Kit.arrow_right, x: 30, y: 55, width: 44, height: 44, anchorX: 0.5, anchorY: 0.5 }),
    ),
  ),
  timeLine('ani_life', [
    ...there('ani_0', { rotation: 1.6 }, { rotation: -1.6 }, 1),
    ...there('ani_1', { scaleX: 0.9 }, { scaleX: 1 }, 3),
    ...there('ani_2', { rotation: -1 }, { rotation: 1 }, 1),
    ...there('ani_3', { y: 1114 }, { y: 1110 }, 2),
    ...there('ani_4', { rotation: 1.2 }, { rotation: -1.2 }, 2),
    ...['ani_xiulianta', 'ani_zhanchang'].flatMap((node) =>
      there(node, { scaleX: 1.15, scaleY: 1.15 }, { scaleX: 1, scaleY: 1 }, 6),
    ),
  ]),
);
