import { NavigationService } from '@/app/core/NavigationService';
import type { AppThunk } from '@/app/core/storeHandle';
import { promoSlice } from '@/screens/content/promotions/state/promoSlice';
import { arrivalOf } from '../model/arrivalOf';
import { enrollmentActions, enrollmentSelectors as selectors } from '../state/enrollmentSlice';
import { openInstead } from '../steps';

/** Ends the enrollment at the home. A promotion opens above it, and the home's own proposal waits until that is closed. */
export const arriveHome = (): AppThunk => (dispatch, getState) => {
  const state = getState();
  const isKnown = selectors.isChangeWifiOnly(state);
  const hasPromo = !isKnown && !!promoSlice.selectors.getPromoContent(state);
  const arrival = arrivalOf(selectors.getApplianceData(state), selectors.getIsDosivant(state));
  dispatch(enrollmentActions.resetEnrollmentData({ resetMixpanelApplianceParams: true }));
  openInstead({ screen: 'MyAppliances', params: { ...arrival, ...(isKnown && { isKnown }) } });
  if (hasPromo) NavigationService.navigate('Journey');
};
