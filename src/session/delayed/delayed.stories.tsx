/*
 * Renders the delayed parts of the main view beside buttons that dispatch store actions, and
 * checks which notices appear. A play function clicks buttons or dispatches to the store itself,
 * then waits for text, alerts or dialogs that the hooks and overlays in DelayedParts bring up. The
 * command stories share one oven and one stop command, and vary the order in which failures
 * arrive. That order matters: the toasts depend on what has failed before and on what has already
 * been told.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import type { Action } from '@reduxjs/toolkit';
import { View } from 'react-native';
import { expect, screen, userEvent, waitFor } from 'storybook/test';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { authSlice } from '@/account/state/authSlice';
import { useAppDispatch } from '@/app/core/hooks';
import { getStore } from '@/app/core/storeHandle';
import type { Appliance } from '@/appliances/model/Appliance';
import type { CommandPayload, SendCommandRequest } from '@/appliances/model/CommandPayload';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { setFunctionNotAvailable, modalsSlice } from '@/notifications/state/modalsSlice';
import { NotificationProvider } from '@/notifications/NotificationProvider';
import { noticeSlots } from '@/notifications/noticeSlots';
import { configSlice } from '@/services/configuration/state/configSlice';
import { ConnectionStatus } from '@/services/model/utilsRecords';
import { utilsSlice } from '@/services/state/utilsSlice';
import { DelayedParts } from './DelayedParts';

/**
 * Makes one button for each entry. The key serves as React key and as label, and the play
 * functions find the button by that label, so renaming a key means changing the name they look
 * for.
 */
function Buttons({ actions }: { actions: Record<string, Action> }) {
  const dispatch = useAppDispatch();
  return (
    <View style={{ gap: 8 }}>
      {Object.entries(actions).map(([label, action]) => (
        <ActionButton key={label} label={label} variant="secondary" onPress={() => dispatch(action)} />
      ))}
    </View>
  );
}

/**
 * Buttons is the component, so the args of a story are typed as its actions. The render function
 * adds DelayedParts under the same NotificationProvider, which lets the real hooks answer what the
 * buttons dispatch.
 */
const meta = {
  component: Buttons,
  render: (args) => (
    <NotificationProvider>
      <Buttons {...args} />
      <DelayedParts />
    </NotificationProvider>
  ),
  parameters: { slices: [authSlice, appliancesSlice, demoSlice, modalsSlice, configSlice, utilsSlice] },
} satisfies Meta<typeof Buttons>;
export default meta;

type Story = StoryObj<typeof meta>;

/** Flags that any code sets, and the toasts that follow. */
export const Toasts: Story = {
  args: {
    actions: {
      Failure: appliancesSlice.actions.setHttpError(true),
      'Not in the demo': demoSlice.actions.setShowToast(true),
      'Not for this appliance': setFunctionNotAvailable(true),
    },
  },
  play: async ({ canvas }) => {
    // The story's own buttons are looked up in the canvas, but toasts through screen, which
    // searches the whole document body.
    const press = (name: string) => userEvent.click(canvas.getByRole('button', { name }));
    // Both flags are set twice, yet closing two toasts must leave no alert, so a repeated press
    // may not add another toast. The demo toast is expected first because its flag was set first;
    // the failure is looked for after that one is closed.
    await press('Not in the demo');
    await press('Not in the demo');
    await press('Failure');
    await press('Failure');
    await screen.findByText('This isn’t available in the demo.');
    await userEvent.click(screen.getByRole('button', { name: 'Close' }));
    await screen.findByText('Something went wrong.');
    await userEvent.click(screen.getByRole('button', { name: 'Close' }));
    await waitFor(() => expect(screen.queryByRole('alert')).toBeNull());
  },
};

/**
 * The cast hides that just these three fields exist. The address ties the oven to the commands and
 * failures below, and the nickname is what the toasts are expected to show.
 */
const oven = { macAddress: 'aa', nickName: 'Backofen', applianceTypeName: 'OV' } as Appliance;

export const UpdateOfAnotherAppliance: Story = {
  args: { actions: {} },
  // The oven "aa" is the active appliance while the finished update belongs to "bb", so the toast
  // has to take its name from the updated appliance and not from the active one.
  async play() {
    const { dispatch } = getStore();
    const washer = { macAddress: 'bb', nickName: 'Washer', applianceTypeName: 'WM' } as Appliance;
    let updated: string | false = 'bb';
    // Clears the local value, so that the getter answers false from then on. The result has to be
    // an action, and this one merely sets a flag to false.
    const setUpdateCompletedToast = (isDue: false) => {
      updated = isDue;
      return setFunctionNotAvailable(false);
    };
    // The slot is filled before the appliances are stored, so the update is already known when
    // they arrive.
    noticeSlots.with({ getOtaUpdateCompletedToast: () => updated, setUpdateCompletedToast }).bring();
    dispatch(appliancesSlice.actions.storeAppliances([oven, washer]));
    dispatch(appliancesSlice.actions.setActiveApplianceId('aa'));
    await screen.findByText('Washer is up to date.');
  },
};
/**
 * This command carries no transactionId. The story below sends it a second time with a copied
 * payload: equal fields, but another object, which must count as a new command.
 */
const stop: SendCommandRequest = {
  applianceMacAddress: 'aa',
  commandName: 'stopProgram',
  sendCommandPayload: { macAddress: 'aa', commandName: 'stopProgram', applianceType: 'OV' } as CommandPayload,
};

/** Told on every page, once for each command. */
export const StopThatFailed: Story = {
  args: {
    actions: {
      Oven: appliancesSlice.actions.addAppliance(oven),
      Stop: appliancesSlice.actions.sendApplianceCommand(stop),
      'Stop again': appliancesSlice.actions.sendApplianceCommand({
        ...stop,
        sendCommandPayload: { ...stop.sendCommandPayload },
      }),
      Failure: appliancesSlice.actions.storeCommandFailure({ macAddress: 'aa', problem: 'COMMAND_FAILED' }),
      Silence: appliancesSlice.actions.storeApplianceTimeoutError({ macAddress: 'aa', error: 'COMMAND_NOT_RECEIVED' }),
    },
  },
  // Failure and Silence both concern the first stop, so they may produce one toast between them:
  // after closing it, no alert may remain. The second stop is a new command, so its silence is
  // told again. The texts differ because a failed command didn't work, while an unanswered one may
  // have.
  play: async ({ canvas }) => {
    // Searches the whole document, because it also has to press Close in a toast.
    const press = (name: string) => userEvent.click(screen.getByRole('button', { name }));
    for (const name of ['Oven', 'Stop', 'Failure', 'Silence'])
      await userEvent.click(canvas.getByRole('button', { name }));
    await screen.findByText('Backofen: your command didn’t work.');
    await press('Close');
    await waitFor(() => expect(screen.queryByRole('alert')).toBeNull());
    await press('Stop again');
    await press('Silence');
    await screen.findByText('Backofen hasn’t answered. Check whether your command worked.');
    await screen.findByRole('button', { name: 'View appliance' });
  },
};

/**
 * Inherits the appliance's address and type from the stop. Its own name and transactionId make it
 * a different command, so the toast about the stop doesn't use up the one for the start.
 */
const start = { ...stop.sendCommandPayload, commandName: 'startProgram', transactionId: '2' } as const;

/** The note on the dashboard is still about the stop. */
export const StartThatFailsAfterAnIgnoredStop: Story = {
  args: {
    actions: {
      Oven: appliancesSlice.actions.addAppliance(oven),
      Silence: appliancesSlice.actions.storeApplianceTimeoutError({
        macAddress: 'aa',
        error: 'COMMAND_NOT_RECEIVED',
        command: { ...stop.sendCommandPayload },
      }),
      Refusal: appliancesSlice.actions.storeCommandFailure({
        macAddress: 'aa',
        problem: 'COMMAND_REFUSED',
        command: start,
      }),
    },
  },
  // The silence about the stop stays in the store after its toast is closed. The refusal of the
  // start must still be told, which works because useFailedRunToast prefers a later failure to the
  // first one.
  play: async ({ canvas }) => {
    for (const name of ['Oven', 'Silence']) await userEvent.click(canvas.getByRole('button', { name }));
    await screen.findByText('Backofen hasn’t answered. Check whether your command worked.');
    await userEvent.click(screen.getByRole('button', { name: 'Close' }));
    await waitFor(() => expect(screen.queryByRole('alert')).toBeNull());
    await userEvent.click(canvas.getByRole('button', { name: 'Refusal' }));
    await screen.findByText('Backofen: your command didn’t work.');
  },
};

const setting = { ...stop.sendCommandPayload, commandName: 'setParameters' } as const;
/**
 * Builds the refusal of a setting, with the parameter names as its transactionId: { tempSel: '150'
 * } gives "tempSel", and two names would be joined by a comma. Different settings thus count as
 * different commands, but the same name with another value would get the same id.
 */
const failureOf = (parameters: Record<string, string>) =>
  appliancesSlice.actions.storeCommandFailure({
    macAddress: 'aa',
    problem: 'COMMAND_REFUSED',
    command: { ...setting, parameters, transactionId: Object.keys(parameters).join() },
  });

/**
 * A refused setting gets a toast here only because an ignored stop came before it; without one,
 * useFailedRunToast leaves settings out. Even then it stays silent if the person's wish for that
 * parameter is still recorded.
 */
export const SettingThatFailsAfterAnIgnoredStop: Story = {
  args: {
    actions: {
      Oven: appliancesSlice.actions.addAppliance(oven),
      Silence: appliancesSlice.actions.storeApplianceTimeoutError({
        macAddress: 'aa',
        error: 'COMMAND_NOT_RECEIVED',
        command: { ...stop.sendCommandPayload },
      }),
      Light: appliancesSlice.actions.chooseSetting({ id: '1', macAddress: 'aa', name: 'lightStatus', value: '1' }),
      'No light': failureOf({ lightStatus: '1' }),
      'Not cooler': failureOf({ tempSel: '150' }),
    },
  },
  play: async ({ canvas }) => {
    const press = (name: string) => userEvent.click(canvas.getByRole('button', { name }));
    for (const name of ['Oven', 'Silence']) await press(name);
    // Waits for the toast about the stop and closes it, so that an alert found later can't be that
    // one.
    await userEvent.click(await screen.findByRole('button', { name: 'Close' }));
    await waitFor(() => expect(screen.queryByRole('alert')).toBeNull());
    // The switch of the light shows that itself.
    for (const name of ['Light', 'No light']) await press(name);
    await expect(screen.queryByRole('alert')).toBeNull();
    // No wish was recorded for tempSel, so no control shows this failure and the toast has to.
    await press('Not cooler');
    await screen.findByText('Backofen: your command didn’t work.');
  },
};

/** The same page tells that the service is down, until it isn't. */
export const ServiceDown: Story = {
  args: { actions: { Down: configSlice.actions.storeAppOperation(true) } },
  // The flag mounts ServiceUnavailable, whose title is expected as the accessible name of the
  // dialog.
  play: async ({ canvas }) => {
    await userEvent.click(canvas.getByRole('button', { name: 'Down' }));
    await screen.findByRole('dialog', { name: 'We’ll be back soon' });
  },
};

/**
 * The title passed with the loader must also reach assistive technology, so it's looked up as the
 * name of the progress bar.
 */
export const Saving: Story = {
  args: { actions: { Save: configSlice.actions.setInfinityLoader({ show: true, title: 'Saving' }) } },
  play: async ({ canvas }) => {
    await userEvent.click(canvas.getByRole('button', { name: 'Save' }));
    await screen.findByRole('progressbar', { name: 'Saving' });
  },
};

export const FirstAccess: Story = {
  args: {
    actions: {
      Welcome: authSlice.actions.setShowWelcomeModal(true),
      Offline: utilsSlice.actions.setInternetConnectionStatus(ConnectionStatus.DISCONNECTED),
    },
  },
  // The button of the greeting clears the flag that Welcome has set. The wait is needed because
  // the dialog may not leave the page at once.
  play: async ({ canvas }) => {
    await userEvent.click(canvas.getByRole('button', { name: 'Welcome' }));
    await userEvent.click(await screen.findByRole('button', { name: 'Let’s go' }));
    await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  },
};
