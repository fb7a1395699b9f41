/*
 * Offers the weekly card's wishes as three static calls, used without an instance.
 */
import {
  ActWeeklyCardGachaHeroPanelRequest,
  ActWeeklyCardGachaHeroRequest,
  ActWeeklyCardGachaHeroSelectRequest,
} from '../../../../../protocol/messages';
import { BaseMgr } from '../../../../net/BaseMgr';
import { bareOperation, operation } from '../../../../net/operation';

export class WeeklyCardGachaMgr extends BaseMgr {
  /**
   * Fetching the panel goes through bareOperation; choosing and drawing, which change the player's
   * state, go through operation.
   */
  static readonly getActWeeklyCardGachaHeroPanel = bareOperation(ActWeeklyCardGachaHeroPanelRequest);
  static readonly sendActWeeklyCardGachaHeroSelect = operation(ActWeeklyCardGachaHeroSelectRequest);
  static readonly sendActWeeklyCardGachaHero = operation(ActWeeklyCardGachaHeroRequest);
}
