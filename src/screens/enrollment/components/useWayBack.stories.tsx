/*
 * Checks in a real navigation stack how a step with `useWayBack` behaves when something leads away
 * from it. The first story leaves the step by navigating forward and expects to land on it again
 * while the enrollment runs, but no longer once its store has been cleaned. The second one goes
 * back from the step itself and must not be returned to it.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, waitFor } from 'storybook/test';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { getStore } from '@/app/core/storeHandle';
import { enrollmentActions, enrollmentSlice } from '../state/enrollmentSlice';
import { useWayBack } from './useWayBack';

const Stack = createNativeStackNavigator();
const names = [Screen.MyAppliances, Screen.ApplianceDashboardWithTab, 'WifiCredentials'] as const;

/**
 * Draws nothing, as only the hook's effect on the navigation matters.
 */
function Step() {
  useWayBack(true);
  return null;
}

/**
 * The initial state names no index, so the stack opens on its last route, the step, with the other
 * two beneath it.
 */
const Pages = () => (
  <NavigationContainer
    ref={NavigationService.setTopLevelNavigator}
    initialState={{ routes: names.map((name) => ({ name })) }}
  >
    <Stack.Navigator>
      {names.map((name) => (
        <Stack.Screen key={name} name={name} component={name === 'WifiCredentials' ? Step : () => null} />
      ))}
    </Stack.Navigator>
  </NavigationContainer>
);

const meta = {
  title: 'Enrollment/A step that a notice leads away from',
  component: Pages,
  parameters: { slices: [enrollmentSlice] },
  // Both stories begin with a running enrollment.
  beforeEach: () => void getStore().dispatch(enrollmentActions.setEnrollFlowStarted(true)),
} satisfies Meta<typeof Pages>;
export default meta;

/**
 * Navigation takes effect with a delay, so the name is polled. Each move is awaited before the
 * next one, which would otherwise start from the wrong page.
 */
const standsOn = (name: string) => waitFor(() => expect(NavigationService.getCurrentRouteName()).toBe(name));

export const IsComeBackToUntilTheEnrollmentIsOver: StoryObj<typeof meta> = {
  async play() {
    await standsOn('WifiCredentials');
    NavigationService.navigate(Screen.ApplianceDashboardWithTab);
    await standsOn(Screen.ApplianceDashboardWithTab);
    NavigationService.navigate(Screen.MyAppliances);
    await standsOn('WifiCredentials');

    NavigationService.navigate(Screen.ApplianceDashboardWithTab);
    await standsOn(Screen.ApplianceDashboardWithTab);
    // Ends the enrollment while the dashboard is open; the same navigation as before now reaches
    // its target.
    getStore().dispatch(enrollmentActions.cleanEnrollmentStore());
    NavigationService.navigate(Screen.MyAppliances);
    await standsOn(Screen.MyAppliances);
  },
};

export const IsLeftByItsOwnButtons: StoryObj<typeof meta> = {
  async play() {
    await standsOn('WifiCredentials');
    // The enrollment is still running here, so it's the direction of leaving that makes the
    // difference.
    NavigationService.goBack();
    await standsOn(Screen.ApplianceDashboardWithTab);
  },
};
