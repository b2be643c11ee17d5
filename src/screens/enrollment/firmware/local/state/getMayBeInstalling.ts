import type { AppState } from '@/app/core/AppState';
import { isExpectedAppliance, type Identity } from '../../../model/enrollmentCheck';
import { enrollmentSelectors } from '../../../state/enrollmentSlice';
import { otaSlice } from '../../../state/otaSlice';
import { firmwareUpdateSlice } from './firmwareUpdateSlice';

/** By phone the app gives up after five minutes, and then tells to wait for ten. */
const LONGEST_MS = 15 * 60_000;

const mayRunSince = (since = 0) => Math.abs(Date.now() - since) < LONGEST_MS;

const enrolled = (state: AppState): Identity => ({
  macAddress: enrollmentSelectors.getApplianceMacAddress(state),
  serialNumber: enrollmentSelectors.getSerialNumber(state),
});

/**
 * Whether an appliance may still be installing an update, from the cloud or by phone. Then it has to stay plugged in. The
 * enrollment's counts as the one updated by phone until its serial number is known.
 */
export function getMayBeInstalling(state: AppState, { macAddress = '', serialNumber } = enrolled(state)) {
  const { mayBeInstalling: updated } = firmwareUpdateSlice.select(state);
  return (
    mayRunSince(otaSlice.selectors.getLastRunning(state)[macAddress]?.runningSince) ||
    (mayRunSince(updated?.since) && isExpectedAppliance({ serialNumber }, updated ?? {}))
  );
}
