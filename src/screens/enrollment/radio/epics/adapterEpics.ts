/*
 * Keeps the store informed about the Bluetooth adapter and the devices around it. Status reports
 * and found devices become actions, and a scan serves as a probe while the adapter's state is
 * unknown. Cleaning up ends the other epics here and destroys both services.
 */
import { catchError, EMPTY, map, of, startWith, switchMap, tap, timer } from 'rxjs';
import { defineEpic, silently } from '@/app/core/defineEpic';
import { logger } from '@/app/core/logger';
import { whileEnrolling } from '../../epics/whileEnrolling';
import { BleEnrollService } from '../BleEnrollService';
import { BleManagerService } from '../BleManagerService';
import { BleState } from '../model/BleState';
import { hangUp } from '../raceToConnect';
import { easyEnrollSlice } from '../state/easyEnrollSlice';

const SCAN_EVERY_MS = 8000;
const SCAN_PAUSE_MS = 1000;

const { actions, selectors } = easyEnrollSlice;

/**
 * Does nothing unless the adapter is off, as `enableBle` fails when it is already on.
 */
export const activateBle = whileEnrolling(
  'activateBle',
  actions.activateBle,
  (_, state) =>
    selectors.bleStatus(state) === BleState.PoweredOff ? silently(BleManagerService.getInstance().enableBle()) : EMPTY,
  { until: [actions.cleanBle], failureText: 'Uncaught error in activate-ble epic:' },
);

/** For adapters that don't report their state: tries a scan to find out. */
function probeAdapter() {
  // Any device found proves that the adapter works, and an error counts as switched off. If
  // nothing is found, nothing is emitted and the stored status stays as it is.
  logger.log('BLE Status is Unknown, attempting to search devices...');
  return BleEnrollService.getInstance()
    .searchDevices()
    .pipe(
      map(() => BleState.PoweredOn),
      catchError((error: unknown) => {
        logger.warn('BLE device search failed:', error);
        return of(BleState.PoweredOff);
      }),
    );
}

/**
 * Starts with Unknown, so the probe runs until the first report arrives; `switchMap` then drops
 * it. Unknown itself is never stored from here.
 */
export const bleStatus = whileEnrolling(
  'bleStatus',
  actions.initBle,
  () =>
    BleManagerService.getInstance()
      .getBleStatus$()
      .pipe(
        startWith(BleState.Unknown),
        tap((state) => logger.log('BLE Status updated:', state)),
        switchMap((state) => (state === BleState.Unknown ? probeAdapter() : of(state))),
        map(actions.setBleStatus),
      ),
  { until: [actions.cleanBle], failureText: 'Uncaught error in ble-status epic:' },
);

const scanOnce = () =>
  BleEnrollService.getInstance()
    .searchDevices()
    .pipe(
      tap((device) => logger.log('ble-search-epic: found connectable [tresk] device:', device)),
      map(actions.foundDevice),
      catchError((error: unknown) => {
        logger.log('Uncaught error in ble-search epic:', error);
        // Caught inside the single scan, so the timer in `bleSearch` survives and the next round
        // tries again.
        return EMPTY;
      }),
    );

/** Restarts the scan regularly, as each scan reports a device only once, and old devices may have disappeared. */
export const bleSearch = whileEnrolling(
  'bleSearch',
  actions.startSearching,
  () => {
    hangUp();
    // Rounds start at 0, 8 and 16 seconds. Each stops the old scan, waits a second and then scans
    // for about seven.
    return timer(0, SCAN_EVERY_MS).pipe(
      switchMap(() => {
        logger.log('try to search ble devices');
        BleEnrollService.getInstance().stopBleScan(false);
        return timer(SCAN_PAUSE_MS).pipe(switchMap(scanOnce));
      }),
      startWith(actions.setSearching(true)),
    );
  },
  { until: [actions.stopSearching, actions.cleanBle] },
);

export const cleanBle = defineEpic(
  'cleanBle',
  actions.cleanBle,
  'inTurn',
  () => {
    BleEnrollService.destroyInstance();
    BleManagerService.destroyInstance();
    // Also sent when destroying fails, so no old message remains for the next attempt.
    return [actions.storeLastFwMessage(null)];
  },
  { failureText: 'Uncaught error in clean-ble epic:', onFailure: () => [actions.storeLastFwMessage(null)] },
);
