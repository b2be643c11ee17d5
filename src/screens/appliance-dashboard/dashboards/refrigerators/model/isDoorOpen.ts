import { timeOf } from '@/app/core/timeOf';
import type { Appliance } from '@/appliances/model/Appliance';

type Reporting = Pick<Appliance, 'lastShadow'> | undefined;

const doorsOf = (appliance: Reporting) =>
  Object.entries(appliance?.lastShadow?.parameters ?? {}).flatMap(([name, value]) =>
    /^door\d?StatusZ\d$/.test(name) && value?.parNewVal ? [value] : [],
  );

/** Undefined if none of its doors is reported. */
export function isDoorOpen(appliance: Reporting) {
  const doors = doorsOf(appliance);
  return doors.length > 0 ? doors.some(({ parNewVal }) => parNewVal === '1') : undefined;
}

/** When one of its doors was last reported, by the phone's clock. */
export const doorToldAt = (appliance: Reporting) =>
  Math.max(0, ...doorsOf(appliance).map(({ receivedAt, lastUpdate }) => receivedAt ?? (timeOf(lastUpdate) || 0)));
