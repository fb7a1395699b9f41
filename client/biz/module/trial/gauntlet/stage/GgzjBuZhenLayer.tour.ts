/*
 * Opens the formation on the next stage, plainly or with an artifact and the quick challenge.
 */
import type { Hand } from '../../../../../app/dev/play/Hand';
import { tour } from '../../../../../ui/view/tour';
import { nextStage } from '../tourRun';

/**
 * Sets the run's first artifact in the formation and as weaponid, so the anger bar has a row to
 * read. The run needs at least one.
 */
async function withArtifact(hand: Hand) {
  const [run, stage] = await nextStage(hand);
  const { code, dataId } = run.niubees[0]!;
  run.format!.NB1 = code;
  return [[Object.assign(run, { quick: true, weaponid: dataId }), stage]];
}

export default tour({
  account: 'middle',
  args: async (hand) => [await nextStage(hand)],
  states: { quick: { account: 'rich', args: withArtifact } },
});
