import type { Part } from '../nodes/drawing';
import { keyAt, sample } from './channel';
import { type Attachment, BONE, type Clip, Of, type Rig } from './rig';

type Writable<T> = { -readonly [K in keyof T]: T[K] };
type PosedPart = Writable<Omit<Part, 'matrix'>> & { matrix: [number, number, number, number, number, number] };

const scratch: number[] = [];
const RADIANS = Math.PI / 180;

/** Where the bones of one skeleton stand now, and the pictures that they carry. */
export class Pose {
  /** Rewritten with each pose. */
  readonly parts: Part[] = [];
  readonly rig: Rig;
  private readonly _numbers: Float32Array;
  /** The pose that a fade leaves, and how much of it is left. */
  private readonly _left: Float32Array;
  /** Six numbers a bone: its matrix in the node's units. */
  private readonly _world: Float32Array;
  private readonly _slots: PosedPart[];
  private readonly _shown: (Attachment | null)[];
  private readonly _colors: (readonly number[])[];

  constructor(rig: Rig) {
    this.rig = rig;
    this._numbers = rig.rest.slice();
    this._left = rig.rest.slice();
    this._world = new Float32Array(rig.bones.length * 6);
    this._shown = rig.slots.map((slot) => slot.attachment);
    this._colors = rig.slots.map((slot) => slot.color);
    this._slots = rig.slots.map((slot) => ({
      skin: rig.picture,
      region: null,
      matrix: [1, 0, 0, 1, 0, 0],
      color: 0xffffff,
      alpha: 1,
      add: slot.add,
    }));
  }

  /** From here on, `take` leads away from the pose as it is now. */
  leave(): void {
    this._left.set(this._numbers);
  }

  /** Takes the pose of a clip at a time; `left` is how much of the pose that was left still shows. */
  take(clip: Clip, time: number, left: number): void {
    const numbers = this._numbers;
    numbers.set(this.rig.rest);
    for (const { at, scales, channel } of clip.bones) {
      sample(channel, time, scratch);
      for (let i = 0; i < channel.width; i++) {
        if (scales) numbers[at + i]! *= scratch[i]!;
        else numbers[at + i]! += scratch[i]!;
      }
    }
    if (left > 0) this._fade(left);
    this._takeSlots(clip, time);
    this._placeBones();
    const order = clip.orders;
    const key = order ? keyAt(order.times, time) : -1;
    this._placeParts(key >= 0 ? order!.slots[key]! : null);
  }

  private _fade(left: number): void {
    const numbers = this._numbers;
    for (let i = 0; i < numbers.length; i++) {
      let way = this._left[i]! - numbers[i]!;
      if (i % BONE === Of.rotation) way -= Math.round(way / 360) * 360;
      numbers[i]! += way * left;
    }
  }

  private _takeSlots(clip: Clip, time: number): void {
    const { slots } = this.rig;
    for (let i = 0; i < slots.length; i++) {
      this._shown[i] = slots[i]!.attachment;
      this._colors[i] = slots[i]!.color;
    }
    for (const { slot, times, shown } of clip.attachments) {
      const key = keyAt(times, time);
      if (key >= 0) this._shown[slot] = shown[key]!;
    }
    for (const { slot, channel } of clip.colors) {
      const color = [0, 0, 0, 0];
      sample(channel, time, color);
      this._colors[slot] = color;
    }
  }

  private _placeBones(): void {
    const { _world: world, _numbers: numbers } = this;
    const { bones } = this.rig;
    for (let index = 0; index < bones.length; index++) {
      const { parent, upright } = bones[index]!;
      const own = index * BONE;
      const turn = numbers[own + Of.rotation]!;
      const acrossTurn = (turn + numbers[own + Of.shearX]!) * RADIANS;
      const upTurn = (turn + numbers[own + Of.shearY]!) * RADIANS;
      const cos = Math.cos(acrossTurn);
      const sin = Math.sin(acrossTurn);
      // Hardly any bone is sheared, and these two are dear.
      const isSheared = upTurn !== acrossTurn;
      const scaleX = numbers[own + Of.scaleX]!;
      const scaleY = numbers[own + Of.scaleY]!;
      const a = cos * scaleX;
      const b = sin * scaleX;
      const c = -(isSheared ? Math.sin(upTurn) : sin) * scaleY;
      const d = (isSheared ? Math.cos(upTurn) : cos) * scaleY;
      const x = numbers[own + Of.x]!;
      const y = numbers[own + Of.y]!;
      // The root turns the bones' upward y into the node's downward one.
      const p = parent * 6;
      const root = parent < 0;
      const pa = root ? 1 : world[p]!;
      const pb = root ? 0 : world[p + 1]!;
      const pc = root ? 0 : world[p + 2]!;
      const pd = root ? -1 : world[p + 3]!;
      const to = index * 6;
      world[to] = upright ? a : pa * a + pc * b;
      world[to + 1] = upright ? -b : pb * a + pd * b;
      world[to + 2] = upright ? c : pa * c + pc * d;
      world[to + 3] = upright ? -d : pb * c + pd * d;
      world[to + 4] = pa * x + pc * y + (root ? 0 : world[p + 4]!);
      world[to + 5] = pb * x + pd * y + (root ? 0 : world[p + 5]!);
    }
  }

  private _placeParts(order: readonly number[] | null): void {
    let shown = 0;
    for (let i = 0; i < this._slots.length; i++) {
      const index = order ? order[i]! : i;
      const attachment = this._shown[index]!;
      const color = this._colors[index]!;
      const alpha = attachment ? color[3]! * attachment.color[3]! : 0;
      if (!attachment || alpha <= 0) continue;
      const part = this._slots[index]!;
      part.region = attachment.region;
      part.alpha = alpha;
      part.color = channel(color, attachment, 0) | channel(color, attachment, 1) | channel(color, attachment, 2);
      this._placePart(part.matrix, attachment.matrix, this.rig.slots[index]!.bone * 6);
      this.parts[shown++] = part;
    }
    this.parts.length = shown;
  }

  /** By indexes, since taking a matrix apart all at once makes an object for each of its numbers. */
  private _placePart(into: PosedPart['matrix'], on: Part['matrix'], bone: number): void {
    const world = this._world;
    const wa = world[bone]!;
    const wb = world[bone + 1]!;
    const wc = world[bone + 2]!;
    const wd = world[bone + 3]!;
    into[0] = wa * on[0] + wc * on[1];
    into[1] = wb * on[0] + wd * on[1];
    into[2] = wa * on[2] + wc * on[3];
    into[3] = wb * on[2] + wd * on[3];
    into[4] = wa * on[4] + wc * on[5] + world[bone + 4]!;
    into[5] = wb * on[4] + wd * on[5] + world[bone + 5]!;
  }
}

/** One of red, green and blue, in its place of a colour number. */
function channel(color: readonly number[], attachment: Attachment, index: number): number {
  return Math.round(color[index]! * attachment.color[index]! * 255) << (16 - index * 8);
}
