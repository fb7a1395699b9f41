/**
 * What is called already of views that are not built yet. The real class takes the place of an entry as soon
 * as it declares itself, and the compiler then tells what it lacks; whoever builds it strikes the entry out.
 */

export type ViewsToCome = Record<never, never>;
