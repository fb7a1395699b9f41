import { NiuBeeRequest } from '../../protocol/messages';
import { answer } from '../game/answer';
import { artifactsOf } from '../rules/artifacts';
import { GENERAL } from '../rules/heroes';

answer(NiuBeeRequest, ({ player }) => {
  const { act, owned } = artifactsOf(player);
  const format = player.formats[GENERAL];
  const worn = [format?.NB1, format?.NB2, format?.NB3];
  return { act, niubees: owned, format: owned.filter(({ code }) => worn.includes(code)).map(({ dataId }) => dataId) };
});
