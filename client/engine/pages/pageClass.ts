import type { Node } from '../nodes/node';
import { fill } from './buildPage';
import { type Description, loadedPage } from './pages';

/** A class whose instances are built from a page; a view extends it. */
export type PageClass<T extends Node> = (new () => T) & {
  readonly pagePath: string;
  /** Unknown in the client's bundle: there it comes from the loader. */
  readonly description: Description | undefined;
};

export function pageClass<T extends Node>(path: string, base: new () => Node, description?: Description): PageClass<T> {
  class BuiltPage extends base {
    static readonly pagePath = path;
    static readonly description = description;
    constructor() {
      super();
      const page = description ?? loadedPage(path);
      if (!page) throw new Error(`The page ${path} is not loaded`);
      fill(this, page);
    }
  }
  return BuiltPage as unknown as PageClass<T>;
}
