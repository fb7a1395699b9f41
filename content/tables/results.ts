/*
 * Turns the protocol's refusals into a table keyed by id, one row for each.
 */
import { refusals } from '../../protocol/enums/result';
import { keyed } from './table';

export interface ResultRow {
  id: number;
  name: string;
  comment: string;
}

export const results = keyed(
  'result',
  'id',
  Object.entries(refusals).map(([name, [id, comment]]): ResultRow => ({ id, name, comment })),
);
