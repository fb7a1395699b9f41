/** The battle of the opening story. It is staged, not reckoned: 杨戬 is driven back, and then ends it with one blow. */
import { FightActionCode, FightScriptSymbol, FightScriptTag, FULL_LIFE, Position } from '../../../protocol/enums/fight';
import { artifactSkillId, artifacts } from '../artifact/artifacts';
import { openSkills, skillShowId } from '../battle/skills';
import { formId, lineNamed } from '../hero/heroLines';
import { keyed } from '../table';

interface SideInfo {
  name: string;
  /**
   * The id of the hero's line, whereas a fighter's dataId is that of its form at five stars.
   */
  head: number;
  power: number;
}
interface StagedArtifact {
  position: number;
  dataId: number;
  anger: number;
}
interface StagedFighter extends StagedArtifact {
  level: number;
  star: number;
  /**
   * The life it has and its full life, in that order of filling alike: fighter sets both to one
   * value, so everybody starts unhurt.
   */
  hpc: number;
  hpu: number;
}
export interface GuideBattleRow {
  id: number;
  leftInfo: SideInfo;
  rightInfo: SideInfo;
  leftForm: StagedFighter[];
  rightForm: StagedFighter[];
  leftSq: StagedArtifact;
  rightSq: StagedArtifact;
  /**
   * The whole script as one string: the fields of a step are joined by ACT_CHIP and the steps by
   * ACT_SETP.
   */
  battleRecord: string;
}

/**
 * The keys must be keys of Position too, and stand in the script as they are. The names are looked
 * up among the hero lines.
 */
const CAST = { FML: '杨戬', FUR: '牛头', FMR: '蚩尤', FDR: '马面', BUR: '夜叉', BMR: '旱魃', BDR: '魑魅' } as const;
/**
 * These must equal the names in the artifacts table, or artifactIn throws on load.
 */
const ARTIFACTS = { NBL1: '轩辕剑', NBR1: '招魂幡' } as const;
type Slot = keyof typeof CAST;
/**
 * Every slot of CAST except that of 杨戬. A demon added to the cast must be added here as well to
 * take the field.
 */
const DEMONS = ['FUR', 'FMR', 'FDR', 'BUR', 'BMR', 'BDR'] as const;
const STAR = 5;

const heroIn = (slot: Slot) => formId(lineNamed(CAST[slot]), STAR);
const artifactIn = (slot: keyof typeof ARTIFACTS) => artifacts.rows.find(({ name }) => name === ARTIFACTS[slot])!.id;

const fighter = (slot: Slot, anger: number, life: number): StagedFighter => ({
  position: Position[slot],
  dataId: heroIn(slot),
  anger,
  level: 100,
  star: STAR,
  hpc: life,
  hpu: life,
});
const artifact = (slot: keyof typeof ARTIFACTS) => ({ position: Position[slot], dataId: artifactIn(slot), anger: 0 });
const side = (slot: Slot, power: number) => ({ name: CAST[slot], head: lineNamed(CAST[slot]).id, power });

type Step = readonly (string | number)[];
/** Who is struck, how hard, and what part of its life remains. */
type Blow = readonly [target: Slot, damage: number, remains: number];

const { ROUND, ACTION, SKILL, ANGER, ENERGY, COOL_DOWN, END } = FightScriptTag;
const { ATTACK, SKILL_HIT, ARTIFACT_HIT } = FightActionCode;

/**
 * Opens one action, names the skill, and adds a step for each blow, so a strike at four targets
 * stays a single action.
 */
const turn = (slot: string, skill: number, code: FightActionCode, blows: readonly Blow[]): Step[] => [
  [ACTION, slot],
  [SKILL, slot, skillShowId(skill)],
  // Whoever falls, falls by a critical hit.
  ...blows.map(([target, damage, remains]) => [
    code,
    target,
    `[${damage}]`,
    `[${remains === 0 ? 1 : 0}]`,
    Math.round(remains * FULL_LIFE),
  ]),
];
/**
 * The first open skill serves as the attack and the second as the rage, so whoever uses rage below
 * must have two at stage 0.
 */
const skillsOf = (slot: Slot) => openSkills({ dataId: heroIn(slot), star: STAR, stage: 0 });
const attack = (slot: Slot, blow: Blow) => turn(slot, skillsOf(slot)[0]!.id, ATTACK, [blow]);
const rage = (slot: Slot, ...blows: Blow[]): Step[] => [
  ...turn(slot, skillsOf(slot)[1]!.id, SKILL_HIT, blows),
  [ANGER, slot, 0],
];
/**
 * The owner's energy is set to 3 before the strike and to 0 after it, and then the artifact's
 * cool-down to 4.
 */
const wield = (slot: keyof typeof ARTIFACTS, ...blows: Blow[]): Step[] => {
  const owner = slot === 'NBL1' ? 1 : 2;
  return [
    [ENERGY, owner, 3],
    ...turn(slot, artifactSkillId(artifactIn(slot), 1), ARTIFACT_HIT, blows),
    [ENERGY, owner, 0],
    [COOL_DOWN, slot, 4],
  ];
};
/**
 * Sets the anger, it does not add to it: he goes through 2, 3, 4, 6 and 10, and his rage ends at
 * 0.
 */
const heroAnger = (anger: number): Step => [ANGER, 'FML', anger];

/**
 * Damage and remaining life are both written by hand. For 杨戬 they agree with his life of 100,000:
 * 4210 leaves 95,790, or 0.96, and 8120 more leaves 87,670, or 0.88. Change one and the later ones
 * must follow.
 */
const script: Step[] = [
  [ROUND, 0],
  [ENERGY, 1, 1],
  [COOL_DOWN, 'NBL1', 0],
  [ENERGY, 2, 2],
  [COOL_DOWN, 'NBR1', 0],

  [ROUND, 1],
  ...attack('FML', ['FUR', 18_640, 0]),
  heroAnger(2),
  ...attack('FDR', ['FML', 4210, 0.96]),
  ...rage('BUR', ['FML', 8120, 0.88]),
  heroAnger(3),
  ...rage('BMR', ['FML', 15_880, 0.72]),
  heroAnger(4),

  [ROUND, 2],
  ...wield('NBR1', ['FML', 20_350, 0.52]),
  ...attack('FML', ['FDR', 21_070, 0]),
  heroAnger(6),
  ...rage('FMR', ['FML', 40_900, 0.11]),
  heroAnger(10),

  [ROUND, 3],
  ...wield('NBL1', ['BUR', 36_200, 0], ['BMR', 35_480, 0], ['BDR', 37_910, 0], ['FMR', 34_750, 0.7]),
  ...rage('FML', ['FMR', 99_999, 0]),
  [END],
];

/**
 * The three demons that begin with 10 anger are those that use their rage in the script; the
 * others begin with 0.
 */
export const guideBattle = keyed('guideBattle', 'id', [
  {
    id: 1,
    leftInfo: side('FML', 888_888),
    rightInfo: side('FMR', 999_999),
    leftForm: [fighter('FML', 0, 100_000)],
    rightForm: DEMONS.map((slot) => fighter(slot, ['FMR', 'BUR', 'BMR'].includes(slot) ? 10 : 0, 1000)),
    leftSq: artifact('NBL1'),
    rightSq: artifact('NBR1'),
    battleRecord: script.map((step) => step.join(FightScriptSymbol.ACT_CHIP)).join(FightScriptSymbol.ACT_SETP),
  } satisfies GuideBattleRow,
]);
