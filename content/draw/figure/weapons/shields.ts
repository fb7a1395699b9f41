/** Shields, drawn round their middle. */
import { dark } from '../../colour';
import { blob, disc, edge, line, lock } from '../../shape';
import type { Drawings } from '../look';
import { GOLD, gem } from '../materials';

/**
 * The origin is the middle of the shield, not a grip below it. Rims run a little inside the
 * outline of the face, so a changed outline needs its rim changed too.
 */
export const shields: Drawings = {
  // The rim is two half circles, from -84 to 84 and back, because SVG draws nothing for an arc
  // that ends where it starts.
  round: (hero) =>
    blob(disc(0, 0, 86), hero.main, { lights: ['M-60,-50 Q-20,-90 40,-70 l-6,16 Q-20,-66 -48,-36 Z'] }) +
    edge('M-84,0 a84,84 0 1 1 168,0 a84,84 0 1 1 -168,0', 12, hero.metal) +
    blob('M0,-40 L14,-12 L42,0 L14,12 L0,40 L-14,12 L-42,0 L-14,-12 Z', GOLD) +
    gem(0, 0, 12, hero.accent),
  // The face on the shield uses fixed colours, and its parts are in painting order: gold mask,
  // eyes, then mouth. The second eye is the first with its x values negated.
  tower: (hero) =>
    blob('M-72,-130 Q0,-156 72,-130 L78,96 Q0,160 -78,96 Z', hero.main, { lights: ['M-62,-120 h26 v230 h-26 z'] }) +
    edge('M-70,-126 Q0,-150 70,-126 L75,94 Q0,154 -75,94 Z', 12, hero.metal) +
    blob('M-38,-50 Q0,-84 38,-50 Q46,10 0,44 Q-46,10 -38,-50 Z', GOLD) +
    '<path d="M-24,-34 l20,12 l-18,8 Z M24,-34 l-20,12 l18,8 Z" fill="#3a1c1c"/>' +
    line('M-16,10 Q0,0 16,10 M-8,6 v10 M8,6 v10', '#3a1c1c', 4),
  // Every spoke starts at a corner of the hexagon, so moving a corner means moving its spoke. The
  // rim comes last to cover the outer ends: the lower spoke stops at 104, where the rim passes at
  // 103.
  shell: () =>
    blob('M0,-104 C90,-96 110,20 70,90 Q0,120 -70,90 C-110,20 -90,-96 0,-104 Z', '#5f8a4a') +
    line(
      'M0,-60 L36,-36 L36,10 L0,34 L-36,10 L-36,-36 Z M0,-60 V-100 M36,-36 L80,-56 M36,10 L84,30 M0,34 V104 M-36,10 L-84,30 M-36,-36 L-80,-56',
      dark('#5f8a4a', 0.5),
      7,
    ) +
    edge('M0,-102 C88,-94 108,20 68,88 Q0,118 -68,88 C-108,20 -88,-94 0,-102 Z', 8, GOLD),
  kite: (hero) =>
    blob('M0,-100 Q40,-92 78,-108 Q90,30 0,140 Q-90,30 -78,-108 Q-40,-92 0,-100 Z', hero.metal, {
      lights: ['M-66,-90 h30 q-6,90 30,190 q-70,-80 -60,-190 z'],
    }) +
    edge('M0,-98 Q40,-90 76,-106 Q86,30 0,134 Q-86,30 -76,-106 Q-40,-90 0,-98 Z', 9) +
    gem(0, -10, 22, hero.accent),
  // The spikes start at 66, inside the disc of 70, so that they join it without a gap, and end at
  // 108. For `i` = 1 that is from about (47,47) to (76,76). The eyes are painted last, over the
  // disc and ring.
  spiked: (hero) =>
    blob(
      [
        disc(0, 0, 70),
        ...Array.from({ length: 8 }, (_, i) =>
          lock(
            66 * Math.cos(i * 0.785),
            66 * Math.sin(i * 0.785),
            108 * Math.cos(i * 0.785),
            108 * Math.sin(i * 0.785),
            34,
          ),
        ),
      ],
      hero.metal,
    ) +
    edge('M-56,0 a56,56 0 1 1 112,0 a56,56 0 1 1 -112,0', 8, hero.accent) +
    '<path d="M-34,-14 L-8,0 L-30,12 Z M34,-14 L8,0 L30,12 Z" fill="#ffd65a" stroke="#3a1c1c" stroke-width="3"/>',
};
