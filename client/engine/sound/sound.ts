import { call } from '../base/guard';
import { onReset } from '../base/reset';
import { loader } from '../loading/loader';

/** What plays in the end; the browser's own is set where the page starts. */
export interface Speaker {
  /** One track at a time: a new one ends the old. 0 loops are endless. */
  playMusic(url: string, loops: number): void;
  stopMusic(): void;
  setMusicVolume(volume: number): void;
  /** `done` comes once, also when it cannot be played. */
  playEffect(file: ArrayBuffer, volume: number, done: () => void): void;
}

const silent: Speaker = {
  playMusic() {},
  stopMusic() {},
  setMusicVolume() {},
  playEffect: (_file, _volume, done) => setTimeout(done),
};

/** One track of music and any number of effects. An empty or missing path plays nothing. */
export class Sound {
  effectVolume = 0.5;
  private _musicVolume = 0.5;
  private _muted = false;
  private _speaker = silent;

  set speaker(speaker: Speaker) {
    this._speaker = speaker;
    this._level();
  }
  get musicVolume(): number {
    return this._musicVolume;
  }
  set musicVolume(volume: number) {
    this._musicVolume = volume;
    this._level();
  }
  /** The music goes on unheard. */
  get muted(): boolean {
    return this._muted;
  }
  set muted(muted: boolean) {
    this._muted = muted;
    this._level();
  }

  /** Endless without `loops`. */
  playMusic(address: string, loops = 0): void {
    if (address) this._speaker.playMusic(loader.url(address), loops);
    else this.stopMusic();
  }
  stopMusic(): void {
    this._speaker.stopMusic();
  }
  /** `done` also comes when there is nothing to hear, since somebody may wait for it. */
  playEffect(address: string, done: () => void = () => {}): void {
    const end = () => call('sound', address, done);
    void loader.load(address, { type: 'sound' }).then(() => {
      const file = loader.get<ArrayBuffer>(address);
      if (file && !this._muted) this._speaker.playEffect(file, this.effectVolume, end);
      else end();
    });
  }
  reset(): void {
    this._speaker = silent;
    this._muted = false;
    this._musicVolume = this.effectVolume = 0.5;
  }

  private _level(): void {
    this._speaker.setMusicVolume(this._muted ? 0 : this._musicVolume);
  }
}

export const sound = new Sound();
onReset(() => sound.reset());
