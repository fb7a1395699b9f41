/*
 * Turns a skeleton's parsed JSON into a rig that plays without looking anything up by name:
 * parents, slots and bones become indexes, attachments become direct references, and key times
 * become milliseconds. The name maps and the skin's attachments are built first, because the slots
 * at rest and the clips are both resolved through them. Each list of bone or colour keys is
 * flattened into a channel, and rotations are then unwound. Nothing is kept between calls, and the
 * file itself is left unchanged.
 */
import type { Part } from '../nodes/drawing';
import { type Channel, readCurve } from './channel';
import type { AttachmentFile, ClipFile, SkeletonFile } from './skeletonFile';

type Matrix = Part['matrix'];

/** A bone's own numbers in a pose, in this order. */
export const Of = { x: 0, y: 1, rotation: 2, scaleX: 3, scaleY: 4, shearX: 5, shearY: 6 } as const;
/**
 * Numbers per bone in a flat pose: number k of bone b lies at b * 7 + k, so the rotation of bone 2
 * is at 16. It must match the count and order of `Of` and of the list that fills `rest`.
 */
export const BONE = 7;

export interface Bone {
  /** Index of its parent, which stands before it; -1 for the root. */
  parent: number;
  /** Follows its parent's place, but neither its turns nor its size. */
  upright: boolean;
}

export interface Attachment {
  region: readonly [x: number, y: number, width: number, height: number];
  /** From the region's pixels to its bone. */
  matrix: Matrix;
  color: readonly number[];
}

export interface Slot {
  bone: number;
  color: readonly number[];
  /**
   * Null when nothing is shown at rest, or when the name leads to no usable region.
   */
  attachment: Attachment | null;
  add: boolean;
}

export interface Label {
  time: number;
  name: string;
  int: number;
}

/** Times are in milliseconds. */
export interface Clip {
  name: string;
  duration: number;
  /**
   * `at` is the place of the channel's first number among the numbers of all bones; a channel of
   * width 2 also covers the place after it. `scales` is set for scale channels only.
   */
  bones: readonly { at: number; scales: boolean; channel: Channel }[];
  colors: readonly { slot: number; channel: Channel }[];
  /**
   * `times` and `shown` run in parallel; a null in `shown` means that the slot is empty from that
   * key.
   */
  attachments: readonly { slot: number; times: readonly number[]; shown: readonly (Attachment | null)[] }[];
  /**
   * Each entry of `slots` belongs to the time at the same index and lists slot indexes in drawing
   * order. Null when the clip has no keys for the order.
   */
  orders: { times: readonly number[]; slots: readonly (readonly number[])[] } | null;
  labels: readonly Label[];
}

/** A skeleton ready to be played: names are indexes, and every key knows its curve. */
export interface Rig {
  picture: string;
  bones: readonly Bone[];
  /** The numbers of all bones at rest. */
  rest: Float32Array;
  slots: readonly Slot[];
  clips: readonly Clip[];
}

/** Four numbers of 0..1. */
const readColor = (text = 'ffffffff') =>
  [0, 2, 4, 6].map((at) => Number.parseInt(text.slice(at, at + 2) || 'ff', 16) / 255);

/** Keys leave out the numbers of the resting pose. */
const pairOr = (rest: number) => (key: { x?: number; y?: number }) => [key.x ?? rest, key.y ?? rest];

/**
 * A key without a time stands at 0.
 */
const ms = (key: { time?: number }) => (key.time ?? 0) * 1000;

function channelOf<K extends { time?: number; curve?: 'stepped' | readonly number[] }>(
  keys: readonly K[],
  read: (key: K) => number[],
): Channel {
  // Needs at least one key, since the width is read from the first; callers check the length
  // before. `read` must give equally many numbers for each key, because key i is found in the flat
  // list at i * width.
  const values = keys.map(read);
  return {
    width: values[0]!.length,
    times: keys.map(ms),
    values: values.flat(),
    curves: keys.map((key) => readCurve(key.curve)),
  };
}

/** Bones turn the shorter way round. */
function unwind(channel: Channel): Channel {
  // Starting from the first angle leaves that one as it is. Each later angle is shifted by whole
  // turns to within half a turn of the one before: 170 then -170 gives a difference of -340, which
  // rounds to -1 turn, so -170 becomes 190 and the bone turns by 20 instead of 340.
  let before = channel.values[0]!;
  const values = channel.values.map((angle) => {
    before = angle - Math.round((angle - before) / 360) * 360;
    return before;
  });
  return { ...channel, values };
}

function readAttachment(file: AttachmentFile, region: readonly number[]): Attachment {
  const [x = 0, y = 0, width = 0, height = 0] = region;
  const turn = ((file.rotation ?? 0) * Math.PI) / 180;
  const cos = Math.cos(turn);
  const sin = Math.sin(turn);
  // Bone units per pixel of the region: a width of 20 in the file over a region 10 pixels wide
  // gives 2.
  const across = ((file.scaleX ?? 1) * file.width) / width;
  const up = ((file.scaleY ?? 1) * file.height) / height;
  // The region's pixels count downwards from its corner, the bone's units upwards from its middle.
  const [a, b, c, d] = [cos * across, sin * across, sin * up, -cos * up];
  // The file places the middle of the picture while the matrix needs the place of pixel 0,0, so
  // half of the turned and scaled extent is taken off. Unturned, 10 by 20 at the origin gives -5
  // and 10, the upper left corner.
  const left = (file.x ?? 0) - (a * width + c * height) / 2;
  const bottom = (file.y ?? 0) - (b * width + d * height) / 2;
  return { region: [x, y, width, height], matrix: [a, b, c, d, left, bottom], color: readColor(file.color) };
}

/** Slots that move are told by how many places; the others fill the gaps in their order. */
function readOrder(count: number, moves: readonly { slot: number; offset: number }[]): number[] {
  // Marks the places still free with -1. With 4 slots and slot 0 moved by 2, the list is first -1,
  // -1, 0, -1 and ends as 1, 2, 0, 3.
  const order = new Array<number>(count).fill(-1);
  for (const { slot, offset } of moves) order[slot + offset] = slot;
  const moved = new Set(moves.map((move) => move.slot));
  let next = 0;
  return order.map((slot) => {
    if (slot >= 0) return slot;
    // Slots with a place of their own are passed over, or they would be drawn twice.
    while (moved.has(next)) next++;
    return next++;
  });
}

export function readRig(file: SkeletonFile, picture: string): Rig {
  // An index is the position in the file, so `bones`, `rest` and `slots` below must keep the
  // file's order.
  const boneIndex = new Map(file.bones.map((bone, index) => [bone.name, index]));
  const slotIndex = new Map(file.slots.map((slot, index) => [slot.name, index]));
  // Only one skin is read: the default one, else the first, else none, which leaves all slots
  // empty.
  const skin = file.skins.default ?? Object.values(file.skins)[0] ?? {};
  const attachments = new Map<string, Attachment>();
  for (const [slot, choices] of Object.entries(skin)) {
    for (const [name, attachment] of Object.entries(choices)) {
      const region = file.regions[attachment.path ?? name];
      // Other types, and attachments without a region, are left out; looking them up later gives
      // null, so the slot shows nothing.
      if (region && (attachment.type ?? 'region') === 'region')
        attachments.set(`${slot}/${name}`, readAttachment(attachment, region));
    }
  }
  // The slot is part of the key because two slots may use the same attachment name for different
  // things.
  const attachmentOf = (slot: string, name?: string | null) =>
    name ? (attachments.get(`${slot}/${name}`) ?? null) : null;

  const readClip = (name: string, clip: ClipFile): Clip => {
    const bones: Clip['bones'][number][] = [];
    const colors: Clip['colors'][number][] = [];
    const shown: Clip['attachments'][number][] = [];
    for (const [boneName, lines] of Object.entries(clip.bones ?? {})) {
      const start = boneIndex.get(boneName)! * BONE;
      const add = (of: number, channel: Channel, scales = false) => bones.push({ at: start + of, scales, channel });
      const { rotate, translate, scale, shear } = lines;
      if (rotate?.length) add(Of.rotation, unwind(channelOf(rotate, (key) => [key.angle ?? 0])));
      // Written at x, the pair also reaches y, as scale and shear reach their second numbers; this
      // relies on the neighbours in `Of`. A left-out number counts as 0 here and 1 for scale,
      // whatever the bone has at rest.
      if (translate?.length) add(Of.x, channelOf(translate, pairOr(0)));
      if (scale?.length) add(Of.scaleX, channelOf(scale, pairOr(1)), true);
      if (shear?.length) add(Of.shearX, channelOf(shear, pairOr(0)));
    }
    for (const [slotName, lines] of Object.entries(clip.slots ?? {})) {
      const slot = slotIndex.get(slotName)!;
      if (lines.color?.length) colors.push({ slot, channel: channelOf(lines.color, (key) => readColor(key.color)) });
      if (lines.attachment?.length) {
        const keys = lines.attachment;
        shown.push({ slot, times: keys.map(ms), shown: keys.map((key) => attachmentOf(slotName, key.name)) });
      }
    }
    // A key without offsets gives the file's own order back, since no slot is moved and the gaps
    // fill from 0 upwards.
    const orders = clip.drawOrder?.length
      ? {
          times: clip.drawOrder.map(ms),
          slots: clip.drawOrder.map(({ offsets = [] }) =>
            readOrder(
              file.slots.length,
              offsets.map(({ slot, offset }) => ({ slot: slotIndex.get(slot)!, offset })),
            ),
          ),
        }
      : null;
    // The key's own number goes first, then the one from the event's definition, then 0.
    const labels = (clip.events ?? []).map((event) => ({
      time: ms(event),
      name: event.name,
      int: event.int ?? file.events?.[event.name]?.int ?? 0,
    }));
    // A clip lasts until its latest key or label, whichever kind that is; the 0 below covers a
    // clip with neither.
    const lines = [...bones.map((line) => line.channel), ...colors.map((line) => line.channel), ...shown, orders];
    const times = [...lines.flatMap((line) => line?.times ?? []), ...labels.map((label) => label.time)];
    return { name, duration: Math.max(0, ...times), bones, colors, attachments: shown, orders, labels };
  };

  return {
    picture,
    bones: file.bones.map((bone) => ({
      parent: bone.parent === undefined ? -1 : boneIndex.get(bone.parent)!,
      upright: bone.transform === 'onlyTranslation',
    })),
    rest: Float32Array.from(
      file.bones.flatMap((bone) => [
        bone.x ?? 0,
        bone.y ?? 0,
        bone.rotation ?? 0,
        bone.scaleX ?? 1,
        bone.scaleY ?? 1,
        bone.shearX ?? 0,
        bone.shearY ?? 0,
      ]),
    ),
    slots: file.slots.map((slot) => ({
      bone: boneIndex.get(slot.bone)!,
      color: readColor(slot.color),
      attachment: attachmentOf(slot.name, slot.attachment),
      add: slot.blend === 'additive',
    })),
    clips: Object.entries(file.animations).map(([name, clip]) => readClip(name, clip)),
  };
}
