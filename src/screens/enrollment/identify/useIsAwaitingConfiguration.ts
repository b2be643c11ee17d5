import { useEffect, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { configSlice } from '@/services/configuration/state/configSlice';

/** After that every type begins with its serial number, which works for all. */
const PATIENCE_MS = 4000;

/** The way on which a type is added comes with the home's answer. That may be on its way still, or have failed. */
export function useIsAwaitingConfiguration() {
  const dispatch = useAppDispatch();
  const isMissing = useAppSelector(
    (state) =>
      !configSlice.selectors.getApplianceConfigurations(state) && !appliancesSlice.selectors.isHomeInitialised(state),
  );
  const [hasGivenUp, setHasGivenUp] = useState(false);
  useEffect(() => {
    if (!isMissing) return;
    dispatch(appliancesSlice.actions.initHomepage());
    const patience = setTimeout(() => setHasGivenUp(true), PATIENCE_MS);
    return () => clearTimeout(patience);
  }, [isMissing, dispatch]);
  return isMissing && !hasGivenUp;
}
