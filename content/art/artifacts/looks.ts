/*
 * Joins three tables of artifacts into one and finds a look by its name, throwing for an unknown
 * one.
 */
import { arms } from './arms';
import { charms } from './charms';
import type { ArtifactLook } from './parts';
import { vessels } from './vessels';

/**
 * Were a name in two tables, the one spread later would win silently.
 */
const looks = { ...arms, ...vessels, ...charms };

export function artifactLook(name: string): ArtifactLook {
  const look = looks[name];
  if (!look) throw new Error(`Nothing draws the artifact ${name}.`);
  return look;
}
