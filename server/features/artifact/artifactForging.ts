/** The four ways to cultivate an artifact, and the way back. */
import {
  artifactForging,
  artifactLevelRow,
  artifactStarRow,
  artifactTalentRow,
} from '../../../content/tables/artifact/artifactGrowth';
import { artifacts } from '../../../content/tables/artifact/artifacts';
import { parameters } from '../../../content/tables/parameters';
import { type ItemValue, summed, times } from '../../../content/tables/values';
import { Result } from '../../../protocol/enums/result';
import {
  NiuBeeForgingRequest,
  NiuBeeResetRequest,
  NiuBeeStarUpRequest,
  NiuBeeStrongRequest,
  NiuBeeTalentRequest,
} from '../../../protocol/messages';
import { answer } from '../../game/answer';
import type { Player } from '../../game/player';
import { refuse } from '../../game/refusal';
import { type Artifact, cultivated } from '../../rules/artifact/artifacts';
import { pay } from '../../rules/goods/goods';
import { type Step, takeSteps } from '../../rules/hero/steps';

/**
 * The row of a level holds the price of leaving it. No row gives an empty list, which nextLevel
 * takes as the top level.
 */
const levelCost = ({ dataId }: Artifact, level: number) =>
  artifactLevelRow(level, artifacts.find(dataId)!.quality)?.itemValue ?? [];

function nextLevel(artifact: Artifact): Step {
  const cost = levelCost(artifact, artifact.strong);
  if (cost.length === 0) refuse(Result.NiubeeStrongLimit);
  return { cost, raise: () => artifact.strong++ };
}

function nextStar(artifact: Artifact): Step {
  // Here the row of the star to be reached holds the price, unlike levels, where the current row
  // does.
  const next = artifactStarRow(artifact.dataId, artifact.star + 1) ?? refuse(Result.NiubeeStarUpper);
  return { cost: next.upStar, raise: () => artifact.star++ };
}

function nextForging(artifact: Artifact): Step {
  // Two rows take part: going from forging 2 to 3, row 3 sets the strong level required and row 2
  // sets the price.
  const next = artifactForging.find(artifact.forging + 1) ?? refuse(Result.NiubeeForgingLimit);
  if (next.forgingLimit > artifact.strong) refuse(Result.NiubeeForgingStrongLimit);
  return { cost: [artifactForging.find(artifact.forging)!.itemValue], raise: () => artifact.forging++ };
}

function nextInfusion(artifact: Artifact): Step {
  const next = artifactTalentRow(artifact.dataId, artifact.talent + 1) ?? refuse(Result.NiubeeTalentUpper);
  if (next.lvLimit > artifact.strong) refuse(Result.NiubeeTalentStrongLimit);
  return {
    cost: [next.consume],
    // One step adds one infusion, and the talent rises when the count reaches the next row's
    // frequency. If that is 5 and the count is 4, this step lifts the talent and starts the count
    // at 0 again.
    raise() {
      artifact.frequency++;
      if (artifact.frequency >= next.frequency) Object.assign(artifact, { talent: next.talentLv, frequency: 0 });
    },
  };
}

function cultivate(player: Player, req: { code: string; times?: number }, next: (artifact: Artifact) => Step) {
  const niubee = cultivated(player, req.code);
  // next is wrapped in a function so that each call reads the artifact as it then stands; a cost
  // or limit worked out once would be stale after the first raise.
  takeSteps(player, () => next(niubee), req.times);
  return { niubee };
}

answer(NiuBeeStrongRequest, ({ req, player }) => cultivate(player, req, nextLevel));
answer(NiuBeeStarUpRequest, ({ req, player }) => cultivate(player, req, nextStar));
answer(NiuBeeForgingRequest, ({ req, player }) => cultivate(player, req, nextForging));
answer(NiuBeeTalentRequest, ({ req, player }) => cultivate(player, req, nextInfusion));

/** All that went into it but its shards. */
function spentOn(artifact: Artifact): ItemValue[] {
  const { dataId, strong, forging, talent, frequency } = artifact;
  // Gives the levels already left behind: 3 becomes 0, 1, 2, and 0 becomes an empty list.
  const below = (top: number) => Array.from({ length: top }, (_, level) => level);
  // Rebuilds the cost from the same rows the steps charged. Talent takes one level more than the
  // others, for the infusions begun but not completed: talent 1 with frequency 3 counts row 1 for
  // its full frequency and row 2 three times. At the top talent the extra level has no row and
  // adds nothing.
  return summed([
    ...below(strong).flatMap((level) => levelCost(artifact, level)),
    ...below(forging).map((level) => artifactForging.find(level)!.itemValue),
    ...below(talent + 1).flatMap((level) => {
      const next = artifactTalentRow(dataId, level + 1);
      return next ? times([next.consume], level < talent ? next.frequency : frequency) : [];
    }),
  ]).sort((a, b) => a.type - b.type || a.id - b.id);
}

answer(NiuBeeResetRequest, ({ req: { code }, player, grant }) => {
  const niubee = cultivated(player, code);
  // The sum is read from the levels, so it must be taken before they are set to 0.
  const spent = spentOn(niubee);
  // An artifact with nothing spent is refused before the reset is paid for.
  if (spent.length === 0) refuse(Result.NiubeeAlreadyReset);
  pay(player, [parameters.artifactResetCost]);
  // The star is left alone, in keeping with spentOn, which returns no shards.
  Object.assign(niubee, { strong: 0, forging: 0, talent: 0, frequency: 0 });
  return { niubee, rewards: grant(spent) };
});
