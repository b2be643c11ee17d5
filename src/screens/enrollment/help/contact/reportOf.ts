import type { AppState } from '@/app/core/AppState';
import { rootConfig } from '@/app/core/rootConfig';
import { DeviceInfoService } from '@/app/frame/utils/DeviceInfoService';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { enrollmentSlice } from '../../state/enrollmentSlice';

/** The technical data of a report. The fields are listed one by one, to keep data about the home network out. */
export function reportOf(state: AppState, ownAddress?: string) {
  const phone = { phoneModel: DeviceInfoService.getInstance().getModel(), appVersion: rootConfig.appVersion };
  const own = ownAddress ? appliancesSlice.selectors.getAppliance(state, ownAddress) : undefined;
  const { appliance, enteredSerialNumber, error, connectionType, firmwareVersion } = enrollmentSlice.select(state);
  const { serialNumber = enteredSerialNumber, applianceTypeName: applianceType, macAddress } = own ?? appliance;
  const seen = own
    ? { connection: own.connectionStatus?.category }
    : { errorCode: error?.errorCode, connectionType, firmwareVersion };
  return { serialNumber, applianceType, macAddress, diagnostic: { ...seen, ...phone } };
}
