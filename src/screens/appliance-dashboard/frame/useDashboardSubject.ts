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
import { getDashboardSubject, isAccessoryGone, namedSubject } from './state/dashboardSubject';

const { setActiveWidget } = widgetsSlice.actions;

const { getAppliance, getAppliancesGroup, getGroupsReading } = appliancesSlice.selectors;

/**
 * Whether what the parameters name exists. A group may still be loading: a link or a browser's reload opens the dashboard
 * before the home has asked for its groups.
 */
function presenceOf(state: AppState, named: ReturnType<typeof namedSubject>): 'there' | 'coming' | 'missing' {
  if (named?.kind === 'accessory') return isAccessoryGone(state, named.id) ? 'missing' : 'there';
  if (named?.kind !== 'group' || getAppliancesGroup(state).some(({ id }) => id === named.id)) return 'there';
  return getGroupsReading(state) === 'loading' ? 'coming' : 'missing';
}

const follow =
  (params: RouteParams): AppThunk =>
  (dispatch, getState) => {
    const named = namedSubject(params);
    const presence = presenceOf(getState(), named);
    if (!named || presence === 'missing') return;
    // In the demo a probe is also in the list of appliances.
    const isListed = named.kind === 'group' || getAppliance(getState(), named.id);
    if (presence === 'coming') dispatch(appliancesSlice.actions.retrieveAppliancesGroup());
    dispatch(appliancesSlice.actions.setActiveApplianceId(isListed ? named.id : null));
    dispatch(probeChosen(named.kind === 'accessory' ? named.id : undefined));
    dispatch(setActiveWidget(named.kind === 'widget' ? named.id : null));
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
  const presence = useAppSelector((state) => presenceOf(state, named));

  // Once more when a group has been loaded: only then its programs and last commands can be requested.
  const isThere = presence === 'there';
  useLayoutEffect(() => {
    dispatch(follow(params));
  }, [dispatch, params, isThere]);

  useEffect(
    () => () => {
      if (NavigationService.getCurrentRouteName() !== Screen.MyAppliances) return;
      dispatch(probeChosen(undefined));
      dispatch(setActiveWidget(null));
    },
    [dispatch],
  );

  return { subject: isFollowed ? subject : undefined, isMissing: presence === 'missing' || (isFollowed && !subject) };
}
