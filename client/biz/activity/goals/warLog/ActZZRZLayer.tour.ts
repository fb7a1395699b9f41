/*
 * Stages the campaign log after gold conversions; it is ready once info has arrived.
 */
import { tour } from '../../../../ui/view/tour';
import { convertGold } from '../rush/tourRush';
import type { ActZZRZLayer } from './ActZZRZLayer';

export default tour<ActZZRZLayer>({
  account: 'middle',
  prepare: convertGold,
  ready: ({ info }) => info !== undefined,
});
