/*
 * Plays stopping a kettle whose start is still under way, while its state changes behind the open
 * question. Each story sets what becomes known in the meantime. The shared `play` confirms the
 * stop, expects a `stopProgram` command, then has it refused and sends it again. It dispatches to
 * the appliances slice what the appliance would report.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, screen, userEvent, waitFor } from 'storybook/test';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { getStore } from '@/app/core/storeHandle';
import { commandRequest } from '@/appliances/commandRequest';
import type { CommandProblem } from '@/appliances/model/commandProblems';
import type { Phase } from '@/appliances/model/phases/Phase';
import { activeApplianceStatus } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { asPage } from '@/notifications/asPage';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import { PopupStatus } from '../model/PopupStatus';
import { KettleControls } from './KettleControls';

const { actions, selectors } = appliancesSlice;
const macAddress = 'own';

interface Props {
  /** What is known while the question whether to stop it is open. */
  meanwhile: { status: Phase; problem?: CommandProblem };
}

/**
 * While the kettle is starting, `isAtWork` is false, so the Stop button that `play` looks for is
 * there because of `isStarting`.
 */
const Kettle = (_: Props) => (
  <KettleControls macAddress={macAddress} isAtWork={useAppSelector(activeApplianceStatus) === 'HEATING'} />
);

const meta = {
  component: Kettle,
  parameters: { slices: [appliancesSlice, popupsSlice] },
  decorators: [asPage],
  async play({ args: { meanwhile } }) {
    const { dispatch, getState } = getStore();
    const show = (status: Phase) => dispatch(actions.storeApplianceStatus({ macAddress, status }));
    const fail = (problem: CommandProblem) => {
      // Read before the waiting ends, as the failure is stored together with its command. There
      // has to be one under way when `fail` is called.
      const command = selectors.getCommandUnderWayOf(getState(), macAddress)!;
      dispatch(actions.stopWaitingForCommand(macAddress));
      dispatch(actions.storeCommandFailure({ macAddress, command, problem }));
    };
    const isStopSent = () =>
      waitFor(() =>
        expect(selectors.getCommandUnderWayOf(getState(), macAddress)).toMatchObject({ commandName: 'stopProgram' }),
      );
    const connectionStatus = { category: 'CONNECTED' } as const;
    const lastShadow = { parameters: { machMode: { parNewVal: '1', lastUpdate: new Date().toISOString() } } };
    dispatch(actions.storeAppliances([{ macAddress, applianceTypeName: 'KT', connectionStatus, lastShadow }]));
    dispatch(actions.setActiveApplianceId(macAddress));
    // The request is built from the state, so the appliance has to be stored and active by now.
    dispatch(actions.sendApplianceCommand(commandRequest(getState(), macAddress, 'startProgram')!));
    show('STARTING_PROGRAM');
    NavigationService.setParams<'ApplianceDashboard'>({ typePopup: PopupStatus.PLAY });

    // For a moment after it has appeared, the button isn't pressed yet.
    const confirm = await waitFor(() => {
      // If the question isn't there yet, the search for its button throws, and `waitFor` clicks
      // Stop again.
      screen.getByRole('button', { name: 'Stop' }).click();
      return screen.getByRole('button', { name: 'Yes, stop' });
    });
    // Both changes come between finding the button and clicking it, so the question has to stay
    // open through them.
    if (meanwhile.problem) fail(meanwhile.problem);
    show(meanwhile.status);
    await userEvent.click(confirm);
    await isStopSent();

    // That it heats isn't told above the stop's refusal.
    show('HEATING');
    await waitFor(() => expect(screen.queryByTestId('goal')).toBeNull());
    show('READY');
    // The stop is the command under way by now, so it's the stop that fails here and not the
    // start.
    fail('COMMAND_REFUSED');
    await userEvent.click(await screen.findByRole('button', { name: 'Send again' }));
    // `fail` has ended the waiting for the first stop, so this is met by the one that was sent
    // again.
    await isStopSent();
  },
} satisfies Meta<Props>;
export default meta;

type Story = StoryObj<typeof meta>;
export const StoppedAsItBegins: Story = { args: { meanwhile: { status: 'HEATING' } } };
export const StoppedWhileItIsAway: Story = { args: { meanwhile: { status: 'NOT_CONNECTED' } } };
/**
 * The only story in which the start has already failed when the stop is confirmed, so the stop
 * can't rely on a start that is still under way.
 */
export const StoppedAfterALostAnswer: Story = {
  args: { meanwhile: { status: 'READY', problem: 'COMMAND_UNCONFIRMED' } },
};
