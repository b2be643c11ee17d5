/*
 * Turns store actions into analytics work. When home is shown, the person is identified and
 * feedback is started; when appliances are stored, the person's properties are updated. Leaving an
 * appliance clears what is active in the store and then opens a screen. The identification lasts
 * as long as the session, and its end forgets the person.
 */
import { concat, defer, EMPTY, finalize, NEVER, tap, timer } from 'rxjs';
import { authSlice } from '@/account/state/authSlice';
import { defineEpic, silently } from '@/app/core/defineEpic';
import { NavigationService } from '@/app/core/NavigationService';
import { CoreScreen } from '@/app/core/Screen';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { widgetsSlice } from '../widgets/state/widgetsSlice';
import { navigationSlice } from '../navigation/state/navigationSlice';
import { sessionSlice } from '../state/sessionSlice';
import { checkAndUpdateFirebaseUserId, forgetPerson, keepLoggerConfig } from './checkAndUpdateFirebaseUserId';
import { resetActiveApplianceIdAndNavigate } from './state/analyticsSlice';
import { UsabillaService } from './UsabillaService';
import { updateMpEnrolledUserProps } from './userProperties';

const { setActiveApplianceId, setApplianceUnitName } = appliancesSlice.actions;
const home = CoreScreen.MyAppliances;

export const analyticsEpics = [
  defineEpic('identifyPerson', sessionSlice.actions.homeShown, 'latest', (_, state) => {
    const id = authSlice.selectors.userInfoData(state)?.sfPersonAccountId;
    if (!id) return [];
    // The order matters: `checkAndUpdateFirebaseUserId` takes the account id from the stored
    // configuration that `keepLoggerConfig` has just written.
    const known = keepLoggerConfig(id).then(checkAndUpdateFirebaseUserId);
    // `NEVER` keeps the stream open after the identification. Without it, `finalize` would run at
    // once and `forgetPerson` would remove the configuration just stored.
    return silently(untilSessionEnds(concat(known, NEVER)).pipe(finalize(() => void forgetPerson())));
  }),

  defineEpic('startFeedback', sessionSlice.actions.homeShown, 'latest', () => {
    UsabillaService.init();
    return [];
  }),

  defineEpic('tellAppliances', appliancesSlice.actions.storeAppliances, 'latest', updateMpEnrolledUserProps),

  defineEpic(
    'resetActiveApplianceIdAndNavigateEpic',
    resetActiveApplianceIdAndNavigate,
    'latest',
    ({ payload: { macAddress, navigateToScreen = home, navigateToScreenParams, isMultiAccountOnboarding } }) => {
      const open = () =>
        NavigationService.resetStart(navigateToScreen, navigateToScreen === home ? undefined : navigateToScreenParams);
      // `concat` subscribes to the navigation only after the array's actions have been emitted. In
      // multi-account onboarding the state is cleared but no screen is opened.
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
