/**
 * Decodes a picture file's bytes, with the colours already multiplied by alpha.
 */
export const bitmapOf = (bytes: ArrayBuffer): Promise<ImageBitmap> =>
  createImageBitmap(new Blob([bytes]), { premultiplyAlpha: 'premultiply' });
