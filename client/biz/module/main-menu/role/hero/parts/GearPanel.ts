/*
 * Draws four equipment slots and two jade slots, and wires each tap to the popup or toast that
 * suits the slot's state. Of the two one-key buttons exactly one shows after a draw, chosen by
 * whether the hero is bare or the bag holds something better. The draw also notes when the undress
 * button replaces the dress button, and a tap on undress checks that time before it sends
 * anything. Replies to equipment and jade changes go to the view rather than being handled here.
 */
import { RedPointId } from '../../../../../../../protocol/enums/redPointId';
import { RewardType } from '../../../../../../../protocol/enums/reward';
import { HeroEquipChangeResponse, SoulChangeResponse, type SoulRecord } from '../../../../../../../protocol/messages';
import { CfgUtil } from '../../../../../../core/cfg/CfgUtil';
import { EquipInfoType, EquipSelectMode, HunYuChangeMode, HunYuInfoType } from '../../../../../../core/enums/popups';
import { btnAddClick } from '../../../../../../core/general/widgets/buttons';
import { onTap } from '../../../../../../core/general/widgets/taps';
import { ServiceHub } from '../../../../../../core/hub/ServiceHub';
import { Res } from '../../../../../../core/res/Res';
import { UIText } from '../../../../../../core/text/UIText';
import { format } from '../../../../../../core/utils/string';
import type { Picture } from '../../../../../../engine/nodes/picture';
import { stage } from '../../../../../../engine/nodes/stage';
import { ItemMgr } from '../../../../../../ui/item/ItemMgr';
import { displayComponents } from '../../../../../../ui/reward/displayComponents';
import { UIName } from '../../../../../../ui/tables/UIName';
import { UISkin } from '../../../../../../ui/tables/UISkin';
import { HeroMgr } from '../../HeroMgr';
import type { RoleLayer } from '../RoleLayer';
import type { RoleDetail, RolePanel } from '../RolePanel';

/**
 * Listed in the order of the slots: the entry at index 0 belongs to place 1, the one at index 3 to
 * place 4.
 */
const EQUIP_TIPS = [
  RedPointId.武将_装备_武器,
  RedPointId.武将_装备_头盔,
  RedPointId.武将_装备_战甲,
  RedPointId.武将_装备_护腕,
] as const;
/** Its place among the pictures of empty slots. */
const JADE = 4;

/** No finger that is still tapping taps later. */
const SWAP_MS = 1000;

/** What opens a jade slot, by the hero table's number for it. */
const JADE_LOCKS: Readonly<Record<number, { by: 'level' | 'star'; tip: string; toast: string }>> = {
  1: { by: 'level', tip: '%d级开启', toast: UIText.TEXT_ROLE_HUNYU_INFO1 },
  2: { by: 'star', tip: '%d星解锁', toast: UIText.TEXT_ROLE_HUNYU_INFO2 },
};

/** What the hero wears: equipment with its one-key buttons, and soul jades. */
export class GearPanel implements RolePanel {
  private readonly view: RoleLayer;
  /**
   * Code of the hero drawn last; it keeps a change of hero from counting as a swap of the buttons.
   */
  private drawn = '';
  /** When the button that undresses took the place of the other, under the finger. */
  private swappedAt = 0;

  constructor(view: RoleLayer) {
    this.view = view;
    btnAddClick(view.btn_autoequip, view, view.ButtonAutoEquip);
    btnAddClick(view.btn_unequip, this, this.undress);
  }
  /**
   * Asks for all equipment to be taken off, unless the button has only just appeared. With a swap
   * at 5000, a tap at 5600 is dropped and one at 6000 goes through.
   */
  private undress(): void {
    const { view } = this;
    // The second of two quick taps was meant for the other button.
    if (stage.now - this.swappedAt < SWAP_MS) return;
    HeroMgr.getHeroEquipOffFast({ code: view.roleInfo.code }, view, view.onHeroChanged);
  }

  open(): void {
    const { view } = this;
    const { listenResponse } = ServiceHub.net;
    listenResponse(HeroEquipChangeResponse, { thisObj: view, func: view.onHeroChanged });
    // The jade reply carries the detail in its info field, so it is unpacked here before the view
    // takes it.
    const takeJade = ({ info }: SoulChangeResponse) => view.takeDetail(info);
    listenResponse(SoulChangeResponse, { thisObj: view, func: takeJade, onError: () => {} });
  }

  draw(info: RoleDetail): void {
    const { btn_autoequip, btn_unequip } = this.view;
    // Must be read before drawEquipment, which overwrites this visibility.
    const couldDress = btn_autoequip.visible;
    this.drawEquipment(info);
    const { code } = info.base;
    // Counts as a swap only when the same hero had the dress button before and has the undress
    // button now.
    if (code === this.drawn && couldDress && btn_unequip.visible) this.swappedAt = stage.now;
    this.drawn = code;
    this.drawJades(info);
  }

  private drawEquipment(info: RoleDetail): void {
    const { item_equip1, item_equip2, item_equip3, item_equip4, btn_autoequip, btn_unequip, redTip } = this.view;
    for (const [index, cell] of [item_equip1, item_equip2, item_equip3, item_equip4].entries()) {
      // Places count from 1, while the cells, the red tips and the empty skins count from 0.
      const place = index + 1;
      const id = wornAt(info, place);
      drawSlot(cell, RewardType.TYPE_EQUIP, id, index);
      cell.find('img_red')!.visible = redTip.includes(EQUIP_TIPS[index]!);
      onTap(cell, null, openEquipment, [info, place, id]);
    }
    // Ids of zero or less mean nothing is worn, and an empty list counts as bare too.
    const isBare = info.equips.every((id) => id <= 0);
    // A bare hero keeps the dress button even when the bag has nothing to put on, since there
    // would be nothing to take off.
    btn_autoequip.visible = isBare || canBeBetter(info);
    // It calls only for those who fight.
    btn_autoequip.find('img_red')!.visible = !isBare && EQUIP_TIPS.some((tip) => redTip.includes(tip));
    btn_unequip.visible = !btn_autoequip.visible;
  }

  /**
   * Each slot's lock comes from two fields of the view's current hero row: the kind of lock and
   * the value it asks for. With kind 1 and value 60, a level 59 hero sees the padlock and "60级开启",
   * and at level 60 the slot opens.
   */
  drawJades({ base, soulA, soulB }: RoleDetail): void {
    const { view } = this;
    const row = view.curRoleData;
    const slots = [
      [view.item_soul1, view.img_soullock1, view.lab_soultip1, soulA, row?.soulposition1, row?.soulasever1],
      [view.item_soul2, view.img_soullock2, view.lab_soultip2, soulB, row?.soulposition2, row?.soulasever2],
    ] as const;
    // The zeros stand in when the row or a field is undefined; kind 0 has no entry in JADE_LOCKS,
    // so the slot is hidden.
    for (const [index, [cell, padlock, tip, jade, kind = 0, from = 0]] of slots.entries()) {
      const lock = JADE_LOCKS[kind];
      // A rebirth closes the slot again, but must not shut in the jade that lies there.
      const isLocked = lock !== undefined && !jade && base[lock.by] < from;
      cell.visible = lock !== undefined;
      drawSlot(cell, RewardType.TYPE_魂玉, jade?.dataId ?? 0, JADE);
      padlock.visible = isLocked;
      tip.text = isLocked ? format(lock.tip, from) : '';
      // A locked slot answers a tap with the longer toast text, filled with the same number as the
      // tip; an open one passes its index, counted from 0, and its jade.
      if (isLocked) onTap(cell, null, ServiceHub.ui.floatTips, [format(lock.toast, from)]);
      else onTap(cell, this, this.openJade, [index, jade]);
    }
  }

  private openJade(slot: number, jade: SoulRecord | null): void {
    const { roleInfo } = this.view;
    // A jade with a code opens its info; an empty slot goes straight to the choice of a jade.
    if (jade?.code) ServiceHub.ui.showView(UIName.UI_Name_HunYuInfo, [HunYuInfoType.SLOT, jade, slot, roleInfo]);
    else ServiceHub.ui.showView('HunYuChangeLayer', [HunYuChangeMode.HERO, slot, jade, roleInfo]);
  }
}

const pieceOf = (id: number) => CfgUtil.getJsonDataById(Res.Json.JSON_EquipData, 'id', id);
/**
 * Finds the piece by its position in the table, so the order of ids in equips does not matter.
 * Returns 0 for an empty place, which the callers treat as nothing worn.
 */
const wornAt = ({ equips }: RoleDetail, place: number) =>
  equips.find((worn) => worn > 0 && pieceOf(worn)?.position === place) ?? 0;

/** Whether the bag holds a piece that one key would put on. */
function canBeBetter(info: RoleDetail): boolean {
  // A bag without an entry for equipment counts as empty and gives false.
  return Object.values(ItemMgr.tabItemNumber[RewardType.TYPE_EQUIP] ?? {}).some(({ dataId }) => {
    const piece = pieceOf(dataId);
    if (!piece) return false;
    const worn = pieceOf(wornAt(info, piece.position));
    // Quality decides first, then star, then id, since each `||` moves on only at a difference of
    // 0. A piece of quality 4 and star 3 beats quality 4 and star 2 (0, then 1), but quality 3
    // loses to quality 4 at once (-1), whatever its stars. An equal piece ends at 0 and is no
    // gain.
    return !worn || (piece.quality - worn.quality || piece.star - worn.star || piece.id - worn.id) > 0;
  });
}

/**
 * Shared by equipment and jades; `empty` is the index of the frame skin used when the id is not
 * positive.
 */
function drawSlot(cell: Picture, type: RewardType, id: number, empty: number): void {
  const icon = cell.find<Picture>('img_icon')!;
  icon.visible = id > 0;
  if (id > 0) {
    displayComponents(icon, null, null, null, { type, id });
    return;
  }
  // A cell is reused between draws, so what an earlier piece may have left showing is hidden here.
  cell.find('img_star')!.visible = cell.find('ani_light')!.visible = false;
  cell.find<Picture>('img_frame')!.skin = UISkin.EQUIP_BASE_SKIN[empty]!;
  cell.find<Picture>('img_circle')!.skin = UISkin.COLOR_CIRCLE[0];
}

/**
 * Needs no `this`, as its tap is registered with null; the values it gets are those of the draw
 * that set the tap.
 */
function openEquipment(info: RoleDetail, place: number, id: number): void {
  if (id > 0) ServiceHub.ui.showView(UIName.UI_Name_EquipInfo, [EquipInfoType.SLOT, place, info, id]);
  else ServiceHub.ui.showView('EquipSelectLayer', [EquipSelectMode.PUT_ON, place, info]);
}
