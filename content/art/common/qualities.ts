/** Frames that tell a quality: cells, codex cards, flags. */
import { dark, light, mix, qualities } from '../../draw/colour';
import { icon } from '../../draw/icon';
import { gradient, radial } from '../../draw/paint';
import { blob, circle, faded, line, path, place, roundRect } from '../../draw/shape';
import { label } from '../../draw/text';
import { cellBack, cellRing } from '../kit/cells';
import { padlock } from '../kit/marks';
import type { Entry, Picture } from '../picture';
import { common, series } from './named';

/**
 * The place in the list is the quality, from 0 to 6, that cellBack gets. The spelling of the names
 * varies and is part of the address, so neither order nor spelling can be tidied here alone.
 */
const backs = [
  'pingzhi_andi',
  'pinzhi_lvdi',
  'pinzhi_landi',
  'pingzhi_zidi',
  'pinzhi_chengdi',
  'pinzhi_hongdi',
  'pinzhi_huangdi',
];
/**
 * Must keep the order of the grounds above, so that a ring and its ground share a quality: place 3
 * is the one with zi in both lists.
 */
const rings = [
  'pinzhi_ankuang',
  'pinzhi_lvkuang',
  'pinzhi_lankuang',
  'pingzhi_zikuang',
  'pinzhi_chengkuang',
  'pinzhi_hongkuang',
  'pinzhi_huangkuang',
];

/** Ground of a codex card: paler and with a watermark, so that the hero on it stands out. */
function codexBack(quality: number, w: number, h: number): string {
  // The exclamation mark only quiets the compiler; a quality beyond the table would pass undefined
  // on to the shades. The codex calls it with 1 to 6.
  const colour = qualities[quality]!;
  const face = radial(
    [
      [0, light(colour, 0.72)],
      [0.6, light(colour, 0.2)],
      [1, dark(colour, 0.45)],
    ],
    0.5,
    0.4,
    0.8,
  );
  // Twelve rays, 30 degrees apart. Each is 0.22 radians wide, about 12.6 degrees, so the gaps are
  // somewhat wider than the rays.
  const rays = Array.from({ length: 12 }, (_, i) => {
    const a = (i * Math.PI) / 6;
    // The rays are as long as the card is wide, which is enough to pass its corners: on 136 by 190
    // the farthest corner is about 130 from the centre of the rays.
    const at = (turn: number) =>
      `${(w / 2 + w * Math.cos(a + turn)).toFixed(1)},${(h * 0.42 + w * Math.sin(a + turn)).toFixed(1)}`;
    return `M${w / 2},${h * 0.42} L${at(0)} L${at(0.22)} Z`;
  });
  return (
    path(roundRect(2, 2, w - 4, h - 4, 16), { fill: face }) +
    faded(0.12, `<g clip-path="inset(0)">${path(rays.join(' '), { fill: '#fff' })}</g>`)
  );
}

function codexRing(quality: number, w: number, h: number): string {
  const colour = qualities[quality]!;
  const rim = gradient(
    [
      [0, light(colour, 0.85)],
      [0.35, colour],
      [0.6, light(colour, 0.5)],
      [1, dark(colour, 0.4)],
    ],
    0,
    0,
    1,
    1,
  );
  // Drawn for the upper left corner only. From quality 4 on it is golden, below that a pale shade
  // of the card's colour.
  const corner = path('M2,34 V12 Q2,2 12,2 H34 L25,12 H17 Q12,12 12,17 V25 Z', {
    fill: quality >= 4 ? '#ffe27a' : light(colour, 0.6),
    stroke: dark(colour, 0.8),
    width: 2.5,
  });
  // The outline is inset by 5, half of the wider stroke, so that stroke just touches the card's
  // edge; the bright one of 6 leaves 2 of it on each side. The corner is then turned about its own
  // origin: its point (2,2) lands at (134,2), (134,188) and (2,188) on a card of 136 by 190.
  return (
    path(roundRect(5, 5, w - 10, h - 10, 15), { stroke: dark(colour, 0.75), width: 10 }) +
    path(roundRect(5, 5, w - 10, h - 10, 15), { stroke: rim, width: 6 }) +
    corner +
    place(w, 0, corner, 1, 90) +
    place(w, h, corner, 1, 180) +
    place(0, h, corner, 1, 270)
  );
}

/** A pennant that hangs from a card's corner. */
const pennant = (colour: string) =>
  path('M3,0 H37 V50 L20,40 L3,50 Z', {
    fill: gradient([
      [0, light(colour, 0.3)],
      [1, dark(colour, 0.25)],
    ]),
    stroke: dark(colour, 0.7),
    width: 3,
  }) + line('M9,2 V40 M31,2 V40', '#ffe9a0', 2, 0.7);

/**
 * The icon is 64 wide and starts at 18, so it stands in the middle of 100.
 */
const emptySlot = (name: string) =>
  place(0, 0, cellBack(0)) + faded(0.42, icon(name, 18, 16, 64, '#cfc8d8', '#8a8494'));

/** A soul jade is a ring around a drop. */
const jadeSlot = () =>
  cellBack(0) +
  faded(
    0.45,
    circle(50, 49, 24, { stroke: '#2e2838', width: 20 }) +
      circle(50, 49, 24, { stroke: '#cfc8d8', width: 13 }) +
      blob('M50,35 Q60,48 58,55 Q56,62 50,62 Q44,62 42,55 Q40,48 50,35 Z', '#b4acbe', { rim: 3 }),
  );

/**
 * Starts at quality 1, hence the i + 1 wherever it is used. The last name has no short strip,
 * since that series takes the first five only.
 */
const codex = ['lv', 'lan', 'zi', 'cheng', 'hong', 'jin'];

/**
 * The flags follow the order of their list and not their numbers: '1a' has quality 2, '2' has 3
 * and '2a' comes last with 6.
 */
const cellPictures: readonly Picture[] = [
  ...series(backs, (name, quality) => common(name, 100, 100, () => cellBack(quality))),
  ...series(rings, (name, quality) => common(name, 100, 100, () => cellRing(quality))),
  ...series(['1', '1a', '2', '3', '4', '2a'], (name, i) =>
    common(`biaoqian${name}`, 40, 52, () => pennant(qualities[i + 1]!)),
  ),
  common('pingzhi_wuqi', 100, 100, () => emptySlot('broadsword')),
  common('pingzhi_toukui', 100, 100, () => emptySlot('crested-helmet')),
  common('pingzhi_yifu', 100, 100, () => emptySlot('chest-armor')),
  common('pingzhi_hushou', 100, 100, () => emptySlot('boots')),
  common('pingzhi_hunyu', 100, 100, jadeSlot),
  common('pingzhi_suo', 100, 100, () => cellBack(0) + place(27, 22, padlock(), 0.46)),
  common('pingzhi_wenhao', 100, 100, () => cellBack(0) + label('?', 50, 74, 'power', { size: 66, width: 9 })),
];

/** Cards of the hero codex. */
const codexPictures: readonly Picture[] = [
  ...series(codex, (name, i) => common(`tujian_${name}di`, 136, 190, () => codexBack(i + 1, 136, 190))),
  ...series(codex, (name, i) => common(`tujian_${name}kuang`, 136, 190, () => codexRing(i + 1, 136, 190))),
  ...series(codex.slice(0, 5), (name, i) =>
    common(
      `tujian_${name}di2`,
      136,
      44,
      () =>
        path('M2,2 H134 V30 Q134,42 122,42 H14 Q2,42 2,30 Z', {
          fill: mix(qualities[i + 1]!, '#1c1020', 0.55),
          alpha: 0.9,
        }) + line('M4,3 H132', light(qualities[i + 1]!, 0.4), 3),
    ),
  ),
];

export const entries: Entry[] = [
  { atlas: 'res/atlas/tongyong.atlas', pictures: cellPictures },
  { atlas: 'res/atlas/tujian.atlas', pictures: codexPictures },
];
