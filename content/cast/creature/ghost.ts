/** Ghosts: floating cloth with a head and two free hands; the hem follows by itself. */
import { dark, light } from '../../draw/colour';
import { hats } from '../../draw/figure/hats/hats';
import { backHair } from '../../draw/figure/head/backHair';
import { features, skull } from '../../draw/figure/head/face';
import { frontHair } from '../../draw/figure/head/frontHair';
import type { Look } from '../../draw/figure/look';
import { GOLD, gem } from '../../draw/figure/materials';
import { weapons } from '../../draw/figure/weapons/weapon';
import { blob, circle, disc, edge, line, lock, place } from '../../draw/shape';
import type { Creature } from './creatures';
import { sin, wave } from './keys';
import { ghost as fights } from './moves/ghost';
import { type CreatureMoves, CreatureRig, moods } from './rig';

/** Things that woke up; their faces are drawn on them. */
const heads: Readonly<Record<string, (accent: string) => string>> = {
  // Like the other things, drawn above the head bone, around y -70, so that one placement of the
  // face fits them. The faint disc behind it is the glow.
  lantern: (accent) =>
    circle(0, -70, 128, { fill: '#ffd65a', alpha: 0.16 }) +
    blob(disc(0, -70, 92, 88), accent, { top: 0.5 }) +
    line('M-52,-142 Q-84,-70 -52,2 M0,-158 V18 M52,-142 Q84,-70 52,2', dark(accent, 0.35), 5) +
    edge('M-44,-152 H44 M-44,12 H44', 14) +
    line('M0,-160 v-40', GOLD, 8),
  // The lower edge returns to y 10 between its arches, and the ribs end close to two of those
  // points.
  umbrella: (accent) =>
    blob(
      'M-130,10 Q-90,-190 0,-226 Q90,-190 130,10 Q96,-16 64,10 Q32,-16 0,10 Q-32,-16 -64,10 Q-96,-16 -130,10 Z',
      accent,
    ) +
    line('M0,-224 Q-50,-110 -64,8 M0,-224 Q50,-110 64,8', dark(accent, 0.4), 6) +
    gem(0, -232, 12, GOLD),
  // Keeps the colours of paper and red ink and ignores the accent.
  paper: () => blob('M-84,-170 H84 L92,6 H-92 Z', '#f6eeda') + line('M-60,-150 H60 M-20,-140 V-110', '#c8322e', 7),
  // Three locks and a disc in a single blob, so they share one outline.
  flame: (accent) =>
    circle(0, -70, 120, { fill: accent, alpha: 0.2 }) +
    blob(
      [
        lock(-30, -40, -96, -170, 90, 20),
        lock(0, -60, 10, -236, 120, -26),
        lock(40, -40, 104, -160, 90, -20),
        disc(0, -56, 88, 80),
      ],
      accent,
      { top: 0.6 },
    ),
};

/**
 * The hip floats this high, with no legs below it; the trail starts 20 higher.
 */
const HEIGHT = 176;
/**
 * One scale for skull, features, hair and hat. They share a canvas, so they fit together only as
 * long as they are scaled alike.
 */
const HEAD = 0.78;

/**
 * `width` is half the width. A tooth takes an equal slot, goes down at its middle and back up to
 * 0.72 of the length; odd ones are 1.16 times as long. For 62, 84 and 5 the first tip is at
 * -49.6,84, the notch after it at about -37.7,60.5, and the second tip reaches 97.44. The factor
 * 0.98 keeps the last notch left of the right edge.
 */
function rag(width: number, length: number, points: number): string {
  const teeth = Array.from({ length: points }, (_, i) => {
    const tooth = `L${-width + (2 * width * (i + 0.5)) / points},${length * (i % 2 ? 1.16 : 1)}`;
    return `${tooth} L${-width + ((2 * width * (i + 1)) / points) * 0.98},${length * 0.72}`;
  });
  return `M${-width},-14 L${-width * 0.96},${length * 0.7} ${teeth.join(' ')} L${width},-14 Z`;
}

/**
 * The head for a ghost that is neither a thing nor a beast. It overrides the look's skin, which
 * would otherwise be the colour of the cloth, but keeps its hair, eyes and mouth.
 */
function wearPerson(rig: CreatureRig, creature: Creature): void {
  const person: Look = {
    ...creature.look,
    female: true,
    build: 'slender',
    skin: '#e6ecf4',
    front: 'strands',
    back: 'wave',
    brow: 'sad',
  };
  // Brings the point 236,292 of the heroes' canvas onto the head bone.
  const on = (drawing: string) => place(-236 * HEAD, -292 * HEAD, drawing, HEAD);
  // The hair bone sits 70 above the head bone, so the drawing goes down by 70 to end up in place.
  // It swings from the crown and lies behind the trunk.
  rig.part('hair', 'hair', 2.5, place(0, 70, on(backHair(person))));
  rig.part('head', 'head', 7, on(skull(person)));
  // Drawn once at rest and once more for the moods, so that a move can change the face without
  // touching skull or hair.
  rig.part(
    'face',
    'head',
    7.1,
    on(features(person, 'rest')),
    moods((mood) => on(features(person, mood))),
  );
  rig.part('top', 'head', 7.2, on(frontHair(person)));
}

/**
 * Trunk, hem and second hem form a chain, so a swing passes down the cloth. Hands hang on the
 * trunk without arms.
 */
export function ghost(creature: Creature): CreatureRig {
  const { look, what } = creature;
  const { main } = look;
  const rig = new CreatureRig(creature.size);
  rig.bone('hip', 'body', 0, HEIGHT);
  rig.bone('trunk', 'hip');
  rig.bone('hem', 'trunk', 4, -40);
  rig.bone('hem2', 'hem', 6, -70);
  rig.bone('head', 'trunk', -6, 66, 4);
  rig.bone('handN', 'trunk', 96, 6);
  rig.bone('handF', 'trunk', -92, 14);
  rig.bone('trail', 'body', -80, HEIGHT + 20);
  rig.bone('hair', 'head', 0, 70);

  // The cloth gets darker the further down and back it lies: 0.2 here, 0.08 for the hem, none for
  // the trunk.
  rig.part('hem2', 'hem2', 1, blob(lock(0, -10, 30, 100, 88, 24), dark(main, 0.2), { bottom: 0.5 }));
  rig.part('hem', 'hem', 2, blob(rag(62, 84, 5), dark(main, 0.08), { bottom: 0.35 }));
  rig.part(
    'trunk',
    'trunk',
    3,
    blob(
      'M-38,-74 Q0,-92 38,-74 C76,-50 84,20 74,60 L44,44 L16,66 L-14,46 L-44,64 L-74,46 C-80,10 -74,-50 -38,-74 Z',
      main,
      { shades: ['M20,-90 H120 V80 H40 Z'] },
    ) + edge('M34,-74 L-20,10 M-38,-72 L-4,-20', 11, look.second),
  );
  const skin = light(main, 0.4);
  // The cuff is drawn after the hand and covers its upper part. Both hands use this drawing,
  // shifted by 10 to opposite sides.
  const sleeve = (x: number) =>
    place(
      x,
      0,
      blob(disc(0, 34, 20), skin) +
        line('M-14,44 l-6,18 M-3,50 l-2,20 M9,48 l4,18', dark(skin, 0.5), 7) +
        blob('M-20,-34 Q0,-50 20,-34 L36,24 L18,14 L0,30 L-18,14 L-36,24 Z', main),
    );
  const weapon = weapons[look.weapon];
  if (weapon) {
    // Sits in the hand on its own bone, and at depth 5 behind both sleeves.
    rig.bone('weapon', 'handF', 0, -34, 12);
    rig.part('weapon', 'weapon', 5, place(0, 0, weapon.svg({ ...look, metal: '#8a8494' }), 0.8));
  }
  rig.part('handN', 'handN', 6, sleeve(-10));
  rig.part('handF', 'handF', 6.2, sleeve(10));

  // The order decides: first a thing with a drawn head, then a beast head, and a person for the
  // rest.
  const thing = heads[what];
  if (thing) {
    rig.part('head', 'head', 7, thing(look.accent));
    // The words of the line win, as with `mouth=fang` or `eye=closed`; otherwise the thing grins
    // with glowing eyes. Skin and hair are fixed, so the face reads the same on any accent.
    const face = { ...look, skin: '#f6eeda', hair: '#3a1c1c', mouth: look.mouth ?? 'grin', eye: look.eye ?? 'glow' };
    rig.wearFace(face, 'head', 7.5, 0.8, -76);
  } else if (look.beast) rig.wearBeastHead(look, 'head', 7, HEAD);
  else wearPerson(rig, creature);
  // Worn by whichever head was chosen, just above the face at 7.5.
  const hat = hats[look.hat ?? ''];
  const worn = hat && place(-236 * HEAD, -292 * HEAD, hat({ ...look, hair: '#1f1a28', metal: '#8a8494' }), HEAD);
  rig.part('hat', 'head', 7.6, worn);
  // The lower hem swings more than the upper one. The hair bone is in each ghost, but just a
  // person has a part on it.
  rig.loose = { hem: 1.3, hem2: 1.5, hair: 1 };
  return rig;
}

/**
 * At rest the hip moves 5 sideways and 10 up and down, a quarter of a round apart, so it drifts in
 * a loop and not along a line. In the walk the trunk leans by 14 and both hands reach ahead. The
 * weapon turns by 34 against the -40 of its hand, so it tilts by just 6 relative to the trunk's
 * lean.
 */
export const ghostMoves: CreatureMoves = {
  ani_stand: wave(2.4, 8, (part) => ({
    hip: [0, 5 * sin(part, 0.25), 10 * sin(part)],
    trunk: [2 * sin(part, 0.1)],
    head: [-4 * sin(part, 0.2)],
    handN: [8 * sin(part, 0.3), 0, 7 * sin(part, 0.4)],
    handF: [-8 * sin(part, 0.3), 0, 7 * sin(part, 0.6)],
  })),
  ani_walk: wave(1, 8, (part) => ({
    hip: [0, 0, 9 * sin(part)],
    trunk: [14 + 2 * sin(part)],
    head: [-10],
    handN: [-30, -10, 6 * sin(part)],
    handF: [-40, -16, 6 * sin(part, 0.5)],
    weapon: [34],
  })),
  ...fights,
};
