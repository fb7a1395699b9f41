/** Bytes of pixels. Beyond this, pictures that nobody shows are forgotten; they load again when they are needed. */
export const ROOM = 256 * 2 ** 20;
