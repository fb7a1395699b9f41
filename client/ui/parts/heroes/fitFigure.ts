import { reachOf, type Skeleton } from '../../../engine/animation/skeleton';

/** The scale that its page gave a figure. */
const fullSizes = new WeakMap<Skeleton, number>();

/**
 * Shows a giant, or one who raises a weapon, so small that it stands under what lies `headroom` above its feet, and
 * within `breadth` if that is given. To be called whenever the figure has been given another hero.
 */
export function fitFigure(figure: Skeleton, headroom: number, breadth = Number.POSITIVE_INFINITY): void {
  const { source } = figure;
  if (!source) return;
  const fullSize = fullSizes.get(figure) ?? figure.scaleY;
  fullSizes.set(figure, fullSize);
  void reachOf(source, 'ani_stand').then(({ up, aside }) => {
    if (figure.destroyed || figure.source !== source) return;
    figure.scaleY = Math.min(fullSize, headroom / up, breadth / 2 / aside);
    figure.scaleX = Math.sign(figure.scaleX) * figure.scaleY;
  });
}
