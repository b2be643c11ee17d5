import type { AppState } from '@/app/core/AppState';
import { enrollmentSelectors } from '../../../state/enrollmentSlice';
import { firmwareUpdateSlice } from './firmwareUpdateSlice';

/** Whether the enrollment's appliance may still be installing an update. Then it has to stay plugged in. */
export function getMayBeInstalling(state: AppState) {
  const { mayBeInstalling, serialNumber } = firmwareUpdateSlice.select(state);
  return mayBeInstalling && serialNumber === enrollmentSelectors.getSerialNumber(state);
}
