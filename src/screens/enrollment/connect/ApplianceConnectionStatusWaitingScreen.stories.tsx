/*
 * Plays the page for an appliance that is in the account already inside a real navigation stack,
 * and checks when the mark for a change of network is removed again. The stack starts with that
 * page on top of two earlier steps. The plays press its button, go back by different ways and read
 * the mark from the app's store.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { Text } from 'react-native';
import { expect, screen, userEvent, waitFor } from 'storybook/test';
import { NavigationService } from '@/app/core/NavigationService';
import { getStore } from '@/app/core/storeHandle';
import { configSlice } from '@/services/configuration/state/configSlice';
import { utilsSlice } from '@/services/state/utilsSlice';
import { EnrollmentPrerequisitesScreen } from '../identify/EnrollmentPrerequisitesScreen';
import { enrollmentActions, enrollmentSelectors, enrollmentSlice } from '../state/enrollmentSlice';
import { alreadyAddedStep } from '../steps';
import { ApplianceConnectionStatusWaitingScreen } from './ApplianceConnectionStatusWaitingScreen';

const Stack = createNativeStackNavigator();
/**
 * Ordered from the bottom to the top: the last route is the visible one, and the two below it are
 * what a step back can reach.
 */
const initialState = {
  routes: [
    { name: 'EnrollmentPrerequisites', params: { flowPatch3: true } },
    { name: 'TurnOnAppliance' },
    { name: alreadyAddedStep.screen, params: alreadyAddedStep.params },
  ],
};

/**
 * The pages under test are the real ones. The others are plain texts, by which the plays recognize
 * where they have arrived.
 */
const Pages = () => (
  <NavigationContainer ref={NavigationService.setTopLevelNavigator} initialState={initialState}>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="EnrollmentPrerequisites" component={EnrollmentPrerequisitesScreen} />
      <Stack.Screen name="TurnOnAppliance">{() => <Text>Wait for its sign</Text>}</Stack.Screen>
      <Stack.Screen name={alreadyAddedStep.screen} component={ApplianceConnectionStatusWaitingScreen} />
      <Stack.Screen name="ApplianceWakeUp">{() => <Text>Switch it on</Text>}</Stack.Screen>
    </Stack.Navigator>
  </NavigationContainer>
);

const meta = {
  title: 'Enrollment/An appliance is in the account already',
  component: Pages,
  parameters: { slices: [configSlice, enrollmentSlice, utilsSlice] },
  beforeEach() {
    getStore().dispatch(enrollmentActions.setApplianceTypeName('DW'));
    // Makes the page show the own appliance with its buttons, and not the failure for another
    // account.
    getStore().dispatch(enrollmentActions.setOwner({ isOwnAccount: true }));
  },
} satisfies Meta<typeof Pages>;
export default meta;

const change = () => enrollmentSelectors.isChangeWifiOnly(getStore().getState());
/**
 * Waits for the button to appear, so it can follow a navigation directly.
 */
const press = async (name: string) => userEvent.click(await screen.findByRole('button', { name }));

/** Otherwise the next appliance would count as one that only changes its network. */
export const IsNoChangeOfNetworkAfterAStepBack: StoryObj<typeof meta> = {
  async play() {
    await press('Change Wi-Fi network');
    await screen.findByText('Switch it on');
    await expect(change()).toBe(true);
    NavigationService.goBack();
    // The mark goes when the page regains focus, which happens some time after goBack, hence the
    // wait.
    await waitFor(() => expect(change()).toBe(false));
    // The change of network had cleared the owner, so this proves that the focus restores it too.
    await expect(enrollmentSelectors.getOwner(getStore().getState())).toEqual({ isOwnAccount: true });
  },
};

/** Quick pairing then goes on at a step below this page. */
export const IsNoChangeOfNetworkFromTheFirstStepsOn: StoryObj<typeof meta> = {
  async play() {
    getStore().dispatch(enrollmentActions.setNewEnrollmentFlow(true));
    getStore().dispatch(
      enrollmentActions.storeFoundAppliance({ applianceTypeName: 'DW', serialNumber: '1', attributes: {} }),
    );
    await press('Change Wi-Fi network');
    await screen.findByText('Wait for its sign');
    await expect(change()).toBe(true);
    // The step lies directly above the prerequisites, so going back skips the page that set the
    // mark, and its focus effect can't remove it.
    NavigationService.goBack();
    await press('Next');
    await press('Next');
    await screen.findByText('Wait for its sign');
    // The same step is reached again from the first page, this time as an ordinary enrollment.
    await expect(change()).toBe(false);
  },
};
