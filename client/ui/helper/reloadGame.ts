import { setUICenter } from '../../core/general/widgets/motion';
import { ServiceHub } from '../../core/hub/ServiceHub';
import { GameData } from '../../core/state/GameData';
import { UIText } from '../../core/text/UIText';
import { stage } from '../../engine/nodes/stage';
import { PromptBoardLayer } from '../prompt/PromptBoardLayer';
import { UIConst } from '../tables/UIConst';
import { closeWaitLayer } from '../waiting/WaitingLayer';

const NAME = 'closeWeb';
/** Above everything, the waiting layer too. */
const ZORDER = 100_000_000;

/** How the login view begins. */
export const LoginViewType = {
  Login: 0,
  SwitchAccount: 1,
  Logout: 2,
} as const;

/** Tells that the connection is over. The only way on is the board's button, which leads to the login. */
export function reloadGame(text: string = UIText.TEXT_ERROR_NOCONNECT, toLogin: number | boolean = 0): void {
  if (stage.find(NAME)) return;
  closeWaitLayer();
  const board = new PromptBoardLayer();
  board.name = NAME;
  board.zOrder = ZORDER;
  const leave = () => ServiceHub.game.toLogin(toLogin ? LoginViewType.Login : LoginViewType.Logout);
  board.init(`<span style='color:#522f09;fontSize:24;font-weight:bold;'>${text}</span><br/>`, 1, null, [leave]);
  // No mask lies behind it, as it does not belong to the dialogs.
  board.imgbg.graphics.rect(0, 0, stage.width, stage.height, '#000000');
  board.imgbg.alpha = UIConst.MODAL_ALPHA;
  setUICenter(board);
  stage.addChild(board);
  GameData.webManager?.closeConnect();
  GameData.webManager = null;
}
