/*
 * Compares the set temperature with the measured one whenever a value changes, and sends rapidMode
 * '0' when they match while the unit is at work.
 */
import { useEffect } from 'react';
import { useAppDispatch } from '@/app/core/hooks';
import { numberOf } from '@/app/core/units';
import { useParameter } from '@/appliances/hooks/useParameter';
import { isAtWork } from '../model/acState';
import type { AcState } from '../model/acStates';
import { sendClimateCommand } from '../sendClimateCommand';

/** Switches rapid mode off once the room has reached the target temperature. */
export function useRapidModeReset(macAddress: string, state: AcState) {
  const dispatch = useAppDispatch();
  const tempSel = useParameter('tempSel', macAddress);
  const tempIndoor = numberOf(useParameter('tempIndoor', macAddress));
  const isRapid = numberOf(useParameter('rapidMode', macAddress)) === 1;

  useEffect(() => {
    // Only the first two characters count, so '24.5' matches 24 indoors. The check for undefined
    // keeps two missing values from passing as equal.
    const isReached = tempIndoor !== undefined && numberOf(tempSel?.slice(0, 2)) === tempIndoor;
    if (isRapid && isReached && isAtWork(state)) dispatch(sendClimateCommand({ macAddress }, { rapidMode: '0' }));
  }, [dispatch, macAddress, tempSel, tempIndoor, isRapid, state]);
}
