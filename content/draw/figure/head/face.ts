/** Human faces in head space: about 190 wide round 242,190, the neck at 236,292, looking left. */
import { dark } from '../../colour';
import { blob, ellipse, line, place } from '../../shape';
import { masks } from '../hats/masks';
import type { Look } from '../look';
import { beard, moustache } from './beards';
import { eyes } from './eyes';
import { faceMarks } from './faceMarks';
import { mouths } from './mouths';

/** shut: a blink, pain, the end. shout: a blow. */
export type Mood = 'rest' | 'shut' | 'shout';

/**
 * Each pair is far brow first, near brow second; the head looks left, so the far one has the
 * smaller x. sad and fierce also serve the moods shut and shout, so those two keys must stay. An
 * unknown name falls back to calm.
 */
const brows: Readonly<Record<string, readonly [far: string, near: string]>> = {
  calm: ['M163,183 Q182,174 202,184', 'M235,185 Q262,172 290,181'],
  soft: ['M166,180 Q182,171 199,177', 'M240,177 Q262,168 284,176'],
  fierce: ['M158,180 Q184,180 205,196', 'M232,196 Q262,176 296,178'],
  sad: ['M164,188 Q182,176 200,174', 'M238,174 Q262,174 290,188'],
  bushy: ['M156,196 Q180,166 206,188', 'M232,188 Q262,160 302,200'],
};

/**
 * The outline for a hero whose jaw is missing or not a key of jaws.
 */
const CHEEKS =
  'M150,196 C148,246 178,290 220,297 C270,298 322,262 330,200 C334,132 292,98 240,98 C188,98 152,134 150,196 Z';
/**
 * Keyed by the hero's jaw, not by build: a child gets the child outline only if its jaw says so.
 */
const jaws: Readonly<Record<string, string>> = {
  child: 'M150,200 C148,250 176,288 222,292 C272,292 324,258 330,202 C334,132 292,98 240,98 C188,98 152,134 150,200 Z',
  sharp: 'M150,194 C150,240 182,284 214,304 C262,300 320,256 330,200 C334,132 292,98 240,98 C188,98 152,134 150,194 Z',
  square:
    'M148,192 C146,250 158,286 186,302 L252,304 C296,296 328,256 332,200 C336,132 294,96 240,96 C186,96 150,132 148,192 Z',
};
const EAR = 'M318,206 C330,186 350,196 344,218 C340,236 324,240 316,232 Z';
/**
 * Either ear is painted before the face outline, which then covers the ear's root.
 */
const POINTED_EAR = 'M316,214 C322,184 350,176 384,160 C376,196 356,230 320,236 Z';
const WRINKLES = 'M158,240 q8,8 4,18 M292,238 q10,6 8,18 M200,160 q16,-5 32,0 M206,148 q12,-4 24,0';

/** What never changes: skin, ear, marks and beard. */
export function skull(hero: Look): string {
  // Women and children get a blush of 0.42, everyone else a faint 0.16.
  const blush = { fill: '#ff6a5c', alpha: hero.female || hero.build === 'child' ? 0.42 : 0.16 };
  return (
    blob(hero.ear === 'pointed' ? POINTED_EAR : EAR, hero.skin, { shades: ['M326,208 q10,2 6,18 l-10,4 z'] }) +
    blob(jaws[hero.jaw ?? ''] ?? CHEEKS, hero.skin, {
      top: 0.1,
      bottom: 0.08,
      shades: ['M330,130 C326,230 290,282 216,300 L340,310 Z', 'M140,90 H345 V176 C300,186 200,150 146,190 Z'],
      shadeAlpha: 0.13,
    }) +
    ellipse(172, 250, 17, 9, blush) +
    ellipse(280, 253, 21, 10, blush) +
    (hero.old ? line(WRINKLES, dark(hero.skin, 0.4), 3, 0.7) : '') +
    (faceMarks[hero.mark ?? ''] ?? '') +
    beard(hero)
  );
}

/**
 * Goes by the hero's own brow and not by the mood, so a bushy brow stays 12 wide while a blink
 * gives it the sad shape, and a calm man's shout draws the fierce shape at 7.
 */
function browWidth(hero: Look): number {
  if (hero.brow === 'bushy') return 12;
  if (hero.brow === 'fierce') return 9;
  return hero.female ? 4.5 : 7;
}

/** What changes with the mood: eyes, brows and mouth. */
export function features(hero: Look, mood: Mood): string {
  // Shifts only the features over a fixed skull to suggest a turned head: turn 10 moves them by
  // -10 and 1.5. The mask is added outside the shift and stays put.
  const turn = hero.turn ?? 0;
  // Only at rest does the hero's own brow show; the other moods replace it.
  const brow = { rest: hero.brow ?? 'calm', shut: 'sad', shout: 'fierce' }[mood];
  const mouth = { rest: hero.mouth ?? 'calm', shut: 'hurt', shout: 'shout' }[mood];
  // Old heroes' brows are darkened by 0.12 instead of 0.45, so they stay close to the hair colour.
  const browColour = hero.browColor ?? dark(hero.hair, hero.old ? 0.12 : 0.45);
  // The patch and the blindfold leave the nose free; any other mask drops its line.
  const noseSeen = !hero.mask || hero.mask === 'patch' || hero.mask === 'blind';
  return (
    place(
      -turn,
      turn * 0.15,
      eyes(hero, mood === 'shut') +
        (brows[brow] ?? brows.calm!).map((d) => line(d, browColour, browWidth(hero))).join('') +
        (noseSeen ? line('M213,243 q-6,8 2,10', dark(hero.skin, 0.45), 3) : '') +
        (mouths[mouth]?.() ?? '') +
        moustache(hero),
    ) + (masks[hero.mask ?? '']?.(hero.accent) ?? '')
  );
}
