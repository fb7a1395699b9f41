import { DataEvents } from '../../core/events/DataEvents';
import { GameEvent } from '../../core/events/GameEvent';
import { loader } from '../../engine/loader';
import { Picture } from '../../engine/picture';
import { stage } from '../../engine/stage';
import { timers } from '../../engine/timers';
import { gameArea } from '../../ui/view/gameArea';

const EDGE = 'res/bg.jpg';
/** Above every view. */
const ZORDER = 50_000;
/** From this width by height on, a screen counts as lying on its side. */
const LANDSCAPE = 1.5;

/** Chooses once how the stage fits the screen, then tells everybody when the screen changes. */
export class ScreenFit {
  private edges: readonly Picture[] = [];

  adaptScreen(): void {
    const { browserWidth, browserHeight } = stage;
    const lies = browserWidth / browserHeight >= LANDSCAPE;
    stage.scaleMode = lies ? 'showall' : 'fixedauto';
    stage.screenMode = lies ? 'none' : 'vertical';
    stage.on('resize', this, this.onResize);
    stage.fit(browserWidth, browserHeight);
  }

  /** However often the size changes in a frame, it is told once. */
  private onResize(): void {
    timers.callLater(this, this.doOnResize);
  }

  private doOnResize(): void {
    const { width, height, offsetX, offsetY } = gameArea();
    Object.assign(globalThis, { gameWidth: width, gameHeight: height, offsetX, offsetY });
    DataEvents.emit(GameEvent.Event_RESIZE, { gameSize: { width, height } });
    this.refreshEdgeImg();
  }

  /** Covers the bands of the stage that views leave free. */
  refreshEdgeImg(): void {
    if (stage.scaleMode !== 'fixedauto' || !loader.frame(EDGE)) return;
    if (this.edges.length === 0)
      this.edges = [0, 1].map(() =>
        stage.addChild(Object.assign(new Picture(), { skin: EDGE, tiled: true, zOrder: ZORDER })),
      );
    const { offsetX, offsetY } = gameArea();
    const [first, second] = this.edges as [Picture, Picture];
    const width = offsetX || stage.width;
    const height = offsetX ? stage.height : offsetY;
    for (const edge of this.edges) {
      edge.setSize(width, height);
      edge.visible = width > 0 && height > 0;
    }
    second.x = stage.width - width;
    second.y = stage.height - height;
    first.x = first.y = 0;
  }
}
