/** Where the box below the hall's title slides to. */
export const INFO_BOX = { closed: -30, open: 10 };
