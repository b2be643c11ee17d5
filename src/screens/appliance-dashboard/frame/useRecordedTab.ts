import { useEffect } from 'react';
import { useAppDispatch } from '@/app/core/hooks';
import type { RouteName } from '@/app/core/Routes';
import { navigationSlice } from '@/app/frame/navigation/state/navigationSlice';

const { setCurrentScreenInTabNavigator, setShowTabNavigator } = navigationSlice.actions;

/** Tells route tracking which tab is open. A bar that somebody has hidden comes back for the next dashboard. */
export function useRecordedTab(route: RouteName | undefined) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(setCurrentScreenInTabNavigator(route ?? null));
  }, [dispatch, route]);
  useEffect(
    () => () => {
      dispatch(setCurrentScreenInTabNavigator(null));
      dispatch(setShowTabNavigator(true));
    },
    [dispatch],
  );
}
