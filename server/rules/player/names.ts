/** Some letters leave nothing to see, and a player or a line of such letters seems to be none. */
const UNSEEN = /\p{Default_Ignorable_Code_Point}/gu;

export const isBlank = (text: string): boolean => text.replace(UNSEEN, '').trim() === '';

/** Letters and digits, all of which can be seen. */
export const isName = (text: string): boolean => /^[\p{L}\p{N}]+$/u.test(text) && text.replace(UNSEEN, '') === text;
