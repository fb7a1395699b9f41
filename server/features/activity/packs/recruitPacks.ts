/*
 * Puts a table of packs on sale under one activity and answers the request for the list, along
 * with the time at which the current run ends.
 */
import { recruitPacks } from '../../../../content/tables/activity/packs/timedPacks';
import { ActType } from '../../../../protocol/enums/activity';
import { ActGuanYuRecruitRequest } from '../../../../protocol/messages';
import { activity } from '../../../rules/activity/activity';
import { packs } from '../../../rules/activity/packs';
import { reward } from '../../../rules/goods/goods';

const recruiting = activity(ActType.TYPE_关羽限时);
/**
 * own keeps the table's goods from before the activation goods go in front, since the reply builds
 * curs from own alone.
 */
const sale = packs(
  recruiting,
  recruitPacks.map((pack) => ({ ...pack, own: pack.itemValue, itemValue: [...pack.activation, ...pack.itemValue] })),
);

recruiting.answer(ActGuanYuRecruitRequest, ({ player, run }) => ({
  gyinfos: sale.list(player).map((pack) => ({ ...pack, curs: pack.own.map(reward), endtime: run.end })),
}));
