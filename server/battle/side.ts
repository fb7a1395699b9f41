import { type ArtifactRow, artifacts } from '../../content/tables/artifact/artifacts';
import { campBonds } from '../../content/tables/battle/battles';
import { heroData } from '../../content/tables/hero/heroData';
import type { PositionName } from '../../protocol/enums/fight';
import { HERO_SLOTS } from '../rules/hero/heroes';
import { type Actor, type CastSkill, castSkills, Fighter } from './fighter';
import type { Member, Team, TeamArtifact } from './team';

/** What the active camp bonds add together, as parts of 1. */
function bondOf(members: readonly Member[]): { attack: number; life: number } {
  const camps: number[] = members.map(({ dataId }) => heroData.find(dataId)!.power);
  const active = campBonds.rows.filter(({ fettertype, fetternum, camps: needed }) =>
    needed
      ? needed.every((camp) => camps.includes(camp))
      : camps.filter((camp) => camp === fettertype).length === fetternum,
  );
  const sum = (value: 'attack' | 'life') => active.reduce((total, bond) => total + bond[value], 0) / 100;
  return { attack: sum('attack'), life: sum('life') };
}

/** It casts from the middle lane with the mean attack that its team began with, and has no other value. */
export class Artifact implements Actor {
  readonly name: PositionName;
  readonly side: Side;
  readonly member: TeamArtifact;
  readonly row: ArtifactRow;
  readonly skill: CastSkill;
  readonly lane = 1;
  readonly attack: number;
  /** The rounds that it still rests. */
  rest = 0;

  constructor(member: TeamArtifact, side: Side) {
    this.member = member;
    this.side = side;
    this.name = `NB${side.letter}${([1, 2, 3] as const)[member.slot]!}`;
    this.row = artifacts.find(member.dataId)!;
    this.skill = castSkills([member.skill])[0]!;
    this.attack = side.fighters.reduce((sum, { attack }) => sum + attack, 0) / side.fighters.length;
  }

  rate(): number {
    return 0;
  }
}

/** A team on the field. */
export class Side {
  readonly letter: 'L' | 'R';
  /** Both in the order of their slots. */
  readonly fighters: readonly Fighter[];
  readonly artifacts: readonly Artifact[];
  other: Side = this;
  spirit = 0;
  /** How often its artifacts have cast; they take turns. */
  casts = 0;

  constructor(team: Team, letter: 'L' | 'R') {
    const bySlot = (a: { slot: number }, b: { slot: number }) => a.slot - b.slot;
    const members = team.heroes.filter(({ life = 1 }) => life > 0).sort(bySlot);
    const bond = bondOf(members);
    this.letter = letter;
    this.fighters = members.map((member) => new Fighter(member, `${HERO_SLOTS[member.slot]!}${letter}`, this, bond));
    this.artifacts = [...team.artifacts].sort(bySlot).map((member) => new Artifact(member, this));
  }

  get living(): Fighter[] {
    return this.fighters.filter(({ alive }) => alive);
  }

  get stands(): boolean {
    return this.fighters.some(({ alive }) => alive);
  }
}

export function sidesOf(teams: { left: Team; right: Team }): [left: Side, right: Side] {
  const [left, right] = [new Side(teams.left, 'L'), new Side(teams.right, 'R')];
  left.other = right;
  right.other = left;
  return [left, right];
}
