import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, screen, userEvent, waitFor } from 'storybook/test';
import { NavigationService } from '@/app/core/NavigationService';
import { getStore } from '@/app/core/storeHandle';
import { utilsSlice } from '@/services/state/utilsSlice';
import { enrollmentActions, enrollmentSelectors, enrollmentSlice } from '../state/enrollmentSlice';
import { alreadyAddedStep } from '../steps';
import { ApplianceConnectionStatusWaitingScreen } from './ApplianceConnectionStatusWaitingScreen';

const Stack = createNativeStackNavigator();

const Pages = () => (
  <NavigationContainer ref={NavigationService.setTopLevelNavigator}>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen
        name={alreadyAddedStep.screen}
        component={ApplianceConnectionStatusWaitingScreen}
        initialParams={alreadyAddedStep.params}
      />
      <Stack.Screen name="ApplianceWakeUp">{() => 'Switch it on'}</Stack.Screen>
    </Stack.Navigator>
  </NavigationContainer>
);

const meta = {
  title: 'Enrollment/An appliance is in the account already',
  component: Pages,
  parameters: { slices: [enrollmentSlice, utilsSlice] },
  beforeEach() {
    getStore().dispatch(enrollmentActions.setApplianceTypeName('DW'));
    getStore().dispatch(enrollmentActions.setOwner({ isOwnAccount: true }));
  },
} satisfies Meta<typeof Pages>;
export default meta;

/** Otherwise the next appliance would count as one that only changes its network. */
export const IsNoChangeOfNetworkAfterAStepBack: StoryObj<typeof meta> = {
  async play() {
    const change = () => enrollmentSelectors.isChangeWifiOnly(getStore().getState());
    await userEvent.click(await screen.findByRole('button', { name: 'Change Wi-Fi network' }));
    await screen.findByText('Switch it on');
    await expect(change()).toBe(true);
    NavigationService.goBack();
    await waitFor(() => expect(change()).toBe(false));
    await expect(enrollmentSelectors.getOwner(getStore().getState())).toEqual({ isOwnAccount: true });
  },
};
