import { unbuilt } from './unbuilt';

/** One track of music and any number of effects. An empty or missing path plays nothing. */
export class Sound {
  musicVolume = 0.5;
  effectVolume = 0.5;
  muted = false;
  playMusic(_address: string, _loops = 0): void {
    unbuilt();
  }
  stopMusic(): void {
    unbuilt();
  }
  playEffect(_address: string, _done?: () => void): void {
    unbuilt();
  }
}

export const sound = new Sound();
