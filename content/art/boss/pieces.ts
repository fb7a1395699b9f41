/** The small pictures of the lairs and of their rankings. */
import { glow, rays } from '../../draw/glow';
import { blob, disc, edge, line, lock, path, place, roundRect } from '../../draw/shape';
import { label } from '../../draw/text';
import { flame, gem, solid } from '../artifacts/parts';
import { cup, gift, magnifier, pouch } from '../common/keepsakes';
import { type Entry, type Picture, picturesAt } from '../picture';
import { mountains, sky, sparks } from '../scene/nature';
import { framed, ground, plantedSword } from '../trials/parts';
import { chain, charm } from './bonds';

const BLOOD = '#c8241c';
/**
 * The halo runs from 5 to 83 in a picture of 88, so 5 stay free on every side. The wide soft line
 * in `chosen` is 9 across and needs 4.5 of that; a wider one would be cut off.
 */
const HALO = roundRect(5, 5, 78, 78, 14);

function bar(): string {
  const end = solid([lock(44, 34, 8, 4, 24, -14), lock(46, 44, 6, 54, 14, 6)], '#e8d8b8', { rim: 3.5 });
  const plate = roundRect(36, 16, 488, 42, 20);
  // Only the left end is drawn. Its copy is flipped and moved by 560, the width of the picture, so
  // the gem at 38 comes back at 522. A bar of another width needs another number here.
  const both = (left: string) => left + place(560, 0, left, -1);
  return both(end) + blob(plate, '#3a2038', { rim: 3 }) + edge(plate, 3) + both(gem(38, 37, 9, BLOOD));
}

/**
 * Drawn around 0,0 and then moved to 130,75, the middle of its picture, so that it tilts about its
 * own centre.
 */
const killed = () =>
  place(
    130,
    75,
    path(roundRect(-112, -44, 224, 88, 12), { fill: '#fff0dc', alpha: 0.92 }) +
      path(roundRect(-112, -44, 224, 88, 12), { stroke: BLOOD, width: 8 }) +
      label('已击杀', 0, 21, 'title', { size: 62, fill: BLOOD, stroke: undefined }),
    1,
    -12,
  );

/**
 * The two chains cross at about 260,154. The disc comes after them and hides the crossing, so it
 * has to stay behind them in this order.
 */
const sealed = () =>
  chain(20, 316, 430, 40, 26, '#e8c060') +
  chain(500, 316, 90, 40, 26, '#e8c060') +
  glow(260, 186, 130, '#ffe9a0', 0.8) +
  charm(140, 258, 0.7, 6) +
  charm(380, 258, 0.7, -6) +
  solid(disc(260, 186, 62), '#f0c85a') +
  path(disc(260, 186, 50), { stroke: BLOOD, width: 4 }) +
  label('封', 260, 210, 'title', { size: 72, fill: BLOOD, stroke: undefined });

const champion = () =>
  framed(
    548,
    210,
    sky(548, 210, [
      [0, '#2c0c2c'],
      [0.7, '#a02c34'],
      [1, '#ff8a3a'],
    ]) +
      rays(130, 110, 300, 18, '#ffe0a0', 0.25) +
      glow(130, 110, 130, '#ffd070', 0.85) +
      mountains('champion', 548, 190, 90, '#3a1024', '#8a2830', 2) +
      ground(548, 180, '#4a2430') +
      plantedSword(36, 196, 0.7, -12) +
      plantedSword(222, 198, 0.55, 14) +
      sparks('champion', 20, 10, 10, 520, 170, '#ffd07a'),
  );

const piece = picturesAt('boss/', { scale: 1.5 });

/**
 * The keepsakes are drawn about 100 wide; 0.46 brings them to the 46 of the picture.
 */
const sign = (name: string, draw: () => string) => piece(name, 46, 46, () => place(0, 0, draw(), 0.46));

const pictures = [
  piece('fire', 100, 130, () => flame(50, 126, 1.9)),
  piece('bar', 560, 64, bar),
  piece('chapter', 72, 72, () => edge(roundRect(3, 3, 66, 66, 9), 3)),
  piece('chosen', 88, 88, () => line(HALO, '#fff2a0', 9, 0.35) + line(HALO, '#fff2a0', 3)),
  piece('killed', 260, 150, killed),
  piece('sealed', 520, 340, sealed),
  piece('champion', 548, 210, champion),
  piece('look', 26, 26, () => place(0, 0, magnifier(), 0.26)),
  sign('trophy', cup),
  sign('gift', gift),
  sign('shop', pouch),
];

/** A soft light needs few pixels. */
const aura: Picture = {
  address: 'res/ui/boss_aura.png',
  width: 560,
  height: 560,
  scale: 0.5,
  // Light and rays reach 256 from 280,300, down to 556 of 560, so neither is cut off at the edge.
  draw: () => glow(280, 300, 256, '#ff5a3a', 0.55) + rays(280, 300, 256, 14, '#ffd8a0', 0.25),
};

/**
 * The aura goes into an entry without an atlas and keeps its own address.
 */
export const entries: Entry[] = [{ atlas: 'res/atlas/boss.atlas', pictures }, { pictures: [aura] }];
