/*
 * Draws one storey of the tower list and reports clicks on it. The list calls setData for a cell,
 * which picks the background and, for a real floor, lets stateOf decide what is seen: guardian,
 * lock or passed mark, fight button, sweep button. Clicks change nothing here; they go out on
 * SystemEvents with the row or its index, and the tower view acts on them. A cell can be given
 * another row later, so each drawing sets parts both on and off.
 */
import { SystemEvents } from '../../../../core/events/SystemEvents';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import { classes } from '../../../../engine/base/classes';
import type { CellOf } from '../../../../engine/controls/list';
import { Script } from '../../../../engine/nodes/script';
import { showItem } from '../../../../ui/parts/goods/showRewards';
import { fitFigure } from '../../../../ui/parts/heroes/fitFigure';
import { itemRender } from '../../../common/component/itemRender';
import { showFigure } from '../../main-menu/role/showFigure';
import type { XiuLianTaLayer } from '../XiuLianTaLayer';
import { type Floor, type Storey, stateOf, type TowerState, XltFloorEvent } from './floors';

const PRESSED = 1.3;
/** Where the guardian stands, between the reward and the power. */
const DOOR = { width: 190, height: 140 };

/** A storey in the tower's list. It tells the tower view what the player wants of it. */
@itemRender
export class XltFloorCtrl extends Script {
  static readonly FLOOR_CONFIG = {
    fir: 'res/ui/xiulianta_ta0.png',
    sec: 'res/ui/xiulianta_ta0a.png',
    end: 'res/ui/xiulianta_ta2.png',
    other: 'res/ui/xiulianta_ta1.png',
  };

  /**
   * Read by the handlers at the moment of the click, not kept from onAwake, as the row of a cell
   * can change. With declare the class sets no initial value of its own.
   */
  declare data: Storey | undefined;
  declare idx: number;

  private get cell() {
    return this.owner as CellOf<XiuLianTaLayer['list_floor'], Storey>;
  }

  override onAwake(): void {
    // The handlers are attached once for the life of the cell, not at each drawing.
    const { img_plate, img_look, btn_fight, btn_sweep } = this.cell;
    const scale = (to: number) => () => Object.assign(img_look, { scaleX: to, scaleY: to });
    // A finger may leave the plate before it is lifted; without 'out' the glass would stay
    // enlarged.
    img_plate.on('down', this, scale(PRESSED)).on('up', this, scale(1)).on('out', this, scale(1));
    img_plate.on('click', this, this.askForDetail);
    btnAddClick(btn_fight, this, () => SystemEvents.event(XltFloorEvent.CHALLENGE, { fdata: this.data }));
    btnAddClick(btn_sweep, this, () => SystemEvents.event(XltFloorEvent.SWEEP, { fdata: this.data }));
  }

  setData(row: Storey, _index: number): void {
    const { img_floor, box_floor } = this.cell;
    // Real floors have no floorType and take the skin under 'other'.
    img_floor.skin = XltFloorCtrl.FLOOR_CONFIG[row.floorType ?? 'other'];
    box_floor.visible = !row.floorType;
    if (!row.floorType) this.showFloor(row);
  }

  /**
   * With 42 floors passed, floor 42 can be swept, 43 is faced and can be fought, 44 is locked, and
   * 41 is merely passed. At the very top one floor is both faced and passed: the guardian stands
   * there, but the button is for sweeping.
   */
  private showFloor(floor: Floor): void {
    const { cell } = this;
    const { facing, passed, locked, canFight, canSweep } = stateOf(floor);
    cell.lab_floor.text = format(UIText.TEXT_XIULIANTA_LAB_1, floor.level);
    cell.img_look.visible = !locked;
    cell.sk_enemy.visible = facing;
    if (facing) {
      showFigure(cell.sk_enemy, floor.main);
      fitFigure(cell.sk_enemy, DOOR.height, DOOR.width);
    } else cell.sk_enemy.source = '';
    // The floor to be fought shows neither mark, so the skin set for it next is not seen.
    cell.img_status.visible = passed || locked;
    cell.img_status.skin = passed ? 'tongyong/img_yitongguan.png' : 'tongyong/img_suo.png';
    cell.btn_fight.visible = cell.box_power.visible = cell.box_first.visible = canFight;
    if (canFight) {
      cell.lab_power.text = `${floor.dps}`;
      showItem(cell.box_first, floor.firstRewardValue[0]!);
    }
    // Comes before showSweeps, which may hide box_sweep again. The button stays even then, and a
    // click on it gets the tip from the tower view.
    cell.btn_sweep.visible = cell.box_sweep.visible = canSweep;
    if (canSweep && floor.mainInfo) this.showSweeps(floor.mainInfo);
  }
  /**
   * With no free sweep, two purchases and a price of 30, the tag reads 30 beside the gem, moved by
   * 16 to make room for it. With one free sweep it tells that number, centred and without the gem.
   */
  private showSweeps({ times, buytimes, buycost }: TowerState): void {
    const { box_sweep, img_cost, lab_sweep } = this.cell;
    const isPaid = times <= 0;
    box_sweep.visible = !isPaid || buytimes > 0;
    img_cost.visible = isPaid;
    lab_sweep.centerX = isPaid ? 16 : 0;
    lab_sweep.text = isPaid ? `${buycost} ${UIText.TEXT_XIULIANTA_LAB_5}` : format(UIText.TEXT_XIULIANTA_LAB_3, times);
  }

  private askForDetail(): void {
    // The state is worked out again from the row, so a floor unlocked since onAwake answers.
    // Ornaments and locked floors stay silent.
    if (!this.data || this.data.floorType) return;
    const { locked, canSweep } = stateOf(this.data);
    if (!locked) SystemEvents.event(XltFloorEvent.CHECK_FLOOR_DETAIL, { idx: this.idx, canSweep });
  }
}

// Pages name it by its path.
classes.add('biz/module/xiulianta/components/XltFloorCtrl', XltFloorCtrl);
