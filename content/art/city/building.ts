/** A building is drawn around 0,0, the middle of the line it stands on. */
export interface Building {
  /** Its picture: so wide around 0, so high above the line, and a little below it for stairs and grass. */
  width: number;
  height: number;
  below?: number;
  /** Points that its light reaches farther. */
  glow?: number;
  draw(): string;
}
