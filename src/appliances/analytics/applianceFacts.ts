import type { AppState } from '@/app/core/AppState';
import { getApplianceLabel } from '../model/applianceNames';
import { ApplianceGroup } from '../model/ApplianceType';
import { isInTankPass } from '../model/tankPass';
import { appliancesSlice } from '../state/appliancesSlice';
import { demoSlice } from '../state/demoSlice';
import { enrollmentFacts } from './enrollmentFacts';
import { ApplianceConnectivity } from '@/app/frame/analytics/model/vocabulary';

const { getAppliance } = appliancesSlice.selectors;

/** What an event tells of an appliance: one of the person's, or else the one being added. */
export function getApplianceParams(state: AppState, macAddress: string | null | undefined) {
  const appliance = macAddress ? getAppliance(state, macAddress) : undefined;
  if (appliance?.applianceTypeName) {
    const isGroup = appliance.applianceTypeName === ApplianceGroup.AC_GROUP;
    return {
      applianceType: appliance.applianceTypeName,
      applianceBrand: appliance.brand ?? '',
      applianceModel: appliance.modelName ?? '',
      applianceSerialNumber: appliance.serialNumber ?? '',
      // In the demo the names are the app's own.
      applianceNickname: demoSlice.selectors.getIsDemoMode(state) ? '' : getApplianceLabel(appliance),
      applianceConnectivity: isGroup ? ApplianceConnectivity.WIFIBLE : appliance.connectivity || '',
    };
  }
  const { applianceData = {}, applianceType = '', serialNumber = '' } = enrollmentFacts.of(state);
  return {
    applianceType: applianceData.applianceTypeName ?? applianceType,
    applianceBrand: applianceData.brand ?? '',
    applianceModel: applianceData.modelName ?? '',
    applianceSerialNumber: applianceData.serialNumber ?? serialNumber,
    applianceNickname: '',
    applianceConnectivity: applianceData.connectivity || '',
    applianceEsthetics: applianceData.series ?? '',
  };
}

/** Whether the appliance, or the one being added, belongs to the detergent-tank pass. */
export const getIsDosivant = (state: AppState, macAddress: string | null | undefined) =>
  !!enrollmentFacts.of(state).isDosivant || isInTankPass(getAppliance(state, macAddress ?? ''));
