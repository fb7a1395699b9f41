/*
 * Opens the wait layer with its sign already shown for the tour.
 */
import { tour } from '../view/tour';
import { showWaitLayer, type WaitingLayer } from './WaitingLayer';

export default tour<WaitingLayer>({ account: 'new', open: () => showWaitLayer(true) });
