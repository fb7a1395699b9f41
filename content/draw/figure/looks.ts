/** Reads the lines of heroLooks.ts. */
import type { BuildName } from './builds';
import { type CampLooks, campLooks } from './heroLooks';
import type { Look } from './look';

/** The words of a line's last column that mean another field. */
const renamed: Readonly<Record<string, keyof Look>> = { back: 'backItem' };
const colourFields = ['hair', 'skin', 'fur', 'eyes', 'cape', 'metal', 'horn', 'tail', 'wing', 'hat2', 'earColor'];
const isColour = (field: string) => colourFields.includes(field) || field === 'lowerColor';

/** "e96" is #ee9966. */
const full = (digits: string) =>
  /^[0-9a-f]{3}$/.test(digits) ? `#${[...digits].map((digit) => digit + digit).join('')}` : digits;
const some = (word: string | undefined) => (word === undefined || word === '-' ? undefined : word);

/**
 * Columns are split by `|` and their words by spaces, so a name cannot contain a space and the
 * order of words matters. A missing last column is allowed; the other four are not checked.
 */
function lookOf(line: string, camp: number, id: number, usual: CampLooks): Look {
  const [who, form, hair, colours, more = []] = line.split('|').map((column) => column.trim().split(/\s+/));
  const [name = '', sexAndDuty = ''] = who!;
  const [main, second, accent] = colours!.map(full);
  const said: Partial<Record<string, string>> = {};
  // The filter drops the empty word that a blank last column leaves.
  for (const word of more.filter(Boolean)) {
    const [field = '', value = ''] = word.split('=');
    // A bare word such as `old` is stored as an empty string, which still counts as said. A `-`
    // stores undefined under its key, and that later clears the default.
    said[renamed[field] ?? field] = isColour(field) ? full(value) : some(value);
  }
  const female = sexAndDuty.startsWith('f');
  const build = form![0] as BuildName;
  /** Small differences that nobody has to write down. */
  const pick = <T>(list: readonly T[], spread: number) => list[(id * spread + Math.floor(id / 1000)) % list.length]!;
  // A spread should share no factor with the length of its list, or neighbouring ids skip some
  // entries. Repeated entries come up more often.
  const bySex = <T>(women: readonly T[], womenSpread: number, men: readonly T[], menSpread: number) =>
    female ? pick(women, womenSpread) : pick(men, menSpread);
  const heavy = build === 'broad' || build === 'giant';
  const jaw = () => {
    if (female) return pick(['', 'child', 'sharp'], 5);
    if (build === 'child') return 'child';
    return heavy ? 'square' : pick(['', 'sharp', 'square'], 5);
  };
  const hat = some(hair![2]);
  // Headgear that matches keeps the face turned at least 5 points to the negative side. Id 1002
  // picks (7014 + 1) % 4 = 3, so 2, which becomes -5 under a helm.
  const turn = Math.min(pick([-16, -10, -4, 2], 7), /helm|pot|hood|pheasant/.test(hat ?? '') ? -5 : 2);
  const fur = said.fur ?? usual.skin;
  // Order matters here: `said` overrides the defaults above it, and the fields below override
  // `said`. For a beast the skin becomes the fur, even if the line names a skin.
  return {
    id,
    name,
    camp,
    female,
    duty: sexAndDuty.slice(1),
    build,
    wear: form![1]!,
    weapon: form![2]!,
    skin: usual.skin,
    metal: usual.metal,
    main: main!,
    second: second!,
    accent: accent!,
    front: some(hair![0]),
    back: some(hair![1]),
    hat,
    eyes: pick(usual.eyes, 3),
    hair: pick(usual.hair, 5),
    brow: bySex(['soft', 'calm', 'soft', 'sad'], 3, ['calm', 'fierce', 'calm'], 7),
    eye: bySex(['round', 'big', 'sly', 'round', 'sharp'], 3, ['sharp', 'narrow', 'sharp', 'sly', 'sharp'], 7),
    jaw: jaw(),
    mouth: bySex(['smile', 'calm', 'pout', 'smirk'], 5, ['calm', 'stern', 'smirk', 'smile'], 5),
    turn,
    tilt: ((id * 5) % 4) * 2 - 3,
    ...said,
    fur,
    old: build === 'old' || said.old !== undefined,
    ...(said.beast ? { skin: fur } : {}),
  };
}

/**
 * Ids come from position: the first line of the first camp is 1001. Moving or inserting a line
 * shifts the ids after it in that camp, and with them the picked faces.
 */
export const looks: readonly Look[] = campLooks.flatMap((usual, place) =>
  usual.heroes
    .trim()
    .split('\n')
    .map((line, i) => lookOf(line, place + 1, (place + 1) * 1000 + i + 1, usual)),
);

/**
 * If two lines share a name, the later one is found here.
 */
const byName = new Map(looks.map((look) => [look.name, look]));

export function lookNamed(name: string): Look {
  const look = byName.get(name);
  if (!look) throw new Error(`Nobody has drawn "${name}" yet: add a line to heroLooks.ts.`);
  return look;
}
