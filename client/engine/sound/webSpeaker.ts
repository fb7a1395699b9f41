import type { Speaker } from './sound';

/**
 * Effects are decoded once, music streams. Browsers keep a page silent until its first touch: music that was asked for
 * begins with it, effects of that time are left out.
 */
export class WebSpeaker implements Speaker {
  private readonly _music = new Audio();
  private readonly _decoded = new WeakMap<ArrayBuffer, Promise<AudioBuffer>>();
  private _context: AudioContext | null = null;
  private _wanted = false;
  private _rounds = 0;

  constructor() {
    this._music.addEventListener('ended', () => {
      // The element's own loop has no count.
      if (--this._rounds > 0) this._start();
      else this._wanted = false;
    });
    // A mouse wakes the sound when it goes down, a finger only when it leaves.
    for (const event of ['pointerdown', 'pointerup']) addEventListener(event, () => this._wake(), { capture: true });
    document.addEventListener('visibilitychange', () => {
      if (document.hidden) this._music.pause();
      else if (this._wanted) this._start();
    });
  }

  playMusic(url: string, loops: number): void {
    this._music.src = url;
    this._music.loop = loops === 0;
    this._rounds = loops;
    this._wanted = true;
    if (!document.hidden) this._start();
  }
  stopMusic(): void {
    this._wanted = false;
    this._music.pause();
  }
  setMusicVolume(volume: number): void {
    this._music.volume = Math.min(1, Math.max(0, volume));
  }

  playEffect(file: ArrayBuffer, volume: number, done: () => void): void {
    const context = this._context;
    if (context?.state !== 'running' || document.hidden) {
      setTimeout(done);
      return;
    }
    this._decode(context, file).then((buffer) => {
      const source = new AudioBufferSourceNode(context, { buffer });
      source.connect(new GainNode(context, { gain: volume })).connect(context.destination);
      source.onended = done;
      source.start();
    }, done);
  }

  private _decode(context: AudioContext, file: ArrayBuffer): Promise<AudioBuffer> {
    const known = this._decoded.get(file);
    if (known) return known;
    // Decoding takes the bytes away, so it gets a copy.
    const decoded = context.decodeAudioData(file.slice(0));
    this._decoded.set(file, decoded);
    return decoded;
  }
  private _start(): void {
    // Refused before the first touch; that one starts it.
    this._music.play().catch(() => {});
  }
  private _wake(): void {
    this._context ??= new AudioContext();
    void this._context.resume();
    if (this._wanted && this._music.paused && !document.hidden) this._start();
  }
}
