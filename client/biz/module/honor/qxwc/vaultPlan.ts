/** Where things stand on a floor of the vault: its page and its picture go by the same points. */

/** The picture reaches so much higher than a short phone. */
export const VAULT_HEADROOM = 144;

/** The feet of the four guards, and of the boss. */
export const POSTS = [
  [168, 804],
  [472, 804],
  [104, 590],
  [536, 590],
  [320, 476],
] as const;

export const STAIRS = [320, 676] as const;
export const BRAZIERS = [
  [176, 376],
  [464, 376],
] as const;

/** The vault has another look every ten floors. */
export const vaultPicture = (floor: number): string => `res/ui/qxwc_bg${Math.ceil(floor / 10)}.jpg`;
