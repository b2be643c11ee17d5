import type { Action } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { leftOut } from '@/services/model/readBody';
import { ApplianceStatusHandlerService } from './live/ApplianceStatusHandlerService';
import { commandAnswers } from './live/commandAnswers';
import { differentFrom } from './live/model/newerThan';
import { liveSlice } from './live/state/liveSlice';
import type { Appliance } from './model/Appliance';
import type { ListedAppliance } from './model/ApplianceSnapshot';
import { parameterOf } from './model/parameterOf';
import { tellsPhase } from './model/phases/getApplianceStatus';
import { soundAppliance } from './model/soundAppliance';
import { isNewer, withNewerValues } from './model/withNewerValues';
import { appliancesSlice } from './state/appliancesSlice';
import { outsideSources } from './state/outsideSources';

const { actions, selectors } = appliancesSlice;

/** The part of an entry that is stored. The rest is only valid at the moment of the response. */
export const recordOf = ({
  commandHistory: _h,
  activity: _a,
  lastConnEvent: _c,
  ...record
}: ListedAppliance): Appliance => soundAppliance(record);

/** The list may be the first to confirm a command, if the appliance's own message was missed while disconnected. */
function answersIn(appliance: Appliance, state: AppState): Action[] {
  const { macAddress, lastShadow } = appliance;
  const known = selectors.getAppliance(state, macAddress)?.lastShadow?.parameters;
  if (!known || !selectors.getLastRequestOf(state, macAddress)) return [];
  const listed = lastShadow?.parameters ?? {};
  const newer = Object.keys(listed).filter((name) => isNewer(parameterOf(listed, name), parameterOf(known, name)));
  const tells = newer.some((name) => tellsPhase(name, appliance));
  if (newer.length > 0) ApplianceStatusHandlerService.getInstance().hear(macAddress, tells);
  const news = differentFrom(known, listed);
  return Object.keys(news).length > 0 ? commandAnswers(state, macAddress, news) : [];
}

/**
 * Stores the whole list: first the records, then the status that follows from the rest of each entry. `readAt` is when it
 * was read, in milliseconds.
 */
export function storeList(listed: readonly ListedAppliance[], state: AppState, readAt = Date.now()): Action[] {
  const known = selectors.getAppliances(state);
  const accessories = outsideSources.getAccessories(state);
  // A service may leave out an empty list. Where there were appliances it's an error, which mustn't empty the home.
  if (listed === leftOut && Object.keys(known).length > accessories.length)
    throw new Error('The response lacks the appliances');
  const appliances = listed.map((appliance) => withNewerValues(appliance, known[appliance.macAddress]));
  return [
    liveSlice.actions.setKnownAt(readAt),
    actions.storeAppliances([...appliances.map(recordOf), ...accessories]),
    actions.handleApplianceStatusChange(),
    actions.readApplianceSnapshots(appliances),
    ...appliances.flatMap((appliance) => answersIn(appliance, state)),
  ];
}
