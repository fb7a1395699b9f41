/*
 * Looks up how many of an item are held and its icon, blank if none is configured.
 */
import type { ItemValue } from '../../../../../content/tables/values';
import { ServiceHub } from '../../../../core/hub/ServiceHub';

export const held = ({ type, id }: ItemValue): number => ServiceHub.item.getItemNumByTypeAndId(type, id);
/**
 * Here the id goes first and the type second, the reverse of the call above.
 */
export const iconOf = ({ type, id }: ItemValue): string => ServiceHub.item.getItemCfgByType(id, type)?.icon ?? '';
