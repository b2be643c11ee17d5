import type { ApplianceType } from '@/appliances/model/ApplianceType';

const smallKitchen = new Set<string | undefined>(['KT', 'BL', 'TO', 'AF'] satisfies ApplianceType[]);

/** Types whose programs open the screen `KsdaProgramDetails`, which also checks the conditions for a start. */
export const hasProgramPages = (type: string | undefined) => smallKitchen.has(type);
