/*
 * Plays the start of a scheduled program without its delay, and checks which command goes out. The
 * play function fills the store with an appliance that still reports the codes of an earlier
 * program, schedules another one with a delay, then presses the start button and confirms. The
 * command under way must name the scheduled program, with its delay set to 0. The stories vary the
 * model, the unit and the stored status.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { shallowEqual } from 'react-redux';
import { expect, screen, userEvent, waitFor } from 'storybook/test';
import { useAppSelector } from '@/app/core/hooks';
import { getStore } from '@/app/core/storeHandle';
import { dryers } from '@/appliances/catalogue/families/dryers';
import { laundryCentres } from '@/appliances/catalogue/families/laundryCentres';
import { washerDryers } from '@/appliances/catalogue/families/washers';
import type { Model } from '@/appliances/catalogue/Model';
import { maintenanceSlice } from '@/appliances/maintenance/state/maintenanceSlice';
import type { Phase } from '@/appliances/model/phases/Phase';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { asPage } from '@/notifications/asPage';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import { machineOf } from '@/programs/engine/test/machineOf';
import { configSlice } from '@/services/configuration/state/configSlice';
import { sendLaundryCommand } from '../laundryThunks';
import { getDashboardFacts } from '../state/dashboardFacts';
import { washingSlice } from '../state/washingSlice';
import { CycleButtons } from './CycleButtons';

const { actions, selectors } = appliancesSlice;
const macAddress = 'own';

/**
 * The play function reads these from the story's args; the component itself draws from the store
 * alone.
 */
interface Props {
  model: Model;
  unitName?: 'TD';
  /** The program that is scheduled, and the one before, which is still reported. */
  programs: readonly [scheduled: string, before: string];
  status: Phase;
  /** What the appliance needs besides. */
  needed?: Readonly<Record<string, string>>;
}

/**
 * The facts are compared field by field, so a store update that leaves them equal causes no new
 * render.
 */
const Buttons = (_: Props) => (
  <CycleButtons
    facts={useAppSelector((state) => getDashboardFacts(state, macAddress), shallowEqual)}
    reach="REACHABLE"
  />
);

const meta = {
  component: Buttons,
  parameters: { slices: [appliancesSlice, configSlice, maintenanceSlice, popupsSlice, washingSlice] },
  decorators: [asPage],
  // The order matters: the appliance, its commands and the active unit are stored before the
  // command is sent, and the status comes last so that it is the one the buttons start from.
  async play({ args: { model, unitName, programs, status, needed } }) {
    const { dispatch, getState } = getStore();
    const { appliance, commands } = machineOf(model, macAddress);
    const [programName, before] = programs;
    // Parameters of a unit carry its name in front, so the delay is "TDdelayTime" for the unit TD
    // and plain "delayTime" without a unit.
    const unit = unitName ?? '';
    const lastUpdate = new Date().toISOString();
    // These are the codes of the earlier program. If the start used them instead of the scheduled
    // command, the final check on programName would fail.
    const codes = ['prCode', 'prPosition'].map((name) => {
      // The assertions require that the model has the earlier program and that it defines both
      // codes; otherwise the play function throws here.
      const { fixedValue } = commands.startProgram![before]!.parameters![unit + name]!;
      return [unit + name, { parNewVal: String(fixedValue), lastUpdate }];
    });
    dispatch(actions.storeAppliances([{ ...appliance, connectionStatus: { category: 'CONNECTED' } }]));
    dispatch(actions.storeApplianceCommands({ applianceId: macAddress, commands }));
    dispatch(actions.setActiveApplianceId(macAddress));
    dispatch(actions.setApplianceUnitName({ macAddress, unitName }));
    dispatch(actions.updateShadow({ macAddress, data: Object.fromEntries(codes) }));
    // A delay other than 0 makes the later check meaningful, since it expects the start to have
    // replaced it.
    const delayed = { programName, parameters: { [`${unit}delayTime`]: '60' } };
    dispatch(sendLaundryCommand('startProgram', { command: delayed }));
    // The scheduling command must no longer be waited for, as CycleButtons disables a button while
    // its command has to wait.
    dispatch(actions.stopWaitingForCommand(macAddress));
    // Marked as a guess, unlike the codes above, which are stored as reports.
    const machMode = { parNewVal: '5', lastUpdate, isGuess: true } as const;
    dispatch(actions.updateShadow({ macAddress, data: { [`${unit}machMode`]: machMode } }));
    dispatch(actions.storeApplianceStatus({ macAddress, status }));

    // waitFor repeats the whole callback until the confirm button is found, so the click is tried
    // again if the start button was missing or still disabled.
    const confirm = await waitFor(() => {
      screen.getByTestId('startProgram').click();
      return screen.getByTestId('confirm-start-now');
    });
    await userEvent.click(confirm);
    // toMatchObject ignores further parameters, so a story lists in "needed" just those that it is
    // about.
    await waitFor(() =>
      expect(selectors.getCommandUnderWayOf(getState(), macAddress)).toMatchObject({
        programName,
        parameters: { [`${unit}delayTime`]: '0', ...needed },
      }),
    );
  },
} satisfies Meta<Props>;
export default meta;

type Story = StoryObj<typeof meta>;
const washing = {
  model: washerDryers.plovendar,
  programs: ['PROGRAMS.WM_WD.DRAIN_SPIN', 'PROGRAMS.WM_WD.RESISTANT_COTTON'],
} as const;
/**
 * The stored status is not SCHEDULED yet, so the start button has to come from the reported phase.
 */
export const StartedNowBeforeItsDelayIsReported: Story = { args: { ...washing, status: 'STARTING_PROGRAM' } };
export const StartedNowAfterALookAway: Story = { args: { ...washing, status: 'SCHEDULED' } };
/**
 * Covers the unit prefix: both the codes and the delay are stored and checked under names that
 * begin with TD.
 */
export const ACentresDryerStartedNow: Story = {
  args: {
    model: Object.values(laundryCentres)[0]!,
    unitName: 'TD',
    programs: ['PROGRAMS.TD.PET_HAIR', 'PROGRAMS.TD.ECO_COTTON'],
    status: 'STARTING_PROGRAM',
  },
};
/** The minutes of its dry level, which no running program has. */
export const ADryerThatIsToldItsMinutes: Story = {
  args: {
    model: dryers.plomb4k1,
    programs: ['PROGRAMS.TD.MIXED', 'PROGRAMS.TD.ECO_COTTON'],
    status: 'SCHEDULED',
    needed: { remainingTimeMM: '95' },
  },
};
