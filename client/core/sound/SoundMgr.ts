import { onReset } from '../../engine/base/reset';
import { storage } from '../../engine/loading/storage';
import { sound } from '../../engine/sound/sound';

const VOLUME = 0.5;

/** The full path of the music that the game asked for last, whether or not it is to be heard. */
let music = '';

const withEnding = (name: string, ending: string) => (/(mp3|wav)$/.test(name) ? name : name + ending);

/** Music and effects behind one switch. Names are those of `Res.Sound`, without an ending. */
export const SoundMgr = {
  /** 1 when sound is on; off until the login has read the setting. */
  config: { gameIsSound: 0 },

  init(): void {
    sound.musicVolume = VOLUME;
    sound.effectVolume = VOLUME;
    globalThis.document?.addEventListener('visibilitychange', () => {
      sound.muted = document.hidden;
    });
  },

  /** Switches sound on or off for good, and begins the current music anew. */
  changeSound(on: number): void {
    if (on !== SoundMgr.config.gameIsSound) {
      SoundMgr.config.gameIsSound = on;
      storage.set('gd.gameIsSound', String(on));
    }
    if (on && music) sound.playMusic(music);
    else sound.stopMusic();
  },

  /** Without a name, the current music again. */
  playBGM(name?: string, loop = true, skipSame = true): void {
    if (name) {
      const path = withEnding(name, '.mp3');
      if (skipSame && path === music) return;
      music = path;
    }
    if (SoundMgr.config.gameIsSound && music) sound.playMusic(music, loop ? 0 : 1);
  },

  stopBGM(): void {
    sound.stopMusic();
  },

  playEffect(name: string, done?: () => void): void {
    if (SoundMgr.config.gameIsSound) sound.playEffect(withEnding(name, '.wav'), done);
  },
};
onReset(() => {
  SoundMgr.config = { gameIsSound: 0 };
  music = '';
});
