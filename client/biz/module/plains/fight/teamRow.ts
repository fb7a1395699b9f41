/*
 * Builds the list row for one team and sets the height from which the views reckon their own.
 */
import { img, lab } from '../../../../engine/pages/elements';
import { cell } from '../../../../engine/pages/page';
import { rewardList } from '../../../../ui/parts/goods/itemCell';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';
import { might } from '../parts';

/**
 * The row's picture is 4 lower than this, which leaves a gap between one team and the next.
 */
export const TEAM_ROW = 74;

/** A team's number, power and heroes. */
export const teamRow = () =>
  cell(
    { width: 524, height: TEAM_ROW },
    img('', { ...Kit.field, width: 524, height: TEAM_ROW - 4 }),
    lab('lab_team', { ...Words.head, fontSize: 22, x: 14, y: 7 }),
    might('lab_power', { x: 10, y: 36 }),
    rewardList('list_hero', { x: 132, y: 3, width: 388, height: 68, size: 60, spaceX: 5 }),
  );
