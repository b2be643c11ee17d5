import type { Action } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { endCommandLoaders, newsIn } from './live/eventActions';
import { hasLoaderControlParameter } from './live/model/hasLoaderControlParameter';
import type { Appliance } from './model/Appliance';
import type { ListedAppliance } from './model/ApplianceSnapshot';
import { withNewerValues } from './model/withNewerValues';
import { appliancesSlice } from './state/appliancesSlice';

const { actions, selectors } = appliancesSlice;

/** The part of an entry that is kept. The rest tells of one moment only. */
export const recordOf = ({
  commandHistory: _h,
  activity: _a,
  lastConnEvent: _c,
  ...record
}: ListedAppliance): Appliance => record;

/** A list can be the first to show that a command has arrived: the appliance's own message may have met no connection. */
function commandLoaders(appliances: readonly Appliance[], state: AppState): Action[] {
  const loaders = endCommandLoaders(state);
  const known = selectors.getAppliances(state);
  const hasNews = ({ macAddress, lastShadow }: Appliance) =>
    hasLoaderControlParameter(newsIn(lastShadow?.parameters ?? {}, known[macAddress]?.lastShadow?.parameters ?? {}));
  return loaders.length > 0 && appliances.some(hasNews) ? loaders : [];
}

/** Takes in the whole list: the records, and then what the rest of each entry says of the appliance's status. */
export function storeList(listed: readonly ListedAppliance[], state: AppState): Action[] {
  const known = selectors.getAppliances(state);
  const appliances = listed.map((appliance) => withNewerValues(appliance, known[appliance.macAddress]));
  return [
    actions.storeAppliances(appliances.map(recordOf)),
    actions.handleApplianceStatusChange(),
    actions.readApplianceSnapshots(appliances),
    ...commandLoaders(appliances, state),
  ];
}
