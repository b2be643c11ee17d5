/*
 * Builds a ready-made button for the pages of the Bluetooth steps, or undefined if the appliance
 * can't use the access point, so that callers can pass the result on without a test.
 */
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { isTV } from '@/appliances/model/ApplianceType';
import { button } from '../components/pageTexts';
import { handleAccessoryFlow } from '../model/applianceTraits';
import { ConnectionType } from '../model/enrollmentEnums';
import { enrollmentActions as actions, enrollmentSelectors as selectors } from '../state/enrollmentSlice';

/** Continues through the access point instead of Bluetooth, for appliances that support it. */
export function useAccessPointInstead() {
  const dispatch = useAppDispatch();
  // Single pairing, TVs and accessories have no access point to offer.
  const hasNone = useAppSelector((state) => {
    const type = selectors.getApplianceTypeName(state);
    return selectors.getSinglePairingStatus(state).enabled || isTV(type) || handleAccessoryFlow(type);
  });
  if (hasNone) return undefined;
  // The connection type must be set first, so that the check that follows already runs with Wi-Fi.
  return button('ENROLLMENT_COMMON.ACCESS_POINT.INSTEAD', () => {
    dispatch(actions.setApplianceConnectionType(ConnectionType.WIFI));
    dispatch(actions.disambiguationFlowAfterCheck());
  });
}
