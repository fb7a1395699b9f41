import { Res } from '../../client/core/res/Res';
import { effects } from '../sound/effects';
import { music } from '../sound/music';

/** Music and effects that the game asks for and nobody has written. */
export function missingSounds(): string[] {
  const written = new Set([...Object.keys(music), ...Object.keys(effects)].map((name) => `sound/${name}`));
  return Object.entries(Res.Sound)
    .filter(([, address]) => !written.has(address))
    .map(([name, address]) => `Res.Sound ${name} names ${address}, which nobody plays`);
}
