/** From a hero's look to a rig: bones from the build and the stance, parts from face, hair, clothes and gear. */
import { clipped } from '../paint';
import { place } from '../shape';
import { beastHead } from './beasts/beastHead';
import { pets } from './beasts/pets';
import { rides } from './beasts/rides';
import { type Build, builds, type Stance, type StanceName, stances } from './builds';
import { backs } from './clothes/backs';
import { clothes } from './clothes/clothes';
import { cape, lowerBody, sash } from './clothes/drapery';
import { behindHead } from './hats/halos';
import { hats } from './hats/hats';
import { masks } from './hats/masks';
import { backHair } from './head/backHair';
import { lids } from './head/eyes';
import { features, type Mood, skull } from './head/face';
import { frontHair } from './head/frontHair';
import type { Look } from './look';
import { type Bone, type Part, reach } from './rig';
import { heldThings } from './weapons/heldThings';
import { shields } from './weapons/shields';
import { type Fighting, type Weapon, weapons } from './weapons/weapon';

/**
 * Everything needed to draw and move one hero. The parts name their bones, and a higher z is
 * painted further to the front.
 */
export interface Human {
  bones: Bone[];
  parts: Part[];
  look: Look;
  build: Build;
  /**
   * A copy from the stances table with the free arm and the blade adjusted to this hero, so it can
   * differ from the table's entry.
   */
  stance: Stance;
  weapon: Weapon;
  /** How far the weapon reaches from the shoulder. */
  reach: number;
  /** Height of the hip above the ground, half the distance of the hip joints and of the feet. */
  hipHeight: number;
  hipX: number;
  step: number;
  /** How high a cloud or a mount lifts the whole body. */
  lift: number;
  /** Bones that swing on by themselves, and how strongly. */
  loose: Record<string, number | readonly [strength: number, limit: number]>;
}

/** Backs of the animals that can be ridden, above the ground. */
export const saddles: Readonly<Record<string, number>> = {
  horse: 200,
  donkey: 172,
  deer: 182,
  tiger: 176,
  panther: 178,
  wolf: 174,
};

/**
 * Stands in for a weapon name that is not in the table; its len of 60 still counts towards the
 * reach.
 */
const BARE_HANDS: Weapon = { kind: 'fist', len: 60, svg: () => '' };
/**
 * The stance for each way of fighting when the look names none and the weapon isn't long.
 */
const usual: Readonly<Record<Fighting, StanceName>> = {
  swing: 'guard',
  thrust: 'pole',
  shoot: 'aim',
  cast: 'cast',
  fist: 'fists',
};
const gearSizes: Partial<Record<Look['build'], number>> = { giant: 1.4, child: 0.72, broad: 1.12 };
const RADIAN = Math.PI / 180;
const LONG_WEAPON = 320;
/**
 * Clothes that hide the near leg of a rider. The list of skirts that bend further down is another
 * one: it has rags where this has monk.
 */
const LONG_CLOTHES = ['robe', 'gown', 'official', 'monk'];

/**
 * A stance named by the look wins, then pole for weapons longer than 320 that don't shoot, then
 * the usual one. The free arm is replaced in a copy, because the table is shared by all heroes.
 * The headless case comes first, so such a hero spreads the arm even with a shield.
 */
function stanceOf(look: Look, weapon: Weapon): Stance {
  const long = weapon.len > LONG_WEAPON && weapon.kind !== 'shoot';
  const stance: Stance = stances[look.stance ?? (long ? 'pole' : usual[weapon.kind])];
  if (look.headless) return { ...stance, free: [64, -44] };
  if (!look.off) return stance;
  return { ...stance, free: look.off in shields ? [14, -50] : [24, -78] };
}

/** Head drawings have a space of their own; this brings them onto the head's bone. */
const onHead = (drawing: string, size: number) => (drawing ? place(-236 * size, -292 * size, drawing, size) : '');

/** Cuts a hanging part across, each piece on a bone below the last, so that it bends when it swings. */
function bend(human: Human, name: string, cuts: readonly number[], loose: readonly [number, number]): void {
  // Without a part of that name the index is -1, whole is undefined and nothing is bent, so
  // callers needn't check.
  const index = human.parts.findIndex((part) => part.name === name);
  const whole = human.parts[index];
  if (!whole) return;
  const OVERLAP = 24;
  // Shows only the band from top to bottom and moves it up by shift, so that the cut lies at the
  // origin of the piece's own bone.
  const piece = (top: number, bottom: number, shift: number) =>
    place(0, -shift, clipped(`M-900,${top} H900 V${bottom} H-900 Z`, whole.svg));
  // The first piece keeps name and bone. It runs 24 past the cut, so that no gap opens when the
  // next piece swings.
  human.parts[index] = { ...whole, svg: piece(-900, cuts[0]! + OVERLAP, 0) };
  let parent = whole.bone;
  let from = 0;
  // With cuts 130 and 270 the hair becomes three bands: up to 154, 130 to 294, and 270 downwards.
  // The new bones hair2 and hair3 sit 130 and another 140 below their parents; y is negative
  // because bones count upwards and drawings downwards. Each piece lies 0.01 further back than the
  // one before.
  cuts.forEach((cut, i) => {
    const bone = `${name}${i + 2}`;
    human.bones.push({ name: bone, parent, x: 0, y: from - cut, rotation: 0 });
    human.parts.push({
      ...whole,
      name: bone,
      bone,
      z: whole.z - 0.01 * (i + 1),
      svg: piece(cut, (cuts[i + 1] ?? 1800) + OVERLAP, cut),
    });
    human.loose[bone] = loose;
    parent = bone;
    from = cut;
  });
}

/**
 * Must run after addParts, since it cuts up finished parts.
 */
function bendLooseParts(human: Human): void {
  const { look, build } = human;
  const legs = build.leg[0] + build.leg[1];
  const long = ['long', 'floor', 'tail', 'hightail', 'twin', 'wave', 'braid', 'braids'].includes(look.back ?? '');
  if (!look.beast && long) {
    // Floor-length hair gets two joints, except on a child, where one is enough for the short
    // body.
    const toFloor = look.back === 'floor' && look.build !== 'child';
    bend(human, 'hair', toFloor ? [130 * build.head, 270 * build.head] : [130 * build.head], [0.9, 10]);
  }
  // The first joint is at 0.9 of build.T and the second 0.42 of the leg length lower. Wide
  // shoulders lower the swing limit from 7 to 5.
  if (look.cape) bend(human, 'cape', [build.T * 0.9, build.T * 0.9 + legs * 0.42], [0.9, build.sh > 100 ? 5 : 7]);
  // A rider's skirt is left whole, as addParts has already shortened it for the saddle.
  if (['robe', 'gown', 'official', 'rags'].includes(look.wear) && !look.mount)
    bend(human, 'skirt', [legs * 0.5], [0.5, 7]);
}

/**
 * Works out the measures first, because the bones need them, then adds bones and parts, and last
 * splits the hanging parts.
 */
export function human(look: Look): Human {
  const build = builds[look.build];
  const weapon = weapons[look.weapon] ?? BARE_HANDS;
  const stance = stanceOf(look, weapon);
  const wide = stance.wide ?? 1;
  const legs = build.leg[0] + build.leg[1];
  // A wider stance lowers the hip: with legs of 200 it is at 205 for wide 1 and at 201 for wide
  // 1.4. The 10 is the height of the ankle, which addBones subtracts again.
  const hipHeight = legs * (0.975 - (wide - 1) * 0.05) + 10;
  const hipX = build.hp * 0.44;
  const step = build.step * wide;
  const size = gearSizes[look.build] ?? 1;
  const seat = saddles[look.mount ?? ''];
  const ride = rides[look.ride ?? ''];
  // Puts a rider's hip 6 above the animal's back whatever the leg length. A mount takes precedence
  // over a ride.
  const lift = seat ? seat - hipHeight + 6 : (ride?.[0] ?? 0);

  const shoulder = build.T - 18 - build.arm[2] * 0.3;
  const upperTurn = (stance.armed[0] + build.lean) * RADIAN;
  const lowerTurn = (stance.armed[0] + build.lean + stance.armed[1]) * RADIAN;
  // Height of the weapon hand above the ground before any lift. An angle of 0 is an arm hanging
  // straight down, so the cosines give how far each half of it drops.
  const hand = hipHeight + shoulder - build.arm[0] * Math.cos(upperTurn) - (build.arm[1] + 8) * Math.cos(lowerTurn);
  const blade = restingBlade(stance.blade, weapon.len * size, hand);

  const human: Human = {
    bones: [],
    parts: [],
    look,
    build,
    stance: { ...stance, blade },
    weapon,
    reach: build.arm[0] + build.arm[1] + weapon.len * size * 0.95,
    hipHeight,
    hipX,
    step,
    lift,
    loose: { hair: 1, cape: 1.2, sash: 1, back: 0.35 },
  };
  addBones(human, shoulder, seat);
  // A long shaft stands on the ground, not in it.
  const upright = weapon.len >= 300 && weapon.kind !== 'shoot' && Math.abs(blade) < 40;
  // Moves the weapon drawing up when its lower end would sink into the ground: at size 1 that end
  // is 163.4 below the hand, so a hand at 120 without lift gives 43.4 and a hand at 170 gives 0.
  const shaft = upright ? Math.max(0, 172 * size * 0.95 - hand - lift) : 0;
  addParts(human, size, shaft);
  bendLooseParts(human);
  return human;
}

/** A blade that hangs down rests its point on the ground. */
function restingBlade(blade: number, length: number, hand: number): number {
  // An angle of 0 points up, so only blades beyond 90 hang down, and one no longer than the hand's
  // height can't touch the ground.
  if (Math.abs(blade) <= 90 || length <= hand) return blade;
  // For length 200 and hand 100 the arc cosine is 60 degrees, so the blade turns to 120 and its
  // point drops exactly 100. The sign keeps it on its side.
  return Math.sign(blade) * (180 - Math.acos(Math.min(1, hand / length)) / RADIAN);
}

/**
 * Parents are pushed before their children, and each position is relative to the parent.
 */
function addBones({ bones, look, build, stance, hipHeight, hipX, step, lift }: Human, shoulder: number, seat?: number) {
  const bone = (name: string, parent: string | undefined, x: number, y: number, rotation = 0) =>
    bones.push({ name, parent, x, y, rotation });
  const { head: size, arm, leg, lean } = build;
  // Finds thigh and shin angles that put the ankle 10 above the ground at the wanted foot; riders
  // get fixed bent knees instead.
  const leg1 = (foot: number, joint: number) => reach(foot - joint, 10 - hipHeight, leg[0], leg[1] - 2);
  const [farThigh, farShin] = seat ? [-50, 50] : leg1(-step, -hipX);
  const [nearThigh, nearShin] = seat ? [-52, 62] : leg1(step, hipX);

  bone('root', undefined, 0, 0);
  // Lift is applied here once, and hip, pet and trail inherit it.
  bone('body', 'root', seat ? 50 : 0, lift);
  bone('hip', 'body', 0, hipHeight);
  bone('legF', 'hip', -hipX, 0, farThigh);
  bone('shinF', 'legF', 0, -leg[0], farShin);
  bone('legN', 'hip', hipX, 0, nearThigh);
  bone('shinN', 'legN', 0, -leg[0], nearShin);
  bone('chest', 'hip', 0, 2, lean);
  // An animal's muzzle needs room above the chest.
  bone('head', 'chest', -3, build.T - 4 + (look.beast ? 18 * size : 0), build.nod + (look.tilt ?? 0));
  // This offset from the head bone is taken back by hanging in addParts; the two must change
  // together.
  bone('hair', 'head', 6 * size, 102 * size);
  bone('cape', 'chest', 4, build.T - 14, -lean * 0.6);
  bone('back', 'chest', 6, build.T * 0.72, -lean * 0.5);
  bone('sash', 'hip', -4, -8);
  const armed = stance.armed[0] + stance.armed[1];
  const free = stance.free[0] + stance.free[1];
  const wrist = -arm[1] - arm[2] * 0.28;
  bone('armW', 'chest', -build.sh + arm[2] * 0.5, shoulder, stance.armed[0]);
  bone('foreW', 'armW', 0, -arm[0] + 3, stance.armed[1]);
  // Subtracts the turns inherited from chest and arm, so that blade is measured against the
  // upright: lean 5, arm -60 and blade 10 give 65, and the three turns add up to 10 again.
  bone('weapon', 'foreW', 0, wrist, stance.blade - lean - armed);
  bone('armO', 'chest', build.sh - arm[2] * 0.5, shoulder, stance.free[0]);
  bone('foreO', 'armO', 0, -arm[0] + 3, stance.free[1]);
  // Cancels the inherited turns in the same way, so a lantern or shield stays upright in a bent
  // arm.
  bone('item', 'foreO', 0, wrist, -(lean + free));
  bone('pet', 'body', build.sh + (look.build === 'giant' ? 132 : 92), hipHeight + build.T + 80 * size);
  bone('trail', 'body', -build.sh, hipHeight + shoulder);
  if (look.lower) bone('lower', 'hip', 0, 0);
}

function addParts(human: Human, size: number, shaft: number): void {
  const { look, build, stance, weapon, parts } = human;
  const wardrobe = clothes[look.wear];
  // Without clothes there is no outfit to draw legs, trunk or arms from, so an unknown name stops
  // here with the hero's name.
  if (!wardrobe) throw new Error(`${look.name} wears unknown clothes: "${look.wear}".`);
  const outfit = wardrobe(build, look);
  // Skips missing or empty drawings, so optional gear can be passed without a check.
  const part = (name: string, bone: string, z: number, svg: string | undefined, more?: Partial<Part>) => {
    if (svg) parts.push({ name, bone, z, svg, ...more });
  };
  const head = build.head;
  const beast = look.beast ? beastHead(look) : undefined;
  const hanging = (drawing: string) => {
    const drawn = onHead(drawing, head);
    return drawn && place(-6 * head, 102 * head, drawn);
  };

  // Behind the body
  const back = backs[look.backItem ?? ''];
  part('back', 'back', 0, back && place(0, 0, back(look), size));
  part('cape', 'cape', 1, cape(build, look));
  const halo = (behindHead[look.hat ?? '']?.(look) ?? '') + (behindHead[look.aura ?? '']?.(look) ?? '');
  part('crest', 'hair', 1.8, hanging(halo));
  if (!look.headless) part('hair', 'hair', 2, hanging(beast ? beast.rear : backHair(look)));
  part('ride', 'body', 3.5, rides[look.ride ?? '']?.[1](look));

  // Legs and trunk
  const seated = look.mount !== undefined;
  // A lower body of another kind replaces both legs, even on a mount.
  if (look.lower) part('lower', 'lower', 4, lowerBody(build, look));
  else if (!seated) {
    part('legF', 'legF', 4, outfit.thigh);
    part('shinF', 'shinF', 3.9, outfit.shin);
  }
  if (!look.lower && !(seated && LONG_CLOTHES.includes(look.wear))) {
    // Seated, the near thigh at 6.1 lies over the skirt at 6; the far leg is left out.
    part('legN', 'legN', seated ? 6.1 : 5, outfit.thigh);
    part('shinN', 'shinN', seated ? 6 : 4.9, outfit.shin);
  }
  // Legs of 200 give 0.48; legs shorter than about 155 stop at 0.62.
  const tucked = Math.min(0.62, 96 / (build.leg[0] + build.leg[1]));
  part('skirt', 'hip', 6, seated ? place(0, 0, outfit.skirt, 1, 0, tucked) : outfit.skirt);
  part('sash', 'sash', 6.5, sash(build, look));
  part('torso', 'chest', 7, outfit.torso);

  // The free arm
  const shield = shields[look.off ?? ''];
  const thing = heldThings[look.off ?? ''];
  // A free arm between 0 and 40 degrees that holds something comes forward to 9. A shield then
  // covers it at 9.5, while other things lie 0.1 behind the forearm, so the hand seems to hold
  // them.
  const inFront = stance.free[0] > 0 && stance.free[0] < 40 && look.off ? 9 : 8;
  part('foreO', 'foreO', inFront, outfit.fore);
  part('armO', 'armO', inFront + 0.2, outfit.upper);
  if (shield) part('item', 'item', 9.5, place(0, 0, shield(look), size * 1.05));
  else if (thing) part('item', 'item', inFront - 0.1, place(0, 0, thing(look), size));

  // The head
  if (look.headless) {
    // Puts the features on the chest without a skull, scaled by shoulder width and just above the
    // torso.
    const face = build.sh / 92;
    const mood = (name: Mood) => place(-232 * face, -build.T * 0.52 - 225 * face, features(look, name), face);
    part('face', 'chest', 7.5, mood('rest'), { alternatives: { shut: mood('shut'), shout: mood('shout') } });
  } else {
    const mood = (name: Mood) => onHead(beast ? beast.features(name) : features(look, name), head);
    // Patch and blindfold are drawn a second time here, over the front hair, which would otherwise
    // hide their bands.
    const band = look.mask === 'patch' || look.mask === 'blind' ? (masks[look.mask]?.(look.accent) ?? '') : '';
    const hat = hats[look.hat ?? '']?.(look) ?? '';
    part('head', 'head', 10, onHead(beast ? beast.skull : skull(look), head));
    part('face', 'head', 11, mood('rest'), { alternatives: { shut: mood('shut'), shout: mood('shout') } });
    // Added hidden, to be shown when needed; animals have none.
    part('lids', 'head', 11.5, beast ? '' : onHead(lids(look), head), { hidden: true });
    part('top', 'head', 12, onHead(beast ? beast.top + hat : frontHair(look) + band + hat, head));
  }

  // The armed arm, in front of everything
  part('weapon', 'weapon', stance.behind ? 1.5 : 13, place(0, -shaft, weapon.svg(look), size * 0.95));
  // Lies above the weapon at 13, so the hand closes over the grip.
  part('foreW', 'foreW', 14, outfit.fore);
  part('armW', 'armW', 14.2, outfit.upper);
  const pet = pets[look.pet ?? ''];
  part('pet', 'pet', 15, pet && place(0, 0, pet(look), 1.05));
}
