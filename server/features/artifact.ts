import { FormatType } from '../../protocol/kinds';
import { NiuBeeRequest } from '../../protocol/messages';
import { answer } from '../game/answer';
import { artifactsOf } from '../rules/artifacts';

answer(NiuBeeRequest, ({ player }) => {
  const { act, owned } = artifactsOf(player);
  const format = player.formats[FormatType.NORMAL];
  const worn = [format?.NB1, format?.NB2, format?.NB3];
  return { act, niubees: owned, format: owned.filter(({ code }) => worn.includes(code)).map(({ dataId }) => dataId) };
});
