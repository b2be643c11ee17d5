import type { Action } from '@reduxjs/toolkit';
import { catchError, defer, map, of, tap, throwError, type Observable } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { defineEpic, silently } from '@/app/core/defineEpic';
import { changeStored } from '@/app/frame/changeStored';
import { requestEpic } from '@/app/frame/requestEpic';
import { noteChange } from '@/app/frame/unlessChanged';
import { isSP } from '@/appliances/model/ApplianceType';
import { getHomeInfoPayload } from '@/appliances/modules/getHomeInfoPayload';
import { getModuleData } from '@/appliances/modules/model/moduleData';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { httpClients } from '@/services/httpClients';
import { HttpFailure, isGone, saysNo } from '@/services/HttpFailure';
import type { Answer } from '@/services/model/endpoint';
import type { PinnedAppliance } from '@/services/model/records/PinnedAppliance';
import { getPinnedAddresses } from '../arrangedAppliances';
import { MAX_PINNED_APPLIANCES } from '../model/pins';
import { hubsSlice } from '../state/hubsSlice';
import { storedArrangement } from '../storedArrangement';

const { actions: hubs, selectors } = hubsSlice;
const { getAppliance } = appliancesSlice.selectors;
const client = httpClients.appliancesMicroService;

const pinsOf = (addresses: readonly string[]) => addresses.map((macAddress) => ({ macAddress }));

/** The pins that come with the home's data, or else those in sight. */
const readWithHome = (state: AppState): Observable<Answer<{ payload: readonly PinnedAppliance[] }>> =>
  defer(() => httpClients.unifiedApiMicroservice.retrieveHome(getHomeInfoPayload(state))).pipe(
    map(({ status, data: { modules } }) => {
      const pins = getModuleData('pinnedAppliances', modules.pinnedAppliances, () => {});
      return { status, data: { payload: Array.isArray(pins) ? pins : selectors.getPinnedAppliances(state) } };
    }),
  );

const isRefused = (error: unknown) => saysNo(error) || isGone(error);
/** A service may also refuse with a page for browsers, or as something that it hasn't learnt. */
const isUnknown = (error: unknown) =>
  isRefused(error) || (error instanceof HttpFailure && (error.isFromGateway || error.response?.status === 501));

/** Reads something else if the service refuses to answer. */
const ifRefused = <Read>(instead: Observable<Read>, isSo = isRefused) =>
  catchError<Read, Observable<Read>>((error: unknown) => (isSo(error) ? instead : throwError(() => error)));

type PinsChange = Record<'before' | 'pins', readonly PinnedAppliance[]>;

/**
 * Only the pins are stored in the cloud, and come with the home's data too. Order and hidden cellar are the phone's own,
 * and don't need a network. Another phone may have changed other pins meanwhile, so only what was changed here is put
 * onto those in the cloud. `before` are these.
 */
function sendPins(pins: readonly PinnedAppliance[], state: AppState): Observable<Answer<{ sent: PinsChange }>> {
  const known = getPinnedAddresses(state);
  const isSame = pins.length === known.length && pins.every(({ macAddress }) => known.includes(macAddress));
  const shown = selectors.getPinnedAppliances(state);
  if (isSame) return of({ status: 200, data: { sent: { before: shown, pins } } });

  const chosen = pins.map(({ macAddress }) => macAddress);
  // Probes are paired with the phone: the cloud may not keep their pins.
  const probes = known.filter((address) => isSP(getAppliance(state, address)?.applianceTypeName));
  const edit = (read: readonly PinnedAppliance[]) => {
    const stored = [...new Set([...read.map(({ macAddress }) => macAddress), ...probes])];
    const own = chosen.filter((address) => !known.includes(address) || stored.includes(address));
    const others = stored.filter((address) => !known.includes(address) && !chosen.includes(address));
    return { before: pinsOf(stored), pins: pinsOf([...own, ...others].slice(0, MAX_PINNED_APPLIANCES)) };
  };
  const inSight = of({ status: 200, data: { payload: shown } });
  // In the demo changes exist only in the store. A service that has no list to read may take one all the same.
  const read = selectors.isDemoMode(state)
    ? inSight
    : client.retrievePinnedAppliances().pipe(ifRefused(readWithHome(state), isUnknown), ifRefused(inSight));
  return changeStored(
    read,
    ({ payload }) => edit(payload),
    (change) => client.updatePinnedAppliances(change.pins).pipe(tap(noteChange)),
  );
}

export const applianceEpics = [
  requestEpic('saveAppliancesArrangementEpic', {
    on: hubs.saveAppliancesArrangement,
    call: ({ pinned }, state) => sendPins(pinned, state),
    store: ({ sent }, { order, isCellarHidden }) => [
      hubs.storePinnedAppliances(sent.before),
      hubs.changePinnedAppliances(sent.pins),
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
    store: ({ sent }, _payload, state) => [
      hubs.undoPinnedAppliances(),
      hubs.storePinnedAppliances(sent.pins),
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
