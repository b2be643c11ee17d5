import { rootConfig } from '@/app/core/rootConfig';
import { IS_IOS } from '@/platform/platformFlags';
import { wifi } from '@/platform/wifi/wifi';

/** Whether the location service is off, without which Android finds no devices. False if unknown. */
export const lacksLocation = async () =>
  !IS_IOS && !rootConfig.isHuawei && !(await wifi.isLocationOn().catch(() => true));
