/*
 * Lets the player use a pill on a hero or a poison on a guard, with one view for both. `initUI`
 * reads the count and the targets from the map's record, and `apply` sends the request for the
 * chosen target. The count is not lowered here: it changes when `initUI` runs again with a newer
 * record.
 */
import { FULL_LIFE } from '../../../../../../protocol/enums/fight';
import { isRaidEnemy } from '../../../../../../protocol/enums/raid';
import { WuchaoCureRequest, WuchaoPoisonRequest } from '../../../../../../protocol/messages';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { UIText } from '../../../../../core/text/UIText';
import { showTipLayer } from '../../../../../ui/toast/TipLayer';
import { gameview } from '../../../../../ui/view/gameview';
import { type Fighter, FighterRow, teamIn } from '../FighterRow';
import type { QxwcMainLayer } from '../QxwcMainLayer';
import { UI_qxwc_daoju } from './QxwcUseItemLayer.page';

const CURE = 0;
/**
 * Indexed by kind, like the text tables in `initUI`, so the pill must stay first.
 */
const PICTURES = ['qxwc/huishengwan.png', 'qxwc/wudusan.png'];

type Use = readonly [kind: number, map: QxwcMainLayer];

/** In place of a level each shows its position. */
const guardsOn = ({ infoJson, curStageData }: QxwcMainLayer): Fighter[] =>
  infoJson.event
    .filter(isRaidEnemy)
    .map(({ code, level, hp }) => ({
      code,
      level,
      life: hp / FULL_LIFE,
      dataId: curStageData.find((row) => row.level === level)!.main,
    }))
    .sort((a, b) => a.level - b.level);

/** A pill for a hero or a poison for a guard. The map hears the reply, and fills this view anew. */
@gameview('QxwcUseItemLayer')
export class QxwcUseItemLayer extends UI_qxwc_daoju {
  kind = CURE;
  private count = 0;
  private readonly targets = new FighterRow(this.list_target);

  constructor(use: Use) {
    super();
    btnAddClick(this.btn_ok, this, this.apply);
    this.initUI(use);
  }

  initUI([kind, map]: Use): void {
    const record = map.infoJson;
    // Must be read before `kind` is overwritten, or the comparison would hold every time and a
    // hero's code would be carried over to the guards. While the kind stays the same, the choice
    // survives a refill by its code.
    const chosen = kind === this.kind ? this.targets.chosen?.code : undefined;
    this.kind = kind;
    this.count = kind === CURE ? record.cure : record.poison;
    this.img_item.skin = PICTURES[kind]!;
    this.lab_name.text = UIText.TEXT_QXWC_USEITEM_ITEMNAMES[kind]!;
    this.lab_effect.text = UIText.TEXT_QXWC_USEITEM_ITEMDES[kind]!;
    this.lab_count.text = UIText.TEXT_QXWC_USEITEM_LAB_1 + this.count;
    this.targets.show(kind === CURE ? teamIn(record) : guardsOn(map), chosen);
  }

  /**
   * The count is checked before the target, so with nothing left the player is told so even if
   * nobody is chosen. The target travels as `hero` for the pill, but as `code` for the poison.
   */
  private apply(): void {
    const code = this.targets.chosen?.code;
    if (this.count <= 0) showTipLayer(UIText.TEXT_QXWC_USEITEM_ERROR_1);
    else if (!code) showTipLayer(UIText.TEXT_QXWC_USEITEM_ERROR_2);
    else if (this.kind === CURE) ServiceHub.net.sendMsg({ req: WuchaoCureRequest, hero: code });
    else ServiceHub.net.sendMsg({ req: WuchaoPoisonRequest, code });
  }
}
