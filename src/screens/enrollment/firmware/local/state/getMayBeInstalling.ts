import type { AppState } from '@/app/core/AppState';
import { isExpectedAppliance, type Identity } from '../../../model/enrollmentCheck';
import { enrollmentSelectors } from '../../../state/enrollmentSlice';
import { isInDoubt, otaSlice } from '../../../state/otaSlice';
import { firmwareUpdateSlice } from './firmwareUpdateSlice';

const enrolled = (state: AppState): Identity => ({
  macAddress: enrollmentSelectors.getApplianceMacAddress(state),
  serialNumber: enrollmentSelectors.getSerialNumber(state),
});

/**
 * Whether an appliance may still be installing an update, by phone or from the cloud. Then it has to stay plugged in. The
 * enrollment's counts as the one updated by phone until its serial number is known.
 */
export function getMayBeInstalling(state: AppState, { macAddress = '', serialNumber } = enrolled(state)) {
  const { mayBeInstalling: updated } = firmwareUpdateSlice.select(state);
  return (
    otaSlice.selectors.getOutcomeOf(state, macAddress) === 'UNCONFIRMED' ||
    (!!updated && isInDoubt(updated.since) && isExpectedAppliance({ serialNumber }, updated))
  );
}
