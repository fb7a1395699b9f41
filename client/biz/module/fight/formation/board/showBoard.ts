/** Draws the slots and the two cards of the part `formationBoard`. */
import type { ShenqiRecord } from '../../../../../../protocol/messages';
import { CfgUtil } from '../../../../../core/cfg/CfgUtil';
import { GameConfig } from '../../../../../core/config/GameConfig';
import { getStarShow, setLabHeroLevel } from '../../../../../core/general/widgets/heroLook';
import { Res } from '../../../../../core/res/Res';
import type { Skeleton } from '../../../../../engine/animation/skeleton';
import type { Node } from '../../../../../engine/nodes/node';
import type { Picture } from '../../../../../engine/nodes/picture';
import type { Label } from '../../../../../engine/text/label';
import { fitFigure } from '../../../../../ui/parts/heroes/fitFigure';
import { UISkin } from '../../../../../ui/tables/UISkin';
import { fenxiJiban } from '../../ctrl/campBonds';
import { campIconOf, campsOf, HERO_FIELDS, heroRowOf, isFilled, type SlotEntry } from '../formatRecord';
import type { BoardPage } from './BoardPage';

/** From a hero's feet up to the name of the one above. */
const HEADROOM = 124;
const GAIN = '#a8f078';
const NO_GAIN = '#c8bcc8';

/** The nodes of the six slots, in their order. */
export const placesOf = ({ box_slots }: BoardPage): Node[] =>
  HERO_FIELDS.map((_, index) => box_slots.find(`slot${index + 1}`)!);

/** All of a slot that belongs to its hero. */
export const heroOn = (slot: Node): Node => slot.find('box_hero')!;

/**
 * An empty entry only hides the hero's box, so the old texts and pictures stay in it until a
 * filled entry overwrites them. The element icon lies outside that box and is set for empty slots
 * too. A hero missing from the table is drawn without figure or name.
 */
export function showSlot(slot: Node, entry: SlotEntry): void {
  slot.find('img_element')!.visible = GameConfig.needSanxiao === true;
  const hero = heroOn(slot);
  hero.visible = isFilled(entry);
  if (!isFilled(entry)) return;
  const row = heroRowOf(entry.dataId);
  const figure = hero.find<Skeleton>('sk_hero')!;
  figure.source = row?.animation ?? '';
  fitFigure(figure, HEADROOM);
  hero.find<Picture>('img_camp')!.skin = UISkin.CAMP_TYPE[row?.power ?? 0] ?? '';
  hero.find<Label>('lab_name')!.text = row?.name ?? '';
  getStarShow(hero.find<Picture>('img_star')!, entry.star);
  setLabHeroLevel(hero.find<Label>('lab_lv')!, entry, { str: 'Lv.' });
}

/**
 * With allCamps left out, campIconOf uses its own default of five. Camps 1, 4, 4, 2 show icon 4,
 * the only camp that repeats; 2, 5, 5, 2 show icon 8.
 */
export function showBonds({ img_bond, lab_bond }: BoardPage, slots: readonly SlotEntry[], allCamps?: number): void {
  const camps = campsOf(slots);
  img_bond.skin = UISkin.CAMP_TYPE[campIconOf(camps, allCamps)]!;
  const bonds = fenxiJiban(camps);
  const gain = (name: string, value: 'attack' | 'life') => {
    // Adds up one kind of gain over the active bonds: 10 and 5 become +15%. A sum of zero gives no
    // line, and if neither kind has a line the fallback text appears.
    const percent = bonds.reduce((sum, bond) => sum + bond[value], 0);
    return percent > 0 ? [`${name}+${percent}%`] : [];
  };
  lab_bond.text = [...gain('攻击', 'attack'), ...gain('生命', 'life')].join('\n') || '未激活';
  lab_bond.color = bonds.length > 0 ? GAIN : NO_GAIN;
}

/**
 * The code is looked up among the owned artifacts, then its dataId in the weapon table. If either
 * step finds nothing, the card shows its empty picture and the prompt, so an empty owned list
 * clears it.
 */
export function showArtifact(page: BoardPage, code: string, owned: readonly ShenqiRecord[]): void {
  const artifact = owned.find((one) => one.code === code);
  const row = artifact && CfgUtil.getJsonDataById(Res.CONFIG.WEAPON, 'id', artifact.dataId);
  page.img_shenqi.skin = row?.icon ?? '';
  page.img_shenqiLight.visible = Boolean(row);
  page.img_shenqiEmpty.visible = !row;
  page.lab_shenqi.text = row?.name ?? '选择神器';
}
