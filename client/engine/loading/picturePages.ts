import type { AtlasIndex } from './atlas';
import { loader } from './loader';

/** The files that hold the pixels of loaded pictures and atlases. They come when first shown, unless asked for before. */
export function picturePages(addresses: readonly string[]): string[] {
  return addresses.flatMap((address) => {
    if (!address.endsWith('.atlas')) return loader.frame(address)?.page ?? [];
    const folder = address.slice(0, address.lastIndexOf('/') + 1);
    return loader.get<AtlasIndex>(address)?.pages.map((page) => folder + page) ?? [];
  });
}
