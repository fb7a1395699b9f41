/*
 * Draws the bench's pictures on canvases, so that it needs no image files, and turns a canvas into
 * the bytes of an image file. Each sheet is a grid of ten columns whose cells differ by colour or
 * digit.
 */
import { DIGIT, ICON, ICONS, PARTS } from './scenes';

/** Draws `count` different cells side by side in rows of ten. */
function sheet(count: number, width: number, height: number, draw: (pen: CanvasRenderingContext2D, i: number) => void) {
  const canvas = document.createElement('canvas');
  canvas.width = width * 10;
  canvas.height = height * Math.ceil(count / 10);
  const pen = canvas.getContext('2d')!;
  for (let i = 0; i < count; i++) {
    // Moves the origin to the cell, so `draw` works from 0,0: cell 23 lies in column 3 of row 2.
    pen.setTransform(1, 0, 0, 1, (i % 10) * width, Math.floor(i / 10) * height);
    draw(pen, i);
  }
  return canvas;
}

export const icons = () =>
  sheet(ICONS, ICON, ICON, (pen, i) => {
    pen.fillStyle = `hsl(${i * 9} 70% 50%)`;
    pen.beginPath();
    // An end angle of 7 is more than a full turn, which closes the circle.
    pen.arc(ICON / 2, ICON / 2, ICON / 2 - 2, 0, 7);
    pen.fill();
  });

export const body = () =>
  sheet(PARTS, ICON, ICON, (pen, i) => {
    pen.fillStyle = `hsl(${i * 18} 50% 60%)`;
    pen.fillRect(8, 2, ICON - 16, ICON - 4);
  });

export const digits = () =>
  sheet(10, DIGIT.width, DIGIT.height, (pen, i) => {
    pen.font = 'bold 30px sans-serif';
    pen.fillStyle = '#ffd95a';
    pen.fillText(String(i), 1, 26, DIGIT.width - 2);
  });

export async function fileOf(canvas: HTMLCanvasElement): Promise<ArrayBuffer> {
  const blob = await new Promise<Blob | null>((done) => canvas.toBlob(done));
  return blob!.arrayBuffer();
}
