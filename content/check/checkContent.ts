import { missingPictures } from './pictures';
import { rangeFaults } from './ranges';
import { referenceFaults } from './references';
import { missingSounds } from './sounds';
import { sourceFaults } from './sources';
import { missingViews } from './views';

/** What is wrong with the content: each line names file, row and field. */
export function checkContent(): string[] {
  return [
    ...referenceFaults(),
    ...rangeFaults(),
    ...sourceFaults(),
    ...missingPictures().faults,
    ...missingSounds(),
    ...missingViews().faults,
  ];
}

/** One line on what the tables already name and later work will bring. */
export function contentToCome(): string {
  return `${missingPictures().waiting} pictures and ${missingViews().waiting} views are named and still to come.`;
}
