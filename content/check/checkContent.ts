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
    ...missingPictures(),
    ...missingSounds(),
    ...missingViews(),
  ];
}
