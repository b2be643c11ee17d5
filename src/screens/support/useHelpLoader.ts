import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import type { Appliance } from '@/appliances/model/Appliance';
import { isAC_GROUP } from '@/appliances/model/ApplianceType';
import { currentApplianceModel } from '@/appliances/state/activeAppliance';
import { demoSlice } from '@/appliances/state/demoSlice';
import { currentLanguage } from '@/services/configuration/currentLanguage';
import { forgetHelp, helpRequests } from './helpRequests';
import { manualCodeOf, modelQueryOf } from './model/queries';
import { retrieveAssistanceAppliance } from './state/supportSlice';
import { useIsOffline } from './useIsOffline';

/** Loads the help of the appliance for as long as its page is open. The answer asks once more. */
export function useHelpLoader(appliance: Appliance, brand?: string) {
  const dispatch = useAppDispatch();
  const model = useAppSelector(currentApplianceModel);
  const isDemo = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const isOffline = useIsOffline();
  const manualCode = manualCodeOf(appliance, model);

  const load = () => {
    const withManual = !isAC_GROUP(appliance.applianceTypeName);
    const requests = helpRequests({ appliance, model, language: currentLanguage(), isDemo, brand, withManual });
    for (const action of [...requests, retrieveAssistanceAppliance(modelQueryOf(appliance))]) dispatch(action);
  };

  // Also on the way in: an answer may have come after the last page had closed.
  useLayoutEffect(() => {
    const forget = () => forgetHelp().forEach((action) => dispatch(action));
    forget();
    return forget;
  }, [dispatch]);

  // The model may come after the page has opened, and so may the network.
  const loadNow = useEffectEvent(load);
  useEffect(() => loadNow(), [manualCode, isOffline]);

  return { reload: load, manualCode };
}
