/*
 * Handles energy providers, the energy classes of dishwashers, the way out of the detergent-tank
 * pass, and removing an appliance. Most of these epics send one request and store its answer.
 * After a change they read the list concerned again rather than trust local data. The transition
 * epic differs: it waits, keeps the last message for each appliance in a map outside the store,
 * and only then acts.
 */
import { filter, map, mergeMap, of, timer } from 'rxjs';
import { defineEpic } from '@/app/core/defineEpic';
import { logger } from '@/app/core/logger';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { logMixpanelDisenrollmentComplete } from '../analytics/logMixpanelDisenrollmentComplete';
import { requestEpic } from '@/app/frame/requestEpic';
import { httpClients } from '@/services/httpClients';
import { utilsSlice } from '@/services/state/utilsSlice';
import { openApplianceEpic } from '../applianceEpic';
import { liveSlice } from '../live/state/liveSlice';
import { appliancesSlice } from '../state/appliancesSlice';
import { demoSlice } from '../state/demoSlice';

const { actions } = appliancesSlice;
const { appliancesMicroService, labelInventoryMicroService } = httpClients;

/**
 * The debounce time: the cloud may send several messages about an appliance that leaves the detergent-tank pass; only
 * the last one counts.
 */
const BURST_MS = 6000;
/**
 * The last payload by MAC address. It is compared by identity, so two messages with equal contents
 * still count as two.
 */
const lastTransition = new Map<string, unknown>();

export const maintenanceEpics = [
  requestEpic('retrieveEnergyProvidersEpic', {
    on: actions.retrieveEnergyProviders,
    call: (category, state) =>
      labelInventoryMicroService.retrieveEnergyProvider({
        country: utilsSlice.selectors.getJWTCountry(state),
        category,
      }),
    store: ({ payload }) => actions.storeEnergyProviders(payload),
    loader: 'retrieveEnergyProviders',
    onFailure: () => [actions.setFailedReading('providers')],
  }),

  requestEpic('setEnergyProviderEpic', {
    on: actions.setEnergyProvider,
    order: 'inTurn',
    call: (provider) => labelInventoryMicroService.setEnergyProvider(provider),
    // The choice isn't stored from the answer: the providers of the same category are read again,
    // which shows the one now selected.
    store: (_, { category }) => actions.retrieveEnergyProviders(category),
    failureText: 'Uncaught error in epic setEnergyProvidersEpic',
  }),

  openApplianceEpic('retrieveEnergyEfficiencyDW', {
    on: actions.retrieveEnergyEfficiencyDW,
    // An id of 0 counts as missing too: it's logged and no request is made.
    call(_, functionalId) {
      if (functionalId) return httpClients.dishwasherMicroService.getEnergyEfficiency(functionalId);
      logger.warn('[RETRIEVE_ENERGY_LABEL_DW] functionalId: ', functionalId);
      return undefined;
    },
    // The reducer files the classes under the active appliance and drops them if there is none.
    store: ({ payload }) => actions.storeEnergyEfficiencyDW(payload),
  }),

  defineEpic(
    'updateApplianceDvTransitionStatusEpic',
    actions.updateApplianceDvTransitionStatus,
    'sideBySide',
    ({ payload }) => {
      const { macAddress, status } = payload;
      // Every message starts its own timer and must be noted before it. With STARTED at 0 s and
      // ACKNOWLEDGED at 2 s, the first timer ends at 6 s, finds the other payload and does
      // nothing; the second ends at 8 s and goes on. Only ACKNOWLEDGED is sent to the cloud, but
      // any last status leads to a new reading of the list.
      lastTransition.set(macAddress, payload);
      return untilSessionEnds(
        timer(BURST_MS).pipe(
          filter(() => lastTransition.get(macAddress) === payload),
          mergeMap(() =>
            status === 'ACKNOWLEDGED'
              ? appliancesMicroService.updateApplianceParameters({
                  macAddress,
                  payload: { dvTransitionStatus: status },
                })
              : of(undefined),
          ),
          map(() => actions.retrieveAppliances()),
        ),
      );
    },
    { failureText: 'updateApplianceDvTransitionStatusEpic: ' },
  ),

  /** The appliance is only removed when the cloud has confirmed. In the demo it's back at the next start. */
  requestEpic('submitDisenrollment', {
    on: actions.submitApplianceDisenrollment,
    order: 'inTurn',
    call: (appliance) => appliancesMicroService.disenrollAppliance(appliance),
    // The fields with an underscore are taken out just to keep them from analytics; the request
    // itself has the whole appliance.
    store(_, { applianceMacAddress, serialNumber: _s, enrollmentDate: _e, connectivity: _c, ...properties }, state) {
      logMixpanelDisenrollmentComplete('SUCCESS', { applianceMacAddress, ...properties });
      // The local removal comes first, so the appliance disappears without waiting for the new
      // list. Without a MAC address only the new list can show the change.
      return [
        ...(applianceMacAddress ? [actions.removeAppliance(applianceMacAddress)] : []),
        ...(demoSlice.selectors.getIsDemoMode(state) ? [] : [actions.retrieveAppliances()]),
      ];
    },
    loader: 'disenrollAppliance',
    // The list tells whether it has gone all the same: a lost answer would otherwise be an error at every further attempt.
    onFailure: () => [liveSlice.actions.readAgain()],
  }),
];
