/*
 * Plays one talk of the guide: the table row is flattened into lines, and each line shows its text
 * with the plate and figure of the side that speaks. A tap on the shade or ten seconds without one
 * leads to the next line. After the last line the view clears its timers, arranges the callback
 * and destroys itself. The box may stay hidden at first, until its pictures have loaded, while the
 * talk is already running.
 */
import { CfgUtil } from '../../../../../../core/cfg/CfgUtil';
import { DataEvents } from '../../../../../../core/events/DataEvents';
import { GameEvent } from '../../../../../../core/events/GameEvent';
import { setUICenter } from '../../../../../../core/general/widgets/motion';
import { Res } from '../../../../../../core/res/Res';
import { UIText } from '../../../../../../core/text/UIText';
import { loader } from '../../../../../../engine/loading/loader';
import { picturePages } from '../../../../../../engine/loading/picturePages';
import { stage } from '../../../../../../engine/nodes/stage';
import { timers } from '../../../../../../engine/time/timers';
import { gameview } from '../../../../../../ui/view/gameview';
import { UI_xinshouyindao } from './GameGuideLayer.page';
import type { Talk } from './showGameGuide';

const ATLAS = 'res/atlas/guide_talk.atlas';
const READ_MS = 10_000;
/**
 * The callback comes this long after the end, when the layer has already been destroyed.
 */
const CALL_BACK_MS = 100;

/**
 * The table marks an empty place with -1, as a number or as text. Both become null, and so does a
 * missing entry.
 */
const given = (value: string | number | undefined) => (value === undefined || `${value}` === '-1' ? null : `${value}`);

/**
 * Turns the parallel columns of a row into one list. A place without a speaker is dropped together
 * with its text: the speakers A, -1, B give two lines, with the texts 0 and 2. An unknown id gives
 * no lines.
 */
function linesOf(id: number) {
  const row = CfgUtil.getJsonDataById(Res.Json.JSON_GuideSay, 'id', id);
  if (!row) return [];
  return row.name.flatMap((speaker, i) => {
    const name = given(speaker);
    return name === null ? [] : { name, text: row.tip[i] ?? '', side: row.position[i], picture: given(row.avatar[i]) };
  });
}

/** Heroes speak to the player, line by line. */
@gameview('GameGuideLayer', { manualModal: true })
export class GameGuideLayer extends UI_xinshouyindao {
  private readonly lines: ReturnType<typeof linesOf>;
  /**
   * Fields are set right after `super()` returns, so the page's nodes exist by now, and each
   * figure is wrapped before a line can play on it. The sides 1 and 2 are the values of the
   * table's `position`.
   */
  private readonly speakers = [
    { side: 1, figure: this.portrait('ani_left'), plate: this.img_title_left, label: this.lab_name_left },
    { side: 2, figure: this.portrait('ani_right'), plate: this.img_title_right, label: this.lab_name_right },
  ];
  private readonly callBack: () => void;
  private index: number;

  constructor([id, target, callback, isEnd = false]: Talk) {
    super();
    this.lines = linesOf(id);
    // With three lines and `isEnd` the talk starts at index 2, and one tap ends it. An empty talk
    // gives 0 or -1; neither finds a line, so it finishes as soon as it awakes.
    this.index = isEnd ? this.lines.length - 1 : 0;
    // The timer is the target's: one that is gone by then hears nothing.
    this.callBack = () => target && callback && timers.once(CALL_BACK_MS, target, callback);
    this.lab_hint.text = UIText.TEXT_GUIDE_INFO2;
    this.imgbg.alpha = 0.5;
    this.imgbg.on('click', this, this.nextLine);
    DataEvents.on(GameEvent.Event_RESIZE, this, this.reCenter);
    this.reCenter();
  }
  override onAwake(): void {
    this.ani_hint.play(0, true);
    this.showLine();
    void this.awaitPaper();
  }

  /** Without the scroll that they stand on, the words could hardly be read on a slow line. */
  private async awaitPaper(): Promise<void> {
    const pages = picturePages([ATLAS]);
    // The length is checked because `every` is true of an empty list, which would show the box
    // with no page known.
    this.box_talk.visible = pages.length > 0 && pages.every((page) => loader.get(page));
    if (this.box_talk.visible) return;
    await loader.load(ATLAS);
    // The pages are asked for again after the atlas has loaded, since the first list may have been
    // empty.
    await loader.load(picturePages([ATLAS]));
    // The player may have tapped through the talk during the loading, and then the view is gone.
    if (!this.destroyed) this.box_talk.visible = true;
  }

  /** It takes a skeleton as well as frames. */
  private portrait(varName: 'ani_left' | 'ani_right') {
    CfgUtil.wrapAni(this[varName], { thisObj: this, varName });
    return this[varName];
  }
  /**
   * The shade follows the real stage, which can be taller than the page, for instance 1280 against
   * 1136. Runs once at the start and again at every resize.
   */
  private reCenter(): void {
    this.imgbg.setSize(stage.width, stage.height);
    setUICenter(this);
  }

  /**
   * Serves both the tap and the timer. The index may step past the last line; `showLine` takes
   * that as the end.
   */
  private nextLine(): void {
    this.index++;
    this.showLine();
  }
  private showLine(): void {
    const line = this.lines[this.index];
    if (!line) {
      this.finish();
      return;
    }
    this.html_text.innerHTML = line.text;
    // Both sides are set for each line, so whatever the last speaker left is cleared. For side 2
    // with a picture, the right plate and figure appear and the left ones vanish. A line without a
    // picture keeps its plate and name but shows no figure.
    for (const { side, figure, plate, label } of this.speakers) {
      plate.visible = side === line.side;
      label.text = plate.visible ? line.name : '';
      figure.visible = plate.visible && line.picture !== null;
      if (!figure.visible) continue;
      figure.source = line.picture ?? '';
      figure.play('ani_stand', true);
    }
    timers.once(READ_MS, this, this.nextLine);
  }
  /**
   * Clearing comes first so that a pending ten-second timer cannot call `nextLine` on a destroyed
   * view. The callback's timer belongs to the target, so it is not among those cleared here.
   */
  private finish(): void {
    timers.clearAll(this);
    this.callBack();
    this.destroy();
  }
}
