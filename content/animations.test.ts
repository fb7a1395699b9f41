/*
 * Checks the drawn clips as data, without playing them. `leaps` compares the pose at time 0 with
 * that at the clip's full length and names the bones that differ. The tests hold fighters,
 * buildings, passing things and effects to it, and compare the number of 'atk' labels with the
 * tables of battle.
 */
import { expect, test } from 'vitest';
import { livingBuildings, passingThings } from './buildings/city';
import { fighters } from './cast/figures';
import { artifactSkeletons } from './effects/artifacts';
import { effectSkeletons } from './effects/skeletons';
import type { Clip } from './skeleton/clip';
import { motionOf } from './skeleton/motion';
import { ARTIFACT_BLOWS, PLAIN_BLOWS, skillBlows } from './tables/battle/blows';
import { heroData } from './tables/hero/heroData';

/** Bones that leap when a loop begins anew. What has faded out or left the screen may begin elsewhere. */
function leaps({ loop, length, bones, shades = {} }: Clip): string[] {
  // A clip that plays once may end in another pose than it began.
  if (!loop) return [];
  const at = motionOf(bones);
  // Only the last shade counts; a bone without shades is taken as fully opaque.
  const seen = (name: string) => (shades[name]?.at(-1)?.alpha ?? 1) > 0.05;
  return Object.keys(bones).filter((name) => {
    const [start, end] = [at(0)(name)!, at(length)(name)!];
    // Whole turns drop out: a wheel that goes from 0 to 720 leaves 0. The test below also takes
    // the shorter way round, so 359.8 counts as 0.2 and passes.
    const turn = (end.turn! - start.turn!) % 360;
    const away = Math.abs(start.x!) > 500 && Math.abs(end.x!) > 500;
    return (
      seen(name) &&
      !away &&
      (Math.min(Math.abs(turn), 360 - Math.abs(turn)) > 0.5 || Math.hypot(end.x! - start.x!, end.y! - start.y!) > 1)
    );
  });
}

/**
 * In alphabetical order, since the names of the clips are sorted before they are compared.
 */
const SEVEN = ['ani_attack', 'ani_dead', 'ani_hurt', 'ani_skill', 'ani_skill2', 'ani_stand', 'ani_walk'];

test('everybody can fight: seven clips, and a label for each blow', () => {
  for (const { address, puppet } of fighters) {
    const { clips } = puppet();
    expect(Object.keys(clips).sort(), address).toEqual(SEVEN);
    for (const [name, clip] of Object.entries(clips)) {
      const blows = clip.labels?.map((label) => label.name) ?? [];
      // In a clip of attack or skill the label 'skill' must come first; the other clips may carry
      // no label at all.
      expect(blows[0], `${address} ${name}`).toBe(/attack|skill/.test(name) ? 'skill' : undefined);
      expect(blows.includes('atk')).toBe(/attack|skill/.test(name));
      expect(leaps(clip), `${address} ${name}`).toEqual([]);
    }
  }
});

test('the table of blows agrees with the clips', () => {
  // Without a clip or labels this gives undefined, not 0, so that it can't pass for a number in
  // the table.
  const blows = (clip: Clip | undefined) => clip?.labels?.filter(({ name }) => name === 'atk').length;
  for (const { address, puppet } of fighters) {
    const { name } = heroData.rows.find(({ animation }) => animation === address)!;
    const { ani_attack, ani_skill } = puppet().clips;
    expect([blows(ani_attack), blows(ani_skill)], name).toEqual([PLAIN_BLOWS, skillBlows(name)]);
  }
  for (const { address, puppet } of artifactSkeletons)
    expect(blows(puppet().clips.ani_skill), address).toBe(ARTIFACT_BLOWS);
});

test('what moves in the city and on pages moves without a leap', () => {
  for (const { address, puppet } of [...livingBuildings, ...passingThings, ...effectSkeletons])
    for (const [name, clip] of Object.entries(puppet().clips)) expect(leaps(clip), `${address} ${name}`).toEqual([]);
});
