/*
 * Turns numbers typed into the page's fields into positions of the finger and the tip. The second
 * field decides how they are read: as the id of a button, as the code of a building, or as a plain
 * y coordinate. For the first two the target is looked up, the tip is set off from it by the last
 * two fields, and the numbers are written back, so pressing enter again repeats the same
 * placement.
 */
import type { TextInput } from '../../../../../engine/controls/textInput';
import type { Point } from '../../../../../engine/nodes/node';
import { timers } from '../../../../../engine/time/timers';
import { areaBtnList, TargetFrom } from '../../../../../ui/tables/guideCodes';
import type { xinshouex } from './NewTaskExLayer.page';
import { CountTargetPos, isBuilding, isKnown, scrollToBuilding, shifted } from './targets';

const START = { x: 200, y: 300 };
const FIRST_BUILDING = [11, -60, -120] as const;

/** For who writes steps (`isTeachTest`): the game can be played, and four fields move the finger and the tip. */
export class PlacementAid {
  private readonly page: InstanceType<typeof xinshouex>;
  private readonly inputs: readonly TextInput[];

  constructor(page: InstanceType<typeof xinshouex>) {
    this.page = page;
    this.inputs = [page.ip_finger1, page.ip_finger2, page.ip_tip1, page.ip_tip2];
    for (const input of this.inputs) {
      input.visible = true;
      input.on('enter', this, this.InputChange);
    }
    page.img_bg.mouseEnabled = page.img_click.mouseEnabled = false;
    page.ani_finger.visible = page.img_tip.visible = true;
    this.place(START, START);
    // This comes into effect a frame later, so both stand at START until then, and stay there if
    // the building gives no point.
    this.SetCityPos(...FIRST_BUILDING);
  }

  private InputChange(): void {
    // An empty or unreadable field counts as 0.
    const [x = 0, y = 0, tipX = 0, tipY = 0] = this.inputs.map(({ text }) => Number(text) || 0);
    if (y > TargetFrom.BUTTON) this.SetBtnPos(y, tipX, tipY);
    else if (isBuilding(y)) this.SetCityPos(y % TargetFrom.BUILDING, tipX, tipY);
    else this.place({ x, y }, { x: tipX, y: tipY });
  }
  private SetBtnPos(id: number, tipX: number, tipY: number): void {
    if (!isKnown(areaBtnList, id)) return;
    const point = CountTargetPos(id);
    this.place(point, shifted(point, tipX, tipY));
    this.write(id, id, tipX, tipY);
  }
  private SetCityPos(code: number, tipX: number, tipY: number): void {
    timers.frameOnce(1, this.page, () => {
      const point = scrollToBuilding(code);
      if (!point) return;
      this.place(point, shifted(point, tipX, tipY));
      // InputChange takes the remainder by the same base, so a code below that base comes back
      // unchanged.
      this.write(TargetFrom.BUILDING + code, TargetFrom.BUILDING + code, tipX, tipY);
    });
  }

  private place(finger: Point, tip: Point): void {
    Object.assign(this.page.ani_finger, finger);
    Object.assign(this.page.img_tip, tip);
  }
  private write(...numbers: number[]): void {
    for (const [index, input] of this.inputs.entries()) input.text = `${numbers[index]}`;
  }
}
