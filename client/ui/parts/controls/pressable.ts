interface Placed {
  x?: number;
  y?: number;
  width?: number;
  height?: number;
}

/**
 * What is pressed grows about its own middle; its page places it by the upper left corner, as all else. To be spread
 * after the size is known.
 */
export const pressable = <P extends Placed>({ x = 0, y = 0, width = 0, height = 0, ...rest }: P) => ({
  ...rest,
  width,
  height,
  anchorX: 0.5,
  anchorY: 0.5,
  x: x + width / 2,
  y: y + height / 2,
});
