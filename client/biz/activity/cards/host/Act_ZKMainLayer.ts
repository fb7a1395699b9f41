/*
 * Gives the `WEEKLY_CARDS` event its window; the behaviour is inherited from the class that
 * `eventHost` returns.
 */
import { gameview } from '../../../../ui/view/gameview';
import { eventHost } from './eventHost';
import { WEEKLY_CARDS } from './events';
import { UI_zhoukahuodong } from './hosts.page';

@gameview('Act_ZKMainLayer', { isRootView: true, isFullScreen: true })
export class Act_ZKMainLayer extends eventHost(UI_zhoukahuodong, WEEKLY_CARDS) {}
