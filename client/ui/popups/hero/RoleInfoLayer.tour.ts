/*
 * Opens the sheet for a hero with bonus levels given, and as a preview without them.
 */
import { tour } from '../../view/tour';

const hero = {
  base: { dataId: 2140110, star: 12, level: 240, battlepower: 0 },
  stage: 5,
  property: [
    { type: 101, count: 386_520 },
    { type: 102, count: 24_318 },
    { type: 103, count: 9215 },
    { type: 106, count: 862 },
    { type: 121, count: 1500 },
    { type: 123, count: 830 },
    { type: 133, count: 1000 },
  ],
};

/**
 * A pyx of 0 shows the locked row with its button.
 */
export default tour({
  account: 'rich',
  args: [[{ ...hero, uniontech: 12, pyx: 0 }]],
  states: { preview: { args: [[hero]] } },
});
