import {
  useNavigationState,
  usePreventRemoveContext,
  type ParamListBase,
  type ScreenLayoutArgs,
} from '@react-navigation/native';
import type { NativeStackNavigationOptions, NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent } from 'react';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { TapShield } from '@/_shared/design-system/components/taps/TapShield';
import { getScreens } from './screens';

type PageProps = ScreenLayoutArgs<
  ParamListBase,
  string,
  NativeStackNavigationOptions,
  NativeStackNavigationProp<ParamListBase>
>;

/**
 * A swipe would take a page away before it can ask whether it may be left, and then push it in again. So there's no swipe
 * while a page asks.
 */
function useSwipe({ route, navigation, options }: PageProps) {
  const asks = route.key in usePreventRemoveContext().preventedRoutes;
  const canBeSwiped = useEffectEvent(() => options.gestureEnabled !== false);
  useEffect(() => {
    if (!asks || !canBeSwiped()) return undefined;
    navigation.setOptions({ gestureEnabled: false });
    return () => navigation.setOptions({ gestureEnabled: true });
  }, [asks, navigation]);
}

/** A modal route is a sheet that begins below the clock, and so is each page that's opened from there. */
const useIsOnSheet = ({ route }: PageProps) =>
  useNavigationState(({ routes }) =>
    routes
      .slice(1, routes.findIndex(({ key }) => key === route.key) + 1)
      .some(({ name }) => getScreens()[name]?.presentation === 'modal'),
  );

function Page(props: PageProps) {
  useSwipe(props);
  const isOnSheet = useIsOnSheet(props);
  const insets = useSafeAreaInsets();
  return (
    <SafeAreaInsetsContext value={isOnSheet ? { ...insets, top: 0 } : insets}>
      {props.children}
      {/* Sheets lie above the app's root view, whose shield doesn't cover them. */}
      <TapShield />
    </SafeAreaInsetsContext>
  );
}

export const pageLayout = (props: PageProps) => <Page {...props} />;
