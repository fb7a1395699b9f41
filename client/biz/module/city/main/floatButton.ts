import { btn } from '../../../../engine/elements';
import { nested, type ScriptEl } from '../../../../engine/page';
import { redDot } from '../../../../ui/parts/marks';
import { pressable } from '../../../../ui/parts/pressable';
import { UI_btnEffect } from './btnEffect.page';

interface Looks {
  badge?: ScriptEl;
  /** Light plays on it. */
  shines?: boolean;
  /** False for those that only some channels show. */
  visible?: boolean;
}

/** An activity, or a place of the game, as a round picture with its name. Where it stands is decided while it runs. */
export const floatButton = (name: string, { badge, shines = false, visible = true }: Looks = {}) =>
  btn(
    '',
    pressable({
      name: `btn_${name}`,
      skin: `view_assets/maincity/btn_${name}.png`,
      width: 84,
      height: 92,
      visible,
      scripts: badge && [badge],
    }),
    ...(shines ? [nested('', UI_btnEffect, { name: 'ui_effect', x: 6, y: 3 })] : []),
    redDot({ right: 0, top: -4 }),
  );
