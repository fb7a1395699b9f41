/*
 * Fills the chat with sample messages before it opens, since the list is built on opening, and
 * offers one more state with the emoji shown.
 */
import { ChatRecord, ChatSource } from '../../../../../../protocol/messages';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { tour } from '../../../../../ui/view/tour';
import type { ChatLayer } from './ChatLayer';

const SERVER = 2;

function talk(): void {
  const { code, name } = ServiceHub.player.info;
  const somebody = ChatSource.of({ playerCode: '1', nickname: '慕容惊鸿', head: 22404, vip: 7, title: 3 });
  // Carries the player's own code, which puts the message at the right.
  const self = ChatSource.of({ playerCode: code, nickname: name, head: 21302, vip: 2 });
  // One long text, one of the player's own, one invitation and one without a sender.
  const said = [
    ChatRecord.of({ text: '九尾狐和小青哪个更值得培养？我两个都很喜欢，但是材料不够了 #12', source: somebody }),
    ChatRecord.of({ text: '小青 #3', source: self }),
    ChatRecord.of({ invite: { name: '听雨宗', code: '1' }, source: somebody }),
    ChatRecord.of({ text: '各位修士，记得领取今日的签到奖励。' }),
  ];
  for (const msg of said) ServiceHub.chat.readChat(msg, SERVER, true);
}

export default tour<ChatLayer>({
  account: 'middle',
  open() {
    talk();
    return ServiceHub.ui.showView('ChatLayer');
  },
  states: { emoji: { act: ({ btn_emoji }) => void btn_emoji.event('click') } },
});
