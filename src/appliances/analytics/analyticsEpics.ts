/*
 * Ties analytics to the store by two epics. One reports the person's appliances whenever the list
 * is stored; the other clears the active appliance and the current screen and widget, and then
 * opens a new start screen.
 */
import { concat, defer, EMPTY, tap, timer } from 'rxjs';
import { defineEpic, silently } from '@/app/core/defineEpic';
import { NavigationService } from '@/app/core/NavigationService';
import { CoreScreen } from '@/app/core/Screen';
import { appliancesSlice } from '../state/appliancesSlice';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { navigationSlice } from '@/app/frame/navigation/state/navigationSlice';
import { resetActiveApplianceIdAndNavigate } from '@/app/frame/analytics/state/analyticsSlice';
import { updateMpEnrolledUserProps } from './userProperties';

const { setActiveApplianceId, setApplianceUnitName } = appliancesSlice.actions;
const home = CoreScreen.MyAppliances;

export const analyticsEpics = [
  defineEpic('tellAppliances', appliancesSlice.actions.storeAppliances, 'latest', updateMpEnrolledUserProps),

  defineEpic(
    'resetActiveApplianceIdAndNavigateEpic',
    resetActiveApplianceIdAndNavigate,
    'latest',
    ({ payload: { macAddress, navigateToScreen = home, navigateToScreenParams, isMultiAccountOnboarding } }) => {
      // The home is opened without parameters, even if the action brought some; they're meant for
      // another screen.
      const open = () =>
        NavigationService.resetStart(navigateToScreen, navigateToScreen === home ? undefined : navigateToScreenParams);
      // Emits its parts strictly in turn, so the navigation's timer starts after the last action
      // has gone out. During multi-account onboarding the state is cleared all the same, but no
      // screen is opened.
      return concat(
        [
          setActiveApplianceId(null),
          ...(macAddress ? [setApplianceUnitName({ macAddress })] : []),
          navigationSlice.actions.setCurrentScreenInTabNavigator(null),
          widgetsSlice.actions.setActiveWidget(null),
        ],
        // Navigates one tick later: the actions above have to reach the store first, or the next screen would still
        // find the former appliance.
        isMultiAccountOnboarding ? EMPTY : defer(() => silently(timer(0).pipe(tap(open)))),
      );
    },
  ),
];
