/*
 * Makes a challenge first, so that there is a record to ask for, then opens the layer with that
 * record and its playback.
 */
import { PlainsArenaRecordInfoRequest, PlainsArenaRecordRequest } from '../../../../../protocol/messages';
import { tour } from '../../../../ui/view/tour';
import { challenge } from '../tourPlains';

export default tour({
  account: 'rich',
  prepare: challenge,
  async args(hand) {
    const [record] = (await hand.ask(PlainsArenaRecordRequest)).records;
    const { playback } = await hand.ask(PlainsArenaRecordInfoRequest, { code: record!.code });
    return [[record, playback]];
  },
});
