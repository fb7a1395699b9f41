import { btn, lab } from '../../../../engine/pages/elements';
import { nested, type ScriptEl } from '../../../../engine/pages/page';
import { redDot } from '../../../../ui/parts/controls/marks';
import { pressable } from '../../../../ui/parts/controls/pressable';
import { Words } from '../../../../ui/parts/Words';
import { UI_btnEffect } from './btnEffect.page';

interface Looks {
  badge?: ScriptEl;
  /** Light plays on it. */
  shines?: boolean;
  /** It shows how long it lasts. */
  timed?: boolean;
  /** False for those that only some channels show. */
  visible?: boolean;
}

/** An activity, or a place of the game, as a round picture with its name. Where it stands is decided while it runs. */
export const floatButton = <const N extends string>(
  name: N,
  { badge, shines = false, timed = false, visible = true }: Looks = {},
) =>
  btn(
    `btn_${name}` as const,
    pressable({
      skin: `view_assets/maincity/btn_${name}.png`,
      // Seven of them side by side fill the screen.
      width: 80,
      height: 88,
      visible,
      scripts: badge && [badge],
    }),
    ...(shines ? [nested('', UI_btnEffect, { name: 'ui_effect', x: 4, y: 2 })] : []),
    ...(timed
      ? [lab('', { ...Words.count, name: 'lab_time', fontSize: 16, color: '#b8ff8a', centerX: 0, y: 48 })]
      : []),
    redDot({ right: 0, top: -4 }),
  );
