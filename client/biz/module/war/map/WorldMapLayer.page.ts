/*
 * Lays out the world map: a backdrop, and over it a column of 640 by 1136 with a scroll that moves
 * sideways, the controls, and a frame of text near the bottom. The painting and the chapters
 * inside the scroll take their measures from the same WorldMap table, so a chapter stays on its
 * spot of the picture while both move together. The chapter texts start empty and the marks
 * hidden; the layer that extends this page finds them by name and fills them.
 */
import { box, img, lab, scroll, skeleton } from '../../../../engine/pages/elements';
import { DialogPage } from '../../../../engine/pages/page';
import { btnClose, btnHelp } from '../../../../ui/parts/controls/buttons';
import { valance } from '../../../../ui/parts/layout/hallBeam';
import { frame, titlePlate } from '../../../../ui/parts/layout/panel';
import { backdrop } from '../../../../ui/parts/layout/scene';
import { BROWN, Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';
import { WorldMap } from '../../../../ui/tables/WorldMap';

const { places, sheets, sheetWidth, height, landmark } = WorldMap;
const MIDDLE = landmark.width / 2;
/**
 * The pivot puts a place's x and y at the middle of the landmark's foot, so the layer can centre
 * the scroll and stand the swords by these two numbers.
 */
const CHAPTER = { width: landmark.width, height: landmark.height, pivotX: MIDDLE, pivotY: landmark.foot };

/**
 * The sheets stand edge to edge: index 2 is world_3, at twice the sheet width.
 */
const painting = box(
  '',
  { width: sheets * sheetWidth, height },
  ...Array.from({ length: sheets }, (_, index) =>
    img('', { skin: `res/map/world_${index + 1}.jpg`, x: index * sheetWidth, width: sheetWidth, height }),
  ),
);

/**
 * Names count from 1 while places count from 0, because the layer looks chapters up by id: the
 * place at index 4 becomes img_5.
 */
const chapter = (at: { x: number; y: number }, index: number) =>
  box(
    '',
    // Its name takes taps too, and the corners in which neighbours overlap take none.
    { ...CHAPTER, ...at, name: `img_${index + 1}`, hitArea: { x: 21, y: 10, width: 190, height: landmark.foot + 36 } },
    img('', { name: 'img_sel2', skin: 'worldmap/chosen.png', x: MIDDLE - 140, y: landmark.foot - 58, visible: false }),
    img('', { skin: `worldmap/chapter_${index + 1}.png` }),
    img('', { ...Kit.sign, x: MIDDLE - 80, y: landmark.foot + 2, width: 160, height: 44 }),
    lab('', { ...Words.art, name: 'lab_name', fontSize: 24, centerX: 0, y: landmark.foot + 9 }),
    img('', { name: 'img_sel', skin: 'worldmap/conquered.png', x: MIDDLE + 62, y: landmark.foot - 40, visible: false }),
  );

/**
 * The swords are added after the chapters, to be drawn above them, and take no taps, so that the
 * chapter beneath still gets them.
 */
export const UI_worldMap = DialogPage(
  'view/guaji/UI_worldMap',
  { openEffect: null },
  backdrop('res/ui/worldmap_bg.jpg', 'img_back'),
  box(
    '',
    { width: 640, height: 1136, centerY: 0, mouseThrough: true },
    valance(),
    scroll(
      'panel_map',
      { y: 170, width: 640, height },
      painting,
      box('box_chapters', { width: sheets * sheetWidth, height }, ...places.map(chapter)),
      skeleton('ani_fight', { source: 'view_assets/fight/ani/clash/skeleton.sk', mouseEnabled: false }),
    ),
    box('', { width: 640, y: 144 }, titlePlate('世界地图', 320)),
    btnHelp('btn_help', { x: 12, y: 106 }),
    btnClose({ right: 12, top: 106 }),
    frame(
      '',
      { x: 10, y: 836, width: 620, height: 176 },
      lab('lab_chapter', { ...Words.head, fontSize: 28, x: 44, y: 32 }),
      lab('lab_position', { ...Words.body, color: BROWN, right: 44, y: 37 }),
      img('', { ...Kit.divider, x: 40, y: 72, width: 540 }),
      lab('lab_describe', { ...Words.body, x: 44, y: 88, width: 532, wordWrap: true }),
    ),
  ),
);
