import { rootConfig } from '@/app/core/rootConfig';
import { IS_IOS } from '@/platform/platformFlags';
import { wifi } from '@/platform/wifi/wifi';

/** Android finds nothing while its location service is off. What can't be told is no barrier. */
export const lacksLocation = async () =>
  !IS_IOS && !rootConfig.isHuawei && !(await wifi.isLocationOn().catch(() => true));
