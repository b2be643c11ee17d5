import { useEffect, useLayoutEffect, useState } from 'react';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import type { RouteParams } from '@/app/core/Routes';
import { Screen } from '@/app/core/Screen';
import type { Subject } from '@/app/core/Subject';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { loadersSlice } from '../state/loadersSlice';
import { namedAppliance } from './model/subject';

const { setActiveApplianceId } = appliancesSlice.actions;
const { getActiveAppliance, getActiveApplianceId, isListLoaded } = appliancesSlice.selectors;

type Presence = 'there' | 'coming' | 'missing';

function presenceIn(state: AppState): Presence {
  if (getActiveAppliance(state)) return 'there';
  const hasListFailed = loadersSlice.selectors.mainSelector(state).retrieveAppliances === false;
  return isListLoaded(state) || hasListFailed ? 'missing' : 'coming';
}

/** Activates the appliance that the route's parameters name, until the person returns to the home. */
export function useApplianceSubject({ activeAppliance }: Subject, params: RouteParams) {
  const dispatch = useAppDispatch();
  const isNeeded = useAppSelector((state) => activeAppliance === true || !!activeAppliance?.(state, params));
  const id = useAppSelector((state) => (isNeeded ? getActiveApplianceId(state) : null));
  const presence = useAppSelector((state) => (isNeeded ? presenceIn(state) : 'there'));

  // Only once per opening, so that it doesn't overwrite an appliance that is activated afterwards.
  const named = isNeeded ? namedAppliance(params) : undefined;
  const [followed, setFollowed] = useState<RouteParams>();
  if (named === id && followed !== params) setFollowed(params);
  useLayoutEffect(() => {
    if (named) dispatch(setActiveApplianceId(named));
  }, [dispatch, named, params]);

  useEffect(
    () => () => {
      const isAtHome = NavigationService.getCurrentRouteName() === Screen.MyAppliances;
      if (activeAppliance && isAtHome) dispatch(setActiveApplianceId(null));
    },
    [dispatch, activeAppliance],
  );

  const isChanging = named !== undefined && named !== id && followed !== params;
  return { id, presence: isChanging ? 'coming' : presence };
}
