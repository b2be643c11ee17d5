import type { Appliance } from './Appliance';
import { isInverter } from './ApplianceType';
import { isUpdateRecent } from './isUpdateRecent';

/** An inverter has no connection status that could be relied on: it counts as connected while it reports values. */
export const isConnected = ({ applianceTypeName, connectionStatus, lastShadow }: Appliance, now = Date.now()) =>
  isInverter(applianceTypeName)
    ? isUpdateRecent(lastShadow?.parameters, now)
    : connectionStatus?.category === 'CONNECTED';
