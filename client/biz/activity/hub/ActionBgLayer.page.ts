/*
 * Makes the hub's dialog from the shared activity host alone.
 */
import { DialogPage } from '../../../engine/pages/page';
import { activityHost } from '../parts/host';

export const UI_fuli = DialogPage('view/fuli/UI_fuli', {}, activityHost());
