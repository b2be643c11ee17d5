/*
 * Loads the last and the favourite commands and pairs each list with a status and a retry.
 * Requests go out as dispatched actions, and results and loaders come back through the store, so a
 * retry takes the same path as the first load. The last commands have failed if there is neither a
 * history nor a loader; the favourites have a failure flag of their own.
 */
import { useEffectEvent, useLayoutEffect } from 'react';
import { useLoader } from '@/_shared/blocks/page-status/useLoader';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import type { CommandHistory } from '@/appliances/model/ApplianceSnapshot';
import { isOfUnit } from '@/appliances/model/laundryUnits';
import { getActiveApplianceLastCommands, getActiveApplianceType } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { programsSlice } from '@/programs/state/programsSlice';

const { actions } = appliancesSlice;

/** The last and the favourite commands, requested when the component mounts. */
export function useShelves(macAddress: string, unit: '' | 'WM' | 'TD' = '') {
  const dispatch = useAppDispatch();
  const applianceTypeName = useAppSelector(getActiveApplianceType);
  const history = useAppSelector(getActiveApplianceLastCommands) as CommandHistory[] | undefined;
  const favourites = useAppSelector(programsSlice.selectors.getFavoriteCommands);
  const haveFavouritesFailed = useAppSelector(programsSlice.selectors.haveFavouritesFailed);
  const isLastLoading = useLoader('lastCommands');
  const areFavouritesLoading = useLoader('retrieveFavourites');

  const loadLast = () =>
    dispatch(actions.retrieveLastCommands({ macAddress, applianceTypeName, unitName: unit || undefined }));
  const loadFavourites = () => dispatch(programsSlice.actions.retrieveFavoriteCommands());
  // An effect event, so the effect calls the newest `load` without depending on it. A new
  // `macAddress` or `unit` requests both lists again, a new `applianceTypeName` alone doesn't.
  const load = useEffectEvent(() => {
    loadLast();
    loadFavourites();
  });
  // A layout effect, so that the loaders are on before the first paint. Otherwise that would show a failure.
  useLayoutEffect(() => load(), [macAddress, unit]);

  // A history that is there has no status, even while it loads again. For the favourites, loading
  // goes before an earlier failure. Favourites without a program name are left out.
  return {
    last: {
      history: history ?? [],
      status: history ? undefined : isLastLoading ? 'loading' : 'failed',
      onRetry: loadLast,
    },
    favourites: {
      commands: favourites.filter(({ command }) => command?.programName && isOfUnit(command.programName, unit)),
      status: areFavouritesLoading ? 'loading' : haveFavouritesFailed ? 'failed' : undefined,
      onRetry: loadFavourites,
    },
  } as const;
}
