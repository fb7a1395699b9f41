/** Hair behind the head; it hangs on a bone of its own and follows late. */
import { dark } from '../../colour';
import { blob, edge, line, locks, type Strand } from '../../shape';
import type { BuildName } from '../builds';
import type { Look } from '../look';
import { gem } from '../materials';

/**
 * Builds the hair behind the head as one SVG string chosen by the hero's back style. This outline
 * is the patch at the neck that most tied styles share, so that no gap shows between head and
 * tail. It is darker than the strands, by 0.22 against 0.14, and whether it comes before or after
 * them decides which one lies on top.
 */
const NAPE = 'M146,170 C130,240 140,290 170,306 L310,308 C344,286 352,230 334,160 Z';

/** Short bodies have a shorter way to the floor. */
const toTheFloor: Partial<Record<BuildName, number>> = { child: 0.9, old: 1.3, plump: 1.5 };

/**
 * The helpers inside share the hero's colours, and the switch at the end puts them together. All
 * styles are darkened from the hair colour.
 */
export function backHair(hero: Look) {
  const c = hero.hair,
    deep = dark(c, 0.14),
    nape = blob(NAPE, dark(c, 0.22)),
    falling = (strands: readonly Readonly<Strand>[]) => blob(locks(strands), deep);
  // Loose hair whose length grows with k while the top stays fixed. At 0.5 the left corner of the
  // hem is at 119,385, at 2.6 about 106,532. The thin lines use smaller factors for k, so they end
  // above the hem.
  const fall = (k: number) =>
    blob(
      `M148,150 C106,260 108,330 ${122 - 6 * k},${350 + 70 * k} C150,${390 + 70 * k} 170,${360 + 60 * k} 190,${386 + 66 * k} C220,${412 + 60 * k} 262,${412 + 60 * k} 290,${386 + 66 * k} C312,${366 + 60 * k} 330,${390 + 70 * k} ${364 + 8 * k},${356 + 70 * k} C376,320 370,240 334,150 Z`,
      deep,
      { bottom: 0.4 },
    ) +
    line(
      `M150,230 Q134,320 150,${350 + 50 * k} M190,300 Q180,350 190,${380 + 50 * k} M300,300 Q314,350 300,${380 + 50 * k} M340,230 Q356,320 336,${350 + 50 * k}`,
      dark(c, 0.6),
      2.5,
      0.6,
    );
  // Hair tie in the accent colour, used by the styles with twin tails and braids.
  const bead = (x: number, y: number) => gem(x, y, 9, hero.accent);
  switch (hero.back) {
    case 'long':
      return fall(0.5);
    // Builds without an entry in the table get 2.6; a child gets 0.9, which brings the same corner
    // only to y 413.
    case 'floor':
      return fall(toTheFloor[hero.build] ?? 2.6);
    case 'short':
      return nape;
    case 'bob':
      return blob(
        'M146,150 C112,220 112,280 134,318 Q160,334 180,316 L300,318 Q334,336 358,312 C372,270 364,210 334,150 Z',
        deep,
      );
    // The neck patch comes last and covers the inner part of the strands, so the tail seems to
    // come from behind it.
    case 'tail':
      return (
        falling([
          [300, 110, 430, 350, 72, -76, 2],
          [310, 120, 400, 390, 58, -66],
          [300, 130, 372, 316, 40, -50],
        ]) + nape
      );
    // Here the patch comes first: the tail starts high on the head and falls over it. The tie goes
    // last, across the roots.
    case 'hightail':
      return (
        nape +
        falling([
          [262, 70, 420, 300, 76, -130, 3],
          [270, 60, 446, 230, 60, -110],
          [256, 76, 376, 346, 52, -110],
        ]) +
        edge('M236,80 Q256,62 284,84', 10, hero.accent)
      );
    // Two strands on each side, a wide one and a narrower one with a smaller bend, gathered under
    // a bead at y 160.
    case 'twin':
      return (
        nape +
        falling([
          [160, 150, 70, 372, 66, 50, 3],
          [166, 150, 110, 340, 50, 40],
          [324, 150, 424, 372, 66, -50, 3],
          [320, 150, 380, 340, 50, -40],
        ]) +
        bead(150, 160) +
        bead(336, 160)
      );
    // Seven links step 9 to the right and 32 down, from 322,236 to 376,428. The loose end starts
    // at 396,462, inside the last link, and the tie is painted over the joint.
    case 'braid':
      return (
        nape +
        blob(
          Array.from(
            { length: 7 },
            (_, i) => `M${322 + i * 9},${236 + i * 32} q22,-22 44,4 q2,30 -20,38 q-26,-8 -24,-42 Z`,
          ),
          deep,
        ) +
        falling([[396, 462, 410, 520, 26, -4]]) +
        edge('M384,460 l26,-6', 8, hero.accent)
      );
    // The index k is 0 for the left braid and 1 for the right. Links drift outwards by 3 each: the
    // left braid goes from x 138 to 126, the right one from 336 to 348. The bead offsets of 4 and
    // 32 follow that drift, so both beads sit under the last link.
    case 'braids':
      return (
        nape +
        [138, 336]
          .map(
            (x, k) =>
              blob(
                Array.from(
                  { length: 5 },
                  (_, i) =>
                    `M${x - (k ? 0 : i * 3) + (k ? i * 3 : 0)},${250 + i * 30} q18,-18 36,2 q2,26 -17,32 q-20,-6 -19,-34 Z`,
                ),
                deep,
              ) + bead(x + (k ? 32 : 4), 410),
          )
          .join('')
      );
    // No neck patch here, since the broad middle strand fills that space; the same holds for the
    // mane.
    case 'wild':
      return falling([
        [170, 170, 72, 340, 84, 20],
        [180, 220, 122, 420, 74, 14],
        [310, 180, 410, 330, 90, -20],
        [300, 220, 362, 430, 74, -14],
        [240, 250, 236, 424, 110, 0],
        [330, 150, 430, 232, 64, -12],
        [156, 150, 62, 236, 60, 12],
      ]);
    case 'mane':
      return falling([
        [170, 130, 70, 90, 70, 10],
        [160, 170, 50, 190, 74, 6],
        [170, 210, 70, 300, 78, 8],
        [200, 250, 140, 380, 80, 8],
        [240, 260, 240, 410, 90, 0],
        [290, 250, 346, 376, 84, -8],
        [316, 200, 424, 286, 82, -8],
        [322, 160, 440, 180, 76, -6],
        [312, 120, 416, 80, 70, -10],
      ]);
    // Strong bends lift the strands sideways, and the patch comes last to cover their roots.
    case 'float':
      return (
        falling([
          [170, 150, 40, 250, 60, 70, 2],
          [176, 190, 60, 340, 56, 60, 2],
          [310, 150, 470, 210, 66, -80, 2],
          [314, 190, 460, 310, 60, -70, 2],
          [300, 230, 420, 400, 60, -60],
          [200, 240, 120, 410, 56, 50],
        ]) + nape
      );
    case 'wave':
      return (
        blob(
          'M148,150 C90,220 130,260 96,320 C70,370 120,390 104,440 C150,450 160,410 190,440 C220,470 262,470 290,440 C320,410 340,450 388,440 C366,390 420,370 390,320 C356,260 396,220 334,150 Z',
          deep,
        ) +
        line(
          'M130,250 Q110,300 120,340 Q100,390 122,420 M354,250 Q376,300 360,340 Q390,390 366,420',
          dark(c, 0.6),
          2.6,
          0.6,
        )
      );
    // A missing or unknown style draws nothing, which is how a hero goes without back hair.
    default:
      return '';
  }
}
