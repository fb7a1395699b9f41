import type { All } from '../../../../../engine/pages/page';
import type { formationBoard } from './boardPart';

/** The nodes of a view whose page has the part `formationBoard`. */
export type BoardPage = All<[ReturnType<typeof formationBoard<[]>>]>;
