/*
 * Connects the air scanner's slice to the services. A history request ends in a stored history or
 * a failure, and a change of the active appliance is passed on to the slice. An accepted dust
 * reset for the active appliance becomes `setDustLevel(0)`, which a second epic then sends to the
 * utility service.
 */
import { defineEpic } from '@/app/core/defineEpic';
import { logger } from '@/app/core/logger';
import { openApplianceEpic } from '@/appliances/applianceEpic';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { httpClients } from '@/services/httpClients';
import { airScannerSlice } from './state/airScannerSlice';

const { actions } = airScannerSlice;
const { commandAccepted, setActiveApplianceId } = appliancesSlice.actions;
/**
 * `setDustLevel` carries no address, so a reset accepted for an appliance that isn't active has to
 * be dropped.
 */
const { getActiveApplianceId } = appliancesSlice.selectors;
const { airPurifierMicroservice, utilityMicroService } = httpClients;

export const airScannerEpics = [
  openApplianceEpic('retrieveIndoorAQIHistory', {
    on: actions.retrieveIndoorAQIHistory,
    call: (macAddress) => airPurifierMicroservice.getMonthlyIndoorHistory(macAddress),
    store: (history) => actions.storeIndoorAQIHistory(history),
    onFailure: () => [actions.historyFailed()],
  }),
  openApplianceEpic('setDustLevel', {
    on: actions.setDustLevel,
    call: (macAddress, dustLevel) => utilityMicroService.setDustLevel(macAddress, dustLevel),
    // The answer is just logged. The empty list means that no action follows.
    store(answer) {
      logger.log('[DUST LEVEL SETTED]', answer);
      return [];
    },
  }),

  defineEpic('turnToScanner', setActiveApplianceId, 'latest', ({ payload }) => [actions.turnTo(payload)]),
  defineEpic('tellOfDustReset', commandAccepted, 'latest', ({ payload: { macAddress, command } }, state) =>
    command.parameters?.dustLevelTotalReset && macAddress === getActiveApplianceId(state)
      ? [actions.setDustLevel(0)]
      : [],
  ),
];
