/*
 * Offers the service class and a record of view names, where each name leads to an object that
 * holds it, so `views.QxwcBetLayer.name` is 'QxwcBetLayer'.
 */
import { GWarMgr } from './GWarMgr';

const NAMES = [
  'HonorMainLayer',
  'QxwcMainLayer',
  'QxwcBetLayer',
  'QxwcFightDetailLayer',
  'QxwcFightListLayer',
  'QxwcJunBeiShopLayer',
  'QxwcQuestionLayer',
  'QxwcRankLayer',
  'QxwcRewardBoxLayer',
  'QxwcShopLayer',
  'QxwcUseItemLayer',
  'QxwcTotalEarningView',
  'QxwcLvlRewardView',
] as const;

/**
 * `Object.fromEntries` forgets which keys it was given. This type, derived from `NAMES`, restores
 * them through the cast below, so a new view needs only its entry in the list.
 */
type Entries = { readonly [Name in (typeof NAMES)[number]]: { readonly name: Name } };

/** The glory battlefield: its service, and its views by name. */
export const GloryWarModule = {
  views: Object.fromEntries(NAMES.map((name) => [name, { name }])) as Entries,
  service: GWarMgr,
};
