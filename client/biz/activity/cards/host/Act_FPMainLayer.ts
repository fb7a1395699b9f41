/*
 * Joins the flip-card layout and its tabs into a window through `eventHost`, which holds the
 * behaviour.
 */
import { gameview } from '../../../../ui/view/gameview';
import { eventHost } from './eventHost';
import { FLIP_CARDS } from './events';
import { UI_fanpaihuodong } from './hosts.page';

@gameview('Act_FPMainLayer', { isRootView: true, isFullScreen: true })
export class Act_FPMainLayer extends eventHost(UI_fanpaihuodong, FLIP_CARDS) {}
