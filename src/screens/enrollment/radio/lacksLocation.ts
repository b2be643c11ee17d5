import { IS_IOS } from '@/platform/platformFlags';
import { wifi } from '@/platform/wifi/wifi';

/** Whether the location service is off, without which Android finds no devices. False if unknown. */
export const lacksLocation = async () => !IS_IOS && !(await wifi.isLocationOn().catch(() => true));

/** Whether a phone may list no networks, as the location is off or refused. Doesn't ask for it. */
export const mayNotScan = async () =>
  !IS_IOS &&
  wifi.networks(false).then(
    () => false,
    () => true,
  );
