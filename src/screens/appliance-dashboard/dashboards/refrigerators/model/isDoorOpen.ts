import type { Appliance } from '@/appliances/model/Appliance';

const DOOR = /^door\d?StatusZ\d$/;

/** Undefined if none of its doors is reported. */
export function isDoorOpen(appliance: Pick<Appliance, 'lastShadow'> | undefined) {
  const doors = Object.entries(appliance?.lastShadow?.parameters ?? {}).flatMap(([name, value]) =>
    DOOR.test(name) && value?.parNewVal ? [value.parNewVal] : [],
  );
  return doors.length > 0 ? doors.includes('1') : undefined;
}
