/*
 * Opens the chest pop-up on a claimable row, and on another one only for viewing.
 */
import { CfgUtil } from '../../../../../core/cfg/CfgUtil';
import { Res } from '../../../../../core/res/Res';
import { tour } from '../../../../../ui/view/tour';

/**
 * Looks the row up when called, not on import. The inner pair is the constructor's single
 * argument.
 */
const chest = (id: number, isClaimable: boolean) => () => [
  [CfgUtil.getJsonDataById(Res.Json.JSON_ggzjReward, 'id', id), isClaimable],
];

export default tour({ account: 'middle', args: chest(6, true), states: { preview: { args: chest(15, false) } } });
