/*
 * Plays navigation through a real native stack to check which appliance a page is about while
 * others cover it. Four small pages, wrapped by withSubject with differing subjects, print the
 * active appliance from the store, so a wrong activation shows up as text. Every story starts on
 * the washer's program with two appliances stored. Links are dispatched as actions, for which
 * linkEpics are loaded, and other moves go through NavigationService.
 */
import { CommonActions, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { Text, TextInput } from 'react-native';
import { expect, screen, spyOn, userEvent, waitFor } from 'storybook/test';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import type { RouteName } from '@/app/core/Routes';
import { Screen } from '@/app/core/Screen';
import { getStore } from '@/app/core/storeHandle';
import { linkEpics } from '@/appliances/modules/linkEpics';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { loadersSlice } from '../state/loadersSlice';
import { withSubject } from './withSubject';

const { actions, selectors } = appliancesSlice;

/**
 * The input is uncontrolled, so typed text survives only if the page stays mounted. The button's
 * label tells which appliance a start would be for.
 */
function ProgramOfActive() {
  const macAddress = useAppSelector(selectors.getActiveApplianceId);
  return (
    <>
      <TextInput accessibilityLabel="Name" />
      <ActionButton label={`Start ${macAddress}`} onPress={() => {}} />
    </>
  );
}
const CareOfActive = () => `Care for ${useAppSelector(selectors.getActiveApplianceId)}`;
const WineOfActive = () => `Wine for ${useAppSelector(selectors.getActiveApplianceId)}`;
/**
 * React draws nothing for null, so it's spelled out here. In the template string above, null
 * becomes text by itself.
 */
const PetsUnlessActive = () => <Text>Pets, not {useAppSelector(selectors.getActiveApplianceId) ?? 'null'}</Text>;

const Stack = createNativeStackNavigator();
/**
 * True makes a page need an appliance, 'kept' lets it do without one but hold on to the one it was
 * opened for, and a function that returns false does neither.
 */
const Program = withSubject(ProgramOfActive, { activeAppliance: true });
const Care = withSubject(CareOfActive, { activeAppliance: true });
const Wine = withSubject(WineOfActive, { activeAppliance: 'kept' });
const Pets = withSubject(PetsUnlessActive, { activeAppliance: () => false });
/**
 * These parameters make the program activate the washer when it mounts.
 */
const initialState = { routes: [{ name: Screen.ProgramCycleDetails, params: { macAddress: 'washer' } }] };

const Pages = () => (
  <NavigationContainer ref={NavigationService.setTopLevelNavigator} initialState={initialState}>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name={Screen.ProgramCycleDetails} component={Program} />
      <Stack.Screen name={Screen.Maintenance} component={Care} />
      <Stack.Screen name={Screen.AddBottle} component={Wine} />
      <Stack.Screen name={Screen.PetDashboard} component={Pets} />
    </Stack.Navigator>
  </NavigationContainer>
);

const meta = {
  component: Pages,
  parameters: { slices: [appliancesSlice, loadersSlice], epics: linkEpics },
  // Runs before the pages are drawn. A page that needs an appliance isn't rendered as long as the
  // active one can't be found in the store.
  beforeEach() {
    const appliances = ['washer', 'other'].map((macAddress) => ({ macAddress, applianceTypeName: 'WM' as const }));
    getStore().dispatch(actions.storeAppliances(appliances));
  },
} satisfies Meta<typeof Pages>;
export default meta;

/** The page below the link's is about the first washer, and starts that one, whatever was looked at meanwhile. */
export const KeepsItsApplianceUnderALink: StoryObj<typeof meta> = {
  async play() {
    await userEvent.type(await screen.findByLabelText('Name'), 'Towels');
    // The second link names the route that is already open. It has to open a page of its own: new
    // parameters on the same page would change its key from washer to other, and the remount would
    // lose Towels.
    for (const [route, about] of [
      [Screen.Maintenance, 'Care for other'],
      [Screen.ProgramCycleDetails, 'Start other'],
    ] as const) {
      getStore().dispatch(actions.navigateDeepLink({ route, params: { macAddress: 'other' } }));
      await screen.findByText(about);
      NavigationService.goBack();
      await screen.findByRole('button', { name: 'Start washer' });
      await expect(screen.getByLabelText('Name')).toHaveValue('Towels');
    }
  },
};

/** A page that can do without an appliance is still about the one that a notice names, or about none if that has gone. */
export const TakesTheApplianceOfANotice: StoryObj<typeof meta> = {
  async play() {
    await screen.findByRole('button', { name: 'Start washer' });
    // 'other' is stored, so keptIn returns it; 'gone' isn't, so it returns null and the page
    // leaves no appliance active.
    for (const [activeApplianceId, about] of [
      ['other', 'Wine for other'],
      ['gone', 'Wine for null'],
    ] as const) {
      getStore().dispatch(actions.navigateDeepLink({ route: Screen.AddBottle, params: { activeApplianceId } }));
      await screen.findByText(about);
    }
    // No appliance is active now, so the program has to activate its washer again when it regains
    // the focus.
    NavigationService.pop(2);
    await screen.findByRole('button', { name: 'Start washer' });
  },
};

/** Such a list is drawn while the page above slides away, but the pets' dashboard would become the appliance's. */
export const RestsUnderAnApplianceUnlessItIsAList: StoryObj<typeof meta> = {
  async play() {
    await screen.findByRole('button', { name: 'Start washer' });
    for (const [route, drawn] of [
      [Screen.AddBottle, 'Wine for other'],
      [Screen.PetDashboard, 'Pets, not null'],
    ] as const) {
      NavigationService.resetStart<RouteName>(route);
      // The page has the focus and so takes over null as its own, which the next page's appliance
      // then differs from.
      getStore().dispatch(actions.setActiveApplianceId(null));
      await screen.findByText(/null$/);
      NavigationService.navigate(Screen.Maintenance, { macAddress: 'other' });
      await screen.findByText('Care for other');
      // Both pages own null while 'other' is active. The kept one counts as about the home and is
      // rendered again with 'other'; the pets' page rests, and its old text stays in the tree,
      // where getByText finds it even if hidden.
      await expect(screen.getByText(/Wine|Pets/)).toHaveTextContent(drawn);
    }
  },
};

/** A notice opens the dashboard on its unit, and a page above that in the same moment. */
export const TurnsToTheUnitOfANoticeUnderItsPage: StoryObj<typeof meta> = {
  async play() {
    await screen.findByRole('button', { name: 'Start washer' });
    // Serves as parameters and as the expected state. The second page names no unit, so TD has to
    // come from the program's parameters, though that page is covered by then.
    const dryer = { macAddress: 'washer', unitName: 'TD' };
    NavigationService.navigate<RouteName>(Screen.ProgramCycleDetails, dryer);
    NavigationService.navigate(Screen.Maintenance, { macAddress: 'washer' });
    await screen.findByText('Care for washer');
    await expect(selectors.getActiveAppliance(getStore().getState())).toMatchObject(dryer);
  },
};

/** What it has waited for may come late, such as a picture that is read. */
export const TakesAnAnswerWhileItIsCovered: StoryObj<typeof meta> = {
  async play() {
    await screen.findByRole('button', { name: 'Start washer' });
    // With this key as its source, setParams reaches the covered program instead of the page in
    // front.
    const { key } = NavigationService.getNavigation()?.getCurrentRoute() ?? {};
    NavigationService.navigate(Screen.Maintenance, { macAddress: 'other' });
    await screen.findByText('Care for other');
    // The first answer names the washer again, the second takes the name away. Neither may
    // activate anything, and the program keeps the washer as its own.
    for (const params of [{ macAddress: 'washer', answer: 1 }, { macAddress: undefined }]) {
      NavigationService.getNavigation()?.dispatch({ ...CommonActions.setParams(params), source: key });
      // Nothing visible should happen, so there is nothing to wait for; the delay gives a wrong
      // activation time to show.
      await new Promise((resolve) => setTimeout(resolve, 100));
      await expect(screen.getByText('Care for other')).toBeVisible();
    }
    NavigationService.goBack();
    await screen.findByRole('button', { name: 'Start washer' });
  },
};

/**
 * A covered page whose appliance leaves the list goes home only once it's shown again.
 */
export const LeadsHomeOnceItsApplianceIsGone: StoryObj<typeof meta> = {
  async play() {
    // Replaced so that the stack stays and the emptied page can be checked after the call.
    const goneHome = spyOn(NavigationService, 'resetStart').mockReturnValue(undefined);
    await screen.findByRole('button', { name: 'Start washer' });
    getStore().dispatch(actions.navigateDeepLink({ route: Screen.Maintenance, params: { macAddress: 'other' } }));
    await screen.findByText('Care for other');
    // The new list lacks the washer, but 'other' is still active and in it, so the covered program
    // rests instead of leading home.
    getStore().dispatch(actions.storeAppliances([{ macAddress: 'other', applianceTypeName: 'WM' }]));
    await expect(goneHome).not.toHaveBeenCalled();
    NavigationService.goBack();
    await waitFor(() => expect(goneHome).toHaveBeenCalledWith(Screen.MyAppliances));
    await expect(screen.queryByRole('button')).toBeNull();
    goneHome.mockRestore();
  },
};
