/*
 * Draws the whole catalogue once and checks the stretch margins in the Kit table.
 */
import { expect, test } from 'vitest';
import { Kit } from '../../client/ui/tables/Kit';
import { drawn } from '../atlas/pixels';
import { atlases, singles } from './catalogue';

const pictures = [...atlases.flatMap((atlas) => atlas.pictures), ...singles];

test('every picture can be drawn, with real numbers, and has an address of its own', () => {
  const addresses = new Set<string>();
  for (const picture of pictures) {
    // A bad number does not throw when it is put into a path; it turns into one of these words in
    // the text.
    expect(drawn(picture).svg, picture.address).not.toMatch(/NaN|undefined|Infinity/);
    expect(addresses.has(picture.address), `${picture.address} twice`).toBe(false);
    addresses.add(picture.address);
  }
});

test('the margins of a piece leave something to stretch', () => {
  for (const [name, { width, height, sizeGrid }] of Object.entries(Kit)) {
    if (!sizeGrid) continue;
    // The margins go top, right, bottom, left, and one left out counts as 0.
    const [top = 0, right = 0, bottom = 0, left = 0] = sizeGrid.split(',').map(Number);
    expect(width - left - right, name).toBeGreaterThan(0);
    expect(height - top - bottom, name).toBeGreaterThan(0);
  }
});
