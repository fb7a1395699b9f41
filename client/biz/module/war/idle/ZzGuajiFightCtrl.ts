import type { ChapterRow } from '../../../../../content/tables/campaign';
import type { Node } from '../../../../engine/nodes/node';
import { Script } from '../../../../engine/nodes/script';

/** The place of the idle battle on the campaign's page. It has no figures yet. */
export class ZzGuajiFightCtrl extends Script {
  fightScene!: Node;
  boxGuajiDuration!: Node;
  chapter: Readonly<ChapterRow> | undefined;

  setFightRun(run = true): void {
    this.fightScene.visible = run;
  }
  updateCurrChap(chapter?: Readonly<ChapterRow>): void {
    this.chapter = chapter;
  }
}
