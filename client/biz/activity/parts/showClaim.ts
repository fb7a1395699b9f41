import { CanGet } from '../../../../protocol/enums/activity';
import { btnAddClick } from '../../../core/general/widgets/buttons';
import { UIText } from '../../../core/text/UIText';
import type { Button } from '../../../engine/controls/button';
import type { Node } from '../../../engine/nodes/node';
import type { Label } from '../../../engine/text/label';
import { tones } from '../../../ui/parts/controls/buttons';

interface Claim {
  get(): unknown;
  /** Where the condition can be met. Without it the button waits, disabled. */
  go?: (() => unknown) | undefined;
  /** A stamp that takes the place of the button once the reward is taken. */
  mark?: Node | undefined;
  /** With a gap between the two signs, as the tasks have it. */
  spaced?: boolean;
}

function wordsOf(spaced: boolean) {
  const { TEXT_TASK_INFO3, TEXT_SHENQI_INFO2, TEXT_VIP_INFO8, TEXT_ACT_MRLC_INFO4 } = UIText;
  return spaced
    ? { get: TEXT_TASK_INFO3[0], got: TEXT_TASK_INFO3[1], go: TEXT_SHENQI_INFO2 }
    : { get: TEXT_VIP_INFO8[1], got: TEXT_VIP_INFO8[2], go: TEXT_ACT_MRLC_INFO4 };
}

/** The button itself is gold or green, and so are the rims that it shows. */
const RIMS = { '#a05718': tones.gold, '#355f94': tones.green };

/** The one button of a reward, by its `canget`. A row with a button for each is a `taskRow`. */
export function showClaim(button: Button, canget: number, { get, go, mark, spaced = false }: Claim): void {
  const words = wordsOf(spaced);
  const isTaken = canget === CanGet.TAKEN;
  const leads = canget === CanGet.NOT_YET && go !== undefined;
  const tap = canget === CanGet.OPEN ? get : leads ? go : undefined;

  const label = button.find<Label>('lab_text')!;
  label.text = isTaken ? words.got! : leads ? words.go : words.get!;
  label.shades = RIMS;
  label.strokeColor = leads ? '#355f94' : '#a05718';
  button.skin = canget === CanGet.OPEN ? 'tongyong/btn_huanganniud.png' : 'tongyong/btn_lvanniud.png';
  button.disabled = !tap;
  button.visible = !(isTaken && mark);
  button.find('img_red')!.visible = canget === CanGet.OPEN;
  if (mark) mark.visible = isTaken;
  if (tap) btnAddClick(button, button, tap);
  else button.offPointer();
}
