import type { View } from '../../engine/nodes/view';
import type { UIName } from '../../ui/tables/UIName';
import type { FoundViews } from './foundViews';

/** The class of every view by its name. The build finds them; tests may add some of their own. */
export interface Views extends FoundViews {}

export type ViewName = keyof Views | UIName;

/** A name that is written out must be a view's; one that comes from a table can be any text. */
export type Named<N extends string> = string extends N ? N : N extends ViewName ? N : ViewName;

export type ViewOf<N extends string> = N extends keyof Views ? InstanceType<Views[N]> : View;

/** What a view is opened with: the arguments of its `initView` if it has one, else those of its constructor. */
export type ArgsOf<N extends string> = N extends keyof Views
  ? InstanceType<Views[N]> extends { initView(...args: infer Args): unknown }
    ? Args
    : ConstructorParameters<Views[N]>
  : unknown[];

export type OpenRequest<N extends string = string> = {
  view?: Named<N>;
  name?: Named<N>;
  /** Files to load first. */
  res?: readonly string[];
  showType?: number;
  zorder?: number;
  afterOpen?: { func: string; args?: readonly unknown[] };
  /** It leaves the open dialogs open, even if another opener has made it a root view. */
  asGuest?: boolean;
  /** The view does not open if this one has gone before its files came. */
  opener?: View;
} & ([] extends ArgsOf<N> ? { args?: Readonly<ArgsOf<N>> } : { args: Readonly<ArgsOf<N>> });

/** A view that shows itself only with its files comes later; null if it did not open. */
export type Opened<N extends string> = ViewOf<N> | null | Promise<ViewOf<N> | null>;
