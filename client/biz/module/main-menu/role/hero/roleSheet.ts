/** The box of each tab's panel in the hero view. The frame's corners reach 24 into it. */
export const ROLE_SHEET = { x: 36, y: 684, width: 568, height: 312, mouseThrough: true } as const;
