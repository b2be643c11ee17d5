/*
 * Lays out a dashboard: the open tab's screen, the bar below it, and the wheel over both. The
 * navigator's state decides which tab is open, while the drawer's state belongs to the caller and
 * only the wheel's lives here. A press on the bar goes through `press`, which either moves the
 * navigator, opens another page, or opens the wheel or the drawer; a choice in the wheel goes
 * through `choose`. Screens are mounted on their first visit and then stay mounted, hidden, so
 * they keep their state.
 */
import { CommonActions, useNavigation } from '@react-navigation/native';
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { InTabContext } from '@/_shared/design-system/components/page/InTabContext';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import type { RouteName } from '@/app/core/Routes';
import { navigationSlice } from '@/app/frame/navigation/state/navigationSlice';
import { useFailedSwitch } from '@/appliances/hooks/useFailedSwitch';
import type { DashboardParams } from '../model/routes';
import { ActionButtonWheel } from './components/ActionButtonWheel';
import { BAR_HEIGHT, DashboardTabBar } from './components/DashboardTabBar';
import type { ActionWheelItem } from './model/ActionWheelItem';
import { routeOfTab } from './model/shownTabs';
import type { TabNavigatorItem } from './model/TabNavigatorItem';
import { useNavigationFocusWillChange } from './useNavigationFocusWillChange';
import { useRecordedTab } from './useRecordedTab';
import type { Tabs } from './useTabs';

export interface TabNavigatorProps {
  /** From left to right. Initially the first tab with a screen is open. */
  data: readonly TabNavigatorItem[];
  /** The dashboard's route parameters, which may contain a tab to open. */
  asked: DashboardParams;
  /** The menu is still loading. */
  isLoading: boolean;
  isRaised?: boolean;
  /**
   * The caller holds this state. It is only toggled from the bar, and set to false whenever the
   * dashboard is about to lose focus.
   */
  isDrawerOpen: boolean;
  setIsDrawerOpen: (isOpen: boolean) => void;
  onSwitchFailed: () => void;
  /** Float above the bar. */
  children?: ReactNode;
}

/** The screens of the tabs that have been opened, the bar, and its wheel. */
export function TabsLayout({ tabs, ...props }: TabNavigatorProps & { tabs: Tabs }) {
  const { data, isLoading, isRaised, isDrawerOpen, setIsDrawerOpen, onSwitchFailed, children } = props;
  const { state, navigation, descriptors } = tabs;
  const insets = useSafeAreaInsets();
  const isBarShown = useAppSelector(navigationSlice.selectors.getShowTabNavigator);
  const [wheelOf, setWheelOf] = useState<string>();

  const open = state.routes[state.index];
  // Routes and tabs are matched by name. There is no match if the navigator has no open route or
  // the data no longer has that tab, and then nothing is selected.
  const openTab = data.find(({ name }) => name === open?.name);
  useRecordedTab(openTab && routeOfTab(openTab));

  const [visited, setVisited] = useState<readonly string[]>([]);
  // Setting state while rendering makes React render again at once, before anything is shown, so a
  // new tab's screen appears without an empty frame. The check for the key ends the loop: the
  // second pass finds it in the list.
  if (open && !visited.includes(open.key)) setVisited([...visited, open.key]);

  const closeOverlays = () => {
    setWheelOf(undefined);
    setIsDrawerOpen(false);
  };
  // Closes drawer and wheel on blur, as a notice or a link may open another page at any time.
  useNavigationFocusWillChange(useNavigation(), undefined, closeOverlays);

  // The power switch is the first tab whose `isOn` is known; false counts as known, so a switch
  // that is off is found too.
  const power = data.find(({ isOn }) => isOn !== undefined);
  const notePress = useFailedSwitch(power?.isOn, power?.hasFailed, onSwitchFailed);

  // The order matters: the press is noted before `onPress` runs, so that a failure can be told
  // from the state before it. After `onPress` just one of the targets is used, and a tab with its
  // own screen wins over a path, a wheel or the drawer.
  function press(tab: TabNavigatorItem) {
    if (tab === power && !tab.isWaiting) notePress();
    tab.onPress?.();
    // With `merge` and no new parameters, the tab keeps those it already has.
    if (routeOfTab(tab)) navigation.dispatch(CommonActions.navigate(tab.name, undefined, { merge: true }));
    else if (tab.path) NavigationService.navigate<RouteName>(tab.path, tab.params);
    else if (tab.menuElements) setWheelOf(tab.name);
    else if (tab.isMoreMenu) setIsDrawerOpen(!isDrawerOpen);
  }

  function choose({ action, open: openFlow, navigation: route, param }: ActionWheelItem) {
    setWheelOf(undefined);
    action?.();
    if (openFlow) openFlow();
    else NavigationService.navigate<RouteName>(route, param);
  }

  // `isVisibleWheel` overrules the pressed tab when it is set: true opens the wheel without a
  // press, and false keeps it closed even if `wheelOf` names this tab.
  const wheel = data.find(({ name, isVisibleWheel }) => isVisibleWheel ?? name === wheelOf);
  const selected = isDrawerOpen ? data.find(({ isMoreMenu }) => isMoreMenu) : openTab;
  return (
    <>
      {/* The screens have a safe-area padding themselves, so the bar overlaps that part of them. */}
      <View style={[styles.fills, { marginBottom: isBarShown ? BAR_HEIGHT : 0 }]}>
        <SafeAreaInsetsContext value={{ ...insets, top: 0 }}>
          <InTabContext value>
            {state.routes
              .filter(({ key }) => visited.includes(key))
              .map(({ key }) => (
                <View key={key} style={key === open?.key ? styles.fills : styles.hidden}>
                  {descriptors[key]?.render()}
                </View>
              ))}
          </InTabContext>
        </SafeAreaInsetsContext>
        <View style={[styles.companions, { bottom: insets.bottom }]}>{children}</View>
      </View>
      <DashboardTabBar
        data={isLoading ? [] : data}
        selected={selected?.name}
        isShown={isBarShown}
        isRaised={isRaised}
        onPress={press}
      />
      <ActionButtonWheel
        visible={!!wheel}
        items={wheel?.menuElements ?? []}
        onChoose={choose}
        closeAction={() => setWheelOf(undefined)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  fills: { flex: 1 },
  hidden: { display: 'none' },
  companions: { position: 'absolute', start: 0, end: 0, pointerEvents: 'box-none' },
});
