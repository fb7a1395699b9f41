/*
 * Shows the detail view for the head frame row with id 4, looked up when args is called.
 */
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { Res } from '../../../../core/res/Res';
import { tour } from '../../../../ui/view/tour';

export default tour({ account: 'middle', args: () => [CfgUtil.getJsonDataById(Res.Json.JSON_headframe, 'id', 4)] });
