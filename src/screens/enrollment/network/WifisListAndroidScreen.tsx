/*
 * Turns the phone's scan results into the name and strength that the network choice expects, and
 * opens the credentials form with the chosen name. Access points of appliances are filtered out,
 * since they can't serve as the home network.
 */
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { ENROLLMENT_ACCESS_POINT, UPDATE_ACCESS_POINT } from '../radio/model/accessPoints';
import { enrollmentSelectors as selectors } from '../state/enrollmentSlice';
import { NetworkChoice } from './NetworkChoice';

const isOfAppliance = (name: string) => ENROLLMENT_ACCESS_POINT.test(name) || UPDATE_ACCESS_POINT.test(name);

/** The networks that the phone sees. */
export function WifisListAndroidScreen() {
  const list = useAppSelector(selectors.getWifisList);
  const isLoading = useAppSelector(selectors.getWifiListLoading);
  const networks = list
    .filter(({ SSID }) => !isOfAppliance(SSID))
    .map(({ SSID, level }) => ({ name: SSID, strength: level }));
  // While loading, `networks` is undefined rather than an empty list, which keeps "not known yet"
  // apart from "none found". A choice without a name opens the form with an empty one.
  return (
    <NetworkChoice
      networks={isLoading ? undefined : networks}
      description={translate('ENROLLMENT_COMMON.NETWORKS.OF_PHONE')}
      onChoose={(wifiName = '') => NavigationService.navigate('WifiCredentials', { wifiName })}
    />
  );
}
