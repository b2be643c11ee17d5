/*
 * Turns actions about energy providers, solar, tariffs and smart-grid options into calls to one
 * client, and the answers into further actions. A change of options passes through two epics: the
 * first holds it and then dispatches sendSmartGridOptions, which makes the second send it.
 * Accepted commands and options are followed by a new read of the appliance's options, so the
 * store gets what the service holds.
 */
import { map, timer } from 'rxjs';
import { defineEpic } from '@/app/core/defineEpic';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { requestEpic } from '@/app/frame/requestEpic';
import { WashingPhase } from '@/appliances/model/phases/laundryPhases';
import type { Phase } from '@/appliances/model/phases/Phase';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { httpClients } from '../httpClients';
import { ToggleFeature } from './model/configEnums';
import { configSlice } from './state/configSlice';

const { actions } = configSlice;
const { smartgridMicroservice: client } = httpClients;

/**
 * In milliseconds, counted for each change separately: two changes made one second apart are
 * passed on after 3 and 4 seconds, both of them.
 */
const HOLD_MS = 3000;

/** A ready appliance that waits for cheap energy shows as scheduled, and as ready again when it no longer waits. */
function statusWith(toggleFeature: ToggleFeature | undefined, status: Phase = WashingPhase.READY) {
  // Must come first: disabling gives READY whatever status was passed in, which is how SCHEDULED
  // is undone.
  if (toggleFeature === ToggleFeature.DISABLE) return WashingPhase.READY;
  // Only READY becomes SCHEDULED, so enabling leaves any other status as it is. Without a toggle
  // the status also stays, and an unknown one counts as READY through the default.
  return status === WashingPhase.READY && toggleFeature === ToggleFeature.ENABLE ? WashingPhase.SCHEDULED : status;
}

/** Energy providers, tariffs, and appliances that start by them. */
export const energyEpics = [
  requestEpic('retrieveEnergyProviderLinkLoginEpic', {
    on: actions.retrieveEnergyProviderLoginLink,
    call: ({ providerName }) => client.retrieveEnergyProviderLinkLogin(providerName),
    store: ({ result }) => result && actions.storeEnergyProviderLoginLink(result.link),
    failureText: 'error in retrieveEnergyProviderLinkLoginEpic',
  }),

  requestEpic('retrieveLinkedEnergyProviderUserContractsEpic', {
    on: actions.retrieveLinkedEnergyProviderUserContracts,
    call: ({ providerName }) => client.retrieveEnergyProviderUserContracts(providerName),
    // An empty list yields no action, so it doesn't replace contracts stored earlier.
    store: ({ result }) =>
      result!.data.length > 0 ? actions.storeLinkedEnergyProviderUserContracts(result!.data) : undefined,
    failureText: 'error in retrieveLinkedEnergyProviderUserContracts',
  }),

  requestEpic('storeLinkedEnergyProviderEpic', {
    on: actions.storeLinkedEnergyProvider,
    call: ({ providerName }) => client.saveLinkedEnergyProvider(providerName),
    failureText: 'error in storeLinkedEnergyProviderEpic',
  }),

  requestEpic('retrieveSmartSolar', {
    on: actions.retrieveSmartSolar,
    call: () => client.retrieveSmartSolar(),
    store: ({ payload }) => actions.storeSmartSolar(payload),
    failureText: 'error in retrieveSmartSolar',
  }),

  /** Without a provider there is nothing left to link: the person sees whether it worked. */
  requestEpic('setSmartSolar', {
    on: actions.setSmartSolar,
    // Takes no provider name, unlike the calls that link one.
    call: () => client.unlinkEnergyProvider(),
    // The solar data is requested again because the stored providers date from before the
    // unlinking.
    store: () => [actions.setUnlinkingResponseStatus('success'), actions.retrieveSmartSolar()],
    loader: actions.setSmartSolarLoader,
    failureText: 'error in setSmartSolar',
    onFailure: () => [actions.setUnlinkingResponseStatus('error')],
  }),

  requestEpic('retrieveEnergyTariff', {
    on: actions.retrieveEnergyTariff,
    call: () => client.retrieveEnergyTariff(),
    store: ({ payload }) => actions.storeEnergyTariff(payload),
    loader: actions.setEnergyTariffLoading,
    failureText: 'error in retrieveEnergyTariff',
  }),

  requestEpic('retrieveSmartGridOptions', {
    on: actions.retrieveSmartGridOptions,
    order: 'inTurn',
    call: (wanted) => client.retrieveSmartGridOptions(wanted),
    // The request's macAddress comes last in the spread, so it wins over one in the payload and
    // the options are filed under the appliance that was asked about.
    store: ({ payload }, { macAddress }) => payload && actions.storeSmartGridOptions({ ...payload, macAddress }),
    failureText: 'error in retrieveSmartGridOptions',
  }),

  requestEpic('setScheduleCommandEpic', {
    on: actions.setScheduleCommand,
    order: 'inTurn',
    call: (command) => client.setScheduleCommand(command),
    store: (accepted, { macAddress, provider }) =>
      accepted && actions.retrieveSmartGridOptions({ macAddress, provider }),
    failureText: 'Uncaught error in setScheduleCommandEpic:',
  }),

  /** Each change waits its own time, and then its turn. */
  defineEpic('holdSmartGridOptions', actions.setSmartGridOptions, 'sideBySide', ({ payload }) =>
    untilSessionEnds(timer(HOLD_MS).pipe(map(() => actions.sendSmartGridOptions(payload)))),
  ),

  requestEpic('setSmartGridOptionsEpic', {
    on: actions.sendSmartGridOptions,
    order: 'inTurn',
    call: (options) => client.setScheduleCommandOptions(options),
    store: (accepted, { macAddress, provider, toggleFeature }, state) => {
      // The service's answer only counts as yes or no, so the new status is worked out here from
      // the stored one: READY with ENABLE gives SCHEDULED. It is stored only if the options were
      // accepted.
      const status = statusWith(toggleFeature, appliancesSlice.selectors.getStatusOf(state, macAddress));
      return (
        accepted && [
          actions.retrieveSmartGridOptions({ macAddress, provider }),
          appliancesSlice.actions.storeApplianceStatus({ macAddress, status }),
        ]
      );
    },
    loader: actions.setSmartSolarLoader,
    failureText: 'Uncaught error in setSmartGridOptionsEpic:',
  }),
];
