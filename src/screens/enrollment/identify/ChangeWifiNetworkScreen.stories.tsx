/*
 * Checks that a change of Wi-Fi sticks to its own appliance when a notice brings up another one,
 * and that it ends an enrollment left open beneath it. The stack mixes the two real screens with
 * minimal pages. The stories move through `NavigationService`, as a notice would, and then compare
 * the open pages and the store with what is expected.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, screen, userEvent, waitFor } from 'storybook/test';
import { openPages } from '@/_shared/blocks/pagesInStory';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { getStore } from '@/app/core/storeHandle';
import { withSubject } from '@/app/frame/navigation/withSubject';
import { frame } from '@/app/frame/register';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { configSlice } from '@/services/configuration/state/configSlice';
import { utilsSlice } from '@/services/state/utilsSlice';
import { useWayBack } from '../components/useWayBack';
import { enrollment } from '../register';
import { enrollmentActions, enrollmentSelectors, enrollmentSlice } from '../state/enrollmentSlice';
import { ChangeWifiNetworkScreen } from './ChangeWifiNetworkScreen';
import { EnrollmentPrerequisitesScreen } from './EnrollmentPrerequisitesScreen';

const { getActiveApplianceId } = appliancesSlice.selectors;

/**
 * Renders nothing. The page is there for its `useWayBack` hook, so that it takes part in leaving
 * the enrollment.
 */
function Credentials() {
  useWayBack(true);
  return null;
}

/**
 * Takes the subject from the real registration, so the stories follow any change made there. A
 * screen without one gets an empty object.
 */
const subjectOf = (name: 'ChangeWifiNetwork' | 'EnrollmentPrerequisites') => enrollment.screens?.[name]?.subject ?? {};
/**
 * The keys are route names: the stack registers each of them, and `open` accepts no others.
 */
const pages = {
  [Screen.MyAppliances]: () => null,
  SelectApplianceType: () => null,
  WifiCredentials: Credentials,
  [Screen.ApplianceDashboardWithTab]: withSubject(() => `Care for ${useAppSelector(getActiveApplianceId)}`, {
    activeAppliance: true,
  }),
  ChangeWifiNetwork: withSubject(ChangeWifiNetworkScreen, subjectOf('ChangeWifiNetwork')),
  EnrollmentPrerequisites: withSubject(EnrollmentPrerequisitesScreen, subjectOf('EnrollmentPrerequisites')),
};

const Stack = createNativeStackNavigator();
/**
 * `open` lists the routes from the bottom of the stack to the top, so the last one is the page
 * shown at first.
 */
const Pages = ({ open }: { open: (keyof typeof pages)[] }) => (
  <NavigationContainer
    ref={NavigationService.setTopLevelNavigator}
    initialState={{ routes: open.map((name) => ({ name })) }}
  >
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      {Object.entries(pages).map(([name, component]) => (
        <Stack.Screen key={name} name={name} component={component} />
      ))}
    </Stack.Navigator>
  </NavigationContainer>
);

const meta = {
  title: 'Enrollment/A change of Wi-Fi beside another appliance',
  component: Pages,
  parameters: {
    slices: [...(frame.slices ?? []), appliancesSlice, configSlice, demoSlice, enrollmentSlice, utilsSlice],
  },
  beforeEach() {
    // Both appliances have the same type, so only the MAC address tells them apart.
    const appliances = ['own', 'other'].map((macAddress) => ({ macAddress, applianceTypeName: 'WM' as const }));
    getStore().dispatch(appliancesSlice.actions.storeAppliances(appliances));
  },
} satisfies Meta<typeof Pages>;
export default meta;

export const GoesOnWithItsOwnAfterANotice: StoryObj<typeof meta> = {
  args: { open: [Screen.MyAppliances] },
  async play() {
    const { dispatch, getState } = getStore();
    NavigationService.navigate('ChangeWifiNetwork', { macAddress: 'own' });
    // Opening the page marks the enrollment as a change of Wi-Fi, though not at once. The found
    // appliance is stored only after that.
    await waitFor(() => expect(enrollmentSelectors.isChangeWifiOnly(getState())).toBe(true));
    // Stored directly, so the story needs no lookup of the appliance.
    const found = { applianceTypeName: 'WM', serialNumber: '3100', attributes: {}, owner: undefined };
    dispatch(enrollmentActions.storeFoundAppliance(found));
    await userEvent.click(await screen.findByRole('button', { name: 'Continue' }));
    await screen.findByRole('button', { name: 'Next' });

    // Shows the other appliance on top of the open steps. Its text proves that the active
    // appliance has really changed before the story goes back.
    NavigationService.navigate(Screen.ApplianceDashboardWithTab, { activeApplianceId: 'other' });
    await screen.findByText('Care for other');
    NavigationService.goBack();
    await screen.findByRole('button', { name: 'Next' });
    const state = getState();
    // The two values cover separate risks: the first shows that the active appliance is 'own'
    // again, the second that the data found for it has outlived the detour.
    await expect([getActiveApplianceId(state), enrollmentSelectors.getSerialNumber(state)]).toEqual(['own', '3100']);
  },
};

/** Its steps would otherwise hand the password to the one that was being added, and register the other one. */
export const EndsTheEnrollmentThatANoticeHasLedAwayFrom: StoryObj<typeof meta> = {
  args: { open: [Screen.MyAppliances, 'SelectApplianceType', 'WifiCredentials'] },
  async play() {
    const { dispatch, getState } = getStore();
    // Together with the three open pages, these two flags imitate an enrollment that is under way.
    dispatch(enrollmentActions.setEnrollFlowStarted(true));
    dispatch(utilsSlice.actions.setFirmwareUpdate(true));
    NavigationService.navigate(Screen.ApplianceDashboardWithTab, { activeApplianceId: 'own' });
    await screen.findByText('Care for own');
    NavigationService.navigate('ChangeWifiNetwork', { macAddress: 'own' });
    // Five pages have been opened by now. The type choice and the credentials belong to the ended
    // enrollment and must be gone, while the home page and the dashboard stay beneath the new
    // page.
    const left = [Screen.MyAppliances, Screen.ApplianceDashboardWithTab, 'ChangeWifiNetwork'];
    await waitFor(() => expect(openPages()).toEqual(left));
    // Closing the pages isn't enough: the flag set above has to be cleared as well, or it would
    // carry over into the change of Wi-Fi.
    await expect(utilsSlice.selectors.isFirmwareUpdate(getState())).toBe(false);
  },
};
