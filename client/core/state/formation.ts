import type { FormatRecord, HeroRecord } from '../../../protocol/messages';

type ArtifactSlot = 'NB1' | 'NB2' | 'NB3';
type Slot = keyof FormatRecord;

/** Who stands where: heroes in the six positions, the codes of artifacts in their three slots. */
export type Formation = { [S in Slot]?: S extends ArtifactSlot ? string : HeroRecord };

const ARTIFACT_SLOTS: readonly string[] = ['NB1', 'NB2', 'NB3'] satisfies ArtifactSlot[];

/** Brings a formation to what the server has stored. Slots that the record leaves out keep what they hold. */
export function fillFormation(formation: Formation, record: Partial<FormatRecord>, heroes: HeroRecord[]): void {
  // Those in the formation first, so that the search ends early.
  heroes.sort((a, b) => Number(b.duty) - Number(a.duty));
  const slots = new Map<string, Slot>();
  for (const [slot, code] of Object.entries(record) as [Slot, string | undefined][]) {
    if (!code) delete formation[slot];
    else if (ARTIFACT_SLOTS.includes(slot)) formation[slot as ArtifactSlot] = code;
    else slots.set(code, slot);
  }
  let left = slots.size;
  for (const hero of heroes) {
    if (left === 0) return;
    const slot = slots.get(hero.code);
    if (slot) {
      formation[slot as Exclude<Slot, ArtifactSlot>] = hero;
      left--;
    } else {
      console.error('[player]', '武将编码/阵容位置不存在', { slots, hero });
    }
  }
}

export function heroesOf(formation: Formation): HeroRecord[] {
  return Object.values(formation).filter((entry) => typeof entry !== 'string');
}

/** The slot a hero stands in. */
export function slotOf(formation: Formation, heroCode: string): Slot | undefined {
  const entry = Object.entries(formation).find(([, hero]) => typeof hero !== 'string' && hero.code === heroCode);
  return entry?.[0] as Slot | undefined;
}
