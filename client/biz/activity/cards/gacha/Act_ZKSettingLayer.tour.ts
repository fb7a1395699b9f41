/*
 * Exports a popup tour built by the shared helper, with no settings of its own.
 */
import { popupTour } from './tourPopups';

export default popupTour();
