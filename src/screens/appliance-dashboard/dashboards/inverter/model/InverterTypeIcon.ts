import { members } from '@/appliances/model/phases/members';

/** What the energy flows between. */
export const InverterTypeIcon = members('SOLAR_ENERGY', 'GRID', 'INVERTER_INFO', 'HOME', 'BATTERY');
export type InverterTypeIcon = keyof typeof InverterTypeIcon;

export const isInverterNode = (name: string): name is InverterTypeIcon => Object.hasOwn(InverterTypeIcon, name);
