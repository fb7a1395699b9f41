/** The three stands on which the artifacts of a formation wait for their turn. */
import { glow } from '../../draw/glow';
import { clipped, gradient } from '../../draw/paint';
import { disc, edge, ellipse, line, path, place, roundRect } from '../../draw/shape';
import type { Entry } from '../picture';
import { cloud, mountains, sky, sparks } from '../scene/nature';
import { GOLD, gem, solid } from './parts';

const [WIDTH, HEIGHT] = [548, 270];
const LIGHT = '#7ae8ff';
/**
 * One outline serves twice: it clips the scene, and it carries the rim. The inset of 4 on each
 * side leaves room for that rim of 4.
 */
const NIGHT = roundRect(4, 4, WIDTH - 8, HEIGHT - 8, 16);

/**
 * Drawn about the middle of its top, where the light springs up 160 and the foot goes down 46.
 * Placed at y 172, it spans from 12 to 218 in a picture 270 high.
 */
const stand = () =>
  path('M-56,0 L-72,-160 H72 L56,0 Z', {
    fill: gradient([
      [0, LIGHT, 0],
      [1, LIGHT, 0.35],
    ]),
  }) +
  solid('M-66,0 H66 Q60,24 40,28 L56,46 H-56 L-40,28 Q-60,24 -66,0 Z', '#55649a') +
  ellipse(0, 0, 66, 13, { fill: '#1c3a6a' }) +
  glow(0, 0, 70, LIGHT, 0.9, 15) +
  edge(disc(0, 0, 66, 13), 3.5) +
  gem(0, 28, 5, LIGHT);

/**
 * The stands are 176 apart, and the arrows at 186 and 362 lie halfway between neighbours: (98 +
 * 274) / 2 = 186. The rim is added outside the clip, which would otherwise cut off its outer half.
 */
const stands = () =>
  clipped(
    NIGHT,
    sky(WIDTH, HEIGHT, [
      [0, '#0a1030'],
      [0.7, '#34509a'],
      [1, '#161c40'],
    ]) +
      sparks('stands', 36, 10, 10, WIDTH - 20, 150, '#ffffff') +
      mountains('stands', WIDTH, 220, 90, '#232f66', '#5a76b4') +
      [90, 280, 470].map((x) => cloud(x, 222, 1.2, 0.4, '#c8d8ff')).join('') +
      [98, 274, 450].map((x) => place(x, 172, stand())).join('') +
      [186, 362].map((x) => line(`M${x - 8},96 l9,10 l-9,10 m9,-20 l9,10 l-9,10`, GOLD, 3.5, 0.85)).join(''),
  ) + edge(NIGHT, 4);

export const entries: Entry[] = [
  { pictures: [{ address: 'res/ui/shenqi_shangzhen.png', width: WIDTH, height: HEIGHT, room: 200, draw: stands }] },
];
