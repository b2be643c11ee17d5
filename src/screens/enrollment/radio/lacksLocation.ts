import { IS_IOS } from '@/platform/platformFlags';
import { wifi } from '@/platform/wifi/wifi';

/** Whether the location service is off, without which Android finds no devices. False if unknown. */
export const lacksLocation = async () => !IS_IOS && !(await wifi.isLocationOn().catch(() => true));
