import type { Action } from '@reduxjs/toolkit';
import { of, tap } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { defineEpic, silently } from '@/app/core/defineEpic';
import { requestEpic } from '@/app/frame/requestEpic';
import { noteChange } from '@/app/frame/unlessChanged';
import { httpClients } from '@/services/httpClients';
import type { PinnedAppliance } from '@/services/model/records/PinnedAppliance';
import { getPinnedAddresses } from '../arrangedAppliances';
import { hubsSlice } from '../state/hubsSlice';
import { storedArrangement } from '../storedArrangement';

const { actions: hubs, selectors } = hubsSlice;
const client = httpClients.appliancesMicroService;

/**
 * Only the pins are stored in the cloud, and come with the home's data too. Order and hidden cellar are the phone's own,
 * and don't need a network.
 */
function sendPins(pins: readonly PinnedAppliance[], state: AppState) {
  const known = getPinnedAddresses(state);
  const isSame = pins.length === known.length && pins.every(({ macAddress }) => known.includes(macAddress));
  return isSame ? of({ status: 200, data: {} }) : client.updatePinnedAppliances(pins).pipe(tap(noteChange));
}

export const applianceEpics = [
  requestEpic('saveAppliancesArrangementEpic', {
    on: hubs.saveAppliancesArrangement,
    call: ({ pinned }, state) => sendPins(pinned, state),
    store: (_, { pinned, order, isCellarHidden }) => [
      hubs.changePinnedAppliances(pinned),
      hubs.setAppliancesOrder(order),
      hubs.setVWCHIddenOrVisible(isCellarHidden),
      hubs.setShowApplianceSettingsSavedToast(true),
    ],
  }),

  requestEpic('undoAppliancesArrangementEpic', {
    on: hubs.undoAppliancesArrangement,
    call(_, state) {
      const before = selectors.getPinsBeforeChange(state);
      return before && sendPins(before, state);
    },
    store: (_answer, _payload, state) => [
      hubs.undoPinnedAppliances(),
      hubs.undoAppliancesOrder(),
      hubs.setVWCHIddenOrVisible(selectors.wasVWCHidden(state)),
    ],
    onFailure: () => [hubs.setRefusedChange('undo')],
  }),

  defineEpic<Action>(
    'keepAppliancesOrder',
    [hubs.setAppliancesOrder, hubs.undoAppliancesOrder],
    'sideBySide',
    (_, state) =>
      silently(storedArrangement.appliancesOrder(selectors.isDemoMode(state)).set(selectors.getAppliancesOrder(state))),
  ),

  defineEpic('keepVWCHidden', hubs.setVWCHIddenOrVisible, 'sideBySide', ({ payload: isHidden }, state) =>
    silently(storedArrangement.hiddenVWC(selectors.isDemoMode(state)).set(isHidden || {})),
  ),
];
