/*
 * Sends the reset of a maintenance counter to the service that keeps it, then has the appliance's
 * maintenance data fetched anew instead of changing the number locally. The address of the
 * appliance links the steps: it's taken from the payload of the action, both after a success and
 * after a failure.
 */
import { requestEpic } from '@/app/frame/requestEpic';
import { maintenanceSlice } from '@/appliances/maintenance/state/maintenanceSlice';
import { httpClients } from '@/services/httpClients';
import { notificationsSlice } from '../state/notificationsSlice';

const { actions } = notificationsSlice;
const { appliancesMicroService, notificationsMicroService } = httpClients;

const { retrieveMaintenance, setHasChangeFailed } = maintenanceSlice.actions;
/**
 * Records the failure under the appliance's own address, so it's tied to that appliance only.
 */
const refused = (macAddress: string) => [setHasChangeFailed({ macAddress, value: true })];

/** Loads a maintenance counter again after the cloud has reset it. */
export const counterEpics = [
  requestEpic('clearCarbonFilterEpic', {
    on: actions.clearCarbonFilter,
    call: (filter) => notificationsMicroService.clearCarbonFilter(filter),
    store: (_, { macAddress }) => retrieveMaintenance(macAddress),
    failureText: 'error in clearCarbonFiltertEpic',
  }),
  requestEpic('clearFilterCleaningCountEpic', {
    on: actions.clearFilterCleaningCount,
    // The payload is the bare address here. The other two resets carry an object, from which
    // `store` has to take it.
    call: (macAddress) => notificationsMicroService.clearFilterCleaningCount(macAddress),
    store: (_, macAddress) => retrieveMaintenance(macAddress),
    failureText: 'error in clearFilterCleaningCountEpic',
    onFailure: (_, macAddress) => refused(macAddress),
  }),
  requestEpic('resetCounterDWEpic', {
    on: actions.resetCounterDW,
    call: (counter) => appliancesMicroService.resetCounterDW(counter),
    store: (_, { macAddress }) => retrieveMaintenance(macAddress),
    failureText: 'error in resetCounterDWEpic',
    onFailure: (_, { macAddress }) => refused(macAddress),
  }),
];
