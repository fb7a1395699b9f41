/*
 * Opens the question board for the view tour: by default with two buttons and a key, which brings
 * out the check box, otherwise with one button or with a sentence repeated twelve times.
 */
import { bad, body, good, span } from '../../core/text/markup';
import { tour } from '../view/tour';
import type { PromptBoardLayer } from './PromptBoardLayer';
import { showPromptBoard } from './showPromptBoard';

const note = span('#855332', 20, '今日剩余次数：8');

export default tour<PromptBoardLayer>({
  account: 'new',
  open: () =>
    showPromptBoard(body(`是否花费${bad('300')}仙玉进行一次神器寻宝？<br/>${note}`), 2, null, [], [], null, 'tour'),
  states: {
    one: { open: () => showPromptBoard(body(`修士等级达到${good('30')}级开启镇妖塔`), 1) },
    long: { open: () => showPromptBoard(body('修行之路漫漫，愿与诸位道友同行，共览山河。'.repeat(12)), 2) },
  },
});
