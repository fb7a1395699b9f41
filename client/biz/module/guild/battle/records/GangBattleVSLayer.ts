/*
 * Shows the guild pairings of the battle, the player's own above the list of others. Each reply
 * fills both through showPairing, which works on a list row and on the dialog alike because both
 * carry the same six labels.
 */
import { type UnionWarVersus, UnionWarVersusListRequest } from '../../../../../../protocol/messages';
import { CfgUtil } from '../../../../../core/cfg/CfgUtil';
import { UIText } from '../../../../../core/text/UIText';
import type { Label } from '../../../../../engine/text/label';
import { live } from '../../../../../net/live';
import { openInfo } from '../../../../../ui/helper/infoButtons';
import { gameview } from '../../../../../ui/view/gameview';
import { UI_duizhenliebiao } from './records.page';

/**
 * Spells out to lab_nameA, lab_nameB, lab_levelA and so on: three kinds times two sides.
 */
type Pairing = Record<`lab_${'name' | 'level' | 'power'}${'A' | 'B'}`, Label>;

function showPairing(part: Pairing, versus: UnionWarVersus): void {
  for (const side of ['A', 'B'] as const) {
    // Both unions of a pairing must be present; a missing one would throw here.
    const { name, level, power } = versus[`union${side}`]!;
    part[`lab_name${side}`].text = name;
    part[`lab_level${side}`].text = UIText.TEXT_GANG_BATTLE_VS_LAB_5 + level;
    part[`lab_power${side}`].text = UIText.TEXT_GANG_BATTLE_VS_LAB_6 + CfgUtil.formatNum(power);
  }
}

/** Which guild fights which. */
@gameview('GangBattleVSLayer')
export class GangBattleVSLayer extends UI_duizhenliebiao {
  constructor() {
    super();
    openInfo(this, this.btn_help);
    this.list_versus.onRender(this, (row) => showPairing(row, row.dataSource)).array = [];
    live(this, UnionWarVersusListRequest, ({ selfVersus, versus }) => {
      // Without an own pairing the box is hidden and its labels are left as they were.
      this.box_own.visible = !!selfVersus;
      if (selfVersus) showPairing(this, selfVersus);
      this.list_versus.array = versus;
    });
  }
}
