import * as array from './array';
import * as env from './env';
import * as func from './func';
import * as number from './number';
import * as object from './object';
import * as string from './string';
import * as time from './time';

/** The small general functions under one name. */
export const Utils = { array, env, function: func, number, object, string, time } as const;
