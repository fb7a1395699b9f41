/*
 * Paints the demo's two pictures with canvas calls, so that no image files are needed. Both
 * drawings go through onCanvas, which makes a canvas, hands its pen to a callback and returns the
 * encoded bytes. drawPieces takes its places from demoAtlas, the same index the loader is given,
 * so pictures and frames agree; drawSpirit takes its places from REGIONS. Shapes are written in
 * local coordinates, and a transform moves them to their place.
 */
import { demoAtlas, GEMS, PIECES, SCALE } from './pieces';
import { REGIONS } from './spirit';

type Pen = CanvasRenderingContext2D;
type Box = readonly [x: number, y: number, width: number, height: number];

const RIM = '#2a1408';
/**
 * Each piece that is not a gem needs an entry under its own name, since plate takes the entry
 * apart without a check.
 */
const PLATES: Record<string, readonly [top: string, bottom: string, edge: string]> = {
  panel: ['#f8ecd0', '#efdcb4', '#e2ab3e'],
  row: ['#fdf6e3', '#f3e3c0', '#ffffff'],
  field: ['#dcc28c', '#e8d2a2', '#c9a666'],
  btn_gold: ['#ffd884', '#ee9a14', '#fff0b8'],
  btn_wood: ['#d09a62', '#9a5f2e', '#f0c894'],
  btn_close: ['#f08a70', '#cf3b2b', '#ffd0c0'],
  check_off: ['#f8ecd0', '#e0c794', '#ffffff'],
  check_on: ['#a4de74', '#46a63e', '#dcffb8'],
  bar_back: ['#4a2814', '#6a3d1e', '#4a2814'],
  bar_green: ['#b4ea84', '#46a63e', '#dcffb8'],
  knob: ['#fff0b8', '#e2ab3e', '#ffffff'],
  cell: ['#8cc4f0', '#2f7fd6', '#d0ecff'],
};

/** A lacquered plate: dark rim, light edge, lit from above. */
function plate(pen: Pen, name: string, width: number, height: number): void {
  const [top, bottom, edge] = PLATES[name]!;
  // Low plates get smaller corners: a height of 16 gives about 6.7, while 96 would give 40 and is
  // held at 14.
  const round = Math.min(height / 2.4, 14);
  const rect = (inset: number) => {
    pen.beginPath();
    pen.roundRect(inset, inset, width - 2 * inset, height - 2 * inset, Math.max(1, round - inset));
  };
  const light = pen.createLinearGradient(0, 0, 0, height);
  light.addColorStop(0, top);
  light.addColorStop(1, bottom);
  // The order builds the layers: the rim fills the whole plate, the gradient covers it except for
  // 2.5 points, and the edge line, centred at 3.5, covers 2.75 to 4.25.
  rect(0);
  pen.fillStyle = RIM;
  pen.fill();
  rect(2.5);
  pen.fillStyle = light;
  pen.fill();
  rect(3.5);
  pen.strokeStyle = edge;
  pen.lineWidth = 1.5;
  pen.stroke();
}

/** A closed or open path, written as in SVG. */
function shape(pen: Pen, path: string, fill: string | null, line = RIM, width = 5): void {
  const drawn = new Path2D(path);
  pen.lineJoin = pen.lineCap = 'round';
  if (fill) {
    pen.fillStyle = fill;
    pen.fill(drawn);
  }
  // Width 0 means fill alone; the line colour is then not used.
  if (width === 0) return;
  pen.strokeStyle = line;
  pen.lineWidth = width;
  pen.stroke(drawn);
}

const signs: Record<string, string> = { check_on: 'M12 23 20 31 33 15', btn_close: 'M22 22 42 42M42 22 22 42' };

function onCanvas(width: number, height: number, draw: (pen: Pen) => void): Promise<ArrayBuffer> {
  const canvas = document.createElement('canvas');
  canvas.width = width;
  canvas.height = height;
  draw(canvas.getContext('2d')!);
  // toBlob answers through a callback, hence the promise. Without a type it encodes as PNG, which
  // keeps the transparent surroundings.
  return new Promise((done) => canvas.toBlob((file) => done(file!.arrayBuffer())));
}

/** The page of the demo's atlas. */
export const drawPieces = () =>
  onCanvas(1024, 1024, (pen) => {
    const { frames } = demoAtlas();
    for (const { name, width, height } of PIECES) {
      const [, x = 0, y = 0] = frames[`demo/${name}.png`]!;
      // This replaces the previous transform and does not add to it. Sizes are in points and get
      // scaled, while x and y are already pixels of the page.
      pen.setTransform(SCALE, 0, 0, SCALE, x, y);
      // The colour alone does not tell a gem: 'row' leaves an empty string, which Number turns
      // into 0 and so finds the first colour. The test of the name below is needed as well.
      const color = GEMS[Number(name.slice(3))];
      if (name.startsWith('gem') && color) {
        shape(pen, 'M32 5 58 25 48 57H16L6 25Z', color);
        shape(pen, 'M32 11 45 25H19Z', 'rgba(255,255,255,.6)', '', 0);
      } else plate(pen, name, width, height);
      if (signs[name]) shape(pen, signs[name], null, '#fff6dc', 6);
    }
  });

/** The picture of the spirit's parts. */
export const drawSpirit = () =>
  onCanvas(360, 120, (pen) => {
    // Moves the origin to the part's corner. Nothing clips to the box, so a path has to stay
    // within its size by itself.
    const at = ([x, y]: Box) => pen.setTransform(1, 0, 0, 1, x, y);
    const fur = '#f7b25c';
    at(REGIONS.body);
    shape(pen, 'M48 4C78 4 92 60 88 86 84 106 12 106 8 86 4 60 18 4 48 4Z', fur);
    shape(pen, 'M48 40C66 40 70 64 66 88 60 98 36 98 30 88 26 64 30 40 48 40Z', '#fff3d8', '', 0);
    at(REGIONS.head);
    shape(pen, 'M64 4C104 4 124 34 122 64 120 96 96 108 64 108 32 108 8 96 6 64 4 34 24 4 64 4Z', fur);
    shape(pen, 'M64 60C92 54 112 66 104 86 96 104 32 104 24 86 16 66 36 54 64 60Z', '#fff3d8', '', 0);
    // Round caps add half the line width at both ends, so these strokes of 12 become pills 24
    // high.
    shape(pen, 'M40 50V62M88 50V62', null, RIM, 12);
    shape(pen, 'M56 76C60 84 68 84 72 76', null, RIM, 5);
    shape(pen, 'M24 74H32M96 74H104', null, '#f08a70', 9);
    at(REGIONS.ear);
    shape(pen, 'M22 4C38 20 42 52 38 72H6C2 52 6 20 22 4Z', fur);
    shape(pen, 'M22 22C30 34 32 54 30 66H14C12 54 14 34 22 22Z', '#f08a70', '', 0);
    at(REGIONS.hand);
    shape(pen, 'M20 4C34 4 36 20 34 30 30 38 10 38 6 30 4 20 6 4 20 4Z', fur);
    at(REGIONS.tail);
    shape(pen, 'M8 60C24 66 40 58 42 42 44 26 52 12 64 8 70 30 66 60 40 68 28 72 14 70 8 60Z', '#fff3d8');
  });
