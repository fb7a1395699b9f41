/** How the artifact formation draws its slots, and the artifacts to choose from. */
import { UIText } from '../../../../../core/text/UIText';
import { format } from '../../../../../core/utils/string';
import type { CellOf } from '../../../../../engine/controls/list';
import type { Node } from '../../../../../engine/nodes/node';
import type { Picture } from '../../../../../engine/nodes/picture';
import type { Label } from '../../../../../engine/text/label';
import { tweens } from '../../../../../engine/time/tweens';
import { skillRow } from '../artifactSkill';
import { ShenqiMgr } from '../ShenqiMgr';
import { levelsOf, type ShenqiEntry } from '../shenqiTables';
import { showArtifactCell } from '../showArtifactCell';
import type { ShenQiFormationLayer } from './ShenQiFormationLayer';

export interface Choice extends ShenqiEntry {
  isActive: boolean;
  /**
   * Whether it is in the lineup being edited, saved or not.
   */
  isFormat: boolean;
  /** The other squad of the Central Plains that holds it, or -1. */
  teamIndex: number;
}
export type ChoiceCell = CellOf<ShenQiFormationLayer['list_shenqi'], Choice>;

/** Artifact ids by slot; a drag can leave a gap. */
export type Lineup = (number | undefined)[];

const LANDING_MS = 200;

export const iconOf = (slot: Node) => slot.find<Picture>('img_icon')!;

/**
 * Draws every slot from the lineup. `round` adds up the costs from left to right, so each slot
 * shows when its artifact acts: costs of 3, 2 and 3 give rounds 3, 5 and 8. A gap adds nothing. A
 * locked slot shows the level that opens it.
 */
export function showSlots(slots: readonly Node[], lineup: Lineup, openCount: number): void {
  let round = 0;
  for (const [index, slot] of slots.entries()) {
    // The rows of this table count from 1, the slots from 0. A slot without a row is hidden
    // altogether.
    const entrance = ShenqiMgr.getCfg(index + 1, 'WEAPON_ENTER');
    slot.visible = entrance !== undefined;
    if (!entrance) continue;
    const cfg = lineup[index] ? ShenqiMgr.getCfg(lineup[index]) : undefined;
    const isOpen = index < openCount;
    const lockText = isOpen ? '' : format(UIText.TEXT_SHENQI_INFO_8, entrance.lv);
    round += cfg?.consume ?? 0;
    Object.assign(iconOf(slot), { visible: cfg !== undefined, skin: cfg?.bigIcon ?? '' });
    slot.find('img_add')!.visible = isOpen && !cfg;
    slot.find('img_lock')!.visible = !isOpen;
    slot.find<Label>('lab_cost')!.text = `${cfg?.consume ?? 0}`;
    slot.find<Label>('lab_round')!.text = cfg ? format(UIText.TEXT_SHENQI_INFO_9, round) : lockText;
  }
}

/** The slot's artifact comes down on its stand. */
export function playLanding(slot: Node): void {
  const icon = iconOf(slot);
  // The tween ends at the scale it finds, so a landing that starts during another must first stop
  // that one and go back to 1; otherwise the icon would stay too large.
  tweens.clearAll(icon);
  icon.scaleX = icon.scaleY = 1;
  tweens.from(icon, { scaleX: 1.5, scaleY: 1.5 }, LANDING_MS);
}

/**
 * Chosen ones first, then owned before not owned, then free ones before those held by another
 * squad, then by rising quality. A difference of 0 passes on to the next test, and the id settles
 * what is left.
 */
export const byChoiceOrder = (a: Choice, b: Choice): number =>
  Number(b.isFormat) - Number(a.isFormat) ||
  Number(b.isActive) - Number(a.isActive) ||
  Number(a.teamIndex >= 0) - Number(b.teamIndex >= 0) ||
  a.cfg.quality - b.cfg.quality ||
  a.cfg.id - b.cfg.id;

export function showChoice(cell: ChoiceCell): void {
  const { cfg, isActive, isFormat, teamIndex } = cell.dataSource;
  const { star } = levelsOf(cell.dataSource);
  // The skill can change with the stars. An artifact that is not owned counts as having one star,
  // and where no row exists for the star, the artifact's own row supplies the skill.
  const { skillId } = ShenqiMgr.getWeaponCultureCfg(cfg.id, star) ?? cfg;
  showArtifactCell(cell.img_card, cell.dataSource);
  cell.lab_name.text = cfg.name;
  cell.lab_cost.text = `${cfg.consume}`;
  cell.lab_skill.text = skillRow(skillId)?.name ?? '';
  cell.img_format.visible = isFormat;
  cell.img_cover.visible = !isActive;
  cell.img_team.visible = teamIndex >= 0;
  // At -1 there is no title, so the label is emptied; cells are reused and would otherwise keep an
  // old text.
  cell.lab_team.text = UIText.TEXT_BUZHEN_TITLES[teamIndex] ?? '';
}
