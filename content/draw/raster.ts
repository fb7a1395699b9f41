/** From SVG text to pixels. */
import { renderAsync } from '@resvg/resvg-js';
import sharp, { type Sharp } from 'sharp';
import { fontFiles } from './fonts';
import { definitionsFor } from './paint';

/** The part of a drawing that a picture shows. */
export type Window = readonly [x: number, y: number, width: number, height: number];

/** A whole SVG file. Strokes are round everywhere. */
export function svgFile(drawing: string, [x, y, width, height]: Window, scale: number): string {
  return (
    '<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" stroke-linejoin="round" ' +
    `stroke-linecap="round" width="${width * scale}" height="${height * scale}" ` +
    `viewBox="${x} ${y} ${width} ${height}">${definitionsFor(drawing)}${drawing}</svg>`
  );
}

/** Runs on the thread pool: ask for many pictures at once. */
export async function raster(svg: string): Promise<{ image: Sharp; width: number; height: number }> {
  const fonts = svg.includes('<text') ? await fontFiles() : [];
  const { width, height, pixels } = await renderAsync(svg, { font: { fontFiles: fonts, loadSystemFonts: false } });
  return { image: sharp(pixels, { raw: { width, height, channels: 4, premultiplied: true } }), width, height };
}
