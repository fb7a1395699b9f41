/** What the raid's views read of the run. They all hold the map's record, and see each other's changes to it. */
import { FULL_LIFE } from '../../../../../protocol/enums/fight';
import type { WuchaoUIResponse } from '../../../../../protocol/messages';

/** From 0 for the dead to 1. */
export const lifeIn = ({ hps }: WuchaoUIResponse, hero: { code: string }): number =>
  (hps.find(({ code }) => code === hero.code)?.hp ?? 0) / FULL_LIFE;
