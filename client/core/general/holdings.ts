import { ServiceHub } from '../hub/ServiceHub';

/** An item or a currency, as the tables name it. */
export interface Resource {
  type: number;
  id: number;
}

/** How much of it the player has. */
export const held = ({ type, id }: Resource): number => ServiceHub.item.getItemNumByTypeAndId(type, id);

export const iconOf = ({ type, id }: Resource): string => ServiceHub.item.getItemCfgByType(id, type)?.icon ?? '';
