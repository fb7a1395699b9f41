/** Skills, and states of a fight. */
import { dark, light } from '../../draw/colour';
import { rays } from '../../draw/glow';
import { flatIcon, icon } from '../../draw/icon';
import { gradient, radial } from '../../draw/paint';
import { circle, path, place, roundRect } from '../../draw/shape';
import { goldStops } from '../kit/frames';
import type { Entry, Picture } from '../picture';

/** A sign in a round window of its colour. */
function skill(name: string, colour: string, rage = false): string {
  // The tones of the window come from one colour, a little lighter at the first stop and much
  // darker at the last. The sign is the same colour lightened by 0.8, which sets it off from the
  // face.
  const face = radial(
    [
      [0, light(colour, 0.35)],
      [0.6, dark(colour, 0.22)],
      [1, dark(colour, 0.75)],
    ],
    0.5,
    0.4,
    0.6,
  );
  // The gold disc with its outline reaches 48.5 from the middle and stays within the cell. The
  // window covers all but a ring of gold about 5 wide. The beams of a rage skill lie over the
  // window but under the sign, so the sign stays clear.
  return (
    circle(50, 50, 47, { fill: gradient(goldStops, 0, 0, 1, 1), stroke: '#3a1d08', width: 3 }) +
    circle(50, 50, 39, { fill: face, stroke: '#3a1d08', width: 2.5 }) +
    (rage ? rays(50, 50, 40, 12, '#fff3b0', 0.28) : '') +
    icon(name, 20, 19, 60, light(colour, 0.8))
  );
}

/**
 * The key is the duty and goes into the address. The colour here also serves the rage skills of
 * that duty.
 */
const normal = {
  tank: ['shield-bash', '#3a6ac0'],
  warrior: ['sword-slice', '#c8402e'],
  assassin: ['thrown-daggers', '#3a9a5a'],
  mage: ['magic-swirl', '#8a4ac0'],
  healer: ['healing', '#e08a3a'],
} as const;

/**
 * The place in the list is the number in the address: 'frozen-orb' is `skill/nuqi_mage_2.png`, so
 * changing the order swaps pictures. Colours are left out because they come from `normal`, which
 * must have each duty named here.
 */
const rage = {
  tank: ['shield-reflect', 'mountains', 'sonic-shout', 'turtle-shell', 'spiked-armor'],
  warrior: ['sword-clash', 'spinning-blades', 'crescent-blade', 'bleeding-heart', 'sword-array'],
  assassin: ['quick-slash', 'backstab', 'reaper-scythe', 'arrow-cluster', 'cloak-dagger'],
  mage: ['burning-meteor', 'lightning-storm', 'frozen-orb', 'cursed-star', 'falling-rocks'],
  healer: ['angel-wings', 'lotus-flower', 'ankh', 'holy-water', 'sprout'],
} as const;

/** Fire, ice, thunder, wind, earth, water, wood, metal, stars, night. */
const elements: readonly (readonly [string, string])[] = [
  ['fire-breath', '#e8542c'],
  ['ice-spear', '#4aa8e8'],
  ['lightning-storm', '#9a6af0'],
  ['tornado', '#5fb88a'],
  ['earth-spit', '#b07a3a'],
  ['big-wave', '#2f86c8'],
  ['vine-whip', '#4a9a3a'],
  ['sword-array', '#d8a42a'],
  ['falling-star', '#5a6ad8'],
  ['death-skull', '#5a3a7a'],
];

/** In the order of the passive effects: attack, defence, life, speed, damage, protection, hits, calm. */
const passives: readonly (readonly [string, string])[] = [
  ['crossed-swords', '#c8602a'],
  ['bordered-shield', '#3a7ac8'],
  ['hearts', '#c8402e'],
  ['wingfoot', '#2f9a8a'],
  ['broken-shield', '#a8502a'],
  ['surrounded-shield', '#5a7a9a'],
  ['bullseye', '#d8482a'],
  ['meditation', '#7a6ac0'],
];

/** The passives that something in the battle sets off. */
const gifts = {
  beishui: ['enrage', '#c8402e'],
  fanji: ['crossed-axes', '#c8602a'],
  fengchun: ['sprout', '#3a9a4a'],
  fuze: ['sun-radiations', '#d8a42a'],
  jingji: ['spiked-armor', '#6a8a2a'],
  lingguang: ['magic-shield', '#4a8ad8'],
  niepan: ['angel-wings', '#e8842c'],
  shixue: ['wolf-howl', '#a82a3a'],
  xiansheng: ['eye-target', '#8a4ac0'],
  yuanhu: ['shield-echoes', '#3a6ac0'],
} as const;

/**
 * The end of a key decides the arrow in `stateTile`: `_sheng` gives one that points up, `_jiang`
 * one that points down, other names none. Keys such as `jingji` also occur in `gifts`, but these
 * pictures lie under `buff/` and do not clash.
 */
const states = {
  baoji_sheng: ['bullseye', '#d8402e'],
  bingdong: ['frozen-block', '#4aa8e8'],
  chenmo: ['silenced', '#6a5a7a'],
  fangyu_jiang: ['broken-shield', '#8a5a4a'],
  fangyu_sheng: ['bordered-shield', '#3a7ac8'],
  gongji_jiang: ['broken-axe', '#7a6a5a'],
  gongji_sheng: ['crossed-swords', '#d8702a'],
  hudun: ['magic-shield', '#d8a42a'],
  huifu: ['healing', '#3a9a4a'],
  jianshang: ['surrounded-shield', '#2f9a8a'],
  jingji: ['spiked-armor', '#6a8a2a'],
  niepan: ['angel-wings', '#e8842c'],
  xuanyun: ['star-swirl', '#c89a2a'],
  yuanhu: ['shield-echoes', '#3a6ac0'],
  zhongdu: ['poison-bottle', '#5a9a2a'],
  zhuoshao: ['flame', '#e8542c'],
  zuzhou: ['cursed-star', '#7a2a9a'],
} as const;

/**
 * Keeps `draw` without calling it, so building the lists costs no drawing.
 */
const picture = (address: string, size: number, draw: () => string): Picture => ({
  address,
  width: size,
  height: size,
  draw,
});

/**
 * The numbers start at 0 again in each group, and only the prefix keeps the addresses apart, as in
 * `putong_0` and `beidong_0`. Object.entries gives plain strings as keys, so the duty of a rage
 * skill is cast to a key of `normal`. The compiler therefore does not notice a duty that is
 * missing there; the lookup would fail once that picture is drawn.
 */
const skillPictures: readonly Picture[] = [
  ...Object.entries(normal).map(([duty, [name, colour]]) =>
    picture(`skill/pugong_${duty}.png`, 100, () => skill(name, colour)),
  ),
  ...Object.entries(rage).flatMap(([duty, names]) =>
    names.map((name, i) =>
      picture(`skill/nuqi_${duty}_${i}.png`, 100, () => skill(name, normal[duty as keyof typeof normal][1], true)),
    ),
  ),
  ...elements.map(([name, colour], i) => picture(`skill/putong_${i}.png`, 100, () => skill(name, colour))),
  ...Object.entries(gifts).map(([gift, [name, colour]]) =>
    picture(`skill/tianfu_${gift}.png`, 100, () => skill(name, colour)),
  ),
  ...passives.map(([name, colour], i) => picture(`skill/beidong_${i}.png`, 100, () => skill(name, colour))),
];

/** Over a fighter it is half as large, so the sign is plain and fills it. What rises or falls has an arrow. */
function stateTile(name: string, colour: string, state: string): string {
  const face = gradient([
    [0, colour],
    [1, dark(colour, 0.4)],
  ]);
  // The path points up and is turned about its own origin, so 180 makes it point down in the same
  // corner. Around 30,29 it reaches at most x 39 and y 39, which leaves room for its outline
  // within the tile of 40.
  const arrow = (fill: string, turn: number) =>
    place(30, 29, path('M0,-10 L9,1 H4 V9 H-4 V1 H-9 Z', { fill, stroke: '#1c0f0a', width: 2 }), 1, turn);
  // The tile is inset by 1, half its outline, and so fills the 40 exactly. The arrow comes last
  // because it overlaps the sign.
  return (
    path(roundRect(1, 1, 38, 38, 8), { fill: face, stroke: '#1c0f0a', width: 2 }) +
    flatIcon(name, 4, 4, 32, '#fffaf0') +
    (state.endsWith('_sheng') ? arrow('#7aff4a', 0) : '') +
    (state.endsWith('_jiang') ? arrow('#ff4a3a', 180) : '')
  );
}

/**
 * The key is used twice, for the address and for the choice of the arrow, so a new name for the
 * file can also change the drawing.
 */
const statePictures: readonly Picture[] = Object.entries(states).map(([state, [name, colour]]) =>
  picture(`buff/${state}.png`, 40, () => stateTile(name, colour, state)),
);

export const entries: Entry[] = [
  { atlas: 'res/atlas/skill.atlas', pictures: skillPictures },
  { atlas: 'res/atlas/buff.atlas', pictures: statePictures },
];
