/** Where a step's numbers point. All points are the overlay's, which lies in the middle of the stage. */
import type { GuideFlowRow } from '../../../../../../content/tables/guide/guide';
import type { Node, Point } from '../../../../../engine/nodes/node';
import { Picture } from '../../../../../engine/nodes/picture';
import { stage } from '../../../../../engine/nodes/stage';
import { MainMenuBtnType, openArea } from '../../../../../ui/helper/mainMenu';
import { Anchor, areaBtnList, cityList, TargetFrom, WAR_BUTTONS_FROM } from '../../../../../ui/tables/guideCodes';
import { gameArea } from '../../../../../ui/view/gameArea';
import { FINGER_OFF } from './offsets';
import { campaign, city } from './screens';

export interface Aim {
  target: Point;
  tip: Point;
}

const DESIGN_HEIGHT = 1136;
/** For a button that its screen does not have. */
const NOWHERE = { x: 100, y: 100 };

export const isBuilding = (code: number) => code > TargetFrom.BUILDING && code <= TargetFrom.BUTTON;
export const isKnown = <List extends object>(list: List, key: number): key is keyof List & number => key in list;
export const shifted = ({ x, y }: Point, byX: number, byY: number): Point => ({ x: x + byX, y: y + byY });

function onOverlay(point: Point): Point {
  const { offsetX, offsetY } = gameArea();
  return shifted(point, -offsetX, -offsetY);
}

/** The step can be tapped in the middle of the screen, so that the guide goes on. */
function missing(code: number): Point {
  console.warn('[guide]', '找不到引导目标', code);
  const { width, height } = gameArea();
  return { x: width / 2, y: height / 2 };
}

/** A point that moves with the middle or the lower edge of a long screen, and how far it has moved. */
function getRealTargetPos(x: number, y: number): Point & { offset: number } {
  const anchor = Math.floor(y / TargetFrom.ANCHORED);
  const extra = gameArea().height - DESIGN_HEIGHT;
  const offset = anchor === Anchor.MIDDLE ? extra / 2 : anchor === Anchor.BOTTOM ? extra : 0;
  return { x, y: (y % TargetFrom.ANCHORED) + offset, offset };
}

/** Goes to the screen that has the button. */
export function CountTargetPos(id: number): Point {
  if (!isKnown(areaBtnList, id)) return missing(id);
  const isWar = id > WAR_BUTTONS_FROM;
  const button = (isWar ? campaign() : city())?.[areaBtnList[id]];
  if (!button) return NOWHERE;
  openArea(isWar ? MainMenuBtnType.TYPE_征战 : MainMenuBtnType.TYPE_主城);
  return onOverlay(button.toStage(button.width / 2, button.height / 2));
}

/** On the stage. */
function getCityCenterPoint(member: Node): Point {
  const box = member instanceof Picture ? member.parent! : member;
  const { x, y, width, height } = box.hitArea ?? { x: 0, y: 0, width: box.width, height: box.height };
  return box.toStage(x + width / 2, y + height / 2);
}

/**
 * Scrolls the city until the building stands in the middle, or as near as its ends allow. One that would hide behind a
 * nearer one there is shown from an end of the city. Nothing for one that it lacks.
 */
export function scrollToBuilding(code: number): Point | undefined {
  const view = city();
  if (!view || !isKnown(cityList, code)) return undefined;
  const building: Node | undefined = view[cityList[code]];
  if (!building) return undefined;
  const { panel_map: map } = view;
  const { hScrollBar: bar } = map;
  const placeAt = (value: number) => {
    bar.value = value;
    return getCityCenterPoint(building);
  };
  // Each layer of the city slides at a speed of its own.
  const [first, last] = [placeAt(0).x, placeAt(bar.max).x];
  const middle = (bar.max * (first - stage.width / 2)) / (first - last);
  const isFree = (value: number) => {
    const { x, y } = placeAt(value);
    // While another area is on the screen, nothing of the city hides anything.
    if (!map.parent) return true;
    const at = map.parent.fromStage(x, y);
    const hit = map.hit(at.x, at.y);
    return hit === building || hit?.parent === building;
  };
  return onOverlay(placeAt([middle, 0, bar.max].find(isFree) ?? middle));
}

/** Undoes that: a lesson finds the city, and so leaves it, as it is after the log-in. */
export function scrollHome(): void {
  const view = city();
  if (view) view.panel_map.hScrollBar.value = 0;
}

/** Brings the step's target into sight. */
export function aimAt(flow: Readonly<GuideFlowRow>, step: number): Aim {
  const [x, y] = [flow.fingercoordinatex[step]!, flow.fingercoordinatey[step]!];
  const tip = { x: flow.tipcoordinatex[step]!, y: flow.tipcoordinatey[step]! };
  if (y > TargetFrom.ANCHORED) {
    const { offset, ...target } = getRealTargetPos(x, y);
    return { target, tip: shifted(tip, 0, offset) };
  }
  if (y > TargetFrom.BUTTON) {
    const target = CountTargetPos(y);
    return { target, tip: shifted(target, tip.x, tip.y) };
  }
  if (isBuilding(y)) {
    const target = scrollToBuilding(y % TargetFrom.BUILDING) ?? missing(y);
    return { target, tip: shifted(target, FINGER_OFF + tip.x, FINGER_OFF + tip.y) };
  }
  return { target: { x, y }, tip };
}
