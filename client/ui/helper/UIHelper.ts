import { displayComponents } from '../reward/displayComponents';
import { showTipLayer } from '../toast/TipLayer';
import { closeWaitLayer } from '../waiting/WaitingLayer';
import { autoPopups, showAutoLayer } from './autoPopups';
import { showErrorByResult, showErrorMsg } from './failures';
import { openInfo, openInfoEx } from './infoButtons';
import { LinkGo } from './LinkGo';
import { showError, showNoOpen } from './messages';
import { reloadGame } from './reloadGame';
import { checkBuyDiamond, checkBuyGold, openRecharge, showBuyDiamond, showBuyGold } from './shortages';
import { showItemInfoLayer } from './showItemInfoLayer';

/** What views do all the time with the common pop-ups, under one name. */
export const UIHelper = {
  // messages
  showTip: showTipLayer,
  showNoOpen,
  showError,
  showErrorByResult,
  showErrorMsg,
  reloadGame,
  closeWaiting: closeWaitLayer,

  // ways to other views
  LinkGo,
  openInfo,
  openInfoEx,
  showItemInfoLayer,
  showAutoLayer,
  /** The pop-up that comes next after entering the game. */
  get nowNextLayer(): string {
    return autoPopups.next;
  },
  set nowNextLayer(name: string) {
    autoPopups.next = name;
  },

  /** Fills icon, name, count and frame of any reward. */
  displayComponents,

  // what the player lacks
  checkBuyDiamond,
  showBuyDiamond,
  checkBuyGold,
  showBuyGold,
  openRecharge,
};
