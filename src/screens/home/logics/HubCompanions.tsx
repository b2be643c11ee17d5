/*
 * Mounts the home's effects, the popup about unlinking and the arrangement's toasts, and requests
 * the language data that the current mode needs. The country comes from the store and is handed
 * down to the surveys.
 */
import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { demoSlice } from '@/appliances/state/demoSlice';
import { configSlice } from '@/services/configuration/state/configSlice';
import { utilsSlice } from '@/services/state/utilsSlice';
import { ArrangementToasts } from '../arrangement/components/ArrangementToasts';
import { HubMainLogics } from './HubMainLogics';
import { HubSmartSolarUnlinkingPopup } from './HubSmartSolarUnlinkingPopup';

const { retrieveDemoExclusionLanguage, retrieveFeedbackSupportedLanguages } = configSlice.actions;

/** Everything that runs as long as the home is mounted, but can start after the cards. */
export function HubCompanions() {
  const dispatch = useAppDispatch();
  const jwtCountry = useAppSelector(utilsSlice.selectors.getJWTCountry);
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);

  // Runs at the first mount and again when the demo is entered or left, because the demo and the
  // normal home need different data.
  useEffect(() => {
    dispatch(isDemoMode ? retrieveDemoExclusionLanguage() : retrieveFeedbackSupportedLanguages());
  }, [dispatch, isDemoMode]);

  return (
    <>
      <HubMainLogics jwtCountry={jwtCountry} />
      <HubSmartSolarUnlinkingPopup />
      <ArrangementToasts />
    </>
  );
}
