/*
 * Sets each prepared account's campaign stage by its kind, from 1 to LAST_STAGE.
 */
import { LAST_STAGE } from '../../content/tables/campaign';
import { prepare } from '../accounts/prepared';
import { campaignOf } from '../rules/campaign';

prepare((player, by) => {
  campaignOf(player).mapId = by({ new: 1, middle: 90, rich: 240, all: LAST_STAGE });
});
