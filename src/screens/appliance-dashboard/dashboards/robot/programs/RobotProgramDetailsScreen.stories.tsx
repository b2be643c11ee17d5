/*
 * Plays through the heart button of the program page, in a small navigator with two pages. The
 * store first gets a robot, its commands and two favourites, and then `openProgram` navigates to
 * one of them. That order matters, because the page looks up its program in the active robot's
 * commands and its favourite in the store.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { screen, userEvent } from 'storybook/test';
import { Typography } from '@/_shared/design-system/components/Typography';
import { NavigationService } from '@/app/core/NavigationService';
import { getStore } from '@/app/core/storeHandle';
import { commandsOf } from '@/appliances/catalogue/commandsOf';
import { robots } from '@/appliances/catalogue/families/cleaners';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { NotificationProvider } from '@/notifications/NotificationProvider';
import { programsSlice } from '@/programs/state/programsSlice';
import { utilsSlice } from '@/services/state/utilsSlice';
import { openProgram } from './openProgram';
import { RobotProgramDetailsScreen } from './RobotProgramDetailsScreen';

const { actions } = appliancesSlice;
/**
 * 'all' contains no digits, so `placesOf` finds no single rooms in it.
 */
const command = { programName: 'PROGRAMS.RVC.AUTO', parameters: { powerMode: '3', rooms: 'all' } };
/**
 * Both favourites have the same command and differ only in id and name. The dialog can therefore
 * name “Sundays” only if the id has come through the navigation.
 */
const favourites = ['Fridays', 'Sundays'].map((favouriteName) => ({ id: favouriteName, favouriteName, command }));

const Stack = createNativeStackNavigator();
const Favourites = () => <Typography variant="body_md_regular">Favourites</Typography>;

/**
 * The ref hands the container to `NavigationService`, through which `openProgram` navigates from
 * outside the component tree.
 */
const Pages = () => (
  <NotificationProvider>
    <NavigationContainer ref={NavigationService.setTopLevelNavigator}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Favourites" component={Favourites} />
        <Stack.Screen name="RobotProgramDetails" component={RobotProgramDetailsScreen} />
      </Stack.Navigator>
    </NavigationContainer>
  </NotificationProvider>
);

const meta = {
  component: Pages,
  parameters: { slices: [appliancesSlice, demoSlice, programsSlice, utilsSlice] },
} satisfies Meta<typeof Pages>;
export default meta;

export const OffersToRemoveTheOpenedFavourite: StoryObj<typeof meta> = {
  async play() {
    const { dispatch } = getStore();
    dispatch(actions.storeAppliances([{ macAddress: 'a', applianceTypeName: 'RVC' }]));
    dispatch(actions.setActiveApplianceId('a'));
    dispatch(actions.storeApplianceCommands({ applianceId: 'a', commands: commandsOf(robots.robot) }));
    dispatch(programsSlice.actions.storeFavoriteCommands(favourites));
    openProgram(favourites[1]!);

    // The heart offers removal because the favourite is stored and the options are still those it
    // was opened with.
    await userEvent.click(await screen.findByRole('button', { name: 'Remove favourite' }));
    await screen.findByText('Remove “Sundays”?');
    await userEvent.click(screen.getByRole('button', { name: 'Cancel' }));
    // With another suction it can be kept as a favourite of its own.
    await userEvent.click(screen.getByTestId('power-1'));
    // The favourite was opened with the power mode '3', so the chosen '1' no longer equals the
    // given options, although the favourite itself is still stored.
    await screen.findByRole('button', { name: 'Keep as favourite' });
  },
};
