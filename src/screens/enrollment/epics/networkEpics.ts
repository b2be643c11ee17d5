import type { Action } from '@reduxjs/toolkit';
import { catchError, concat, defer, EMPTY, map, mergeMap, of, switchMap, take, timeout, timer } from 'rxjs';
import { RadarType } from '@/_shared/kuv-ui/components/search/model/RadarType';
import { defineEpic } from '@/app/core/defineEpic';
import { logger } from '@/app/core/logger';
import { NavigationService } from '@/app/core/NavigationService';
import { isExpectedAppliance } from '../model/enrollmentCheck';
import { ApplianceNetworkFound, ConnectionType, SelectedEnrollmentMode } from '../model/enrollmentEnums';
import { getProtectedNetworks } from '../model/networks';
import { BleEnrollService } from '../radio/BleEnrollService';
import { lacksLocation, mayNotScan } from '../radio/lacksLocation';
import { ConnectionStatusEnum } from '../radio/model/ConnectionStatusEnum';
import { ConnectionWaitingStatusType } from '../radio/model/connectionStatusTypes';
import type { FirmwareLog } from '../radio/model/FirmwareLog';
import { readLog } from '../radio/model/FirmwareLog';
import { stdEnrollSlice } from '../radio/state/stdEnrollSlice';
import { WifiEnrollService } from '../radio/WifiEnrollService';
import { WifiService } from '../radio/WifiService';
import { enrollmentActions as actions, enrollmentSelectors as selectors } from '../state/enrollmentSlice';
import { connectingStep, open, openInstead } from '../steps';
import { whileEnrolling } from './whileEnrolling';

const LIST_TIMEOUT_MS = 5000;
const SCAN_INTERVAL_MS = 10_000;

const wifi = stdEnrollSlice.actions;
const { DISABLED, UNAUTHORIZED } = ConnectionStatusEnum;

const isOnWifiRadar = () => NavigationService.getCurrentRouteName() === 'WifiRadarStatusContainerView';

/** The status DISABLED can mean that Wi-Fi or the location service is off. This finds out which. */
async function tellWhatIsOff() {
  const isLocationOff = await lacksLocation();
  if (!isOnWifiRadar()) return;
  const statusType = ConnectionWaitingStatusType.WAITING_WIFI;
  if (isLocationOff) NavigationService.replace('NoGpsOnEnrollment');
  else NavigationService.replace('ApplianceConnectionStatusWaiting', { statusType });
}

/** Without Google's services the status doesn't tell that the location is missing. */
async function tellIfBlind() {
  if ((await mayNotScan()) && isOnWifiRadar()) NavigationService.replace('NoGpsOnEnrollment');
}

export const networkEpics = [
  whileEnrolling('getCurrentWifiSsid', actions.getCurrentWifiSsid, () =>
    WifiService.getInstance()
      .getCurrentWifiSsid$()
      .pipe(map((name) => actions.setCurrentWifiSsid(name))),
  ),

  defineEpic(
    'getCurrentWifiNameNative',
    actions.getCurrentWifiNameNative,
    'latest',
    async () => actions.setCurrentWifiNameNative(await WifiService.getInstance().getCurrentWifiSsid()),
    { failureText: 'Uncaught error in get current wifi name:' },
  ),

  defineEpic(
    'getWifiNetworkListEpic',
    actions.getWifiNetworksList,
    'latest',
    () =>
      concat(
        of(actions.setWifiListLoading(true)),
        defer(() => WifiService.getInstance().getWifiList()).pipe(
          timeout(LIST_TIMEOUT_MS),
          map((list) => actions.setWifisList(list ?? [])),
        ),
        of(actions.setWifiListLoading(false)),
      ),
    { failureText: 'Uncaught error in wifi-status epic:', onFailure: () => [actions.setWifiListLoading(false)] },
  ),

  /** Without a connection to the appliance, the phone lists the networks. This needs the location permission. */
  defineEpic('searchWifiNetworksFromStdFlow', actions.searchWifiNetworksFromStdFlow, 'latest', () => {
    NavigationService.navigate('WifisListAndroid');
    return concat(
      of(actions.setWifiListLoading(true)),
      defer(async () => {
        // Both may ask the person, who has more time for that than the list.
        await WifiService.getInstance().getWifiStatus();
        const isBlind = !(await WifiService.getInstance().getWifiList());
        if (isBlind && NavigationService.getCurrentRouteName() === 'WifisListAndroid')
          NavigationService.replace('NoGpsOnEnrollment');
        // Another look could put the question again that was just refused.
        return isBlind ? actions.setWifiListLoading(false) : actions.getWifiNetworksList();
      }),
    );
  }),

  whileEnrolling(
    'pollingWifiNetworksEpic',
    actions.searchWifiNetworks,
    ({ payload }, state) => {
      logger.log('pollingWifiNetworksEpic begins');
      logger.log('POLLING WIFI NETWORK ACTION: ', payload);
      const from = NavigationService.getCurrentRouteName();
      // Nobody wants to go back to the radar, but they may to the questions about the appliance.
      if (from === 'BleRadarStatus') openInstead({ screen: 'SearchWifiNetworks' });
      else if (from !== 'SearchWifiNetworks') open({ screen: 'SearchWifiNetworks' });
      const deviceId = selectors.getDeviceId(state) ?? '';
      const scan$ = defer(() => {
        const service = BleEnrollService.getInstance();
        return payload.bleConnected
          ? service.pollingForFirmwareData(deviceId)
          : service.startFwLogging(deviceId, false);
      }).pipe(
        take(1),
        map((answer) => {
          logger.log('payload pollingWifiNetworksEpic: ', answer);
          const log: Partial<FirmwareLog> = JSON.parse(answer.message);
          return actions.setFirmwareNetworks(getProtectedNetworks(log.debugInfo?.apScan));
        }),
        catchError(() => EMPTY),
      );
      return timer(0, SCAN_INTERVAL_MS).pipe(switchMap(() => scan$));
    },
    { until: [actions.stopSearchWifiNetworks] },
  ),

  /** The next step of the search for the appliance's access point, depending on the phone's Wi-Fi status. */
  defineEpic(
    'checkWifiNetwork',
    wifi.setWifiStatus,
    'latest',
    function* ({ payload: status }, state): Generator<Action> {
      if (!isOnWifiRadar()) return;
      const { applianceTypeName, macAddress } = selectors.getApplianceData(state);
      switch (status) {
        case ConnectionStatusEnum.ENABLED:
          return yield wifi.autoConnectWifi({ applianceTypeName, macAddress });
        case ConnectionStatusEnum.CONNECTED:
          yield actions.setApplianceWifiNetworkFound(ApplianceNetworkFound.FOUND);
          yield actions.setPollingApplianceInfo(null);
          return openInstead(connectingStep(ConnectionType.WIFI));
        case ConnectionStatusEnum.CONNECTION_FAILED:
          // It has closed its access point, as it has the network from an earlier attempt.
          if (selectors.isHandedOver(state)) return openInstead(connectingStep(SelectedEnrollmentMode.ON_APPLIANCE));
          void tellIfBlind();
          yield actions.setApplianceWifiNetworkFound(ApplianceNetworkFound.NOT_FOUND);
          yield actions.setAttemptsConnectionWifi(selectors.getAttemptsConnectionWifi(state) + 1);
          return yield actions.setBleRadarStatus(RadarType.ERROR);
        case DISABLED:
          return void tellWhatIsOff();
        case UNAUTHORIZED:
          return NavigationService.replace('NoGpsOnEnrollment');
        default:
      }
    },
  ),

  /**
   * In quick pairing the appliance's identity may still be unknown. Its access point gives no access to the cloud, so
   * its owner is only checked when it's registered.
   */
  whileEnrolling(
    'startStandardEnrollmentPatch3',
    wifi.startStandardEnrollmentPatch3,
    ({ payload: wanted }, state) =>
      defer(() => WifiEnrollService.getInstance().greet()).pipe(
        mergeMap((answer) => {
          const log = readLog(answer);
          if (!isExpectedAppliance(selectors.getApplianceData(state), log))
            return [actions.failEnrollment({ errorCode: 'OTHER_APPLIANCE' })];
          // Without the address that it has told: whether it's the one that is meant is still to be compared.
          const next = wifi.startStandardEnrollment(wanted);
          return log.serialNumber ? [actions.setSerialNumber(log.serialNumber), next] : [next];
        }),
      ),
    { until: [actions.stopConnecting], onFailure: () => [actions.failEnrollment({ errorCode: 'WIFI_ERROR' })] },
  ),
];
