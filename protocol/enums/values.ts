/** The values of a constant table: every enum has a type of its own name made with it. */
export type Values<T> = T[keyof T];
