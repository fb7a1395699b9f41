import { Result } from '../../protocol/enums/result';
import { Command, SystemCmd } from '../../protocol/messages';
import { commandParse } from './commandParse';

/** The dispatcher with the tables of what it hears. */
export const NetCmd = { commandParse, Command, Result, SystemCmd } as const;
