/*
 * Builds a treasure chest as a string of shapes in one of three states. The box with its two gold
 * straps is the same in all of them, and the state settles what is joined to it: a raised lid with
 * coins, a shut lid, or a shut lid with light behind. Later shapes cover earlier ones, so the
 * order of joining decides what lies in front.
 */
import { colours, dark } from '../../draw/colour';
import { glow } from '../../draw/glow';
import { blob, circle, line, path, place } from '../../draw/shape';
import { coins } from '../common/coins';

const strap = (x: number) => blob(`M${x},50 h9 v43 h-9 z`, colours.gold, { rim: 3.5 });

/** 100 x 100: dull before it is earned, shining when it can be opened, full of gold after. */
export function chest(state: 'closed' | 'ready' | 'open', colour = state === 'closed' ? '#8a4a22' : '#c23a2a'): string {
  const body =
    blob('M10,50 H90 L86,92 Q50,97 14,92 Z', colour, {
      rim: 5.5,
      lights: ['M12,52 h76 v7 h-76 z'],
      shades: ['M12,78 h76 v18 h-76 z'],
    }) +
    strap(22) +
    strap(69);
  // Lid and coins come before the pale mound and the box, which hide their lower parts.
  if (state === 'open')
    return (
      glow(50, 36, 56, '#ffd24a', 1) +
      blob('M10,40 Q12,6 32,4 H68 Q88,6 90,40 L84,46 H16 Z', dark(colour, 0.45), { rim: 5.5 }) +
      line('M16,36 Q18,12 34,10 H66 Q82,12 84,36', colours.gold, 4) +
      place(18, 26, coins.gold(), 0.3) +
      place(52, 28, coins.gold(), 0.3) +
      place(34, 20, coins.gem(), 0.32) +
      path('M14,50 Q50,36 86,50 Z', { fill: '#ffe48a' }) +
      body
    );
  // Laid over the body, because the clasp hangs down to about 62 while the box's front starts at
  // 50.
  const lid =
    blob('M8,50 Q8,20 30,18 H70 Q92,20 92,50 Z', colour, {
      rim: 5.5,
      lights: ['M16,34 Q22,22 34,22 H66 Q78,22 84,34 Q60,28 16,34 Z'],
    }) +
    blob(['M21,50 Q21,24 30,18 H38 Q31,26 30,50 Z', 'M79,50 Q79,24 70,18 H62 Q69,26 70,50 Z'], colours.gold, {
      rim: 3.5,
    }) +
    line('M9,50 H91', dark(colours.gold, 0.6), 8) +
    line('M9,50 H91', colours.gold, 5) +
    blob('M40,42 H60 V58 Q50,66 40,58 Z', '#ffd65a', { rim: 4 }) +
    circle(50, 51, 3.5, { fill: '#5a2a08' });
  return (state === 'ready' ? glow(50, 54, 62, '#ffc83a', 0.95) : '') + body + lid;
}
