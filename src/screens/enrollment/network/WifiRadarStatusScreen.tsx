/*
 * Starts the search whenever the page gains focus, and renders from a single value in the store,
 * the result of that search. UNKNOWN and FOUND both show the searching page; only NOT_FOUND shows
 * the page with a retry and the ways out. The retry runs the same `search` as the focus does.
 */
import { useStore } from 'react-redux';
import { RadarType } from '@/_shared/kuv-ui/components/search/model/RadarType';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useKeepAwake } from '@/app/core/useKeepAwake';
import { goHome } from '@/app/frame/navigation/goHome';
import { EnrollmentPage } from '../components/EnrollmentPage';
import { button, pageTexts } from '../components/pageTexts';
import { Radar } from '../components/Radar';
import { useOnFocus } from '../components/useOnFocus';
import { ApplianceNetworkFound } from '../model/enrollmentEnums';
import { useSerialNumberInstead } from '../prepare/useSerialNumberInstead';
import { stdEnrollSlice } from '../radio/state/stdEnrollSlice';
import { enrollmentActions as actions, enrollmentSelectors as selectors } from '../state/enrollmentSlice';

/** Searches for the appliance's access point and joins it. */
export function WifiRadarStatusScreen() {
  const dispatch = useAppDispatch();
  const store = useStore<AppState>();
  const found = useAppSelector(selectors.getApplianceWifiNetworkFound);
  const serialNumberInstead = useSerialNumberInstead();
  useKeepAwake(found !== ApplianceNetworkFound.NOT_FOUND);

  function search() {
    // The result is reset before the search starts. Otherwise a NOT_FOUND from the previous
    // attempt would keep the error page on screen while the new one runs.
    dispatch(actions.setApplianceWifiNetworkFound(ApplianceNetworkFound.UNKNOWN));
    dispatch(stdEnrollSlice.actions.initWifi());
  }
  useOnFocus(() => {
    search();
    return () => {
      // Reads the store directly, because this cleanup runs long after the render that created it
      // and `found` would be outdated. Leaving after a success must not stop the connection, as
      // the next steps need it.
      if (selectors.getApplianceWifiNetworkFound(store.getState()) !== ApplianceNetworkFound.FOUND)
        dispatch(actions.stopConnecting());
    };
  });

  if (found !== ApplianceNetworkFound.NOT_FOUND) {
    return (
      <EnrollmentPage {...pageTexts('ENROLLMENT_COMMON.ACCESS_POINT.SEARCHING')} stage="connect">
        <Radar status={RadarType.SEARCHING} />
      </EnrollmentPage>
    );
  }
  return (
    <EnrollmentPage
      {...pageTexts('ENROLLMENT_COMMON.ACCESS_POINT.NOT_FOUND')}
      stage="connect"
      primary={button('ENROLLMENT_COMMON.RADAR.AGAIN', search)}
      secondary={serialNumberInstead}
      ghost={button('GLOBALS.GENERAL.BACK_TO_HOMEPAGE', goHome)}
    >
      <Radar status={RadarType.ERROR} />
    </EnrollmentPage>
  );
}
