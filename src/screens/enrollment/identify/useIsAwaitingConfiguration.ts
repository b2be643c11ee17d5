import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useAfter } from '@/app/core/useAfter';
import { useWhen } from '@/app/core/useWhen';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { configSlice } from '@/services/configuration/state/configSlice';

/** After this time, all types use the flow that starts with the serial number, as it works for every type. */
const PATIENCE_MS = 4000;

/** The enrollment flow for each type is part of the home's response, which may still be loading or have failed. */
export function useIsAwaitingConfiguration() {
  const dispatch = useAppDispatch();
  const isMissing = useAppSelector(
    (state) =>
      !configSlice.selectors.getApplianceConfigurations(state) && !appliancesSlice.selectors.isHomeInitialised(state),
  );
  const [hasGivenUp, setHasGivenUp] = useState(false);
  useWhen(isMissing, () => dispatch(appliancesSlice.actions.initHomepage()));
  useAfter(PATIENCE_MS, () => setHasGivenUp(true), isMissing);
  return isMissing && !hasGivenUp;
}
