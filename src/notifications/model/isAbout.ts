import type { Appliance } from '@/appliances/model/Appliance';
import type { NotificationEntry } from './notificationRecords';

/** The types of appliance that have several units. */
export const MultiUnit = { LC: 'LC' } as const;

export type Sender = Pick<Appliance, 'macAddress' | 'applianceTypeName' | 'unitName'>;

/**
 * Whether an entry is about the appliance; of one with several units, about the unit that is open. One that names no unit
 * is about both.
 */
export const isAbout = (entry: NotificationEntry, { macAddress, applianceTypeName, unitName }: Sender) =>
  entry.macAddress === macAddress &&
  (!(applianceTypeName in MultiUnit) || !unitName || !entry.unit || entry.unit === unitName);
