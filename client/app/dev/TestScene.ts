/*
 * A bench with three buttons: one opens the summoning effect with a made-up hero, one turns a pie
 * a step further, one sends two log records. The clicks do not depend on each other; only the pie
 * keeps something between them, in `part`.
 */
import { GameConfig } from '../../core/config/GameConfig';
import { DataEvents } from '../../core/events/DataEvents';
import { GameEvent } from '../../core/events/GameEvent';
import { ServiceHub } from '../../core/hub/ServiceHub';
import { LogTracker } from '../../core/log/LogTracker';
import { stage } from '../../engine/nodes/stage';
import { box } from '../../engine/pages/elements';
import { Page } from '../../engine/pages/page';
import { btnGreen } from '../../ui/parts/controls/buttons';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../ui/tables/UIConst';
import { gameArea } from '../../ui/view/gameArea';
import { GameMgr } from '../root/GameMgr';

const HERO = {
  formats: [],
  dataId: 2630204,
  code: '0123456789abcdef01234567',
  level: 1,
  star: 4,
  battlepower: 0,
  lock: false,
  duty: false,
  platformLv: -1,
};

const UI_TestScene = Page(
  'dev/TestScene',
  { width: 640, centerX: 0, centerY: 0 },
  box('box_motion', { x: 320, y: 400 }),
  btnGreen('btn_summon', '招募', { x: 50, y: 700 }),
  btnGreen('btn_pie', '冷却', { x: 230, y: 700 }),
  btnGreen('btn_log', '日志', { x: 410, y: 700 }),
);

/** Single things that are hard to reach in the game. */
export class TestScene extends UI_TestScene {
  /**
   * The share of the circle that is gone, from 0 up to but not including 1.
   */
  private part = 0;
  /**
   * Given as a function, so the store is read when the tracker asks and not when the scene is
   * built.
   */
  private readonly tracker = new LogTracker(() => GameConfig.logStore, 'client-log');

  constructor() {
    super();
    this.addScript(GameMgr);
    DataEvents.on(GameEvent.Event_RESIZE, this, this.fit);
    // The event tells only of later changes, so the first height is set here.
    this.fit();
    for (const button of [this.btn_summon, this.btn_pie, this.btn_log]) {
      button.zOrder = 2000;
      // On the stage itself, their `zOrder` counts among the stage's children and not within this
      // scene.
      stage.addChild(button);
    }
    this.btn_summon.on('click', this, this.summon);
    this.btn_pie.on('click', this, this.turnPie);
    this.btn_log.on('click', this, this.sendLog);
  }
  private fit(): void {
    this.height = gameArea().height;
  }

  private summon(): void {
    const place = { showType: UI_SHOW_TYPE.TYPE_ADD_CHILD, zorder: UI_ZORDER.ZORDER_HERO_SHOW + 101 };
    ServiceHub.ui.showView({ name: 'SummonEffectLayer', args: [[HERO, 2, true]], ...place });
  }
  private turnPie(): void {
    // Goes 0, 0.24, 0.48, 0.72, 0.96 and then wraps to about 0.2.
    this.part = (this.part + 0.24) % 1;
    // The end stays at 270 while the start moves towards it: at 0.24 the pie runs from -3.6 to
    // 270, which is 76% of the circle.
    this.box_motion.graphics.clear().pie(0, 0, 100, 360 * this.part - 90, 270, '#ff0000');
  }
  private sendLog(): void {
    const { gameVersion, release, sdk } = GameConfig;
    const { name, channel } = sdk;
    // Set anew at each click. The templates make text even of a missing value, which then reads
    // "undefined".
    this.tracker.tags = { game_version: `${gameVersion}`, release: `${release}`, sdk: name, channel: `${channel}` };
    this.tracker.send({ flag: 'test-1', level: 'INFO', detail: { step: 1 } });
    this.tracker.sendNow({ flag: 'test-2', level: 'ERROR', detail: { step: 2 } });
  }
}
