/** What the four result screens share. Their places count from the top of `board`. */
import { box, img, lab, skeleton } from '../../../../../engine/pages/elements';
import type { AnyEl } from '../../../../../engine/pages/page';
import { btnSmallWood } from '../../../../../ui/parts/controls/buttons';
import { rewardList } from '../../../../../ui/parts/goods/itemCell';
import { closeHint } from '../../../../../ui/parts/layout/hints';
import { Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';
import { DEFEAT_CREST, VICTORY_CREST } from './crests';

const CREST = { x: 320, y: 176 };
const BAND = { width: 640, y: 236, sizeGrid: '26,0,26,0' };
/** A button below the band, by its middle. */
export const buttonAt = (x: number) => ({ width: 224, x: x - 112, y: 718 });

/** Takes every tap that meets no button. */
export const background = () =>
  img('img_click', { skin: 'tongyong/touming.png', left: 0, right: 0, top: 0, bottom: 0 });

/** Fits between the top bar and the main menu of the shortest screen. */
export const board = <const K extends readonly AnyEl[]>(...kids: K) =>
  box(
    '',
    { width: 640, height: 860, centerX: 0, centerY: -16, mouseThrough: true },
    ...kids,
    closeHint('', { fontSize: 20, text: '点击空白处关闭', y: 818 }),
  );

export const light = () =>
  img('img_light', {
    ...CREST,
    skin: 'tongyong/img_guangmang.png',
    width: 900,
    height: 900,
    anchorX: 0.5,
    anchorY: 0.5,
  });

export const band = (outcome: 'win' | 'fail', height = 460) =>
  img('img_band', { ...BAND, skin: `jiesuan/band_${outcome}.png`, height });

/** A hoard on the lower edge of the band. */
export const spoils = () => img('', { skin: 'jiesuan/spoils.png', width: 480, height: 84, centerX: 0, y: 602 });

export const victoryCrest = () => skeleton('ani_win', { ...CREST, source: VICTORY_CREST, autoPlay: false });
export const defeatCrest = () => skeleton('ani_fail', { ...CREST, source: DEFEAT_CREST, autoPlay: false });

/** The mode that was fought in, with a sign before it. */
export const subtitle = (text = '') =>
  img(
    'img_subtitle',
    { ...Kit.glass_line, width: 520, height: 52, centerX: 0, y: 338 },
    lab(
      'lab_subtitle',
      { ...Words.power, text, centerX: 22, centerY: 0 },
      img('', { skin: 'tongyong/zhanli.png', width: 40, height: 40, x: -46, centerY: 0 }),
    ),
  );

/** A heading and a row of rewards, 130 points each. The view sets the width of the row. */
export const rewards = (y: number) =>
  box(
    'box_rewards',
    { width: 640, height: 210, y, mouseThrough: true },
    img('', { ...Kit.heading_left, width: 130, x: 118, y: 8 }),
    lab('lab_rewards', { ...Words.art, fontSize: 24, centerX: 0 }),
    img('', { ...Kit.heading_right, width: 130, x: 392, y: 8 }),
    lab('lab_none', { ...Words.art, text: '本次没有奖励', alpha: 0.7, centerX: 0, y: 96 }),
    rewardList('list_reward', { size: 94, named: 'picture', spaceX: 0, height: 152, centerX: 0, y: 52 }),
  );

export const statisticsButton = (y = 618) => btnSmallWood('btn_statistics', '统计', { width: 110, x: 514, y });
