import type { Appliance } from '@/appliances/model/Appliance';

const DOOR = /^door\d?StatusZ\d$/;

export const isDoorOpen = (appliance: Pick<Appliance, 'lastShadow'> | undefined) =>
  Object.entries(appliance?.lastShadow?.parameters ?? {}).some(
    ([name, value]) => DOOR.test(name) && value?.parNewVal === '1',
  );
