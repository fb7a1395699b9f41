/*
 * Plays the group stage and opens the dialog with an overview just asked for, nested once more
 * because the constructor takes its arguments as one tuple.
 */
import { KowUIRequest } from '../../../../../protocol/messages';
import { tour } from '../../../../ui/view/tour';
import { playGroup } from '../tourSeason';

export default tour({ account: 'rich', prepare: playGroup, args: async (hand) => [[await hand.ask(KowUIRequest)]] });
