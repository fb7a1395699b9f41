/*
 * Gives the altar's pictures their names and sizes: the three halls go out as single backdrops,
 * the rest shares one atlas. The vessels are drawn about 0,0 and moved to the middle of their
 * picture, so half its width and height must hold their full reach.
 */
import { glow } from '../../../draw/glow';
import { edge, place, roundRect } from '../../../draw/shape';
import type { Entry, Picture } from '../../picture';
import { backdropAt } from '../../scene/backdropAt';
import { flames } from '../workshop/room';
import { fireHall, fusionHall, soulHall } from './hall';
import { cauldron, chevrons, lookingGlass, lotusBasin, plus, socket, stall, wheel } from './vessels';

const scene = (name: string, draw: () => string): Picture =>
  backdropAt(`res/ui/jitan_${name}.jpg`, draw, { room: 900 });

/** A drawing that is made about its middle. */
const part = (name: string, width: number, height: number, draw: () => string): Picture => ({
  address: `jitan/${name}.png`,
  width,
  height,
  room: 80,
  draw: () => place(width / 2, height / 2, draw()),
});

/**
 * The flames are drawn from a corner, not about a middle. The shift by -100,-75 cancels the one
 * made in part, so it must stay half of 200 x 150.
 */
const fire = (name: string, ...shades: string[]) => part(name, 200, 150, () => place(-100, -75, flames(shades)));
/**
 * The frame is 94 wide, 2 more on each side than the socket's 90, and so lies just around it.
 */
const chosen = () => glow(0, 0, 52, '#ffb02a', 0.2) + edge(roundRect(-47, -47, 94, 94, 14), 6, '#e8482c');

export const entries: Entry[] = [
  { pictures: [scene('ronghe', fusionHall), scene('xianji', fireHall), scene('suipian', soulHall)] },
  {
    atlas: 'res/atlas/jitan.atlas',
    pictures: [
      part('lun', 200, 200, wheel),
      part('ding', 220, 160, cauldron),
      part('liantai', 220, 120, lotusBasin),
      fire('huo', '#e2401c', '#ff8a2a', '#ffd24a', '#fff6c8'),
      fire('hunhuo', '#2a8ad8', '#3ad0d0', '#9affe0', '#ffffff'),
      part('kan', 100, 100, socket),
      part('jiantou', 76, 60, chevrons),
      part('jia', 28, 28, plus),
      part('xuanzhong', 104, 104, chosen),
      part('shangdian', 72, 72, stall),
      part('yulan', 72, 72, lookingGlass),
    ],
  },
];
