import type { AppState } from '@/app/core/AppState';
import { isExpectedAppliance } from '../../../model/enrollmentCheck';
import { enrollmentSelectors } from '../../../state/enrollmentSlice';
import { firmwareUpdateSlice } from './firmwareUpdateSlice';

/** The app gives up after five minutes, and then tells to wait for ten. */
const LONGEST_MS = 15 * 60_000;

/**
 * Whether an appliance may still be installing an update. Then it has to stay plugged in. The enrollment's counts as the
 * updated one until its serial number is known.
 */
export function getMayBeInstalling(state: AppState, serialNumber = enrollmentSelectors.getSerialNumber(state)) {
  const { mayBeInstalling: updated } = firmwareUpdateSlice.select(state);
  return (
    !!updated && Math.abs(Date.now() - updated.since) < LONGEST_MS && isExpectedAppliance({ serialNumber }, updated)
  );
}
