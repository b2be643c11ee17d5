import { useRef } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useOnFocus } from '../components/useOnFocus';
import { enrollmentActions as actions, enrollmentSelectors as selectors } from '../state/enrollmentSlice';
import { otaSlice } from '../state/otaSlice';
import { NetworkChoice } from './NetworkChoice';

/** The networks that the appliance itself sees. */
export function SearchWifiNetworksScreen() {
  const dispatch = useAppDispatch();
  const networks = useAppSelector(selectors.getWifiNetworks);
  // The search that opened this page is still running. After returning to the page a new one has to be started.
  const hasLeft = useRef(false);
  useOnFocus(() => {
    if (hasLeft.current) dispatch(actions.searchWifiNetworks({ bleConnected: false }));
    return () => {
      hasLeft.current = true;
      dispatch(actions.stopSearchWifiNetworks());
    };
  });

  return (
    <NetworkChoice
      networks={networks?.map(({ ssid, rssi }) => ({ name: ssid, strength: rssi }))}
      description={translate('ENROLLMENT_COMMON.NETWORKS.OF_APPLIANCE')}
      onChoose={(wifiName = '') =>
        dispatch(otaSlice.actions.checkLocalOtaPage({ screen: 'WifiCredentials', params: { wifiName } }))
      }
    />
  );
}
