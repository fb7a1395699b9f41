import type { ChatRecord } from '../../../../../../protocol/messages';
import { escapeMarkup } from '../../../../../core/text/markup';
import { UIText } from '../../../../../core/text/UIText';
import { format } from '../../../../../core/utils/string';

/** How many emoji there are. */
export const EMOJI = 30;

/** "#1" to "#30" are pictures; a "#" before a zero has no meaning and goes. */
const TOKEN = /#(30|[12]\d|[1-9]|(?=0))/g;

/** What stands in a bubble. Only the system itself may bring markup along. */
export function chatMarkup({ text, source }: Pick<ChatRecord, 'text' | 'source'>, channel: number): string {
  if (!source && text.includes('span')) return text;
  const style = UIText.TEXT_CHAT_HTML[channel]!;
  return text
    .split(TOKEN)
    .map((part, index) => {
      if (!part) return '';
      // Between the texts stand the numbers of the pictures.
      return index % 2 ? format(UIText.TEXT_CHAT_EMOJI, part) : format(style, escapeMarkup(part));
    })
    .join('');
}
