/*
 * Numbers the states of a fighter and lists the clip for each from 0 up, with the state's value as
 * index, so both must keep the same order; -1 has no entry and plays no clip.
 */
import type { Values } from '../../../../../protocol/enums/values';

export const HeroState = {
  STATE_NONE: -1,
  STATE_STANDBY: 0,
  STATE_MOVE: 1,
  STATE_ATTACK: 2,
  STATE_SKILL: 3,
  STATE_HURT: 4,
  STATE_DEAD: 5,
  STATE_RELIFE: 6,
  STATE_SKILL2: 7,
} as const;
export type HeroState = Values<typeof HeroState>;

/** The clip of each state, by its value. */
export const HeroStateAni: readonly { clip: string; loop: boolean }[] = [
  { clip: 'ani_stand', loop: true },
  { clip: 'ani_walk', loop: true },
  { clip: 'ani_attack', loop: false },
  { clip: 'ani_skill', loop: false },
  { clip: 'ani_hurt', loop: false },
  { clip: 'ani_dead', loop: false },
  { clip: 'ani_stand', loop: true },
  { clip: 'ani_skill2', loop: false },
];
