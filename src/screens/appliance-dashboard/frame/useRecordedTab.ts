import { useEffect } from 'react';
import { useAppDispatch } from '@/app/core/hooks';
import type { RouteName } from '@/app/core/Routes';
import { navigationSlice } from '@/app/frame/navigation/state/navigationSlice';

const { setCurrentScreenInTabNavigator, setShowTabNavigator } = navigationSlice.actions;

/** Reports the open tab to route tracking, and shows the tab bar again if a previous dashboard has hidden it. */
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
