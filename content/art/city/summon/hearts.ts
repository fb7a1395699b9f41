/** What floats in the middle of each pool's wheel and of the score's ring, about 0,0. */
import { around, blob, disc, edge, line, path, place } from '../../../draw/shape';
import { curl, flame, GOLD, gem, gilt, leaf, mirrored, pearl, solid, tassel } from '../../artifacts/parts';
import { star, starColours } from '../../kit/marks';

/**
 * White and dark blue veils over one colour make the facets. They share the corners -18,-6 and
 * 16,-6 with the bright lines, so a corner has to be moved in all of them.
 */
export const crystal = () =>
  solid('M0,-84 L44,-14 L0,84 L-44,-14 Z', '#4ac8f0', {
    inside:
      path('M0,-84 L16,-6 L0,84 L-44,-14 Z', { fill: '#fff', alpha: 0.3 }) +
      path('M0,-84 L-18,-6 L-44,-14 Z', { fill: '#fff', alpha: 0.55 }) +
      path('M16,-6 L44,-14 L0,84 Z', { fill: '#14508a', alpha: 0.4 }) +
      line('M-44,-14 L-18,-6 H16 L44,-14 M0,-84 L-18,-6 L0,84', '#e8fcff', 1.6, 0.8),
  });

/**
 * The flames go first, since the golden disc of radius 52 hides their feet at 40. Their number
 * must be even for large and small to alternate all the way round.
 */
export const dragonPearl = () =>
  around(10, (index) => flame(0, -40, index % 2 ? 0.55 : 0.8, '#ff8a2a')) +
  gilt(disc(0, 0, 52)) +
  pearl(0, 0, 43, '#ff5a3a') +
  curl(2, 0, 2.2, '#ffe9a0', 4);

/**
 * The ring is drawn over the top of the tassel, and the gem last, over the ring's upper edge, so
 * that the peach seems to hang from it.
 */
export const peachKnot = () =>
  tassel(0, 50, 40) +
  edge(disc(0, 0, 60), 8, GOLD) +
  mirrored(leaf(4, 40, 1.2, 70)) +
  blob('M0,42 C-58,46 -56,-22 -14,-36 Q0,-42 6,-54 C20,-34 50,-26 46,8 Q42,44 0,42 Z', '#ff8aa8', {
    rim: 4,
    top: 0.1,
    lights: [disc(-18, 16, 30, 26)],
  }) +
  line('M5,-46 Q22,-4 4,38', '#c84a70', 2.5, 0.7) +
  place(0, -62, gem(0, 0, 7, '#d63c2e'));

/**
 * Reaches 24 from the middle, which leaves 6 for the rim in its picture of 60 x 60.
 */
export const scoreStar = () =>
  solid(disc(0, 0, 24), '#6a2ea0', { rim: 3 }) + edge(disc(0, 0, 24), 2.5) + star(0, 1, 17, starColours.on);
