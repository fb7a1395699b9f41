import type { SoulRecord } from '../../../../protocol/messages';
import { CfgUtil } from '../../../core/cfg/CfgUtil';
import { SoulJadeDoubledAttr } from '../../../core/enums/popups';
import { Res } from '../../../core/res/Res';
import type { Attribute } from '../showAttribute';

/** `fineheave` of the kind that refining makes: its plain attributes count twice. */
export const REFINED = -1;

export const jadeRow = ({ dataId }: Pick<SoulRecord, 'dataId'>) =>
  CfgUtil.getJsonDataById(Res.Json.JSON_SoulData, 'id', dataId);

/** The lines of a jade, with the values that its wearer gets. */
export function jadeAttributes(jade: Pick<SoulRecord, 'dataId' | 'property'>): Attribute[] {
  const refined = jadeRow(jade)?.fineheave === REFINED;
  const attributes = jade.property.flatMap(
    (id) => CfgUtil.getJsonDataById(Res.Json.JSON_SoulAtt, 'id', id)?.attributeValue ?? [],
  );
  return attributes.map(({ type, count }) => ({
    type,
    count: refined && SoulJadeDoubledAttr.includes(type) ? count * 2 : count,
  }));
}
