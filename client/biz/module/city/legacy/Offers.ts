/*
 * Looks after the buttons with a remaining time: three gifts, the online share and btn_xslb, which
 * runs until midnight. The seconds left are kept in CityActTimers and filled from server replies;
 * this code asks for them, reads them every second and writes the labels. When a gift runs out it
 * asks the server again, and when the share does it refreshes the red points.
 */
import { ActType } from '../../../../../protocol/enums/activity';
import {
  ActDevelopGiftPackageInfoRequest,
  ActGuanYuRecruitRequest,
  ActPayLevelPackageInfoRequest,
  WeiXinOnlineDotRequest,
  WeiXinOnlineInfoRequest,
} from '../../../../../protocol/messages';
import { GameConfig } from '../../../../core/config/GameConfig';
import { getTimeNow } from '../../../../core/general/clock';
import { GameData } from '../../../../core/state/GameData';
import { UIText } from '../../../../core/text/UIText';
import { time2Str2, time2Str3 } from '../../../../core/utils/time';
import type { Node } from '../../../../engine/nodes/node';
import type { Label } from '../../../../engine/text/label';
import { timers } from '../../../../engine/time/timers';
import { SendMessage } from '../../../../net/SendMessage';
import { showPromptBoard } from '../../../../ui/prompt/showPromptBoard';
import { CityActTimers } from '../main/CityActTimers';
import type { CityLayer } from './CityLayer';
import { BUTTONS, type ButtonName } from './legacyButtons';
import { redOf } from './redPoints';

/**
 * The two states of an activity in which a gift counts as on offer; a new one is also announced.
 */
const [RUNNING, NEW] = [1, 4];
const DAY = 86_400;
const DOT_MS = 10_000;

/**
 * The value of left names a field both in CityActTimers and in before, so the two must keep the
 * same keys. An empty news means that no prompt is shown for that gift.
 */
const GIFTS = [
  {
    name: 'btn_yclb',
    type: ActType.TYPE_养成礼包,
    left: 'YCLBTime',
    Ask: ActDevelopGiftPackageInfoRequest,
    news: UIText.TEXT_ACT_YCLB_INFO2,
  },
  {
    name: 'btn_djlb',
    type: ActType.TYPE_等级礼包限时,
    left: 'DJLBTime',
    Ask: ActPayLevelPackageInfoRequest,
    news: UIText.TEXT_ACT_DHLB2_INFO1,
  },
  { name: 'btn_gyxs', type: ActType.TYPE_关羽限时, left: 'GYXSTime', Ask: ActGuanYuRecruitRequest, news: '' },
] as const;

/** Whether the gift behind a button is on offer; nothing for other buttons. */
export function isOffered(button: ButtonName): boolean | undefined {
  const gift = GIFTS.find(({ name }) => name === button);
  // A gift needs payment to be allowed and its activity to be running or new. A state not yet
  // known counts as 0 and so as not on offer. Callers must tell false, for a gift that is not
  // offered, from undefined, for a button that is no gift.
  return gift && GameConfig.isCanPay === true && [RUNNING, NEW].includes(GameData.ActStatus[gift.type] ?? 0);
}

function showTime(button: Node, seconds: number): Label {
  const label = button.find<Label>('lab_time')!;
  // Days and hours are all that fits under a button.
  label.text = seconds >= DAY ? time2Str3(seconds) : time2Str2(seconds);
  // At 0 the label disappears rather than showing zeros.
  label.visible = seconds > 0;
  return label;
}

/** The buttons of the earlier city that count down. */
export class Offers {
  private readonly city: CityLayer;
  /** What was left of each a second ago. */
  private readonly before = { YCLBTime: 0, DJLBTime: 0, GYXSTime: 0, onLineTime: 0 };

  constructor(city: CityLayer) {
    this.city = city;
    // The times are shared beyond this object, so they are dealt with before the first tick reads
    // them.
    CityActTimers.forget();
    // Both loops are registered on the city, not on this object.
    timers.loop(1000, city, () => this.tick());
    timers.loop(DOT_MS, city, () => city.btn_online.visible && SendMessage(new WeiXinOnlineDotRequest(), false));
  }

  /** Asks how long those last that are shown, and tells of new ones. */
  ask(): void {
    const { city } = this;
    this.showMidnight();
    this.showGifts();
    for (const { name, type, Ask, news } of GIFTS) {
      // A hidden button causes neither a prompt nor a request, so visibility has to be settled
      // before ask() is called.
      if (!city[name].visible) continue;
      if (news && GameData.ActStatus[type] === NEW) showPromptBoard(news, 2, city, [() => BUTTONS[name].open()]);
      SendMessage(new Ask());
    }
    // Without the button there is nothing to collect, so a red point left from before goes too.
    if (city.btn_online.visible) SendMessage(new WeiXinOnlineInfoRequest());
    else redOf(city.btn_online).visible = false;
  }

  showGifts(): void {
    for (const { name, left } of GIFTS) showTime(this.city[name], CityActTimers[left]);
  }
  showShare(): void {
    const { onLineTime } = CityActTimers;
    showTime(this.city.btn_online, onLineTime).visible = onLineTime > 0;
    // At the end of the time the button may turn red, which the red points have to find out anew.
    if (onLineTime <= 0) this.city.updateRedPoint();
  }

  private tick(): void {
    const { city } = this;
    for (const { name, left, Ask } of GIFTS) {
      // isRunning comes first on purpose: it also notes the current value, and a hidden button
      // would otherwise keep an old one.
      if (!this.isRunning(left) || !city[name].visible) continue;
      showTime(city[name], CityActTimers[left]);
      // Happens once per countdown. With 1 left before and 0 now the gift still counts as running
      // and the request goes out; a second later both are 0 and it is skipped.
      if (CityActTimers[left] === 0) SendMessage(new Ask());
    }
    if (this.isRunning('onLineTime') && city.btn_online.visible) this.showShare();
    this.showMidnight();
  }
  /** Also in the second in which it ends. */
  private isRunning(left: keyof Offers['before']): boolean {
    // Reads the old value and replaces it in one go, so it may be called just once for each time
    // in a tick.
    const before = this.before[left];
    this.before[left] = CityActTimers[left];
    return Math.max(before, CityActTimers[left]) > 0;
  }
  private showMidnight(): void {
    if (!this.city.btn_xslb.visible) return;
    const now = new Date(getTimeNow());
    // At 23:59:30 this gives 86400 - 86370 = 30 seconds. At midnight itself it is a full day, so
    // the label never reaches 0 but starts over.
    showTime(this.city.btn_xslb, DAY - (now.getHours() * 3600 + now.getMinutes() * 60 + now.getSeconds()));
  }
}
