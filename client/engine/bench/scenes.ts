/**
 * What both sides show. Everything follows from the time, so that they draw the same pictures at the same places and
 * differ only in who moves them.
 */
export interface Scene {
  /** Advances everything by one frame. */
  step(time: number): void;
}

export const STAGE = { width: 640, height: 1136 } as const;
/** Few pixels, so that a machine without a graphics chip is busy with the script and not with filling them. */
export const RESOLUTION = 0.25;
export const ICONS = 40;
export const ICON = 48;
export const PARTS = 20;
export const DIGIT = { width: 20, height: 32 } as const;

const wave = (time: number, index: number, reach: number) => Math.sin(time / 400 + index) * reach;

export const picturePlace = (index: number, time: number) => ({
  x: (index % 15) * 42 + wave(time, index, 8),
  y: Math.floor(index / 15) * 52 + wave(time, index + 1, 8),
});
export const textPlace = (index: number, time: number) => ({
  x: (index % 5) * 126 + wave(time, index, 8),
  y: Math.floor(index / 5) * 55 + wave(time, index + 2, 8),
});
export const words = (index: number) => `第${index + 1}章 修炼`;

export const fighterPlace = (index: number) => ({ x: 90 + (index % 4) * 150, y: 380 + Math.floor(index / 4) * 250 });
export const bulletPlace = (index: number, time: number) => ({
  x: (index * 97 + time / 2) % STAGE.width,
  y: (index * 61 + time / 5) % STAGE.height,
  rotation: (index * 30 + time / 3) % 360,
});
export const numberPlace = (index: number, time: number) => ({
  x: (index * 83) % 560,
  y: STAGE.height - ((index * 71 + time / 4) % STAGE.height),
});
/** Changes for every sixth number in each frame. */
export const numberValue = (index: number, time: number) =>
  1000 + ((index * 137 + Math.floor((time / 16 + index) / 6) * 7) % 8999);
/** How far a part of a fighter is turned, in degrees. */
export const partTurn = (part: number, time: number) => Math.sin(((time % 1000) / 1000) * Math.PI * 2 + part) * 20;
