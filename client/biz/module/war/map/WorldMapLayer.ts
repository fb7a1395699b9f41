/*
 * Fills the world map from the player's current stage and the chapter table, then answers taps on
 * chapters. The constructor writes names and marks, selects the current chapter and scrolls to it
 * without a tween; later taps change just the selected mark and the two texts. While the map is
 * open it also hides the game layer, and on closing it undoes that if it was the one that hid it.
 */
import { CfgTables } from '../../../../core/cfg/CfgTables';
import { Res } from '../../../../core/res/Res';
import { GameData } from '../../../../core/state/GameData';
import { UIText } from '../../../../core/text/UIText';
import { loader } from '../../../../engine/loading/loader';
import type { Node } from '../../../../engine/nodes/node';
import type { Label } from '../../../../engine/text/label';
import { tweens } from '../../../../engine/time/tweens';
import { openInfo } from '../../../../ui/helper/infoButtons';
import { gameview } from '../../../../ui/view/gameview';
import { currentStage } from '../progress';
import { UI_worldMap } from './WorldMapLayer.page';

const MOVE_MS = 300;
/** How far the crossed swords reach below their middle. */
const SWORDS_HILT = 26;

const chapterRow = (id: number) => CfgTables.getTable(Res.Json.JSON_world).getCfg(id);

/** The chapters of the campaign along a painted scroll: which are conquered, where the player fights, what lies ahead. */
@gameview('WorldMapLayer', { isRootView: true })
export class WorldMapLayer extends UI_worldMap {
  /**
   * The chapter of the current stage, or 1 when there is no stage. It is read once, so the marks
   * do not follow progress made while the map is open.
   */
  private readonly current = currentStage()?.state ?? 1;
  private selectedMark: Node | undefined;
  /**
   * True while this view owes the game layer its visibility.
   */
  private hidesGame = false;

  constructor() {
    super();
    openInfo(this, this.btn_help);
    this.panel_map.paintsAhead = true;
    this.lab_position.text = UIText.TEXT_WORLD_TEXT_LAB + (currentStage()?.name ?? '');
    // Ids run from 1 to the number of chapters on the page. With 5 as the current chapter, 1 to 4
    // count as conquered and 5 does not.
    for (let id = 1; id <= this.box_chapters.children.length; id++) {
      const image = this.imageOf(id);
      image.find<Label>('lab_name')!.text = chapterRow(id)?.statename ?? '';
      image.find('img_sel')!.visible = id < this.current;
      image.on('click', this, () => this.select(id));
    }
    const { x, y } = this.imageOf(this.current);
    Object.assign(this.ani_fight, { x, y: y - SWORDS_HILT });
    this.select(this.current);
    this.moveToChapter(this.current, 0);
  }

  /** Its background covers the campaign, whose fighters need not be drawn meanwhile. */
  override onOpened(): void {
    // Until the background is there the game would leave a hole behind the map, so hiding waits
    // for it. If the map closes before the image arrives, nothing is hidden, as no later close
    // would show the game again.
    if (loader.frame(this.img_back.skin)) this.hideGame();
    else void loader.load(this.img_back.skin).then(() => this.isOpend && this.hideGame());
  }
  private hideGame(): void {
    const game = GameData.gameLayer;
    // A layer that is already hidden was hidden by someone else, and closing this map must not
    // show it.
    this.hidesGame = game?.visible ?? false;
    if (game) game.visible = false;
  }
  override onClosed(): void {
    if (GameData.gameLayer && this.hidesGame) GameData.gameLayer.visible = true;
  }

  moveToChapter(id: number, ms = MOVE_MS): void {
    this.panel_map.refresh();
    const bar = this.panel_map.hScrollBar;
    // The scroll value is the left edge of what is seen: a chapter at x 900 in a panel of 640
    // gives 580. One near the left end gives a negative number, which is handed to the bar as it
    // is.
    const value = this.imageOf(id).x - this.panel_map.width / 2;
    // A tween still under way would go on writing its own values over the new one.
    tweens.clearAll(bar);
    if (ms > 0) tweens.to(bar, { value }, ms);
    else bar.value = value;
  }

  /**
   * Keeps at most one chapter marked by hiding the previous mark first, which also makes a second
   * tap on the same chapter harmless. A chapter without a row gets empty texts.
   */
  private select(id: number): void {
    if (this.selectedMark) this.selectedMark.visible = false;
    this.selectedMark = this.imageOf(id).find('img_sel2')!;
    this.selectedMark.visible = true;
    const row = chapterRow(id);
    this.lab_chapter.text = row?.statename ?? '';
    this.lab_describe.text = row?.describe ?? '';
  }
  private imageOf(id: number): Node {
    return this.box_chapters.find(`img_${id}`)!;
  }
}
