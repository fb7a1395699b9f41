import { ServiceHub } from '../hub/ServiceHub';

/** An item or a currency, as the tables or the messages name it. */
export type Resource = { type: number } & ({ id: number } | { dataId: number });

const idOf = (resource: Resource): number => ('id' in resource ? resource.id : resource.dataId);
const rowOf = (resource: Resource) => ServiceHub.item.getItemCfgByType(idOf(resource), resource.type);

/** How much of it the player has. */
export const held = (resource: Resource): number =>
  ServiceHub.item.getItemNumByTypeAndId(resource.type, idOf(resource));

export const iconOf = (resource: Resource): string => rowOf(resource)?.icon ?? '';
export const nameOf = (resource: Resource): string => rowOf(resource)?.name ?? '';
