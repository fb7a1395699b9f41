import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import type { Node } from '../../../../../engine/nodes/node';
import { Picture } from '../../../../../engine/nodes/picture';
import { Label } from '../../../../../engine/text/label';
import { tweens } from '../../../../../engine/time/tweens';
import { FightSkin } from '../fightSkins';
import { FighterZOrder } from '../layout';

/** `resulttype` of a buff that harms. */
const BAD = 2;
const BOX = { skin: FightSkin.textBack, sizeGrid: '7,16,9,16', width: 200, height: 60, anchorX: 0.5, anchorY: 0.5 };
const WORDS = { fontSize: 40, stroke: 5, strokeColor: '#3e2726', centerX: 0, centerY: 0 };

/** A text in a box that rises over a fighter: red for the bad, green for the good. */
export function showBoxedText(over: Node, text: string, kind?: number, done?: () => void): void {
  const box = over.addChild(Object.assign(new Picture(), BOX, { y: -100, zOrder: FighterZOrder.Zorder_skill }));
  box.addChild(Object.assign(new Label(), WORDS, { text, color: kind === BAD ? '#f30017' : '#3ef62e' }));
  tweens.to<Picture>(box, { y: -160, alpha: 0.5 }, ServiceHub.fight.realPlayTime(500), {
    done: () => {
      box.destroy();
      done?.();
    },
  });
}
