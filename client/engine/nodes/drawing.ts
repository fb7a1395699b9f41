/** What a node shows of its own, as plain data: the only thing a back end gets to see of it. */
export type Drawing = PictureDrawing | TextDrawing | RichDrawing | PartsDrawing | ShapeDrawing;

export interface PictureDrawing {
  kind: 'picture';
  skin: string;
  width: number;
  height: number;
  /** Margins that keep their size when the picture is stretched: top, right, bottom, left. */
  grid: readonly [number, number, number, number] | null;
  /** Repeats the picture over the area instead of stretching it. */
  tiled?: boolean;
}

export interface TextStyle {
  font: string;
  fontSize: number;
  color: string;
  bold: boolean;
  stroke: number;
  strokeColor: string;
  leading: number;
  letterSpacing: number;
}

/** Lines are broken and placed by the node, so the same text stands alike on every back end. */
export interface TextDrawing {
  kind: 'text';
  /** By the upper left corner of the line. */
  lines: readonly { text: string; x: number; y: number }[];
  style: TextStyle;
  width: number;
  height: number;
}

/** Texts of several styles with pictures between them. */
export interface RichDrawing {
  kind: 'rich';
  runs: readonly {
    text: string;
    image: string;
    x: number;
    y: number;
    width: number;
    height: number;
    style: TextStyle;
    underline: boolean;
  }[];
  width: number;
  height: number;
}

/** Pictures placed by matrix: skeletons, digit clips, frame clips. The list is reused from frame to frame. */
export interface PartsDrawing {
  kind: 'parts';
  parts: readonly Part[];
  /** Letters among the pictures, above them. */
  texts?: readonly { text: string; x: number; y: number; style: TextStyle }[];
}

export interface Part {
  /** A picture's address, or a region of one in points. */
  skin: string;
  region: readonly [x: number, y: number, width: number, height: number] | null;
  /** From points of the picture, counted from its own or the region's corner, to those of the node. */
  matrix: readonly [a: number, b: number, c: number, d: number, x: number, y: number];
  color: number;
  alpha: number;
  add: boolean;
}

export interface ShapeDrawing {
  kind: 'shape';
  shapes: readonly Shape[];
}

export type Shape =
  | { form: 'rect'; x: number; y: number; width: number; height: number; fill: string }
  | { form: 'circle'; x: number; y: number; radius: number; fill: string }
  /** Degrees clockwise from the right; 360 or more is a full circle, start = end is empty. */
  | { form: 'pie'; x: number; y: number; radius: number; from: number; to: number; fill: string; line?: string };
