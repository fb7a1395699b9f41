/** The file that says where the pictures of an atlas lie. */
export interface AtlasIndex {
  /** Picture files, beside the index. */
  pages: readonly string[];
  /** Pixels a point; 1 unless told. */
  scale?: number;
  /** By the address of the picture: page, then in pixels place and size on it, empty margin cut away at the left and top, full size. */
  frames: Readonly<Record<string, readonly number[]>>;
}

/** Where a picture lies: a part of an atlas page, or a whole file. */
export interface Frame {
  page: string;
  /** Pixels of the page. */
  x: number;
  y: number;
  width: number;
  height: number;
  /** Pixels a point. */
  scale: number;
  /** In points: the empty margin that was cut away, and the size with it. */
  left: number;
  top: number;
  fullWidth: number;
  fullHeight: number;
}

export function* framesOf(address: string, index: AtlasIndex): Generator<[name: string, frame: Frame]> {
  const folder = address.slice(0, address.lastIndexOf('/') + 1);
  const scale = index.scale ?? 1;
  for (const [name, numbers] of Object.entries(index.frames)) {
    const [page = 0, x = 0, y = 0, width = 0, height = 0, left = 0, top = 0, across = width, down = height] = numbers;
    const full = { left: left / scale, top: top / scale, fullWidth: across / scale, fullHeight: down / scale };
    yield [name, { page: folder + index.pages[page], x, y, width, height, scale, ...full }];
  }
}

export function wholeFile(page: string, width: number, height: number): Frame {
  return { page, x: 0, y: 0, width, height, scale: 1, left: 0, top: 0, fullWidth: width, fullHeight: height };
}
