import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { useKeptFresh } from '@/_shared/blocks/page-status/useKeptFresh';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import type { Appliance } from '@/appliances/model/Appliance';
import { isAC_GROUP } from '@/appliances/model/ApplianceType';
import { currentApplianceModel } from '@/appliances/state/activeAppliance';
import { demoSlice } from '@/appliances/state/demoSlice';
import { currentLanguage } from '@/session/configuration/currentLanguage';
import { forgetHelp, helpRequests } from './helpRequests';
import { manualCodeOf, modelQueryOf } from './model/queries';
import { retrieveAssistanceAppliance, supportSlice } from './state/supportSlice';

/** Loads the appliance's help, and clears it when the page closes. Returns a function for retrying. */
export function useHelpLoader(appliance: Appliance, brand?: string) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const model = useAppSelector(currentApplianceModel);
  const isDemo = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const manualCode = manualCodeOf(appliance, model);
  const isThere = useAppSelector(supportSlice.selectors.getSupportCategories) !== undefined;

  const load = () => {
    const withManual = !isAC_GROUP(appliance.applianceTypeName);
    const requests = helpRequests({ appliance, model, language: currentLanguage(), isDemo, brand, withManual });
    for (const action of [...requests, retrieveAssistanceAppliance(modelQueryOf(appliance))]) dispatch(action);
  };

  // Also clears on mount, as a late response may have arrived after the previous page was closed.
  useLayoutEffect(() => {
    const forget = () => forgetHelp().forEach((action) => dispatch(action));
    forget();
    return forget;
  }, [dispatch]);

  // The model may arrive late, and another help page above this one may have cleared everything.
  useKeptFresh(load, `${manualCode} ${isFocused || isThere}`);

  return { reload: load, manualCode };
}
