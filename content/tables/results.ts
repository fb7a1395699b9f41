import { Result, ServerResult } from '../../protocol/enums/result';
import { resultTexts } from '../../protocol/enums/resultTexts';
import { keyed } from './table';

export interface ResultRow {
  id: number;
  name: string;
  comment: string;
}

const codes = { ...Result, ...ServerResult };

export const results = keyed(
  'result',
  'id',
  (Object.keys(codes) as (keyof typeof codes)[]).map(
    (name): ResultRow => ({ id: codes[name], name, comment: resultTexts[name] }),
  ),
);
