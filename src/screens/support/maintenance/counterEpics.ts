/*
 * Carries the requests for maintenance counters and dishwasher tabs between the store and the
 * cloud. Results are stored by address, so an answer reaches the appliance it was asked for even
 * if another is open by then. A successful reset stores no count itself but dispatches
 * retrieveMaintenance, so the new value comes from the cloud. A failed load sets hasLoadFailed,
 * and a failed change sets hasChangeFailed.
 */
import type { Action } from '@reduxjs/toolkit';
import { catchError, concat, map, mergeMap, of, tap, type Observable } from 'rxjs';
import { defineEpic } from '@/app/core/defineEpic';
import { logger } from '@/app/core/logger';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { requestEpic } from '@/app/frame/requestEpic';
import { maintenanceSlice, type CounterReset } from '@/appliances/maintenance/state/maintenanceSlice';
import type { Appliance } from '@/appliances/model/Appliance';
import { isREF } from '@/appliances/model/ApplianceType';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { httpClients } from '@/services/httpClients';

const { actions } = maintenanceSlice;
const { getActiveAppliance, getActiveApplianceId, getAppliance } = appliancesSlice.selectors;
const { appliancesMicroService, cronMicroservice, utilityMicroService } = httpClients;

const LOADER_STAYS_MS = 3000;

/** These screens can also be open as a tab of the dashboard. In that case they aren't opened as a page. */
const pages = new Set<string | undefined>([Screen.Maintenance, Screen.MaintenanceAP, Screen.MaintenanceCVC]);

/** A failure is stored for the appliance that was active when the request was sent. */
const changeOf = (macAddress: string, failureText: string, change: Observable<Action>) =>
  untilSessionEnds(
    change.pipe(
      catchError((error: unknown) => {
        // The error becomes an action inside the inner stream, which then completes normally. That
        // lets setTabs go on to switch its saving flag off.
        logger.warn(failureText, error);
        return of(actions.setHasChangeFailed({ macAddress, value: true }));
      }),
    ),
  );

/**
 * Leads to where the reset counter can be seen. The water filter of a refrigerator goes to the
 * dashboard; the rest go to the maintenance page, unless one of its variants is already the
 * current route. A missing counterName isn't "waterFilter", so it leads to the maintenance page
 * too.
 */
function showCounters({ applianceTypeName }: Appliance, { applianceId, counterName }: CounterReset) {
  const navParams = { applianceId };
  if (isREF(applianceTypeName) && counterName === 'waterFilter') {
    NavigationService.navigate(Screen.ApplianceDashboardWithTab, {
      navParams,
      resettedWaterFilterCounter: true,
      screen: Screen.ApplianceDashboard,
    });
  } else if (!pages.has(NavigationService.getCurrentRouteName())) {
    NavigationService.navigate(Screen.Maintenance, { navParams });
  }
}

export const counterEpics = [
  requestEpic('retrieveMaintenanceEpic', {
    on: actions.retrieveMaintenance,
    call(macAddress, state) {
      // Type and unit are looked up by address and not taken from the active appliance, since
      // counters can be loaded for one that isn't open. An empty or missing unit is left out of
      // the request.
      const { applianceTypeName: applianceType, unitName: unit } = getAppliance(state, macAddress) ?? {};
      return appliancesMicroService.retrieveApplianceMaintenance({ macAddress, applianceType, ...(unit && { unit }) });
    },
    store: ({ payload }, macAddress) => actions.storeMaintenance({ payload, macAddress }),
    loader: (value, macAddress) => actions.setLoader({ macAddress, value }),
    loaderStays: LOADER_STAYS_MS,
    failureText: 'error in retrieveMaintenanceEpic',
    onFailure: (_, macAddress) => [actions.setHasLoadFailed({ macAddress, value: true })],
  }),

  requestEpic('setCleanCoilDustReminderAS', {
    on: actions.putAsCleanCoilDustReminder,
    call: (macAddress) => cronMicroservice.putAsCleanCoilDustReminder(macAddress),
    // Reads the counters again, because the answer to the reminder isn't used for the new count.
    store: (_, macAddress) => actions.retrieveMaintenance(macAddress),
    onFailure: (_, macAddress) => [actions.setHasChangeFailed({ macAddress, value: true })],
  }),

  // Not 'latest': a cancelled request would leave its appliance in the loading state.
  defineEpic('setTabs', actions.sendTabs, 'sideBySide', ({ payload: tabs }, state) => {
    // The address is fixed here, so opening another appliance during the request doesn't redirect
    // the result.
    const macAddress = getActiveApplianceId(state);
    if (!macAddress) return undefined;
    // The count in the answer wins over the one sent. If 60 was sent and the answer has no count,
    // 60 is stored.
    const saved = utilityMicroService
      .setTabs(macAddress, tabs)
      .pipe(
        mergeMap(({ data }) => [
          actions.storeTabs({ macAddress, value: data.tabs ?? tabs }),
          actions.setIsShowToastSuccessfullyTabs({ macAddress, value: true }),
        ]),
      );
    // The order matters: flag on, request, flag off. concat starts the last step when the request
    // completes, and changeOf makes a failure complete as well, so the button doesn't keep
    // loading.
    return concat(
      of(actions.setIsSavingTabs({ macAddress, value: true })),
      changeOf(macAddress, 'error in setTabs epic', saved),
      of(actions.setIsSavingTabs({ macAddress, value: false })),
    );
  }),

  defineEpic(
    'resetCleaningCounterMaintenance',
    actions.startResetCounterCleaningManteinance,
    'latest',
    ({ payload }, state, getState) => {
      // The default is for the request; showCounters gets the payload as it came.
      const { applianceId, counterName = 'cleaningCounter' } = payload;
      // A notice may be about another appliance than the open one.
      const appliance = applianceId ? getAppliance(state, applianceId) : getActiveAppliance(state);
      // With no such appliance, or none active, nothing is sent.
      if (!appliance) return undefined;
      const { macAddress, applianceTypeName: applianceType } = appliance;
      const reset = utilityMicroService
        .resetCounterCleaningMaintenance({ macAddress, applianceType, counterName, counterValue: 0 })
        .pipe(
          tap(() => {
            // Reads the state at the time of the answer, not the one from the start, so a person
            // who has opened another appliance meanwhile isn't pulled away. A refused request
            // doesn't get here and leads nowhere.
            if (getActiveApplianceId(getState()) === macAddress) showCounters(appliance, payload);
          }),
          map(() => actions.retrieveMaintenance(macAddress)),
        );
      return changeOf(macAddress, 'Uncaught error in epic reset-cleaning-counter-ts:', reset);
    },
  ),
];
