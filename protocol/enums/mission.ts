/** In place of a mission's id: all that are finished. */
export const ALL_MISSIONS = -1;

/** The most heroes that go on one mission. */
export const PARTY_SIZE = 3;
