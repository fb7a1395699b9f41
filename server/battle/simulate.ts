import { FightResult, Position } from '../../protocol/enums/fight';
import { Random } from '../game/random';
import type { Field } from './cast';
import { Script, type Totals } from './script';
import { type Side, sidesOf } from './side';
import type { Remains, Team } from './team';
import { artifactTurn, fighterTurn, trigger } from './turns';

/** All that decides a battle: the same one always has the same outcome. */
export interface Battle {
  left: Team;
  right: Team;
  /** After so many the left side has lost. */
  rounds: number;
  seed: number | string;
}

export interface Outcome {
  script: string;
  result: FightResult;
  /** The rounds ran out with both sides standing. */
  draw: boolean;
  /** How many were begun. */
  rounds: number;
  /** The turns that the script shows. */
  actions: number;
  statistic: Totals[];
  /** All that the left side dealt, its artifacts too. */
  damage: number;
  /** Of those who entered the battle. */
  left: Remains[];
  right: Remains[];
}

/** Round 0: the panels of the artifacts are set, and the opening buffs are given. */
function prepare(field: Field, sides: readonly Side[]): void {
  const { script } = field;
  script.round(0);
  for (const { fighters } of sides) for (const fighter of fighters) trigger(field, fighter, 'opening');
  script.endTurn();
  for (const side of sides) {
    if (side.artifacts.length > 0) script.spirit(side);
    for (const artifact of side.artifacts) script.rest(artifact);
  }
}

function playRound(field: Field, sides: readonly Side[], round: number): void {
  const goesOn = () => sides.every(({ stands }) => stands);
  const resting = sides.flatMap(({ artifacts }) => artifacts).filter(({ rest }) => rest > 0);
  field.script.round(round);
  for (const side of sides) if (goesOn()) artifactTurn(field, side);
  // The sort keeps equals in the order of their slots.
  const order = sides.flatMap(({ fighters }) => fighters).sort((a, b) => b.speed - a.speed);
  for (const fighter of order) if (fighter.alive && goesOn()) fighterTurn(field, fighter, round);
  for (const artifact of resting) {
    artifact.rest--;
    field.script.rest(artifact);
  }
}

const remainsOf = ({ fighters }: Side): Remains[] =>
  fighters.map(({ member: { slot, code }, life, maxLife, anger }) => ({ slot, code, life, maxLife, anger }));

export function simulate(battle: Battle): Outcome {
  const sides = sidesOf(battle);
  const [left, right] = sides;
  const script = new Script(sides);
  const field = { random: new Random('battle', battle.seed), script };
  prepare(field, sides);
  let rounds = 0;
  while (rounds < battle.rounds && left.stands && right.stands) playRound(field, sides, ++rounds);
  // A series keeps its fighters on the stage, and they must not bring their buffs along.
  for (const { fighters } of sides) for (const { buffs } of fighters) buffs.clear();
  script.end();
  const { statistic } = script;
  return {
    script: script.text,
    result: left.stands && !right.stands ? FightResult.WIN : FightResult.LOSE,
    draw: left.stands && right.stands,
    rounds,
    actions: script.actions,
    statistic,
    damage: statistic.reduce((sum, { position, dmg }) => (position < Position.FUR ? sum + dmg : sum), 0),
    left: remainsOf(left),
    right: remainsOf(right),
  };
}
