import { loader } from '../loading/loader';

/** A page, or one node of it, as plain data. */
export interface Description {
  readonly kind: string;
  readonly name: string;
  readonly props: Readonly<Record<string, unknown>>;
  readonly kids: readonly Description[];
}

/** Paths are written with and without the folder "view/" in front. */
function spellings(path: string): readonly string[] {
  return path.startsWith('view/') ? [path, path.slice(5)] : [path, `view/${path}`];
}

/** Puts every page of a description file where page classes look for them. */
export function putPages(pages: Readonly<Record<string, Description>>): void {
  for (const [path, page] of Object.entries(pages)) loader.put(`${path}.scene`, page);
}

/** A page that came with the description file, or was fetched alone as its path + ".json". */
export function loadedPage(path: string): Description | undefined {
  for (const spelling of spellings(path)) {
    const page = loader.get<Description>(`${spelling}.scene`) ?? loader.get<Description>(`${spelling}.json`);
    if (page) return page;
  }
  return undefined;
}
