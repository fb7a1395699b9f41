/** The travelling merchant. He fights nobody, so of all that a figure can do he keeps standing. */
import { SCALE, UNIT } from '../cast/hero';
import { humanClips } from '../cast/humanClips';
import { human } from '../draw/figure/human';
import { lookNamed } from '../draw/figure/looks';
import type { Puppet } from '../skeleton/skeleton';

export function merchant(): Puppet {
  const figure = human({
    ...lookNamed('汉钟离'),
    name: '云游商人',
    wear: 'robe',
    weapon: 'fan',
    off: 'coins',
    backItem: 'gourdback',
    front: 'back',
    back: 'short',
    hat: 'turban',
    beard: 'tips',
    eye: 'sly',
    mouth: 'grin',
    main: '#7a3ab0',
    second: '#f0b93c',
    accent: '#3fc0a0',
  });
  const clips = { ani_stand: humanClips(figure).ani_stand! };
  return { bones: figure.bones, parts: figure.parts, clips, unit: UNIT, scale: SCALE * 1.3 };
}
