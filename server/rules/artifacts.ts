import type { Player } from '../game/player';

export interface Artifact {
  code: string;
  dataId: number;
  star: number;
  strong: number;
  forging: number;
  talent: number;
  frequency: number;
}

/** `act` counts the artifacts of the chain that are unlocked. */
export const artifactsOf = (player: Player) =>
  player.doc('artifacts', (): { act: number; owned: Artifact[] } => ({ act: 0, owned: [] }));

export function addArtifact(player: Player, dataId: number): Artifact {
  const { owned } = artifactsOf(player);
  const artifact = { code: `n${dataId}`, dataId, star: 1, strong: 0, forging: 0, talent: 0, frequency: 0 };
  owned.push(artifact);
  return artifact;
}
