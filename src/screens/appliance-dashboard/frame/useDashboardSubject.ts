import { useIsFocused } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useState } from 'react';
import { shallowEqual } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import type { RouteParams } from '@/app/core/Routes';
import { Screen } from '@/app/core/Screen';
import type { AppThunk } from '@/app/core/storeHandle';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { probeChosen } from '@/appliances/state/selectorActions';
import { getDashboardSubject, namedSubject } from './state/dashboardSubject';

const { setActiveWidget } = widgetsSlice.actions;

const hasGroup = (state: AppState, id: string) =>
  appliancesSlice.selectors.getAppliancesGroup(state).some((group) => group.id === id);

const follow =
  (params: RouteParams): AppThunk =>
  (dispatch, getState) => {
    const named = namedSubject(params);
    if (!named) return;
    // In the demo a probe is also in the list of appliances.
    const isListed = named.kind === 'group' || appliancesSlice.selectors.getAppliance(getState(), named.id);
    dispatch(appliancesSlice.actions.setActiveApplianceId(isListed ? named.id : null));
    dispatch(probeChosen(named.kind === 'accessory' ? named.id : undefined));
    dispatch(setActiveWidget(named.kind === 'widget' ? named.id : null));
  };

const returnToGroup =
  (params: RouteParams): AppThunk =>
  (dispatch, getState) => {
    if (getDashboardSubject(getState())?.kind === 'appliance') dispatch(follow(params));
  };

/**
 * What the dashboard is about. Sets a group, accessory or widget from the parameters as the active one, until the
 * person returns to the home screen. For an appliance, `subject` in the route's registration does that.
 */
export function useDashboardSubject(params: RouteParams) {
  const dispatch = useAppDispatch();
  const subject = useAppSelector(getDashboardSubject, shallowEqual);
  const [isFollowed, setIsFollowed] = useState(false);
  const named = namedSubject(params);
  // Until then the store still has the previous subject.
  if (!isFollowed && (!named || named.id === subject?.id)) setIsFollowed(true);
  const isGone = useAppSelector((state) => named?.kind === 'group' && !hasGroup(state, named.id));

  useLayoutEffect(() => {
    dispatch(follow(params));
  }, [dispatch, params]);

  // A page opened from a group may have set one of its members as the active appliance; this restores the group.
  const isGroupInSight = useIsFocused() && named?.kind === 'group' && !isGone;
  useLayoutEffect(() => {
    if (isGroupInSight) dispatch(returnToGroup(params));
  }, [dispatch, params, isGroupInSight]);

  useEffect(
    () => () => {
      if (NavigationService.getCurrentRouteName() !== Screen.MyAppliances) return;
      dispatch(probeChosen(undefined));
      dispatch(setActiveWidget(null));
    },
    [dispatch],
  );

  return { subject: isFollowed ? subject : undefined, isMissing: isGone || (isFollowed && !subject) };
}
