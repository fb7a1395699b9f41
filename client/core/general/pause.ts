import { stage } from '../../engine/nodes/stage';
import { SoundMgr } from '../sound/SoundMgr';
import { checkHeartConnect } from './heartCheck';

/** The app went to the background: everything stands still but the connection. */
export function pauseGame(): void {
  SoundMgr.stopBGM();
  stage.timeScale = 0;
  stage.rendering = false;
}

export function resumeGame(): void {
  stage.timeScale = 1;
  stage.rendering = true;
  SoundMgr.playBGM();
  checkHeartConnect();
}
