/** One picture of the game, by the address under which pages and tables name it. Sizes are design points. */
export interface Picture {
  address: string;
  width: number;
  height: number;
  /** Points that its light reaches beyond its own rectangle. */
  glow?: number;
  /** Pages stretch it within margins, so its empty rim must stay. */
  stretched?: boolean;
  /**
   * Points around it that its drawing reaches, as the feet of a hero whose head is shown. They are cut off again, but the
   * renderer stops at shapes that lie wholly outside what it draws. Small pictures have 80 by themselves.
   */
  room?: number;
  /** Pixels for each point; 2 unless told otherwise. */
  scale?: number;
  /** The drawing, in a box from 0,0 to width,height. Called only when the picture is needed. */
  draw(): string;
}

/** Makes the pictures whose addresses begin alike: `picturesAt('boss/')('flag', 80, 120, flag)` is "boss/flag.png". */
export const picturesAt =
  (prefix: string, shared?: Partial<Picture>) =>
  (
    name: string,
    width: number,
    height: number,
    draw: (width: number, height: number) => string,
    more?: Partial<Picture>,
  ): Picture => ({
    address: `${prefix}${name}.png`,
    width,
    height,
    draw: () => draw(width, height),
    ...shared,
    ...more,
  });

/** Where pictures go. A module of this folder exports a list of these as `entries`, and the catalogue finds it. */
export interface Entry {
  /**
   * Such as "res/atlas/mail.atlas"; several modules may fill one. A page of it is loaded when one of its pictures is first
   * shown, so what stands together comes together. Without an atlas each picture is a file of its own.
   */
  atlas?: string;
  pictures: readonly Picture[];
  /** Longest side of the atlas' pages in pixels. */
  pageSize?: number;
}
