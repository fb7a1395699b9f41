/*
 * Draws a hero cell for both pickers, which differ in what a tap does and in whether a hero can be
 * held. showPickable sets each mark outright on every call, so a reused cell carries nothing over
 * from its last row. The pickers keep the choice themselves and pass in just the flags and the
 * tap.
 */
import type { HeroRecord } from '../../../../../../../protocol/messages';
import { RoleShowInfoType } from '../../../../../../core/enums/popups';
import { UIText } from '../../../../../../core/text/UIText';
import type { CellOf } from '../../../../../../engine/controls/list';
import { onGesture } from '../../../../../../ui/parts/controls/onGesture';
import { showOwnHero } from '../../../../../../ui/parts/goods/showRewards';
import { openHeroCard } from '../../../../../../ui/popups/hero/openHeroCard';
import { UI_ZORDER } from '../../../../../../ui/tables/UIConst';
import type { UI_shengxingxuanzhong } from './picker.page';

export type PickerCell<Row> = CellOf<InstanceType<typeof UI_shengxingxuanzhong>['list_array'], Row>;

/**
 * How long a press must last, in milliseconds, before the card opens.
 */
const HOLD_MS = 1000;

function openCard(hero: HeroRecord): void {
  openHeroCard([hero, RoleShowInfoType.TYPE_ALL], UI_ZORDER.ZORDER_1st_UI);
}

/** A hero to choose: a tap is the picker's, a long press opens the card. */
export function showPickable(
  cell: PickerCell<unknown>,
  hero: HeroRecord,
  { chosen, held = false }: { chosen: boolean; held?: boolean },
  tap: () => void,
): void {
  showOwnHero(cell, hero, tap);
  onGesture(cell.img_bg, { hold: () => openCard(hero), holdMs: HOLD_MS });
  // These two undo what the add row of StarUpSelectLayer sets, in case the cell showed it last.
  cell.img_bg.visible = true;
  cell.img_add.visible = false;
  cell.img_select.visible = chosen;
  cell.img_lock.visible = held;
  // Assigning held, not true, also clears the grey of a reused cell. Both images must exist inside
  // img_bg, or the line throws.
  for (const name of ['img_icon', 'img_camp']) cell.img_bg.find(name)!.gray = held;
}

export const chosenText = (chosen: number, most: number) => `${UIText.TEXT_STARUP_INFO2}${chosen}/${most}`;
