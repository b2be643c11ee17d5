import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import type { RouteParams } from '@/app/core/Routes';
import { Screen } from '@/app/core/Screen';
import type { AppThunk } from '@/app/core/storeHandle';
import type { Subject } from '@/app/core/Subject';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { loadersSlice } from '../state/loadersSlice';
import { namedAppliance } from './model/subject';

const { setActiveApplianceId, setApplianceUnitName } = appliancesSlice.actions;
const { getActiveAppliance, getActiveApplianceId, getAppliance, isListLoaded } = appliancesSlice.selectors;

type Presence = 'there' | 'coming' | 'missing';

function presenceIn(state: AppState): Presence {
  if (getActiveAppliance(state)) return 'there';
  const hasListFailed = loadersSlice.selectors.mainSelector(state).retrieveAppliances === false;
  return isListLoaded(state) || hasListFailed ? 'missing' : 'coming';
}

/** The appliance that a page is opened for, though it can do without: none, if that one has gone. */
function keptIn(state: AppState, { activeApplianceId: id }: RouteParams) {
  if (typeof id !== 'string' || id === '') return undefined;
  return getAppliance(state, id) || !isListLoaded(state) ? id : null;
}

const activate =
  (id: string | null): AppThunk =>
  (dispatch, getState) => {
    if (getActiveApplianceId(getState()) !== id) dispatch(setActiveApplianceId(id));
  };

/**
 * Activates the appliance that the route's parameters name, and its unit, until the person returns to the home. A page
 * that comes back into sight activates its own again. Until then `isOther` is true.
 */
export function useApplianceSubject({ activeAppliance }: Subject, params: RouteParams) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isKept = activeAppliance === 'kept';
  const isNeeded = useAppSelector((state) =>
    typeof activeAppliance === 'function' ? activeAppliance(state, params) : activeAppliance === true,
  );
  const activeId = useAppSelector((state) => (activeAppliance ? getActiveApplianceId(state) : null));
  const presence = useAppSelector((state) => (isNeeded ? presenceIn(state) : 'there'));
  const kept = useAppSelector((state) => (isKept ? keptIn(state, params) : undefined));
  const named = isNeeded ? namedAppliance(params) : kept;

  const [firstParams] = useState(params);
  const ownOf = (id: string | null) => ({ params, id, key: isNeeded ? id : null });
  const namedOr = (id: string | null) => (named === undefined ? id : named);
  const [own, setOwn] = useState({ ...ownOf(namedOr(activeId)), isSettled: false });
  const isOpening = own.params !== params;
  // The page has its appliance. From then on it follows the active one, but not while another page covers it: that one
  // may be about another appliance.
  const isSettled = isFocused && !isOpening && (own.isSettled || own.id === activeId);
  if (isOpening) setOwn({ ...ownOf(namedOr(isFocused ? activeId : own.id)), isSettled });
  else if (isSettled && own.id !== activeId) setOwn({ ...ownOf(activeId), isSettled });
  else if (isSettled !== own.isSettled) setOwn({ ...own, isSettled });

  const activateNamed = useEffectEvent(() => {
    if (!named) return;
    // Also when a notice opens the dashboard on its unit and, in the same moment, a page above it.
    const { unitName } = params;
    if (unitName === 'WM' || unitName === 'TD') dispatch(setApplianceUnitName({ macAddress: named, unitName }));
    // A link opens pages below its own, which may rely on them. Later a covered page only gets answers.
    if (isFocused || params === firstParams) dispatch(setActiveApplianceId(named));
  });
  useLayoutEffect(() => activateNamed(), [named, params]);

  const isReturning = isFocused && !isSettled;
  useLayoutEffect(() => {
    if (isReturning) dispatch(activate(own.id));
  }, [dispatch, isReturning, own.id]);

  useEffect(
    () => () => {
      const isAtHome = NavigationService.getCurrentRouteName() === Screen.MyAppliances;
      if (activeAppliance && isAtHome) dispatch(setActiveApplianceId(null));
    },
    [dispatch, activeAppliance],
  );

  // What was opened at home may be about the whole home, and is in sight while the page above slides away.
  const isOfHome = isKept && own.id === null;
  return { key: own.key, presence, isOther: own.id !== activeId && !isOfHome };
}
