import { DataEvents } from '../../core/events/DataEvents';
import { GameEvent } from '../../core/events/GameEvent';
import { loader } from '../../engine/loading/loader';
import { Picture } from '../../engine/nodes/picture';
import { stage } from '../../engine/nodes/stage';
import { timers } from '../../engine/time/timers';
import { gameArea } from '../../ui/view/gameArea';
import { publish } from './pageGlobals';

const EDGE = 'res/bg.jpg';
/** Above every view. */
const ZORDER = 50_000;
/** From this width by height on, a screen counts as lying on its side. */
const LANDSCAPE = 1.5;

/** Chooses how the stage fits the screen, and tells everybody when the screen changes. */
export class ScreenFit {
  private edges: readonly Picture[] = [];
  private beganLying = false;

  adaptScreen(): void {
    this.beganLying = lies();
    stage.on('resize', this, this.onResize);
    this.chooseMode();
  }
  private chooseMode(): void {
    const { browserWidth, browserHeight } = stage;
    stage.scaleMode = lies() ? 'showall' : 'fixedauto';
    stage.screenMode = lies() ? 'none' : 'vertical';
    stage.fit(browserWidth, browserHeight);
  }

  private onResize(): void {
    // A phone that lay on its side is held upright now, or a wide window became narrow. What began upright only turns.
    if (this.beganLying && lies() !== (stage.scaleMode === 'showall')) this.chooseMode();
    // However often the size changes in a frame, it is told once.
    timers.callLater(this, this.doOnResize);
  }

  private doOnResize(): void {
    const { width, height, offsetX, offsetY } = gameArea();
    publish({ gameWidth: width, gameHeight: height, offsetX, offsetY });
    logSizes();
    DataEvents.emit(GameEvent.Event_RESIZE, { gameSize: { width, height } });
    this.refreshEdgeImg();
  }

  /** Covers the bands of the stage that views leave free. */
  refreshEdgeImg(): void {
    if (!loader.frame(EDGE)) return;
    const { offsetX, offsetY } = gameArea();
    const width = offsetX || stage.width;
    const height = offsetX ? stage.height : offsetY;
    if (this.edges.length === 0) this.edges = [makeEdge(), makeEdge()];
    this.edges.forEach((edge, index) => {
      edge.setSize(width, height);
      edge.x = index * (stage.width - width);
      edge.y = index * (stage.height - height);
      edge.visible = width > 0 && height > 0;
    });
  }
}

const lies = () => stage.browserWidth / stage.browserHeight >= LANDSCAPE;

const makeEdge = () => stage.addChild(Object.assign(new Picture(), { skin: EDGE, tiled: true, zOrder: ZORDER }));

/** A player's report is hard to follow without them. */
function logSizes(): void {
  const { designWidth, designHeight, clientScale, browserWidth, browserHeight } = stage;
  const { clientWidth = browserWidth, clientHeight = browserHeight } = globalThis.document?.documentElement ?? {};
  const { width, height, offsetX, offsetY } = gameArea();
  const rule = '='.repeat(39);
  console.log(rule);
  console.log('StageWidth = ', stage.width, '  StageHeight = ', stage.height);
  console.log('clientScaleX = ', clientScale, '  clientScaleY = ', clientScale);
  console.log('designWidth = ', designWidth, '  desighHeight = ', designHeight);
  console.log('clientWidth = ', clientWidth, '  clientHeight = ', clientHeight);
  console.log('BrowserWidth = ', browserWidth, '  BrowserHeight = ', browserHeight);
  console.log('showWidth = ', width, '  showHeight = ', height);
  console.log('offsetX = ', offsetX, '  offsetY = ', offsetY);
  console.log(rule);
}
