/*
 * Builds one timeline when the script wakes and replays it for each banner, with the text, icon
 * and link set just before. A run that reaches its end goes through the same immediate hide as a
 * caller's hide(true), so both conceal the page and send complete from one place. A tap leaves the
 * timeline alone and hands the stored link on as a system event.
 */
import { GameEvent } from '../../../core/events/GameEvent';
import { SystemEvents } from '../../../core/events/SystemEvents';
import type { OpenRequest } from '../../../core/hub/views';
import type { Picture } from '../../../engine/nodes/picture';
import { Script } from '../../../engine/nodes/script';
import type { Label } from '../../../engine/text/label';
import { TimeLine } from '../../../engine/time/timeLine';
import { UI_SHOW_TYPE } from '../../../ui/tables/UIConst';
import { gameArea } from '../../../ui/view/gameArea';

/** Slides a banner in from above, holds it and slides it out. Event on its page: complete. */
export class ToastCtrl extends Script {
  declare boxRoot: Picture;
  declare title: Label;
  declare msg: Label;
  declare icon: Picture;
  tweenDuration = 0;
  holdDuration = 0;

  private line: TimeLine | null = null;
  private link: OpenRequest | null = null;

  override onAwake(): void {
    this.owner.visible = false;
    const { boxRoot, tweenDuration, holdDuration } = this;
    // Wholly above its page with 10 to spare: a board 96 high starts at -106.
    const above = { y: -boxRoot.height - 10 };
    // Read now, while the board still stands where the page put it; once the timeline runs, y is a
    // passing value.
    const shown = { y: boxRoot.y };
    // With 400 and 2200 the slide out begins at 2600 and ends at 3000.
    const hideStart = tweenDuration + holdDuration;
    this.line = new TimeLine(
      [
        { target: boxRoot, at: 0, values: above },
        { target: boxRoot, at: tweenDuration, values: shown, ease: 'strongOut' },
        { target: boxRoot, at: hideStart, values: shown },
        { target: boxRoot, at: hideStart + tweenDuration, values: above, ease: 'strongOut' },
      ],
      { showStart: 0, hold: tweenDuration, hideStart },
    );
    this.line.on('complete', this, () => this.hide(true));
  }
  override onDestroy(): void {
    this.line?.stop();
  }
  /** The banner goes on: the view that it names opens below it. */
  override onClick(): void {
    if (!this.link) return;
    // The showType is written into the very object that the caller passed as link.
    SystemEvents.event(GameEvent.OPEN_FUNC, Object.assign(this.link, { showType: UI_SHOW_TYPE.TYPE_SHOW_TRUE }));
  }

  get isShow(): boolean {
    return this.owner.visible;
  }
  toast(title: string, msg: string, icon = '', link: OpenRequest | null = null): void {
    this.setContent(icon, title, msg);
    // Without a link this stores null, so a tap cannot open what an earlier banner named.
    this.setLink(link);
    this.show();
  }
  setContent(icon: string, title: string, msg: string): void {
    this.icon.skin = icon;
    this.title.text = title;
    this.msg.text = msg;
  }
  /** What a tap opens. */
  setLink(link: OpenRequest | null): void {
    this.link = link;
  }
  show(): void {
    this.updatePos();
    this.owner.visible = true;
    this.line?.play('showStart');
  }
  /** At once, or by sliding out now. */
  hide(immediately = false): void {
    if (!immediately) {
      this.line?.play('hideStart');
      return;
    }
    // Stopped first, so that a run cut short cannot reach its end and send complete again.
    this.line?.stop();
    this.owner.visible = false;
    this.owner.event('complete');
  }
  /** On tall screens the game area begins below the edge. */
  private updatePos(): void {
    this.owner.y = Math.floor(gameArea().offsetY);
  }
}
