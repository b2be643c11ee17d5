/*
 * Seeds the store with one appliance, opens a page and presses a button that should refuse, then
 * checks the reason it tells. The args of a story go two ways: beforeEach turns the appliance and
 * its values into store state, while Signpost renders the page inside a bare navigator. The play
 * function made by tells reads the reason from a mock handed down through TellReasonContext. The
 * store must be filled before the page renders, as the pages take the appliance from there.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import type { ComponentType } from 'react';
import { expect, fn, screen, userEvent, waitFor } from 'storybook/test';
import { authSlice } from '@/account/state/authSlice';
import { TellReasonContext } from '@/_shared/design-system/components/TellReasonContext';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { getStore } from '@/app/core/storeHandle';
import { subsystems } from '@/app/shell/subsystems';
import type { Appliance } from '@/appliances/model/Appliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { FavouriteScreen } from '@/programs/favourites/FavouriteScreen';
import { CycleButton } from '@/screens/support/maintenance/components/CycleButton';
import { TankPassScreen } from './dashboards/laundry-features/tank-pass/TankPassScreen';

/**
 * Signpost renders Page alone; the other two args are read by beforeEach.
 */
interface Props {
  Page: ComponentType;
  /**
   * Laid over the common fields last, so a story can replace the type or add an owner.
   */
  appliance: Partial<Appliance>;
  /** Its status. */
  values: Record<string, string>;
}
/**
 * Shared by the stories. Each expects a different reason, so a call left from another story can't
 * satisfy the check.
 */
const tellReason = fn<(reason: string) => void>();
const Stack = createNativeStackNavigator();

/**
 * A single screen is enough for pages that use navigation hooks. The params name COTTON, the one
 * program that beforeEach stores commands for.
 */
const Signpost = ({ Page }: Props) => (
  <TellReasonContext value={tellReason}>
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen
          name="Page"
          component={Page}
          initialParams={{ selectedCommandValues: { command: { programName: 'COTTON' } } }}
        />
      </Stack.Navigator>
    </NavigationContainer>
  </TellReasonContext>
);

const meta = {
  title: 'Appliances/Why a button can’t be pressed',
  component: Signpost,
  parameters: { slices: [authSlice, ...subsystems.flatMap(({ slices = [] }) => slices)] },
  beforeEach({ args: { appliance, values } }) {
    const { dispatch } = getStore();
    // Status values are stored as objects: { machMode: '7' } becomes { machMode: { parNewVal: '7',
    // lastUpdate: '' } }.
    const parameters = Object.fromEntries(
      Object.entries(values).map(([name, parNewVal]) => [name, { parNewVal, lastUpdate: '' }]),
    );
    const known = { macAddress: 'a', connectionStatus: { category: 'CONNECTED' }, lastShadow: { parameters } } as const;
    // The user is ben, so an appliance whose PK is 'user#anna' belongs to somebody else.
    dispatch(authSlice.actions.setUserInfoData({ cognitoIdentityId: 'ben' } as never));
    dispatch(appliancesSlice.actions.storeAppliances([{ applianceTypeName: 'WM', ...known, ...appliance }]));
    // Must match the macAddress above and the applianceId below, or the page finds no appliance or
    // no commands.
    dispatch(appliancesSlice.actions.setActiveApplianceId('a'));
    const applianceModel = { attributes: [{ parName: 'endOfCycleLock', parValue: '1' }] };
    const commands = { applianceModel, startProgram: { COTTON: { parameters: {} } } } as never;
    dispatch(appliancesSlice.actions.storeApplianceCommands({ applianceId: 'a', commands }));
  },
} satisfies Meta<typeof Signpost>;
export default meta;

const tells = (button: string, reason: string, args: Props): StoryObj<typeof meta> => ({
  args,
  // The button is looked up once, but pressed again on each attempt until the reason arrives. The
  // mock may therefore be called several times, which is why the last call is compared and not the
  // number of calls.
  async play() {
    const pressable = await screen.findByRole('button', { name: button });
    // A page that has just opened takes no presses.
    await waitFor(async () => {
      await userEvent.click(pressable);
      await expect(tellReason).toHaveBeenLastCalledWith(reason);
    });
  },
});

/** It can't be undone in the app, and the owner couldn't end the subscription any more. */
export const AMemberCantLeaveTheTankPass = tells(
  'Leave the tank pass',
  'Only the person who added the machine can do that.',
  { Page: TankPassScreen, appliance: { PK: 'user#anna' }, values: { dvMode: '1' } },
);
export const AFavouriteNeedsRemoteControl = tells('Start', 'Remote control is off', {
  Page: FavouriteScreen,
  appliance: { applianceTypeName: 'HO' },
  values: { remoteCtrValid: '0' },
});
export const ACareProgramNeedsAnOpenedDoor = tells(
  'Clean it',
  'The program has finished. Your appliance takes a new one when its door has been opened.',
  {
    // Created once with the args, so the component keeps its identity between renders and the
    // screen isn't mounted anew.
    Page: () => (
      <PageFrame title="Care">
        <CycleButton appliance={{ macAddress: 'a' } as never} cycle={{ programs: [] }} label="Clean it" />
      </PageFrame>
    ),
    appliance: { applianceTypeName: 'DW' },
    values: { machMode: '7' },
  },
);
