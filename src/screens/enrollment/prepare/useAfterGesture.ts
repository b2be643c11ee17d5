/*
 * Shared by the pages that end with the gesture, so that they continue alike. `isLoading` follows
 * the Bluetooth check in the store.
 */
import { RadarType } from '@/_shared/kuv-ui/components/search/model/RadarType';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { ApplianceNetworkFound } from '../model/enrollmentEnums';
import { easyEnrollSlice } from '../radio/state/easyEnrollSlice';
import { enrollmentActions as actions } from '../state/enrollmentSlice';

/** The next step after the pairing gesture. */
export function useAfterGesture() {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(easyEnrollSlice.selectors.bleCheckLoader);
  // Both search results are reset before the flow goes on, so that the next page doesn't open with
  // the outcome of an earlier attempt.
  function onDone() {
    dispatch(actions.setApplianceWifiNetworkFound(ApplianceNetworkFound.UNKNOWN));
    dispatch(actions.setBleRadarStatus(RadarType.SEARCHING));
    dispatch(actions.disambiguationFlowAfterCheck());
  }
  return { isLoading, onDone };
}
