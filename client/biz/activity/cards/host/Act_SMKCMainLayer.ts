/*
 * Gives the `GODS_AND_DEMONS` event its window; tabs, red points and page changes all come from
 * `eventHost`.
 */
import { gameview } from '../../../../ui/view/gameview';
import { eventHost } from './eventHost';
import { GODS_AND_DEMONS } from './events';
import { UI_shenmokachi } from './hosts.page';

@gameview('Act_SMKCMainLayer', { isRootView: true, isFullScreen: true })
export class Act_SMKCMainLayer extends eventHost(UI_shenmokachi, GODS_AND_DEMONS) {}
