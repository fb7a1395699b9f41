/**
 * Still pictures are drawn in one piece. Here some of their parts are taken out, so that they can move:
 * what is left and what moves are always the same drawing.
 */

/** The outermost elements of a drawing, in their order. */
export function elementsOf(svg: string): string[] {
  const elements: string[] = [];
  let depth = 0;
  let start = 0;
  for (const { 0: tag, 1: closing, 2: single, index } of svg.matchAll(/<(\/?)[a-z][^>]*?(\/?)>/gi)) {
    if (depth === 0) start = index;
    if (closing) depth--;
    else if (!single) depth++;
    if (depth === 0) elements.push(svg.slice(start, index + tag.length));
  }
  return elements;
}

/** The elements within a group. */
export const inside = (group: string) => elementsOf(group.slice(group.indexOf('>') + 1, group.lastIndexOf('</g>')));

/** How large a group was placed; mirrored ones are negative. */
export const sizeOf = (group: string) => Number(/^<g transform="[^"]*scale\((-?[\d.]+)/.exec(group)?.[1] ?? 1);

export class Drawing {
  private _left: string[];

  constructor(svg: string) {
    this._left = elementsOf(svg);
  }

  /** What has not been taken. */
  get rest(): string {
    return this._left.join('');
  }

  /** The part that was placed there. It comes without its place: that is its bone's. */
  take(x: number, y: number): string {
    return this.takeGroup(`translate(${x},${y})`);
  }

  /** The group whose transform begins so. */
  takeGroup(transform: string): string {
    const [group = ''] = this._left.splice(this._find(transform), 1);
    return group.replace(transform, '');
  }

  /** The shape whose path begins so, with its rim, shade and light. */
  takeShape(path: string): string {
    const shape = this._left.filter((element) => element.includes(`d="${path}`));
    if (shape.length === 0) throw new Error(`The drawing has no shape "${path}".`);
    this._left = this._left.filter((element) => !shape.includes(element));
    return shape.join('');
  }

  /** Everything that is left, in its order. */
  takeAll(): string[] {
    return this._left.splice(0);
  }

  /** All that was drawn over the part at that place. */
  takeAbove(x: number, y: number): string {
    return this._left.splice(this._find(`translate(${x},${y})`) + 1).join('');
  }

  private _find(transform: string): number {
    const index = this._left.findIndex((element) => element.startsWith(`<g transform="${transform}`));
    if (index < 0) throw new Error(`The drawing has no part at "${transform}".`);
    return index;
  }
}
