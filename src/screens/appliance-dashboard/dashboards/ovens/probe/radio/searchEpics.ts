/*
 * Runs two kinds of search for an accessory, each ending at its first match. The ordinary one
 * listens to the shared, repeating scan, while the forced one starts a scan of its own after a
 * short delay. A forced find is passed on as an action to a third epic, which stops the searches,
 * stores the accessory and asks for fresh readings.
 */
import { createAction, type Action } from '@reduxjs/toolkit';
import { EMPTY, map, mergeMap, switchMap, take, tap, timer } from 'rxjs';
import { defineEpic } from '@/app/core/defineEpic';
import { logger } from '@/app/core/logger';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import type { Accessory } from '../model/Probe';
import { probeActions as actions } from '../state/accessoriesSlice';
import { BleAccessoryService } from './BleAccessoryService';

const FORCE_AFTER_MS = 1000;

const foundByForce = createAction<Accessory>('accessories/FOUND_BY_FORCE');

/** These actions cancel a running search. */
const ends = [actions.stopBleAccessory, actions.retrieveUpdatedData];

export const searchEpics = [
  defineEpic<Action>('startScanBleAccessory', [actions.startBleAccessory, ...ends], 'latest', (action) => {
    // The ending actions pass through here just to replace the running search with nothing.
    if (!actions.startBleAccessory.match(action)) return EMPTY;
    // The accessory has to be stored before the stop action, which cancels this very epic.
    return untilSessionEnds(BleAccessoryService.getInstance().search(action.payload)).pipe(
      take(1),
      mergeMap((accessory) => [actions.storeSearchingAccessory(accessory), actions.stopBleAccessory()]),
    );
  }),

  defineEpic<Action>(
    'forceSearchBleAccessory',
    [actions.forceScanBLE, ...ends],
    'latest',
    (action) => {
      if (!actions.forceScanBLE.match(action)) return EMPTY;
      logger.log('try to force search ble devices - accessory');
      // `forceSearch` stops the current scan as soon as it's called, so the call waits inside
      // `switchMap`: a search cancelled within the delay leaves that scan alone.
      const found$ = timer(FORCE_AFTER_MS).pipe(
        switchMap(() => BleAccessoryService.getInstance().forceSearch(action.payload)),
      );
      return untilSessionEnds(found$).pipe(
        take(1),
        tap(({ id }) => logger.log('forceSearchBLE: found connectable accessory:', id)),
        map(foundByForce),
      );
    },
    { failureText: 'Uncaught error in force-search-ble-accessory epic:' },
  ),

  /** A separate epic, because stopping the search cancels the epic that runs it. */
  defineEpic('afterForcedSearch', foundByForce, 'sideBySide', ({ payload: accessory }) => [
    actions.stopBleAccessory(),
    actions.storeSearchingAccessory(accessory),
    actions.clearSearchingAccessory(accessory),
    actions.retrieveUpdatedData(true),
  ]),
];
