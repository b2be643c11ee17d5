import type { Action } from '@reduxjs/toolkit';
import { defineEpic, silently } from '@/app/core/defineEpic';
import { requestEpic } from '@/app/frame/requestEpic';
import { httpClients } from '@/services/httpClients';
import { hubsSlice } from '../state/hubsSlice';
import { storedArrangement } from '../storedArrangement';

const { actions: hubs, selectors } = hubsSlice;
const client = httpClients.appliancesMicroService;

export const applianceEpics = [
  requestEpic('saveAppliancesArrangementEpic', {
    on: hubs.saveAppliancesArrangement,
    call: ({ pinned }) => client.updatePinnedAppliances(pinned),
    store: (_, { pinned, order, isCellarHidden }) => [
      hubs.changePinnedAppliances(pinned),
      hubs.setAppliancesOrder(order),
      hubs.setVWCHIddenOrVisible(isCellarHidden),
      hubs.setShowApplianceSettingsSavedToast(true),
    ],
    loader: 'savePinnedAppliances',
    onFailure: () => [hubs.setRefusedChange('appliances')],
  }),

  requestEpic('undoAppliancesArrangementEpic', {
    on: hubs.undoAppliancesArrangement,
    call(_, state) {
      const before = selectors.getPinsBeforeChange(state);
      return before && client.updatePinnedAppliances(before);
    },
    store: (_answer, _payload, state) => [
      hubs.undoPinnedAppliances(),
      hubs.undoAppliancesOrder(),
      hubs.setVWCHIddenOrVisible(selectors.wasVWCHidden(state)),
    ],
    onFailure: () => [hubs.setRefusedChange('undo')],
  }),

  defineEpic<Action>('keepAppliancesOrder', [hubs.setAppliancesOrder, hubs.undoAppliancesOrder], 'inTurn', (_, state) =>
    silently(storedArrangement.appliancesOrder(selectors.isDemoMode(state)).set(selectors.getAppliancesOrder(state))),
  ),

  defineEpic('keepVWCHidden', hubs.setVWCHIddenOrVisible, 'inTurn', ({ payload: isHidden }, state) =>
    silently(storedArrangement.hiddenVWC(selectors.isDemoMode(state)).set(isHidden || {})),
  ),
];
