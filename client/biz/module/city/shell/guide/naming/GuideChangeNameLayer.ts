/*
 * Gets a character its first name. The server throws a random one into the text field, the player
 * keeps it or writes another, and the choice goes back to the server. The reply, not the field,
 * decides which name is stored in GameData and announced to the rest of the game before the layer
 * closes. The last thrown name is kept beside the field, so that the click and blur handlers can
 * tell an untouched suggestion from a name that the player wrote.
 */
import {
  PlayerNameChangeRequest,
  type PlayerNameChangeResponse,
  PlayerRandomNameRequest,
} from '../../../../../../../protocol/messages';
import { DataEvents } from '../../../../../../core/events/DataEvents';
import { GameEvent } from '../../../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../../../core/events/SystemEvents';
import { btnAddClick, btnAddClickWithName } from '../../../../../../core/general/widgets/buttons';
import { setUICenter } from '../../../../../../core/general/widgets/motion';
import { GameData } from '../../../../../../core/state/GameData';
import { UIText } from '../../../../../../core/text/UIText';
import { stage } from '../../../../../../engine/nodes/stage';
import { bareOperation, operation } from '../../../../../../net/operation';
import { showTipLayer } from '../../../../../../ui/toast/TipLayer';
import { gameview } from '../../../../../../ui/view/gameview';
import { UI_chuangjianjuese } from './GuideChangeNameLayer.page';

const BEYOND_STAGE = 100;

/** A new character takes its name; there is no other way out. */
@gameview('GuideChangeNameLayer', {
  manualModal: true,
  showAfterLoaded: true,
  showOnce: true,
  res: ['res/ui/chaozhishouchong_bg.png', 'tongyong/chuangjianjuese.png'],
})
export class GuideChangeNameLayer extends UI_chuangjianjuese {
  /** The name that the dice gave. */
  private thrown = '';

  constructor() {
    super();
    DataEvents.on(GameEvent.Event_RESIZE, this, this.reCenter);
    btnAddClick(this.btn_random, this, this.throwDice);
    btnAddClickWithName(this.btn_create, this, this.create, UIText.TEXT_CHANGE_NAME_INFO1);
    this.lab_question.text = UIText.TEXT_CHANGE_NAME_INFO2;
    this.tit_name.prompt = UIText.TEXT_CHANGE_NAME_INFO3;
    this.imgbg.alpha = 0.5;
    // Who wants a name of their own need not delete the other first, and has it back if they write none.
    this.tit_name.on('click', this, () => this.exchange(this.thrown, ''));
    // Until the first throw is answered the kept name is empty too, so that neither handler
    // changes anything.
    this.tit_name.on('blur', this, () => this.exchange('', this.thrown));
    this.reCenter();
    this.throwDice();
  }

  private reCenter(): void {
    this.imgbg.setSize(stage.width + BEYOND_STAGE, stage.height + BEYOND_STAGE);
    setUICenter(this);
  }

  /**
   * Field and kept name are set together; were they to differ, a click would no longer recognise
   * the suggestion and clear it.
   */
  private throwDice(): void {
    bareOperation(PlayerRandomNameRequest)(this, ({ nickname }) => {
      this.tit_name.text = this.thrown = nickname;
    });
  }
  /**
   * Replaces the text only on an exact match. With "A" thrown, a click turns "A" into "" and a
   * blur turns "" back into "A"; a written "B" matches neither and stays.
   */
  private exchange(name: string, other: string): void {
    if (this.tit_name.text === name) this.tit_name.text = other;
  }

  /**
   * Only an empty field is stopped here; whatever else is in it goes to the server as it stands.
   */
  private create(): void {
    const nickname = this.tit_name.text;
    if (nickname === '') showTipLayer(UIText.TEXT_CHANGE_NAME_TIP2);
    else operation(PlayerNameChangeRequest)({ nickname }, this, this.PlayerNameChangeResponse);
  }
  private PlayerNameChangeResponse({ nickname }: PlayerNameChangeResponse): void {
    // The name must be in the player's data before the event and the guide's callback run, since
    // either may lead to code that reads it.
    GameData.gameData.player.name = nickname;
    SystemEvents.event(GameEvent.CREATE_CHAR, { val: nickname });
    GameData.newTaskLay?.onNewNameGived();
    this.close();
  }
}
