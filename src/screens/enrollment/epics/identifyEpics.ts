/*
 * Finds out which appliance is being added or changed, and picks the way to reach it. A cloud
 * lookup stores the record found and can open a following page. The choice between Bluetooth and
 * the access point depends on the connection type, single pairing and the appliance's traits. Over
 * Bluetooth, the first log message is checked against the expected appliance before its data is
 * stored, and what is already known then decides the next step. Failures of the lookup and of the
 * Bluetooth request end in `failEnrollment`, whose epic stops the radios.
 */
import type { Action } from '@reduxjs/toolkit';
import { concat, concatMap, defaultIfEmpty, filter, map, of, take } from 'rxjs';
import { RadarType } from '@/_shared/kuv-ui/components/search/model/RadarType';
import { defineEpic } from '@/app/core/defineEpic';
import { NavigationService } from '@/app/core/NavigationService';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { contentInWords } from '@/services/clients/contentTexts';
import { lookUpAppliance } from '../cloud/lookUpAppliance';
import { NO_SLIDES, pingService } from '../cloud/pingService';
import { hasBluetooth } from '../model/applianceTraits';
import { isExpectedAppliance } from '../model/enrollmentCheck';
import { ConnectionType } from '../model/enrollmentEnums';
import { getProtectedNetworks } from '../model/networks';
import { BleEnrollService } from '../radio/BleEnrollService';
import { readLog } from '../radio/model/FirmwareLog';
import { easyEnrollSlice } from '../radio/state/easyEnrollSlice';
import { enrollmentActions as actions, enrollmentSelectors as selectors } from '../state/enrollmentSlice';
import { otaSlice } from '../state/otaSlice';
import { connectingStep, hasCredentials, labelStep, open, openInstead } from '../steps';
import { whileEnrolling } from './whileEnrolling';

const ble = easyEnrollSlice.actions;
const { getActiveAppliance, getActiveApplianceId } = appliancesSlice.selectors;
const { checkLocalOtaPage } = otaSlice.actions;

/**
 * Used on success and on failure of the Wi-Fi change, so that the page opens in both cases.
 */
function toAppliance() {
  NavigationService.navigate('AddApplianceInfo', { isChangeWiFiOnly: true });
}

export const identifyEpics = [
  whileEnrolling(
    'checkApplianceEnrollmentPatch3',
    actions.checkApplianceEnrollmentPatch3,
    ({ payload: { next, ...identity } }, state) =>
      concat(
        of(actions.clearEnrollmentError(), actions.setCheckEnrollmentLoading(true)),
        lookUpAppliance(identity, state).pipe(
          concatMap(function* (found): Generator<Action> {
            // Comes before the outcome is looked at, so that loading also ends for an unknown
            // appliance.
            yield actions.setCheckEnrollmentLoading(false);
            // An empty result is an answer from the cloud, so it gets another code than a failed
            // request. The return keeps anything from being stored or opened.
            if (!found) return yield actions.failEnrollment({ errorCode: 'UNKNOWN_SERIAL_NUMBER' });
            yield actions.storeFoundAppliance(found);
            if (next) openInstead(next);
          }),
        ),
      ),
    {
      until: [actions.stopEnrollmentCheck],
      // When the lookup throws, the generator above never runs, so loading has to be ended here as
      // well.
      onFailure: () => [actions.setCheckEnrollmentLoading(false), actions.failEnrollment({ errorCode: 'CLOUD_ERROR' })],
    },
  ),

  defineEpic(
    'startChangeWifiEpic',
    actions.startChangeWifi,
    'latest',
    function* (_, state) {
      // Without an active appliance this ends quietly and opens no page. An id without a record
      // throws instead, and `onFailure` then opens the page without a type name having been set.
      if (!getActiveApplianceId(state)) return;
      const appliance = getActiveAppliance(state);
      if (!appliance) throw new Error('The active appliance has no record');
      yield actions.setIsChangeWifi(true);
      yield actions.setApplianceTypeName(appliance.applianceTypeName);
      toAppliance();
    },
    {
      failureText: 'Uncaught error in start-change-wifi: ',
      onFailure() {
        toAppliance();
        return [actions.setIsChangeWifi(true)];
      },
    },
  ),

  whileEnrolling(
    'getApplianceWakeUpSlidesEpic',
    actions.handleApplianceWakeUpSlides,
    ({ payload: { isChangeWifiFlow, ...ways } }, state) => {
      const own = isChangeWifiFlow ? getActiveAppliance(state) : undefined;
      // Enrollment data is spread last and wins over the active appliance's record. If that record
      // has a series and the enrollment data has no such key, the record's series is sent. Outside
      // a Wi-Fi change `own` is undefined, and spreading it adds nothing.
      const { applianceTypeName, series, serialNumber } = { ...own, ...selectors.getApplianceData(state) };
      // The two flags are opposites: a Wi-Fi change sends `reset_gesture` false and
      // `update_credentials` true.
      const gesture = { reset_gesture: !isChangeWifiFlow, update_credentials: isChangeWifiFlow };
      // Clearing first keeps the slides of an earlier request from showing during this one.
      // Afterwards `{}` stands for no slides and 'failed' for any other error, so readers have to
      // tell these apart from undefined.
      return concat(
        of(actions.setWakeUpSlides(undefined)),
        pingService({ ...ways, ...gesture, applianceType: applianceTypeName, series, serialNumber }).pipe(
          filter((outcome) => outcome.success),
          concatMap(async ({ itemResponse }) => actions.setWakeUpSlides(await contentInWords(itemResponse))),
        ),
      );
    },
    { onFailure: (error) => [actions.setWakeUpSlides(error === NO_SLIDES ? {} : 'failed')] },
  ),

  defineEpic('disambiguationFlowAfterCheck', actions.disambiguationFlowAfterCheck, 'latest', (_, state) => {
    // One that turns out to have no access point for it is searched by Bluetooth after all.
    const wantsBluetooth =
      selectors.connectionType(state) !== ConnectionType.WIFI || selectors.getSinglePairingStatus(state).enabled;
    // Wanting Bluetooth isn't enough. With type WIFI and single pairing enabled, an appliance that
    // has Bluetooth goes to the barrier check, and one that lacks it falls through to the access
    // point.
    if (wantsBluetooth && hasBluetooth(selectors.getApplianceData(state)))
      return [ble.bleCheckBarrier(easyEnrollSlice.selectors.selectEnrollmentCheckParams(state))];
    // Both exits below need these actions, as a running search would otherwise go on beside the
    // access point.
    const withoutBluetooth = [
      ble.stopSearching(),
      ble.cleanBle(),
      actions.setApplianceConnectionType(ConnectionType.WIFI),
    ];
    // Its access point may not tell who it is, and the cloud has to know.
    if (!selectors.serialNumberFromBE(state)) {
      open(labelStep);
      return [...withoutBluetooth, actions.setPatch3ToPatch2Fallback(true)];
    }
    // The page is handed to `checkLocalOtaPage` rather than opened here. Credentials that are
    // already there save asking for them again.
    return [
      ...withoutBluetooth,
      checkLocalOtaPage({ screen: hasCredentials(state) ? 'ConnectApplianceWifiInfoView' : 'WifiCredentials' }),
    ];
  }),

  /** Requests the chosen appliance's identity and the networks that it sees. */
  whileEnrolling(
    'bleToFirmwareConnectionEnroll',
    actions.startBleFwConnection,
    ({ payload: { deviceId } }, _, getState) =>
      concat(
        of(ble.stopSearching()),
        BleEnrollService.getInstance()
          .startFwLogging(deviceId, false)
          .pipe(
            take(1),
            map(({ message, macAddress }) => ({ ...readLog(message), macAddress })),
            defaultIfEmpty(undefined),
            concatMap(function* (log): Generator<Action> {
              // `defaultIfEmpty` turns a stream that ends without a message into undefined.
              // Without it this generator would never run and the attempt would end with no error.
              if (!log) return yield actions.failEnrollment({ errorCode: 'BLE_ERROR' });
              // Reads the state afresh, as it may have changed while the log was awaited. The
              // check has to stay ahead of the actions below, or another appliance's address and
              // networks would be stored.
              if (!isExpectedAppliance(selectors.getApplianceData(getState()), log))
                return yield actions.failEnrollment({ errorCode: 'OTHER_APPLIANCE' });
              yield actions.setBleRadarStatus(RadarType.CONNECT);
              // A retry reads this type: after an error whose `retryAt` is 'search', BLE leads to
              // the reboot page, whereas WIFI goes to the handover step.
              yield actions.setApplianceConnectionType(ConnectionType.BLE);
              // While it's pairing it has no network, whatever it was sent before, unless it tells of one. But that may be
              // the one that it's to leave.
              if (selectors.isChangeWifiOnly(getState()) || log.debugInfo?.wifiState !== 'joined')
                yield actions.setPollingApplianceInfo(null);
              // A log without an address leaves the stored one as it is.
              if (log.macAddress) yield actions.setApplianceMacAddress(log.macAddress);
              yield actions.storeToldFirmware({ fwVersion: log.fwVersion, fwLabel: log.fwLabel });
              yield actions.setFirmwareNetworks(getProtectedNetworks(log.debugInfo?.apScan));
              // An appliance the cloud hasn't identified goes to the check first, even if
              // credentials are there. A known one connects at once with credentials, and
              // otherwise searches for networks over the open Bluetooth connection.
              if (!selectors.serialNumberFromBE(getState())) {
                // Replaces one that was entered in vain before.
                yield actions.setSerialNumber(log.serialNumber);
                openInstead({ screen: 'EnrollmentPatchCheck' });
              } else if (hasCredentials(getState())) openInstead(connectingStep(ConnectionType.BLE, deviceId));
              else yield actions.searchWifiNetworks({ bleConnected: true });
            }),
          ),
      ),
    {
      until: [actions.stopConnecting],
      failureText: 'The appliance could not be asked over Bluetooth',
      // The same code as for an empty stream, so both are retried alike.
      onFailure: () => [actions.failEnrollment({ errorCode: 'BLE_ERROR' })],
    },
  ),
];
