/** The six tunes of the game. Each ends where it begins. */
import type { Performance } from './render';
import { chords, figure, pad, strokes, tune } from './score';

/**
 * The pitch of step 1 unless a part shifts it: 12 more or less is an octave, and guild goes 2
 * lower, to C.
 */
const D = 62;
/**
 * Root, fifth and octave without a third, so the same shape fits major and minor chords.
 */
const OPEN = [0, 7, 12];

/** 主城: a morning in the city; the flute begins, the fiddle answers, then both walk together. */
function city(): Performance {
  // Eight bars of four beats make 32, and the parts below count on that when they begin at 32 and
  // 64. Nothing checks the bar lines: a bar one beat short would pull the rest of the tune away
  // from the bass.
  const first =
    "3 5 6 1' | 6 5_ 6_ 5 - | 3 5_ 3_ 2 3 | 2 - - - | 5 6 1' 2' | 1'_ 2'_ 6 5 - | 3_ 5_ 3_ 2_ 1 6, | 1 - - -";
  const second =
    "6 1' 2' 3' | 2'_ 3'_ 1' 6 - | 5 6_ 1'_ 6 5 | 3 - - - | 3 5_ 6_ 1' 6 | 5_ 6_ 3 2 - | 1_ 2_ 3_ 5_ 2 3_ 2_ | 1 - - -";
  // Here each word stands for a whole bar, and a bar line closes eight of them: 24 words cover the
  // 96 beats. A rest would vanish and move all later chords a bar earlier.
  const bass = chords('1 6, 4, 5, 4, 6, 5, 1 | 6, 4, 4, 1 1 6, 5, 1 | 1 6, 4, 5, 4, 6, 5, 1', D - 12);
  // In the last third the quiet flute enters in the even bars, where the yangqin holds a long
  // note. The beats must match the end of the parts, as render cuts the loop there.
  return {
    tempo: 84,
    beats: 96,
    loop: true,
    notes: [
      ...tune(first, { instrument: 'dizi', loud: 72, key: D + 12 }),
      ...tune(second, { instrument: 'erhu', loud: 70, key: D, from: 32 }),
      ...tune(first, { instrument: 'yangqin', loud: 74, key: D, from: 64, hold: 1.4 }),
      ...tune("0 0 0 0 | 0 0 3'_ 2'_ 1' | 0 0 0 0 | 5' 6' 5' 3' | 0 0 0 0 | 0 0 3'_ 5'_ 3' | 0 0 0 0 | 5 6 1' -", {
        instrument: 'dizi',
        loud: 60,
        key: D,
        from: 64,
      }),
      ...figure(bass, [0, 7, 12, 14, 19, 14, 12, 7], { instrument: 'guzheng', loud: 60 }),
      ...pad(bass, OPEN, { instrument: 'strings', loud: 36 }),
      ...strokes('x...', 8, 62, { instrument: 'wood', loud: 34, from: 64 }),
    ],
  };
}

/** 征战: on the road, the day is long and the pack is light. */
function campaign(): Performance {
  // Comes to rest on the low 6, not on 1. In 6,_ both signs count: half a beat, and with key 74
  // the pitch 74 + 9 - 12 = 71.
  const road =
    "6, 1 2 3 | 5_ 3_ 2 3 - | 6 5_ 3_ 2 3 | 1_ 2_ 1_ 6,_ 5, - | 6, 1 2 3 | 5 6 1' 6 | 5_ 6_ 5_ 3_ 2 1 | 6, - - -";
  const hills = "3' - 2' 1' | 6 - 5 6 | 1' - 6 5 | 3 - - - | 2 3 5 6 | 1' - 6 1' | 2' 1' 7 5 | 6 - - -";
  const bass = chords('6, 1 4, 5, 6, 4, 5, 6, | 1 4, 4, 1 5, 4, 5, 6, | 6, 1 4, 5, 6, 4, 5, 6,', D - 12);
  // The last third has the road twice, flute over fiddle, an octave apart. The plucked notes come
  // every half beat and hold 0.4, so each stops before the next.
  return {
    tempo: 108,
    beats: 96,
    loop: true,
    notes: [
      ...tune(road, { instrument: 'pipa', loud: 84, key: D + 12 }),
      ...tune(hills, { instrument: 'horn', loud: 74, key: D, from: 32 }),
      ...tune(road, { instrument: 'dizi', loud: 74, key: D + 12, from: 64 }),
      ...tune(road, { instrument: 'erhu', loud: 56, key: D, from: 64 }),
      ...figure(bass, [0, 7, 12, 7, 0, 7, 12, 7], { instrument: 'plucked', loud: 66, hold: 0.4 }),
      ...pad(bass, OPEN, { instrument: 'strings', loud: 34 }),
      ...strokes('x..o x.o.', 24, 44, { instrument: 'drum', loud: 62 }),
    ],
  };
}

/** The heroes fight by themselves while the player does other things: lively, but nothing to look up for. */
function skirmish(): Performance {
  const blows =
    "6 6_ 5_ 6 3 | 5 5_ 3_ 5 2 | 3_ 5_ 6_ 5_ 3 2 | 1 2 3 - | 6 6_ 5_ 6 1' | 2' 1'_ 6_ 1' 6 | 5_ 6_ 5_ 3_ 2_ 3_ 1_ 2_ | 6, - - -";
  const bass = chords('6, 5, 4, 1 6, 4, 5, 6, | 6, 5, 4, 1 6, 4, 5, 6,', D - 12);
  // The second half gives the tune to yangqin and horn, two octaves apart. The wood strikes beats
  // two and four, between the loud drum strokes on one and three.
  return {
    tempo: 132,
    beats: 64,
    loop: true,
    echo: 45,
    notes: [
      ...tune(blows, { instrument: 'pipa', loud: 88, key: D }),
      ...tune(blows, { instrument: 'yangqin', loud: 78, key: D + 12, from: 32 }),
      ...tune(blows, { instrument: 'horn', loud: 58, key: D - 12, from: 32 }),
      ...figure(bass, [0, 12, 7, 12, 0, 12, 7, 12], { instrument: 'plucked', loud: 62, hold: 0.3 }),
      ...pad(bass, OPEN, { instrument: 'strings', loud: 34 }),
      ...strokes('x.oo x.o.', 16, 42, { instrument: 'drum', loud: 84 }),
      ...strokes('..x. ..x.', 16, 64, { instrument: 'wood', loud: 54 }),
    ],
  };
}

/** A battle that counts. */
function battle(): Performance {
  const charge =
    "6_ 6_ 1'_ 6_ 5 3 | 6_ 6_ 1'_ 2'_ 3' - | 3'_ 2'_ 1'_ 2'_ 1'_ 6_ 5_ 3_ | 6 - 5_ 6_ 3 | 6_ 6_ 1'_ 6_ 5 3 | 6_ 1'_ 2'_ 3'_ 5' - | 3'_ 5'_ 3'_ 2'_ 1'_ 2'_ 7_ 5_ | 6 - - -";
  // Sounds in beats 32 to 64 while the pipa rests, with the brass an octave under the fiddle.
  const banners = "6 - 1' 2' | 3' - - 2' | 1' 6 5 6 | 3 - - - | 6 - 1' 2' | 3' - 5' 3' | 2' 1' 2' 7 | 6 - - -";
  const bass = chords('6, 6, 4, 5, 6, 6, 5, 6, | 6, 4, 5, 1 6, 4, 5, 6, | 6, 6, 4, 5, 6, 6, 5, 6,', D - 12);
  // Sixteen figure notes a bar lie a quarter of a beat apart, and a hold of 0.2 keeps them
  // separate. The drum bar has sixteen places too, so both stay on one grid.
  return {
    tempo: 140,
    beats: 96,
    loop: true,
    echo: 45,
    notes: [
      ...tune(charge, { instrument: 'pipa', loud: 94, key: D }),
      ...tune(banners, { instrument: 'brass', loud: 76, key: D - 12, from: 32 }),
      ...tune(banners, { instrument: 'erhu', loud: 78, key: D, from: 32 }),
      ...tune(charge, { instrument: 'pipa', loud: 92, key: D, from: 64 }),
      ...tune(charge, { instrument: 'horn', loud: 70, key: D - 12, from: 64 }),
      ...figure(bass, [0, 0, 12, 0, 7, 0, 12, 0, 0, 0, 12, 0, 7, 0, 9, 7], {
        instrument: 'strings',
        loud: 62,
        hold: 0.2,
      }),
      ...pad(bass, [-12, 0], { instrument: 'bass', loud: 70 }),
      ...strokes('x.oo x.xo x.oo x.oo', 24, 40, { instrument: 'drum', loud: 104 }),
    ],
  };
}

/** 宗门: old walls, a warm hall, and everybody is there. */
function guild(): Performance {
  const hall = "1 - 3 5 | 6 - 5 - | 3 5 6 1' | 5 - - - | 6 1' 2' 1' | 6 - 5 3 | 2 3 5 2 | 1 - - -";
  const friends = "5 - 6 1' | 2' - 1' 6 | 5 6_ 5_ 3 5 | 6 - - - | 1' - 6 5 | 3 - 5 6 | 5 3 2 6, | 1 - - -";
  // Key 48 is an octave below the 60 of the upper tunes; the two must move together.
  const bass = chords('1 4, 6, 5, 4, 6, 5, 1 | 1 5, 1 4, 6, 1 5, 1', D - 14);
  // The harp figure turns 16 into 14, because a major third over the chord on 6 would leave the
  // scale: above pitch 45 it plays 59, not 61.
  return {
    tempo: 76,
    beats: 64,
    loop: true,
    notes: [
      ...tune(hall, { instrument: 'horn', loud: 66, key: D - 2 }),
      ...tune(hall, { instrument: 'cello', loud: 62, key: D - 14 }),
      ...tune(friends, { instrument: 'erhu', loud: 68, key: D - 2, from: 32 }),
      ...tune("0 0 5' 3' | 0 0 6' 5' | 0 0 3' 5' | 6' 5' 3' 2' | 0 0 5' 3' | 0 0 3' 5' | 0 0 2' 3' | 5' 3' 1' -", {
        instrument: 'xiao',
        loud: 54,
        key: D - 2,
        from: 32,
      }),
      ...figure(
        bass,
        [0, 7, 12, 16, 19, 16, 12, 7].map((tones) => (tones === 16 ? 14 : tones)),
        { instrument: 'harp' },
      ),
      ...pad(bass, OPEN, { instrument: 'strings', loud: 42 }),
      ...strokes('x... ..o.', 16, 40, { instrument: 'drum', loud: 52 }),
    ],
  };
}

/** 召唤: somebody is on the way from another world. */
function summoning(): Performance {
  const call =
    "3 - 6 - | 5 - 3 - | 2 3 5 6 | 3 - - - | 1' - 2' - | 6 - 5 3 | 5 6 1' 2' | 6 - - - | 3' - 2' 1' | 6 1' 5 - | 3 5 2 3 | 6, - - -";
  const bass = chords('6, 4, 5, 1 4, 6, 5, 6, 4, 6, 5, 6,', D - 12);
  // Each dash adds the hold again, so at 1.5 a note of two beats sounds for three and rings into
  // the next. Twelve bars of tune and twelve chords fill the 48 beats.
  return {
    tempo: 70,
    beats: 48,
    loop: true,
    echo: 90,
    notes: [
      ...tune(call, { instrument: 'celesta', loud: 74, key: D + 12, hold: 1.5 }),
      ...tune(call, { instrument: 'xiao', loud: 54, key: D }),
      ...figure(bass, [0, 7, 12, 14, 19, 24, 19, 14, 12, 14, 19, 24, 26, 24, 19, 12], { instrument: 'harp', loud: 54 }),
      ...pad(bass, [0, 7, 12, 19], { instrument: 'choir', loud: 46 }),
      ...pad(bass, [-12], { instrument: 'strings', loud: 44 }),
    ],
  };
}

/** By the name of the file. */
export const music: Readonly<Record<string, () => Performance>> = {
  bgm_zhucheng: city,
  bgm_zhengzhan: campaign,
  bgm_zhengzhan_war: skirmish,
  bgm_war: battle,
  bgm_union: guild,
  bgm_summon: summoning,
};
