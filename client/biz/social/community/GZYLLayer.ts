/*
 * Stretches the backdrop over the whole stage when the dialog is built, and closes the dialog when
 * that backdrop is clicked.
 */
import { stage } from '../../../engine/nodes/stage';
import { gameview } from '../../../ui/view/gameview';
import { UI_guanzhuyouli } from './GZYLLayer.page';

/** The poster of the gift for followers. */
@gameview('GZYLLayer')
export class GZYLLayer extends UI_guanzhuyouli {
  constructor() {
    super();
    this.imgbg.setSize(stage.width, stage.height);
    this.imgbg.on('click', this, () => this.close());
  }
}
