export interface Frame {
  /** Of script. */
  ms: number;
  drawCalls: number;
}

export type Meter = ReturnType<typeof installMeter>;

/**
 * Runs in the page before the game does. The game gives every order to the graphics chip as ever, but no pixel is
 * filled or shown: a machine without such a chip would spend all its time on that, and a phone spends no script on it.
 */
export function installMeter() {
  let drawCalls = 0;
  const gl = WebGL2RenderingContext.prototype;
  const contexts = new Set<WebGL2RenderingContext>();
  for (const method of ['drawElements', 'drawArrays'] as const) {
    const draw = gl[method];
    gl[method] = function (this: WebGL2RenderingContext, ...args: number[]) {
      if (!contexts.has(this)) this.enable(this.RASTERIZER_DISCARD);
      contexts.add(this);
      drawCalls++;
      Reflect.apply(draw, this, args);
    };
  }
  let pictureTime = 0;
  const pictures = new Map<WebGLTexture | null, number>();
  let bound: WebGLTexture | null = null;
  const { texImage2D, bindTexture, deleteTexture } = gl;
  gl.bindTexture = function (this: WebGL2RenderingContext, target, texture) {
    bound = texture;
    bindTexture.call(this, target, texture);
  };
  gl.deleteTexture = function (this: WebGL2RenderingContext, texture) {
    pictures.delete(texture);
    deleteTexture.call(this, texture);
  };
  gl.texImage2D = function (this: WebGL2RenderingContext, ...args: unknown[]) {
    const file = args.at(-1);
    if (!(file instanceof ImageBitmap)) return Reflect.apply(texImage2D, this, args);
    pictures.set(bound, file.width * file.height * 4);
    const start = performance.now();
    Reflect.apply(texImage2D, this, args);
    pictureTime += performance.now() - start;
  };
  let asked: FrameRequestCallback[] = [];
  let time = 0;
  const pixel = new Uint8Array(4);
  const { port1, port2 } = new MessageChannel();

  const meter = {
    /** Milliseconds since the last call in which picture files were copied to the chip's stand-in. */
    takePictureTime(): number {
      const ms = pictureTime;
      pictureTime = 0;
      return ms;
    },

    /** Of the picture files that the chip holds. */
    pictureBytes: (): number => [...pictures.values()].reduce((sum, bytes) => sum + bytes, 0),

    /** From now on frames come only by `frame`. */
    async takeOver(): Promise<void> {
      await new Promise((taken) => {
        globalThis.requestAnimationFrame = (callback) => {
          taken(0);
          return asked.push(callback);
        };
      });
      time = performance.now();
    },

    /** A sixtieth of a second, in which the player may `act`. */
    async frame(act?: () => void): Promise<Frame> {
      const due = asked;
      asked = [];
      drawCalls = 0;
      time += 1000 / 60;
      const start = performance.now();
      act?.();
      for (const callback of due) callback(time);
      // One step of a battle's script leads to the next through promises.
      for (let turn = 0; turn < 30; turn++) await null;
      const frame = { ms: performance.now() - start, drawCalls };
      // The chip is done with this frame before the next begins, and files and replies get their turn.
      for (const one of contexts) one.readPixels(0, 0, 1, 1, one.RGBA, one.UNSIGNED_BYTE, pixel);
      await new Promise((later) => {
        port1.onmessage = later;
        port2.postMessage(0);
      });
      return frame;
    },
  };
  Object.assign(globalThis, { meter });
  return meter;
}

/** The value that this part of all frames does not exceed. */
export const percentile = (frames: readonly Frame[], of: keyof Frame, part: number): number =>
  frames.map((frame) => frame[of]).sort((a, b) => a - b)[Math.ceil(frames.length * part) - 1]!;
