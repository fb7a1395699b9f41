/** The finger's place is so far right of and below what it points at, and the ring's so far before the finger's. */
export const FINGER_OFF = 55;
export const RING_OFF = 60;
