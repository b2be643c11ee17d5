import { members } from '@/appliances/model/phases/members';

/** The nodes of the energy flow. */
export const InverterTypeIcon = members('SOLAR_ENERGY', 'GRID', 'INVERTER_INFO', 'HOME', 'BATTERY');
export type InverterTypeIcon = keyof typeof InverterTypeIcon;

/**
 * Narrows a plain string to a node's name. `Object.hasOwn` rejects inherited names such as
 * 'toString'.
 */
export const isInverterNode = (name: string): name is InverterTypeIcon => Object.hasOwn(InverterTypeIcon, name);
