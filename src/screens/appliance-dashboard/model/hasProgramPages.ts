import type { ApplianceType } from '@/appliances/model/ApplianceType';

const smallKitchen = new Set<string | undefined>(['KT', 'BL', 'TO', 'AF'] satisfies ApplianceType[]);

/** Their programs have a page, `KsdaProgramDetails`, which also knows what has to be ready before a start. */
export const hasProgramPages = (type: string | undefined) => smallKitchen.has(type);
