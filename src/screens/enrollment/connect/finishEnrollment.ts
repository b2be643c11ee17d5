/*
 * Closes the enrollment once the person leaves the success page: it syncs the appliance, reloads
 * the list, remembers the network's credentials and chooses the next page. The warranty offer
 * opens only for a new appliance with a known address that is eligible. In the other cases
 * arriveHome resets the state and goes home.
 */
import type { AppState } from '@/app/core/AppState';
import { NavigationService } from '@/app/core/NavigationService';
import type { AppThunk } from '@/app/core/storeHandle';
import { isTV } from '@/appliances/model/ApplianceType';
import { isOnlyContent } from '@/appliances/model/phases/remoteControl';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { configSlice } from '@/services/configuration/state/configSlice';
import { utilsSlice } from '@/services/state/utilsSlice';
import { isExtraWarrantyEligible } from '../model/warranty';
import { homeNetwork } from '../network/homeNetwork';
import { enrollmentActions as actions, enrollmentSelectors as selectors } from '../state/enrollmentSlice';
import { arriveHome } from './arriveHome';

function offersWarranty(state: AppState) {
  const { applianceTypeName, brand, connectivity } = selectors.getApplianceData(state);
  const country = utilsSlice.selectors.getJWTCountry(state);
  const warrantyConfig = configSlice.selectors.getWarrantyConfiguration(state);
  // Without a country there is no offer, and neither is there one for an appliance that is only
  // content.
  return (
    !!country &&
    isExtraWarrantyEligible(applianceTypeName, selectors.isFirstEnrollment(state), country, warrantyConfig, brand) &&
    !isOnlyContent(connectivity)
  );
}

/** An inverter gets its address only in the list of appliances. */
const listedAddress = (state: AppState, serialNumber: string | undefined) =>
  Object.values(appliancesSlice.selectors.getAppliances(state)).find(
    (appliance) => !!serialNumber && appliance.serialNumber === serialNumber,
  )?.macAddress;

/** Navigates on from the last page: to the offer of a longer warranty, or home. */
export const finishEnrollment = (): AppThunk => (dispatch, getState) => {
  // A snapshot from before the dispatches below. The list requested here therefore can't help
  // listedAddress, which sees the one loaded earlier.
  const state = getState();
  const { macAddress, serialNumber, brand, applianceTypeName } = selectors.getApplianceData(state);
  if (macAddress) dispatch(actions.synchAppliance({ macAddress }));
  dispatch(appliancesSlice.actions.retrieveAppliances());
  // A television gets dummy credentials.
  if (!isTV(applianceTypeName))
    homeNetwork().credentials = selectors.getWifiCredentials(state) ?? homeNetwork().credentials;

  // The enrollment's state isn't reset yet, as the warranty offer needs the appliance's data.
  const address = macAddress || listedAddress(state, serialNumber);
  // Ends here with arriveHome, which resets the enrollment. The path below leaves it intact.
  if (selectors.isChangeWifiOnly(state) || !address || !offersWarranty(state)) return dispatch(arriveHome());
  // Stores the address found in the list, so that the enrollment's data holds it when the offer
  // opens.
  if (!macAddress) dispatch(actions.setApplianceMacAddress(address));
  NavigationService.navigate('ExtendedWarranty', { fromEnrollFlow: true, brand });
};
