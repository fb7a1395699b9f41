/*
 * Compares the addresses that are asked for with those that are drawn. `picturesNeeded` gathers
 * the first from table values, from names put together by rule, and from the skins and `Res`, each
 * with the place where it was first met. `missingPictures` gathers the second from the catalogue
 * and the animations and turns the difference into messages.
 */
import { Res } from '../../client/core/res/Res';
import { UISkin } from '../../client/ui/tables/UISkin';
import { animations } from '../animations';
import { atlases, singles } from '../art/catalogue';
import { stages } from '../tables/campaign/campaign';
import { buildings } from '../tables/city/buildings';
import { everyValue } from './walk';

/**
 * Both the letters and the ending must fit, so ordinary text and addresses like `sound/gone` are
 * passed over.
 */
const ADDRESS = /^[\w./-]+\.(png|jpg|ani|json|sk)$/;

/**
 * Goes down through objects and lists and lengthens the path on the way, as in
 * `Res.Sound.sound_city`. An object that contained itself would never end.
 */
function* texts(value: unknown, where: string): Generator<[string, string]> {
  if (typeof value === 'string') yield [value, where];
  else if (typeof value === 'object' && value !== null)
    for (const [name, inner] of Object.entries(value)) yield* texts(inner, `${where}.${name}`);
}

/**
 * Every picture and animation that the tables, the skins and the resource catalogue name, with the first place that
 * names it. A skeleton is named by its data; its picture lies beside it.
 */
function picturesNeeded(): ReadonlyMap<string, string> {
  const needs = new Map<string, string>();
  const need = (address: string, where: string) => {
    // Configuration is data, not a picture. The first place wins, so a missing picture is told
    // once.
    if (ADDRESS.test(address) && !/^(cfg\/|config)/.test(address) && !needs.has(address)) needs.set(address, where);
  };
  for (const { where, value, row } of everyValue())
    if (typeof value === 'string') need(value, 'name' in row ? `${where} (${row.name})` : where);
  // The row holds only a part of these names, so the walk above cannot find them: map 3 needs
  // `res/map/3a.png`, `res/map/3b.png` and `res/ui/3_zhandou.png`.
  for (const { id, map } of stages.rows)
    for (const address of [`res/map/${map}a.png`, `res/map/${map}b.png`, `res/ui/${map}_zhandou.png`])
      need(address, `${stages.file} ${id} map`);
  for (const { id, name, res } of buildings.rows)
    for (const picture of [`img_building_${res}`, `pai_${res}`, `pai_${res}2`])
      need(`view_assets/maincity/${picture}.png`, `${buildings.file} ${id} res (${name})`);
  for (const [address, where] of [...texts(UISkin, 'UISkin'), ...texts(Res, 'Res')]) need(address, where);
  return needs;
}

/** What is named and not drawn. */
export function missingPictures(): string[] {
  const pictures = [...atlases.flatMap((atlas) => atlas.pictures), ...singles];
  // `a/skeleton.json` counts `a/skeleton.png` as drawn too; other endings stay as they are and
  // vanish in the set.
  const besideSkeletons = [...animations].map((address) => address.replace(/\.(sk|json)$/, '.png'));
  const drawn = new Set([...pictures.map(({ address }) => address), ...animations, ...besideSkeletons]);
  return [...picturesNeeded()]
    .filter(([address]) => !drawn.has(address))
    .map(([address, where]) => `${where} names the picture ${address}, which nobody draws`);
}
