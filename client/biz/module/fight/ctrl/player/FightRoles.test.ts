/*
 * Builds a real FightRoles on the shared test field and checks the places that getFrontOf gives
 * for attackers. A row of the table names the target, who is standing, whether a guard is between,
 * and the expected point.
 */
import { expect, test } from 'vitest';
import type { PositionName } from '../../../../../../protocol/enums/fight';
import { entryAt, startTestField } from '../../stage/testField';
import type { FightCtrl } from '../FightCtrl';
import type { FightScene } from '../FightScene';
import { FightRoles } from './FightRoles';

/**
 * FUR stands at 460, 550 and BUR at 572, 528. So 340 is 460 - 120, 280 is 460 - 180, and 518, 562
 * is BUR moved by 54 and 34.
 */
const ATTACKED: [who: string, slot: PositionName, standing: PositionName[], guard: boolean, place: object][] = [
  ['one in the front row', 'FUR', ['FUR', 'BUR'], false, { x: 340, y: 550 }],
  ['one in the back row with nobody in front', 'BUR', ['BUR'], false, { x: 452, y: 528 }],
  ['one who is covered', 'BUR', ['FUR', 'BUR'], false, { x: 518, y: 562 }],
  ['one who is guarded', 'FUR', ['FUR', 'BUR'], true, { x: 280, y: 550 }],
  ['one who is covered and guarded', 'BUR', ['FUR', 'BUR'], true, { x: 340, y: 550 }],
  ['one of the left side', 'BML', ['BML'], false, { x: 188, y: 686 }],
];

test.each(ATTACKED)('who strikes at %s stands inside nobody', (_who, slot, standing, guarded, place) => {
  const { layer } = startTestField();
  const scene = { fightLayer: layer, roleY: [550, 708, 866, 528, 686, 844], leftOffset: '', rightOffset: '' };
  const roles = new FightRoles({} as FightCtrl, { ...scene, roleScale: 1 } as unknown as FightScene);
  roles.createAllRoles(
    standing.map((name) => entryAt(name)),
    {},
  );
  expect(roles.getFrontOf(slot, { guarded })).toEqual(place);
  // Relies on x being written before y in the table.
  const [x, y] = Object.values(place) as [number, number];
  for (const fighter of roles.heroes()) expect(Math.hypot(fighter.x - x, fighter.y - y)).toBeGreaterThan(55);
});
