import { refuse } from '../../game/refusal';

/** Notes that a reward is taken: once only, and not before it is reached. */
export function claim<Id>(taken: Id[], id: Id, reached: boolean, codes: { taken: number; early: number }): void {
  if (taken.includes(id)) refuse(codes.taken);
  if (!reached) refuse(codes.early);
  taken.push(id);
}
