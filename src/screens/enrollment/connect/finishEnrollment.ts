import type { Dispatch } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { NavigationService } from '@/app/core/NavigationService';
import { isOnlyContent } from '@/appliances/model/phases/remoteControl';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { configSlice } from '@/services/configuration/state/configSlice';
import { utilsSlice } from '@/services/state/utilsSlice';
import { arrivalOf } from '../model/arrivalOf';
import { isExtraWarrantyEligible } from '../model/warranty';
import { enrollmentActions as actions, enrollmentSelectors as selectors } from '../state/enrollmentSlice';
import { openInstead } from '../steps';

function offersWarranty(state: AppState) {
  const { applianceTypeName, brand, connectivity } = selectors.getApplianceData(state);
  const country = utilsSlice.selectors.getJWTCountry(state);
  const warrantyConfig = configSlice.selectors.getWarrantyConfiguration(state);
  return (
    !!country &&
    isExtraWarrantyEligible(applianceTypeName, selectors.isFirstEnrollment(state), country, warrantyConfig, brand) &&
    !isOnlyContent(connectivity)
  );
}

/** Navigates on from the last page: to a promotion, to the offer of a longer warranty, or home. */
export const finishEnrollment = (hasPromo: boolean) => (dispatch: Dispatch, getState: () => AppState) => {
  const state = getState();
  const appliance = selectors.getApplianceData(state);
  const isNew = !selectors.isChangeWifiOnly(state);
  if (appliance.macAddress) dispatch(actions.synchAppliance({ macAddress: appliance.macAddress }));
  dispatch(appliancesSlice.actions.retrieveAppliances());

  // The enrollment's state isn't reset yet, as the warranty offer needs the appliance's data.
  if (isNew && !hasPromo && offersWarranty(state))
    return NavigationService.navigate('ExtendedWarranty', { fromEnrollFlow: true, brand: appliance.brand });

  const arrival = isNew && hasPromo ? {} : arrivalOf(appliance, selectors.getIsDosivant(state));
  dispatch(actions.resetEnrollmentData({ resetMixpanelApplianceParams: true }));
  openInstead({ screen: 'MyAppliances', params: { ...arrival } });
  if (isNew && hasPromo) NavigationService.navigate('Journey');
};
