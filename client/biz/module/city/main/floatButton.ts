import { btn, lab } from '../../../../engine/pages/elements';
import { type El, nested, type ScriptEl } from '../../../../engine/pages/page';
import { redDot } from '../../../../ui/parts/controls/marks';
import { pressable } from '../../../../ui/parts/controls/pressable';
import { Words } from '../../../../ui/parts/Words';
import { redBy, redFor, redForPayers } from '../../../common/redPoint/badges';
import { UI_btnEffect } from './btnEffect.page';
import type { FloatButton } from './floatButtons';

interface Looks extends Pick<FloatButton, 'red' | 'redForPayers' | 'shines' | 'visible'> {
  /** It shows how long it lasts. */
  timed?: boolean;
}

function badges({ red = [], redForPayers: forPayers }: Looks): readonly ScriptEl[] | undefined {
  if (typeof red === 'string') return [redBy(red)];
  if (red.length === 0) return undefined;
  return [(forPayers ? redForPayers : redFor)(...red)];
}

/** An activity, or a place of the game, as a round picture with its name. Where it stands is decided while it runs. */
export const floatButton = <const N extends string>(name: N, looks: Looks = {}) =>
  btn(
    name,
    pressable({
      skin: `view_assets/maincity/${name}.png`,
      // Seven of them side by side fill the screen.
      width: 80,
      height: 88,
      visible: looks.visible ?? true,
      scripts: badges(looks),
    }),
    ...(looks.shines ? [nested('', UI_btnEffect, { name: 'ui_effect', x: 4, y: 2 })] : []),
    ...(looks.timed
      ? [lab('', { ...Words.count, name: 'lab_time', fontSize: 16, color: '#b8ff8a', centerX: 0, y: 48 })]
      : []),
    redDot({ right: 0, top: -4 }),
  );

/** The buttons of a group. Nobody reaches them as fields of the page. */
export const floatButtonsOf = (group: Readonly<Record<string, Looks>>): El[] =>
  Object.entries(group).map(([name, looks]) => floatButton(name, looks));
