/** From bones, drawn parts and clips to the two files of a skeleton. */
import type { AttachmentFile, SkeletonFile } from '../../client/engine/animation/skeletonFile';
import type { Bone, Part } from '../draw/figure/rig';
import { raster } from '../draw/raster';
import { kept, nameOf, nameOfFiles } from '../kept';
import type { Clip } from './clip';
import { cut, type Piece } from './cut';
import { clipFile } from './write';

export interface SkeletonPart extends Part {
  /** Light: it brightens what lies behind it. */
  add?: boolean;
  /** Soft pictures need fewer pixels: 0.3 is a third of the others'. */
  detail?: number;
}

export interface Puppet {
  /** Parents stand before their children. */
  bones: readonly Bone[];
  /**
   * Their z decides what covers what, not their place in this list.
   */
  parts: readonly SkeletonPart[];
  clips: Readonly<Record<string, Clip>>;
  /** Units of the skeleton for each drawing unit. */
  unit: number;
  /** Pixels for each unit of the skeleton. */
  scale: number;
}

/**
 * Two decimals keep the data short; it is applied after multiplying by the unit, so the precision
 * is that of the skeleton's units.
 */
const round = (value: number) => Number(value.toFixed(2));

/** The bones that carry something, and their parents. */
function carryingBones({ bones, parts }: Puppet): Set<string> {
  // The root is kept even when no part hangs on it, because clipFile writes a line for it in every
  // clip.
  const carrying = new Set(['root', ...parts.map((part) => part.bone)]);
  // Going backwards meets a child before its parent, so a single pass marks whole chains: with
  // root, arm, hand and a part on the hand, the hand marks the arm and the arm marks the root.
  // With a child listed before its parent, the chain above that parent could be missed.
  for (const { name, parent } of [...bones].reverse()) if (parent && carrying.has(name)) carrying.add(parent);
  return carrying;
}

/** The way from a puppet to its files. */
const WAY = nameOfFiles(
  'content/draw/raster.ts',
  ...['skeleton', 'cut', 'write', 'clip'].map((name) => `content/skeleton/${name}.ts`),
);

interface SkeletonFiles {
  data: string;
  picture: Buffer;
}

/**
 * Asks for the two files separately, under names that share one key made from the tools' sources
 * and the puppet. If both have to be made, they still come from a single drawing.
 */
export async function skeletonFiles(puppet: Puppet): Promise<SkeletonFiles> {
  const name = `skeletons/${nameOf(WAY, JSON.stringify(puppet))}`;
  let made: Promise<SkeletonFiles> | undefined;
  // Remembers the promise rather than the result, so the second maker joins the drawing that the
  // first one began.
  const make = () => (made ??= draw(puppet));
  const data = await kept(`${name}.json`, async () => Buffer.from((await make()).data));
  return { data: data.toString(), picture: await kept(`${name}.webp`, async () => (await make()).picture) };
}

/**
 * Cuts the distinct drawings into one picture, then describes bones, slots, attachments and clips
 * around the regions that came back. What has no region gets no attachment, and what has no
 * attachment gets no slot or keys.
 */
async function draw(puppet: Puppet): Promise<SkeletonFiles> {
  const { unit, scale } = puppet;
  // Sorts a copy, so the puppet stays as it was given; parts with equal z keep the order of their
  // list.
  const parts = [...puppet.parts].sort((a, b) => a.z - b.z);
  /** Equal drawings share one region. */
  const pieces = new Map<string, Piece & { name: string }>();
  // The part's own drawing goes under the part's name, and the alternatives under theirs. Both
  // loops below must use these same names to find their regions again.
  const picturesOf = ({ name, svg, alternatives }: SkeletonPart) =>
    Object.entries({ ...(svg && { [name]: svg }), ...alternatives });
  for (const part of parts)
    for (const [name, svg] of picturesOf(part))
      if (!pieces.has(svg)) {
        // An alternative gets the part's name in front, so that two parts may both have one called
        // shut: eyes-shut and mask-shut.
        const own = name === part.name ? name : `${part.name}-${name}`;
        // With unit 1, scale 2 and detail 0.3 a drawing unit gets 0.6 pixels. When parts share a
        // drawing, the first in drawing order decides its name and detail.
        pieces.set(svg, { name: own, svg, scale: unit * scale * (part.detail ?? 1) });
      }
  const { picture, regions } = await cut([...pieces.values()]);
  // The regions are matched to the pieces by index, so both must come from the same order of the
  // map.
  const places = new Map([...pieces.values()].map((piece, i) => [piece.svg, { name: piece.name, region: regions[i] }]));

  const skin: Record<string, Record<string, AttachmentFile>> = {};
  for (const part of parts)
    for (const [name, svg] of picturesOf(part)) {
      const { name: path, region } = places.get(svg)!;
      if (!region) continue;
      // The window begins at its upper left corner with y down, while an attachment is placed by
      // its centre with y up. A window of 10, 20, 40, 30 at unit 1 gives x 30 and y -35.
      const [x, y, width, height] = region.window;
      // An attachment names its region in path when the two names differ, as for alternatives and
      // for parts that share a drawing.
      (skin[part.name] ??= {})[name] = {
        ...(path !== name && { path }),
        x: round((x + width / 2) * unit),
        y: round(-(y + height / 2) * unit),
        width: round(width * unit),
        height: round(height * unit),
      };
    }

  const carrying = carryingBones(puppet);
  const shown = new Set(Object.keys(skin));
  // Values of zero are left out to keep the data small. A hidden part keeps its slot but starts
  // without an attachment, so that a clip can show it later.
  const file: SkeletonFile = {
    bones: puppet.bones
      .filter((bone) => carrying.has(bone.name))
      .map(({ name, parent, x, y, rotation }) => ({
        name,
        ...(parent && { parent }),
        ...(x && { x: round(x * unit) }),
        ...(y && { y: round(y * unit) }),
        ...(rotation && { rotation: round(rotation) }),
      })),
    slots: parts
      .filter((part) => shown.has(part.name))
      .map(({ name, bone, hidden, add }) => ({
        name,
        bone,
        ...(!hidden && { attachment: name }),
        ...(add && { blend: 'additive' }),
      })),
    skins: { default: skin },
    animations: Object.fromEntries(
      Object.entries(puppet.clips).map(([name, clip]) => [name, clipFile(clip, unit, carrying, shown)]),
    ),
    regions: Object.fromEntries(
      [...places.values()].flatMap(({ name, region }) => (region ? [[name, region.place]] : [])),
    ),
  };
  const { image } = await raster(picture);
  return {
    data: JSON.stringify(file),
    picture: await image.webp({ quality: 78, alphaQuality: 85, effort: 5 }).toBuffer(),
  };
}
