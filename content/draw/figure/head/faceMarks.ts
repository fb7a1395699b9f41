/** Signs painted or grown on the face. */
import { line } from '../../shape';

/**
 * Ready SVG in head space with fixed colours, so a hero's own colours don't reach it. Forehead
 * signs such as dot and eye centre on x 216, left of the middle because the face looks left. skull
 * paints the mark after the wrinkles and before the beard, and features come later still, so eyes
 * and brows lie over the black patches of opera. An unknown key draws nothing.
 */
export const faceMarks: Readonly<Record<string, string>> = {
  flame: '<path d="M216,164 C206,152 213,146 216,130 C220,146 227,152 216,164 Z" fill="#e0322e"/>',
  lotus:
    '<path d="M216,166 q-14,-6 -14,-18 q9,2 14,9 q5,-7 14,-9 q0,12 -14,18 Z M216,158 q-6,-12 0,-22 q6,10 0,22" fill="#e0447a"/>',
  eye: '<path d="M200,154 Q216,134 232,154 Q216,170 200,154 Z" fill="#fff3c0" stroke="#a8701c" stroke-width="3"/><circle cx="216" cy="153" r="6.5" fill="#d8431f"/>',
  stripes: line('M204,150 q12,5 24,0 M208,139 q8,4 16,0 M216,130 v24', '#7a2a10', 4.5),
  dot: '<circle cx="216" cy="152" r="6" fill="#d8322e"/>',
  scar: line('M276,172 L298,252 M274,196 l18,-5 M284,226 l16,-5', '#a03a30', 4),
  moon: '<path d="M222,136 a14,14 0 1 0 6,22 a17,17 0 0 1 -6,-22 Z" fill="#ffe9a0" stroke="#b08a2a" stroke-width="2"/>',
  tears: line('M184,246 q-3,16 1,30 M262,248 q4,16 0,32', '#4a5ac0', 5),
  paint: line('M154,236 l34,8 M152,250 l32,5 M262,250 l44,-8 M262,262 l36,-7', '#c8322e', 6),
  opera:
    '<path d="M160,192 Q184,160 210,200 L208,246 Q176,250 158,232 Z M232,200 Q262,158 306,190 L304,238 Q262,254 236,246 Z" fill="#1f1a22" opacity=".85"/>',
  scales: line(
    'M290,240 q8,-8 14,0 q-6,10 -14,0 M300,222 q8,-8 14,0 q-6,10 -14,0 M284,258 q8,-8 14,0 q-6,10 -14,0',
    '#2f9f8f',
    3,
  ),
};
